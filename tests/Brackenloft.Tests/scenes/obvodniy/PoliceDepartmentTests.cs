/*
 * Plays the visit to the police in the Obvodniy scene: who is let in, what the armoury issues and
 * what the officers talk about. InTheLobby sets the state before arriving and then presses
 * 009a003, so sobriety, quest stage and open stories already count on the way in.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class PoliceDepartmentTests
{
    const string LobbyMenu = "009a007 009a009 009a010 009a016 009a011";

    static Play InTheLobby(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Obvodniy, setUp).Press("009a003");

    [Theory]
    [InlineData(499, "police", 10)]
    [InlineData(500, "obvodniy", 0)]
    public void Drunk_people_are_turned_away_at_once(int alcohol, string place, int minutes)
    {
        var play = InTheLobby(gm => gm.parAlco = alcohol);
        Assert.Equal((place, minutes), (play.Screen.Place, play.State.minute));
    }

    [Theory]
    [InlineData(DoorsStage.PalermoRaid)]
    [InlineData(DoorsStage.LaoFromBehind)]
    [InlineData(DoorsStage.HollowRaid)]
    public void Before_a_raid_one_thing_is_issued_and_the_way_leads_out(int stage)
    {
        // Taking one thing withdraws the other two, and 009a015 then leads to a menu with nothing
        // but 009a011.
        var play = InTheLobby(gm => gm.qOwl_01 = stage).Press("009a009");
        Assert.Equal("009a012 009a013 009a014 009a015", play.Choices);
        Assert.Equal("009a015", play.Press("009a013").Choices);
        Assert.Equal((false, true, false), (play.State.policeJack, play.State.policeSpray, play.State.policeFlashball));
        Assert.Equal("009a011", play.Press("009a015").Choices);
        // Arriving afresh does not reset the issue: the second visit to the armoury offers no
        // equipment.
        Assert.Equal("009a015", play.Arrive(SceneTable.Obvodniy).Press("009a003", "009a009").Choices);
    }

    [Fact]
    public void Without_a_raid_the_armoury_issues_nothing() =>
        Assert.Equal(LobbyMenu, InTheLobby(gm => gm.qOwl_01 = DoorsStage.MallWithZheglov).Press("009a009", "009a015").Choices);

    [Theory]
    [InlineData(1, false, false, "obvodniy48")]
    [InlineData(2, false, false, "obvodniy51")]
    [InlineData(2, true, false, "obvodniy49")]
    [InlineData(3, false, false, "obvodniy52")]
    [InlineData(3, false, true, "obvodniy50")]
    [InlineData(4, true, true, "obvodniy51")]
    [InlineData(5, true, true, "obvodniy52")]
    public void What_officers_talk_about_follows_what_is_open(int roll, bool owls, bool port, string text)
    {
        // Rolls 2 and 3 depend on a story being open. With qOwlStart unset, 2 gives obvodniy51,
        // the text of roll 4; with qManiacStart unset, 3 gives obvodniy52, the text of roll 5.
        var play = InTheLobby(gm => (gm.qOwlStart, gm.qManiacStart) = (owls, port));
        play.Dice.Plan(roll);
        play.Press("009a016");
        Assert.EndsWith(text, play.Text);
        // Of the five texts obvodniy50 alone may set the flag, so the other cases also prove that
        // it stays false.
        Assert.Equal(text == "obvodniy50", play.State.qManiacKnowKsusha);
    }
}
