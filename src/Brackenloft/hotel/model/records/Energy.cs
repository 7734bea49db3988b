/*
 * Keeps the state of the energy centre and one electricity ledger for each kind of user. The
 * constructor gathers the ledgers into Meters, and Walk hands the fields and those ledgers to a
 * SlotWalk in a fixed order.
 */
namespace Brackenloft.Hotels;

/// <summary>The energy centre, and the electricity meters of the whole house.</summary>
public sealed class Energy
{
    public int status, switchSystem, controlSystem, gasGenerator;
    public int healthSwitchSystem, healthControlSystem, healthGasGenerator;
    public int energyConstruction, switchSystemConstruction, controlSystemConstruction, gasEnergyConstruction;

    public readonly Ledger eHK = new(), eSA = new(), eBO = new(), eSPA = new(), eFO = new(), eFB = new(), eLB = new(), eSEC = new();
    // Workshop, climate of the building, rooms
    public readonly Ledger eEN = new(), eCON = new(), eRM = new();
    public int counter;

    public Ledger[] Meters { get; }

    /// <summary>
    /// These are the same ledgers as the fields, in the order Walk visits them; one left out here
    /// would be skipped by Walk.
    /// </summary>
    public Energy() => Meters = [eHK, eSA, eBO, eSPA, eFO, eFB, eLB, eSEC, eEN, eCON, eRM];

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref switchSystem).Int(ref controlSystem).Int(ref gasGenerator);
        walk.Int(ref healthSwitchSystem).Int(ref healthControlSystem).Int(ref healthGasGenerator);
        walk.Int(ref energyConstruction).Int(ref switchSystemConstruction);
        walk.Int(ref controlSystemConstruction).Int(ref gasEnergyConstruction);
        walk.ByPeriod(Meters);
        walk.Int(ref counter);
    }
}
