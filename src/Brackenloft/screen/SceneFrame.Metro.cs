namespace Brackenloft;

// The way down into the metro, the same in all thirteen streets that have a station.
public abstract partial class SceneFrame
{
    protected const int Fare = 60;
    const int TooDrunkForTheMetro = 900;

    /// <summary>Goes down to the trains, or shows why not: closed, too poor, too drunk. Only the last refusal takes time.</summary>
    protected void EnterMetro(int closed, int tooPoor, int tooDrunk)
    {
        var station = MetroStation.Under(gm.scene);
        if (!MetroStation.Find(station).IsOpen(gm.hour, gm.minute)) Show(closed);
        else if (!CanPay(Fare)) Show(tooPoor);
        else if (gm.parAlco >= TooDrunkForTheMetro)
        {
            Spend(3);
            Show(tooDrunk);
        }
        else
        {
            gm.station = station;
            Spend(3);
            world.payment(gm, Fare);
            Go(SceneTable.Metro);
        }
        energycheck();
        alcocheck();
    }
}
