using System.Reflection;
using Brackenloft.Scenes;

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
        arrival = gm.counter / 60;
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
    protected sealed record Venue(int Opens, int Closes, int Out, int Minutes = 0);

    protected bool IsOpen(Venue venue) => venue.Opens < venue.Closes
        ? gm.hour >= venue.Opens && gm.hour < venue.Closes
        : gm.hour >= venue.Opens || gm.hour < venue.Closes;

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
    /// Brings the screen up to date with what the press has changed. Runs at the end of every status step, several times a press:
    /// it reads the state and takes no time.
    /// </summary>
    public virtual void Refresh()
    {
    }

    // ---- Text and picture

    protected void Show(int entry) => game.Screen.Text = Read(entry);

    /// <summary>Shows how a deal went: its text, or the next one, which refuses it.</summary>
    protected bool Deal(bool isDone, int entry)
    {
        Show(isDone ? entry : entry + 1);
        return isDone;
    }

    protected void Append(int entry) => game.Screen.Text += Read(entry);

    protected void Append(string text) => game.Screen.Text += text;

    /// <summary>Goes on in the same paragraph.</summary>
    protected void Continue(int entry) => Continue(Read(entry));

    protected void Continue(string text) => game.Screen.Text = Words.Join(game.Screen.Text, text);

    /// <summary>A text as it reads this time.</summary>
    string Read(int entry) => texts[entry].Contains('|')
        ? string.Join('\n', texts[entry].Split('\n').Select(line => line.Contains('|') ? InTurn(line) : line))
        : texts[entry];

    /// <summary>How often each line has been read since the scene came up.</summary>
    readonly Dictionary<string, int> read = [];

    /// <summary>Grows with the hours, so that each visit begins with other versions. It stands still while the player stays.</summary>
    protected virtual int FirstTurn => arrival;

    /// <summary>A line that is read again and again holds several versions, divided by bars. They take turns.</summary>
    protected string InTurn(string line)
    {
        const int Stride = 7; // shares no factor with the usual numbers of versions, so all of them come first some day
        var versions = line.Split('|');
        var turn = read[line] = read.GetValueOrDefault(line) + 1;
        return versions[(FirstTurn * Stride + turn - 1) % versions.Length].Trim();
    }

    protected void Portrait(string id) => game.Wizard.portrait_change(id);

    /// <summary>A sum as the player reads it.</summary>
    protected string Money(long roubles) => Numbers.Money(roubles, gm.language);

    /// <summary>The same without its sign, for texts that name the currency themselves.</summary>
    protected string Grouped(long sum) => Numbers.Grouped(sum, gm.language);

    /// <summary>A line of its own that ends in a sum.</summary>
    protected void AppendSum(int caption, long roubles) => Append("\n" + Words.Join(Caption(caption), Money(roubles)));

    /// <summary>Changes the picture, and with it whether there is weather.</summary>
    protected void Place(string picture, bool isOutside = false)
    {
        game.Screen.Place = picture;
        gm.outside = isOutside;
    }

    // ---- Choices

    /// <summary>
    /// A button's name and its line among the captions, read off the handler's name: press003a010 makes 003a010 with line 10.
    /// A scene that counts otherwise says so here, a single odd button on its handler.
    /// </summary>
    protected virtual (string Name, int Caption) ButtonOf(string handler)
    {
        var number = ButtonAttribute.NumberOf(handler);
        return (handler["press".Length..], number);
    }

    (string Name, int Caption, int? Price) ButtonOf(MethodInfo handler)
    {
        var own = handler.GetCustomAttribute<ButtonAttribute>();
        var (name, caption) = own?.Name is { } odd ? (odd, own.Caption) : ButtonOf(handler.Name);
        return (name, caption, own is { Price: > 0 } ? own.Price : null);
    }

    /// <summary>The scene's captions, each with the buttons that bear it and their handlers, for whoever looks up a number.</summary>
    public IEnumerable<(int Line, string Words, string[] Buttons)> ListCaptions(int last)
    {
        var handlers = GetType().GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)
            .Where(ButtonAttribute.IsHandler).ToLookup(handler => ButtonOf(handler).Caption, handler => $"{ButtonOf(handler).Name} {handler.Name}");
        return Enumerable.Range(1, last).Select(line => (line, Caption(line),
            line == Fall?.Caption ? [.. handlers[line], Fall.Name + " " + nameof(pressstand)] : handlers[line].ToArray()));
    }

    /// <summary>Replaces all choices. Handlers that are null are left out.</summary>
    protected void Menu(params ReadOnlySpan<Action?> handlers)
    {
        game.Screen.Choices.Clear();
        Offer(handlers);
    }

    /// <summary>Adds choices below those that are there.</summary>
    protected void Offer(params ReadOnlySpan<Action?> handlers)
    {
        foreach (var handler in handlers)
        {
            if (handler != null) game.Screen.Choices.Add(ChoiceOf(handler));
        }
    }

    /// <summary>A numbered button whose handler is not a method of its own, such as a row of a table.</summary>
    protected void Offer(int button, Action press, int? price = null, string about = "") => Offer(NameOf(button), button, press, price, about);

    protected virtual string NameOf(int button) => $"{number:000}a{button:000}";

    /// <param name="about">The person or thing that the caption speaks of.</param>
    protected void Offer(string name, int caption, Action press, int? price = null, string about = "") =>
        game.Screen.Choices.Add(ChoiceOf(name, caption, press, price, about));

    /// <summary>A choice for elsewhere than the list, such as a board.</summary>
    protected Choice ChoiceOf(Action handler)
    {
        var (name, caption, price) = ButtonOf(handler.Method);
        return ChoiceOf(name, caption, handler, price);
    }

    protected Choice ChoiceOf(string name, int caption, Action press, int? price = null, string about = "")
    {
        var words = Words.Join(Caption(caption), about);
        return new(name, price is { } sum ? $"{words} ({Money(sum)})" : words, press);
    }

    protected string Caption(int line) => captions.Line(line);

    /// <summary>Takes the handler's first button away, if it is there.</summary>
    protected void Remove(Action handler)
    {
        var name = ButtonOf(handler.Method).Name;
        var index = game.Screen.Choices.FindIndex(choice => choice.Name == name);
        if (index >= 0) game.Screen.Choices.RemoveAt(index);
    }

    protected bool IsOffered(Action handler)
    {
        var name = ButtonOf(handler.Method).Name;
        return game.Screen.Choices.Exists(choice => choice.Name == name);
    }

    /// <summary>The last of the choices has been taken away, such as the last question of a talk.</summary>
    protected bool IsAllSaid => game.Screen.Choices.Count == 0;

    /// <summary>One step on: its minutes, its text, and what can be done next.</summary>
    protected void Proceed(int minutes, int entry, params ReadOnlySpan<Action?> next)
    {
        Spend(minutes);
        Show(entry);
        Menu(next);
    }

    /// <summary>Something that is asked or read once. Its button goes.</summary>
    protected void TalkOnce(Action handler, int minutes, int entry)
    {
        Spend(minutes);
        Show(entry);
        Remove(handler);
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

    // ---- Ways

    /// <summary>Asks for another scene. It comes up after the handler; the last one asked for wins.</summary>
    protected void Go(string asset, string why = "") => game.Go(asset, why);

    /// <summary>Walks to another scene.</summary>
    protected void Walk(int minutes, string asset)
    {
        Spend(minutes);
        Go(asset);
    }

    // ---- Money and chance

    /// <summary>Takes the price from cash and card, or nothing when they do not cover it.</summary>
    protected bool TryPay(int price)
    {
        if (!CanPay(price)) return false;
        world.payment(gm, price);
        return true;
    }

    /// <summary>Whether cash and card cover a price.</summary>
    protected bool CanPay(int price)
    {
        world.checkmoney(gm);
        return gm.totalMoney >= price;
    }

    protected bool TryPayCash(int price)
    {
        if (gm.invMoney < price) return false;
        gm.invMoney -= price;
        return true;
    }

    /// <summary>A whole number between the bounds, both included.</summary>
    protected int Roll(int low, int high) => game.Dice.Roll(low, high);
}
