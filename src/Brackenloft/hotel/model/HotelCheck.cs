/*
 * Judges a freshly unpacked hotel before anyone plays on with it. Damage goes through the single
 * settings, the daily ratings, the rooms, the staff and the guests in that order, and stops at the
 * first value out of bounds. It changes nothing in the hotel; HotelPacker.loadGame refuses the
 * copy when a text comes back.
 */
namespace Brackenloft.Hotels;

/// <summary>Looks once, on loading, for values that the hotel's rules could not work with.</summary>
static class HotelCheck
{
    /// <summary>
    /// Both ends are allowed. The names end up in the message, so 7 stars give "stars: 7". The last
    /// two rows check place 0 of the rating arrays, which holds a place number from 1 to 14 and not
    /// a rating.
    /// </summary>
    static readonly (string Name, Field Field, int Low, int High)[] Ranges = [
        ("rating", h => ref h.dolphin.rating, 0, 1_000),
        ("manager's rating", h => ref h.dolphin.yourRate, 0, 1_000),
        ("stars", h => ref h.dolphin.stars, 0, 5),
        ("room prices", h => ref h.fo.priceLevel, 1, 5),
        ("restaurant prices", h => ref h.fb.priceLevel, 1, 5),
        ("bar prices", h => ref h.lobby.priceLevel, 1, 5),
        ("reception", h => ref h.fo.receptionSize, 1, 3),
        ("kitchen", h => ref h.fb.kitchen, 0, 3),
        ("restaurant", h => ref h.fb.restLevel, 0, 3),
        ("cleaning contract", h => ref h.hk.outsource, 0, 3),
        ("maintenance contract", h => ref h.engineering.outsource, 0, 3),
        ("workshop", h => ref h.engineering.equipment, 0, 3),
        ("security firm", h => ref h.security.chop, 0, 3),
        ("security control", h => ref h.security.control, 0, 3),
        ("security equipment", h => ref h.security.equipment, 0, 3),
        ("front office budget", h => ref h.finance.budgetFO, 0, 5),
        ("food budget", h => ref h.finance.budgetFB, 0, 5),
        ("housekeeping budget", h => ref h.finance.budgetHK, 0, 5),
        ("personnel budget", h => ref h.finance.budgetHR, 0, 5),
        ("engineering budget", h => ref h.finance.budgetEN, 0, 5),
        ("next front office budget", h => ref h.finance.budgetFOnextmonth, 0, 5),
        ("next food budget", h => ref h.finance.budgetFBnextmonth, 0, 5),
        ("next housekeeping budget", h => ref h.finance.budgetHKnextmonth, 0, 5),
        ("next personnel budget", h => ref h.finance.budgetHRnextmonth, 0, 5),
        ("next engineering budget", h => ref h.finance.budgetENnextmonth, 0, 5),
        ("advertising", h => ref h.misc.budgetAds, 0, 3),
        ("next advertising", h => ref h.misc.budgetAdsNextmonth, 0, 3),
        ("loyalty", h => ref h.misc.budgetLoyalty, 0, 3),
        ("next loyalty", h => ref h.misc.budgetLoyaltyNextmonth, 0, 3),
        ("transfer", h => ref h.misc.budgetTransfer, 0, 3),
        ("next transfer", h => ref h.misc.budgetTransferNextmonth, 0, 3),
        ("hotel rating", h => ref h.hotelRates[0], 1, 14),
        ("restaurant rating", h => ref h.restRates[0], 1, 14),
    ];

    /// <summary>
    /// Null means that the hotel is sound; otherwise the text names the first fault only, and later
    /// ones stay unseen.
    /// </summary>
    public static string? Damage(HotelModel hotel)
    {
        foreach (var (name, field, low, high) in Ranges)
        {
            if (!Between(field(hotel), low, high)) return $"{name}: {field(hotel)}";
        }
        // The most demanding guests can take a bad day's mean below 0
        if (!Days(hotel.hotelRates, -200, 1_000)) return "days of the hotel rating";
        if (!Days(hotel.restRates, 10, 3_000)) return "days of the restaurant rating";
        // Starts at 1 because room slot 0 is never used, while staff and guests below start at 0.
        for (var i = 1; i <= HotelModel.RoomSlots; i++)
        {
            if (!Sound(hotel.hotelroom[i], i)) return $"room {Room.DoorNumber(i)}";
        }
        for (var i = 0; i < HotelModel.StaffSlots; i++)
        {
            if (!Sound(hotel.hotelstaff[i])) return $"employee {i}";
        }
        for (var i = 0; i < HotelModel.GuestSlots; i++)
        {
            if (!Sound(hotel.hotelguests[i])) return $"guest {i}";
        }
        return null;
    }

    /// <summary>
    /// Place 0 is skipped because it holds the place written last, which Ranges has checked with
    /// its own bounds.
    /// </summary>
    static bool Days(int[] rates, int low, int high) => rates.Skip(1).All(rate => Between(rate, low, high));

    static bool Sound(Room room, int slot)
    {
        // True when the number is a real place in hotelguests, from 0 to 300.
        var hasGuest = Between(room.guests, 0, HotelModel.GuestSlots - 1);
        // Only an empty room may have category 0. A room without a guest must say so with NoGuest
        // or Player, but an occupied one needs a real guest, because Cleaning looks up hotelguests
        // by this number: 300 passes there, 301 does not.
        return room.number == Room.DoorNumber(slot)
            && Between(room.status, RoomStatus.Empty, RoomStatus.Repair)
            && Between(room.category, room.status == RoomStatus.Empty ? 0 : 1, RoomCategory.All.Length)
            && (hasGuest || room.guests is Room.NoGuest or Room.Player)
            && (hasGuest || !room.Occupied);
    }

    /// <summary>
    /// The upper ends of both names are included because the first administrator bears exactly
    /// those values.
    /// </summary>
    static bool Sound(Staff staff) =>
        Between(staff.duty, Duty.Candidate, Duty.Hr) && Between(staff.sex, 0, 2)
        && Between(staff.name, 0, Staff.FirstNames) && Between(staff.lastName, 0, Staff.Surnames) && Between(staff.level, 0, 10);

    static bool Sound(Guest guest) => guest.room >= 0 && Between(guest.pretentious, 0, 5) && Between(guest.rich, 0, 5);

    static bool Between(int value, int low, int high) => value >= low && value <= high;
}
