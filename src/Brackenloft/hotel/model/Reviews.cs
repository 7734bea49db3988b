/*
 * Turns the state of rooms, staff, prices and budgets into five marks per staying guest, and the
 * marks into the hotel's rating. Run works out the service level once, lets Judge mark each guest
 * against his room, and passes the average to rate_calculator, which keeps the last fourteen days
 * in a ring. The marks aim at a top of 1,000, but some have no lower bound, so a day's average can
 * fall below 0.
 */
namespace Brackenloft.Hotels;

/// <summary>Every guest judges the stay once a day; the hotel's rating is the mean of the last fourteen days.</summary>
public static class Reviews
{
    static readonly int[] DemandPenalty = [0, 0, 20, 50, 100, 200];

    public static void Run(HotelModel hotel)
    {
        var service = hotel.servicelevel();
        var room = hotel.hotelroom[1];
        for (var i = 0; i < hotel.hotelguests.Length; i++)
        {
            if (!hotel.hotelguests[i].Staying) continue;
            // The last room that names the guest wins. A guest without one is judged by the room
            // of the guest before him, or by room 1 if there was none.
            room = Array.FindLast(hotel.hotelroom, r => r.guests == i) ?? room;
            Judge(hotel, hotel.hotelguests[i], room, service);
        }

        var guests = hotel.hotelguests.Where(g => g.Staying).ToArray();
        if (guests.Length == 0)
        {
            // On a day without guests the current rating is entered again. The ring moves on by a
            // day, while dolphin.rating itself stays as it was.
            rate_calculator(hotel.hotelRates, hotel.dolphin.rating);
            return;
        }
        var total = guests.Sum(g => g.rateService + g.rateComfort + g.rateClean + g.ratePrice + g.rateQuality);
        hotel.dolphin.rating = rate_calculator(hotel.hotelRates, total / 5 / guests.Length);
    }

    static void Judge(HotelModel hotel, Guest guest, Room room, int service)
    {
        var penalty = DemandPenalty[guest.pretentious];
        var price = guest.rich == 5 ? 1_000
            : (VenuePrice(guest.rich, hotel.fb.status, hotel.fb.priceLevel) + VenuePrice(guest.rich, hotel.lobby.status, hotel.lobby.priceLevel)) / 2;

        // A cleanness of 7,000 is worth 1,000 before the penalty. Only the top is capped, so a
        // demanding guest in a dirty room can give a negative mark.
        guest.rateClean = Math.Min(1_000, room.cleanness / 7 - penalty);
        guest.rateService = service - penalty;
        // Full health is worth 1,250, which leaves room for the penalty: in category 1, 130,000 /
        // (130,000 / 1,250) = 1,250, and less 200 that still ends at 1,000. A room of category 0
        // leaves the earlier mark standing, as Of would throw for it.
        if (room.category > 0)
            guest.rateComfort = Math.Clamp(room.health / (RoomCategory.Of(room).NominalHealth / 1_250) - penalty, 0, 1_000);
        // Quality must be taken before service and price are capped, so that an excess in one
        // makes up for the other: price 1,400 and service 600 give 1,000.
        guest.rateQuality = Math.Min(1_000, (price + guest.rateService) / 2);
        guest.rateService = Math.Min(1_000, guest.rateService);
        guest.ratePrice = Math.Min(1_000, price);
    }

    /// <summary>How a guest takes a venue's prices; a closed venue offends nobody.</summary>
    static int VenuePrice(int rich, int status, int priceLevel)
    {
        if (status != DepartmentStatus.Working) return 1_000;
        if (rich == 4) return priceLevel == 5 ? 800 : 1_000;
        // Each step between wealth and price level moves the mark by 200: wealth 2 at price level
        // 4 gives 600.
        return 1_000 + 200 * (rich - priceLevel);
    }

    /// <summary>Quality of the staff that guests meet, 0 to about 1,000.</summary>
    public static int servicelevel(this HotelModel hotel)
    {
        var (front, house, tables) = (new Group(), new Group(), new Group());
        foreach (var staff in hotel.hotelstaff)
        {
            var group = staff.duty switch
            {
                Duty.Admin or Duty.Fom or Duty.Booker or Duty.Driver or Duty.Conc or Duty.Bellboy or Duty.Doc => front,
                Duty.Waiter or Duty.Bartender or Duty.Manager or Duty.Som => tables,
                Duty.Maid => house,
                _ => null,
            };
            if (group is null) continue;
            group.Count++;
            group.Levels += staff.level;
        }

        var reception = front.Levels * BudgetPercent(hotel.finance.budgetFO);
        // The queue penalty is a percentage. With 35 guests and 2 administrators it is 30, so a
        // reception of 8,000 drops to 5,600.
        reception -= reception / 100 * QueuePenalty(hotel.dolphin.totalGuests, hotel.fo.administrators);
        var score = front.Mean(reception) + house.Mean(house.Levels * BudgetPercent(hotel.finance.budgetHK));
        // Nobody expects a good table of a modest house
        score += hotel.dolphin.stars <= 2 ? 500 : tables.Mean(tables.Levels * BudgetPercent(hotel.finance.budgetFB));
        return score / 3;
    }

    sealed class Group
    {
        public int Count, Levels;
        /// <summary>
        /// A group without staff scores 0 and still counts as a third of the service level.
        /// </summary>
        public int Mean(int value) => Count > 0 ? value / Count : 0;
    }

    static int BudgetPercent(int level) => 70 + 10 * level;

    static readonly int[][] Queues = [[90, 60, 30, 20, 10], [50, 30, 20, 10, 0], [40, 20, 10, 0, 0], [30, 10, 0, 0, 0], [10, 0, 0, 0, 0]];

    static int QueuePenalty(int guests, int administrators)
    {
        // The test on administrators also keeps the column index within 0 to 4.
        if (guests <= 5 || administrators is < 1 or > 5) return 0;
        return Queues[guests switch { > 40 => 0, > 30 => 1, > 20 => 2, > 10 => 3, _ => 4 }][administrators - 1];
    }

    /// <summary>Enters today's value in place of the oldest one and gives the new mean.</summary>
    public static int rate_calculator(int[] rates, int rate)
    {
        // Slot 0 holds the position of the newest value, from 1 to 14. After 14 comes 14 % 14 + 1
        // = 1, and a fresh 0 leads to 1 too, so the array needs 15 elements.
        rates[0] = rates[0] % 14 + 1;
        rates[rates[0]] = rate;
        return rates.Skip(1).Sum() / 14;
    }
}
