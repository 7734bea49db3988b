namespace Brackenloft.Scenes;

// The Centropole, from noon to two at night: a hall that waits for guests, a wine list worth reading, and the full pub room next door.
public sealed partial class Gostinka
{
    const int ClosingHour = 2, HourlyPay = 80;
    const int Drink = 350, GarlicToasts = 300, FishSoup = 600, Stroganoff = 850;

    bool IsRestaurantClosed => gm.hour is >= ClosingHour and <= 11;

    void RestaurantChecks()
    {
        PutOut(IsRestaurantClosed, 4, minutes: 5);
        Checks();
    }

    /// <summary>Go into the restaurant.</summary>
    void press158()
    {
        Spend(4);
        if (IsRestaurantClosed) Show(3);
        else
        {
            Place("centropole");
            Menu(press164, press170, press171, press172, press173);
            Show(2);
            Portrait("host_centropole");
        }
        Checks();
    }

    /// <summary>Look around the hall.</summary>
    void press170()
    {
        Spend(3);
        Show(26);
        RestaurantChecks();
    }

    /// <summary>Read the wine list: Vince's fourth letter.</summary>
    void press172()
    {
        if (!IsRestaurantClosed)
        {
            Spend(7);
            Show(FindLetter(ref gm.qVinceLetter04) ? 30 : 31);
        }
        RestaurantChecks();
    }

    /// <summary>Leave the restaurant.</summary>
    void press173() => Leave(3, 32);

    // ---- Company for the empty tables

    /// <summary>Ask about the empty tables.</summary>
    void press171()
    {
        Spend(3);
        Menu(press171_1, press171_2);
        Show(27);
        RestaurantChecks();
    }

    /// <summary>Sit there until closing time, for some money and a bite every time the clock strikes.</summary>
    [Button("ans171_1", 50)]
    void press171_1()
    {
        if (IsRestaurantClosed)
        {
            RestaurantChecks();
            return;
        }
        for (var left = MinutesUntil(ClosingHour); left > 0; left--)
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
        RestaurantChecks();
    }

    /// <summary>Have whatever the barman pours.</summary>
    [Button(Price = Drink)]
    void press165()
    {
        if (TryPay(Drink))
        {
            Spend(15);
            int[] strengths = [150, 200, 190, 230, 170];
            var poured = Roll(1, strengths.Length);
            gm.Feel(mood: 10, alcohol: strengths[poured - 1]);
            Show(12 + poured);
        }
        else Show(18);
        RestaurantChecks();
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

    /// <param name="served">The text of the dish; the next one tells that the money does not reach.</param>
    void Eat(int price, int minutes, int served, int hunger, int mood)
    {
        if (TryPay(price))
        {
            gm.Feel(hunger: hunger, mood: mood);
            Spend(minutes);
            Show(served);
        }
        else Show(served + 1);
        RestaurantChecks();
    }

    /// <summary>Leave a tip and go: a tenth of the cash, within reason.</summary>
    void press169()
    {
        gm.invMoney -= Math.Min(gm.invMoney / 10, 200);
        Leave(5, 25);
    }
}
