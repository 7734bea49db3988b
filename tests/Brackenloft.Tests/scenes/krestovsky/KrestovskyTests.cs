/*
 * Follows the visits to Marina's mansion: past a guard at the gate, through the study with its
 * safe, to the fee, and a second visit for the reward. OnTheIsland starts in the street with the
 * visit on offer, and InTheStudy builds on it by walking the whole way in with a letter and a
 * card. Both run the caller's setUp after their own defaults, so a test can overrule them. The
 * stages of DoorsStage and the flag qOwlSledovatel decide whether 015a002 is offered again.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class KrestovskyTests
{
    static Play OnTheIsland(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Krestovsky, gm =>
    {
        gm.qOwlBurger = true;
        setUp?.Invoke(gm);
    });

    /// <summary>Past the guard, with both things that Marina wants to see.</summary>
    static Play InTheStudy(Action<gameMaster>? setUp = null)
    {
        var play = OnTheIsland(gm =>
        {
            (gm.qVinceLetter03, gm.card02) = (true, true);
            setUp?.Invoke(gm);
        }).Press("015a002", "015a004", "015a007", "015a010", "015a009", "015a011");
        // The safe's eight figures, from 1 to 4. They are planned after the way in, so that no
        // roll there can use them up.
        play.Dice.Plan(1, 4, 2, 3, 3, 1, 4, 2);
        return play.Press("015a012");
    }

    // ---- The gate

    [Theory]
    [InlineData(false, false, 0, true, false)]
    [InlineData(true, false, 0, true, true)]
    [InlineData(true, true, 0, true, false)]
    [InlineData(true, true, DoorsStage.HollowOver, true, true)]
    [InlineData(true, true, DoorsStage.HollowOver, false, false)]
    [InlineData(true, false, DoorsStage.HollowOver, true, true)]
    [InlineData(true, true, DoorsStage.PaidInFull, true, false)]
    public void Marina_is_called_on_twice(bool knowsYuri, bool isReported, int stage, bool isYuriAlive, bool isOffered)
    {
        // 015a002 needs qOwlBurger. Before the report the stage does not matter; after it, the
        // stage must be HollowOver and Yuri alive, and payment in full ends the offer.
        var play = Play.At(SceneTable.Krestovsky, gm => (gm.qOwlBurger, gm.qOwlSledovatel, gm.qOwl_01, gm.qOwlYuriAlive) = (knowsYuri, isReported, stage, isYuriAlive));
        Assert.Equal(isOffered ? "015a001 015a002 015a056 015a003" : "015a001 015a056 015a003", play.Choices);
    }

    [Fact]
    public void Each_guard_opens_to_one_answer()
    {
        for (var guard = 1; guard <= 3; guard++)
        {
            // A new play for all nine pairs, so no answer carries over to the next. Answer buttons
            // start at 015a004, so guard 2 opens to 015a005. The card set below is needed for
            // 015a007 to be among the choices.
            for (var answer = 1; answer <= 3; answer++)
            {
                var play = OnTheIsland(gm => gm.card03 = true);
                play.Dice.Plan(guard);
                play.Press("015a002");
                Assert.Equal("sec_" + guard, play.Screen.Portrait?.Id);
                Assert.Equal(answer == guard, play.Press($"015a00{3 + answer}").Choices == "015a007 015a008");
            }
        }
    }

    /// <summary>
    /// Hours 9 to 20 are received. Drink is looked at before the clock: 900 costs 45 minutes at 21
    /// as well as at noon, while a sober visitor who comes at the wrong hour loses none.
    /// </summary>
    [Theory]
    [InlineData(8, 899, 0, false)]
    [InlineData(9, 899, 21, true)]
    [InlineData(20, 899, 21, true)]
    [InlineData(21, 899, 0, false)]
    [InlineData(21, 900, 45, false)]
    [InlineData(12, 900, 45, false)]
    public void The_mansion_receives_by_day_and_sober(int hour, int alcohol, int minutes, bool isAtTheGate)
    {
        var play = OnTheIsland(gm => (gm.hour, gm.parAlco) = (hour, alcohol)).Press("015a002");
        Assert.Equal((minutes, isAtTheGate), (play.State.minute, play.Screen.Place == "mansion"));
    }

    /// <summary>
    /// With nothing to show, 015a007 is not even offered. One of the two things gets as far as the
    /// talk but ends in the street, where 015a002 can be tried again; both lead on to 015a012.
    /// </summary>
    [Theory]
    [InlineData(false, false, "015a008")]
    [InlineData(true, false, "015a001 015a002 015a056 015a003")]
    [InlineData(false, true, "015a001 015a002 015a056 015a003")]
    [InlineData(true, true, "015a012")]
    public void She_wants_a_letter_and_a_card(bool letter, bool card, string choices)
    {
        var play = OnTheIsland(gm => (gm.qVinceLetter03, gm.card01) = (letter, card)).Press("015a002", "015a004");
        if (letter || card) play.Press("015a007");
        if (card) play.Press("015a010");
        if (letter) play.Press("015a009");
        if (letter || card) play.Press("015a011");
        Assert.Equal(choices, play.Choices);
    }

    /// <summary>
    /// An alcohol of 1000 would be turned away on the first visit, but not on this one. A reward
    /// already received is not paid again, though the stage still moves to PaidInFull.
    /// </summary>
    [Theory]
    [InlineData(true, false, DoorsStage.PaidInFull, 500_000)]
    [InlineData(false, false, DoorsStage.Paid, 400_000)]
    [InlineData(true, true, DoorsStage.PaidInFull, 0)]
    public void A_son_is_thanked_for_once(bool isSavedByPlayer, bool isPaid, int stage, int reward)
    {
        var play = OnTheIsland(gm => (gm.qOwlSledovatel, gm.qOwl_01, gm.qOwlYuriAlive, gm.qOwlYuriSavedByYou, gm.qOwlRaicheMoneyRecieved, gm.parAlco) =
            (true, DoorsStage.HollowOver, true, isSavedByPlayer, isPaid, 1000)).Press("015a002");
        Assert.Equal((stage, 5000 + reward), (play.State.qOwl_01, play.State.invMoney));
        Assert.Equal(reward > 0, play.Text.Contains(isSavedByPlayer ? "krestovsky232" : "krestovsky242"));
        Assert.DoesNotContain("015a002", play.Choices);
    }

    // ---- The study

    [Fact]
    public void The_safe_can_be_opened_by_trying()
    {
        var play = InTheStudy().Press("015a013", "015a019");
        var before = play.State.counter;
        play.Press("015a021", "015a021");
        Assert.EndsWith("krestovsky97\n1 – – – – – – –", play.Text); // the second figure is not 1, and all begins again
        // The planned figures 1 4 2 3 3 1 4 2 in order, 015a021 being 1 and 015a024 being 4.
        // Neither these nor the failed tries take time.
        play.Press("015a021", "015a024", "015a022", "015a023", "015a023", "015a021", "015a024");
        Assert.Equal(before, play.State.counter);
        Assert.Equal("015a026", play.Press("015a022").Choices);
        // The tuple is evaluated from left to right, so the press comes first and safeKey and
        // counter are read after it.
        Assert.Equal((true, true, before + 2), (play.Press("015a026").State.card04, play.State.safeKey, play.State.counter));
        Assert.DoesNotContain("015a019", play.Press("015a013").Choices);
    }

    /// <summary>
    /// Strength 80 is enough to force the door without a figure; 79 leaves the buttons as they
    /// were.
    /// </summary>
    [Theory]
    [InlineData(79, "015a021 015a022 015a023 015a024 015a025")]
    [InlineData(80, "015a026")]
    public void The_safe_can_be_forced(int strength, string choices) =>
        Assert.Equal(choices, InTheStudy(gm => gm.parStrength = strength).Press("015a013", "015a019", "015a025").Choices);

    [Fact]
    public void Nobody_goes_down_without_all_three_findings()
    {
        // card04 is one finding and 015a031 gives the second, so the first 015a033 does not count
        // as a report. The detour through 015a015 and 015a028 brings the third.
        var play = InTheStudy(gm => gm.card04 = true).Press("015a016", "015a031");
        Assert.Equal("015a013 015a014 015a015 015a033", play.Choices);
        Assert.False(play.Press("015a033").State.qOwlSledovatel);
        play.Press("015a015", "015a028", "015a017", "015a033");
        Assert.Equal((true, 1, "015a035 015a034"), (play.State.qOwlSledovatel, play.State.rel_zheglov, play.Choices));
    }

    // ---- The fee

    [Theory]
    [InlineData("015a041 015a049 015a043 015a053 015a047", 40, 11_000)]
    [InlineData("015a043 015a052 015a041 015a048 015a045 015a046", 100, 22_000)]
    public void Marina_pays_for_what_was_seen(string talk, int barCraft, int fee)
    {
        // volos is given here, so the way to the report can leave out the detour through 015a015.
        var play = InTheStudy(gm => (gm.card04, gm.volos, gm.rel_zheglov, gm.skillBar) = (true, true, 1, barCraft));
        play.Press("015a016", "015a031", "015a033", "015a037", "015a040").Press(talk.Split(' '));
        Assert.Equal(5000 + fee, play.State.invMoney);
        // The expected sum goes through the game's own formatter, so the test does not depend on
        // how thousands are written.
        Assert.EndsWith($"{Numbers.Money(fee, language: 2)}.", play.Text);
        Assert.Equal("015a001 015a056 015a003", play.Choices);
    }
}
