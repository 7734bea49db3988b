namespace Brackenloft.Scenes;

/// <summary>Vasilievsky island: a canteen, a shop, and a flat to rent.</summary>
public sealed partial class Vasilievsky(Game game) : SceneFrame(game, SceneNumber.Vasilievsky, "vasilievsky")
{
    protected override StandUp Fall => new("pressstand", 60, Collapse: 2, Blackout: 3);

    protected override void Open(bool isArrival)
    {
        game.Adverts.Load(TelevisionAdverts);
        FirstPage();
    }

    protected override void FirstPage()
    {
        Place("vasilievsky", isOutside: true);
        Menu(press012a001, press012a002, press012a003, HasFlat ? press012a004 : null, press012a005, press012a059);
    }

    /// <summary>Walk to Primorskaya.</summary>
    void press012a001() => Walk(39, SceneTable.Primorskaya);

    /// <summary>Walk to Dvortsovaya square.</summary>
    void press012a002() => Cross(IsVasilievskyBridgeUp, 27, 5, SceneTable.Dvortsovaya, up: 4);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press012a059() => EnterMetro(closed: 123, tooPoor: 122, tooDrunk: 121);
}
