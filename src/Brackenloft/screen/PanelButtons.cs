namespace Brackenloft;

/// <summary>The buttons under the status panel, each of which shows and hides a panel.</summary>
public sealed class PanelButtons(Game game, StatusPanel status)
{
    Screen Screen => game.Screen;

    /// <summary>Offers what the state allows at this moment: a map that was bought, no inventory behind bars.</summary>
    public void Offer()
    {
        Screen.PanelButtons.Clear();
        if (game.State.cityMap) Add("map", 1, map_press);
        if (!game.State.prison && game.State.scene != SceneNumber.Hospital) Add("inventory", 2, inventory_press);
        Add("main_menu", 3, menu_press);
    }

    void Add(string name, int line, Action press) => Screen.PanelButtons.Add(new Choice(name, status.Caption(line), press));

    void map_press()
    {
        Screen.Service = null;
        Screen.Map = Screen.Map == null ? new CityPlan(PlaceNames(), Here()) : null;
    }

    void inventory_press()
    {
        Screen.Map = null;
        if (Screen.Service == null) new ServicePanel(game).Open();
        else Screen.Service = null;
    }

    void menu_press() => new GameMenu(game).activateMenu();

    /// <summary>Places on the map that have no metro station, each with the line of its texts that is its heading.</summary>
    static readonly (int Scene, string Texts, int Heading)[] WithoutStation = [
        (SceneNumber.Nevsky, "nevsky", 591),
        (SceneNumber.Hostel, "hostel", 112),
        (SceneNumber.HotelFront, "hotelfront", 139),
    ];

    /// <summary>The metro's captions hold the way up first, then the stations.</summary>
    string[] PlaceNames()
    {
        var captions = game.Texts("metro", "captions");
        return [
            .. Enumerable.Range(2, MetroStation.Count).Select(captions.Line),
            .. WithoutStation.Select(place => game.Texts(place.Texts, "text").Line(place.Heading)),
        ];
    }

    int? Here() => game.State.scene switch
    {
        SceneNumber.Metro => game.State.station,
        >= SceneNumber.FirstMetroStreet and <= SceneNumber.LastMetroStreet => MetroStation.Under(game.State.scene),
        SceneNumber.BarShift => NumberOf(SceneNumber.HotelFront),
        var scene => NumberOf(scene),
    };

    static int? NumberOf(int scene) =>
        Array.FindIndex(WithoutStation, place => place.Scene == scene) is >= 0 and var index ? MetroStation.Count + 1 + index : null;
}
