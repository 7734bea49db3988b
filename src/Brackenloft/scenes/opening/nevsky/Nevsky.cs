/*
 * Sets up the street and gives its buttons their pictures, captions and prices. StandInTheStreet
 * is the common way back: Open, pressstand and Leave all use it to place the picture, set the
 * street menu and add the job offer when the owl quest calls for it.
 */
namespace Brackenloft.Scenes.Opening;

/// <summary>Nevsky prospect: the street between the station, the Silver Palace and Vosstaniya square, and three doors to try.</summary>
public sealed partial class Nevsky(Game game) : SceneFrame(game, SceneNumber.Nevsky, "nevsky")
{
    protected override StandUp Fall => new("Buttonstand", 26, Collapse: 34, Blackout: 35);

    protected override (string Name, int Caption) ButtonOf(string handler)
    {
        // The table is asked first because job handlers such as owl02_press do not end in digits,
        // and int.Parse would throw on them.
        if (JobCaptions.TryGetValue(handler, out var line)) return (handler == nameof(owl01_press) ? "owlbk" : "owl", line);
        var number = int.Parse(handler[^3..]);
        // Captions follow the handler's number less 14: press026 gives Button26 with caption 12.
        // Number 37 is the exception and takes 27 instead of 23.
        return ($"Button{number}", number == 37 ? 27 : number - 14);
    }

    /// <summary>
    /// A handler without a price of its own gives 0.
    /// </summary>
    protected override int PriceOf(string handler) => handler switch
    {
        nameof(press022) => Tincture,
        nameof(press025) => Doll,
        nameof(press026) => Coffee,
        nameof(press027) => Burger,
        nameof(press028) => Lunch,
        nameof(press029) => Feast,
        nameof(press032) => BaristaBook,
        nameof(press033) => BarBook,
        _ => 0,
    };

    const int Tincture = 2000, Doll = 500, Coffee = 59, Burger = 149, Lunch = 333, Feast = 599, BaristaBook = 1200, BarBook = 1300;

    static readonly Dictionary<string, int> JobCaptions = new()
    {
        [nameof(owl01_press)] = 28,
        [nameof(owl02_press)] = 29,
        [nameof(owl03_press)] = 30,
        [nameof(owl04_press)] = 31,
        [nameof(owl05_press)] = 32,
        [nameof(owl06_press)] = 33,
        [nameof(owl07_press)] = 34,
        [nameof(owl08_press)] = 35,
        [nameof(owl09_press)] = 36,
        [nameof(work)] = 38,
        [nameof(leave_bk)] = 126,
        [nameof(final_1)] = 127,
        [nameof(final_2)] = 128,
        [nameof(final_3)] = 129,
        [nameof(final_4)] = 130,
    };

    protected override void Open(bool isArrival) => StandInTheStreet();

    void StandInTheStreet()
    {
        ShowStreet();
        StreetMenu();
        // Offered after StreetMenu, as it adds to the menu set there, and only in these two stages
        // of the quest.
        if (gm.qOwl_02 is OwlStage.ShiftsOffered or OwlStage.ShiftsWorked) Offer(owl01_press);
    }

    void StreetMenu() => Menu(press015, press016, press017, press018, press019);

    protected override void ShowStreet() => Place("nevsky", isOutside: true);

    protected override void pressstand()
    {
        StandInTheStreet();
        // Comes after the street is set up, so entry 1 is the text left on screen.
        Show(1);
    }

    void press015() => Walk(15, SceneTable.HotelFront);

    void press016() => Walk(10, SceneTable.Vosstaniya);

    /// <summary>Every venue's door back to the street.</summary>
    void Leave(int minutes)
    {
        // Time passes before the street is set up again, and Checks runs last, once the venue's
        // menu and portrait are gone.
        Spend(minutes);
        Show(1);
        StandInTheStreet();
        Portrait("empty");
        Checks();
    }
}
