namespace Brackenloft.Scenes;

// The club may begin to burn. Then every act feeds the fire, and doors close one after the other.
public sealed partial class Hollow
{
    const int BurntDown = 1000, Foam = 115, KitchenExtinguisher = 300;

    /// <summary>Seconds for which it has burnt, less what has been put out; nothing burns at 0 or below.</summary>
    int fire;

    /// <summary>Seconds in the fire that have not made a minute yet.</summary>
    int time;

    bool gasSystemActive = true;

    bool IsBurning => fire >= 1;

    /// <summary>Fire is not patient: while it burns, an act takes seconds instead of minutes.</summary>
    void life3(int minutes, int seconds)
    {
        if (!IsBurning)
        {
            Spend(minutes);
            return;
        }
        fire += seconds;
        time += seconds;
        if (time < 60) return;
        time -= 60;
        Spend(1);
    }

    /// <summary>It only catches while there is gas in the house.</summary>
    void CatchFire()
    {
        if (gasSystemActive) fire += 1;
    }

    /// <summary>How it burns, and what there is against it.</summary>
    void fireforce()
    {
        if (!gasSystemActive || !IsBurning) return;
        AppendLine(306 + Bands.Index(fire, 901, 801, 701, 601, 501, 401, 301, 201, 101));
        if (youHaveExt_1) AppendCharge(extinguisher_1);
        if (youHaveExt_2) AppendCharge(extinguisher_2);
    }

    void AppendCharge(int charge)
    {
        if (charge >= 1) AppendLine($"<good><b>{Words.Join(Caption(316), $"{charge}")}</b></good>");
    }

    // ---- Extinguishers: the office's is good for one use, the kitchen's for three

    int extinguisher_1 = 100, extinguisher_2 = KitchenExtinguisher;
    bool youHaveExt_1, youHaveExt_2;

    bool AreHandsFree => !youHaveExt_1 && !youHaveExt_2;

    /// <summary>Take the extinguisher in the office.</summary>
    [Button("takeExt1", 175)]
    void takeExt1()
    {
        if (extinguisher_1 < 1 || !AreHandsFree) Show(428);
        else
        {
            life3(1, 10);
            Take(ref youHaveExt_1);
            Show(427);
            Remove(takeExt1);
        }
        EndTurn(FallenVince);
    }

    /// <summary>Take the extinguisher in the kitchen.</summary>
    [Button("takeExt2", 176)]
    void takeExt2()
    {
        life3(1, 15);
        Take(ref youHaveExt_2);
        Place(Kitchen);
        Show(429);
        Remove(takeExt2);
    }

    /// <summary>Use the extinguisher on a burning door.</summary>
    [Button("ext", 179)]
    void ext()
    {
        Extinguish();
        EnterCorridor(fire < burningDoor!.Burning ? 443 : 499);
        EndTurn(security_1);
    }

    void Extinguish()
    {
        life3(0, 15);
        fire -= Foam;
        if (youHaveExt_1) (youHaveExt_1, extinguisher_1) = (false, 0);
        else
        {
            extinguisher_2 -= 100;
            youHaveExt_2 = extinguisher_2 >= 1;
        }
        texMissionRefresh();
    }

    /// <summary>Step back from a burning door.</summary>
    [Button("back", 180)]
    void backFromDoor()
    {
        life3(0, 3);
        EnterCorridor(444);
        EndTurn(security_1, isFireFirst: true);
    }
}
