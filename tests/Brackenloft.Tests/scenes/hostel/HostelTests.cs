/*
 * Checks the hostel's rules on paying, sleeping, fainting, earning by adverts and learning from
 * books. Tests start in the hall through Play.At or, with a long stay already paid, in bed through
 * InBunk, then press choices and compare state, text or picture. Despite its name, parTeremokDays
 * holds the minutes left of the stay. The way to bed takes a minute, which the numbers handed to
 * InBunk have to allow for.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class HostelTests
{
    /// <summary>
    /// A day is 1440 minutes, and two have gone by when the state is read. The 9000 on the card do
    /// not help whoever has 899 in cash.
    /// </summary>
    [Theory]
    [InlineData(900, 1440 - 2, 0)]
    [InlineData(899, 0, 899)]
    public void A_bunk_is_paid_in_cash(int cash, int minutes, int cashLeft)
    {
        var play = Play.At(SceneTable.Hostel, gm => (gm.invMoney, gm.cardRub, gm.debitCardRub) = (cash, 9000, true));
        play.Press("002a003", "002a004").Press("002a007");
        Assert.Equal((minutes, cashLeft), (play.State.parTeremokDays, play.State.invMoney));
    }

    [Fact]
    public void Hall_and_bunk_have_a_picture_each()
    {
        var play = Play.At(SceneTable.Hostel, gm => gm.parTeremokDays = 400);
        Assert.Equal("hostel", play.Screen.Place);
        Assert.Equal("bunk", play.Press("002a011").Screen.Place);
        Assert.Equal("hostel", play.Press("002a022").Screen.Place);
        play.State.parEnergy = 1;
        Assert.Equal("bunk", play.Press("002a009").Screen.Place); // whoever faints in the hall just makes it to bed
    }

    /// <summary>
    /// setUp runs after the default stay is written, so a test can shorten it, and before the
    /// presses, so an energy of 501 has become 500 in bed.
    /// </summary>
    static Play InBunk(Action<gameMaster> setUp) => Play.At(SceneTable.Hostel, gm =>
    {
        gm.parTeremokDays = 10_000;
        setUp(gm);
    }).Press("002a011", "002a015");

    [Theory]
    [InlineData(6, 57, 1)]
    [InlineData(6, 58, 0)] // it is seven by the time one lies down
    [InlineData(22, 0, 9 * 60 - 2)]
    public void Sleep_ends_at_seven(int hour, int minute, int slept)
    {
        // With 57 the clock is set to 6:58 and stands at 6:59 in bed, which leaves one minute of
        // sleep. With 58 it is already 7:00, and a slept of 0 then means a whole day, 1440
        // minutes.
        var play = InBunk(gm => (gm.hour, gm.minute, gm.parHunger) = (hour, minute + 1, 2000));
        var before = play.State.counter;
        play.Press("002a016");
        Assert.Equal((7, 0), (play.State.hour, play.State.minute));
        Assert.Equal(slept == 0 ? 1440 : slept, play.State.counter - before);
    }

    [Fact]
    public void Four_hours_of_sleep_refresh()
    {
        var play = InBunk(gm => (gm.parEnergy, gm.parHunger) = (501, 1001)).Press("002a018");
        // Over 240 minutes energy gains three a minute and parHunger loses one every two minutes.
        // The 500 and 1000 are what the minute before bed has left.
        Assert.Equal((500 + 720, 1000 - 120), (play.State.parEnergy, play.State.parHunger));
    }

    [Fact]
    public void A_stay_that_runs_out_ends_the_sleep()
    {
        // The 61 minutes are 60 once in bed, too few for four hours, so the sleeper ends up among
        // the hall's choices.
        var play = InBunk(gm => gm.parTeremokDays = 61).Press("002a018");
        Assert.Equal("<h>hostel112</h>\nhostel107", play.Text);
        Assert.Equal("002a008 002a003 002a001 002a009", play.Choices);
    }

    /// <summary>
    /// One minute of the stay decides: with 261 the bed is reached and the starting 5000 are
    /// untouched, with 260 it is not and 500 are gone.
    /// </summary>
    [Theory]
    [InlineData(261, "002a012 002a015 002a020 002a021 002a022", 5000)]
    [InlineData(260, "ansstand", 4500)]
    public void Whoever_faints_with_hours_paid_falls_into_bed(int minutesLeft, string choices, int cash)
    {
        var play = Play.At(SceneTable.Hostel, gm => (gm.parTeremokDays, gm.parEnergy) = (minutesLeft, 1)).Press("002a010");
        Assert.Equal((choices, cash), (play.Choices, play.State.invMoney));
    }

    [Theory]
    [InlineData(1890, "admin_teremok")]
    [InlineData(1950, null)]
    public void The_very_drunk_do_not_see_who_is_at_the_desk(int alcohol, string? portrait)
    {
        var play = Play.At(SceneTable.Hostel, gm => gm.parAlco = alcohol);
        play.Dice.Plan(99, 99);
        Assert.Equal(portrait, play.Press("002a003").Screen.Portrait?.Id);
    }

    [Fact]
    public void Only_a_poster_seen_to_the_end_pays_and_takes_an_hour()
    {
        // The poster closed early costs no time: the one point missing from energy and hunger went
        // on the way to bed.
        var play = InBunk(gm => (gm.parEnergy, gm.parHunger) = (500, 600)).Press("002a023", "002a012", "002a014", "closeAdvert");
        Assert.Equal((5000, 499, 599), (play.State.invMoney, play.State.parEnergy, play.State.parHunger));
        var before = play.State.counter;
        play.Press("002a014").WatchAdvert();
        Assert.Equal((5300, 60, 439), (play.State.invMoney, play.State.counter - before, play.State.parEnergy));
    }

    /// <summary>Too tired, too hungry, or without a bed any more.</summary>
    [Theory]
    [InlineData(60, 1000, 10_000, "hostel110")]
    [InlineData(1000, 60, 10_000, null)]
    [InlineData(1000, 1000, 60, "hostel107")]
    public void Nobody_is_paid_who_does_not_see_the_hour_out(int energy, int hunger, int stay, string? told)
    {
        // The values are written after these presses so that they are exactly 60 when the hour
        // begins. An hour uses up 60, so pay needs more than that of all three. A told of null
        // stands for waking in the hospital.
        var play = InBunk(_ => { }).Press("002a023", "002a012");
        (play.State.parEnergy, play.State.parHunger, play.State.parTeremokDays) = (energy, hunger, stay);
        play.Press("002a014").WatchAdvert();
        Assert.Equal(5000, play.State.invMoney);
        if (told == null) Assert.Equal(SceneNumber.Hospital, play.State.scene);
        else Assert.Contains(told, play.Text);
    }

    [Fact]
    public void Books_teach_beginners()
    {
        var play = InBunk(gm => (gm.bookBible, gm.skillBar, gm.skillAlco) = (true, 49, 50)).Press("002a023", "002a020");
        play.Dice.Plan(2, 2, 2);
        play.Press("002a024");
        // A skill of 50 learns nothing more, but one below it takes the full gain and may pass the
        // limit: 49 + 2 = 51.
        Assert.Equal((51, 50, 2), (play.State.skillBar, play.State.skillAlco, play.State.skillCocktails));
        Assert.Equal("<h>hostel113</h>\nhostel87\nhostel91\nhostel89", play.Text);
    }
}
