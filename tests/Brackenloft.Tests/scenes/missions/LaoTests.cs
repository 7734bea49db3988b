/*
 * Checks the raid on Lao's place, from the front and from behind: blows from hiding, the barred
 * door, the gas canister, the tincture and the first aid kit. Enter opens the mission at the given
 * stage with all the police equipment and a charged stun gun, and a test takes away or adds what
 * it needs. The tests then press choices and look at the text, the notes or the choices offered.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class LaoTests
{
    static Play Enter(int stage, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Mission, gm =>
    {
        (gm.qOwl_01, gm.policeJack, gm.policeSpray, gm.policeFlashball, gm.shoker, gm.shoker_charge) = (stage, true, true, true, true, 9);
        setUp?.Invoke(gm);
    });

    /// <summary>A baton does 15 at least, three times that to somebody who suspects nothing. Bald has 100.</summary>
    [Fact]
    public void A_blow_from_hiding_counts_three_times()
    {
        var play = Enter(DoorsStage.LaoFromBehind).Press("018a036");
        // Health is read from the text that goes with it: 249 while Bald still has 100, then 250
        // and 251.
        Assert.Contains("missions#249", play.Text);
        Assert.Contains("missions#250", play.Press("018a045").Text); // 55 left
        Assert.Contains("missions#251", play.Press("018a045").Text); // 40
    }

    [Fact]
    public void A_barred_door_stays_shut_for_everybody()
    {
        var play = Enter(DoorsStage.LaoByFront).Press("018a034");
        Assert.Equal("018a066 018a067", play.Choices);
        Assert.False(play.Press("018a067").Has("018a062"));
        Assert.False(play.Press("018a066", "018a064", "018a063", "018a062").Has("018a061"));
    }

    [Fact]
    public void A_canister_thrown_in_is_no_longer_carried()
    {
        // With jacket and flashball taken away the spray is what remains, so status47 can be laid
        // to it.
        var play = Enter(DoorsStage.LaoByFront, gm => gm.policeJack = gm.policeFlashball = false);
        Assert.Contains("status47", play.Screen.Status!.Notes);
        Assert.DoesNotContain("status47", play.Press("018a034").Screen.Status!.Notes);
    }

    [Fact]
    public void The_storeroom_holds_one_tincture()
    {
        var play = Enter(DoorsStage.LaoByFront).Press("018a034", "018a066", "018a064", "018a067");
        Assert.Contains("missions853", play.Text);
        Assert.True(play.State.calendula);
        // The tincture is taken away by hand; otherwise a second one could not be told from the
        // first.
        play.State.calendula = false;
        Assert.Contains("missions220", play.Press("018a067").Text);
        Assert.False(play.State.calendula);
    }

    [Fact]
    public void Pepper_never_heals()
    {
        // Vitality of 120 and the ikonka push protection to its extreme. If the damage came out
        // below zero, taking it off would raise the 50.
        var play = Enter(DoorsStage.LaoFromBehind, gm => (gm.parVitality, gm.parMaxVitality, gm.ikonka, gm.parHealth) = (120, 120, true, 50)).Press("018a036", "018a049");
        Assert.Equal(50, play.State.parHealth);
    }

    [Fact]
    public void A_first_aid_kit_helps_one_person_only()
    {
        var play = Enter(DoorsStage.LaoByFront, gm => (gm.medkit, gm.parVitality, gm.parStrength) = (true, 100, 100)).Press("018a035", "018a062", "018a049", "018a061", "018a066");
        Assert.True(play.Has("018a074"));
        play.State.parHealth = 40;
        // The kit is used up from the inventory, and the mission must have noticed when the
        // inventory is closed again.
        play.Press("inventory", "medkit", "useMedkit", "inventory");
        Assert.False(play.Has("018a074"));
    }
}
