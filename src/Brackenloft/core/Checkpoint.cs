namespace Brackenloft;

/// <summary>A moment to which the game can return: the state and what the player saw.</summary>
public sealed class Checkpoint
{
    readonly gameMaster gm;
    readonly Screen screen, shown = new();
    readonly List<(SavedValue Value, object? Held, Array? Content)> values = [];

    public Checkpoint(gameMaster gm, Screen screen)
    {
        (this.gm, this.screen) = (gm, screen);
        shown.TakeOver(screen);
        // An open panel fills itself anew with every press, so only the page below it can be kept.
        shown.Service = null;
        foreach (var value in SaveSchema.Values)
        {
            var held = value.Get(gm);
            values.Add((value, held, (held as Array)?.Clone() as Array));
        }
    }

    /// <summary>Arrays get their former content back in place: a scene may hold them as well.</summary>
    public void Restore()
    {
        foreach (var (value, held, content) in values)
        {
            if (content != null) Array.Copy(content, (Array)held!, content.Length);
            value.Set(gm, held);
        }
        screen.TakeOver(shown);
    }
}
