namespace Brackenloft.Scenes;

/// <summary>Gostinyi Dvor: under its arcades a restaurant without guests and a bank, behind them Apraksin market.</summary>
public sealed partial class Gostinka(Game game) : SceneFrame(game, SceneNumber.Gostinka, "gostinka")
{
    protected override StandUp Fall => new("ansstand", 53, Collapse: 85, Blackout: 86) { BlurredUpTo = 2000 };

    protected override string NameOf(int button) => $"ans{button}";

    protected override int CaptionOf(int button) => button - 156;

    protected override void FirstPage()
    {
        Place("gostinka", isOutside: true);
        Menu(press157, press162, press158, press159, press160, press161, press163);
    }

    /// <summary>Walk to Sennaya square.</summary>
    void press157() => Walk(15, SceneTable.Sennaya);

    /// <summary>Walk to the Silver Palace.</summary>
    void press162() => Walk(10, SceneTable.HotelFront);

    /// <summary>Look around the street.</summary>
    void press161() => Stay(3, 11);

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press163() => EnterMetro(closed: 89, tooPoor: 88, tooDrunk: 87);
}
