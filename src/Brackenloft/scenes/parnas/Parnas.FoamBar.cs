namespace Brackenloft.Scenes;

// The Foam: four beers, and a man with a double bass who plays from six.
public sealed partial class Parnas
{
    /// <param name="Number">Line of its name.</param>
    sealed record Beer(string Button, int Number, int Price, int Minutes, int Alcohol, int Mood)
    {
        public int Entry => 339 + Number - Beers[0].Number;
    }

    static readonly Beer[] Beers = [
        new("jiga", 206, 100, 15, Alcohol: 100, Mood: 3),
        new("cz", 207, 180, 20, Alcohol: 150, Mood: 4),
        new("ge", 208, 220, 20, Alcohol: 200, Mood: 5),
        new("dark", 209, 240, 30, Alcohol: 300, Mood: 10),
    ];

    public static readonly Venue Foam = new(Opens: 11, Closes: 22, Out: 358);

    void BarMenu()
    {
        Menu();
        foreach (var beer in Beers)
        {
            if (CanPay(beer.Price)) Offer(beer.Button, beer.Number, () => Drink(beer), beer.Price);
        }
        Offer("jellow", gm.rel_jellow == 0 ? 210 : 211, beer_jellow_talk);
        Offer(beer_exit);
    }

    /// <summary>Go to the Foam.</summary>
    void press016a007()
    {
        Spend(7);
        if (!IsOpen(Foam))
        {
            Show(338);
            return;
        }
        Place("foam");
        BarMenu();
        Show(Bands.Pick(gm.hour, (18, 337), (13, 336), (0, 335)));
        Checks();
        Portrait("empty");
    }

    void Drink(Beer beer)
    {
        Spend(beer.Minutes);
        world.payment(gm, beer.Price);
        Show(beer.Entry);
        gm.Feel(alcohol: beer.Alcohol, mood: beer.Mood);
        Portrait("empty");
        StayOrLeave();
    }

    /// <summary>After ten the last glass is still served, and then one stands in the courtyard.</summary>
    void StayOrLeave()
    {
        if (IsOpen(Foam))
        {
            BarMenu();
            Checks();
            return;
        }
        Place("dvor", isOutside: true);
        YardMenu();
        Continue(Foam.Out);
        ChangeHeading(YardHeading);
        Portrait("empty");
    }

    /// <summary>Talk to Jellow. From six on he plays, and only a stranger can still disturb him.</summary>
    void beer_jellow_talk()
    {
        Spend(15);
        if (gm.rel_jellow >= 1 && gm.hour >= 18)
        {
            Show(354);
            Portrait("empty");
            return;
        }
        Portrait("jellow");
        Show(gm.rel_jellow >= 1 ? Roll(344, 346) : 343);
        gm.rel_jellow = Math.Max(gm.rel_jellow, 1);
        StayOrLeave();
    }

    /// <summary>Leave the bar.</summary>
    [Button("exit", 235)]
    void beer_exit() => EnterYard(7, 353);
}
