namespace Brackenloft.Scenes;

// The Burrow, from eight in the evening to six in the morning: drinks, a barman who knows names, a dance floor under ultraviolet light.
public sealed partial class Ligovsky
{
    const int Beer = 350, LongIsland = 400, Espresso = 270;
    const int StrengthForKegs = 51, DollarsForAName = 100;

    /// <summary>Whoever stays to the end can read by the lamps' afterglow until the next street: only leaving by oneself puts them out.</summary>
    public static readonly Venue Burrow = new(Opens: 20, Closes: 6, Out: 59, Minutes: 5);

    void ClubMenu() => Menu(press123, press124, press125, press110_1);

    void BarMenu() => Menu(press126, press127, press128, press129, press130);

    void DanceFloorMenu() => Menu(press131, press132);

    protected override Action[] OwlCaseChoices => [press126_1, press126_2, press126_3];

    /// <summary>Go to the Burrow.</summary>
    void press110()
    {
        Spend(1);
        if (IsOpen(Burrow))
        {
            gm.qUltraviolet = true;
            Spend(10);
            Place("club");
            ClubMenu();
            Show(6);
        }
        else Show(7);
        Checks();
    }

    /// <summary>Leave the club.</summary>
    [Button("110_1", 6)]
    void press110_1()
    {
        gm.qUltraviolet = false;
        Leave(1);
    }

    /// <summary>Sit down on the sofa: Vince's third letter.</summary>
    void press123()
    {
        if (!PutOut(Burrow))
        {
            Spend(3);
            Show(FindLetter(ref gm.qVinceLetter03) ? 38 : 39);
        }
        Checks();
    }

    /// <summary>Go to the bar.</summary>
    void press124() => Move(3, BarMenu, 40);

    /// <summary>Step away from the bar.</summary>
    void press130() => Move(1, ClubMenu, 58);

    /// <summary>Go to the dance floor.</summary>
    void press125() => Move(3, DanceFloorMenu, 41);

    /// <summary>Leave the dance floor.</summary>
    void press132() => Move(1, ClubMenu, 62);

    /// <summary>To another part of the club, unless it closes first.</summary>
    void Move(int minutes, Action menu, int entry)
    {
        if (!PutOut(Burrow))
        {
            Spend(minutes);
            menu();
            Show(entry);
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

    void Drink(int price, int minutes, int served, int alcohol = 0, int energy = 0)
    {
        if (!PutOut(Burrow) && Deal(TryPayCash(price), served))
        {
            Spend(minutes);
            gm.Feel(alcohol: alcohol, energy: energy);
        }
        Checks();
    }

    // ---- Fox, the barman

    /// <summary>Talk to the barman.</summary>
    void press126()
    {
        if (!PutOut(Burrow))
        {
            Spend(3);
            var isSentToHim = gm.qOwl_01 == DoorsStage.SentToBurrow;
            Menu(isSentToHim ? press126_1 : null, press126_4);
            Show(isSentToHim ? 42 : 43);
            Portrait("bartender_fox");
        }
        Checks();
    }

    /// <summary>Ask him for a name.</summary>
    [Button("126_1", 33)]
    void press126_1()
    {
        if (PutOut(Burrow)) return;
        Proceed(3, gm.ans126_1 == 0 ? 45 : 46, press126_2, press126_3, press126_4);
        gm.ans126_1 += 1;
    }

    /// <summary>Carry kegs for him.</summary>
    [Button("126_2", 34)]
    void press126_2()
    {
        if (PutOut(Burrow)) return;
        Spend(3);
        Learn(gm.parStrength >= StrengthForKegs, 47);
    }

    /// <summary>Pay him, in dollars.</summary>
    [Button("126_3", 35)]
    void press126_3()
    {
        if (PutOut(Burrow)) return;
        Spend(1);
        var isPaid = gm.invDollars >= DollarsForAName;
        if (isPaid) gm.invDollars -= DollarsForAName;
        Learn(isPaid, 49);
    }

    void Learn(bool isPersuaded, int told)
    {
        ClubMenu();
        Portrait("empty");
        if (Deal(isPersuaded, told)) (gm.qOwl_01, gm.qOwlInformator) = (DoorsStage.ToldByFox, true);
    }

    /// <summary>Leave him to his work.</summary>
    [Button("126_4", 36)]
    void press126_4()
    {
        if (PutOut(Burrow)) return;
        BarMenu();
        Show(51);
        Portrait("empty");
    }

    // ---- The dance floor, and a student who likes company

    /// <summary>Dance.</summary>
    void press131()
    {
        if (!PutOut(Burrow))
        {
            gm.Feel(mood: 30, energy: -30);
            Spend(30);
            Show(61);
            if (Roll(1, 100) > 80 && gm.hour <= 4) MeetStudent();
        }
        Checks();
    }

    void MeetStudent()
    {
        Menu(press131_1, press131_2);
        Show(63);
        Portrait("student");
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
}
