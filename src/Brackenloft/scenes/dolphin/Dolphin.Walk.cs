using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// Through the house on foot: lobby, lift, corridors, basement, and out.
public sealed partial class Dolphin
{
    int currentFloor = 1;

    void LobbyMenu()
    {
        Menu();
        OfferLift();
        Offer(f_1_recep);
        if (hotel.lobby.lounge == 1) Offer(f_1_lounge);
        if (hotel.lobby.bar == 1) Offer("bar", 221, f_1_bar);
        else if (hotel.lobby.cafe == 1) Offer("cafe", 220, f_1_bar);
        if (hotel.fb.restLevel > 0) Offer(f_1_rest);
        Offer(f_1_buh, f_1_office, exit);
    }

    void OfferLift() => Offer("lift", HasLift ? 217 : 216, lift);

    bool HasLift => hotel.dolphin.elevator == 1;

    /// <summary>The first figure for a picture: 1 while guests are about.</summary>
    int GuestsUp => IsQuiet(hotel.Rooms) ? 0 : 1;

    string LobbyPicture => $"{(HasLift ? "lobbylift" : "lobby")}:{GuestsUp}";

    /// <summary>Leave the desk and see what is going on.</summary>
    [Button("Leave", 6)]
    void Leave()
    {
        game.SaveSoon();
        EnterLobby(Now(6, QuietLobby));
    }

    /// <summary>Back to the lobby from its venues.</summary>
    [Button("lobby", 240)]
    void lobbyzone()
    {
        EnterLobby(Now(291, QuietLobby));
        Portrait("empty");
    }

    /// <summary>What is told instead of a busy place while no guest is about.</summary>
    int Now(int busy, int quiet) => IsQuiet(hotel.Rooms) ? quiet : busy;

    void EnterLobby(int entry)
    {
        menulevel = "hotel";
        Enter(2, LobbyPicture, InLobby, entry);
        LobbyMenu();
        ChecksOnFoot();
    }

    /// <summary>At night, and as long as nobody stays here.</summary>
    bool IsQuiet(IEnumerable<Room> rooms) => gm.hour is < 7 or >= 23 || !rooms.Any(room => room.Occupied);

    /// <summary>A few steps through the house.</summary>
    void Enter(int minutes, string picture, int place, int entry)
    {
        Spend(minutes);
        Place(picture);
        Tell(place, entry);
    }

    /// <summary>Take the lift, or the stairs while there is none.</summary>
    void lift()
    {
        Spend(1);
        Tell(InLift, 274);
        Menu();
        Offer("lift", 226, () => EnterLobby(Now(291, QuietLobby)));
        for (var i = 2; i <= 4; i++)
        {
            var floor = i;
            Offer("lift", 225 + floor, () => EnterFloor(floor));
        }
        Offer("lift", 230, f_0);
        ChecksOnFoot();
        Portrait("empty");
    }

    /// <summary>A guest floor, with the door of the manager's own room, unless it is being repaired.</summary>
    void EnterFloor(int floor)
    {
        currentFloor = floor;
        Room[] rooms = [.. hotel.Rooms.Where(room => room.floor == floor && room.status >= RoomStatus.Ready)];
        Enter(3, $"koridor{floor}", OnFloor2 + floor - 2, rooms.Length == 0 ? FloorWithoutRooms : IsQuiet(rooms) ? QuietFloor : 330 + floor);
        Menu();
        foreach (var room in hotel.Rooms.Where(room => room.floor == floor && room.status == RoomStatus.PlayerRoom))
        {
            Offer("room", 250, toRoom, about: $"{room.number}");
        }
        OfferLift();
        ChecksOnFoot();
    }

    /// <summary>The basement, with a door to each department that there is.</summary>
    void f_0()
    {
        Enter(3, "zero", InBasement, 335);
        Menu();
        OfferDepartment("hk", 251, InHousekeeping, Department.Housekeeping);
        OfferDepartment("boiler", 252, InBoilerRoom, Department.BoilerRoom);
        OfferDepartment("energy", 253, InEnergyCentre, Department.EnergyCentre);
        OfferDepartment("staff", 254, InStaffArea, Department.StaffRooms);
        OfferDepartment("spa", 255, InSpa, Department.SpaRooms, QuietSpa);
        OfferLift();
        ChecksOnFoot();
    }

    /// <param name="quiet">What is told there while no guest is about, if that is anything else.</param>
    void OfferDepartment(string name, int caption, int place, Department department, int? quiet = null)
    {
        if (department.Status(hotel) == DepartmentStatus.None) return;
        Offer(name, caption, () =>
        {
            var isInUse = department.Equipment.Any(facility => facility.Built(hotel) == 1 && facility.Health(hotel) > 0);
            var working = place + FromHeadingToDepartment;
            if (isInUse) Enter(3, $"{name}:{GuestsUp}{string.Concat(department.Equipment.Select(IsReady))}", place, Now(working, quiet ?? working));
            else Enter(3, "zero", place, OutOfUse);
            Menu();
            OfferLift();
            ChecksOnFoot();
        });
    }

    /// <summary>One figure for the picture: 1 when it has been built and the builders are gone.</summary>
    int IsReady(Facility facility) => facility.Built(hotel) == 1 && (facility.Timer is null || facility.Timer(hotel) <= 0) ? 1 : 0;

    /// <summary>Back to the desk.</summary>
    [Button("rest", 224)]
    void f_1_office()
    {
        Spend(2);
        ShowOffice();
        game.SaveSoon();
        ChecksOnFoot();
    }

    /// <summary>Out to the island. From here on the hotel goes on alone, and is lived through at the next visit.</summary>
    [Button("rest", 225)]
    void exit()
    {
        const int minutes = 10;
        StoreLiveState();
        house = null;
        gm.dolphinTime = minutes;
        Spend(minutes);
        Go(SceneTable.Krestovsky);
    }
}
