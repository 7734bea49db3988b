namespace Brackenloft.Hotels;

/// <summary>Which part of a page to write.</summary>
public enum Block
{
    Header,
    Whole,
    /// <summary>Below whatever the screen says already.</summary>
    Body,
}

/// <summary>
/// The pages of the manager's office. They read the living hotel and write the screen; nothing in the hotel changes.
/// A page is a row of the table below: its headline and the method that writes its lines.
/// </summary>
/// <param name="inTurn">Chooses among the versions of a headline.</param>
/// <param name="wage">Opens the card of the employee in a row.</param>
/// <param name="repair_options">Opens the repairs of the thing in a row.</param>
public sealed partial class Report(
    HotelModel hotel, Screen screen, TextTable texts, ServiceLines serv, StaffNames names, int language,
    Func<string, string> inTurn, Action<int> wage, Action<Facility> repair_options)
{
    const int OfficeLine = 409;

    sealed record Page(Action Header, Action Body);

    readonly HotelWords words = new(hotel, serv);
    Dictionary<string, Page>? pages;

    public HotelWords HotelWords => words;

    Dictionary<string, Page> Pages => pages ??= new()
    {
        ["a"] = Plain(1, Office),
        ["special"] = Plain(4, Advertising),
        ["special_ads"] = Plain(240, Advertising),
        ["vovan"] = Plain(249, OwnersShare),
        ["yourMoney"] = Plain(260, ManagersPay),

        ["b"] = Plain(2, Building),
        ["b0"] = Plain(11, BasementDepartments),
        ["b1"] = Plain(7, () => LineEach(77, 78, 79, 80, 81)),
        ["b2"] = Plain(8, () => Floor(2)),
        ["b3"] = Plain(9, () => Floor(3)),
        ["b4"] = Plain(10, () => Floor(4)),
        ["b_demontage"] = Plain(9),

        ["fo"] = Plain(59, FrontOffice),
        ["fb"] = Plain(60, Restaurant),
        ["lobby"] = Plain(61, Lobby),
        ["sec"] = Plain(62, () => Security(withControl: false)),
        ["engineer"] = Plain(63, Engineering),

        ["hk"] = Plain(12, () => Housekeeping(tellsTwice: true)),
        ["boil"] = new(BoilerHeader, BoilerRoom),
        ["energy"] = new(EnergyHeader, EnergyCentre),
        ["staff"] = new(StaffAreaHeader, () => Equipment(Department.StaffRooms, 45)),
        ["spa"] = new(SpaHeader, () => Equipment(Department.SpaRooms, 46)),

        ["management"] = Plain(3),
        ["management_fo"] = Plain(87, FrontOfficeStaff),
        ["management_fo_prices"] = Plain(96, () => Line(90, words.Price(hotel.fo.priceLevel))),
        ["management_fb"] = Plain(88, Restaurant),
        ["management_fb_pricesRest"] = Plain(97, () => Line(90, words.Price(hotel.fb.priceLevel))),
        ["management_fb_pricesLobby"] = Plain(98, () => Line(90, words.Price(hotel.lobby.priceLevel))),
        ["management_hk"] = Plain(114, () => Housekeeping(tellsTwice: false)),
        ["management_hk_outsource"] = Plain(115, CleaningContract),
        ["management_hk_prices"] = Plain(116), // no menu leads here: housekeeping has no prices to set
        ["management_hr"] = Plain(117, StaffTable),
        ["management_hr_fire"] = Plain(118, StaffTable),
        ["management_hr_salaries"] = Plain(119, StaffTable),
        ["management_hr_promote"] = Plain(120, Promotable),
        ["management_hr_training"] = Plain(121),
        ["management_fin"] = Plain(122, Finances),
        ["management_fin_fo"] = Budget(123, 486, h => h.finance.budgetFO, h => h.finance.budgetFOnextmonth),
        ["management_fin_fb"] = Budget(124, 487, h => h.finance.budgetFB, h => h.finance.budgetFBnextmonth),
        ["management_fin_hk"] = Budget(125, 488, h => h.finance.budgetHK, h => h.finance.budgetHKnextmonth),
        ["management_fin_hr"] = Budget(126, 489, h => h.finance.budgetHR, h => h.finance.budgetHRnextmonth),
        ["management_fin_en"] = Budget(127, 490, h => h.finance.budgetEN, h => h.finance.budgetENnextmonth),
        ["management_en"] = Plain(129, Engineering),
        ["Management_en_repair"] = Plain(383, RepairList),
        ["management_en_outsource"] = Plain(130, MaintenanceContract),
        ["management_sec"] = Plain(128, () => Security(withControl: true)),
        ["personal"] = Plain(5),
        ["hotel"] = new(() => { }, () => { }), // on foot through the house, which tells what one sees there
    };

    Page Plain(int headline, Action? body = null) => new(() => information_0(headline), body ?? (() => { }));

    /// <summary>Writes the page of a menu. An old table always goes.</summary>
    public void information_1(Block block, string menulevel)
    {
        kill_table();
        if (Vacancy.Find(menulevel) is { } vacancy)
        {
            if (block != Block.Body) information_0(95);
            if (block != Block.Header) Append(cv_text(vacancy.Duty));
            return;
        }
        var page = Pages[menulevel];
        // What is wrong with the hotel is never left out of the first page
        var isFirst = menulevel == "a";
        if (isFirst || block != Block.Body) page.Header();
        if (isFirst || block != Block.Header) page.Body();
    }

    /// <summary>The head of all pages: the office, what this page is about, and the hotel's money.</summary>
    public void information_0(int headline)
    {
        Begin(hotel.Star, inTurn(texts[headline]));
        AppendLine($"{Ornament}\n<b>{Money}</b>\n{Ornament}");
    }

    void Begin(string star, string headline)
    {
        kill_table();
        screen.IsReport = true;
        screen.Text = $"<h>{star}{texts.Line(OfficeLine)}</h>\n{headline}";
    }

    string Money => Words.Join(serv[0], Rubles(hotel.dolphin.money));

    string Ornament => serv[60];

    public void kill_table() => screen.Table = null;
}
