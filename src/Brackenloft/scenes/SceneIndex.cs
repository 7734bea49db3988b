namespace Brackenloft.Scenes;

/// <summary>The parts of the city that can be entered, and where a saved game from the others goes on.</summary>
public static class SceneIndex
{
    static readonly Dictionary<string, Func<Game, SceneFrame>> Built = new()
    {
        [SceneTable.Station] = game => new Station(game),
        [SceneTable.Nevsky] = game => new Nevsky(game),
        [SceneTable.Hostel] = game => new Hostel(game),
        [SceneTable.HotelFront] = game => new HotelFront(game),
        [SceneTable.Vosstaniya] = game => new Vosstaniya(game),
        [SceneTable.Ligovsky] = game => new Ligovsky(game),
        [SceneTable.Zinger] = game => new Zinger(game),
        [SceneTable.Gostinka] = game => new Gostinka(game),
        [SceneTable.Sennaya] = game => new Sennaya(game),
        [SceneTable.Obvodniy] = game => new Obvodniy(game),
        [SceneTable.Baltiyskaya] = game => new Baltiyskaya(game),
        [SceneTable.Dvortsovaya] = game => new Dvortsovaya(game),
        [SceneTable.Vasilievsky] = game => new Vasilievsky(game),
        [SceneTable.Primorskaya] = game => new Primorskaya(game),
        [SceneTable.Gorkovskaya] = game => new Gorkovskaya(game),
        [SceneTable.Krestovsky] = game => new Krestovsky(game),
        [SceneTable.Parnas] = game => new Parnas(game),
        [SceneTable.Dolphin] = game => new Dolphin(game),
        [SceneTable.Hospital] = game => new Hospital(game),
        [SceneTable.Police] = game => new Police(game),
        [SceneTable.BarShift] = game => new LobbyBar(game),
        [SceneTable.Metro] = game => new Metro(game),
        [SceneTable.Pizzeria] = game => new Pizzeria(game),
        [SceneTable.Mission] = Mission.Next,
        [SceneTable.Aspid] = game => new Aspid(game),
    };

    /// <summary>The scene assets that can be entered.</summary>
    public static IEnumerable<string> Assets => Built.Keys;

    /// <summary>Every scene there is, one for each mission included.</summary>
    public static IEnumerable<SceneFrame> All(Game game) => [.. Built.Values.Select(create => create(game)), .. Mission.All(game)];

    public static bool IsBuilt(string asset) => Built.ContainsKey(asset);

    /// <summary>A saved game from a part that is closed here goes on in Nevsky prospect.</summary>
    public static SceneFrame Create(string asset, Game game)
    {
        if (IsBuilt(asset)) return Built[asset](game);
        game.TellOnArrival(Message.ClosedExit);
        return Built[SceneTable.Nevsky](game);
    }
}
