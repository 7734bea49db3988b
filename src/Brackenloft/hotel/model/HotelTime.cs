namespace Brackenloft.Hotels;

/// <summary>
/// How time passes for the hotel. Its scene spends the minutes as every scene does, through <paramref name="spend"/>,
/// and passes them on to <see cref="Live"/>; <paramref name="autosave"/> writes the slot after each day's audit,
/// <paramref name="dismissed"/> shows the manager the door.
/// </summary>
public sealed class HotelTime(HotelModel hotel, Action<int> spend, Action? autosave = null, Action? dismissed = null)
{
    const int Hour = 60, Year = 365 * Clock.Day;

    readonly gameMaster gm = hotel.gm;

    /// <summary>The owner has had enough of the manager. His mood never rises from the bottom again, so this also holds after loading.</summary>
    public bool IsOver => hotel.dolphin.vovanMood == 0;

    /// <summary>
    /// Tells false when the manager was dismissed meanwhile: the caller then stops where it is, without payment, text or new buttons.
    /// </summary>
    public bool Spend(int minutes)
    {
        spend(minutes);
        return !IsOver;
    }

    /// <summary>
    /// The hotel's share of minutes spent in it, which the clock shows already. The hotel sees the hour in which they began:
    /// a night's sleep passes through all of its hours.
    /// </summary>
    public void Live(int minutes)
    {
        var age = hotel.dolphin.age;
        var began = HotelClock.Before(gm, minutes);
        if (!Tick(minutes, began.Hour, began.Day, began.Weekday, began.Month) || hotel.dolphin.age == age) return;
        hotel.saveToGM();
        autosave?.Invoke();
    }

    /// <summary>
    /// Lives through the time that the manager was away, hour by hour, so that everything happens at its hour.
    /// After a longer absence than a year, only one year is lived through.
    /// </summary>
    public bool CatchUp()
    {
        if (gm.dolphinTime < 1) return true;
        var kept = !HotelClock.IsSet(gm) || Replay(Math.Min(gm.dolphinTime, Year));
        HotelClock.SetToWorld(gm);
        gm.dolphinTime = 0;
        return kept;
    }

    public bool IsManagerHungry => gm.parHunger <= 200;

    /// <summary>The office's hour of work; a hungry manager gives up after a minute.</summary>
    public bool work_1_hour() => Spend(IsManagerHungry ? 1 : Hour);

    /// <summary>An hour that costs neither strength nor food.</summary>
    public bool plushour() => SpendFresh(Hour);

    /// <summary>Ten minutes in which the whole staff learns as much as in a good week.</summary>
    public bool expPlus()
    {
        // The levels follow at the next audit
        foreach (var staff in hotel.hotelstaff.Where(s => s.Employed)) staff.exp = Saturated.Int(staff.exp + 1_000_000L);
        return SpendFresh(10);
    }

    /// <summary>Three days of the hotel's life that leave the player as he is.</summary>
    public bool plusday()
    {
        HotelClock.SetToWorld(gm);
        gm.minute += 3 * Clock.Day;
        return Replay(3 * Clock.Day);
    }

    bool SpendFresh(int minutes)
    {
        gm.Feel(energy: minutes, hunger: minutes);
        return Spend(minutes);
    }

    bool Replay(int minutes)
    {
        for (; minutes > 0; minutes -= Hour)
        {
            var step = Math.Min(minutes, Hour);
            HotelClock.Advance(gm, step);
            if (!Tick(step, gm.dHour, gm.dDay, gm.dWeekday, gm.dMonth)) return false;
        }
        return true;
    }

    bool Tick(int minutes, int hour, int day, int weekday, int month)
    {
        if (IsOver) return false;
        if (hotel.dolphinLife(minutes, hour, day, weekday, month)) return true;
        dismissed?.Invoke();
        return false;
    }
}
