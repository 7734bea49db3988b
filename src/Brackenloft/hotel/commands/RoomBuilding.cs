namespace Brackenloft.Hotels;

/// <summary>An order for one kind of room; its button bears the same name.</summary>
public sealed record RoomOrder(string Name, int Caption, RoomCategory Category, int Entry)
{
    public static readonly RoomOrder[] All = [
        new("Building_standart", 14, RoomCategory.Of(1), 13),
        new("Building_superior", 15, RoomCategory.Of(2), 14),
        new("Building_deluxe", 16, RoomCategory.Of(3), 15),
        new("Building_luxe", 17, RoomCategory.Of(4), 16),
        new("Building_premium", 18, RoomCategory.Of(5), 17),
    ];
}

/// <summary>New rooms on the floors 2 to 4.</summary>
public sealed class RoomBuilding(HotelModel hotel, HotelTime time)
{
    const int SlotsPerFloor = 15;

    /// <summary>Better rooms need the stars for them; a standart is always allowed.</summary>
    public IEnumerable<RoomOrder> Offers() =>
        RoomOrder.All.Where(o => o.Category.Number <= Math.Max(1, hotel.dolphin.stars));

    public Reply Build(RoomOrder order, int floor)
    {
        var price = order.Category.Price(hotel);
        if (hotel.dolphin.money < price) return Reply.NoMoneyForRoom;

        // Measuring the floor takes its time, even if it turns out to be full
        if (!time.Spend(5)) return Reply.Dismissed;
        ref var free = ref FreeArea(hotel, floor);
        var room = hotel.Rooms.Slice((floor - 2) * SlotsPerFloor, SlotsPerFloor).FirstOrDefault(r => r.status == RoomStatus.Empty);
        if (free < order.Category.Area || room == null) return Reply.FloorFull;

        hotel.dolphin.money -= price;
        free -= order.Category.Area;
        Start(room, floor, order.Category);
        return Reply.RoomOrdered(order.Entry);
    }

    static void Start(Room room, int floor, RoomCategory category)
    {
        room.floor = floor;
        room.category = category.Number;
        room.health = category.NominalHealth;
        room.construction = category.BuildingMinutes;
        room.status = RoomStatus.Building;
        room.cleanness = Room.Clean;
        room.guests = Room.NoGuest;
    }

    internal static ref int FreeArea(HotelModel hotel, int floor)
    {
        switch (floor)
        {
            case 2: return ref hotel.dolphin.floor_2_freeSquare;
            case 3: return ref hotel.dolphin.floor_3_freeSquare;
            case 4: return ref hotel.dolphin.floor_4_freeSquare;
            default: throw new ArgumentOutOfRangeException(nameof(floor), floor, "Rooms are on the floors 2 to 4.");
        }
    }
}
