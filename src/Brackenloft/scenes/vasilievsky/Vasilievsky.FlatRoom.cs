namespace Brackenloft.Scenes;

// The flat's only room: bed, television, books, and a balcony door that sticks.
public sealed partial class Vasilievsky
{
    // ---- Sleep

    /// <summary>Go to bed.</summary>
    void press012a024()
    {
        Menu(press012a028, press012a029, press012a030, press012a031, press012a032);
        Show(45);
    }

    /// <summary>Sleep until seven in the morning.</summary>
    void press012a028() => SleepUntil(7, () => Roll(51, 55), IsWoken);

    /// <summary>Sleep until seven in the evening.</summary>
    void press012a029() => SleepUntil(19, () => Roll(56, 60), IsWoken);

    /// <summary>Sleep for four hours.</summary>
    void press012a030() => Sleep(4 * 60, () => Roll(61, 65), IsWoken);

    /// <summary>Nap for an hour.</summary>
    void press012a031() => Sleep(60, () => 66, IsWoken);

    bool IsWoken() => IsWokenByHunger(50) || rentcheck_home();

    // ---- Television

    /// <summary>Turn on the television.</summary>
    void press012a025() => Enter("vaskatv", 1, 46, () => Menu(press012a033, press012a034, press012a032));

    /// <summary>Watch a programme.</summary>
    void press012a033()
    {
        Spend(10);
        Show(Roll(67, 71));
        HomeChecks();
    }

    /// <summary>Sit through an hour of adverts, for money.</summary>
    void press012a034() => WatchAdverts(press012a034, 72, HomeChecks);

    // ---- Books

    /// <summary>Go to the bookshelf.</summary>
    void press012a026()
    {
        Menu(gm.bookBible ? press012a035 : null, gm.bookBarista ? press012a036 : null, press012a032);
        Show(47);
    }

    /// <summary>Read the barman's handbook.</summary>
    void press012a035()
    {
        var lessons = ReadBarmansHandbook((73, 74), (75, 76), (77, 78));
        Show(lessons[0]);
        Append(lessons[1]);
        Append(lessons[2]);
        ReadingChecks();
    }

    /// <summary>Read the barista's handbook.</summary>
    void press012a036()
    {
        Show(ReadBaristasHandbook((79, 80)));
        ReadingChecks();
    }

    /// <summary>Nobody drinks over a book.</summary>
    void ReadingChecks()
    {
        energycheck_home();
        rentcheck_home();
    }

    // ---- The balcony

    /// <summary>Open the balcony door. It sticks until somebody sprays it.</summary>
    void press012a027()
    {
        if (gm.balkonOpen)
        {
            StepOut(1, 48);
            return;
        }
        Show(49);
        if (gm.wd40) Menu(press012a045);
    }

    /// <summary>Spray the door.</summary>
    void press012a045()
    {
        gm.balkonOpen = true;
        StepOut(10, 91);
    }

    void StepOut(int minutes, int entry)
    {
        Place("vaskabalcony", isOutside: true);
        Proceed(minutes, entry, press012a038, press012a039);
        HomeChecks();
    }

    /// <summary>Stay out here.</summary>
    void press012a038() => Show(82);

    /// <summary>Go in.</summary>
    void press012a039() => Enter("vaskaroom", 1, 83, Room);
}
