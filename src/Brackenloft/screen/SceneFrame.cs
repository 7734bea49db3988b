namespace Brackenloft;

/// <summary>
/// What all scenes share, and the words in which their handlers are written. A scene's file begins with its menus,
/// in screen order; a handler changes the state, shows a text and offers what comes next.
/// </summary>
public abstract partial class SceneFrame
{
    readonly int number;
    readonly TextTable captions;

    int arrival;

    protected readonly Game game;
    protected readonly TextTable texts;

    /// <param name="number">The scene's number in the scene table.</param>
    /// <param name="place">The folder of its texts and captions, named like that of its code.</param>
    protected SceneFrame(Game game, int number, string place)
    {
        (this.game, this.number, TextsOf) = (game, number, place);
        texts = game.Texts(place, "text");
        captions = game.Texts(place, "captions");
    }

    /// <summary>The place whose texts are read here.</summary>
    public string TextsOf { get; }

    protected gameMaster gm => game.State;

    /// <summary>The scene appears, with its first text and a save behind it.</summary>
    /// <param name="isArrival">The player came here. A game loaded here has paid for its arrival before.</param>
    public void ComeUp(bool isArrival)
    {
        gm.scene = number;
        arrival = gm.counter / 60 + gm.counter / Clock.Day; // the days as well, or whoever comes at the same hour always reads the same
        ComposeTexts();
        Show(1);
        Open(isArrival);
        if (IsSavedOnArrival) game.SaveSoon();
    }

    protected virtual bool IsSavedOnArrival => true;

    public TextTable ComposeTexts()
    {
        Compose();
        return texts;
    }

    /// <summary>Puts the scene's numbered texts together.</summary>
    protected abstract void Compose();

    /// <summary>The scene comes up. Only an arrival costs time, fines or strength.</summary>
    protected virtual void Open(bool isArrival) => FirstPage();

    /// <summary>The place as one finds it: picture and first choices.</summary>
    protected abstract void FirstPage();

    /// <summary>Back to the first page of the place, out of a venue or up from the ground.</summary>
    protected void Return(int entry = 1)
    {
        FirstPage();
        Show(entry);
        Portrait("empty");
    }

    /// <summary>Out of a venue, back to the first page.</summary>
    protected void Leave(int minutes, int entry = 1)
    {
        Spend(minutes);
        Return(entry);
        Checks();
    }

    /// <summary>Once one's stay is over, one is put out and told so.</summary>
    /// <returns>Whether it is over.</returns>
    protected bool PutOut(bool isOver, int entry)
    {
        if (isOver) Return(entry);
        return isOver;
    }

    /// <summary>A place with a closing time.</summary>
    /// <param name="Opens">The first hour of the day in which it is open; it may close after midnight.</param>
    /// <param name="Out">The text for whoever is put out.</param>
    /// <param name="Minutes">How long that takes.</param>
    public sealed record Venue(int Opens, int Closes, int Out, int Minutes = 0)
    {
        public bool IsOpenAt(int hour) => Opens < Closes ? hour >= Opens && hour < Closes : hour >= Opens || hour < Closes;
    }

    protected bool IsOpen(Venue venue) => venue.IsOpenAt(gm.hour);

    /// <summary>Closing time: whoever is still inside and on their feet is put out.</summary>
    /// <returns>Whether somebody was.</returns>
    protected bool PutOut(Venue venue)
    {
        if (IsOpen(venue) || IsOnTheFloor) return false;
        SendOut(venue);
        return true;
    }

    /// <summary>Out of a venue that has closed, whatever one was doing in it.</summary>
    protected void SendOut(Venue venue)
    {
        if (venue.Minutes > 0) Spend(venue.Minutes);
        Return(venue.Out);
    }

    /// <summary>Hands over to the state what the scene holds itself. Called before every save and when the player leaves.</summary>
    public virtual void StoreLiveState()
    {
    }

    /// <summary>Whether there is any.</summary>
    public virtual bool HoldsLiveState => false;

    /// <summary>
    /// Before what no save can hold: whoever loses a mission or breaks off a shift comes back here with all they had done.
    /// Only the police gear is signed for anew.
    /// </summary>
    protected void SaveBeforehand()
    {
        if (!game.WithoutGear(game.TrySave)) game.TellOnArrival(Message.SaveFailed);
    }

    /// <summary>The question before the player breaks off what no save can hold. Null while nothing would be lost.</summary>
    public virtual int? LeaveQuestion => null;

    /// <summary>
    /// Brings the screen up to date with what the press has changed. Runs at the end of every status step, several times a press:
    /// it reads the state and takes no time.
    /// </summary>
    public virtual void Refresh()
    {
        if (FillingUp is { } choice) Renew(choice);
    }

    // ---- Time

    /// <summary>Minutes pass: on the clock, in the body, in the world. The calendar carries them over after the handler.</summary>
    protected void Spend(int minutes)
    {
        gm.minute += minutes;
        Pass(minutes);
    }

    protected void SpendHours(int hours)
    {
        gm.hour += hours;
        Pass(hours * 60);
    }

    /// <summary>From now to the next time that the clock shows a full hour; at that very minute a whole day.</summary>
    protected int MinutesUntil(int hour)
    {
        var minutes = (hour * 60 - (gm.hour * 60 + gm.minute)) % Clock.Day;
        return minutes > 0 ? minutes : minutes + Clock.Day;
    }

    /// <summary>
    /// What passing minutes do to body and world; the clock has moved already. Every way to spend time leads through here,
    /// so a scene with a life of its own adds it here and misses nothing.
    /// </summary>
    protected virtual void Pass(int minutes)
    {
        life(minutes);
        world.worldlife(gm, minutes);
    }

    // ---- Ways and chance

    /// <summary>Asks for another scene. It comes up after the handler; the last one asked for wins.</summary>
    protected void Go(string asset, string why = "") => game.Go(asset, why);

    /// <summary>Walks to another scene.</summary>
    protected void Walk(int minutes, string asset, string why = "")
    {
        Spend(minutes);
        Go(asset, why);
    }

    /// <summary>A whole number between the bounds, both included.</summary>
    protected int Roll(int low, int high) => game.Dice.Roll(low, high);
}
