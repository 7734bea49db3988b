namespace Brackenloft;

// What the owl case has left lying about the city.
public abstract partial class SceneFrame
{
    protected bool IsOwlCaseOpen => gm.qOwlStart && !gm.qOwlFinish;

    /// <summary>Whether the page as it stands is all about the case.</summary>
    protected virtual bool IsOwlCasePage => false;

    /// <summary>What the case adds to other pages.</summary>
    protected virtual Action[] OwlCaseChoices => [];

    /// <summary>The case has been started over in the journal: none of its old choices may be pressed in the new one. All else goes on.</summary>
    public virtual void LeaveOwlCase()
    {
        foreach (var choice in OwlCaseChoices) Remove(choice);
        if (!IsOwlCasePage) return;
        BreakOff();
        Return();
    }

    /// <summary>Finds one of Vince's letters. While the case is not open nobody knows what it is, and it stays where it lies.</summary>
    /// <returns>Whether it has been found just now.</returns>
    protected bool FindLetter(ref bool letter)
    {
        if (!IsOwlCaseOpen || letter) return false;
        return letter = true;
    }
}
