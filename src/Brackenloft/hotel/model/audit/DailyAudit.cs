namespace Brackenloft.Hotels;

/// <summary>The hotel's day, closed at eight in the morning. Each step works on what the one before left.</summary>
static class DailyAudit
{
    /// <summary>False when the owner has had enough; the day then stays open.</summary>
    public static bool Run(HotelModel hotel, int month)
    {
        StaffAudit.Learn(hotel);
        StaffAudit.Motivate(hotel);
        StaffAudit.CountNotice(hotel);
        StaffAudit.PayWages(hotel);

        DepartmentAudit.Recount(hotel);
        DepartmentAudit.SetStatuses(hotel);

        ElectricityAudit.Run(hotel, month);
        WaterAudit.Run(hotel);
        CostAudit.Run(hotel);
        WearAudit.Run(hotel);

        if (!OwnerAudit.KeepsManager(hotel)) return false;

        ServiceAudit.Laundry(hotel);
        ServiceAudit.DryCleaning(hotel);
        VenueAudit.Restaurant(hotel);
        VenueAudit.LobbyBar(hotel);
        ServiceAudit.RoomService(hotel);
        ServiceAudit.Spa(hotel);

        DayClose.Run(hotel);
        return true;
    }
}
