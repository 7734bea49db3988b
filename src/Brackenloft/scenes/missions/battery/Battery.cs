namespace Brackenloft.Scenes;

/// <summary>The Battery mall: Misha is to be found on six floors within half an hour, and pointed out among strangers.</summary>
public sealed partial class Battery(Game game) : Mission(game)
{
    const int MinutesLeft = 30, MinuteOfTheCall = 15;
    const int BestStamina = 100;

    int yourPlace, stamina = BestStamina;

    /// <summary>The mission's own clock. The city's stands still inside.</summary>
    int missionMin, time2;

    /// <summary>A stun gun is left with Zheglov for the while.</summary>
    bool shoker;

    protected override void FirstPage()
    {
        (shoker, gm.shoker) = (gm.shoker, false);
        Place("batOutside", isOutside: true);
        Show(263);
        if (shoker) Append(265);
        Menu(press018a076, press018a077);
    }

    /// <summary>Study the plan by the door.</summary>
    void press018a076() => Proceed(1, 264, press018a077);

    /// <summary>Go in.</summary>
    void press018a077()
    {
        Spend(1);
        yourPlace = Building.Entrance;
        mWay = Roll(1, 3);
        Menu();
        location_owl_3();
        Offer(press018a086);
        persons();
    }

    // ---- The clock

    /// <returns>Whether there is time left.</returns>
    bool life2(int seconds)
    {
        stamina = Math.Clamp(stamina, 0, BestStamina);
        time2 += seconds;
        if (time2 >= 60)
        {
            time2 -= 60;
            missionMin += 1;
            Pass(1);
        }
        if (missionMin < MinutesLeft) return true;
        Lose(285);
        return false;
    }

    void Recover(int more) => stamina = Math.Min(stamina + gm.parVitality / 30 + more, BestStamina);

    // ---- Where one is

    static readonly (string Picture, int Entry)[] Floors = [("bat0", 266), ("bat1", 267), ("bat2", 268), ("bat3", 269), ("bat4", 270), ("bat5", 271)];

    static (string Picture, int Entry) ViewOf(int place) => place switch
    {
        132 => ("batToilet", 272),
        134 => ("batSec", 274),
        542 or 544 => ("batToilet", 273),
        MishasWay.Start => ("bat5", 276),
        _ when Building.IsStairs(place) => (Floors[Building.FloorOf(place)].Picture, 275),
        _ => Floors[Building.FloorOf(place)],
    };

    string HeadingHere => texts.Heading(Building.FloorOf(yourPlace) is 0 ? 519 : 513 + Building.FloorOf(yourPlace));

    /// <summary>The place, the ways on, and how time and strength are going.</summary>
    void location_owl_3()
    {
        var (picture, entry) = ViewOf(yourPlace);
        Place(picture);
        game.Screen.Plan = Building.PlanOf(yourPlace);
        foreach (var way in Building.WaysFrom(yourPlace))
        {
            Offer(way switch { 'U' => up, 'D' => down, 'R' => right, 'L' => left, '+' => high, _ => (Action)low });
        }
        game.Screen.Text = string.Join('\n',
            HeadingHere,
            Words.Join(texts.Line(521), $"<b>{Building.LabelOf(yourPlace)}</b>"),
            Words.Join(Caption(282), $"{missionMin:00}:{time2:00}"),
            Words.Join(Caption(281), $"{Math.Clamp(stamina, 0, BestStamina)}%"));
        Append(entry);
    }

    // ---- Moving

    /// <summary>Where the next steps lead.</summary>
    int direction;

    /// <summary>Stairs up.</summary>
    [Button("018a078", 78)]
    void high() => Climb(100);

    /// <summary>Stairs down.</summary>
    [Button("018a079", 79)]
    void low() => Climb(-100);

    void Climb(int floor)
    {
        if (!life2(30)) return;
        Menu();
        yourPlace += floor;
        location_owl_3();
        Offer(press018a086);
        persons();
        misha_action();
        stamina += gm.parVitality / 30 + 10;
        call_check();
    }

    /// <summary>North.</summary>
    [Button("018a080", 80)]
    void up() => Turn(-10);

    /// <summary>South.</summary>
    [Button("018a081", 81)]
    void down() => Turn(10);

    /// <summary>East.</summary>
    [Button("018a082", 82)]
    void right() => Turn(1);

    /// <summary>West.</summary>
    [Button("018a083", 83)]
    void left() => Turn(-1);

    void Turn(int towards)
    {
        direction = towards;
        Menu(press018a084, stamina > 15 - gm.parVitality / 20 ? press018a085 : null);
    }

    /// <summary>Walk.</summary>
    void press018a084()
    {
        if (!life2(15)) return;
        misha_action();
        Recover(3);
        Arrive();
    }

    /// <summary>Run. That is hard work, and Misha gets no further meanwhile.</summary>
    void press018a085()
    {
        if (!life2(5)) return;
        stamina += gm.parVitality / 20 - 35;
        Arrive();
    }

    void Arrive()
    {
        yourPlace += direction;
        Menu(press018a086);
        location_owl_3();
        persons();
        call_check();
    }

    /// <summary>Wait and ask around.</summary>
    void press018a086()
    {
        if (!life2(15)) return;
        Menu();
        location_owl_3();
        Offer(press018a086);
        misha_action();
        scanText();
        persons();
        Recover(3);
        call_check();
    }
}
