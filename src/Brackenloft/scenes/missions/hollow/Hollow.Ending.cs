using System.Globalization;

namespace Brackenloft.Scenes;

// What is found in the office, the way out with Yuri or without him, and what has become of everybody.
public sealed partial class Hollow
{
    const int VincesMoney = 500_000;

    /// <summary>Vince, once there is something to say about him in the office.</summary>
    Enemy? FallenVince => vincent.Stands || isVinceTakenOut ? null : vincent;

    /// <summary>While Vince is at large, one thinks of his desk only after having found the key.</summary>
    void OfferOffice() => Offer(greenKey || !vincent.Stands ? press018a172 : null, press018a173, press018a174);

    // ---- The office

    /// <summary>Search the desk.</summary>
    void press018a172()
    {
        life3(3, 30);
        Show(419);
        var isEmpty = greenKey && gm.qOwlSafeCode;
        if (isEmpty) Continue(420);
        else if (!greenKey)
        {
            Take(ref greenKey);
            Continue(421);
        }
        else
        {
            if (string.IsNullOrEmpty(gm.qOwlSafePassword)) qSafePasswordGenerator();
            gm.qOwlSafeCode = true;
            Continue(422);
        }
        Menu();
        OfferOffice();
        EndTurn(FallenVince, isFireFirst: !isEmpty);
    }

    void qSafePasswordGenerator()
    {
        for (var i = 0; i < 6; i++) gm.qOwlSafePassword += Roll(0, 30).ToString("00 ", CultureInfo.InvariantCulture);
    }

    /// <summary>Search the room.</summary>
    void press018a173()
    {
        life3(3, 60);
        Show(423);
        Menu();
        if (vinceOfferedMoney && !gm.qOwlVinceMoneyRecieved)
        {
            gm.qOwlVinceMoneyRecieved = true;
            gm.invMoney += VincesMoney;
            Continue(425);
            OfferOffice();
        }
        else if (!greenKey)
        {
            Take(ref greenKey);
            Continue(471);
            OfferOffice();
        }
        else if (IsBurning && !youHaveExt_1 && extinguisher_1 >= 1)
        {
            Continue(426);
            Offer(takeExt1);
            OfferOffice();
        }
        else
        {
            Continue(424);
            OfferOffice();
            EndTurn(FallenVince);
            return;
        }
        EndTurn(FallenVince, isFireFirst: true);
    }

    /// <summary>To the corridor.</summary>
    void press018a174()
    {
        life3(2, 20);
        EnterCorridor(324);
        EndTurn(security_1, isFireFirst: true);
    }

    // ---- Yuri

    /// <summary>Free Yuri. In a fire both arms are needed for him.</summary>
    void press018a138()
    {
        life3(1, 60);
        gm.qOwlYuriSavedByYou = takeYuri = true;
        Show(IsBurning ? 446 : 445);
        youHaveExt_1 = youHaveExt_2 = false;
        texMissionRefresh();
        Portrait("yuri2");
        Menu(move1);
        EndTurn();
    }

    /// <summary>Lift him up.</summary>
    [Button("move1", 181)]
    void move1()
    {
        Place("duploKoridor");
        Carry(447, move2);
        EndTurn();
    }

    /// <summary>Go on.</summary>
    [Button("move2", 182)]
    void move2()
    {
        Carry(448, move3);
        EndTurn();
    }

    /// <summary>To the back door. There the air is cold, so nothing more is said of the heat.</summary>
    [Button("move3", 183)]
    void move3()
    {
        Carry(449, exit);
        owl_3_check();
    }

    void Carry(int entry, Action next)
    {
        life3(1, 30);
        Show(entry);
        Menu(next);
    }

    // ---- Outside

    /// <summary>Out into the yard. Without Yuri one is asked first.</summary>
    [Button("exit", 184)]
    void exit()
    {
        if (!takeYuri)
        {
            Show(451);
            Menu(yes, no);
            return;
        }
        takeYuri = false;
        (gm.qOwlYuriAlive, gm.qOwlYuriSavedByYou) = (true, true);
        LeaveHouse(IsBurning ? 454 : 450);
    }

    /// <summary>Leave without him. Zheglov's men get him out, unless it burns.</summary>
    [Button("yes", 185)]
    void yes()
    {
        (gm.qOwlYuriAlive, gm.qOwlYuriSavedByYou) = (!IsBurning, IsBurning);
        LeaveHouse(452);
    }

    /// <summary>Stay.</summary>
    [Button("no", 186)]
    void no()
    {
        life3(1, 10);
        EnterCorridor(453);
        EndTurn(security_1, isFireFirst: true);
    }

    void LeaveHouse(int entry)
    {
        gm.qOwlDuploBurnt = IsBurning;
        youHaveExt_1 = youHaveExt_2 = false;
        texMissionRefresh();
        Place("duploBack", isOutside: true);
        Proceed(15, entry, goWithZheglov);
        Portrait("zheglov");
    }

    /// <summary>Go with Zheglov.</summary>
    [Button("goWithZheglov", 187)]
    void goWithZheglov()
    {
        Rest(120);
        Place(IsBurning ? "duploEndBurnt" : "duploEnd", isOutside: true);
        Proceed(10, 463, nowWhat);
        Append(IsBurning ? gm.qOwlVinceCatched ? 459 : 458 : !gm.qOwlVinceAlive ? 462 : gm.qOwlVinceCatched ? 460 : 461);
        Append(!gm.qOwlYuriAlive ? 457 : gm.qOwlYuriSavedByYou ? 455 : 456);
    }

    /// <summary>And now? Everything that belonged to the case is handed over.</summary>
    [Button("nowWhat", 188)]
    void nowWhat()
    {
        Proceed(5, 464, goHome1);
        Append(!gm.qOwlYuriAlive ? 501 : gm.qOwlVinceAlive ? 497 : 498); // nobody thanks for a dead man
        ReturnGear();
        gasKey = greenKey = yellowKey = redKey = blueKey = false;
        texMissionRefresh();
        gm.qVinceLetter01 = gm.qVinceLetter02 = gm.qVinceLetter03 = gm.qVinceLetter04 = gm.qVinceLetter05 = false;
        gm.numberVince = gm.noteVince = gm.photoVince = false;
        if (gm.rel_anya >= AnyasTrust.Friendship)
        {
            gm.qAnyaLetter = true;
            Append(470);
        }
        if (gm.rel_zheglov == 1) gm.rel_zheglov = 10;
    }

    /// <summary>See who is coming.</summary>
    [Button("goHome1", 189)]
    void goHome1()
    {
        Proceed(5, 465, goHome2);
        Portrait("misha");
        Append(!gm.qOwlVinceCatched && (IsBurning || gm.qOwlVinceAlive) ? 466 : IsBurning ? 467 : gm.qOwlVinceAlive ? 469 : 468);
        gm.rel_misha += 10;
    }

    /// <summary>Walk home. While Yuri lives his mother still has to hear of it, and that closes the case.</summary>
    [Button("goHome2", 190)]
    void goHome2()
    {
        gm.qOwl_01 = DoorsStage.HollowOver;
        gm.qOwlFinish = !gm.qOwlYuriAlive;
        Go(SceneTable.Dvortsovaya);
    }
}
