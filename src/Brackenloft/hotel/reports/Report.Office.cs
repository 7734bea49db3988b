/*
 * Writes what stands below the headline on the office's first page and on the pages for the
 * owner's share, the manager's pay, advertising, budgets and finances. The page table holds these
 * methods, and information_1 runs the chosen one, normally after a header that has started the
 * screen text afresh. Each then adds its lines from top to bottom, so the order of calls is the
 * order on the screen. Figures are read from the hotel while the page is being written. Wording
 * comes from two separately numbered sources, texts and serv, so an entry number is only good for
 * its own source.
 */
namespace Brackenloft.Hotels;

// The manager's first page, and what he decides himself.
public sealed partial class Report
{
    const int OwnersName = 250, WhereRepairsAre = 6, MissingThisMonth = 441;

    /// <summary>What is wrong comes first, then yesterday's money, then what everybody thinks of the house.</summary>
    void Office()
    {
        var (hk, fb, lobby, boiler, finance, dolphin) = (hotel.hk, hotel.fb, hotel.lobby, hotel.boiler, hotel.finance, hotel.dolphin);

        Warn(406, hk is { status: DepartmentStatus.Idle, outsource: 0 });
        Warn(407, fb.status == DepartmentStatus.Idle && (fb.kitchen > 0 || fb.restLevel > 0));
        Warn(408, lobby.status == DepartmentStatus.Idle);
        Warn(409, boiler is { status: > 0, health: <= 0 } && (boiler.electricKettle | boiler.dieselKettle | boiler.gasKettle) != 0);
        // The number rises for each piece of equipment, whether or not it gets a warning, so a
        // text is tied to a position: the third piece has 412 even if the first two are in order.
        // Reordering or extending a department's equipment shifts the texts after it.
        var warning = 410;
        foreach (var facility in new[] { Department.EnergyCentre, Department.StaffRooms, Department.SpaRooms }.SelectMany(d => d.Equipment))
            Warn(warning++, facility.Built(hotel) == 1 && facility.Health(hotel) <= 0);
        // One line, however many rooms or facilities are worn out.
        if (hotel.Rooms.Any(IsUnusable) || Facilities.Standing(hotel).Any(facility => facility.Health(hotel) <= 0)) Line(WhereRepairsAre);

        var income = Labelled(438, Rubles(finance.inTOTAL.DayPrev));
        var costs = Labelled(439, Rubles(finance.outTOTAL.DayPrev));
        AppendLine($"<good>{income}</good>  |  <bad>{costs}</bad>");
        // Nobody is billed for it before the month ends, when it is too late to pay people better
        if (finance.inventoryThisMonth > 0) AppendLine($"<warn>{Words.Join(texts[MissingThisMonth], Rubles(finance.inventoryThisMonth))}</warn>");
        AppendLine(serv[2], $"{dolphin.stars}", serv[3]);
        Line(1, $"{words.rating_hotel()} ({dolphin.rating})");
        Line(4, $"{words.rating_player()} ({dolphin.yourRate})");
        AppendLine(texts[OwnersName], words.OwnersMood);

        foreach (var room in hotel.Rooms.Where(IsUnusable)) Warn(Words.Join(serv[420], serv[421], $"{room.number}", serv[422]));
    }

    /// <summary>
    /// Rooms below floor 2 never count, whatever their health.
    /// </summary>
    static bool IsUnusable(Room room) => room is { floor: >= 2, health: <= 0 };

    void Warn(int line, bool isSo)
    {
        if (isSo) Warn(serv[line]);
    }

    void Warn(string text) => AppendLine($"<bad>{text}</bad>");

    void OwnersShare()
    {
        var dolphin = hotel.dolphin;
        AppendLine(texts[OwnersName], words.OwnersMood);
        AppendLine(texts[251], $"{dolphin.vovanPercent} %");
        Sum(252, dolphin.vovanMoneyThisMonth);
        Sum(253, dolphin.vovanDebt);
    }

    void ManagersPay()
    {
        Sum(256, hotel.dolphin.yourZPpercent);
        Sum(255, hotel.dolphin.yourZP);
        Sum(261, hotel.dolphin.avans);
    }

    void Sum(int entry, int roubles) => AppendLine(texts[entry], Rubles(roubles));

    void Advertising()
    {
        Named(491, Level(hotel.misc.budgetAds));
        Named(498, Level(hotel.misc.budgetAdsNextmonth));

        // Not the same scale as in Budget: 493 and 496 are passed over, so level 2 reads 495 here
        // and 494 there.
        string? Level(int level) => level switch { 0 => serv[492], 1 => serv[494], 2 => serv[495], 3 => serv[497], _ => null };
    }

    /// <summary>A department's spending: the level in force, and the one chosen for next month.</summary>
    Page Budget(int headline, int name, Func<HotelModel, int> thisMonth, Func<HotelModel, int> nextMonth) => Plain(headline, () =>
    {
        // The page is built once and kept, so it holds the two functions and not their results;
        // calling them here gives the level at each showing.
        Named(name, Level(thisMonth(hotel)));
        Named(498, Level(nextMonth(hotel)));

        // Levels 0 to 5 are the entries 492 to 497 in order, so 3 reads 495. Any other level gives
        // null instead of a neighbouring text.
        string? Level(int level) => level is >= 0 and <= 5 ? serv[492 + level] : null;
    });

    /// <summary>Income and costs of the last day, week and month that are closed.</summary>
    void Finances()
    {
        var (finance, misc) = (hotel.finance, hotel.misc);
        var (income, costs) = (finance.inTOTAL, finance.outTOTAL);
        const string none = "<quiet>n/a</quiet>";

        // Seven columns: the name, then income and costs for day, week and month in turn. Rows
        // written out by hand must keep that order.
        Table(Columns(words: 1, 397, 391, 392, 393, 394, 395, 396), [
            new([$"<b>{serv[405]}</b>", Good(income.DayPrev), Bad(costs.DayPrev), Good(income.WeekPrev), Bad(costs.WeekPrev), Good(income.MonthPrev), Bad(costs.MonthPrev)]),
            Item(398, finance.inFo), Item(399, finance.inRe), Item(400, finance.inRs), Item(401, finance.inLb),
            Item(402, finance.inLa, finance.outsourceLA), Item(403, finance.inCh), Item(404, finance.inSpa),
            Item(424, null, finance.coldwater), Item(425, null, finance.hotwater), Item(443, null, finance.energy),
            Item(477, null, finance.salary), Item(478, null, finance.cantine), Item(479, null, finance.dieselKettle), Item(480, null, finance.gasKettle),
            new([serv[481], none, none, none, none, none, Rubles(finance.inventoryPrevMonth)]),
            Item(482, null, finance.music),
            Item(483, null, finance.outsourceHK), Item(484, null, finance.outsourceSEC), Item(485, null, finance.outsourceEN),
            Item(486, null, finance.spentFO), Item(487, null, finance.spentFB), Item(488, null, finance.spentHK),
            Item(489, null, finance.spentHR), Item(490, null, finance.spentEN), Item(491, null, misc.spentAds),
        ]);

        string Good(int amount) => $"<good>{Rubles(amount)}</good>";
        string Bad(int amount) => $"<bad>{Rubles(amount)}</bad>";

        // A side without a ledger shows n/a in its three cells, while a ledger that stands at zero
        // still shows its sum. Energy, with costs only, fills the third, fifth and seventh cells.
        Row Item(int name, Ledger? earned, Ledger? spent = null) => new([
            serv[name],
            Amount(earned?.DayPrev), Amount(spent?.DayPrev), Amount(earned?.WeekPrev), Amount(spent?.WeekPrev), Amount(earned?.MonthPrev), Amount(spent?.MonthPrev),
        ]);
        string Amount(int? roubles) => roubles is { } sum ? Rubles(sum) : none;
    }
}
