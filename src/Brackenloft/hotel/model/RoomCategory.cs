/*
 * Holds the fixed data of the room categories in a table that Of reads by position, category 1
 * first. Reviews measures a room's health against NominalHealth.
 */
namespace Brackenloft.Hotels;

/// <summary>What the five kinds of room need and bring.</summary>
public sealed record RoomCategory(int Number, int Area, int NominalHealth, Field Rent, Field Price)
{
    /// <summary>
    /// Category 3 takes 3 * 2,880 = 8,640 minutes, which is six days.
    /// </summary>
    public int BuildingMinutes => Number * 2_880;

    /// <summary>Standart, superior, deluxe, luxe, premium.</summary>
    public static readonly RoomCategory[] All = [
        new(1, 10, 130_000, h => ref h.dolphin.standartRent, h => ref h.dolphin.buildcostStandart),
        new(2, 15, 150_000, h => ref h.dolphin.superiorRent, h => ref h.dolphin.buildcostSuperior),
        new(3, 30, 200_000, h => ref h.dolphin.deluxeRent, h => ref h.dolphin.buildcostDeluxe),
        new(4, 45, 220_000, h => ref h.dolphin.luxeRent, h => ref h.dolphin.buildcostLuxe),
        new(5, 90, 350_000, h => ref h.dolphin.premiumRent, h => ref h.dolphin.buildcostPremium),
    ];

    /// <summary>
    /// The table's order must match Number. Category 0 throws, so callers with such rooms test
    /// first, as Reviews.Judge does.
    /// </summary>
    public static RoomCategory Of(int category) => All[category - 1];

    public static RoomCategory Of(Room room) => Of(room.category);
}
