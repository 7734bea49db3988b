namespace Brackenloft;

// What the owl case has left lying about the city.
public abstract partial class SceneFrame
{
    protected bool IsOwlCaseOpen => gm.qOwlStart && !gm.qOwlFinish;

    /// <summary>Whether the page as it stands belongs to the case: some of its choices would make no sense, or worse, in a new one.</summary>
    protected virtual bool IsOwlCasePage => false;

    /// <summary>The case has been started over in the journal. Whoever is busy with it stands in the street again; all else goes on.</summary>
    public virtual void LeaveOwlCase()
    {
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
