namespace Brackenloft;

/// <summary>Lines of the texts that belong to no place.</summary>
public static class Message
{
    public const int Understood = 1, DamagedSave = 2, BackupServed = 3, SaveFailed = 4, LeaveUnsaved = 5, Yes = 6, No = 7;
    public const int PressFailed = 11, RestartOwlCase = 12;

    /// <summary>The hotel's part of a save makes no sense. Whoever takes the job anew begins with another hotel.</summary>
    public const int DamagedHotel = 16;

    /// <summary>A lost mission can't begin again, because the save from before it is gone.</summary>
    public const int NothingToReturnTo = 10;

    /// <summary>Asked before something is broken off that no save can hold, or before a save that lacks it.</summary>
    public const int LeaveShift = 17, SaveShift = 18, LeaveMission = 19;

    public const int Saved = 20;

    /// <summary>Stands before the place of the log.</summary>
    public const int Fatal = 21;

    /// <summary>What a second start says before it ends, and what to do then.</summary>
    public const int AlreadyOpen = 13, BackToWindow = 14;
}
