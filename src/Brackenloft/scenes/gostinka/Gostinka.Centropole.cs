namespace Brackenloft.Scenes;

// The Centropole, from noon to two at night: a hall that waits for guests, a wine list worth reading, and the full pub room next door.
public sealed partial class Gostinka
{
    const int HourlyPay = 80;
    const int Drink = 350, GarlicToasts = 300, FishSoup = 600, Stroganoff = 850;

    public static readonly Venue Restaurant = new(Opens: 12, Closes: 2, Out: 4, Minutes: 5);

    /// <summary>Go into the restaurant.</summary>
    void press158()
    {
        Spend(4);
        if (IsOpen(Restaurant))
        {
            Place("centropole");
            Menu(press164, press170, press171, press172, press173);
            Show(2);
            Portrait("host_centropole");
        }
        else Show(3);
        Checks();
    }

    /// <summary>Look around the hall.</summary>
    void press170() => Stay(3, 26, Restaurant);

    /// <summary>Read the wine list: Vince's fourth letter.</summary>
    void press172()
    {
        if (!PutOut(Restaurant))
        {
            Spend(7);
            Show(FindLetter(ref gm.qVinceLetter04) ? 30 : 31);
        }
        Checks();
    }

    /// <summary>Leave the restaurant.</summary>
    void press173() => Leave(3, 32);

    // ---- Company for the empty tables

    /// <summary>Ask about the empty tables.</summary>
    void press171()
    {
        Proceed(3, 27, press171_1, press171_2);
        ChecksOnTurning(Restaurant);
    }

    /// <summary>Sit there until closing time, for some money and a bite every time the clock strikes.</summary>
    [Button("ans171_1", 50)]
    void press171_1()
    {
        if (PutOut(Restaurant))
        {
            Checks();
            return;
        }
        for (var left = MinutesUntil(Restaurant.Closes); left > 0; left--)
        {
            Spend(1);
            if (gm.minute % 60 != 0) continue;
            gm.Feel(hunger: 30);
            gm.invMoney += HourlyPay;
        }
        Return(28);
    }

    /// <summary>Say no, and go.</summary>
    [Button("ans171_2", 51)]
    void press171_2() => Leave(3, 29);

    // ---- The pub room

    /// <summary>Go through to the pub room.</summary>
    void press164()
    {
        Spend(8);
        Place("pub");
        Menu(press165, press166, press167, press168, press169);
        Show(12);
        Portrait("empty");
        ChecksOnTurning(Restaurant);
    }

    /// <summary>Beer, rum, whisky, vodka, red wine: each with a text of its own.</summary>
    static readonly int[] Strengths = [150, 200, 190, 230, 170];

    /// <summary>Have whatever the barman pours.</summary>
    [Button(Price = Drink)]
    void press165()
    {
        if (TryPay(Drink))
        {
            Spend(15);
            var poured = Roll(0, Strengths.Length - 1);
            gm.Feel(mood: 10, alcohol: Strengths[poured]);
            Show(13 + poured);
        }
        else Show(18);
        Checks(Restaurant);
    }

    /// <summary>Order garlic toasts.</summary>
    [Button(Price = GarlicToasts)]
    void press166() => Eat(GarlicToasts, minutes: 20, served: 19, hunger: 150, mood: 10);

    /// <summary>Order fish soup.</summary>
    [Button(Price = FishSoup)]
    void press167() => Eat(FishSoup, minutes: 15, served: 21, hunger: 350, mood: 20);

    /// <summary>Order beef stroganoff.</summary>
    [Button(Price = Stroganoff)]
    void press168() => Eat(Stroganoff, minutes: 12, served: 23, hunger: 400, mood: 30);

    void Eat(int price, int minutes, int served, int hunger, int mood)
    {
        if (Deal(TryPay(price), served))
        {
            gm.Feel(hunger: hunger, mood: mood);
            Spend(minutes);
        }
        Checks(Restaurant);
    }

    /// <summary>Leave a tip and go: a tenth of the cash, within reason.</summary>
    void press169()
    {
        gm.invMoney -= Math.Min(gm.invMoney / 10, 200);
        Leave(5, 25);
    }
}
