/*
 * Lets ready rooms to new guests. Run works out one chance and one longest stay for the whole
 * hotel, then draws for each room, puts the guest into a free place of hotelguests and books the
 * payment. Arrive gives the guest his character from the row for the hotel's stars. The room keeps
 * the guest's index, and the guest keeps the room's number.
 */
namespace Brackenloft.Hotels;

/// <summary>Every ready room may receive one guest a day, who pays for the whole stay at once.</summary>
public static class CheckIn
{
    /// <summary>Who comes to a hotel of so many stars: lands, wealth, first impression, demands by room category.</summary>
    sealed record Clientele(int Countries, (int Low, int High) Rich, int Rating, params (int Low, int High)[] Pretentious);

    /// <summary>
    /// The row is picked by stars, 0 to 5, and the last five pairs by room category, 1 to 5, less
    /// one.
    /// </summary>
    static readonly Clientele[] ByStars = [
        new(5, (1, 2), 1_000, (1, 1), (1, 1), (2, 2), (2, 2), (3, 3)),
        new(5, (1, 2), 800, (1, 1), (1, 1), (1, 2), (1, 2), (1, 3)),
        new(6, (1, 3), 600, (1, 2), (1, 2), (1, 3), (1, 3), (1, 3)),
        new(7, (2, 4), 400, (1, 3), (1, 3), (1, 4), (1, 4), (1, 5)),
        new(8, (3, 5), 200, (1, 3), (2, 4), (2, 4), (2, 5), (2, 5)),
        new(9, (3, 5), 0, (1, 5), (2, 5), (3, 5), (4, 5), (4, 5)),
    ];

    /// <summary>
    /// By price level, 1 to 5: level 4 turns a rent of 3,000 into 4,500.
    /// </summary>
    static readonly int[] PricePercent = [50, 75, 100, 150, 200];

    public static void Run(HotelModel hotel)
    {
        // The sum of the bookers' levels, not their number. A sum of 7 makes the longest stay 21 /
        // 10 + 2 = 4 days, and without bookers it is 2.
        var bookers = hotel.hotelstaff.Where(s => s.duty == Duty.Booker).Sum(s => s.level);
        var chance = Chance(hotel, bookers);
        var longestStay = 3 * bookers / 10 + 2;

        foreach (var room in hotel.Rooms)
        {
            if (room.status != RoomStatus.Ready || room.health < 1 || hotel.dice.Roll(1, 100) >= chance) continue;
            // With no place left for a guest the later rooms cannot be let either, so the loop
            // ends; the count below is still brought up to date.
            var free = Array.FindIndex(hotel.hotelguests, g => !g.Staying);
            if (free < 0) break;

            var guest = hotel.hotelguests[free];
            Arrive(hotel, guest, room);
            guest.days = hotel.dice.Roll(1, longestStay);
            guest.sum = guest.days * NightPrice(hotel, room);
            hotel.finance.inFo.Add(guest.sum);
            room.status = RoomStatus.Occupied;
            room.guests = free;
        }
        hotel.CountGuests();
    }

    /// <summary>Per cent; a room is let on a draw below it.</summary>
    public static int Chance(HotelModel hotel, int bookers)
    {
        var chance = 20;
        if (hotel.fo.bookOffice == 1) chance += bookers;
        chance += hotel.dolphin.rating switch { > 950 => 80, > 850 => 60, > 750 => 40, > 650 => 20, > 550 => 10, > 450 => 0, > 350 => -10, > 250 => -30, > 150 => -50, > 50 => -60, _ => -80 };
        chance += hotel.dolphin.stars switch { 4 => 10, 5 => 20, _ => 0 };
        chance += hotel.fo.priceLevel switch { 1 => 20, 2 => 10, 4 => -30, 5 => -50, _ => 0 };
        // The floor of 10 comes before the advertising factor, so a budgetAds of 3 never gives
        // less than 40. An interim 35 with a budgetAds of 1 becomes 70.
        chance = Math.Max(chance, 10) * (hotel.misc.budgetAds + 1);
        return chance > 100 ? 99 : chance;
    }

    public static int NightPrice(HotelModel hotel, Room room) =>
        RoomCategory.Of(room).Rent(hotel) * PricePercent[hotel.fo.priceLevel - 1] / 100;

    static void Arrive(HotelModel hotel, Guest guest, Room room)
    {
        var dice = hotel.dice;
        var stars = hotel.dolphin.stars;
        var who = ByStars[stars];
        var (calm, picky) = who.Pretentious[room.category - 1];

        guest.room = room.number;
        guest.country = dice.Roll(1, who.Countries);
        guest.sex = dice.Roll(1, 2);
        guest.pretentious = dice.Roll(calm, picky);
        guest.rich = dice.Roll(who.Rich.Low, who.Rich.High);
        if (stars == 5 && room.category == 5) guest.rich = 5;
        // Origin can add up to 2, but wealth stops at 5.
        guest.rich = Math.Min(5, guest.rich + CountryWealth(stars, guest.country));

        // Five stars draw each of the five ratings separately; below that all five start at the
        // same figure.
        int Impression() => stars == 5 ? dice.Roll(0, 799) : who.Rating;
        guest.rateService = Impression();
        guest.rateComfort = Impression();
        guest.rateClean = Impression();
        guest.ratePrice = Impression();
        guest.rateQuality = Impression();
    }

    static int CountryWealth(int stars, int country) => country switch
    {
        6 when stars is 2 or >= 4 => 1,
        7 when stars == 3 => 1,
        >= 7 when stars >= 4 => 2,
        _ => 0,
    };
}
