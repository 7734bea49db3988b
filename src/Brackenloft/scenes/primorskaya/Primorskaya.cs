namespace Brackenloft.Scenes;

/// <summary>Primorskaya: a square by the sea, and the port behind it, where somebody chalks four figures on the wall.</summary>
public sealed class Primorskaya(Game game) : SceneFrame(game, SceneNumber.Primorskaya, "primorskaya")
{
    const int NotebookPrice = 1000;

    static readonly Venue Port = new(Opens: 7, Closes: 22, Out: 8, Minutes: 36);

    protected override StandUp Fall => new("ansstand", 1, Collapse: 2, Blackout: 3);

    protected override string NameOf(int button) => $"ans{button:000}";

    protected override int CaptionOf(int button) => button + 1;

    protected override void FirstPage()
    {
        Place("primorskaya", isOutside: true);
        Menu(press001, press002, press004);
    }

    /// <summary>Walk to Vasilievsky island.</summary>
    void press001() => Walk(39, SceneTable.Vasilievsky);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press004() => EnterMetro(closed: 21, tooPoor: 5, tooDrunk: 4);

    // ---- The port

    /// <summary>Go to the port, and back again if it is closed.</summary>
    void press002()
    {
        if (IsOpen(Port))
        {
            Place("port", isOutside: true);
            Proceed(36, 6, press005, press006);
        }
        else
        {
            Spend(72);
            Show(7);
        }
        Checks();
    }

    /// <summary>Go back to the square.</summary>
    void press006() => Leave(36, 14);

    /// <summary>Borya is looking for somebody to give his notebook to, but not while the watchman is sending everybody home.</summary>
    bool IsBoryaAbout => IsOpen(Port) && gm is { qManiacStart: true, qManiacEvidence: false, qManiac_01: < PortStage.BeyondThePort, qManiac_02: < PortStage.BeyondThePort };

    /// <summary>Take a walk about the port.</summary>
    void press005()
    {
        Spend(20);
        var seen = Roll(IsBoryaAbout ? 1 : 2, 5);
        if (seen == 1) MeetBorya();
        else Show(8 + seen);
        Checks();
        if (IsOpen(Port)) return;
        SendOutAfterwards(Port);
        Checks();
        FirstPage(); // even for whoever has fainted on the way
    }

    void MeetBorya()
    {
        Portrait("worker_port");
        var isFirstTime = gm is { qManiac_01: 0, qManiac_02: 0 };
        if (!isFirstTime && gm is not { qManiac_01: PortStage.BoryaMet, qManiac_02: PortStage.BoryaMet }) return;
        gm.qManiac_01 = gm.qManiac_02 = PortStage.BoryaMet;
        Menu(press007, press008, gm.qManiacKnowKsusha ? press009 : null);
        Show(!isFirstTime ? 20 : gm.qManiacKnowKsusha ? 19 : 9);
    }

    /// <summary>Buy the notebook.</summary>
    [Button(Price = NotebookPrice)]
    void press007()
    {
        if (TryPayCash(NotebookPrice)) TakeNotebook(15);
        else Show(16);
    }

    /// <summary>Say no.</summary>
    void press008() => TakeLeave(17);

    /// <summary>Name Ksusha.</summary>
    void press009() => TakeNotebook(18);

    void TakeNotebook(int entry)
    {
        gm.qManiacEvidence = true;
        TakeLeave(entry);
    }

    void TakeLeave(int entry)
    {
        Proceed(3, entry, press005, press006);
        Portrait("empty");
    }

    protected override void Compose()
    {
        var square = texts.Heading(52);
        var port = texts.Heading(53);

        texts.AddEach(1, 5, square, 1);
        texts.Add(6, port, 6);
        texts.AddEach(7, 8, square, 7);
        texts.AddSpan(9, port, 9, 20);
        texts.AddEach(10, 13, port, 21);
        texts.Add(14, square, 25);
        texts.AddRun(15, port, 26, 4, 1, 1, 7, 11, 1);
        texts.Add(21, square, 51);
    }
}
