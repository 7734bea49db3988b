using Brackenloft.Scenes.Opening;

namespace Brackenloft.Scenes;

/// <summary>The parts of the city that can be entered.</summary>
public static class SceneIndex
{
    static readonly Dictionary<string, Func<Game, SceneFrame>> Built = new()
    {
        [SceneTable.Station] = game => new Station(game),
        [SceneTable.Nevsky] = game => new Nevsky(game),
        [SceneTable.Hostel] = game => new Hostel(game),
        [SceneTable.HotelFront] = game => new HotelFront(game),
        [SceneTable.Hospital] = game => new Hospital(game),
        [SceneTable.Police] = game => new PoliceCell(game),
        [SceneTable.Metro] = game => new Metro(game),
    };

    public static bool IsBuilt(string asset) => Built.ContainsKey(asset);

    /// <summary>A part that is closed leads around to Nevsky prospect.</summary>
    public static SceneFrame Create(string asset, Game game)
    {
        if (IsBuilt(asset)) return Built[asset](game);
        game.TellOnArrival(Message.ClosedExit);
        return Built[SceneTable.Nevsky](game);
    }
}
