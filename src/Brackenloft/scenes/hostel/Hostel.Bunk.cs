namespace Brackenloft.Scenes;

// The player's own bunk: television, sleep, books.
public sealed partial class Hostel
{
    /// <summary>In the room nobody minds a drunk, but a stay that has run out ends at the door.</summary>
    void RoomChecks()
    {
        fuckoff_teremok();
        energycheck();
    }

    void fuckoff_teremok()
    {
        Portrait("empty");
        PutOut(!HasStay, 50);
    }

    /// <summary>Go back to the bunk.</summary>
    void press002a023() => GoToBunk(0);

    void GoToBunk(int minutes)
    {
        Spend(minutes);
        Show(20);
        RoomMenu(IsSoberEnoughToRead);
        RoomChecks();
    }

    /// <summary>Take a look around.</summary>
    void press002a021()
    {
        Spend(1);
        var pastime = Roll(1, 5);
        Show(pastime == 1 ? 48 : 62 + pastime);
        RoomChecks();
    }

    // ---- Television

    /// <summary>Turn on the television.</summary>
    void press002a012()
    {
        Proceed(0, 21, press002a013, press002a014, press002a023);
        RoomChecks();
    }

    /// <summary>Watch a programme.</summary>
    void press002a013()
    {
        Spend(10);
        Show(Roll(22, 26));
        RoomChecks();
    }

    /// <summary>Sit through an hour of adverts, for money.</summary>
    void press002a014() => WatchAdverts(press002a014, 27, RoomChecks);

    // ---- Sleep

    /// <summary>Go to bed.</summary>
    void press002a015()
    {
        Proceed(0, 28, press002a016, press002a017, press002a018, press002a019, press002a023);
        RoomChecks();
    }

    /// <summary>Sleep until seven in the morning.</summary>
    void press002a016() => SleepUntil(7, () => Roll(29, 33), IsWoken);

    /// <summary>Sleep until seven in the evening.</summary>
    void press002a017() => SleepUntil(19, () => Roll(34, 38), IsWoken);

    /// <summary>Sleep for four hours.</summary>
    void press002a018() => Sleep(4 * 60, () => Roll(39, 43), IsWoken);

    /// <summary>Nap for an hour.</summary>
    void press002a019() => Sleep(60, () => 44, IsWoken);

    bool IsWoken()
    {
        if (IsWokenByHunger(54)) return true;
        if (!HasStay) fuckoff_teremok();
        return !HasStay;
    }

    // ---- Books

    /// <summary>Choose a book.</summary>
    void press002a020()
    {
        Proceed(0, 45, gm.bookBible ? press002a024 : null, gm.bookBarista ? press002a025 : null, press002a023);
        RoomChecks();
    }

    /// <summary>Read the barman's handbook.</summary>
    void press002a024()
    {
        var lessons = ReadBarmansHandbook((56, 59), (57, 60), (58, 61));
        Show(46);
        foreach (var lesson in lessons) Append(lesson);
        RoomChecks();
    }

    /// <summary>Read the barista's handbook.</summary>
    void press002a025()
    {
        var lesson = ReadBaristasHandbook((62, 63));
        Show(47);
        Append(lesson);
        RoomChecks();
    }
}
