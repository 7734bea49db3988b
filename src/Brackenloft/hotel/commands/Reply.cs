namespace Brackenloft.Hotels;

public enum Outcome
{
    Done,
    NoMoney,
    /// <summary>Other work of the department has to end first.</summary>
    Busy,
    FloorFull,
    /// <summary>The owner dismissed the manager meanwhile: his screen stays as it is.</summary>
    Dismissed,
}

/// <summary>
/// What a command leaves for the screen to show: an entry of the hotel's text (0: the screen keeps its own)
/// and a line of the service texts below it (0: none).
/// </summary>
public readonly record struct Reply(Outcome Outcome, int Entry = 0, int Note = 0)
{
    // Service lines
    const int NotEnoughMoney = 28, NotEnoughArea = 29, BuildersCalled = 31;
    // Text entries
    const int RoomFloor = 8, WorkUnderWay = 43;

    public static readonly Reply NoMoney = new(Outcome.NoMoney, Note: NotEnoughMoney);
    public static readonly Reply Busy = new(Outcome.Busy, WorkUnderWay);
    public static readonly Reply Dismissed = new(Outcome.Dismissed);
    public static readonly Reply NoMoneyForRoom = new(Outcome.NoMoney, RoomFloor, NotEnoughMoney);
    public static readonly Reply FloorFull = new(Outcome.FloorFull, RoomFloor, NotEnoughArea);

    public static Reply Done(int entry) => new(Outcome.Done, entry);
    public static Reply RoomOrdered(int entry) => new(Outcome.Done, entry, BuildersCalled);

    /// <summary>Time has passed, so the player may have collapsed over the work.</summary>
    public bool TookTime => Outcome is Outcome.Done or Outcome.FloorFull;
}
