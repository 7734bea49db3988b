namespace Brackenloft;

// What the owl case has left lying about the city.
public abstract partial class SceneFrame
{
    protected bool IsOwlCaseOpen => gm.qOwlStart && !gm.qOwlFinish;

    /// <summary>The case has been started over in the journal. Its talks are all over the city, so whoever is out there stands in the street again.</summary>
    public virtual void LeaveOwlCase()
    {
        if (number is < SceneNumber.Nevsky or > SceneNumber.Parnas || IsOnTheFloor) return;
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
