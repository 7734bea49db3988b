namespace Brackenloft;

// What the player reads and sees.
public abstract partial class SceneFrame
{
    protected void Show(int entry) => game.Screen.Text = Read(entry);

    /// <summary>Shows how a deal went: its text, or the next one, which refuses it.</summary>
    protected bool Deal(bool isDone, int entry)
    {
        Show(isDone ? entry : entry + 1);
        return isDone;
    }

    protected void Append(int entry) => game.Screen.Text += Read(entry);

    protected void Append(string text) => game.Screen.Text += text;

    /// <summary>Tells, above what is on screen, what came first.</summary>
    protected void ShowBefore(int entry) => game.Screen.Text = TextTable.Begin(game.Screen.Text, TextTable.BodyOf(Read(entry)));

    /// <summary>Goes on to another place, whose text keeps what is on screen above itself, under its own heading.</summary>
    protected void Afterwards(Action next)
    {
        var before = TextTable.BodyOf(game.Screen.Text);
        next();
        game.Screen.Text = TextTable.Begin(game.Screen.Text, before);
    }

    /// <summary>What is on screen has ended in another place.</summary>
    /// <param name="line">That of the place's name.</param>
    protected void ChangeHeading(int line) => game.Screen.Text = $"{texts.Heading(line)}\n{TextTable.BodyOf(game.Screen.Text)}";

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

    /// <summary>A line of its own, put together from its pieces.</summary>
    protected void AppendLine(params ReadOnlySpan<string> pieces) => Append("\n" + Words.Join(pieces));

    protected void AppendLine(int caption) => AppendLine(Caption(caption));

    /// <summary>A line that ends in a sum.</summary>
    protected void AppendSum(int caption, long roubles) => AppendLine(Caption(caption), Money(roubles));

    /// <summary>Changes the picture, and with it whether there is weather.</summary>
    protected void Place(string picture, bool isOutside = false)
    {
        game.Screen.Place = picture;
        gm.outside = isOutside;
    }
}
