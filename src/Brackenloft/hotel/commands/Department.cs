namespace Brackenloft.Hotels;

/// <summary>A department in the basement with the equipment that can be put into it.</summary>
/// <param name="OrderMinutes">What ordering one piece of equipment takes.</param>
/// <param name="ReplacesWorn">Whether a worn-out thing is offered anew.</param>
public sealed record Department(
    string Menu, int FirstId, int LastId, Field Status, Field Timer, int OrderMinutes, bool ReplacesWorn = true)
{
    const int BuildingMinutes = 720;

    public static readonly Department
        Housekeeping = new("hk", 50, 52, h => ref h.hk.status, h => ref h.hk.hkConstruction, 60),
        BoilerRoom = new("boil", 53, 55, h => ref h.boiler.status, h => ref h.boiler.boilerConstruction, 60),
        EnergyCentre = new("energy", 56, 58, h => ref h.energy.status, h => ref h.energy.energyConstruction, 60),
        StaffRooms = new("staff", 59, 61, h => ref h.staffarea.status, h => ref h.staffarea.staffConstruction, 15),
        SpaRooms = new("spa", 62, 65, h => ref h.spa.status, h => ref h.spa.spaConstruction, 25, ReplacesWorn: false);

    /// <summary>In the order in which they lie along the corridor.</summary>
    public static readonly Department[] All = [Housekeeping, BoilerRoom, EnergyCentre, StaffRooms, SpaRooms];

    public static Department With(int id) => All.Single(d => id >= d.FirstId && id <= d.LastId);

    public Facility[] Equipment { get; } = [.. Facilities.All.Where(f => f.Id >= FirstId && f.Id <= LastId)];

    /// <summary>One job at a time: the department itself and everything else in it must be finished.</summary>
    public Field[] WorkBesides(Facility facility) =>
        [Timer, .. Equipment.Where(f => f != facility).Select(f => f.Timer).OfType<Field>()];

    /// <summary>Bare walls, whatever stood here before an earlier demolition.</summary>
    public void Open(HotelModel hotel)
    {
        Clear(hotel);
        Status(hotel) = 1;
        Timer(hotel) = BuildingMinutes;
        foreach (var facility in Equipment)
        {
            // The spa's rooms keep their condition until each is built anew
            if (this != SpaRooms) facility.Health(hotel) = 0;
            if (facility.Timer != null) facility.Timer(hotel) = 0;
        }
        if (this == Housekeeping) hotel.hk.maids = hotel.hk.cleaners = 0;
    }

    public void Clear(HotelModel hotel)
    {
        Status(hotel) = 0;
        foreach (var facility in Equipment) facility.Built(hotel) = 0;
        // Until there are maids a firm cleans the house
        if (this == Housekeeping) hotel.hk.outsource = 1;
    }
}
