/*
 * Writes the pages on reception, restaurant, lobby bar, workshop and security, with the tables of
 * guests and of repairs. Each page method reads its own record of the hotel and appends lines in
 * reading order through the helpers Line, Named, Crew and Works. Condition and Head go on in a
 * line already begun, so they depend on what was written just before. Counters of remaining
 * minutes are passed to Works unchecked, since a counter at zero or below yields no line.
 */
namespace Brackenloft.Hotels;

// Reception, restaurant, lobby bar, security and workshop.
public sealed partial class Report
{
    /// <summary>
    /// An office counts only when it is built and its construction counter has run out; until then
    /// its line appears under works alone.
    /// </summary>
    bool HasFomOffice => hotel.fo is { fomOffice: 1, fomOfficeConstruction: <= 0 };
    bool HasBookingOffice => hotel.fo is { bookOffice: 1, bookOfficeConstruction: <= 0 };

    void Reception()
    {
        if (hotel.fo.receptionSize is >= 1 and <= 3) Line(81 + hotel.fo.receptionSize);
    }

    /// <summary>The post and who has it, on one line.</summary>
    void Head(int label, int duty)
    {
        Line(label);
        // The blank replaces Crew's usual line break, which keeps the holder beside the title.
        Crew(duty, before: " ");
    }

    void FrontOffice()
    {
        var fo = hotel.fo;
        Reception();
        Line(85, fo.administrators);
        if (fo.administrators > 0) Crew(Duty.Admin);
        if (HasFomOffice) Line(86);
        // Whoever was promoted has the post before there is a room for it
        if (fo.fom == 1) Head(87, Duty.Fom);
        else if (HasFomOffice && fo.fom == 0) Line(87, serv[15]);
        if (HasBookingOffice)
        {
            Line(88);
            Line(89, fo.bookers);
            Crew(Duty.Booker);
        }
        Line(90, words.Price(fo.priceLevel));
        Works((86, fo.fomOfficeConstruction), (88, fo.bookOfficeConstruction));
    }

    /// <summary>
    /// Differs from FrontOffice in that bookers are listed whether or not their office is ready,
    /// works are left out, and the guest table closes the page.
    /// </summary>
    void FrontOfficeStaff()
    {
        var fo = hotel.fo;
        Reception();
        if (HasFomOffice) Line(86);
        if (fo.fom == 1) Head(87, Duty.Fom);
        Line(85, fo.administrators);
        Crew(Duty.Admin);
        if (fo.bookers > 0) Line(89, fo.bookers);
        Crew(Duty.Booker);
        Line(90, words.Price(fo.priceLevel));
        GuestTable();
    }

    /// <summary>
    /// Shares of the table's width, adding up to 1. They pair by position with the ten headings in
    /// GuestTable, so both lists must change together.
    /// </summary>
    static readonly double[] GuestColumns = [.073, .118, .114, .156, .12, .081, .093, .081, .067, .097];

    /// <summary>Every room with its guest and what he thinks of the house.</summary>
    void GuestTable()
    {
        int[] headings = [448, 499, 449, 450, 451, 452, 453, 454, 455, 456];
        // The last five columns are the ratings, hence figures from index 5. Each row needs ten
        // cells: number, state and the eight from Guest.
        Table(headings.Select((heading, i) => new Column(serv[heading], GuestColumns[i], IsFigure: i >= 5)), hotel.Rooms
            .Where(room => room.status != RoomStatus.Empty).Select(room => new Row([$"{room.number}", State(room), .. Guest(room)])));
    }

    string State(Room room)
    {
        // Comes before the status, so a room without health shows as worn out even while a guest
        // is in it.
        if (room.health <= 0) return $"<bad>{serv[502]}</bad>";
        return room.status switch
        {
            RoomStatus.Building => serv[501],
            RoomStatus.Ready => serv[500],
            RoomStatus.Occupied => Words.Join(serv[504], $"{GuestOf(room)?.days ?? 0}", serv[505]),
            RoomStatus.PlayerRoom => serv[503],
            _ => serv[506],
        };
    }

    /// <summary>Nobody for the manager's own room, and for a number that is not in the register.</summary>
    Guest? GuestOf(Room room) => hotel.hotelguests.ElementAtOrDefault(room.guests);

    /// <summary>
    /// Every branch must return eight cells, or the row no longer fits the headings.
    /// </summary>
    string[] Guest(Room room)
    {
        // A room under repair can still have its guest, but the time left is shown in his place,
        // one unit per line within the first cell.
        if (room.status == RoomStatus.Repair) return [$"<warn>{words.time_converter(room.construction).Replace(" | ", "\n")}</warn>", .. Enumerable.Repeat("", 7)];
        if (GuestOf(room) is not { } guest) return [.. Enumerable.Repeat("", 8)];
        return [
            Word(466, guest.country, 9), Word(456, guest.rich, 5), Word(461, guest.pretentious, 5),
            Percent(guest.rateService), Percent(guest.rateComfort), Percent(guest.rateClean), Percent(guest.ratePrice), Percent(guest.rateQuality),
        ];

        // The three word lists adjoin: 457 to 461, 462 to 466 and 467 to 475. Without the upper
        // bound, a wealth code of 6 would read the first word of the next list.
        string Word(int before, int code, int last) => code >= 1 && code <= last ? serv[before + code] : "";
        // Ratings are in tenths of a percent and are cut, not rounded: 879 shows as 87 %.
        static string Percent(int rating) => $"{rating / 10} %";
    }

    void Restaurant()
    {
        var fb = hotel.fb;
        Line(14, serv[fb.status == DepartmentStatus.Working ? 16 : 17]);

        Named(97, words.Contract(fb.kitchen, 109));
        if (fb.kitchen > 0)
        {
            // The second figure is the nominal health, split into five even steps: 2,000,000 gives
            // the best word, 400,001 the fourth and 400,000 the fifth. Zero or less gives the
            // sixth, for what is worn out.
            Condition(70, words.Condition(fb.kitchenHealth, 2_000_000));
            Line(98, fb.cooks);
            if (fb.cooks > 0) Crew(Duty.Cook);
            if (fb.chef == 1) Head(99, Duty.Chef);
        }

        if (fb.restLevel > 0) Named(100, words.rating_rest());
        Named(101, fb.restLevel is >= 0 and <= 3 ? serv[112 + fb.restLevel] : null);
        if (fb.restLevel > 0)
        {
            Condition(70, words.Condition(fb.restHealth, 1_000_000));
            Line(102, fb.restPlaces);
        }
        if (fb.cave == 1) Line(103);
        if (fb.roomService == 1) Line(104);
        if (fb.restLevel > 0)
        {
            Line(105, fb.waiters);
            if (fb.waiters > 0) Crew(Duty.Waiter);
            Line(106, fb.managers);
            if (fb.managers > 0) Crew(Duty.Manager);
            Line(107, fb.sommelier);
        }
        // Stands outside the test of the restaurant's level, so whoever holds this post is named
        // even without a restaurant; with nobody in it, Crew writes nothing.
        Crew(Duty.Som);
        Line(108, words.Price(fb.priceLevel));
        Works(
            (97, fb.kitchen1Construction), (97, fb.kitchen2Construction), (97, fb.kitchen3Construction),
            (78, fb.rest1Construction), (78, fb.rest2Construction), (78, fb.rest3Construction),
            (103, fb.caveConstruction), (104, fb.roomServiceConstruction));
    }

    void Lobby()
    {
        var lobby = hotel.lobby;
        (int Name, int Built, int MinutesLeft)[] venues = [
            (116, lobby.lounge, lobby.loungeConstruction), (117, lobby.cafe, lobby.cafeConstruction), (118, lobby.bar, lobby.barConstruction),
            (119, lobby.cocktailbar, lobby.cocktailbarConstruction), (120, lobby.music, lobby.musicConstruction),
        ];
        foreach (var venue in venues)
        {
            if (venue.Built == 1) Line(venue.Name);
        }
        if (lobby.cafe == 1)
        {
            Line(121, lobby.bartenders);
            Crew(Duty.Bartender);
            Line(122, lobby.priceLevel);
        }
        // Runs over all venues, built or not, since a venue under construction may not yet count
        // as built.
        foreach (var venue in venues) Work(venue.Name, venue.MinutesLeft);
        // The counter comes with the café
        if (lobby.cafe == 0) return;
        Line(79);
        Condition(70, words.Condition(lobby.barHealth, 1_000_000));
    }

    void Engineering()
    {
        var engineering = hotel.engineering;
        // Levels build on each other, so each one reached has a line: level 2 writes 131 and 132.
        for (var level = 1; level <= engineering.equipment; level++) Line(130 + level);
        MaintenanceContract();
        Line(138, engineering.engineers);
        if (engineering.engineers > 0) Crew(Duty.Engineer);
        Works((131, engineering.equipmentConstruction1), (132, engineering.equipmentConstruction2), (133, engineering.equipmentConstruction3));
    }

    /// <summary>Everything that wears, with its condition and the days that it will last; a row leads to its repair.</summary>
    void RepairList()
    {
        var repairs = new Repairs(hotel);
        // Table copies the rows at once, so names and figures are worked out now, while
        // repair_options runs only when a row's choice is invoked, with that row's facility.
        Table([new(serv[586], .5), new(serv[587], .25, IsFigure: true), new(serv[588], .25, IsFigure: true)], repairs.List().Select(facility =>
        {
            var name = RepairNames.InList(hotel, facility, serv);
            var days = Words.Join($"{repairs.DaysLeft(facility)}", serv[96]);
            return new Row([name, $"{repairs.Percent(facility)} %", days], new Choice("row", name, () => repair_options(facility)));
        }));
    }

    void MaintenanceContract() => Line(134, words.Contract(hotel.engineering.outsource, 135));

    void Security(bool withControl)
    {
        var security = hotel.security;
        for (var level = 1; level <= security.equipment; level++) Line(122 + level);
        // All levels share one health figure, which ends up on the line of the highest level
        // because the loop wrote that last.
        if (security.equipment != 0) Condition(21, words.Condition(security.equipmentHealth, 1_000_000));
        Line(126, words.Contract(security.chop, 127));
        if (withControl && security.control is >= 1 and <= 3) Line(511 + security.control);
        Line(130, security.officers);
        Works((123, security.equipmentConstruction1), (124, security.equipmentConstruction2), (125, security.equipmentConstruction3));
    }
}
