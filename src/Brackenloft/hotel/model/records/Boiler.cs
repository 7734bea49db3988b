namespace Brackenloft.Hotels;

/// <summary>The boiler room with its one kettle, and the water meters of the whole house.</summary>
public sealed class Boiler
{
    public int status, electricKettle, dieselKettle, gasKettle, health;
    public int boilerConstruction, electricKettleConstruction, dieselKettleConstruction, gasKettleConstruction;

    // Hot water bought from the city
    public readonly Ledger hHK = new(), hSA = new(), hSPA = new(), hFO = new(), hFB = new(), hLB = new(), hSEC = new(), hRM = new();
    // Cold water; cBO is what the hotel's own kettle heats
    public readonly Ledger cHK = new(), cSA = new(), cSPA = new(), cFO = new(), cFB = new(), cLB = new(), cSEC = new(), cRM = new();
    public readonly Ledger cBO = new();
    public int counter;

    public Ledger[] HotMeters { get; }
    public Ledger[] ColdMeters { get; }

    public Boiler()
    {
        HotMeters = [hHK, hSA, hSPA, hFO, hFB, hLB, hSEC, hRM];
        ColdMeters = [cHK, cSA, cSPA, cFO, cFB, cLB, cSEC, cRM, cBO];
    }

    /// <summary>The hotel heats its own water. A kettle worn below zero still does; one at exactly zero does not.</summary>
    public bool HeatsWater => (electricKettle | dieselKettle | gasKettle) != 0 && health != 0;

    /// <summary>Books hot water where it comes from: the own kettle, or the city by way of the department's meter.</summary>
    public void UseHot(Ledger cityMeter, int amount) => (HeatsWater ? cBO : cityMeter).Add(amount);

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref electricKettle).Int(ref dieselKettle).Int(ref gasKettle).Int(ref health);
        walk.Int(ref boilerConstruction).Int(ref electricKettleConstruction);
        walk.Int(ref dieselKettleConstruction).Int(ref gasKettleConstruction);
        walk.ByPeriod([.. HotMeters, .. ColdMeters]);
        walk.Int(ref counter);
    }
}
