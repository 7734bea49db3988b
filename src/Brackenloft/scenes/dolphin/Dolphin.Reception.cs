using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// The reception desk, and the room that a manager can take for the night.
public sealed partial class Dolphin
{
    /// <summary>Varvara is at the desk by day, and not at weekends.</summary>
    bool IsVarvaraThere => gm is { hour: >= 9 and < 21, weekday: <= 5 };

    /// <summary>The reception desk.</summary>
    [Button("recep", 218)]
    void f_1_recep()
    {
        Enter(2, "recep", AtReception, 275);
        var isVarvaraThere = IsVarvaraThere;
        if (isVarvaraThere)
        {
            Remark(InTurn(texts[283]));
            Portrait("varvara");
        }
        Menu(hotel.dolphin.yourRoom == 0 ? book : null, isVarvaraThere ? varvara_1 : null, lobbyzone);
        ChecksOnFoot();
    }

    /// <summary>Ask Varvara how things are.</summary>
    [Button("varvara", 232)]
    void varvara_1() => StayAt(AtReception, 5, 323);

    /// <summary>Something that leaves the choices as they are.</summary>
    void StayAt(int place, int minutes, int entry)
    {
        Spend(minutes);
        Tell(place, entry);
        ChecksOnFoot();
    }

    /// <summary>Look which plain rooms are free.</summary>
    [Button("book", 231)]
    void book()
    {
        Spend(5);
        Room[] free = [.. hotel.Rooms.Where(room => room is { status: RoomStatus.Ready, category: 1 })];
        if (free.Length > 0) Tell(AtReception, IsVarvaraThere ? 321 : 320);
        else Tell(AtReception, IsVarvaraThere ? NoRoomSaysVarvara : NoRoom);
        Portrait(IsVarvaraThere ? "varvara" : "empty");
        Menu();
        foreach (var room in free)
        {
            Remark(report.NameOf(room));
            Offer("room", 233, () => book_room(room), about: $"{room.number}");
        }
        Offer(lobbyzone);
        ChecksOnFoot();
    }

    void book_room(Room room)
    {
        hotel.dolphin.yourRoom = room.number;
        (room.status, room.guests) = (RoomStatus.PlayerRoom, Room.Player);
        EnterLobby(entry: 322);
        Portrait("empty");
    }

    // ---- The room

    /// <summary>The number on the door, until check-out takes the room away.</summary>
    string Door => hotel.dolphin.yourRoom > 0 ? $"{hotel.dolphin.yourRoom}" : "";

    void TellInRoom(int entry)
    {
        Tell(InRoom, entry, Door);
        if (Door == "") Remark(texts[CheckOut]);
    }

    /// <summary>Go to one's own room.</summary>
    void toRoom()
    {
        Spend(3);
        Place("room");
        TellInRoom(336);
        var hasRoomService = hotel.fb is { status: DepartmentStatus.Working, roomService: 1 };
        Menu(room_shower, room_tv, room_sleep, hasRoomService ? room_rs : null, room_exit);
        ChecksOnFoot();
    }

    /// <summary>Have a shower.</summary>
    [Button("shower", 257)]
    void room_shower()
    {
        Spend(15);
        if (gm.parMood <= 89) gm.parMood += 2;
        if (gm.parHealth <= 39) gm.parHealth += 2;
        TellInRoom(341);
        ChecksOnFoot();
    }

    /// <summary>Watch television: the news, or one of four programmes.</summary>
    [Button("shower", 258)]
    void room_tv()
    {
        Spend(15);
        ShowAlone($"{HeadingOf(InRoom, Door)}\n{TelevisionNews()}");
        ChecksOnFoot();
    }

    /// <summary>Have a meal brought up.</summary>
    [Button("shower", 264)]
    void room_rs()
    {
        Spend(65);
        gm.Feel(hunger: 800, mood: 15, energy: 25);
        TellInRoom(355);
        Checks();
    }

    /// <summary>Out into the corridor.</summary>
    [Button("shower", 265)]
    void room_exit() => EnterFloor(currentFloor);

    /// <summary>Go to bed.</summary>
    [Button("shower", 259)]
    void room_sleep()
    {
        TellInRoom(342);
        Menu(sleep_morning, sleep_evening, sleep_4, sleep_1);
        OfferBack(toRoom);
    }

    /// <summary>Sleep until seven in the morning.</summary>
    [Button("sleep", 260)]
    void sleep_morning() => SleepUntilAbout(7, 342);

    /// <summary>Sleep until seven in the evening.</summary>
    [Button("sleep", 261)]
    void sleep_evening() => SleepUntilAbout(19, 347);

    /// <summary>Sleep for four hours.</summary>
    [Button("sleep", 262)]
    void sleep_4() => TellInRoom(SleepFor(240) ? 353 : WokenByHunger);

    /// <summary>Sleep for an hour.</summary>
    [Button("sleep", 263)]
    void sleep_1() => TellInRoom(SleepFor(60) ? 354 : WokenByHunger);

    /// <summary>Up to the first twenty minutes of an hour. Each hour of sleep eases the hunger.</summary>
    /// <param name="awake">Behind it are the texts for five ways of waking.</param>
    void SleepUntilAbout(int hour, int awake)
    {
        int slept;
        do
        {
            var isHourFull = (gm.minute + 10) % 60 < 10;
            if (!DozeOff(hunger: isHourFull ? 30 : 0))
            {
                TellInRoom(WokenByHunger);
                return;
            }
            slept = (gm.hour * 60 + gm.minute) % Clock.Day;
        }
        while (slept / 60 != hour || slept % 60 >= 20);
        TellInRoom(awake + Roll(1, 5));
    }
}
