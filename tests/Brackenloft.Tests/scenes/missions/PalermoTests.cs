namespace Brackenloft.Tests.Scenes;

public sealed class PalermoTests
{
    static Play AtTheDoor(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Mission, gm =>
    {
        (gm.qOwl_01, gm.policeJack, gm.policeSpray, gm.policeFlashball, gm.shoker, gm.shoker_charge) = (DoorsStage.PalermoRaid, true, true, true, true, 9);
        (gm.parStrength, gm.parVitality, gm.parAgility) = (40, 40, 20);
        setUp?.Invoke(gm);
    });

    /// <summary>The text that refuses a sober player says so.</summary>
    [Fact]
    public void One_flask_is_enough_to_play_the_drunk_and_bottles_stay_shut()
    {
        var play = AtTheDoor(gm => (gm.parAlco, gm.flyagkaJager, gm.vodka) = (0, true, true)).Press("018a003");
        Assert.EndsWith("missions13", play.Text);
        play.Press("inventory", "vodka");
        Assert.Empty(play.Screen.Service!.Uses);
        play.Press("jager", "useJager", "inventory", "018a003");
        Assert.Contains("missions14", play.Text);
    }

    /// <summary>What Dava has heard at the door decides where he is, and whether he has locked himself in.</summary>
    [Theory]
    [InlineData("018a001 018a005 018a006", "018a019", "dava")] // nothing
    [InlineData("018a001 018a010 018a011", "018a019", null)] // two shots
    [InlineData("018a001 018a008 018a011 018a010", "018a017", "dava")] // a shout and two shots
    public void Dava_waits_where_the_noise_has_driven_him(string door, string way, string? met)
    {
        var play = AtTheDoor(gm => gm.parStrength = 20).Press(door.Split(' ')).Press("018a015");
        if (way == "018a019") play.Press("018a017");
        Assert.Equal(met, play.Press(way).Screen.Portrait?.Id);
    }

    /// <summary>Until the lock is picked the player stands before the door.</summary>
    [Fact]
    public void A_locked_office_is_not_seen_from_inside()
    {
        var play = AtTheDoor(gm => gm.parStrength = 20).Press("018a001", "018a010", "018a011");
        play.Dice.Plan(1, -1); // Zheglov begins in the bar, next to the office
        play.Press("018a015", "018a017", "018a019");
        Assert.Equal("italyBar", play.Screen.Place);
        play.Press("018a018", "018a020", "018a016", "018a020", "018a018", "018a019");
        Assert.Equal(("italyLocker", "018a027 018a028"), (play.Screen.Place, play.Choices));
        Assert.Equal("italyOffice", play.Press("018a027", "018a028").Screen.Place);
    }

    [Fact]
    public void Only_ones_own_pepper_can_cost_the_last_health_at_the_door()
    {
        var play = AtTheDoor(gm => (gm.parHealth, gm.parVitality) = (5, 0)).Press("018a004", "018a012");
        Assert.Equal(3, play.State.parHealth);
        play.Press("018a009");
        Assert.Equal(-7, play.State.parHealth);
        Assert.NotEqual("ButtonRestart", play.Choices);
    }

    [Theory]
    [InlineData(32, true, 10)]
    [InlineData(33, true, 0)]
    [InlineData(65, true, 0)]
    [InlineData(65, false, 10)]
    public void Dava_hits_whoever_is_there(int roll, bool isZheglovHere, int lost)
    {
        var play = AtTheDoor(gm => gm.parVitality = 20).Press("018a001", "018a005", "018a006");
        play.Dice.Plan(1, isZheglovHere ? -1 : 0); // Zheglov begins in the bar, next to the office
        play.Press("018a015", "018a017");
        if (!isZheglovHere) play.Dice.Plan(0); // he stays there
        play.Press("018a019");
        var health = play.State.parHealth;
        play.Dice.Plan(roll, 11);
        play.Press("018a022");
        Assert.Equal(lost, health - play.State.parHealth);
    }
}
