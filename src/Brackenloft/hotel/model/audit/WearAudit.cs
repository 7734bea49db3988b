namespace Brackenloft.Hotels;

/// <summary>Everything in use grows a day older.</summary>
static class WearAudit
{
    /// <summary>One field for each thing: levels of a facility share theirs, and so do the three kettles.</summary>
    static readonly Field[] Equipment = [.. Facilities.All.DistinctBy(f => f.Id).Where(f => f.Id is not (54 or 55)).Select(f => f.Health)];

    public static void Run(HotelModel hotel)
    {
        hotel.engineering.kpd = Clock.Day;
        var wear = hotel.DailyWear;
        foreach (var health in Equipment)
        {
            if (health(hotel) > 0) health(hotel) -= wear;
        }
        foreach (var room in hotel.Rooms)
        {
            if (room.Occupied) room.health -= wear;
            room.health = Math.Max(0, room.health);
        }
    }
}
