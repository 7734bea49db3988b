/*
 * Builds pages of the hotel's office from made-up text tables and compares them with the expected
 * lines, so that an expected string shows which numbered line was chosen and not how it is worded.
 * Report reads the model and writes to the shared Screen: running text goes to its Text, lists to
 * its Table. Tests of running text take the return value of Body, while tests of lists call Body
 * or Report and then look at the table it has left. The model therefore has to be arranged before
 * the page is asked for.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>Pages of the office as their lines are put together: s7 is a service line, t7 a text, M7 the seventh man.</summary>
public sealed class ReportTests
{
    readonly HotelModel hotel = new(new gameMaster(), new TestDice());
    readonly Screen screen = new();

    /// <summary>
    /// Makes 700 entries that consist of the name and a running number, beginning at from.
    /// </summary>
    static TextTable Lines(string name, int from) => new([.. Enumerable.Range(from, 700).Select(n => name + n)]);

    Report Report(Action<int>? wage = null, Action<Facility>? repair = null)
    {
        var texts = Lines("t", 1);
        // The list of texts begins with t1, so the entries are written again by index. After this
        // texts[250] reads t250, and an expected body can name a text by its own number.
        for (var entry = 1; entry <= 441; entry++) texts[entry] = "t" + entry;
        // A table of names is called by the first letter of its list, in capitals. Lists with the
        // same initial therefore look alike, which is why a person reads M0 M0. The function for
        // inTurn hands the line back unchanged, and a callback that a test leaves out does
        // nothing.
        return new(hotel, screen, texts, new ServiceLines(Lines("s", 0)), new StaffNames(list => Lines(list[..1].ToUpperInvariant(), 0), 2), 2,
            inTurn: line => line, wage ?? (_ => { }), repair ?? (_ => { }));
    }

    /// <summary>
    /// Gives the page without its head: what follows the last s60 line, or the whole text if there
    /// is none. Line breaks become " / " so that a page fits into one string.
    /// </summary>
    string Body(string page)
    {
        screen.Text = "";
        Report().information_1(Block.Body, page);
        // The first page always has its head
        return screen.Text.Split("s60\n")[^1].Trim('\n').Replace("\n", " / ");
    }

    /// <summary>
    /// Page name, what is done to a fresh hotel, and the body expected then. The arrangement is
    /// stored as a delegate because these rows are static and the hotel belongs to the test
    /// instance. The same state may stand under two pages: fo and management_fo tell it in a
    /// different order, special and special_ads alike.
    /// </summary>
    public static TheoryData<string, Action<HotelModel>, string> Pages => new()
    {
        { "a", _ => { }, "<good>s438: 0 ₽</good>  |  <bad>s439: 0 ₽</bad> / s2 0 s3 / s1 s147 (700) / s4 s160 (500) / t250 s507" },
        {
            "a", h =>
            {
                (h.hk.status, h.hk.outsource, h.fb.status, h.lobby.status, h.staffarea.cantine) = (2, 0, 2, 2, 1);
                (h.hotelroom[3].floor, h.dolphin.vovanMood) = (2, 30);
            },
            // An idle restaurant without kitchen and tables is none
            "<bad>s406</bad> / <bad>s408</bad> / <bad>s414</bad> / s6 / <good>s438: 0 ₽</good>  |  <bad>s439: 0 ₽</bad>"
            + " / s2 0 s3 / s1 s147 (700) / s4 s160 (500) / t250 s511 / <bad>s420 s421 203 s422</bad>"
        },
        {
            "a", h => h.finance.inventoryThisMonth = 607_000,
            "<good>s438: 0 ₽</good>  |  <bad>s439: 0 ₽</bad> / <warn>t441 607,000 ₽</warn> / s2 0 s3 / s1 s147 (700) / s4 s160 (500) / t250 s507"
        },
        { "b", h => h.dolphin.floor_3_freeSquare = 45, "s11 150/150 s52 / s12 45/150 s52 / s13 150/150 s52" },
        { "b0", h => h.hk.status = h.spa.status = 2, "s42 / s46" },
        {
            "b3", h =>
            {
                // Slot 16 is told as room 301. The 1,500 minutes of building are one day and one
                // hour, hence s384 1 and s385 1. In the closing counts category 1 is s64 and
                // category 2 is s65.
                var (old, work) = (h.hotelroom[16], h.hotelroom[17]);
                (old.floor, old.category, old.status, old.health) = (3, 2, RoomStatus.Ready, 30_000);
                (work.floor, work.category, work.status, work.construction) = (3, 1, RoomStatus.Building, 1_500);
            },
            "s12 150/150 s52 / s69 301 s65 • s70 <warn>s75</warn> / s64: s30 s384 1 | s385 1 / s9 2 / s64 – 1 / s65 – 1 / s47 / s48"
        },
        { "fo", h => (h.fo.fomOffice, h.fo.bookOffice, h.fo.bookOfficeConstruction) = (1, 1, 60), "s82 / s85 0 / s86 / s87 s15 / s90 s93 / s88: s30 s384 0 | s385 1" },
        { "fo", Promote, "s82 / s85 0 / s87 M0 M0 | s182 (3) / s90 s93" },
        { "management_fo", Promote, "s82 / s87 M0 M0 | s182 (3) / s85 0 / s90 s93" },
        {
            "management_fb", h =>
            {
                (h.fb.kitchen, h.fb.kitchenHealth, h.fb.cooks, h.fb.restLevel, h.fb.restHealth, h.fb.restPlaces) = (2, 1_600_000, 1, 1, 0, 15);
                // The cook stands in the staff list as well as in the count of cooks set above.
                // Level 4 comes out as s243 (4), where the payroll test has s242 (3) for a cook of
                // level 3.
                GrandHotel.Employ(h, Duty.Cook, level: 4);
            },
            "s14 s17 / s97: s110 • s70 s33 / s98 1 / \u2003M0 M0 | s243 (4) / s100: s564 / s101: s113 • s70 <bad>s37</bad> / s102 15"
            + " / s105 0 / s106 0 / s107 0 / s108 s93"
        },
        { "staff", h => (h.staffarea.lockers, h.staffarea.healthLockers, h.staffarea.staffRoomConstruction) = (1, 320_000, 1), "s53 • s21 <warn>s35</warn> / s55: s30 s384 0 | s385 0" },
        { "hk", h => (h.hk.status, h.hk.household, h.hk.healthHousehold, h.hk.outsource) = (1, 1, 105_000, 3), "s14 s16 / s24 s27 / s18 • s21 s33 / s22 0 / s7 0 / s8 0 / s9 0 / s10 0" },
        { "engineer", h => h.engineering.equipment = 2, "s131 / s132 / s134 s15 / s138 0" },
        { "management_sec", h => (h.security.equipment, h.security.equipmentHealth, h.security.chop, h.security.control) = (1, 1, 2, 1), "s123 • s21 <warn>s36</warn> / s126 s128 / s512 / s130 0" },
        { "management_fin_en", h => h.finance.budgetENnextmonth = 0, "s490: s495 / s498: s492" },
        { "special", h => (h.misc.budgetAds, h.misc.budgetAdsNextmonth) = (2, 1), "s491: s495 / s498: s494" },
        { "special_ads", h => (h.misc.budgetAds, h.misc.budgetAdsNextmonth) = (2, 1), "s491: s495 / s498: s494" },
        { "vovan", h => h.dolphin.vovanDebt = 12_000, "t250 s507 / t251 33 % / t252 0 ₽ / t253 12,000 ₽" },
        { "management", _ => { }, "" },
    };

    /// <summary>To a post for which there is no room yet.</summary>
    static void Promote(HotelModel hotel)
    {
        // The person and the mark fo.fom are set side by side, while fomOffice stays as it was.
        // That is the difference from the first fo row, which has the office and nobody in the
        // post.
        GrandHotel.Employ(hotel, Duty.Fom, level: 3);
        hotel.fo.fom = 1;
    }

    [Theory]
    [MemberData(nameof(Pages))]
    public void A_page_tells_the_state_of_the_house(string page, Action<HotelModel> arrange, string body)
    {
        arrange(hotel);
        Assert.Equal(body, Body(page));
    }

    [Fact]
    public void The_payroll_shows_who_is_leaving_and_who_is_underpaid()
    {
        // The cook is moved to slot 7 and an empty Staff put into slot 0. The payroll skips the
        // empty slot and numbers its rows without gaps, so the cook is number 2 on the page but
        // still slot 7 in the model.
        var (cook, maid) = (GrandHotel.Employ(hotel, Duty.Cook, level: 3), GrandHotel.Employ(hotel, Duty.Maid, level: 0));
        (hotel.hotelstaff[0], hotel.hotelstaff[7]) = (new Staff(), cook);
        // One rouble below the 48,000 that Employ has given is enough for the mark behind the
        // wage.
        cook.salary--;
        maid.leaveTime = Staff.Notice;
        // No slot has this number, so a press that reports nothing would fail the last assertion.
        var opened = -1;
        Report(wage: slot => opened = slot).information_1(Block.Whole, "management_hr");

        Assert.Equal(["1. M0 M0\n<bad>s575</bad>", "s274", "s275 (0)", "100 %", "20,700 ₽"], screen.Table!.Rows[0].Cells);
        Assert.Equal(["2. M0 M0", "s238", "s242 (3)", "100 %", "47,999 ₽<bad>▼</bad>"], screen.Table.Rows[1].Cells);
        // The press has to hand over the slot in hotelstaff, 7, and not the row on the page.
        screen.Table.Rows[1].Press!.Press();
        Assert.Equal(7, opened);
    }

    [Fact]
    public void The_guests_are_listed_by_room()
    {
        var rooms = hotel.hotelroom;
        // Slot 0 is left out: slots 1 to 4 are the rooms 201 to 204. All four start alike, and
        // then each gets a state of its own.
        foreach (var room in rooms.Skip(1).Take(4)) (room.floor, room.category, room.health) = (2, 1, 50_000);
        (rooms[1].status, rooms[1].guests) = (RoomStatus.Occupied, 5);
        (rooms[2].status, rooms[2].construction) = (RoomStatus.Repair, 1_500);
        (rooms[3].status, rooms[3].guests) = (RoomStatus.PlayerRoom, Room.Player);
        (rooms[4].status, rooms[4].health) = (RoomStatus.Ready, 0);
        // The 5 in the guests field of room 1 is an index into this array. The ratings are in
        // thousandths and lose their fraction as percentages: 999 shows as 99 % and 5 as 0 %.
        var guest = hotel.hotelguests[5];
        (guest.country, guest.rich, guest.pretentious, guest.days) = (9, 5, 1, 3);
        (guest.rateService, guest.rateComfort, guest.rateClean, guest.ratePrice, guest.rateQuality) = (1_000, 999, 5, 0, 420);
        // Called for the table it leaves on the screen; the text is not looked at.
        Body("management_fo");

        // Empty cells are dropped, so a room without a guest shrinks to its number and one remark.
        string[] rows = [.. screen.Table!.Rows.Select(row => string.Join("; ", row.Cells.Where(cell => cell != "")))];
        Assert.Equal([
            "201; s504 3 s505; s475; s461; s462; 100 %; 99 %; 0 %; 0 %; 42 %",
            "202; s506; <warn>s384 1\ns385 1</warn>",
            "203; s503",
            "204; <bad>s502</bad>",
        ], rows);
    }

    [Fact]
    public void Meters_and_books_show_what_is_closed()
    {
        (hotel.boiler.cRM.DayPrev, hotel.boiler.cFO.DayPrev, hotel.boiler.hSPA.MonthPrev) = (999, 999, 5_000_000);
        Body("boil");
        // The first row is the sum, and it is formed before the division by 1,000. Two meters at
        // 999 make 1,998 and show as 1; divided one by one they would show as 0.
        Assert.Equal("<b>s405</b> <b>1 s426</b> <b>0 s426</b> <b>0 s426</b> <b>0 s426</b> <b>0 s426</b> <b>5,000 s426</b>", string.Join(" ", screen.Table!.Rows[0].Cells));

        // The workshop's power is billed, but not part of the sum
        (hotel.energy.eEN.WeekPrev, hotel.energy.eCON.WeekPrev) = (7_000, 2_000);
        Body("energy");
        // The top row has the 2,000 of eCON alone, and the 7,000 of eEN stands in the last row.
        Assert.Equal(("<b>2 s444</b>", "7 s444", 12), (screen.Table!.Rows[0].Cells[2], screen.Table.Rows[^1].Cells[2], screen.Table.Rows.Count));

        (hotel.finance.inLa.DayPrev, hotel.finance.outsourceLA.DayPrev) = (1_500, 700);
        Body("management_fin");
        Assert.Equal(["s402", "1,500 ₽", "700 ₽"], screen.Table!.Rows[5].Cells.Take(3));
        Assert.Equal(26, screen.Table.Rows.Count);
    }

    /// <summary>
    /// A month has 30 days and a year 12 months, and spare minutes are dropped. So 43,199 is one
    /// minute short of a month: 29 days and 23 hours. 600,000 less a year of 518,400 and a month of
    /// 43,200 leaves 38,400 minutes, which are 26 days and 16 hours.
    /// </summary>
    [Theory]
    [InlineData(0, "s384 0 | s385 0")]
    [InlineData(43_199, "s384 29 | s385 23")]
    [InlineData(518_400, "s382 1 | s383 0 | s384 0 | s385 0")]
    [InlineData(600_000, "s382 1 | s383 1 | s384 26 | s385 16")]
    public void Time_is_told_in_years_months_days_and_hours(int minutes, string text) =>
        Assert.Equal(text, Report().HotelWords.time_converter(minutes));
}
