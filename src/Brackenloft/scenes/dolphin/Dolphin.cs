using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

/// <summary>
/// The Dolphin hotel. Whoever has no job there is interviewed in its lobby; the manager works in the office and walks the house.
/// While the scene is up, every minute is also one of the hotel's.
/// </summary>
public sealed partial class Dolphin(Game game) : SceneFrame(game, SceneNumber.Dolphin, "dolphin")
{
    /// <summary>The hotel while the manager is in it.</summary>
    HotelModel? house;
    HotelTime time = null!;
    Report report = null!;

    /// <summary>For everything that only a manager can do.</summary>
    HotelModel hotel => house!;

    ServiceLines serv => new(game.Texts(TextsOf, "service"));

    protected override void Open(bool isArrival)
    {
        if (gm.dolphinwork) ReadHotel();
        FirstPage();
    }

    /// <summary>The hotel has gone on alone since the manager was last here.</summary>
    void ReadHotel()
    {
        if (HotelPacker.loadGame(gm, game.Dice, out var damage) is { } model)
        {
            TakeOver(model);
            time.CatchUp();
            return;
        }
        game.Log("The hotel can't be read: " + damage, LogLevel.Error);
        game.Tell(Message.DamagedHotel);
    }

    protected override void FirstPage()
    {
        if (house == null) OfferInterview();
        else if (AreInspectorsWaiting) OfferInspection();
        else ShowOffice();
    }

    /// <summary>From now on the player manages this hotel.</summary>
    void TakeOver(HotelModel model)
    {
        house = model;
        time = new HotelTime(model, Spend, autosave: game.SaveSoon, dismissed: fuckoffDolphin);
        report = new Report(model, game.Screen, texts, serv, StaffNames, gm.language, InTurn, wage, repair_options);
    }

    StaffNames StaffNames => new(list => game.Texts(TextsOf, list), gm.language);

    protected override void Pass(int minutes)
    {
        base.Pass(minutes);
        if (house != null) time.Live(minutes);
    }

    public override bool HoldsLiveState => house != null;

    public override void StoreLiveState()
    {
        if (gm.dolphinwork) house?.saveToGM();
    }

    /// <summary>
    /// The owner's last word goes before whatever the manager was doing. A handler goes on to its end, so those that pay or take
    /// money ask <see cref="HotelTime.Spend"/> first whether there still is a manager.
    /// </summary>
    public override void Refresh()
    {
        if (house != null && time.IsOver && !game.Screen.Choices.Contains(farewell)) ShowTheDoor();
    }

    // ---- Texts

    // Headings, as lines of the texts
    const int InLobby = 410, InAccounting = 411, AtReception = 412, InRestaurant = 413, InLounge = 415, InCafe = 416, AtBar = 417, OnFloor2 = 418,
        InBasement = 421, InHousekeeping = 422, InBoilerRoom = 423, InEnergyCentre = 424, InStaffArea = 425, InSpa = 426, InRoom = 427, InLift = 428;

    // Without guests; without power or people; in working departments, each ten lines below its heading; once the guest has to check out
    const int QuietLounge = 337, QuietSpa = 338, FloorWithoutRooms = 339, QuietLobby = 429, QuietFloor = 430, OutOfUse = 431, FromHeadingToDepartment = 10, CheckOut = 437;

    // No plain room is free, as the register and as Varvara tell it; what Roza misses, aloud and in the report
    const int NoRoom = 438, NoRoomSaysVarvara = 439, MissingThings = 440, MissingInReport = 441;

    /// <summary>The interview's pages have up to seven lines.</summary>
    static readonly int[] LinesOfInterview = [7, 5, 2, 1, 1, 2, 1, 2, 2, 2, 1, 2, 2];

    protected override void Compose()
    {
        const int interview = 362;
        for (var entry = 1; entry < interview; entry++) Write(entry, texts.Line(entry));
        var (page, line) = (interview, interview);
        foreach (var length in LinesOfInterview)
        {
            Write(page++, string.Join('\n', Enumerable.Range(line, length).Select(texts.Line)));
            line += length;
        }
        for (; page <= 390; page++) Write(page, texts.Line(line++));
        for (var entry = QuietLobby; entry <= MissingInReport; entry++) Write(entry, texts.Line(entry));

        // Some numbers have no text
        void Write(int entry, string text)
        {
            if (text != "") texts[entry] = text;
        }
    }

    string HeadingOf(int place, string door = "") => $"<h>{house?.Star}{Words.Join(texts.Line(place), door)}</h>";

    /// <summary>What one finds somewhere in the house.</summary>
    void Tell(int place, int entry, string door = "") => ShowAlone($"{HeadingOf(place, door)}\n{InTurn(texts[entry])}");

    /// <summary>Shows a text that is no report.</summary>
    void ShowAlone(string text)
    {
        (game.Screen.IsReport, game.Screen.Table) = (false, null);
        game.Screen.Text = text;
    }

    // ---- Body

    protected override StandUp Fall => new("stand", 1, Collapse: 276, Blackout: 277);

    /// <summary>Nobody robs a manager in the hotel. He gets up in his office, wherever he fell.</summary>
    protected override Bed FindBed(int minutesNeeded) => new(null, () =>
    {
        ShowAlone("");
        Portrait("empty");
        OfferStandUp(Fall);
    });

    /// <summary>Here the police are not called. The manager sleeps it off.</summary>
    protected override void Arrest(Spree spree) => BlackOut(hours: 8, alcoholAfter: 1_000);

    protected override void BlackOut(Spree spree) => BlackOut(hours: 4, alcoholAfter: 1_000);

    protected override void pressstand() => FirstPage();

    /// <summary>The last line of whatever is done on foot.</summary>
    void ChecksOnFoot()
    {
        alcocheck();
        energycheck();
    }
}
