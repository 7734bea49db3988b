using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// Stars, the owner, and the manager's own pay.
public sealed partial class Dolphin
{
    void OfferSpecial()
    {
        OfferPages("special_ads");
        if (hotel.dolphin.stars < 5) Offer("special_stars", 189, Special_comission, Inspection.Price(hotel));
        OfferVacancies();
        OfferPages("vovan", "yourMoney");
    }

    // ---- Inspections

    const int InspectionPage = 4;

    /// <summary>The inspectors come for the next star, at most every two weeks.</summary>
    void Special_comission()
    {
        if (!time.Spend(60)) return;
        report.information_0(InspectionPage);
        var price = Inspection.Price(hotel);
        if (hotel.dolphin.comissionCooldown > 0)
            Remark(texts[248], report.HotelWords.time_converter(hotel.dolphin.comissionCooldown));
        else if (hotel.dolphin.money < price) Remark(texts[247]);
        else
        {
            // Whoever falls down now has not paid yet
            Checks();
            if (!IsStillHere) return;
            hotel.dolphin.money -= price;
            hotel.dolphin.comissionCooldown = Inspection.Cooldown;
            OfferInspection();
            return;
        }
        Checks();
    }

    /// <summary>They wait in the lobby from the moment they are paid. The first minute that passes is theirs.</summary>
    bool AreInspectorsWaiting => hotel.dolphin is { comissionCooldown: Inspection.Cooldown, stars: < 5 };

    void OfferInspection()
    {
        Place($"kabinet:{hotel.dolphin.stars}");
        menulevel = "special";
        report.information_0(InspectionPage);
        Remark(texts[246]);
        Menu(comission);
    }

    /// <summary>Receive the inspectors.</summary>
    [Button("com_1", 198)]
    void comission()
    {
        const int passed = 527, failed = 532;
        var inspection = new Inspection(hotel);
        var star = hotel.dolphin.stars + 1;
        if (!time.Spend(inspection.Minutes)) return;
        var verdict = inspection.Run();

        Place(LobbyPicture);
        Tell(InLobby, 355 + star);
        Remark($"<b>{serv[verdict.IsPassed ? passed + star - 1 : failed]}</b>");
        game.Screen.Table = new Table([new(serv[521], .7), new(serv[522], .3, IsFigure: true)], [
            .. verdict.Marks.Select(row => new Row([serv[row.Name], row.Marks == 0 ? "<bad>0</bad>" : $"{row.Marks}"])),
            new([$"<b>{serv[526]}</b>", $"<b>{verdict.Average}</b>"]),
        ]);
        LobbyMenu();
    }

    // ---- The owner

    void OfferPayment()
    {
        var due = Owner.Due(hotel.dolphin);
        if (hotel.dolphin.money > 0 && due > 0) Offer("pay_vovan", 199, pay_vovan, Saturated.Int(due));
    }

    /// <summary>Pay the owner his share.</summary>
    void pay_vovan()
    {
        if (!time.Spend(20)) return;
        Owner.Pay(hotel.dolphin);
        buttons();
        ShowUnder(headline: 254);
        Checks();
    }

    // ---- The manager's pay

    const int AdvanceStep = 10_000, Deposit = 100_000;
    const int OntoCard = 258, InCash = 259;

    void OfferPay()
    {
        var dolphin = hotel.dolphin;
        if (dolphin.money < 1) return;
        if (dolphin.yourZP >= 1 && dolphin.money >= dolphin.yourZP)
        {
            Offer(take_zp_cash);
            if (gm.debitCardRub) Offer(take_zp_card);
        }
        if (dolphin is { money: >= AdvanceStep, avans: >= AdvanceStep })
        {
            Offer(take_avans_cash);
            if (gm.debitCardRub) Offer(take_avans_card);
        }
        if (gm.invMoney >= Deposit) Offer(deposit);
    }

    /// <summary>All that is owed, in cash.</summary>
    [Button("zp", 201)]
    void take_zp_cash() => Take(InCash, TakeSalary, ref gm.invMoney);

    /// <summary>All that is owed, onto the card.</summary>
    [Button("zp", 202)]
    void take_zp_card() => Take(OntoCard, TakeSalary, ref gm.cardRub);

    /// <summary>Part of next month's pay, in cash.</summary>
    [Button("zp", 203)]
    void take_avans_cash() => Take(InCash, TakeAdvance, ref gm.invMoney);

    /// <summary>Part of next month's pay, onto the card.</summary>
    [Button("zp", 204)]
    void take_avans_card() => Take(OntoCard, TakeAdvance, ref gm.cardRub);

    int TakeSalary()
    {
        var salary = hotel.dolphin.yourZP;
        hotel.dolphin.yourZP = 0;
        return salary;
    }

    int TakeAdvance()
    {
        hotel.dolphin.avans -= AdvanceStep;
        return AdvanceStep;
    }

    void Take(int headline, Func<int> take, ref long purse)
    {
        if (!time.Spend(10)) return;
        // The audit of these ten minutes may have brought more
        var sum = take();
        hotel.dolphin.money -= sum;
        purse += sum;
        ShowPayAgain(headline);
    }

    /// <summary>Lend the hotel some of one's own money.</summary>
    [Button("depo", 298)]
    void deposit()
    {
        if (!time.Spend(3)) return;
        // A bill in these minutes may have taken it
        if (TryPayCash(Deposit))
        {
            hotel.dolphin.money = Saturated.Int((long)hotel.dolphin.money + Deposit);
            hotel.dolphin.yourZP = Saturated.Int((long)hotel.dolphin.yourZP + Deposit);
        }
        ShowPayAgain(headline: 390);
    }

    void ShowPayAgain(int headline)
    {
        buttons();
        ShowUnder(headline);
        Checks();
    }
}
