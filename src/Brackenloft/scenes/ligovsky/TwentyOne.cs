namespace Brackenloft.Scenes;

/// <summary>
/// Twenty-one against two men who draw by habit. There is no pack: every card is drawn anew, as a number from 1, the six, to 9, the ace.
/// </summary>
public sealed class TwentyOne(IDice dice)
{
    public const int Stake = 50, Best = 21, Six = 1, Ace = 9;
    const int MostCards = 4;

    public sealed class Hand(int daring = 0)
    {
        readonly List<int> cards = [];

        public IReadOnlyList<int> Cards => cards;
        public int Points => cards.Sum(card => card == Ace ? 11 : Math.Min(card + 5, 10));
        public bool HasStopped { get; private set; }

        public void Take(int card) => cards.Add(card);

        /// <summary>Up to ten points he always takes a card, up to fifteen only if he dares; after that he has had enough.</summary>
        /// <param name="risk">A roll of a hundred: the daring accept a higher one.</param>
        public void Decide(int card, int risk)
        {
            HasStopped |= Points > 15 || Points > 10 && risk > daring;
            if (!HasStopped) Take(card);
        }
    }

    public Hand Player { get; } = new();
    public Hand Sip { get; } = new(daring: 30);
    public Hand Grig { get; } = new(daring: 70);

    public void Deal()
    {
        var (first, second, third) = DrawCards();
        Player.Take(first);
        Sip.Take(second);
        Grig.Take(third);
    }

    /// <summary>Everybody's card is drawn, also for those who won't take it.</summary>
    (int Player, int Sip, int Grig) DrawCards() => (dice.Roll(Six, Ace), dice.Roll(Six, Ace), dice.Roll(Six, Ace));

    /// <summary>A card for the player; the others look at the same risk and decide.</summary>
    public void TakeCard()
    {
        var (player, sip, grig) = DrawCards();
        var risk = dice.Roll(1, 100);
        Player.Take(player);
        Sip.Decide(sip, risk);
        Grig.Decide(grig, risk);
    }

    /// <summary>The player has enough, and the others play on, Sip first.</summary>
    /// <returns>The player's share of the pot: all of it, a part with those who are as good, or nothing.</returns>
    public int Stand()
    {
        for (var left = MostCards - Sip.Cards.Count; left > 0; left--) Sip.Decide(DrawCards().Sip, dice.Roll(1, 100));
        for (var left = MostCards - Grig.Cards.Count; left > 0; left--) Grig.Decide(DrawCards().Grig, dice.Roll(1, 100));
        return Share(Player.Points, Sip.Points, Grig.Points);
    }

    public static int Share(int player, int sip, int grig)
    {
        int[] others = [.. new[] { sip, grig }.Where(points => points <= Best)];
        if (player > Best || others.Any(points => points > player)) return 0;
        return 3 * Stake / (1 + others.Count(points => points == player));
    }
}
