namespace Brackenloft;

public static class Clock
{
    /// <summary>In minutes.</summary>
    public const int Day = 24 * 60;

    /// <summary>Values of <see cref="gameMaster.weekday"/>.</summary>
    public const int Monday = 1, Sunday = 7;
}
