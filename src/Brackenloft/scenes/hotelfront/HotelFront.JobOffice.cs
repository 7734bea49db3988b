namespace Brackenloft.Scenes;

// Inside the Silver Palace: the front desk, the interview that everybody passes, and the pay desk.
public sealed partial class HotelFront
{
    void LobbyMenu() => Menu(press003a009, gm.silverWork ? null : press003a008, press003a007);

    /// <summary>Go back outside.</summary>
    void press003a007() => Leave(3);

    /// <summary>Half an hour in a good armchair.</summary>
    void press003a008() => Stay(30, 8);

    /// <summary>Go up to the front desk.</summary>
    void press003a009()
    {
        Proceed(5, 9, press003a010);
        Portrait("admin_silver");
        Checks();
    }

    /// <summary>Say that one came for a job.</summary>
    void press003a010()
    {
        Spend(5);
        if (PutOut(gm.weekend || gm.hour is < 10 or > 14, 11)) return;
        if (gm.sobesed)
        {
            Show(10);
            Menu(press003a011);
            Portrait("alexey_mgr_silver");
        }
        else
        {
            Show(12);
            Menu(press003a007, gm.silverWork ? null : press003a008, press003a009);
            Portrait("empty");
        }
    }

    // ---- The interview: three questions, three answers each, one job

    /// <summary>Sit down opposite the manager.</summary>
    void press003a011() => Ask(13, press003a012, press003a013, press003a014);

    /// <summary>The cold coffee: bring a fresh one.</summary>
    void press003a012() => AskSecond(14);

    /// <summary>The cold coffee: ask which sip it was.</summary>
    void press003a013() => AskSecond(15);

    /// <summary>The cold coffee: apologise to the cup.</summary>
    void press003a014() => AskSecond(16);

    /// <summary>The broken glass: sweep up and pour another.</summary>
    void press003a015() => AskThird(17);

    /// <summary>The broken glass: call it good luck.</summary>
    void press003a016() => AskThird(18);

    /// <summary>The broken glass: have it docked.</summary>
    void press003a017() => AskThird(19);

    /// <summary>Twelve hours of smiling: frown at the bottles instead.</summary>
    void press003a018() => Ask(20, press003a021);

    /// <summary>Twelve hours of smiling: think of the tips.</summary>
    void press003a019() => Ask(21, press003a021);

    /// <summary>Twelve hours of smiling: start now.</summary>
    void press003a020() => Ask(22, press003a021);

    void AskSecond(int answer) => Ask(answer, press003a015, press003a016, press003a017);

    void AskThird(int answer) => Ask(answer, press003a018, press003a019, press003a020);

    void Ask(int entry, params Action[] answers) => Proceed(5, entry, answers);

    /// <summary>Three hours of showing what one can do.</summary>
    void press003a021()
    {
        SpendHours(3);
        ShowStreet();
        Show(23);
        Menu(press003a022);
        Portrait("empty");
    }

    /// <summary>Take the job.</summary>
    void press003a022()
    {
        gm.silverWork = true;
        gm.work_cycle = 8; // the rota begins tomorrow
        Return();
        Spend(1);
    }

    /// <summary>Go to the pay desk, weekdays from nine to six.</summary>
    void press003a038()
    {
        Spend(5);
        var isOpen = !gm.weekend && gm.hour is >= 9 and <= 17;
        if (!isOpen) Show(gm.weekend ? 43 : 44);
        else if (gm.salary < 1) Show(46);
        else PaySalary();
        Place(isOpen ? "joboffice" : "silver");
        Portrait(isOpen ? "ludmila_buh_silver" : "empty");
        Checks();
    }

    void PaySalary()
    {
        Show(45);
        AppendLine(Caption(45), Grouped(gm.salary));
        gm.invMoney += gm.salary;
        gm.total_salary += gm.salary;
        gm.salary = 0;
    }
}
