namespace Brackenloft.Scenes;

// The fitness club, open from six to midnight. A pass opens its rooms; whoever is inside when it runs out may finish.
public sealed partial class Baltiyskaya
{
    const int ThreeDays = 1200, Month = 5200, Year = 32_000, Coach = 1500;

    public static readonly Venue Club = new(Opens: 6, Closes: 24, Out: 6, Minutes: 10);

    bool HasPass => gm.fitdays - gm.counter >= 1;

    void ClubMenu() => Menu(HasPass
        ? [press010a006, press010a011, press010a012, press010a018, press010a022, press010a023]
        : [press010a006, press010a023]);

    /// <summary>Go into the fitness club.</summary>
    void press010a003()
    {
        if (IsOpen(Club)) Enter("fitness", 10, ClubMenu, 4);
        else FindClosed(20, 5);
    }

    /// <summary>Go to another room, unless the club closes.</summary>
    void Enter(string room, int minutes, Action menu, int entry)
    {
        Spend(minutes);
        Place(room);
        menu();
        Show(entry);
        Portrait("empty");
        ChecksOnTurning(Club);
    }

    /// <summary>Leave the club.</summary>
    void press010a023() => Leave(10, 77);

    // ---- The reception and the doctor

    /// <summary>Go to the reception.</summary>
    void press010a006()
    {
        Spend(5);
        Menu(HasPass ? [press010a010] : [press010a007, press010a008, press010a009, press010a010]);
        Show(HasPass ? 145 : 11);
        Portrait("alisa_admin_fitness");
        ChecksOnTurning(Club);
    }

    /// <summary>Buy a pass for three days.</summary>
    [Button(Price = ThreeDays)]
    void press010a007() => BuyPass(ThreeDays, days: 3, 12);

    /// <summary>Buy a pass for thirty days.</summary>
    [Button(Price = Month)]
    void press010a008() => BuyPass(Month, days: 30, 14);

    /// <summary>Buy a pass for a year.</summary>
    [Button(Price = Year)]
    void press010a009() => BuyPass(Year, days: 365, 16);

    void BuyPass(int price, int days, int entry)
    {
        if (Deal(TryPay(price), entry))
        {
            Spend(5);
            gm.fitdays = gm.counter + days * Clock.Day;
            ClubMenu();
        }
        Checks();
    }

    /// <summary>Leave the reception.</summary>
    void press010a010()
    {
        Spend(1);
        ClubMenu();
        Show(18);
        Portrait("empty");
        PutOut(Club);
    }

    /// <summary>See the doctor, who treats nobody and feeds nobody, but knows how to train.</summary>
    void press010a011()
    {
        Spend(30);
        ClubMenu();
        Show(19);
        Portrait("doctor_fitness");
        PutOutAfterwards(Club);
    }

    // ---- The pool

    /// <summary>Go to the pool.</summary>
    void press010a018() => Enter("pool", 12, () => Menu(press010a019, press010a020, press010a021), 69);

    /// <summary>Leave the pool.</summary>
    void press010a021() => Enter("fitness", 12, ClubMenu, 74);

    /// <summary>Swim lengths.</summary>
    void press010a019()
    {
        Exert(40, 160);
        gm.parVitality += 1;
        Show(70);
        Checks(Club);
    }

    /// <summary>Swim with hand paddles.</summary>
    void press010a020()
    {
        Exert(30, 150);
        gm.parStrength += 1;
        Show(71);
        Checks(Club);
    }

    /// <summary>Sport takes its minutes, and as much strength and satiety again as its effort says.</summary>
    void Exert(int minutes, int effort)
    {
        Spend(minutes);
        gm.Feel(energy: -effort, hunger: -effort);
    }

    // ---- Agility

    /// <summary>Catch what Alisa throws.</summary>
    void press010a022()
    {
        if (gm.parEnergy < 1400 || gm.parHunger < 1150 || gm.parHealth < 70)
        {
            Show(76);
            Portrait("empty");
            return;
        }
        Exert(90, 240);
        gm.parAgility += 2;
        Show(75);
        Portrait("empty");
        Checks(Club);
    }
}
