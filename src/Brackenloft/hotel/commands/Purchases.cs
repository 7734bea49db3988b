/*
 * Joins the elevator row and the tables of the basement and the ground floor into one list, which
 * Offers filters by screen and state of the hotel. Build then carries out a chosen row, and each
 * of its refusals returns before anything is paid or installed.
 */
namespace Brackenloft.Hotels;

/// <summary>Buying departments, their equipment and the facilities of the ground floor.</summary>
public sealed class Purchases(HotelModel hotel, HotelTime time)
{
    static readonly Purchase Elevator = new("Building_elevator", "b", "Building_lift", 117,
        h => h.dolphin.elevator == 0, h => h.dolphin.buildcostElevator, 5, [], 245, h => h.dolphin.elevator = 1);

    static readonly Purchase[] All = [Elevator, .. Basement.Rows, .. GroundFloor.Rows];

    public IEnumerable<Purchase> Offers(string menu) => All.Where(p => p.Menu == menu && p.Offered(hotel));

    /// <summary>The order that opens a department of the basement.</summary>
    public static Purchase OpeningOf(Department department) => Array.Find(All, p => p.Opens == department)!;

    public Reply Build(Purchase purchase)
    {
        var price = purchase.Price(hotel);
        if (hotel.dolphin.money < price) return Reply.NoMoney;
        if (purchase.WaitsFor.Any(timer => timer(hotel) > 0)) return Reply.Busy;

        // The price read before these minutes pass is the one that gets paid.
        if (!time.Spend(purchase.Minutes)) return Reply.Dismissed;
        hotel.dolphin.money -= price;
        purchase.Install(hotel);
        return Reply.Done(purchase.Entry);
    }
}
