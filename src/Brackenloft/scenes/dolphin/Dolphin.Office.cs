using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// The manager's office: a tree of pages. Each is one row here, with its place in the tree and its choices in screen order, and one in the report.
public sealed partial class Dolphin
{
    /// <summary>The page that is open, by its key.</summary>
    string menulevel = "a";

    /// <param name="Parent">Where "back" leads.</param>
    /// <param name="Offer">Offers the page's choices, but for "back".</param>
    /// <param name="Minutes">Some files are far down in the cabinet.</param>
    sealed record OfficePage(string Parent, string Button, int Caption, Action Offer, int Minutes = 0);

    Dictionary<string, OfficePage>? officePages;

    Dictionary<string, OfficePage> OfficePages => officePages ??= new()
    {
        ["b"] = new("a", "Building", 2, () =>
        {
            OfferPages("b1", "b2", "b3", "b4", "b0");
            OfferPurchases();
            OfferPages("b_demontage");
        }),
        ["b1"] = new("b", "Building_1", 8, () => OfferPages("fo", "fb", "lobby", "sec", "engineer")),
        ["b2"] = new("b", "Building_2", 9, () => OfferRooms(floor: 2)),
        ["b3"] = new("b", "Building_3", 10, () => OfferRooms(floor: 3)),
        ["b4"] = new("b", "Building_4", 11, () => OfferRooms(floor: 4)),
        ["b0"] = new("b", "Building_0", 12, OfferDepartments),
        ["b_demontage"] = new("b", "Building_de", 160, OfferFloorsToClear),
        ["fo"] = new("b1", "Building_fo", 45, OfferPurchases),
        ["fb"] = new("b1", "Building_fb", 46, OfferPurchases),
        ["lobby"] = new("b1", "Building_lobby", 47, OfferPurchases),
        ["sec"] = new("b1", "Building_security", 48, OfferPurchases),
        ["engineer"] = new("b1", "Building_engineering", 49, OfferPurchases),
        ["hk"] = new("b0", "Update_hk", 24, OfferPurchases),
        ["boil"] = new("b0", "Update_boiler", 25, OfferPurchases),
        ["energy"] = new("b0", "Update_energy", 26, OfferPurchases),
        ["staff"] = new("b0", "Update_staff", 27, OfferPurchases),
        ["spa"] = new("b0", "Update_spa", 28, OfferPurchases),

        ["management"] = new("a", "Management", 3, () =>
            OfferPages("management_fo", "management_fb", "management_hk", "management_hr", "management_fin", "management_en", "management_sec")),
        ["management_fo"] = new("management", "management_fo", 71, () => OfferManagement("management_fo_prices")),
        ["management_fb"] = new("management", "management_fb", 72, () => OfferManagement("management_fb_pricesRest", "management_fb_pricesLobby")),
        ["management_hk"] = new("management", "management_hk", 73, () => OfferManagement("management_hk_outsource")),
        ["management_hr"] = new("management", "management_hr", 74, OfferPersonnel),
        ["management_fin"] = new("management", "management_fin", 75, () =>
        {
            Offer(work_1_hour);
            OfferPages("management_fin_fo", "management_fin_fb", "management_fin_hk", "management_fin_hr", "management_fin_en");
        }),
        ["management_en"] = new("management", "management_en", 76, () => OfferManagement("Management_en_repair", "management_en_outsource")),
        ["management_sec"] = new("management", "management_sec", 77, OfferSecurity),
        ["management_fo_prices"] = new("management_fo", "management_fo_prices", 78, () => OfferPrices(h => ref h.fo.priceLevel, 99)),
        ["management_fb_pricesRest"] = new("management_fb", "management_fb_pricesRest", 87, () => OfferPrices(h => ref h.fb.priceLevel, 104)),
        ["management_fb_pricesLobby"] = new("management_fb", "management_fb_pricesLobby", 88, () => OfferPrices(h => ref h.lobby.priceLevel, 109)),
        ["management_hk_outsource"] = new("management_hk", "management_hk_outsource", 94, () =>
            OfferContract(Contract.Cleaning, "management_hk_out", 95, "management_hk_out_stop", 98)),
        ["management_hr_salaries"] = new("management_hr", "management_hr_salaries", 103, () =>
        {
            Offer(Back); // above a long list as well as below it
            OfferWages();
        }),
        ["management_hr_fire"] = new("management_hr", "management_hr_fire", 102, () =>
        {
            Offer(Back);
            OfferDismissals();
        }),
        ["management_hr_promote"] = new("management_hr", "management_hr_promote", 106, OfferPromotions, Minutes: 3),
        ["management_hr_training"] = new("management_hr", "management_hr_training", 107, OfferTrainings, Minutes: 5),
        ["management_fin_fo"] = new("management_fin", "Management_fin_fo", 109, () => OfferBudget(h => ref h.finance.budgetFOnextmonth, 0)),
        ["management_fin_fb"] = new("management_fin", "Management_fin_fb", 110, () => OfferBudget(h => ref h.finance.budgetFBnextmonth, 1)),
        ["management_fin_hk"] = new("management_fin", "Management_fin_hk", 111, () => OfferBudget(h => ref h.finance.budgetHKnextmonth, 2)),
        ["management_fin_hr"] = new("management_fin", "Management_fin_hr", 112, () => OfferBudget(h => ref h.finance.budgetHRnextmonth, 3)),
        ["management_fin_en"] = new("management_fin", "Management_fin_en", 113, () => OfferBudget(h => ref h.finance.budgetENnextmonth, 4)),
        ["management_en_outsource"] = new("management_en", "management_en_outsource", 124, () =>
            OfferContract(Contract.Maintenance, "management_hk_out", 125, "management_en_out_stop", 98)),
        ["Management_en_repair"] = new("management_en", "management_en_repair", 291, () => { }), // chosen in the report's table

        ["special"] = new("a", "Special", 4, OfferSpecial),
        ["special_ads"] = new("special", "special_ads", 188, OfferAdvertising),
        ["vovan"] = new("special", "special_vovan", 199, OfferPayment),
        ["yourMoney"] = new("special", "special_zp", 205, OfferPay),
        ["personal"] = new("a", "Personal", 5, () => Offer(order_food, sleep, literature)),
    };

    /// <summary>The choices of the open page.</summary>
    void buttons()
    {
        Menu();
        if (menulevel == "a") OfferOffice();
        else
        {
            OfficePages[menulevel].Offer();
            Offer(Back);
        }
    }

    void OfferOffice()
    {
        Offer(work_1_hour);
        OfferPages("b", "management", "special", "personal");
        Offer(Leave);
        if (gm.dorvikmode) OfferShortcuts();
    }

    /// <summary>What the head of a department decides, and whom he can hire.</summary>
    void OfferManagement(params ReadOnlySpan<string> pages)
    {
        OfferPages(pages);
        OfferVacancies();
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

    void Remark(params ReadOnlySpan<string> pieces)
    {
        if (Words.Join(pieces) is not "" and var text) AppendLine(text);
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
