namespace Brackenloft.Hotels;

/// <summary>One of the 45 places for a room, fifteen on each of the floors 2 to 4.</summary>
public sealed class Room
{
    /// <summary><see cref="cleanness"/> of a spotless room.</summary>
    public const int Clean = 7_200;
    // Values of guests that are no guest's index
    public const int NoGuest = 999, Player = 1_000;

    public int floor, number, category, health, construction, status, cleanness, guests;

    public Room(int slot)
    {
        number = DoorNumber(slot);
        Clear();
    }

    public static int DoorNumber(int slot) => slot switch { <= 15 => slot + 200, <= 30 => slot + 285, _ => slot + 370 };

    public bool Occupied => status == RoomStatus.Occupied;

    /// <summary>Back to bare walls.</summary>
    public void Clear()
    {
        floor = 1;
        category = health = construction = status = 0;
        cleanness = 100;
        guests = NoGuest;
    }

    public void Free()
    {
        status = RoomStatus.Ready;
        guests = NoGuest;
    }

    /// <summary>Work is over: whoever held the room during a repair has it back.</summary>
    public void FinishWork()
    {
        construction = 0;
        status = guests switch { NoGuest => RoomStatus.Ready, Player => RoomStatus.PlayerRoom, _ => RoomStatus.Occupied };
    }

    internal void Walk(SlotWalk walk) =>
        walk.Int(ref floor).Int(ref number).Int(ref category).Int(ref health)
            .Int(ref construction).Int(ref status).Int(ref cleanness).Int(ref guests);
}

public static class RoomStatus
{
    public const int Empty = 0, Building = 1, Ready = 2, Occupied = 3, PlayerRoom = 4, Repair = 5;
}
