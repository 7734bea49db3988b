namespace Brackenloft.Scenes;

// Yuri's study. Three things must be found in it: what the safe holds, a hair, and one of three clues in a coat.
public sealed partial class Krestovsky
{
    bool HasClue => gm.numberVince || gm.noteVince || gm.photoVince;

    void Places() => Menu(press015a013, press015a014, press015a015, HasClue ? null : press015a016, press015a033);

    /// <summary>Go up to the study.</summary>
    void press015a012()
    {
        Place("study");
        Proceed(10, 26, press015a013, press015a014, press015a015, press015a016);
        LockSafe();
        Portrait("empty");
    }

    /// <summary>Go back to the middle of the room.</summary>
    void press015a017() => ReturnToStudy(28);

    void ReturnToStudy(int entry, int minutes = 1)
    {
        Spend(minutes);
        Places();
        Show(entry);
    }

    void Look(int minutes, int entry)
    {
        Spend(minutes);
        Show(entry);
    }

    // ---- The desk

    /// <summary>Go to the desk.</summary>
    void press015a013() => Proceed(10, 29, press015a018, gm.card04 ? null : press015a019, press015a020, press015a017);

    /// <summary>Search the desk.</summary>
    void press015a018() => Look(5, 30);

    /// <summary>Glance over it.</summary>
    void press015a020() => Show(32);

    // ---- The window

    /// <summary>Go to the window.</summary>
    void press015a014() => Proceed(1, 45, press015a027, press015a017);

    /// <summary>Look out.</summary>
    void press015a027() => Look(5, Roll(46, 50));

    // ---- The armchair

    /// <summary>Go to the armchair.</summary>
    void press015a015() => Proceed(1, 51, press015a028, press015a029, press015a017);

    /// <summary>Search the headrest.</summary>
    void press015a028()
    {
        Look(5, gm.volos ? 53 : 52);
        gm.volos = true;
    }

    /// <summary>Look at it again.</summary>
    void press015a029() => Look(5, 54);

    // ---- The coat, from which one thing may go

    /// <summary>Go to the coat stand.</summary>
    void press015a016() => Proceed(3, 55, press015a030, press015a031, press015a032, press015a017);

    /// <summary>Take the telephone number.</summary>
    void press015a030() => Take(out gm.numberVince, 56);

    /// <summary>Take the note.</summary>
    void press015a031() => Take(out gm.noteVince, 57);

    /// <summary>Take the photograph.</summary>
    void press015a032() => Take(out gm.photoVince, 58);

    void Take(out bool clue, int entry)
    {
        clue = true;
        ReturnToStudy(entry, minutes: 3);
    }
}
