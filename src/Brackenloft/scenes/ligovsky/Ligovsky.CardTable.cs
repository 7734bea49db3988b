namespace Brackenloft.Scenes;

// The card table in the shelter, where Sip coughs when he bluffs and Grig never does.
public sealed partial class Ligovsky
{
    TwentyOne cards = new(game.Dice);

    /// <summary>Sit down at the card table.</summary>
    void press115()
    {
        Proceed(3, 19, press115_1, press115_2);
        Checks();
    }

    /// <summary>Pay in and play.</summary>
    [Button("115_1", 29, Price = TwentyOne.Stake)]
    void press115_1()
    {
        Spend(1);
        if (Deal(TryPayCash(TwentyOne.Stake), 20))
        {
            cards = new TwentyOne(game.Dice);
            cards.Deal();
            Append(Laid(cards.Player, 40));
            Menu(press115_3, press115_4);
        }
        Checks();
    }

    /// <summary>Leave the table.</summary>
    [Button("115_2", 30)]
    void press115_2()
    {
        Spend(1);
        Show(22);
        ShelterMenu();
    }

    /// <summary>Take a second card.</summary>
    [Button("115_3", 31)]
    void press115_3() => TakeCard(press115_5);

    /// <summary>Take a third card.</summary>
    [Button("115_5", 31)]
    void press115_5() => TakeCard(press115_6);

    /// <summary>Take a fourth card, which is always one too many.</summary>
    [Button("115_5", 31)]
    void press115_6() => TakeCard(null);

    void TakeCard(Action? another)
    {
        Spend(1);
        cards.TakeCard();
        Show(23);
        Append(Laid(cards.Player, 40));
        Append(cards.Sip.HasStopped ? 27 : 24);
        Append(cards.Grig.HasStopped ? 28 : 25);
        Menu(cards.Player.Points < TwentyOne.Best ? another : null, press115_4);
    }

    /// <summary>Have enough, and see what the others hold.</summary>
    [Button("115_4", 32)]
    void press115_4()
    {
        Spend(2);
        var share = cards.Stand();
        gm.invMoney += share;
        Show(29);
        Append(Laid(cards.Player, 40) + Laid(cards.Sip, 42) + Laid(cards.Grig, 44));
        AppendSum(55, share);
        ShelterMenu();
    }

    /// <summary>A hand on the table, and what it is worth.</summary>
    /// <param name="label">The caption before the cards; the next one stands before the points.</param>
    string Laid(TwentyOne.Hand hand, int label)
    {
        var names = Words.List(hand.Cards.Select(card => Caption(45 + card)), gm.language);
        return $"\n{Words.Join(Caption(label), names)}\n{Words.Join(Caption(label + 1), $"{hand.Points}")}";
    }
}
