namespace Brackenloft.Hotels;

/// <summary>
/// A kind of repair. Its price is <paramref name="Share"/> parts of the building price's <paramref name="Parts"/>.
/// </summary>
/// <param name="Share">Per cent of the full condition that it restores.</param>
/// <param name="Label">Service line before the price.</param>
/// <param name="Entry">Text after the repair.</param>
public sealed record RepairKind(int Number, int Share, int Parts, int Label, int Caption, int Entry)
{
    public static readonly RepairKind
        Small = new(1, 10, 120, 589, 292, 385),
        Medium = new(2, 35, 150, 590, 293, 386),
        Full = new(3, 100, 200, 591, 294, 387),
        // Better than new: rooms get a designer, machines get a tuning
        Design = new(4, 120, 180, 592, 295, 388),
        Tuning = new(4, 120, 180, 593, 296, 389);

    public bool BetterThanNew => Share > 100;
}

/// <summary>Offered by a button only while it is <paramref name="Possible"/> and does any good; the price is shown all the same.</summary>
public sealed record RepairOffer(RepairKind Kind, int Price, bool Possible);

/// <summary>
/// The engineers' list of everything that wears, and its repairs. Rooms take part as facilities under the number of their slot.
/// </summary>
public sealed class Repairs(HotelModel hotel)
{
    public IEnumerable<Facility> List() =>
        Enumerable.Range(1, HotelModel.RoomSlots).Where(slot => hotel.hotelroom[slot].status != RoomStatus.Empty).Select(AsFacility)
            .Concat(Facilities.Standing(hotel));

    /// <summary>Condition in per cent; a better-than-new thing shows more than 100.</summary>
    public int Percent(Facility facility) => facility.Health(hotel) / (facility.NominalHealth / 100);

    public int DaysLeft(Facility facility) => facility.Health(hotel) / hotel.DailyWear;

    /// <summary>Minutes until it can be used, and repaired again.</summary>
    public int WorkLeft(Facility facility) => facility.Timer == null ? 0 : Math.Max(0, facility.Timer(hotel));

    public IEnumerable<RepairOffer> Offers(Facility facility)
    {
        RepairKind best = LivedIn(facility) ? RepairKind.Design : RepairKind.Tuning;
        foreach (var kind in new[] { RepairKind.Small, RepairKind.Medium, RepairKind.Full, best })
        {
            if (kind.BetterThanNew && hotel.engineering is { outsource: < 3, equipment: < 3 }) continue;
            var price = Price(facility, kind);
            var health = facility.Health(hotel);
            yield return new(kind, price, WorkLeft(facility) == 0 && hotel.dolphin.money >= price && Restored(health, facility.NominalHealth, kind) > health);
        }
    }

    /// <summary>Pays and starts the work; no time passes. The answer is the text to show.</summary>
    public int Repair(Facility facility, RepairOffer offer)
    {
        hotel.dolphin.money -= offer.Price;
        ref var health = ref facility.Health(hotel);
        health = Restored(health, facility.NominalHealth, offer.Kind);
        if (facility.Timer != null) facility.Timer(hotel) = Downtime(offer.Kind);
        if (facility.Id < Facilities.FirstId) hotel.hotelroom[facility.Id].status = RoomStatus.Repair;
        return offer.Kind.Entry;
    }

    static int Restored(int health, int nominal, RepairKind kind)
    {
        var added = nominal / 100 * kind.Share;
        var restored = health + added;
        if (restored > nominal) restored = kind.BetterThanNew ? added : nominal;
        // A small repair must not undo an earlier better one
        return Math.Max(health, restored);
    }

    int Price(Facility facility, RepairKind kind)
    {
        var price = facility.Price(hotel) / kind.Parts * kind.Share;
        var engineering = hotel.engineering;
        return engineering.outsource switch
        {
            1 or 3 when kind.BetterThanNew => price,
            1 => price - price / 100 * 20,
            3 => price + price / 100 * 20,
            _ when engineering.engineers > 0 => price - engineering.equipment * (price / 100) * 10,
            _ => price,
        };
    }

    int Downtime(RepairKind kind)
    {
        var engineering = hotel.engineering;
        if (engineering.outsource == 1) return kind.Number * 2_880;

        var minutes = kind.Number * 1_440;
        if (engineering.outsource == 3) return minutes - minutes / 3;
        if (engineering.engineers < 1) return minutes;

        minutes -= kind.Number * engineering.equipment * 14_400 / 100;
        minutes -= minutes * engineering.engLvl * 5 / 100;
        return hotel.finance.budgetEN switch
        {
            0 => minutes * 3,
            1 => minutes * 2,
            2 => minutes * 100 / 80,
            4 => minutes * 100 / 120,
            5 => minutes * 100 / 130,
            _ => minutes,
        };
    }

    Facility AsFacility(int slot)
    {
        var category = RoomCategory.Of(hotel.hotelroom[slot]);
        return new(slot, h => ref h.hotelroom[slot].category, category.Number,
            h => ref h.hotelroom[slot].health, category.NominalHealth, h => ref h.hotelroom[slot].construction, category.Price);
    }

    /// <summary>Rooms for people, not for machines: guest rooms, common room, massage room, restaurant.</summary>
    static bool LivedIn(Facility facility) => facility.Id is < Facilities.FirstId or 61 or 62 or Facilities.Restaurant;
}
