namespace Brackenloft.Scenes;

// Burgerholm's training restaurant: a hall to sit in, the HR office, and the auditorium where the third owl card sticks under a desk.
public sealed partial class Baltiyskaya
{
    public static readonly Venue Restaurant = new(Opens: 9, Closes: 19, Out: 9, Minutes: 15);

    void HallMenu() => Menu(press010a024, press010a025, press010a026, press010a027);

    void AuditoriumMenu() => Menu(
        gm.qOwl_02 == MannersStage.FormAccepted ? press010a037 : null,
        gm.qOwl_02 == MannersStage.ExamFailed ? press010a038 : null,
        press010a039,
        IsOwlCaseOpen && !gm.card03 ? press010a040 : null);

    protected override bool IsOwlCasePage => game.Screen.Place is "kadr" or "aud";

    /// <summary>Go into Burgerholm.</summary>
    void press010a004()
    {
        if (IsOpen(Restaurant))
        {
            EnterHall(15, 7);
            Checks();
        }
        else FindClosed(30, 8);
    }

    void EnterHall(int minutes, int entry)
    {
        Spend(minutes);
        Place("bk");
        HallMenu();
        Show(entry);
        Portrait("empty");
    }

    /// <summary>Leave Burgerholm.</summary>
    void press010a027() => Leave(15, 93);

    // ---- The hall

    /// <summary>Sit down in the hall.</summary>
    void press010a025()
    {
        Proceed(3, 88, press010a033, press010a034, press010a035, press010a036);
        Portrait("empty");
        PutOut(Restaurant);
    }

    /// <summary>Listen to the trainees.</summary>
    void press010a033() => Stay(30, 89, Restaurant);

    /// <summary>Watch the training film.</summary>
    void press010a034() => Stay(30, 90, Restaurant);

    /// <summary>Ask the man about his soup.</summary>
    void press010a035() => Stay(30, 91, Restaurant);

    /// <summary>Get up from the table.</summary>
    void press010a036() => ReturnToHall(92);

    void ReturnToHall(int entry)
    {
        EnterHall(1, entry);
        ChecksOnTurning(Restaurant);
    }

    // ---- The HR office

    /// <summary>Go to the HR office. Whoever was not sent there finds a form at its door.</summary>
    void press010a024()
    {
        switch (gm.qOwl_02)
        {
            case MannersStage.ToldByBosun:
                gm.qOwl_02 = MannersStage.FormAccepted;
                SeeZhanna(10, 80, press010a028, press010a029);
                break;
            case MannersStage.FormAccepted or MannersStage.ExamFailed:
                SeeZhanna(2, 85, press010a030, press010a031, press010a029);
                break;
            case MannersStage.ExamPassed:
                SeeZhanna(2, 86, press010a032);
                break;
            default:
                if (!gm.BKanketa) Spend(30);
                Show(gm.BKanketa ? 79 : gm.qOwl_02 >= MannersStage.Hired ? 143 : 78);
                gm.BKanketa = true;
                break;
        }
        PutOutAfterwards(Restaurant);
    }

    void SeeZhanna(int minutes, int entry, params ReadOnlySpan<Action?> next)
    {
        Place("kadr");
        Proceed(minutes, entry, next);
        Portrait("kadr_bk");
    }

    /// <summary>Ask about the exam.</summary>
    void press010a028() => Proceed(1, 82, press010a030, press010a031, press010a029);

    /// <summary>Ask what they ask about.</summary>
    void press010a030()
    {
        Spend(2);
        Show(83);
    }

    /// <summary>Ask what Eduard listens for.</summary>
    void press010a031()
    {
        Spend(2);
        Show(84);
    }

    /// <summary>Go back to the hall.</summary>
    void press010a029()
    {
        EnterHall(3, 81);
        PutOut(Restaurant);
    }

    /// <summary>Sign the contract.</summary>
    void press010a032()
    {
        (gm.qOwl_02, gm.qOwlInformator) = (MannersStage.Hired, true);
        EnterHall(5, 87);
        Portrait("erlan");
    }

    // ---- The auditorium

    /// <summary>Go into the auditorium.</summary>
    void press010a026()
    {
        Spend(3);
        Place("aud");
        AuditoriumMenu();
        Show(139);
        Portrait("empty");
        PutOut(Restaurant);
    }

    /// <summary>Look under the desks: the third owl card.</summary>
    void press010a040()
    {
        Spend(1);
        gm.card03 = true;
        AuditoriumMenu();
        Show(98);
    }

    /// <summary>Leave the auditorium.</summary>
    void press010a039() => ReturnToHall(97);
}
