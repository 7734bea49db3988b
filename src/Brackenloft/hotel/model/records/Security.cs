namespace Brackenloft.Hotels;

/// <summary>Watching guests and staff. chop is the level of the contract with a security firm.</summary>
public sealed class Security
{
    public int control, equipment, chop, officers, secLvl, secMtv;
    public int equipmentConstruction1, equipmentConstruction2, equipmentConstruction3, equipmentHealth;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref control).Int(ref equipment).Int(ref chop).Int(ref officers).Int(ref secLvl).Int(ref secMtv);
        walk.Int(ref equipmentConstruction1).Int(ref equipmentConstruction2).Int(ref equipmentConstruction3);
        walk.Int(ref equipmentHealth);
    }
}
