/*
 * Holds the spa's state, with a construction counter for the whole and for each of its four
 * facilities and a health figure per facility; Walk passes them by reference, construction before
 * health, in a fixed order.
 */
namespace Brackenloft.Hotels;

/// <summary>The spa in the basement.</summary>
public sealed class Spa
{
    public int status, massageroom, sauna, gym, pool;
    public int spaConstruction, massageroomConstruction, saunaConstruction, gymConstruction, poolConstruction;
    public int massageHealth, saunaHealth, gymHealth, poolHealth;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref status).Int(ref massageroom).Int(ref sauna).Int(ref gym).Int(ref pool);
        walk.Int(ref spaConstruction).Int(ref massageroomConstruction).Int(ref saunaConstruction).Int(ref gymConstruction);
        walk.Int(ref poolConstruction);
        walk.Int(ref massageHealth).Int(ref saunaHealth).Int(ref gymHealth).Int(ref poolHealth);
    }
}
