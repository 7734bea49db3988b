namespace Brackenloft.Scenes;

// Zheglov takes what was found, and Marina pays for what was seen.
public sealed partial class Krestovsky
{
    /// <summary>How many of the two reports Marina has heard, and what they are worth to her.</summary>
    int reports, fee;

    /// <summary>Go down with what was found.</summary>
    void press015a033()
    {
        if (!gm.volos || !gm.card04 || !HasClue)
        {
            Show(62);
            return;
        }
        Place("mansionhall", isOutside: true);
        Spend(4);
        gm.qOwlSledovatel = true;
        Show(59);
        if (gm.rel_zheglov == 0)
        {
            gm.rel_zheglov = 1;
            Append(60);
            Menu(press015a035, press015a034);
        }
        else
        {
            Append(61);
            Menu(press015a036, press015a037, press015a038);
        }
    }

    /// <summary>The first answer to Zheglov, who is a stranger.</summary>
    void press015a034() => AnswerZheglov(63);

    /// <summary>The second answer to him.</summary>
    void press015a035() => AnswerZheglov(64);

    /// <summary>The first answer to Zheglov, who is none.</summary>
    void press015a036() => AnswerZheglov(65);

    /// <summary>The second answer to him.</summary>
    void press015a037() => AnswerZheglov(66);

    /// <summary>The third answer to him.</summary>
    void press015a038() => AnswerZheglov(67);

    void AnswerZheglov(int entry)
    {
        Proceed(2, entry, press015a039, press015a040);
        Portrait("zheglov");
    }

    /// <summary>Go on to Marina.</summary>
    void press015a039() => MeetMarina(3, 68);

    /// <summary>First have a word with the guard.</summary>
    void press015a040() => MeetMarina(5, 68 + guard);

    void MeetMarina(int minutes, int entry)
    {
        (reports, fee) = (0, 0);
        Proceed(minutes, entry, press015a041);
        OfferClues();
        Portrait("marina");
    }

    // ---- Two reports, each with an honest answer to her question and an easier one

    void OfferClues() => Offer(gm.numberVince ? press015a042 : null, gm.noteVince ? press015a043 : null, gm.photoVince ? press015a044 : null);

    void Report(int minutes, int entry, Action first, Action second)
    {
        reports++;
        Proceed(minutes, entry, first, second);
    }

    void Reply(int roubles, int entry, Action offerOther)
    {
        fee += roubles;
        Proceed(1, entry);
        if (reports == 1) offerOther();
        else Offer(press015a045, press015a047);
    }

    /// <summary>Report on the study.</summary>
    void press015a041() => Report(1, 72, press015a048, press015a049);

    /// <summary>Comfort her.</summary>
    void press015a048() => Reply(2000, 79, OfferClues);

    /// <summary>Say what was not there.</summary>
    void press015a049() => Reply(5000, 80, OfferClues);

    void OfferStudy() => Offer(press015a041);

    /// <summary>Report on the number.</summary>
    void press015a042() => Report(2, 73, press015a050, press015a051);

    /// <summary>Say what was heard.</summary>
    void press015a050() => Reply(5000, 81, OfferStudy);

    /// <summary>Guess whose it is.</summary>
    void press015a051() => Reply(3000, 82, OfferStudy);

    /// <summary>Report on the note.</summary>
    void press015a043() => Report(2, 74, press015a052, press015a053);

    /// <summary>Say what it says.</summary>
    void press015a052() => Reply(5000, 83, OfferStudy);

    /// <summary>Make little of it.</summary>
    void press015a053() => Reply(2000, 84, OfferStudy);

    /// <summary>Report on the photograph.</summary>
    void press015a044() => Report(1, 75, press015a054, press015a055);

    /// <summary>Say who is in it, and who can't be named.</summary>
    void press015a054() => Reply(5000, 85, OfferStudy);

    /// <summary>Guess who they are.</summary>
    void press015a055() => Reply(3000, 86, OfferStudy);

    // ---- The fee

    /// <summary>Ask what her husband drank.</summary>
    void press015a045() => Proceed(1, 76, press015a046);

    /// <summary>Take leave after the drink, which is worth more to her the better it was.</summary>
    void press015a046() => TakeFee(150, 77);

    /// <summary>Take leave.</summary>
    void press015a047() => TakeFee(100, 78);

    /// <param name="craft">What she adds for each point of bar craft.</param>
    void TakeFee(int craft, int entry)
    {
        Spend(45);
        fee += gm.skillBar * craft;
        gm.invMoney += fee;
        Return(entry);
        Continue($"{Money(fee)}{Words.FullStop(gm.language)}");
        Checks();
    }
}
