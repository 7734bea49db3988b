namespace Brackenloft.Scenes;

/// <summary>The corner by Zinger's house: a private clinic below, a game club under the roof, the cathedral across the street.</summary>
public sealed partial class Zinger(Game game) : SceneFrame(game, SceneNumber.Zinger, "zinger")
{
    protected override StandUp Fall => new("ansstand", 43, Collapse: 49, Blackout: 50) { BlurredUpTo = 1899 };

    protected override string NameOf(int button) => $"ans{button}";

    protected override int CaptionOf(int button) => button - (button < 140 ? 115 : 114);

    protected override void FirstPage()
    {
        Place("zinger", isOutside: true);
        Menu(press132, press136, press133, press134, press135, press157);
    }

    /// <summary>Walk to Dvortsovaya square.</summary>
    void press132() => Walk(15, SceneTable.Dvortsovaya);

    /// <summary>Walk to the Silver Palace.</summary>
    void press136() => Walk(7, SceneTable.HotelFront);

    /// <summary>Go down to the metro.</summary>
    [Button("ans157", 44, Price = Fare)]
    void press157() => EnterMetro(closed: 53, tooPoor: 52, tooDrunk: 51);
}
