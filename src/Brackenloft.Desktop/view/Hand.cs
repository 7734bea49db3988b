using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>A place on the page that answers to a press.</summary>
/// <param name="Digit">The key that presses it, if one does.</param>
public sealed record Target(Choice Choice, SKRect Box, int? Digit, Scroll? Within)
{
    public bool Contains(SKPoint point) => Box.Contains(point) && (Within == null || Within.Zone.Contains(point) && point.Y >= Within.Top);
}

/// <summary>How far a zone's content has been moved up.</summary>
public sealed class Scroll
{
    /// <summary>How far the content fades where it goes on, above or below.</summary>
    public const float Edge = 26;

    public string? Content;
    public SKRect Zone;
    public float Height, Offset;
    /// <summary>What lies over the zone's head, such as the names of a table's columns.</summary>
    public float Covered;

    /// <summary>From here on the content can be seen.</summary>
    public float Top => Zone.Top + Covered;

    public float Furthest => Math.Max(0, Height - Zone.Height);

    public bool MoveBy(float distance)
    {
        var former = Offset;
        Offset = Math.Clamp(Offset + distance, 0, Furthest);
        return Offset != former;
    }
}

/// <summary>What the player's pointer and keyboard are at: pointed at, held down, in focus. The page tells it what is where.</summary>
public sealed class Hand
{
    const double LightUp = .09, LightOut = .16;

    public readonly List<Target> Targets = [];
    public readonly Dictionary<string, Scroll> Scrolls = [];
    /// <summary>Scrolled zones of the page as it stands, the last on top.</summary>
    public readonly List<Scroll> Zones = [];

    /// <summary>How bright the window at a place is, 0 to 1. Places keep their light when the page changes under a resting pointer.</summary>
    readonly Dictionary<SKRect, double> lights = [];

    public SKPoint Pointer = new(-1, -1);
    public Choice? Held, Focus;

    public Target? Pointed => Targets.FindLast(target => target.Contains(Pointer));

    public bool IsHeld(Choice choice) => ReferenceEquals(Held, choice) && ReferenceEquals(Pointed?.Choice, choice);

    public bool IsFocused(Choice choice) => ReferenceEquals(Focus, choice);

    public double LightAt(SKRect box) => lights.GetValueOrDefault(box);

    /// <returns>Whether a light has changed.</returns>
    public bool Advance(double seconds)
    {
        var pointed = Pointed?.Box;
        if (pointed is { } box) lights.TryAdd(box, 0);
        var hasChanged = false;
        foreach (var (place, light) in lights.ToArray())
        {
            var next = Math.Clamp(light + (place == pointed ? seconds / LightUp : -seconds / LightOut), 0, 1);
            hasChanged |= next != light;
            if (next == 0) lights.Remove(place);
            else lights[place] = next;
        }
        return hasChanged;
    }

    public bool IsAnimating => lights.Any(light => light.Value < 1 || light.Key != Pointed?.Box) || Pointed is { } target && !lights.ContainsKey(target.Box);

    /// <summary>The zone under the pointer, if it can move, else the first one that can.</summary>
    public Scroll? Scrollable => Zones.FindLast(zone => zone.Furthest > 0 && zone.Zone.Contains(Pointer)) ?? Zones.Find(zone => zone.Furthest > 0);

    // ---- Keyboard

    public void FocusNext(int step)
    {
        if (Targets.Count == 0) return;
        var at = Targets.FindIndex(target => IsFocused(target.Choice));
        FocusOn(at < 0 ? (step > 0 ? Targets[0] : Targets[^1]) : Targets[(at + step + Targets.Count) % Targets.Count]);
    }

    /// <summary>The nearest target in a direction; straight ahead counts for more than sideways. The first step is to the page's first target.</summary>
    public void FocusTowards(int right, int down)
    {
        var from = Targets.Find(target => IsFocused(target.Choice));
        if (from == null)
        {
            FocusNext(1);
            return;
        }
        const float Touching = -1;
        var next = Targets
            .Where(target => target != from && Ahead(from.Box, target.Box, right, down) > Touching)
            .MinBy(target => Ahead(from.Box, target.Box, right, down) + 3 * Aside(from.Box, target.Box, right));
        FocusOn(next ?? from);
    }

    /// <summary>The gap between both in the direction; negative for what lies beside or behind.</summary>
    static float Ahead(SKRect from, SKRect to, int right, int down) => (right, down) switch
    {
        ( > 0, _) => to.Left - from.Right,
        ( < 0, _) => from.Left - to.Right,
        (_, > 0) => to.Top - from.Bottom,
        _ => from.Top - to.Bottom,
    };

    /// <summary>The gap between both across the direction; nothing when they overlap.</summary>
    static float Aside(SKRect from, SKRect to, int right) => right != 0
        ? Math.Max(0, Math.Max(from.Top - to.Bottom, to.Top - from.Bottom))
        : Math.Max(0, Math.Max(from.Left - to.Right, to.Left - from.Right));

    /// <summary>Moves a scrolled zone so that the whole target can be seen, clear of the faded edges.</summary>
    void FocusOn(Target target)
    {
        Focus = target.Choice;
        if (target.Within is not { } scroll) return;
        var (above, below) = (target.Box.Top - Scroll.Edge - scroll.Top, target.Box.Bottom + Scroll.Edge - scroll.Zone.Bottom);
        if (above < 0) scroll.MoveBy(above);
        else if (below > 0) scroll.MoveBy(below);
    }
}
