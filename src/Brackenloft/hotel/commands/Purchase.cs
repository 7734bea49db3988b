namespace Brackenloft.Hotels;

/// <summary>
/// Something the hotel can buy. Things with levels have a row for each, under one <paramref name="Name"/>.
/// </summary>
/// <param name="Menu">The screen that offers it.</param>
/// <param name="Minutes">What the order takes of the manager's day; the builders start after it.</param>
/// <param name="WaitsFor">Timers of other work that has to be over first.</param>
/// <param name="Entry">The text after the purchase.</param>
public sealed record Purchase(
    string Name, string Menu, string Button, int Caption,
    Predicate<HotelModel> Offered, Func<HotelModel, int> Price, int Minutes, Field[] WaitsFor, int Entry,
    Action<HotelModel> Install)
{
    /// <summary>The department of the basement that begins with it.</summary>
    public Department? Opens { get; init; }
}
