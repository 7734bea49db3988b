namespace Brackenloft.Scenes;

// The safe in Yuri's desk: eight figures to be found by trying, or a strong pull.
public sealed partial class Krestovsky
{
    const int StrongEnoughForTheSafe = 80;

    /// <summary>The code of the safe, drawn anew for every visit; how much of it has been entered, and how much the player knows by now.</summary>
    readonly int[] code = new int[8];
    int entered, known;

    void LockSafe()
    {
        for (var i = 0; i < code.Length; i++) code[i] = Roll(1, 4);
        entered = known = 0;
    }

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
    void AppendEntered() => AppendLine(string.Join(' ', code.Select((digit, i) => i < entered ? $"<good><b>{digit}</b></good>" : i < known ? $"{digit}" : "–")));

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
}
