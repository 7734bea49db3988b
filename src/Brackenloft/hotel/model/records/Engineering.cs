namespace Brackenloft.Hotels;

/// <summary>Upkeep of the house: a contract with a firm, or an engineer with a workshop.</summary>
public sealed class Engineering
{
    public int outsource, engineers, engLvl, engMtv, equipment;
    public int equipmentConstruction1, equipmentConstruction2, equipmentConstruction3;
    // Condition lost in a day under an ordinary contract
    public int kpd;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref outsource).Int(ref engineers).Int(ref engLvl).Int(ref engMtv).Int(ref equipment);
        walk.Int(ref equipmentConstruction1).Int(ref equipmentConstruction2).Int(ref equipmentConstruction3);
        walk.Int(ref kpd);
    }
}
