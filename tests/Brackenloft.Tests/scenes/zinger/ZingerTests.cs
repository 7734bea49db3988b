/*
 * Visits the doctor, the first-aid counter and the priest in the Zinger scene. Each test starts a
 * new game there with the state it needs, presses its way to one of them and checks the last text
 * together with what was paid, healed or handed over.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class ZingerTests
{
    /// <summary>
    /// The remark changes below 60 and again further down: 60 still gets the best one, 59 the
    /// middle one and 29 the worst.
    /// </summary>
    [Theory]
    [InlineData(60, 13)]
    [InlineData(59, 14)]
    [InlineData(29, 15)]
    public void The_examination_tells_how_one_is(int health, int remark) =>
        Assert.EndsWith($"zinger12\nzinger{remark}", Play.At(SceneTable.Zinger, gm => gm.parHealth = health).Press("ans133", "ans137", "ans139").Text);

    [Fact]
    public void A_treatment_takes_cash_first_and_feeds_as_much_as_it_lasts()
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.invMoney, gm.debitCardRub, gm.cardRub, gm.parHealth, gm.parHunger, gm.parEnergy) = (500, true, 490, 50, 300, 1000));
        play.Press("ans133", "ans137", "ans139");
        // Read after the examination, so that only the treatment counts in the comparison below.
        var (hunger, energy) = (play.State.parHunger, play.State.parEnergy);
        play.Press("ans142");
        Assert.EndsWith("zinger23", play.Text);
        play.Press("ans141");
        // The 500 in cash are used up first and the card pays the other 490. Hunger stays level
        // although time passes, while energy gains 60.
        Assert.Equal((0L, 0L, 90), (play.State.invMoney, play.State.cardRub, play.State.parHealth));
        Assert.Equal((hunger, energy + 60), (play.State.parHunger, play.State.parEnergy));
    }

    /// <summary>
    /// Money is looked at before the kit: 4999 are too little even for somebody who has one, and
    /// only with 5000 is he told that he does.
    /// </summary>
    [Theory]
    [InlineData(4999, true, "zinger19", 4999)]
    [InlineData(5000, true, "zinger18", 5000)]
    [InlineData(5000, false, "zinger17", 0)]
    public void The_first_aid_kit_is_sold_once_and_for_cash(int money, bool hasKit, string text, int moneyLeft)
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.invMoney, gm.medkit) = (money, hasKit)).Press("ans133", "ans140");
        Assert.EndsWith(text, play.Text);
        Assert.Equal(moneyLeft, play.State.invMoney);
    }

    /// <summary>
    /// Both being asked and having read are needed, and the matter must not be over. The gift is
    /// made once: the next visit gets the same text as a finished case.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, 30)]
    [InlineData(true, false, false, 28)]
    [InlineData(true, true, false, 29)]
    [InlineData(true, true, true, 31)]
    public void The_priest_gives_the_corner_to_whoever_has_read_of_it(bool isAsked, bool hasRead, bool isOver, int text)
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.qRedStart, gm.qBroshureNew, gm.qRedFinish) = (isAsked, hasRead, isOver)).Press("ans134", "ans145");
        Assert.EndsWith("zinger" + text, play.Text);
        Assert.Equal(text == 29, play.State.ikonka);
        if (text == 29) Assert.EndsWith("zinger31", play.Press("ans145").Text);
    }
}
