using System.Text.Json;

namespace Brackenloft.Scenes;

// What the cooking will work with: the pizza in hand, the guest's order, and how both come about.
public sealed partial class Pizzeria
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public Pizza pizza { get; private set; } = new();
    public Order order { get; private set; } = new();
    public int var1 { get; private set; }

    /// <summary>The pizza that the current slot tells of. No save holds one yet, so it is blank.</summary>
    Pizza ReadPizza()
    {
        var path = game.Slots.PathOf(gm.socket);
        if (!game.Slots.Exists(gm.socket))
        {
            game.Log("pizza not found in " + path, LogLevel.Error);
            return new();
        }
        try
        {
            return JsonSerializer.Deserialize<Pizza>(game.Slots.ReadText(gm.socket), Fields) ?? new();
        }
        catch (Exception fault) when (fault is InvalidDataException or JsonException or IOException or UnauthorizedAccessException)
        {
            game.Log($"no pizza can be read from {path}: {fault.Message}", LogLevel.Warning);
            return new();
        }
    }

    /// <summary>A new order on an empty table. So far every level, day and hour brings the same blank one.</summary>
    public void create_order(int lvl, int day, int hour) => (pizza, order) = (new(), new());

    /// <summary>A number from 1 to 100.</summary>
    public int variator() => var1 = Roll(1, 100);

    /// <summary>Shows rows of equal cells.</summary>
    public void createTable(int cols, int rows, string[,] info) => game.Screen.Table = rows == 0 ? null : new Table(
        [.. Enumerable.Repeat(new Column("", 1.0 / cols), cols)],
        [.. Enumerable.Range(0, rows).Select(row => new Row([.. Enumerable.Range(0, cols).Select(column => info[row, column])]))]);
}
