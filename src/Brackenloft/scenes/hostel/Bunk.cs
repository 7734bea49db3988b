namespace Brackenloft.Scenes;

// The player's own bunk: television, sleep, books.
public sealed partial class Hostel
{
    const int AdvertReward = 300, BestReadingLevel = 49;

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
    void press002a023()
    {
        Spend(0);
        Show(20);
        RoomMenu();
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

    /// <summary>Sit through the adverts, for money.</summary>
    void press002a014() => game.Adverts.Show("TV_ads", reward: () =>
    {
        gm.invMoney += AdvertReward;
        Show(27);
    });

    // ---- Sleep

    /// <summary>Go to bed.</summary>
    void press002a015()
    {
        Proceed(0, 28, press002a016, press002a017, press002a018, press002a019, press002a023);
        RoomChecks();
    }

    /// <summary>Sleep until seven in the morning.</summary>
    void press002a016() => SleepUntil(7, wake: 29);

    /// <summary>Sleep until seven in the evening.</summary>
    void press002a017() => SleepUntil(19, wake: 34);

    /// <summary>Sleep for four hours.</summary>
    void press002a018() => Sleep(4 * 60, () => Roll(39, 43));

    /// <summary>Nap for an hour.</summary>
    void press002a019() => Sleep(60, () => 44);

    /// <summary>Lying down at the very hour of waking means a whole day in bed.</summary>
    void SleepUntil(int hour, int wake) => Sleep(MinutesUntil(hour), () => Roll(wake, wake + 4), gm.minute);

    /// <summary>Minute by minute, so that hunger or the end of the stay can wake the sleeper.</summary>
    /// <param name="minuteOfHour">The body's hour fills up from here; each full one eases the hunger.</param>
    void Sleep(int minutes, Func<int> wakeEntry, int minuteOfHour = 0)
    {
        for (var slept = 1; slept <= minutes; slept++)
        {
            Spend(1);
            gm.parEnergy += 4;
            if ((minuteOfHour + slept) % 60 == 0) gm.parHunger += 30;
            if (gm.parHunger <= 179)
            {
                Show(54);
                return;
            }
            if (gm.parTeremokDays <= 0)
            {
                fuckoff_teremok();
                return;
            }
        }
        Show(wakeEntry());
    }

    // ---- Books

    /// <summary>Choose a book.</summary>
    void press002a020()
    {
        Proceed(0, 45, gm.bookBible ? press002a024 : null, gm.bookBarista ? press002a025 : null, press002a023);
        RoomChecks();
    }

    /// <summary>Read the barman's handbook, which teaches three trades at once.</summary>
    void press002a024()
    {
        Spend(30);
        var (bar, spirits, cocktails) = (Roll(0, 2), Roll(0, 2), Roll(0, 2));
        Show(46);
        Study(ref gm.skillBar, bar, 56);
        Study(ref gm.skillAlco, spirits, 57);
        Study(ref gm.skillCocktails, cocktails, 58);
        RoomChecks();
    }

    /// <summary>Read the barista's handbook.</summary>
    void press002a025()
    {
        Spend(30);
        Show(47);
        Study(ref gm.skillBarista, Roll(0, 2), 62, knownAlready: 63);
        RoomChecks();
    }

    /// <summary>Books teach beginners only.</summary>
    void Study(ref int skill, int gain, int learnt, int? knownAlready = null)
    {
        var isBeginner = skill <= BestReadingLevel;
        if (isBeginner) skill += gain;
        Append(isBeginner ? learnt : knownAlready ?? learnt + 3);
    }
}
