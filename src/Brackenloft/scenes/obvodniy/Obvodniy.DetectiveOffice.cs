namespace Brackenloft.Scenes;

// Zheglov's office. The choices follow the stages of both lines; exhaustion and drink are only checked outside it.
public sealed partial class Obvodniy
{
    bool IsCaseOffered => gm.qOwlSledovatel && !gm.qOwlInformator && gm.qOwl_01 == 0 && gm.qOwl_02 == 0;

    bool IsMishaFound => gm.qOwl_01 is DoorsStage.MishaFound or DoorsStage.MishaFoundWithConstables;

    /// <summary>How Misha was found is told once.</summary>
    bool isMishaReported;

    /// <summary>The plans for the noodle house and for the mall are made at hours of their own.</summary>
    bool IsTooEarlyOrLate => gm.qOwl_01 == DoorsStage.SecondTalk && gm.hour < 12 || gm.qOwl_01 == DoorsStage.ThirdTalk && gm.hour is < 10 or > 20;

    /// <summary>Go to Zheglov's office.</summary>
    void press009a007()
    {
        // Whoever comes back before the last raid reads the letters again.
        if (gm.qOwl_01 == DoorsStage.HollowRaid) (gm.qOwl_01, isMishaReported) = (DoorsStage.MishaFound, true);
        if (gm.rel_zheglov == 0)
        {
            Spend(1);
            Show(19);
        }
        else if (IsTooEarlyOrLate)
        {
            EnterLobby(1, 102);
            Offer(press009a008);
        }
        else
        {
            Spend(1);
            Place("zheglov");
            Portrait("zheglov");
            Greet();
            RecallPlan(124);
            if (gm.qOwl_01 == DoorsStage.FirstTalk && !IsNight) Append(126);
            OfficeMenu();
        }
    }

    void Greet()
    {
        // For the plan to find Misha his afternoon begins at ten.
        var afternoon = gm.qOwl_01 == DoorsStage.ThirdTalk ? 10 : 12;
        if (IsEveningOver) Show(122);
        else if (IsInvited) Show(129);
        else if (AreCardsAwaited) Show(gm.qOwl_02 == MannersStage.CardsMissing ? 127 : 118);
        else if (IsMishaFound && !isMishaReported)
        {
            isMishaReported = true;
            Show(107);
            Append(gm.qOwl_01 == DoorsStage.MishaFound ? 108 : 109);
        }
        else Show(Bands.Pick(gm.hour, (18, 22), (afternoon, 21), (5, 20), (0, 23)));
    }

    void OfficeMenu()
    {
        var isNightPlanned = gm.qOwl_01 == DoorsStage.FirstTalk;
        Menu(
            IsCaseOffered ? press009a018 : null,
            gm.qOwl_01 == DoorsStage.ToldByFox ? press009a031 : null,
            gm.qOwl_02 == MannersStage.Hired ? press009a032 : null,
            isNightPlanned ? press009a039 : null,
            isNightPlanned ? press009a040 : null,
            gm.qOwl_01 == DoorsStage.SecondTalk ? press009a045 : null,
            gm.qOwl_01 == DoorsStage.ThirdTalk ? press009a049 : null,
            IsMishaFound ? press009a053 : null,
            AreCardsAwaited ? showcard5 : null,
            IsInvited ? ready : null,
            press009a008);
    }

    // ---- Taking the case

    /// <summary>Ask about Yuri Raiche.</summary>
    void press009a018() => Proceed(1, 48, press009a019, press009a020);

    /// <summary>Look into your own file.</summary>
    void press009a019()
    {
        gm.qPersonalDossierStart = true;
        Proceed(1, 49, press009a021, press009a022, press009a023);
    }

    /// <summary>Leave the file shut.</summary>
    void press009a020() => Proceed(1, 50, press009a021, press009a022, press009a023);

    /// <summary>Ask who Vince is.</summary>
    void press009a021() => Ask(press009a021, 51);

    /// <summary>Ask why he isn't arrested.</summary>
    void press009a022() => Ask(press009a022, 52);

    /// <summary>Ask about the letters.</summary>
    void press009a023()
    {
        Ask(press009a023, 53);
        if (gm.qVinceLetter01) Append(54);
        if (gm.qVinceLetter02) Append(55);
        if (gm.qVinceLetter03) Append(56);
        if (gm.qVinceLetter04) Append(57);
        Append(58);
    }

    /// <summary>One of three questions. After the last one there is something to show.</summary>
    void Ask(Action question, int entry)
    {
        TalkOnce(question, 1, entry);
        if (IsAllSaid) Offer(press009a024);
    }

    /// <summary>Show what you took from the study. Then he goes for tea.</summary>
    void press009a024()
    {
        Spend(1);
        if (gm.numberVince) Show(59);
        if (gm.noteVince) Show(60);
        if (gm.photoVince) Show(61);
        Place("zheglov:1"); // without him
        Menu(press009a025, gm.qPersonalDossierStart ? press009a026 : null);
        Portrait("empty");
    }

    /// <summary>Wait for him.</summary>
    void press009a025() => DrinkTea(62);

    /// <summary>Look into your file again.</summary>
    void press009a026() => DrinkTea(63);

    void DrinkTea(int entry)
    {
        Place("zheglov");
        Proceed(10, entry, press009a027, press009a028);
        Portrait("zheglov");
    }

    /// <summary>Ask about the owls.</summary>
    void press009a027() => TalkOnce(press009a027, 3, 64);

    /// <summary>Ask what you can do.</summary>
    void press009a028() => Proceed(3, 65, press009a029, press009a030);

    /// <summary>Choose doors: raids, with Zheglov.</summary>
    void press009a029()
    {
        gm.qOwl_01 = DoorsStage.SentToBurrow;
        EnterLobby(3, 66);
    }

    /// <summary>Choose manners: a job, and five cards.</summary>
    void press009a030()
    {
        gm.qOwl_02 = MannersStage.SentToBosun;
        EnterLobby(3, 67);
    }

    // ---- Reports

    /// <summary>Report what Fox said.</summary>
    void press009a031() => Proceed(5, 68, press009a033, press009a034);

    /// <summary>Say that Anya is afraid.</summary>
    void press009a033() => Proceed(3, 70, press009a035, press009a036);

    /// <summary>Say that Anya knows something.</summary>
    void press009a034() => Proceed(3, 71, press009a035, press009a036);

    /// <summary>Mean to bring her nothing, and ask.</summary>
    void press009a035() => LearnAddress(72);

    /// <summary>Mean to promise her protection.</summary>
    void press009a036() => LearnAddress(73);

    void LearnAddress(int entry)
    {
        gm.qOwl_01 = DoorsStage.SentToAnya;
        EnterLobby(3, entry);
        AppendClue(74);
    }

    /// <summary>Report from Burgerholm.</summary>
    void press009a032() => Proceed(5, 69, press009a037, press009a038);

    /// <summary>Ask which branch it is.</summary>
    void press009a037() => LearnBranch(77);

    /// <summary>Greet him by the Standard.</summary>
    void press009a038() => LearnBranch(78);

    void LearnBranch(int entry)
    {
        gm.qOwl_02 = MannersStage.ShiftsOffered;
        EnterLobby(5, entry);
        AppendClue(79);
    }

    /// <summary>What Zheglov has read out of the clue from Yuri's study.</summary>
    /// <param name="number">The text about the telephone number; those about note and photo follow it.</param>
    void AppendClue(int number)
    {
        if (gm.numberVince) Append(number);
        else if (gm.noteVince) Append(number + 1);
        else if (gm.photoVince) Append(number + 2);
    }
}
