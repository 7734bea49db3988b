namespace Brackenloft.Scenes;

// The Burrow, from eight in the evening to six in the morning: drinks, a barman who knows names, a dance floor under ultraviolet light.
public sealed partial class Ligovsky
{
    const int Beer = 350, LongIsland = 400, Espresso = 270;
    const int StrengthForKegs = 51, DollarsForAName = 100;

    bool IsClubClosed => gm.hour is >= 6 and <= 19;

    bool IsThrownOut() => PutOut(IsClubClosed, 59, minutes: 5);

    void ClubMenu() => Menu(press123, press124, press125, press110_1);

    void BarMenu() => Menu(press126, press127, press128, press129, press130);

    /// <summary>Go to the Burrow.</summary>
    void press110()
    {
        Spend(1);
        if (IsClubClosed) Show(7);
        else
        {
            gm.qUltraviolet = true;
            Spend(10);
            Place("club");
            ClubMenu();
            Show(6);
        }
        Checks();
    }

    /// <summary>Leave the club.</summary>
    [Button("110_1", 6)]
    void press110_1()
    {
        Spend(1);
        gm.qUltraviolet = false;
        Return();
        Checks();
    }

    /// <summary>Sit down on the sofa: Vince's third letter.</summary>
    void press123() => Stay(3, () => Show(FindLetter(ref gm.qVinceLetter03) ? 38 : 39));

    /// <summary>Go to the bar.</summary>
    void press124() => Stay(3, () =>
    {
        BarMenu();
        Show(40);
    });

    /// <summary>Go to the dance floor.</summary>
    void press125() => Stay(3, () =>
    {
        DanceFloorMenu();
        Show(41);
    });

    /// <summary>Something done in the club, unless it closes first.</summary>
    void Stay(int minutes, Action act)
    {
        if (!IsThrownOut())
        {
            Spend(minutes);
            act();
        }
        Checks();
    }

    // ---- The bar

    /// <summary>Have a beer.</summary>
    [Button(Price = Beer)]
    void press127() => Drink(Beer, minutes: 10, served: 52, alcohol: 110);

    /// <summary>Have a Long Island.</summary>
    [Button(Price = LongIsland)]
    void press128() => Drink(LongIsland, minutes: 10, served: 54, alcohol: 210);

    /// <summary>Have an espresso.</summary>
    [Button(Price = Espresso)]
    void press129() => Drink(Espresso, minutes: 5, served: 56, energy: 35);

    /// <param name="served">The text of the drink; the next one tells that the cash does not reach.</param>
    void Drink(int price, int minutes, int served, int alcohol = 0, int energy = 0)
    {
        if (!IsThrownOut())
        {
            if (TryPayCash(price))
            {
                Spend(minutes);
                gm.Feel(alcohol: alcohol, energy: energy);
                Show(served);
            }
            else Show(served + 1);
        }
        Checks();
    }

    /// <summary>Step away from the bar.</summary>
    void press130() => Stay(1, () =>
    {
        ClubMenu();
        Show(58);
    });

    // ---- Fox, the barman

    /// <summary>Talk to the barman.</summary>
    void press126() => Stay(3, () =>
    {
        var isSentToHim = gm.qOwl_01 == DoorsStage.SentToBurrow;
        Menu(isSentToHim ? press126_1 : null, press126_4);
        Show(isSentToHim ? 42 : 43);
        Portrait("bartender_fox");
    });

    /// <summary>Ask him for a name.</summary>
    [Button("126_1", 33)]
    void press126_1()
    {
        if (IsThrownOut()) return;
        Spend(3);
        Menu(press126_2, press126_3, press126_4);
        Show(gm.ans126_1 == 0 ? 45 : 46);
        gm.ans126_1 += 1;
    }

    /// <summary>Carry kegs for him.</summary>
    [Button("126_2", 34)]
    void press126_2() => AskFox(3, told: 47, () => gm.parStrength >= StrengthForKegs);

    /// <summary>Pay him, in dollars.</summary>
    [Button("126_3", 35)]
    void press126_3() => AskFox(1, told: 49, () =>
    {
        if (gm.invDollars < DollarsForAName) return false;
        gm.invDollars -= DollarsForAName;
        return true;
    });

    /// <param name="told">The text when he talks; the next one when he does not.</param>
    void AskFox(int minutes, int told, Func<bool> isPersuaded)
    {
        if (IsThrownOut()) return;
        Spend(minutes);
        ClubMenu();
        Portrait("empty");
        if (isPersuaded())
        {
            gm.qOwl_01 = DoorsStage.ToldByFox;
            gm.qOwlInformator = true;
            Show(told);
        }
        else Show(told + 1);
    }

    /// <summary>Leave him to his work.</summary>
    [Button("126_4", 36)]
    void press126_4()
    {
        if (IsThrownOut()) return;
        BarMenu();
        Show(51);
        Portrait("empty");
    }

    // ---- The dance floor, and a student who likes company

    void DanceFloorMenu() => Menu(press131, press132);

    /// <summary>Dance.</summary>
    void press131()
    {
        if (!IsThrownOut())
        {
            gm.Feel(mood: 30, energy: -30);
            Spend(30);
            Show(61);
            if (Roll(1, 100) > 80 && gm.hour <= 4)
            {
                Menu(press131_1, press131_2);
                Show(63);
                Portrait("student");
            }
        }
        Checks();
    }

    /// <summary>Go along, and be back at seven in the morning: usually happy, sometimes without purse and health.</summary>
    [Button("131_1", 37)]
    void press131_1()
    {
        var isHappy = Roll(1, 100) <= 80;
        var minutes = MinutesUntil(7);
        gm.parHunger = 2000;
        if (isHappy)
        {
            gm.Feel(mood: 100, energy: minutes);
            gm.invMoney -= gm.invMoney / 5;
            Spend(minutes);
            gm.parHunger = 1200;
        }
        else
        {
            (gm.parMood, gm.parHealth, gm.parEnergy) = (45, 30, 2000);
            gm.invMoney /= 5;
            Spend(minutes);
            (gm.parEnergy, gm.parHunger) = (180, 600);
        }
        Return(isHappy ? 64 : 66);
    }

    /// <summary>Say good night.</summary>
    [Button("131_2", 38)]
    void press131_2()
    {
        Spend(3);
        Return(65);
    }

    /// <summary>Leave the dance floor.</summary>
    void press132() => Stay(1, () =>
    {
        ClubMenu();
        Show(62);
    });
}
