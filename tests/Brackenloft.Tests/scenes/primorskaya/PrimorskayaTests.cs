/*
 * Follows the meeting with Borya on the quay at Primorskaya, from the conditions for it to the
 * price of his notebook. Both tests enter through AtThePort, which puts the quest flags in place
 * before ans002 is pressed, and plan a roll of 1 so that chance does not prevent the meeting.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class PrimorskayaTests
{
    /// <summary>
    /// The choices without and with Borya. Knowing Ksusha adds ans009 to the second.
    /// </summary>
    const string Walk = "ans005 ans006", Offer = "ans007 ans008";

    static Play AtThePort(Action<gameMaster> setUp) => Play.At(SceneTable.Primorskaya, setUp).Press("ans002");

    /// <summary>Who meets Borya on the quay when the roll allows it, and what can be answered.</summary>
    [Theory]
    [InlineData(false, false, 0, false, Walk, "21")]
    [InlineData(true, false, 0, false, Offer, "20")]
    [InlineData(true, false, 0, true, Offer + " ans009", "49")]
    [InlineData(true, false, PortStage.BoryaMet, true, Offer + " ans009", "50")]
    [InlineData(true, true, PortStage.BoryaMet, false, Walk, "21")]
    [InlineData(true, false, PortStage.CounterAtTheTable, false, Walk, "21")]
    public void Borya_looks_for_somebody_to_tell(bool isStarted, bool hasNotebook, int stage, bool knowsKsusha, string choices, string lastLine)
    {
        // One stage goes into both quest counters. Borya stays away before the quest starts, once
        // the notebook is held, and at the later stage.
        var play = AtThePort(gm => (gm.qManiacStart, gm.qManiacEvidence, gm.qManiac_01, gm.qManiac_02, gm.qManiacKnowKsusha) = (isStarted, hasNotebook, stage, stage, knowsKsusha));
        play.Dice.Plan(1);
        play.Press("ans005");
        Assert.Equal(choices, play.Choices);
        Assert.EndsWith("primorskaya" + lastLine, play.Text);
    }

    [Theory]
    [InlineData("ans007", 1000, 0, true)]
    [InlineData("ans007", 999, 999, false)]
    [InlineData("ans008", 1000, 1000, false)]
    [InlineData("ans009", 0, 0, true)]
    public void The_notebook_costs_cash_or_a_name(string answer, int cash, int left, bool isTaken)
    {
        // The card holds 5,000 in every row, yet with 999 in cash the notebook is not sold: only
        // cash counts. ans009 gets it for nothing.
        var play = AtThePort(gm => (gm.qManiacStart, gm.qManiacKnowKsusha, gm.invMoney, gm.debitCardRub, gm.cardRub) = (true, true, cash, true, 5000));
        play.Dice.Plan(1);
        play.Press("ans005", answer);
        Assert.Equal((left, isTaken), (play.State.invMoney, play.State.qManiacEvidence));
    }
}
