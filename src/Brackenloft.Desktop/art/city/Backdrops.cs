using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>One place of the city: what stands above its ground line, and the ground that mirrors it.</summary>
/// <param name="AlwaysAt">The hour at which the place is always shown, whatever the clock says.</param>
/// <param name="HasRoof">The sky can be seen, but nothing falls from it here.</param>
public sealed record Backdrop(Action<Stage> Scenery, Action<Floor> Ground, double GroundLine = .255, int? AlwaysAt = null, bool HasRoof = false);

/// <summary>
/// The pictures behind the text, under the names by which scenes ask for them. A new place is a row here and a method that sets its stage.
/// Drawing takes about a tenth of a second: draw once and keep the result.
/// </summary>
public static class Backdrops
{
    static readonly Dictionary<string, Backdrop> Places = new()
    {
        // The title is printed on this sky in light letters, so it never sees full day.
        ["menu"] = new(Streets.RaisedBridge, floor => floor.Water(3), GroundLine: .64, AlwaysAt: 21),
        ["nevsky"] = new(Streets.Nevsky, Streets.NevskyRoad),
        ["silverStreet"] = new(Streets.SilverStreet, floor => floor.Wet()),
        ["vosstaniya"] = new(Squares.Vosstaniya, floor => floor.Wet()),
        ["ligovsky"] = new(Prospects.Ligovsky, Prospects.LigovskyRails),
        ["zinger"] = new(Squares.Zinger, floor => floor.Wet()),
        ["gostinka"] = new(Squares.Gostinka, floor => floor.Wet()),
        ["sennaya"] = new(Squares.Sennaya, floor => floor.Wet()),
        ["station"] = new(Halls.Station, Halls.Platform, HasRoof: true),
        ["wonders"] = new(Shops.Wonders, floor => floor.Polished(Pen.Color("#33223E"))),
        ["burger"] = new(Shops.Burger, floor => floor.Polished(Pen.Color("#8A6A50"))),
        ["alexandria"] = new(Shops.Alexandria, floor => floor.Polished(Pen.Color("#5A3E2C"))),
        ["bosun"] = new(Shops.Bosun, floor => floor.Polished(Pen.Color("#2A2430")), GroundLine: .33),
        ["joboffice"] = new(Offices.JobOffice, floor => floor.Polished(Pen.Color("#7A8A7C"))),
        ["hostel"] = new(Rooms.Hostel, floor => floor.Polished(Pen.Color("#8A5E40"))),
        ["silver"] = new(Rooms.Lobby, floor => floor.Polished(Pen.Color("#6F8490"))),
        ["cell"] = new(Rooms.Cell, floor => floor.Polished(Pen.Color("#4A5A54"))),
        ["whitelight"] = new(Rooms.WhiteLight, Rooms.WhiteFloor),
        ["ward"] = new(Rooms.Ward, floor => floor.Polished(Pen.Color("#8FAFA2"))),

        ["mall"] = new(Malls.Mall, floor => floor.Polished(Pen.Color("#C79C96"))),
        ["shelter"] = new(Refuges.Shelter, floor => floor.Polished(Pen.Color("#55606C"), .6)),
        ["sobor"] = new(Refuges.Sobor, floor => floor.Polished(Pen.Color("#5A5468"))),
        ["poly"] = new(Clinics.Poly, floor => floor.Polished(Pen.Color("#A8925E"))),
        ["kostolom"] = new(Clinics.Kostolom, floor => floor.Polished(Pen.Color("#2A6A70"))),
        ["club"] = new(Clubs.Burrow, floor => floor.Polished(Pen.Color("#4A2880")), AlwaysAt: 23),

        ["gameclub"] = new(Attics.GameClub, floor => floor.Polished(Pen.Color("#5F5844"))),
        ["centropole"] = new(Restaurants.Centropole, floor => floor.Polished(Pen.Color("#5A2A3E"))),
        ["pub"] = new(Pubs.Pub, floor => floor.Polished(Pen.Color("#6A3A22"))),
        ["apraha"] = new(Bazaars.Apraha, floor => floor.Wet()),
        ["bank"] = new(Banks.Bank, floor => floor.Polished(Pen.Color("#8C9AA2"))),
        ["lombard"] = new(Banks.Lombard, floor => floor.Polished(Pen.Color("#4E4A2C"))),
        ["an"] = new(Offices.Agency, floor => floor.Polished(Pen.Color("#5F88A4"))),
        ["cz"] = new(Offices.JobCentre, floor => floor.Polished(Pen.Color("#7C6C88"))),
        ["banquet"] = new(Banquets.Banquet, floor => floor.Polished(Pen.Color("#3A5C48"))),
    };

    static Backdrops()
    {
        for (var i = 0; i < Metro.Stations.Length; i++) Places[$"metro{i + 1}"] = new(Metro.Stations[i].Draw, Metro.Stations[i].Ground);
    }

    public static IEnumerable<string> Keys => Places.Keys;

    /// <summary>Draws a whole place. A place without a picture of its own shows the avenue.</summary>
    public static void Draw(SKCanvas canvas, SKSizeI size, string place, int hour, bool overcast = false)
    {
        var backdrop = Find(place);
        var inks = Inks.At(backdrop.AlwaysAt ?? hour);
        double width = size.Width, height = size.Height, ground = Math.Round(height * backdrop.GroundLine);

        using var page = SKSurface.Create(new SKImageInfo(size.Width, (int)ground));
        backdrop.Scenery(new Stage(page.Canvas, width, ground, inks, overcast));
        using var above = page.Snapshot();
        canvas.DrawImage(above, 0, 0, SKSamplingOptions.Default);
        backdrop.Ground(new Floor(canvas, width, height, ground, inks, above));
        canvas.Grain(0, 0, width, height, .22);
    }

    /// <summary>Where the ground starts, as a share of the window's height.</summary>
    public static double GroundLine(string place) => Find(place).GroundLine;

    public static bool HasRoof(string place) => Find(place).HasRoof;

    static Backdrop Find(string place) => Places.TryGetValue(place, out var backdrop) ? backdrop : Places["nevsky"];
}
