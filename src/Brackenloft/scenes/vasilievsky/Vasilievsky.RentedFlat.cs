namespace Brackenloft.Scenes;

// The rented flat: its rooms, and what ends a stay in them.
public sealed partial class Vasilievsky
{
    bool HasFlat => gm.kvartiraVaska > 0;

    void Hallway() => Menu(press012a016, press012a017, press012a018, press012a019);

    void Room() => RoomMenu(IsSoberEnoughToRead);

    void RoomMenu(bool hasBooks) => Menu(press012a024, press012a025, hasBooks ? press012a026 : null, press012a027, press012a040);

    void Bathroom() => Menu(press012a037, press012a040);

    /// <summary>Into a room of the flat, or to something in it.</summary>
    void Enter(string picture, int minutes, int entry, Action choices)
    {
        Place(picture);
        if (minutes > 0) Spend(minutes);
        choices();
        Show(entry);
        HomeChecks();
    }

    /// <summary>Go home.</summary>
    void press012a004() => Enter("vaskahall", 15, Bands.Pick(gm.hour, (22, 13), (18, 12), (12, 11), (7, 10), (4, 14), (0, 13)), Hallway);

    /// <summary>Go to the hallway.</summary>
    void press012a040() => Enter("vaskahall", 1, 84, Hallway);

    /// <summary>Go to the room.</summary>
    void press012a017() => Enter("vaskaroom", 1, 37, Room);

    /// <summary>Turn back to the room.</summary>
    void press012a032() => Enter("vaskaroom", 0, 37, Room);

    /// <summary>Go to the bathroom.</summary>
    void press012a018() => Enter("vaskabath", 1, 38, Bathroom);

    /// <summary>Go out.</summary>
    void press012a019()
    {
        Spend(15);
        Return(39);
    }

    /// <summary>Take a shower. It does those good who are in a poor state.</summary>
    void press012a037()
    {
        Spend(10);
        gm.Feel(health: gm.parHealth < 20 ? 5 : 0, alcohol: -20);
        Show(81);
    }

    // ---- What may happen at home

    void HomeChecks()
    {
        energycheck_home();
        alcocheck_home();
        rentcheck_home();
    }

    /// <summary>At home nobody steals, and one wakes up in one's own room.</summary>
    void energycheck_home()
    {
        if (gm.parEnergy > 0) return;
        Place("vaskaroom");
        RoomMenu(hasBooks: true);
        gm.parEnergy = 960;
        SpendHours(4);
        Show(117);
    }

    void alcocheck_home()
    {
        if (!CollapseAtHome()) return;
        Place("vaskaroom");
        Show(118);
        Menu(press012a058);
    }

    /// <summary>Get to the bathroom.</summary>
    void press012a058() => Enter("vaskabath", 10, 120, Bathroom);

    /// <summary>Once the time paid for is over, one stands in the street.</summary>
    /// <returns>Whether it is.</returns>
    bool rentcheck_home()
    {
        if (HasFlat) return false;
        Spend(15);
        Return(15);
        return true;
    }
}
