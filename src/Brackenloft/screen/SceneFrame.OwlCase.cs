namespace Brackenloft;

// What the owl case has left lying about the city.
public abstract partial class SceneFrame
{
    protected bool IsOwlCaseOpen => gm.qOwlStart && !gm.qOwlFinish;

    /// <summary>The pictures of the places where the case is talked about.</summary>
    protected virtual string[] PlacesOfTheCase => [];

    /// <summary>The case has been started over in the journal: whoever stands in the middle of it is led back into the street.</summary>
    public virtual void LeaveOwlCase()
    {
        if (PlacesOfTheCase.Contains(game.Screen.Place.Split(':')[0])) Return();
    }

    /// <summary>Finds one of Vince's letters. While the case is not open nobody knows what it is, and it stays where it lies.</summary>
    /// <returns>Whether it has been found just now.</returns>
    protected bool FindLetter(ref bool letter)
    {
        if (!IsOwlCaseOpen || letter) return false;
        return letter = true;
    }
}
