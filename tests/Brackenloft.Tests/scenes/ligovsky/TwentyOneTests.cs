/*
 * Tests the card game twice over: its rules directly on TwentyOne with fixed rolls, then a whole
 * game through the shelter's choices with cash. Three hands play for a pot of 150, 50 from each.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class TwentyOneTests
{
    /// <summary>
    /// Hands above 21 are out, so 12 takes all 150 against 24 and 22. Two equal best hands get 75
    /// each, three get 50, and with all three over the player gets nothing.
    /// </summary>
    [Theory]
    [InlineData(21, 21, 21, 50)]
    [InlineData(21, 21, 18, 75)]
    [InlineData(18, 18, 25, 75)]
    [InlineData(17, 19, 25, 0)]
    [InlineData(12, 24, 22, 150)]
    [InlineData(22, 24, 22, 0)]
    public void The_best_hand_takes_the_pot_and_equal_hands_share_it(int player, int sip, int grig, int share) =>
        Assert.Equal(share, TwentyOne.Share(player, sip, grig));

    [Theory]
    [InlineData(30, 2, 2)]
    [InlineData(31, 1, 2)]
    [InlineData(71, 1, 1)]
    public void With_eleven_points_each_dares_as_is_his_way(int risk, int sip, int grig)
    {
        const int Ace = TwentyOne.Ace, Six = TwentyOne.Six;
        // Three rolls deal, three more are cards, and the last is the risk that both others are
        // measured by. At 30 both take a card, at 31 Grig alone, at 71 neither.
        var cards = new TwentyOne(new TestDice(Six, Ace, Ace, Six, Six, Six, risk));
        cards.Deal();
        cards.TakeCard();
        Assert.Equal((sip, grig), (cards.Sip.Cards.Count, cards.Grig.Cards.Count));
    }

    [Fact]
    public void A_game_is_played_for_cash_and_ends_at_the_shelters_table()
    {
        var play = Play.At(SceneTable.Ligovsky, gm => gm.invMoney = 50).Press("107", "115");
        play.Dice.Plan(9, 1, 1); // an ace for the player, a six for each of the others
        play.Press("115_1");
        Assert.EndsWith("ligovsky#40 ligovsky#54\nligovsky#41 11", play.Text);
        // The 5 is a card worth ten: 11 + 10 = 21. The closing 100 is the risk, too high for the
        // others to draw.
        play.Dice.Plan(5, 1, 1, 100);
        play.Press("115_3");
        Assert.Equal("115_4", play.Choices); // at twenty-one nobody takes another card
        play.Press("115_4");
        Assert.EndsWith("ligovsky#55 150 ₽", play.Text);
        Assert.Equal((150L, "113 114 115 116"), (play.State.invMoney, play.Choices));
        play.State.invMoney = 49;
        Assert.EndsWith("ligovsky22", play.Press("115", "115_1").Text);
    }
}
