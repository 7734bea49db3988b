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

    /// <summary>The metro's captions hold the way up first, then the thirteen stations. Other places are named as in their own headings.</summary>
    string[] PlaceNames()
    {
        var captions = game.Texts("metro", "captions");
        string Heading(string place, int line) => game.Texts(place, "text").Line(line);
        return [.. Enumerable.Range(2, 13).Select(captions.Line), Heading("nevsky", 591), Heading("hostel", 112), Heading("hotelfront", 139)];
    }

    int? Here() => game.State.scene switch
    {
        SceneNumber.Metro => game.State.station,
        >= SceneNumber.FirstMetroStreet and <= SceneNumber.LastMetroStreet => game.State.scene - SceneNumber.FirstMetroStreet + 1,
        SceneNumber.Nevsky => 14,
        SceneNumber.Hostel => 15,
        SceneNumber.HotelFront or SceneNumber.BarShift => 16,
        _ => null,
    };
}
