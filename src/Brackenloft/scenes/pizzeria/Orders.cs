using System.Text.Json;

namespace Brackenloft.Scenes;

// What the cooking will work with: the pizza in hand and the guest's order.
public sealed partial class Pizzeria
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public Pizza pizza { get; private set; } = new();
    public Order order { get; } = new();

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
}
