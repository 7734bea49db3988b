namespace Brackenloft.Scenes;

// The four tables: who comes, what they wait for, and how that goes on while time passes.
public sealed partial class LobbyBar
{
    /// <summary>How far a table's drinks or its food are.</summary>
    const int Nothing = 0, Choosing = 1, Calling = 2, Ordered = 3, Served = 4, Finished = 5;

    /// <summary>How far a guest's own drink or dish is.</summary>
    const int BeingMade = 1, Ready = 2;

    /// <summary>The number of guests of a table that is to be cleared.</summary>
    const int Left = 9;

    static bool IsTaken(BarTable table) => table.guestnumber is not (0 or Left);

    /// <summary>Time in the bar also moves the shift and its tables on.</summary>
    protected override void Pass(int minutes)
    {
        gm.worktime += minutes;
        base.Pass(minutes);
        foreach (var table in gm.bar) MoveOn(table, minutes);
        SeatGuests(chance: 5);
        foreach (var table in gm.bar) MakeUpTheirMinds(table);
        foreach (var table in gm.bar) Cook(table);
    }

    /// <summary>Whoever runs out of a need is taken away and loses the shift, even for want of sleep.</summary>
    protected override void life(int minutes)
    {
        base.life(minutes);
        if (gm.parEnergy >= 1) return;
        gm.parEnergy = 800;
        gm.progul -= 1; // who collapses at work has not missed it
        TakeAway(SceneTable.Hospital);
    }

    /// <summary>Wherever the player is taken, the lost shift is told first.</summary>
    protected override void BreakOff()
    {
        EndShift();
        game.TellMishap(texts[11]);
    }

    void MoveOn(BarTable table, int minutes)
    {
        if (IsTaken(table)) table.mood = Math.Clamp(IsWaiting(table) ? table.mood - minutes : table.mood, 1, 200);
        if (table.t_drink != 0 && table.tend_drink <= gm.worktime) (table.drinkstatus, table.t_drink, table.tend_drink) = (Finished, 0, 0);
        if (table.t_food != 0 && table.tend_food <= gm.worktime) (table.foodstatus, table.t_food, table.tend_food) = (Finished, 0, 0);
        if (WantsToPay(table)) table.billstatus = 1;
    }

    static bool WantsToPay(BarTable table) => IsTaken(table) && table is { drinkstatus: Nothing, foodstatus: Nothing };

    static bool IsWaiting(BarTable table) => table.drinkstatus is Calling or Ordered or Finished || table.foodstatus is Calling or Ordered or Finished;

    /// <summary>Who wants something calls the waiter sooner or later.</summary>
    void MakeUpTheirMinds(BarTable table)
    {
        var (drinks, food) = (Roll(1, 100), Roll(1, 100));
        if (!IsTaken(table)) return;
        if (table.drinkstatus == Choosing && drinks <= 10) table.drinkstatus = Calling;
        if (table.foodstatus == Choosing && food <= 10) table.foodstatus = Calling;
    }

    void Cook(BarTable table)
    {
        for (var guest = 0; guest < table.spfo.Length; guest++)
        {
            if (table.spfo[guest] == BeingMade && table.endtime[guest] <= gm.worktime) table.spfo[guest] = Ready;
        }
    }

    // ---- Arrivals

    /// <summary>Free tables may get guests: fewer at night, more at a weekend.</summary>
    /// <param name="chance">Out of a hundred, on a weekday by day.</param>
    void SeatGuests(int chance)
    {
        foreach (var table in gm.bar)
        {
            var (arrival, size, type, look) = (Roll(1, 100), Roll(1, 100), Roll(1, 100), Roll(1, 100));
            if (gm.nighttime) arrival *= 2;
            if (gm.weekend) arrival /= 3;
            if (arrival > chance || table.guestnumber != 0) continue;

            table.guestnumber = Bands.Pick(size, (98, 8), (90, 7), (81, 6), (72, 5), (60, 4), (50, 3), (30, 2), (0, 1));
            table.guesttype = type <= 70 ? 1 : 2;
            table.guestlook = ChooseLook(table.guestnumber, look);
            table.drinkstatus = Choosing;
            if (table.guestlook != BarMenu.OfficePeople) table.foodstatus = Choosing;
            table.billstatus = 0;
            table.mood = Roll(BarMenu.LookOf(table.guestlook).Mood);
        }
    }

    int ChooseLook(int guests, int roll) => guests switch
    {
        1 => (roll - 1) / 25 + 1,
        > 4 => (roll - 1) / 20 + 1,
        _ when roll <= 90 => (roll - 1) / 18 + 1,
        _ => gm.nighttime ? Roll(1, 4) : BarMenu.OfficePeople,
    };

    int Roll((int Low, int High) range) => Roll(range.Low, range.High);
}
