namespace Brackenloft.Scenes;

// The job centre: day work in the morning, a bun for the hungry, and a television whose viewers always win something.
public sealed partial class Sennaya
{
    static readonly Venue Centre = new(Opens: 8, Closes: 18, Out: 10);

    void JobCentreMenu() => Menu(press008a016, !gm.shanezhka && gm.parHunger < 180 ? press008a017 : null, ads_come, press008a018);

    /// <summary>Go into the job centre.</summary>
    void press008a005()
    {
        if (IsOpen(Centre))
        {
            Spend(9);
            Place("cz");
            JobCentreMenu();
            Show(8);
        }
        else Show(9);
        Checks();
    }

    /// <summary>Leave the job centre.</summary>
    void press008a018() => Leave(3, 41);

    /// <summary>Ask for work.</summary>
    void press008a016()
    {
        if (gm.hour > 10) Show(37);
        else
        {
            Proceed(10, 36, press008a033, press008a034);
            Portrait("admin_cz");
        }
        Checks(Centre);
    }

    /// <summary>Take the job.</summary>
    void press008a033()
    {
        Proceed(25, 38, press008a035);
        Portrait("empty");
    }

    /// <summary>Turn it down.</summary>
    void press008a034() => TurnBack(3, 39);

    /// <summary>Ask for something to eat.</summary>
    void press008a017()
    {
        gm.shanezhka = true;
        TurnBack(1, 40);
    }

    /// <summary>Back to the counter of the job centre.</summary>
    void TurnBack(int minutes, int entry)
    {
        Spend(minutes);
        JobCentreMenu();
        Show(entry);
        Portrait("empty");
        Checks(Centre);
    }
}
