namespace Brackenloft.Scenes;

// The police department: a bench to wait on, officers who talk, and an armoury that lends one thing to whoever is going on a raid.
public sealed partial class Obvodniy
{
    const int TooDrunkForThePolice = 500;

    void Lobby()
    {
        Place("police");
        Menu(press009a007, press009a009, press009a010, press009a016, press009a011);
    }

    protected override bool IsOwlCasePage => game.Screen.Place is "zheglov" or "zheglov:1" or "armory";

    /// <summary>Go into the police department.</summary>
    void press009a003()
    {
        if (gm.parAlco >= TooDrunkForThePolice) Show(34);
        else
        {
            EnterLobby(10, 2);
            Checks();
        }
    }

    /// <summary>Go back to the lobby.</summary>
    void press009a008()
    {
        EnterLobby(1, 24);
        Checks();
    }

    void EnterLobby(int minutes, int entry)
    {
        Spend(minutes);
        Lobby();
        Show(entry);
        Portrait("empty");
    }

    /// <summary>Sit on the bench for a while.</summary>
    void press009a010() => Stay(20, 26);

    /// <summary>Listen to what the officers say among themselves.</summary>
    void press009a016()
    {
        Spend(3);
        var isPortCaseOpen = gm.qManiacStart && !gm.qManiacFinish;
        var heard = Roll(1, 5) switch
        {
            1 => 35,
            2 when IsOwlCaseOpen => 36,
            3 when isPortCaseOpen => 37,
            2 or 4 => 38,
            _ => 39,
        };
        gm.qManiacKnowKsusha |= heard == 37;
        Show(heard);
        Checks();
    }

    // ---- The armoury

    void Armoury()
    {
        Place("armory");
        var isIssued = DoorsStage.IsRaid(gm.qOwl_01) && !gm.policeJack && !gm.policeSpray && !gm.policeFlashball;
        Menu(isIssued ? [press009a012, press009a013, press009a014, press009a015] : [press009a015]);
    }

    /// <summary>Go to the armoury.</summary>
    void press009a009()
    {
        Spend(5);
        Armoury();
        Show(25);
        Portrait("policeman_armory");
    }

    /// <summary>Take the baton.</summary>
    void press009a012() => SignFor(out gm.policeJack, 28);

    /// <summary>Take the pepper spray.</summary>
    void press009a013() => SignFor(out gm.policeSpray, 29);

    /// <summary>Take the rubber-bullet gun.</summary>
    void press009a014() => SignFor(out gm.policeFlashball, 30);

    void SignFor(out bool gear, int entry)
    {
        gear = true;
        Proceed(3, entry, press009a015);
        Portrait("empty");
    }

    /// <summary>Leave the armoury. Before a raid the only way on is out.</summary>
    void press009a015()
    {
        EnterLobby(3, 31);
        if (DoorsStage.IsRaid(gm.qOwl_01)) Menu(press009a011);
        Checks();
    }
}
