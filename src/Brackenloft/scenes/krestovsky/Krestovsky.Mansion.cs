namespace Brackenloft.Scenes;

// The gate of the mansion, with three guards of whom one is on duty, and Marina Raiche behind it.
public sealed partial class Krestovsky
{
    const int TooDrunkForTheMansion = 900, Reward = 500_000, SmallerReward = 400_000;

    /// <summary>Who is at the gate: 1 opens to a document, 2 to a joke, 3 to confidence. Each of the three answers fits the guard of its number.</summary>
    int guard;

    /// <summary>How much of what she asks for Marina has been shown: the letter about her, and an owl card.</summary>
    int shown;

    bool IsGateOpen => gm.hour is >= 9 and < 21;

    bool HasOwlCard => gm.card01 || gm.card02 || gm.card03;

    /// <summary>Go to the Raiche mansion.</summary>
    void press015a002()
    {
        if (gm.qOwl_01 == DoorsStage.HollowOver && IsGateOpen) TakeReward();
        else if (gm.qOwl_01 != DoorsStage.HollowOver && gm.parAlco >= TooDrunkForTheMansion) Leave(45, 7);
        else if (IsGateOpen)
        {
            Place("mansion", isOutside: true);
            guard = Roll(1, 3);
            Proceed(21, 7 + guard, press015a004, press015a005, press015a006);
            Portrait($"sec_{guard}");
        }
        else Show(27);
    }

    /// <summary>Marina thanks whoever has brought her son home, and nearly as much whoever has only helped.</summary>
    void TakeReward()
    {
        Spend(60);
        (gm.qOwl_01, var reward, var entry) = gm.qOwlYuriSavedByYou ? (DoorsStage.PaidInFull, Reward, 87) : (DoorsStage.Paid, SmallerReward, 88);
        if (gm.qOwlRaicheMoneyRecieved) entry += 2;
        else gm.invMoney += reward;
        gm.qOwlRaicheMoneyRecieved = gm.qOwlFinish = true;
        Return(entry);
    }

    /// <summary>Show Raiche's card.</summary>
    void press015a004() => Answer(1);

    /// <summary>Make a joke.</summary>
    void press015a005() => Answer(2);

    /// <summary>Say that Marina is waiting.</summary>
    void press015a006() => Answer(3);

    void Answer(int answer)
    {
        var entry = 11 + 3 * (answer - 1) + guard - 1;
        if (answer == guard) Proceed(3, entry, HasOwlCard || gm.qVinceLetter03 ? press015a007 : null, press015a008);
        else Leave(25, entry);
    }

    /// <summary>Leave the mansion.</summary>
    void press015a008() => Leave(25, 21);

    // ---- In the hall

    /// <summary>Speak to Marina Raiche.</summary>
    void press015a007()
    {
        shown = 0;
        Place("mansionhall", isOutside: true);
        Proceed(5, 20, gm.qVinceLetter03 ? press015a009 : null, HasOwlCard ? press015a010 : null);
        Portrait("marina");
    }

    /// <summary>Show Vince's letter.</summary>
    void press015a009() => ShowHer(press015a009, 22);

    /// <summary>Show an owl card.</summary>
    void press015a010() => ShowHer(press015a010, 23);

    void ShowHer(Action thing, int entry)
    {
        Spend(3);
        shown++;
        Remove(thing);
        Remove(press015a011);
        Offer(press015a011);
        Show(entry);
    }

    /// <summary>Hear her answer.</summary>
    void press015a011()
    {
        if (shown < 2)
        {
            Leave(25, 24);
            return;
        }
        Show(25);
        Menu(press015a012);
    }
}
