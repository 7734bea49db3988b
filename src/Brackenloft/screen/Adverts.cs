namespace Brackenloft;

/// <summary>
/// A desktop has no advertising service, so the city advertises itself: a poster of one of its venues for a few real seconds.
/// Seen to the end it counts as completed; closed earlier, as skipped.
/// </summary>
public sealed class Adverts(Game game)
{
    const double Length = 5;

    static readonly string[] Venues = ["bosun", "burger", "hostel", "beer", "pizza", "herm"];

    /// <summary>There is nothing to load: the log only notes which placements a scene is ready to show.</summary>
    public void Load(string placement)
    {
        game.Log("Loading Ad: " + placement);
        NoteLoaded(placement);
    }

    void NoteLoaded(string placement) => game.Log("Ad Loaded: " + placement);

    /// <param name="reward">What a viewer who stays to the end gets.</param>
    public void Show(string placement, Action? reward = null)
    {
        var texts = game.Texts("adverts", "text");
        var waiting = game.Screen.Dialogs.Count(dialog => dialog.Poster != null); // two in a row are never the same
        var venue = (game.State.counter / 60 + waiting) % Venues.Length;
        var close = new Choice("closeAdvert", texts.Line(1), () => Close(placement, reward));
        game.Screen.Dialogs.Add(new Dialog
        {
            Name = "advert",
            Poster = Venues[venue],
            Text = texts.Line(2 + venue),
            SecondsLeft = Length,
            Buttons = [close],
            Cancel = close,
        });
    }

    /// <summary>Lets the poster's seconds run, while it is the thing being looked at.</summary>
    public bool Step(double seconds)
    {
        if (game.Screen.Dialogs is not [.., { Poster: not null, SecondsLeft: > 0 } advert]) return false;
        var shown = Math.Ceiling(advert.SecondsLeft);
        advert.SecondsLeft = Math.Max(advert.SecondsLeft - seconds, 0);
        return Math.Ceiling(advert.SecondsLeft) != shown;
    }

    void Close(string placement, Action? reward)
    {
        var isCompleted = game.Screen.Dialogs[^1].SecondsLeft <= 0;
        game.Screen.Dialogs.RemoveAt(game.Screen.Dialogs.Count - 1);
        if (!isCompleted) return;
        game.Log("Advert completed: " + placement);
        reward?.Invoke();
        NoteLoaded(placement);
    }
}
