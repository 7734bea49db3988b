namespace Brackenloft.Hotels;

/// <summary>How the repair list and the page of one repair call things, put together from the hotel's service texts.</summary>
public static class RepairNames
{
    // Service lines of department and thing, from the household equipment on
    static readonly (int Department, int Thing)[] Equipment = [
        (42, 18), (42, 19), (42, 20),
        (43, 61), (43, 62), (43, 63),
        (44, 39), (44, 40), (44, 41),
        (45, 53), (45, 54), (45, 55),
        (46, 56), (46, 57), (46, 58), (46, 59),
    ];

    public static string InList(HotelModel hotel, Facility facility, ServiceLines serv) => facility.Id switch
    {
        < Facilities.FirstId => RoomName(hotel, facility, serv),
        Facilities.Kitchen => $"{serv[78]} {serv[97]}",
        Facilities.Restaurant => serv[78],
        Facilities.LobbyBar => LobbyBar(hotel, serv),
        Facilities.SecurityEquipment => SecurityEquipment(facility, serv),
        _ => $"{serv[Words(facility).Department]} {serv[Words(facility).Thing]}",
    };

    public static string OnPage(HotelModel hotel, Facility facility, ServiceLines serv) => facility.Id switch
    {
        < Facilities.FirstId => $"{serv[69]} {RoomName(hotel, facility, serv)}",
        Facilities.Kitchen => $"{serv[97]} - {serv[108 + facility.Level]}",
        Facilities.Restaurant => $"{serv[78]} - {serv[112 + facility.Level]}",
        Facilities.LobbyBar => LobbyBar(hotel, serv),
        Facilities.SecurityEquipment => SecurityEquipment(facility, serv),
        _ => serv[Words(facility).Thing],
    };

    /// <summary>The service line that names a piece of equipment in the basement.</summary>
    public static int Thing(Facility facility) => Words(facility).Thing;

    static (int Department, int Thing) Words(Facility facility) => Equipment[facility.Id - Facilities.FirstId];

    static string RoomName(HotelModel hotel, Facility room, ServiceLines serv) =>
        $"{hotel.hotelroom[room.Id].number} {serv[63 + room.Level]}";

    /// <summary>Cafe, bar or cocktail bar.</summary>
    static string LobbyBar(HotelModel hotel, ServiceLines serv) =>
        $"{serv[79]} {serv[117 + hotel.lobby.bar + hotel.lobby.cocktailbar]}";

    static string SecurityEquipment(Facility facility, ServiceLines serv) => $"{serv[80]} {serv[122 + facility.Level]}";
}
