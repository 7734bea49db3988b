/*
 * Walks through the hall behind 016a004 and checks the way into a job there: the form, the exam
 * with its paid second try, and what is open to somebody who was not sent. InTheHall starts a play
 * at a chosen qOwl_02 stage and goes in, and SitExam carries one exam through with planned rolls.
 * The tests then compare the state, the buttons on offer or the last entries of the text.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class BurgerholmTests
{
    /// <summary>
    /// The stage is set first, then setUp, and only then the hall is entered, so a test can
    /// override anything and the entry already sees it.
    /// </summary>
    static Play InTheHall(int stage, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Baltiyskaya, gm =>
    {
        gm.qOwl_02 = stage;
        setUp?.Invoke(gm);
    }).Press("016a004");

    /// <summary>Sits the exam, which draws the first question's first variant, then the second's second, then the third's third.</summary>
    static Play SitExam(Play play, string begin, params string[] answers)
    {
        play.Press("016a026");
        string[] presses = [begin, .. answers];
        for (var press = 0; press < presses.Length; press++)
        {
            // A roll must be planned before the press that uses it. The opening press draws
            // question one and the first two answers draw the next two; the third answer ends the
            // exam and draws nothing.
            if (press < 3) play.Dice.Plan(press + 1);
            play.Press(presses[press]);
        }
        return play;
    }

    [Fact]
    public void The_way_into_the_uniform()
    {
        var play = InTheHall(MannersStage.ToldByBosun).Press("016a024");
        Assert.Equal((MannersStage.FormAccepted, "016a028 016a029"), (play.State.qOwl_02, play.Choices));
        play.Press("016a028", "016a030", "016a031", "016a029");

        SitExam(play, "016a037", "016a041", "016a054", "016a066");
        Assert.Equal((MannersStage.ExamFailed, "bk"), (play.State.qOwl_02, play.Screen.Place));
        Assert.EndsWith("baltiyskaya262\nbaltiyskaya263\nbaltiyskaya264\nbaltiyskaya265", play.Text);

        // A second try costs 300, so exactly this much must end at 0.
        play.State.invMoney = 300;
        SitExam(play, "016a038", "016a041", "016a054", "016a067");
        Assert.Equal((MannersStage.ExamPassed, 0L), (play.State.qOwl_02, play.State.invMoney));

        Assert.Equal("016a032", play.Press("016a024").Choices);
        play.Press("016a032");
        Assert.Equal((MannersStage.Hired, true, "erlan"), (play.State.qOwl_02, play.State.qOwlInformator, play.Screen.Portrait?.Id));
    }

    [Fact]
    public void Another_try_costs_cash()
    {
        // Cash is one short of 300, and the 5000 on the card must not make up for it: nothing is
        // taken and no exam begins.
        var play = InTheHall(MannersStage.ExamFailed, gm => (gm.invMoney, gm.debitCardRub, gm.cardRub) = (299, true, 5000)).Press("016a026", "016a038");
        Assert.Equal((299L, 5000L, MannersStage.ExamFailed, "016a024 016a025 016a026 016a027"), (play.State.invMoney, play.State.cardRub, play.State.qOwl_02, play.Choices));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(MannersStage.ShiftsOver)]
    public void Whoever_was_not_sent_fills_in_a_form_once(int stage)
    {
        // The first press brings the clock to 10:45. The second must leave it there, which shows
        // that no time goes into another form.
        var play = InTheHall(stage).Press("016a024");
        Assert.Equal((10, 45), (play.State.hour, play.State.minute));
        play.Press("016a024");
        Assert.Equal(45, play.State.minute);
        Assert.EndsWith("baltiyskaya102", play.Text);
    }

    [Fact]
    public void Whoever_faints_over_a_story_is_told_so_even_when_the_place_has_closed_meanwhile()
    {
        var play = InTheHall(0, gm => (gm.hour, gm.parEnergy) = (15, 40)).Press("016a025", "016a033");
        Assert.Equal((19, "ansstand"), (play.State.hour, play.Choices));
        Assert.EndsWith("baltiyskaya2", play.Text);
    }

    [Fact]
    public void The_third_owl_sticks_under_a_desk()
    {
        // Without qOwlStart only 016a039 is offered. With it 016a040 appears as well, sets card03
        // and is gone afterwards.
        Assert.Equal("016a039", InTheHall(0).Press("016a026").Choices);
        var play = InTheHall(0, gm => gm.qOwlStart = true).Press("016a026", "016a040");
        Assert.Equal((true, "016a039"), (play.State.card03, play.Choices));
    }

    [Fact]
    public void An_exam_that_began_in_time_is_finished()
    {
        // Begun at 18:35, the exam runs past 19:00 with the place still bk. The next press finds
        // the hall closed and ends outside.
        var play = SitExam(InTheHall(MannersStage.FormAccepted, gm => (gm.hour, gm.minute) = (18, 35)), "016a037", "016a041", "016a054", "016a067");
        Assert.Equal((19, MannersStage.ExamPassed, "bk"), (play.State.hour, play.State.qOwl_02, play.Screen.Place));
        Assert.Equal("baltiyskaya", play.Press("016a025").Screen.Place);
    }
}
