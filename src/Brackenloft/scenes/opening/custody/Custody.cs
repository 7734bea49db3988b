namespace Brackenloft.Scenes.Opening;

/// <summary>The police cell and the hospital: one is brought here, kept alive, and let out by one door.</summary>
public abstract class Custody(Game game, int number, string folder) : SceneFrame(game, number, folder)
{
    const int LeastNeed = 180;

    protected override bool HasOneExit => true;

    /// <summary>Nobody starves in custody, and nobody is taken away from it.</summary>
    protected override void life(int minutes)
    {
        gm.parEnergy -= minutes;
        gm.parHunger -= minutes;
        gm.parAlco -= minutes;
        gm.parEnergy = Math.Max(gm.parEnergy, LeastNeed);
        gm.parHunger = Math.Max(gm.parHunger, LeastNeed);
    }
}
