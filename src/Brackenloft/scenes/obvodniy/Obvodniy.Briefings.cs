namespace Brackenloft.Scenes;

// The briefings: each ends with a stage at which the way out of the building leads on the mission.
public sealed partial class Obvodniy
{
    /// <summary>The least strength and satiety with which one goes on a mission, or goes on waiting for it.</summary>
    const int Enough = 180;

    // ---- The Palermo: two talks, and then it has to be night

    bool IsNight => gm.hour is < 6 or > 22;

    /// <summary>Tell him about Anya.</summary>
    void press009a039() => Prepare(press009a039, 5, Bands.Pick(gm.rel_anya, (AnyasTrust.Much, 84), (AnyasTrust.Some, 83), (int.MinValue, 82)));

    /// <summary>Ask about the plan.</summary>
    void press009a040() => Prepare(press009a040, 10, 85);

    void Prepare(Action talk, int minutes, int entry)
    {
        TalkOnce(talk, minutes, entry);
        Remove(press009a008); // nobody leaves between the two talks
        if (!IsAllSaid) return;
        Append(86);
        Continue(IsNight ? 87 : 88);
        if (IsNight) Menu(press009a041);
        else Menu(press009a042, press009a043, press009a044);
    }

    /// <summary>Sleep on his sofa.</summary>
    void press009a042() => WaitForNight(121, over: 90, hungry: 94, energy: 2, meal: 30);

    /// <summary>Eat in the canteen. Whoever is hungry is not sent to bed, where hunger would soon wake one again.</summary>
    void press009a043() => WaitForNight(61, over: 91, tired: gm.parHunger < Enough ? null : 95, hunger: 4);

    /// <summary>Sort his files.</summary>
    void press009a044() => WaitForNight(181, over: 92, tired: 97, hungry: 96);

    /// <summary>Waits minute by minute until it is eleven, until body or stomach object, or until it has been long enough.</summary>
    /// <param name="tired">The text for whoever has no strength left to go on, if that can happen; <paramref name="hungry"/> likewise.</param>
    /// <param name="energy">What each minute gives; <paramref name="hunger"/> likewise.</param>
    /// <param name="meal">Satiety with each full hour.</param>
    void WaitForNight(int longest, int over, int? tired = null, int? hungry = null, int energy = 0, int hunger = 0, int meal = 0)
    {
        var untilNight = IsNight ? 0 : MinutesUntil(23);
        for (var waited = 1; waited <= Math.Min(untilNight, longest); waited++)
        {
            Spend(1);
            gm.Feel(energy: energy, hunger: hunger + (gm.minute % 60 == 0 ? meal : 0));
            if (waited == untilNight || Objection(tired, hungry) is not { } objection) continue;
            Show(objection);
            return;
        }
        if (untilNight > longest)
        {
            Show(over);
            return;
        }
        gm.qOwl_01 = DoorsStage.PalermoRaid;
        Show(93);
        Menu(press009a041);
    }

    int? Objection(int? tired, int? hungry) => gm.parEnergy < Enough && tired != null ? tired : gm.parHunger < Enough ? hungry : null;

    /// <summary>Get ready.</summary>
    void press009a041()
    {
        gm.qOwl_01 = DoorsStage.PalermoRaid;
        EnterLobby(1, 89);
        Menu(press009a009, press009a011);
    }

    // ---- The Lao: three ways in

    /// <summary>Hear the plan for the Lao.</summary>
    void press009a045() => Proceed(15, 98, press009a046, press009a047, press009a048);

    /// <summary>Go in as customers.</summary>
    void press009a046() => Agree(DoorsStage.LaoAsCustomers, 99, press009a009);

    /// <summary>Knock at the front.</summary>
    void press009a047() => Agree(DoorsStage.LaoByFront, 100, press009a009);

    /// <summary>Go in from behind.</summary>
    void press009a048() => Agree(DoorsStage.LaoFromBehind, 101, press009a009);

    /// <summary>The plan is made, and its mission is next.</summary>
    void Agree(int stage, int entry, Action next)
    {
        gm.qOwl_01 = stage;
        Proceed(5, entry, next);
    }

    // ---- The mall: who watches the car park?

    /// <summary>Hear how to find Misha.</summary>
    void press009a049() => Proceed(5, 103, press009a050, press009a052);

    /// <summary>Ask him to watch the car park himself.</summary>
    void press009a050() => Agree(DoorsStage.MallWithZheglov, 104, press009a051);

    /// <summary>Leave the car park to two constables.</summary>
    void press009a052() => Agree(DoorsStage.MallWithConstables, 106, press009a051);

    /// <summary>Repeat what Misha looks like.</summary>
    void press009a051()
    {
        EnterLobby(5, 105);
        Menu(press009a011);
    }

    // ---- The Hollow: what the letters are good for

    /// <summary>Read the letters together.</summary>
    void press009a053()
    {
        Proceed(5, gm.qOwl_01 == DoorsStage.MishaFound ? 110 : 111,
            gm.qVinceLetter01 ? press009a054 : null,
            gm.qVinceLetter02 ? press009a055 : null,
            gm.qVinceLetter03 ? press009a056 : null,
            gm.qVinceLetter04 ? press009a057 : null,
            gm.qVinceLetter05 ? press009a058 : null);
        if (IsAllSaid) ArmForTheHollow();
    }

    /// <summary>Read the first letter.</summary>
    void press009a054() => Read(press009a054, 112);

    /// <summary>Read the second letter.</summary>
    void press009a055() => Read(press009a055, 113);

    /// <summary>Read the third letter.</summary>
    void press009a056() => Read(press009a056, 114);

    /// <summary>Read the fourth letter.</summary>
    void press009a057() => Read(press009a057, 115);

    /// <summary>Read the fifth letter.</summary>
    void press009a058() => Read(press009a058, 116);

    void Read(Action letter, int entry)
    {
        TalkOnce(letter, 3, entry);
        if (IsAllSaid) ArmForTheHollow();
    }

    void ArmForTheHollow()
    {
        gm.qOwl_01 = DoorsStage.HollowRaid;
        Append(117);
        Spend(5);
        Armoury();
        Portrait("empty");
    }

    // ---- Leaving

    /// <summary>The way to a mission: how long it takes, and how sober Zheglov gets whoever is very drunk.</summary>
    (int Minutes, int Alcohol)? Departure => gm.qOwl_01 switch
    {
        DoorsStage.PalermoRaid => (61, 1200),
        DoorsStage.LaoAsCustomers or DoorsStage.LaoByFront or DoorsStage.LaoFromBehind => (81, 800),
        DoorsStage.MallWithZheglov or DoorsStage.MallWithConstables => (31, 800),
        DoorsStage.HollowRaid => (51, 200),
        _ => null,
    };

    /// <summary>A plan that was made before is not told again, only how to set out.</summary>
    void RecallPlan(int entry)
    {
        if (Departure == null) return;
        Append(entry);
        if (DoorsStage.IsRaid(gm.qOwl_01)) Continue(125);
    }

    /// <summary>Leave the department: into the street, or on the mission that is due.</summary>
    void press009a011()
    {
        if (Departure is not (var minutes, var alcohol))
        {
            Leave(5, 27);
            return;
        }
        SaveBeforehand();
        Spend(minutes);
        if (gm.parAlco > 1600) gm.parAlco = alcohol;
        gm.parEnergy = Math.Max(gm.parEnergy, Enough);
        gm.parHunger = Math.Max(gm.parHunger, Enough);
        if (gm.qOwl_01 == DoorsStage.PalermoRaid && gm.parHealth < 50) gm.parHealth = 51;
        Go(SceneTable.Mission);
    }
}
