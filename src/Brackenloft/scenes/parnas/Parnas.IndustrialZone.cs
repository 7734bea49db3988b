namespace Brackenloft.Scenes;

// Behind the new houses: pipes, dogs, hangars. Whoever walks on for long enough finds the one in which people train.
public sealed partial class Parnas
{
    const int HangarFound = 1;

    static readonly Venue Gym = new(Opens: 12, Closes: 24, Out: 376);

    /// <summary>How many hours one has walked since one came in.</summary>
    int walked;

    bool KnowsHangar => gm.mma![0] != 0;

    /// <summary>Go to the industrial zone.</summary>
    void press016a003()
    {
        // A hangar once known stays known, even when its notes are missing in an old save.
        if (!gm.mmaKnowAngar || gm.mma == null) gm.mma = [gm.mmaKnowAngar ? HangarFound : 0, .. new int[SaveSchema.Lengths[nameof(gm.mma)] - 1]];
        walked = 0;
        StandInZone();
        Proceed(15, 368);
        OfferNextWalk();
        Checks();
    }

    /// <summary>The hangar is in the picture once it has been found.</summary>
    void StandInZone() => Place($"prom:{(KnowsHangar ? 1 : 0)}", isOutside: true);

    void OfferNextWalk()
    {
        if (KnowsHangar) Offer(prom_angar);
        else Offer("prom", 222 + walked, prom_walk);
        Offer(prom_back);
    }

    /// <summary>Walk on for an hour. Four of them lead to the hangar.</summary>
    void prom_walk()
    {
        Proceed(60, 369 + walked++);
        if (walked == 4)
        {
            gm.mma![0] = HangarFound;
            gm.mmaKnowAngar = true;
            StandInZone();
        }
        OfferNextWalk();
        Checks();
    }

    /// <summary>Go back to the street.</summary>
    [Button("prom", 226)]
    void prom_back()
    {
        Spend(25);
        Return(378);
    }

    // ---- The gym in the hangar

    void HangarMenu() => Menu(prom_mma, prom_back);

    /// <summary>Go to the hangar.</summary>
    [Button("prom", 227)]
    void prom_angar()
    {
        Spend(5);
        HangarMenu();
        Show(373);
        Checks();
    }

    /// <summary>Go into the gym, if anybody opens.</summary>
    [Button("prom", 228)]
    void prom_mma()
    {
        Spend(1);
        if (gm.weekday == Clock.Sunday && gm.hour >= 21)
        {
            Show(379);
            Checks();
            return;
        }
        if (gm.weekday is Clock.Monday or Clock.Sunday || !IsOpen(Gym))
        {
            Show(Gym.Out);
            return;
        }
        Place("mma");
        var isFirstVisit = gm.rel_emil < 1;
        if (isFirstVisit)
        {
            gm.rel_emil = 1;
            Spend(7);
        }
        Menu(prom_mma_train0, prom_mma_watch0, prom_mma_emil, prom_mma_exit);
        Show(isFirstVisit ? 380 : 374);
        Checks();
        if (isFirstVisit) PortraitOnFoot("emil");
    }

    /// <summary>Train for a quarter of an hour.</summary>
    [Button("prom", 231)]
    void prom_mma_train0()
    {
        SpendInGym(381);
        gm.Feel(energy: -100, hunger: -100);
        Checks();
    }

    /// <summary>Watch the others.</summary>
    [Button("prom", 232)]
    void prom_mma_watch0()
    {
        SpendInGym(382);
        Checks();
    }

    void SpendInGym(int entry)
    {
        Spend(15);
        Show(entry);
        Portrait("empty");
    }

    /// <summary>Talk to Emil.</summary>
    [Button("prom", 234)]
    void prom_mma_emil()
    {
        SpendInGym(383);
        Checks();
        PortraitOnFoot("emil");
    }

    /// <summary>Leave the gym.</summary>
    [Button("prom", 230)]
    void prom_mma_exit()
    {
        StandInZone();
        Spend(1);
        HangarMenu();
        Show(384);
        Portrait("empty");
        Checks();
    }
}
