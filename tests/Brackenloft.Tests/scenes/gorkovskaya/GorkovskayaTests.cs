/*
 * Checks the zoo and the visits to Anya. The zoo tests set only clock and money, while those about
 * Anya go through the local At, which starts at noon with a given stage, a given relation and
 * round values for energy, hunger and mood. Stage and relation together decide whether her door is
 * offered, how she receives the player and what the visit gives or takes. Tables walk along the
 * borders of these rules, and longer walks follow one talk or one ticket to its end.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class GorkovskayaTests
{
    // ---- The zoo

    /// <summary>The gate sells tickets until seven, but at six the animals go in.</summary>
    [Theory]
    [InlineData("9:59", "014a008")]
    [InlineData("10:00", "014a007 014a008")]
    [InlineData("18:49", "014a007 014a008")]
    [InlineData("19:00", "014a008")]
    public void Tickets_are_sold_until_seven(string time, string choices)
    {
        var start = TimeOnly.Parse(time);
        // The time is that of the arrival on Gorkovskaya; 014a003 is pressed from there, and
        // 014a007 is the button that comes and goes with the ticket hours.
        Assert.Equal(choices, Play.At(SceneTable.Gorkovskaya, gm => (gm.hour, gm.minute) = (start.Hour, start.Minute)).Press("014a003").Choices);
    }

    [Fact]
    public void A_late_ticket_shows_one_animal()
    {
        var play = Play.At(SceneTable.Gorkovskaya, gm => (gm.hour, gm.invMoney, gm.cardRub, gm.debitCardRub) = (17, 300, 200, true)).Press("014a003", "014a007");
        // Cash and card pay together: 300 and 200 are both used up by one ticket.
        Assert.Equal((0, 0), (play.State.invMoney, play.State.cardRub));
        Assert.Equal("bears", play.Press("014a010").Screen.Place); // until 17:54
        play.Press("014a011");
        // The hour at which a visit to an animal begins decides what follows it, so one that runs
        // past six still ends with the whole list. Only the next press finds the zoo closing.
        Assert.Equal("014a009 014a010 014a011 014a012", play.Choices); // it was not yet six when this visit began
        Assert.Equal("014a008", play.Press("014a009").Choices);
        Assert.EndsWith("gorkovskaya10", play.Text);
    }

    // ---- Anya

    static Play At(int stage, int relation, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Gorkovskaya, gm =>
    {
        (gm.qOwl_01, gm.rel_anya, gm.hour, gm.parEnergy, gm.parHunger, gm.parMood) = (stage, relation, 12, 1000, 1000, 50);
        // Comes last, so a case can replace any of the values above, as the tests of her hours and
        // of the wine do.
        setUp?.Invoke(gm);
    });

    /// <summary>
    /// Up to ThirdTalk a relation of 0 is enough, as the case itself leads to her. From MishaFound
    /// on it takes 100, and 99 is refused.
    /// </summary>
    [Theory]
    [InlineData(DoorsStage.ToldByFox, 0, false)]
    [InlineData(DoorsStage.SentToAnya, 0, true)]
    [InlineData(DoorsStage.ThirdTalk, 0, true)]
    [InlineData(DoorsStage.MishaFound, 99, false)]
    [InlineData(DoorsStage.MishaFound, 100, true)]
    public void Only_friends_call_on_her_after_the_case_has_moved_on(int stage, int relation, bool isOffered) =>
        Assert.Equal(isOffered, At(stage, relation).Choices.Contains("014a005"));

    /// <summary>
    /// The relation stays at 100, so only the stage can change the picture; the suffix :1 is the
    /// dark window.
    /// </summary>
    [Theory]
    [InlineData(DoorsStage.LaoWon, "gorkovskaya")]
    [InlineData(DoorsStage.MishaFound, "gorkovskaya:1")]
    [InlineData(DoorsStage.PaidInFull, "gorkovskaya:1")]
    public void Her_window_is_dark_once_she_has_left_town(int stage, string picture) => Assert.Equal(picture, At(stage, 100).Screen.Place);

    [Theory]
    [InlineData("5:59", DoorsStage.SentToAnya)]
    [InlineData("6:00", DoorsStage.FirstTalk)]
    [InlineData("21:59", DoorsStage.FirstTalk)]
    [InlineData("22:00", DoorsStage.SentToAnya)]
    public void She_is_in_from_six_to_ten(string time, int stage)
    {
        var start = TimeOnly.Parse(time);
        // The stage tells whether she opened: it moves to FirstTalk from 6:00 to 21:59 and
        // otherwise stays at SentToAnya.
        Assert.Equal(stage, At(DoorsStage.SentToAnya, 0, gm => (gm.hour, gm.minute) = (start.Hour, start.Minute)).Press("014a005").State.qOwl_01);
    }

    /// <summary>How she receives the player, by what has been between them, and what the visit does.</summary>
    [Theory]
    [InlineData(DoorsStage.SentToAnya, 0, 20, 1000, 1000, 50, 20)]
    [InlineData(DoorsStage.PalermoWon, 50, 21, 1000, 1000, 50, 26)]
    [InlineData(DoorsStage.PalermoWon, 100, 41, 1040, 1060, 100, 33)]
    [InlineData(DoorsStage.LaoWon, 99, 21, 1000, 1000, 50, 40)]
    [InlineData(DoorsStage.LaoWon, 249, 41, 1000, 1000, 50, 49)]
    [InlineData(DoorsStage.LaoWon, 250, 81, 1080, 1220, 100, 61)]
    [InlineData(DoorsStage.MishaFound, 499, 20, 980, 980, 50, 63)]
    [InlineData(DoorsStage.MishaFound, 500, 20, 980, 980, 50, 67)]
    [InlineData(DoorsStage.HollowOver, 500, 20, 980, 980, 50, 63)]
    [InlineData(DoorsStage.FirstTalk, 100, 1, 999, 999, 50, 12)]
    public void Time_with_her_is_no_lost_time(int stage, int relation, int minutes, int energy, int hunger, int mood, int lastLine)
    {
        var play = At(stage, relation);
        // Elapsed time is measured from here, and the other values from the 1000, 1000 and 50 set
        // by At. A visit that gives nothing costs a point of energy and hunger a minute, so 20
        // minutes leave 980 of each, while LaoWon with 250 takes 81 minutes and raises all three.
        var before = play.State.counter;
        play.Press("014a005");
        Assert.Equal((minutes, energy, hunger, mood), (play.State.counter - before, play.State.parEnergy, play.State.parHunger, play.State.parMood));
        Assert.EndsWith("gorkovskaya" + lastLine, play.Text);
    }

    [Fact]
    public void Her_questions_end_with_one_of_her_own()
    {
        var play = At(DoorsStage.SentToAnya, 0).Press("014a005", "014a016", "014a017");
        Assert.Equal("014a015", play.Choices);
        // The six lines must come in this order and close the text. The press happens while the
        // arguments are worked out, so the choices below are those after it.
        Assert.EndsWith("gorkovskaya85\ngorkovskaya102\ngorkovskaya103\ngorkovskaya104\ngorkovskaya105\ngorkovskaya106", play.Press("014a015").Text);
        Assert.Equal("014a018 014a019 014a020", play.Choices);
    }

    [Fact]
    public void Wine_is_for_people_she_trusts()
    {
        var play = At(DoorsStage.LaoWon, 0).Press("014a005", "014a029");
        // Without a bottle the button stays but leads nowhere, and the same three choices come
        // back.
        Assert.Equal("014a030 014a031 014a032", play.Press("014a030").Choices); // there is none
        play.State.wine = true;
        // With a relation of 0 the bottle is kept and nobody drinks. The press stands first in the
        // tuple, so parAlco is read after it.
        Assert.Equal((true, 0), (play.Press("014a030").State.wine, play.State.parAlco));

        // Here the relation starts at 100 and the way leads through 014a027. Alcohol starts at 241
        // and ends at 400, and the relation grows by 150 to 250.
        play = At(DoorsStage.LaoWon, 100, gm => (gm.wine, gm.parAlco) = (true, 41 + 15 + 185)).Press("014a005", "014a027", "014a030");
        Assert.Equal((false, 400, 250), (play.State.wine, play.State.parAlco, play.State.rel_anya));
        Assert.EndsWith("gorkovskaya203", play.Text);
    }
}
