using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>A place on the page that answers to a press.</summary>
/// <param name="Digit">The key that presses it, if one does.</param>
public sealed record Target(Choice Choice, SKRect Box, int? Digit, Scroll? Within)
{
    public bool Contains(SKPoint point) => Box.Contains(point) && (Within == null || Within.Zone.Contains(point) && point.Y >= Within.Top);

    /// <summary>Not scrolled away, or only by its lesser part.</summary>
    public bool IsInSight => Within == null || Box.MidY > Within.Top && Box.MidY < Within.Zone.Bottom;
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
    /// <summary>Of a zone's height. What stood at its edge stays in sight.</summary>
    const float PageShare = .85f;
    /// <summary>The gap between neighbours may be rounded away.</summary>
    const float Touching = -1;

    public readonly List<Target> Targets = [];
    public readonly Dictionary<string, Scroll> Scrolls = [];
    /// <summary>Scrolled zones of the page as it stands, the last on top.</summary>
    public readonly List<Scroll> Zones = [];

    /// <summary>How bright the window at a place is, 0 to 1. Places keep their light when the page changes under a resting pointer.</summary>
    readonly Dictionary<SKRect, double> lights = [];

    /// <summary>How far down a list of choices has begun since it came up.</summary>
    public (string Choices, float Top) Lowest = ("", 0);

    public SKPoint Pointer = new(-1, -1);
    /// <summary>The mouse was used last, not the keyboard.</summary>
    public bool IsPointing = true;
    public Choice? Held, Focus;

    public Target? Pointed => IsPointing ? Targets.FindLast(target => target.Contains(Pointer)) : null;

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

    Target? Focused => Targets.Find(target => IsFocused(target.Choice));

    public void FocusNext(int step)
    {
        if (Targets.Count == 0) return;
        var from = Focused;
        FocusOn(from is { IsInSight: true } ? Targets[(Targets.IndexOf(from) + step + Targets.Count) % Targets.Count] : Start(from, step));
    }

    /// <summary>Where the keys begin, or go on when their place has been scrolled away: at what the player sees.</summary>
    Target Start(Target? lost, int step)
    {
        var seen = Targets.FindAll(target => target.IsInSight && (lost == null || target.Within == lost.Within));
        return seen.Count == 0 ? lost ?? Targets[0] : step > 0 ? seen[0] : seen[^1];
    }

    /// <summary>
    /// The nearest target in a direction; straight ahead counts for more than sideways. Only the focus's own zone scrolls for it:
    /// what is out of sight in another one lies under the rest of the page. The first step is to the page's first target.
    /// </summary>
    public void FocusTowards(int right, int down)
    {
        var from = Focused;
        if (from is not { IsInSight: true })
        {
            FocusNext(from == null ? 1 : right + down);
            return;
        }
        var next = Targets
            .Where(target => target != from && (target.IsInSight || target.Within == from.Within) && Ahead(from.Box, target.Box, right, down) > Touching)
            .MinBy(target => Ahead(from.Box, target.Box, right, down) + 3 * Aside(from.Box, target.Box, right));
        FocusOn(next ?? from);
    }

    /// <summary>Scrolls by pages, infinitely many to the start or the end. In a list that scrolls the focus goes along, and where nothing does it goes alone.</summary>
    public void ScrollPages(float pages)
    {
        if (Focused is { IsInSight: true } from && (from.Within?.Furthest > 0 || Scrollable == null) && PagesAway(from, pages) is { } next) FocusOn(next);
        else if (Scrollable is { } scroll) scroll.MoveBy(pages * scroll.Zone.Height * PageShare);
    }

    /// <summary>The furthest target straight above or below within so many pages.</summary>
    Target? PagesAway(Target from, float pages)
    {
        var reach = Math.Abs(pages) * PageShare * (from.Within?.Zone.Height ?? float.MaxValue);
        return Targets
            .Where(target => target != from && target.Within == from.Within && Aside(from.Box, target.Box, right: 0) == 0)
            .Where(target => Gap(target) > Touching && Gap(target) <= reach)
            .MaxBy(Gap);

        float Gap(Target target) => Ahead(from.Box, target.Box, right: 0, Math.Sign(pages));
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

    /// <summary>
    /// Moves a scrolled zone so that the whole target can be seen, clear of the faded edges. With the first one comes what stands above it,
    /// such as the words before a table.
    /// </summary>
    void FocusOn(Target target)
    {
        Focus = target.Choice;
        if (target.Within is not { } scroll) return;
        var (above, below) = (target.Box.Top - Scroll.Edge - scroll.Top, target.Box.Bottom + Scroll.Edge - scroll.Zone.Bottom);
        var isFirst = !Targets.Exists(other => other.Within == scroll && other.Box.Top < target.Box.Top);
        if (isFirst && below + scroll.Offset <= 0) scroll.MoveBy(float.NegativeInfinity);
        else if (above < 0) scroll.MoveBy(above);
        else if (below > 0) scroll.MoveBy(below);
    }
}
