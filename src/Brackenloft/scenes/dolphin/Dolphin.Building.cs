using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// Building, tearing down and repairing.
public sealed partial class Dolphin
{
    Purchases Purchases => new(hotel, time);

    void OfferPurchases()
    {
        foreach (var purchase in Purchases.Offers(menulevel)) Offer(purchase);
    }

    void Offer(Purchase purchase) =>
        Offer(purchase.Button, purchase.Caption, () => Answer(Purchases.Build(purchase)), purchase.Price(hotel));

    /// <summary>The way into each department of the basement, or what it costs to open one.</summary>
    void OfferDepartments()
    {
        foreach (var department in Department.All)
        {
            if (department.Status(hotel) != 0) OfferPages(department.Menu);
            else Offer(Purchases.OpeningOf(department));
        }
    }

    void OfferRooms(int floor)
    {
        var building = new RoomBuilding(hotel, time);
        foreach (var order in building.Offers())
            Offer(order.Name, order.Caption, () => Answer(building.Build(order, floor)), order.Category.Price(hotel));
    }

    /// <summary>Shows how an order went, above the figures of its page.</summary>
    void Answer(Reply reply)
    {
        if (reply.Outcome == Outcome.Dismissed) return;
        var note = reply.Note > 0 ? serv[reply.Note] : "";
        if (reply.Outcome == Outcome.Busy) ShowWith(texts[reply.Entry]);
        else if (reply.Entry > 0) ShowUnder(reply.Entry, note);
        else ShowWith(note);
        if (!reply.TookTime) return;
        buttons();
        Checks();
    }

    // ---- Tearing down

    void OfferFloorsToClear()
    {
        var caption = 161;
        foreach (var floor in new[] { 1, 2, 3, 4, 0 }) Offer($"{floor}", caption++, () => destroy(floor));
    }

    /// <summary>What can be torn down on a floor, with what the hotel gets for it.</summary>
    void destroy(int floor)
    {
        var demolition = new Demolition(hotel, time);
        Menu();
        foreach (var wreck in demolition.Offers(floor)) Offer("obj", wreck.Caption, () => destroyObj(demolition, wreck), wreck.CashBack, about: $"{wreck.Door}");
        OfferBack(() => Turn("b_demontage"));
    }

    void destroyObj(Demolition demolition, Wreck wreck)
    {
        if (demolition.Demolish(wreck).Outcome == Outcome.Dismissed) return;
        Turn("b_demontage");
        Checks();
    }

    // ---- Repairs

    void repair_options(Facility facility)
    {
        var repairs = new Repairs(hotel);
        var offers = repairs.Offers(facility).ToArray();
        report.information_0(384);
        Remark($"{RepairNames.OnPage(hotel, facility, serv)} • {Words.Join(serv[70], $"{repairs.Percent(facility)} %")}");
        foreach (var offer in offers) Remark(Words.Join(serv[offer.Kind.Label], Money(offer.Price)));
        if (repairs.WorkLeft(facility) is > 0 and var minutes) Remark(Words.Join(serv[594], report.HotelWords.time_converter(minutes)));

        Menu();
        foreach (var offer in offers.Where(offer => offer.Possible)) Offer("repair", offer.Kind.Caption, () => repair(facility, offer));
        OfferBack(() => Turn("Management_en_repair"));
    }

    /// <summary>The work begins at once, and the page tells when it will be done.</summary>
    void repair(Facility facility, RepairOffer offer)
    {
        var entry = new Repairs(hotel).Repair(facility, offer);
        repair_options(facility);
        Remark(texts[entry]);
    }
}
