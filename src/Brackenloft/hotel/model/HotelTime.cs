namespace Brackenloft.Hotels;

/// <summary>
/// The one way to let time pass inside the hotel. <paramref name="life"/> is the scene's: it drains the player's needs
/// and lets the world outside go on.
/// </summary>
public sealed class HotelTime(HotelModel hotel, Action<int> life)
{
    /// <summary>
    /// Tells false when the manager was dismissed meanwhile: the caller then stops where it is,
    /// without payment, text or new buttons. The clock is not carried here, so the hotel sees the hour in which the action began.
    /// </summary>
    public bool Spend(int minutes)
    {
        var gm = hotel.gm;
        gm.minute += minutes;
        life(minutes);
        return hotel.dolphinLife(minutes, gm.hour, gm.day, gm.weekday, gm.month);
    }
}
