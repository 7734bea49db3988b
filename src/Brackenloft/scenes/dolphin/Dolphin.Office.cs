using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// The manager's office: a tree of pages. Each has its place in the tree and its choices here, in screen order, and its lines in the report.
public sealed partial class Dolphin
{
    /// <summary>The page that is open, by its key.</summary>
    string menulevel = "a";

    /// <param name="Parent">Where "back" leads.</param>
    /// <param name="Minutes">Some files are far down in the cabinet.</param>
    sealed record OfficePage(string Parent, string Button, int Caption, int Minutes = 0);

    static readonly Dictionary<string, OfficePage> OfficePages = new()
    {
        ["b"] = new("a", "Building", 2),
        ["b1"] = new("b", "Building_1", 8),
        ["b2"] = new("b", "Building_2", 9),
        ["b3"] = new("b", "Building_3", 10),
        ["b4"] = new("b", "Building_4", 11),
        ["b0"] = new("b", "Building_0", 12),
        ["b_demontage"] = new("b", "Building_de", 160),
        ["fo"] = new("b1", "Building_fo", 45),
        ["fb"] = new("b1", "Building_fb", 46),
        ["lobby"] = new("b1", "Building_lobby", 47),
        ["sec"] = new("b1", "Building_security", 48),
        ["engineer"] = new("b1", "Building_engineering", 49),
        ["hk"] = new("b0", "Update_hk", 24),
        ["boil"] = new("b0", "Update_boiler", 25),
        ["energy"] = new("b0", "Update_energy", 26),
        ["staff"] = new("b0", "Update_staff", 27),
        ["spa"] = new("b0", "Update_spa", 28),

        ["management"] = new("a", "Management", 3),
        ["management_fo"] = new("management", "management_fo", 71),
        ["management_fb"] = new("management", "management_fb", 72),
        ["management_hk"] = new("management", "management_hk", 73),
        ["management_hr"] = new("management", "management_hr", 74),
        ["management_fin"] = new("management", "management_fin", 75),
        ["management_en"] = new("management", "management_en", 76),
        ["management_sec"] = new("management", "management_sec", 77),
        ["management_fo_prices"] = new("management_fo", "management_fo_prices", 78),
        ["management_fb_pricesRest"] = new("management_fb", "management_fb_pricesRest", 87),
        ["management_fb_pricesLobby"] = new("management_fb", "management_fb_pricesLobby", 88),
        ["management_hk_outsource"] = new("management_hk", "management_hk_outsource", 94),
        ["management_hr_salaries"] = new("management_hr", "management_hr_salaries", 103),
        ["management_hr_fire"] = new("management_hr", "management_hr_fire", 102),
        ["management_hr_promote"] = new("management_hr", "management_hr_promote", 106, Minutes: 3),
        ["management_hr_training"] = new("management_hr", "management_hr_training", 107, Minutes: 5),
        ["management_fin_fo"] = new("management_fin", "Management_fin_fo", 109),
        ["management_fin_fb"] = new("management_fin", "Management_fin_fb", 110),
        ["management_fin_hk"] = new("management_fin", "Management_fin_hk", 111),
        ["management_fin_hr"] = new("management_fin", "Management_fin_hr", 112),
        ["management_fin_en"] = new("management_fin", "Management_fin_en", 113),
        ["management_en_outsource"] = new("management_en", "management_en_outsource", 124),
        ["Management_en_repair"] = new("management_en", "management_en_repair", 291),

        ["special"] = new("a", "Special", 4),
        ["special_ads"] = new("special", "special_ads", 188),
        ["vovan"] = new("special", "special_vovan", 199),
        ["yourMoney"] = new("special", "special_zp", 205),
        ["personal"] = new("a", "Personal", 5),
    };

    /// <summary>The choices of the open page.</summary>
    void buttons()
    {
        Menu();
        switch (menulevel)
        {
            case "a":
                Menu(work_1_hour);
                OfferPages("b", "management", "special", "personal");
                Offer(Leave);
                if (gm.dorvikmode) OfferShortcuts();
                return;

            case "b":
                OfferPages("b1", "b2", "b3", "b4", "b0");
                OfferPurchases();
                OfferPages("b_demontage");
                break;
            case "b0":
                OfferDepartments();
                break;
            case "b1":
                OfferPages("fo", "fb", "lobby", "sec", "engineer");
                break;
            case "b2" or "b3" or "b4":
                OfferRooms(floor: menulevel[1] - '0');
                break;
            case "b_demontage":
                OfferFloorsToClear();
                break;
            case "fo" or "fb" or "lobby" or "sec" or "engineer" or "hk" or "boil" or "energy" or "staff" or "spa":
                OfferPurchases();
                break;

            case "management":
                OfferPages("management_fo", "management_fb", "management_hk", "management_hr", "management_fin", "management_en", "management_sec");
                break;
            case "management_fo":
                OfferPages("management_fo_prices");
                OfferVacancies();
                break;
            case "management_fb":
                OfferPages("management_fb_pricesRest", "management_fb_pricesLobby");
                OfferVacancies();
                break;
            case "management_hk":
                OfferPages("management_hk_outsource");
                OfferVacancies();
                break;
            case "management_hr":
                OfferPersonnel();
                break;
            case "management_fin":
                Menu(work_1_hour);
                OfferPages("management_fin_fo", "management_fin_fb", "management_fin_hk", "management_fin_hr", "management_fin_en");
                break;
            case "management_en":
                OfferPages("Management_en_repair", "management_en_outsource");
                OfferVacancies();
                break;
            case "management_sec":
                OfferSecurity();
                break;

            case "management_fo_prices" or "management_fb_pricesRest" or "management_fb_pricesLobby":
                OfferPrices();
                break;
            case "management_fin_fo" or "management_fin_fb" or "management_fin_hk" or "management_fin_hr" or "management_fin_en":
                OfferBudgets();
                break;
            case "management_hk_outsource":
                OfferContract(Contract.Cleaning, "management_hk_out", 95, "management_hk_out_stop", 98);
                break;
            case "management_en_outsource":
                OfferContract(Contract.Maintenance, "management_hk_out", 125, "management_en_out_stop", 98);
                break;
            case "management_hr_salaries":
                Menu(Back);
                OfferWages();
                break;
            case "management_hr_fire":
                Menu(Back);
                OfferDismissals();
                break;
            case "management_hr_promote":
                OfferPromotions();
                break;
            case "management_hr_training":
                OfferTrainings();
                break;

            case "special":
                OfferSpecial();
                break;
            case "special_ads":
                OfferAdvertising();
                break;
            case "vovan":
                OfferPayment();
                break;
            case "yourMoney":
                OfferPay();
                break;
            case "personal":
                Menu(order_food, sleep, literature);
                break;
        }
        Offer(Back);
    }

    /// <summary>For whoever works on the game: a grown hotel, and time that the player is not charged for.</summary>
    void OfferShortcuts()
    {
        (int Caption, Action Press)[] shortcuts = [
            (299, hotel.maximus), (300, () => time.expPlus()), (301, () => time.plushour()), (302, () => time.plusday()),
        ];
        foreach (var (caption, press) in shortcuts)
        {
            Offer("cheat", caption, () =>
            {
                press();
                ShowOffice();
            });
        }
    }

    void OfferPages(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
        {
            var page = OfficePages[key];
            Offer(page.Button, page.Caption, () => Visit(key));
        }
    }

    void Visit(string key)
    {
        var minutes = OfficePages[key].Minutes;
        if (minutes > 0) Spend(minutes);
        Turn(key);
        if (minutes > 0) Checks();
    }

    /// <summary>Opens a page with its choices.</summary>
    void Turn(string key)
    {
        menulevel = key;
        buttons();
        report.information_1(Block.Whole, key);
    }

    /// <summary>Back to the page from which this one was opened.</summary>
    [Button("Back", 13)]
    void Back() => Turn(Vacancy.Find(menulevel)?.Parent ?? OfficePages[menulevel].Parent);

    /// <summary>Back from something that is no page of its own.</summary>
    void OfferBack(Action press) => Offer("Back", 13, press);

    /// <summary>The page again, under another headline and with a remark.</summary>
    void ShowUnder(int headline, string remark = "")
    {
        report.information_0(headline);
        Remark(remark);
        report.information_1(Block.Body, menulevel);
    }

    /// <summary>The page again with a remark, where it is seen before all the figures.</summary>
    void ShowWith(string remark)
    {
        report.information_1(Block.Header, menulevel);
        Remark(remark);
        report.information_1(Block.Body, menulevel);
    }

    void Remark(string text)
    {
        if (text != "") Append("\n" + text);
    }

    /// <summary>The office, with what the manager has to know first.</summary>
    void ShowOffice()
    {
        Place($"kabinet:{hotel.dolphin.stars}");
        Turn("a");
    }

    /// <summary>An hour's work, for which the page is brought up to date.</summary>
    [Button("hour", 289)]
    void work_1_hour()
    {
        const int tooHungry = 5;
        var isHungry = time.IsManagerHungry;
        time.work_1_hour();
        report.information_1(Block.Whole, menulevel);
        if (isHungry) Remark($"<warn>{serv[tooHungry]}</warn>");
    }
}
