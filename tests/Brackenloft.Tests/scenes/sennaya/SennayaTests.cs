/*
 * Plays the square's pawnshop, estate agency and job centre through Play, pressing choice ids as a
 * player would and then comparing state, offered choices and closing text. Each test gets its own
 * game from At, which fixes the hour and weekday and lets the test set purse and belongings before
 * the first press. Some tests also change State or plan the dice between presses, so the order of
 * those lines matters.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class SennayaTests
{
    /// <summary>
    /// 31 days of 1,440 minutes, because flat terms are counted in minutes.
    /// </summary>
    const int Month = 44_640;

    static Play At(int hour, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Sennaya, gm =>
    {
        (gm.hour, gm.weekday) = (hour, 3);
        // Runs last, so a test can override even the hour and weekday set above.
        setUp?.Invoke(gm);
    });

    // ---- The pawnshop

    [Fact]
    public void Palych_buys_piece_by_piece()
    {
        // The statue count is negative to show that such a thing isn't offered, and the purse is
        // full to the int limit so that any sale must go beyond it.
        var play = At(12, gm => (gm.kulon, gm.oldcoin, gm.bookBible, gm.statue, gm.invMoney) = (2, 1, true, -3, int.MaxValue)).Press("008a003", "008a007");
        Assert.Equal("008a070 008a075 008a076 008a020", play.Choices);
        play.Press("008a070", "008a075", "008a076");
        // One kulon of two is left, and the three sales bring 2,350 together. The L makes the sum
        // a long, which int would overflow.
        Assert.Equal((1, 0, false, int.MaxValue + 2350L), (play.State.kulon, play.State.oldcoin, play.State.bookBible, play.State.invMoney));
        Assert.Equal("008a020", play.Press("008a070").Choices);
    }

    [Fact]
    public void The_owl_card_costs_cash_and_is_sold_while_the_case_is_open()
    {
        Assert.Equal("008a068 008a021", At(12).Press("008a003", "008a008").Choices);
        // 499 in cash is one short of the price, and the 9,000 on the card must not help.
        var play = At(12, gm => (gm.qOwlStart, gm.invMoney, gm.debitCardRub, gm.cardRub) = (true, 499, true, 9000)).Press("008a003", "008a008", "008a010");
        Assert.False(play.State.card02);
        play.State.invMoney = 500;
        play.Press("008a010");
        Assert.Equal((true, 0L, "008a068 008a021"), (play.State.card02, play.State.invMoney, play.Choices));
    }

    [Fact]
    public void A_deal_after_closing_time_stands()
    {
        var play = At(21, gm => gm.shoker = true).Press("008a003", "008a007");
        // The clock passes closing time with the offer already on screen, and the sale must still
        // go through.
        play.State.hour = 22;
        play.Press("008a030");
        Assert.Equal((8000L, "sennaya"), (play.State.invMoney, play.Screen.Place));
        Assert.EndsWith("sennaya4", play.Text);
    }

    // ---- The estate agency

    [Fact]
    public void A_rented_flat_can_be_kept_for_longer()
    {
        var play = At(12, gm => (gm.invMoney, gm.kvartiraVaska, gm.holodosVaska) = (40_000, -5000, 7)).Press("008a004", "008a011", "008a022");
        // The overdue 5,000 minutes aren't taken off the new term, and holodosVaska starts again
        // from zero.
        Assert.Equal((Month, 0, 20_000L), (play.State.kvartiraVaska, play.State.holodosVaska, play.State.invMoney));
        play.Press("008a031");
        // An extension adds a month to what is left: 44,640 + 44,640 - 10 minutes gone by =
        // 89,270.
        Assert.Equal((2 * Month - 10, 0L), (play.State.kvartiraVaska, play.State.invMoney));
        Assert.EndsWith("sennaya37", play.Press("008a031").Text);
    }

    [Fact]
    public void A_flat_is_bought_let_and_sold_for_what_was_offered()
    {
        var play = At(10, gm => gm.invMoney = 2_100_000).Press("008a004", "008a012");
        Assert.EndsWith("sennaya40 2,100,000 ₽", play.Text);
        play.Press("008a023", "008a014", "008a025");
        Assert.Equal((2, 0L), (play.State.kvartiraParnas, play.State.invMoney));

        play.State.arendaParnasDays = 137_930;
        play.Press("008a032");
        Assert.EndsWith("sennaya48 45,000 sennaya#36", play.Text);
        // Three whole months are paid at 15,000 each: 137,930 - 3 * 44,640 leaves 4,010, and 15
        // minutes pass meanwhile, which makes 4,025.
        Assert.Equal((45_000L, 4025), (play.State.invMoney, play.State.arendaParnasDays));
        Assert.EndsWith("sennaya50", play.Press("008a032").Text);

        play.Press("008a078", "008a013");
        Assert.EndsWith("sennaya43 <b>1,679,825 ₽</b>", play.Text); // four fifths, less a month's property tax
        play.Press("008a024");
        // 45,000 of rent and the 1,679,825 offered.
        Assert.Equal((0, 1_724_825L, "sennaya"), (play.State.kvartiraParnas, play.State.invMoney, play.Screen.Place));
    }

    // ---- The job centre

    [Theory]
    [InlineData(180, false, false)]
    [InlineData(179, false, true)]
    [InlineData(179, true, false)]
    public void The_hungry_get_a_bun_at_a_time(int hunger, bool hasBun, bool isOffered)
    {
        // Nine is added because that much is gone on arrival, so the row gives the hunger at the
        // moment of the check: a bun is offered below 180.
        var play = At(12, gm => (gm.parHunger, gm.shanezhka) = (hunger + 9, hasBun)).Press("008a005");
        Assert.Equal(isOffered, play.Choices.Contains("008a017"));
    }

    [Theory]
    [InlineData(1, 4, "sennaya349 <b>400 ₽.</b>")]
    [InlineData(5, 0, "sennaya353")]
    [InlineData(14, 2, "sennaya349 <b>200 ₽.</b>")] // a charge for a stun gun that nobody owns
    [InlineData(16, 5, "sennaya349 <b>500 ₽.</b>")]
    public void Viewers_win_what_they_can_use(int draw, int hundreds, string text)
    {
        var play = At(12).Press("008a005", "ads");
        play.State.parAlco = 1000; // a tipsy viewer wins like everybody else
        play.Dice.Plan(draw, 99);
        play.Press("watch");
        // Planned only once the advert is running, since this roll belongs to the prize and the
        // two above to the start.
        play.Dice.Plan(hundreds);
        play.WatchAdvert();
        Assert.Equal((5000 + 100 * hundreds, draw == 5 ? 1 : 0), (play.State.invMoney, play.State.buterbrod));
        Assert.EndsWith(text, play.Text);
    }

    [Fact]
    public void A_skipped_advert_pays_nothing()
    {
        var play = At(12).Press("008a005", "ads", "watch", "closeAdvert");
        Assert.Equal(5000, play.State.invMoney);
    }
}
