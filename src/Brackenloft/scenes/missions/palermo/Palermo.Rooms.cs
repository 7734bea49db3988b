namespace Brackenloft.Scenes;

// Five rooms in a ring. With every step Dava and Zheglov may move on as well.
public sealed partial class Palermo
{
    const int Hall = 1, Kitchen = 2, LockerRoom = 3, Office = 4, Bar = 5;

    /// <param name="DavaAndZheglov">Who else is here, as read on entering; the entry for Dava alone, and for Zheglov alone.</param>
    /// <param name="BothCameIn">The same for whoever was here before Dava.</param>
    sealed record Room(string Picture, int Entry, int DavaAndZheglov, int Dava, int Zheglov, int BothCameIn, int DavaCameIn);

    static readonly Room[] Rooms = [
        new("italyinside", 84, 85, 86, 87, 85, 86),
        new("italyKitchen", 52, 53, 54, 55, 53, 54),
        new("italyLocker", 60, 61, 62, 63, 61, 62),
        new("italyOffice", 64, 66, 65, 67, 88, 89),
        new("italyBar", 56, 57, 58, 59, 90, 91),
    ];

    int yourPlace = Hall, davaPlace, zheglovPlace;

    Room Here => Rooms[yourPlace - 1];
    bool IsDavaHere => davaPlace == yourPlace;
    bool IsZheglovHere => zheglovPlace == yourPlace;
    bool IsOfficeLocked => dava_alarm == 2;

    static int Next(int room, int step) => (room + step + Rooms.Length - 1) % Rooms.Length + 1;

    /// <summary>Go in.</summary>
    void press018a015()
    {
        Place(Rooms[0].Picture);
        if (zahod == WithBatons)
        {
            (davaPlace, zheglovPlace) = (Office, Hall);
            Proceed(1, 50, press018a016, press018a017);
            return;
        }
        davaPlace = dava_alarm switch { < 3 => Office, 3 => Bar, _ => LockerRoom };
        zheglovPlace = Roll(1, 2) == 1 ? Bar : Kitchen;
        Proceed(1, 51, press018a016, press018a017, press018a020);
    }

    /// <summary>To the kitchen.</summary>
    void press018a016() => Enter(Kitchen);

    /// <summary>To the bar.</summary>
    void press018a017() => Enter(Bar);

    /// <summary>To the locker room.</summary>
    void press018a018() => Enter(LockerRoom);

    /// <summary>To the office.</summary>
    void press018a019() => Enter(Office);

    /// <summary>To the hall.</summary>
    void press018a021() => Enter(Hall);

    Action DoorTo(int room) => room switch
    {
        Kitchen => press018a016,
        LockerRoom => press018a018,
        Office => press018a019,
        Bar => press018a017,
        _ => press018a021,
    };

    void Enter(int room)
    {
        yourPlace = room;
        if (room != Office || !IsOfficeLocked) Place(Here.Picture); // a locked door is seen from where one came
        Proceed(1, Here.Entry);
        movement_owl_1();
        meetings_owl_1();
        EndTurn();
    }

    void EndTurn()
    {
        npc_owl_1();
        owl_1_check();
    }

    /// <summary>The others move. Zheglov stays where he has found Dava.</summary>
    void movement_owl_1()
    {
        davaPlace = dava_alarm switch { < 3 => Office, 3 => Bar, _ => Next(davaPlace, Roll(-1, 1)) };
        FollowDava();
    }

    void FollowDava()
    {
        if (zheglovPlace != davaPlace) zheglovPlace = Next(zheglovPlace, Roll(-1, 1));
    }

    /// <summary>Who is here.</summary>
    void meetings_owl_1()
    {
        if (!IsDavaHere)
        {
            GoOn(isWayBackFirst: false);
            return;
        }
        if (IsOfficeLocked)
        {
            FindOfficeLocked();
            return;
        }
        FaceDava();
        var met = IsZheglovHere ? Here.DavaAndZheglov : Here.Dava;
        if (yourPlace == Office) Show(met);
        else Append(met);
    }

    /// <summary>Dava isn't here.</summary>
    void GoOn(bool isWayBackFirst)
    {
        OfferWays(isWayBackFirst);
        if (IsZheglovHere) Append(Here.Zheglov);
    }

    void OfferWays(bool isWayBackFirst)
    {
        var (on, back) = (DoorTo(Next(yourPlace, 1)), DoorTo(Next(yourPlace, -1)));
        if (isWayBackFirst) Menu(back, on, press018a020);
        else Menu(on, back, press018a020);
        Portrait("empty");
    }

    // ---- The locked office: Zheglov knows what would open it

    bool needkey, shilo, provolka;

    void FindOfficeLocked()
    {
        Portrait("empty");
        if (!IsZheglovHere) Show(68);
        else Show(needkey ? 70 : 69);
        needkey |= IsZheglovHere;
        if (IsZheglovHere && shilo && provolka) Menu(press018a027, press018a028);
        else Menu(press018a017, press018a018);
    }

    /// <summary>Try the awl.</summary>
    void press018a027() => PickLock(ref shilo, press018a027, 148);

    /// <summary>Try the wire.</summary>
    void press018a028() => PickLock(ref provolka, press018a028, 149);

    void PickLock(ref bool tool, Action handler, int entry)
    {
        tool = false;
        TalkOnce(handler, 1, entry);
        if (!shilo && !provolka)
        {
            Spend(2);
            dava_alarm = 5;
            Place(Here.Picture);
            FaceDava();
            Append(150);
        }
        EndTurn();
    }

    // ---- Searching

    bool medkit, money, alcohol;

    /// <summary>Search this room. The others go on moving meanwhile.</summary>
    void press018a020()
    {
        Spend(2);
        movement_owl_1();
        Show(yourPlace switch
        {
            Hall => FindOnce(ref medkit, 74, () => gm.Feel(health: 30)),
            Kitchen => FindTool(ref shilo, 76),
            LockerRoom => FindTool(ref provolka, 78),
            Office => FindOnce(ref money, 80, () => gm.invMoney += Roll(500, 2999)),
            _ => FindBottle(),
        });
        if (IsDavaHere)
        {
            FaceDava();
            Append(IsZheglovHere ? Here.BothCameIn : Here.DavaCameIn);
        }
        else GoOn(isWayBackFirst: true);
        EndTurn();
    }

    /// <returns>The text for a find, or the one before it when there is nothing more.</returns>
    static int FindOnce(ref bool isFound, int entry, Action take)
    {
        if (isFound) return entry - 1;
        take();
        isFound = true;
        return entry;
    }

    /// <summary>Nobody takes an awl without knowing what for.</summary>
    int FindTool(ref bool tool, int entry)
    {
        if (!needkey || tool) return entry - 1;
        tool = true;
        return entry;
    }

    /// <summary>The first bottle that the player does not have yet.</summary>
    int FindBottle()
    {
        if (alcohol) return 81;
        if (!gm.flyagkaJager) gm.flyagkaJager = true;
        else if (!gm.whisky) gm.whisky = true;
        else if (!gm.vodka) gm.vodka = true;
        else if (!gm.wine) gm.wine = true;
        else return 83;
        alcohol = true;
        return 82;
    }
}
