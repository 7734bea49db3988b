namespace Brackenloft.Scenes;

/// <summary>The police cell and the hospital: one is brought here, kept alive, and let out by one door.</summary>
public abstract class Custody(Game game, int number, string place) : SceneFrame(game, number, place)
{
    const int LeastNeed = 180;

    protected override StandUp? Fall => null;

    /// <summary>What it costs to be brought here.</summary>
    protected abstract void Admit();

    /// <summary>The pages behind which nothing is taken or given a second time. Saved games know them by their methods' names.</summary>
    protected abstract Action[] Pages { get; }

    protected override void Open(bool isArrival)
    {
        FirstPage();
        if (isArrival)
        {
            gm.shortdescription = null;
            Admit();
        }
        else Array.Find(Pages, page => page.Method.Name == gm.shortdescription)?.Invoke();
    }

    /// <summary>Turns to one of the <see cref="Pages"/>, on which a game saved from now on will open.</summary>
    protected void TurnTo(Action page)
    {
        gm.shortdescription = page.Method.Name;
        page();
    }

    /// <summary>Nobody starves in custody, and nobody is taken away from it.</summary>
    protected override void life(int minutes)
    {
        gm.Feel(energy: -minutes, hunger: -minutes, alcohol: -minutes);
        gm.parEnergy = Math.Max(gm.parEnergy, LeastNeed);
        gm.parHunger = Math.Max(gm.parHunger, LeastNeed);
    }
}
