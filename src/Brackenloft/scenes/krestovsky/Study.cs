namespace Brackenloft.Scenes;

// Yuri's study. Three things must be found in it: what the safe holds, a hair, and one of three clues in a coat.
public sealed partial class Krestovsky
{
    const int StrongEnoughForTheSafe = 80;

    /// <summary>The code of the safe, drawn anew for every visit; how much of it has been entered, and how much the player knows by now.</summary>
    readonly int[] code = new int[8];
    int entered, known;

    bool HasClue => gm.numberVince || gm.noteVince || gm.photoVince;

    void Places() => Menu(press015a013, press015a014, press015a015, HasClue ? null : press015a016, press015a033);

    /// <summary>Go up to the study.</summary>
    void press015a012()
    {
        Place("study");
        Proceed(10, 26, press015a013, press015a014, press015a015, press015a016);
        for (var i = 0; i < code.Length; i++) code[i] = Roll(1, 4);
        entered = known = 0;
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

    // ---- The safe in it

    /// <summary>Try the safe.</summary>
    void press015a019()
    {
        Proceed(5, 31, press015a021, press015a022, press015a023, press015a024, press015a025);
        AppendEntered();
    }

    /// <summary>Press 1.</summary>
    void press015a021() => Key(1);

    /// <summary>Press 2.</summary>
    void press015a022() => Key(2);

    /// <summary>Press 3.</summary>
    void press015a023() => Key(3);

    /// <summary>Press 4.</summary>
    void press015a024() => Key(4);

    /// <summary>The code can be found figure by figure: after a wrong one it begins again, but it stays the same.</summary>
    void Key(int digit)
    {
        if (entered == code.Length - 1) Spend(1);
        var isRight = digit == code[entered];
        entered = isRight ? entered + 1 : 0;
        known = Math.Max(known, entered);
        if (entered == code.Length)
        {
            entered = 0;
            Show(43);
            Menu(press015a026);
            return;
        }
        Show(31 + 2 * digit + (isRight ? 0 : 1));
        AppendEntered();
    }

    /// <summary>What has been entered stands out from what is only known.</summary>
    void AppendEntered() => Append("\n" + string.Join(' ', code.Select((digit, i) => i < entered ? $"<good><b>{digit}</b></good>" : i < known ? $"{digit}" : "–")));

    /// <summary>Force the safe.</summary>
    void press015a025()
    {
        Spend(1);
        if (gm.parStrength < StrongEnoughForTheSafe)
        {
            Show(41);
            AppendEntered();
            return;
        }
        Show(42);
        Menu(press015a026);
    }

    /// <summary>Take what is in it.</summary>
    void press015a026()
    {
        gm.card04 = gm.safeKey = true;
        ReturnToStudy(44);
    }

    // ---- The window

    /// <summary>Go to the window.</summary>
    void press015a014() => Proceed(1, 45, press015a027, press015a017);

    /// <summary>Look out.</summary>
    void press015a027()
    {
        Spend(5);
        Show(Roll(46, 50));
    }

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
