namespace Brackenloft;

/// <summary>
/// A place's numbered texts, put together from the lines of its text file. Lines are counted from 1, as an editor counts them.
/// </summary>
public sealed class TextTable(string[] lines)
{
    /// <summary>Ends a line of a list. Other than a new line, which begins a paragraph, it leaves no air.</summary>
    public const string NextRow = "\u2028";

    readonly Dictionary<int, string> entries = [];
    readonly HashSet<int> asked = [];

    /// <summary>An entry never composed is an empty text.</summary>
    public string this[int entry]
    {
        get => entries.GetValueOrDefault(entry, "");
        set => entries[entry] = value;
    }

    public IEnumerable<(int Number, string Text)> Entries => entries.Select(entry => (entry.Key, entry.Value));

    public string Line(int number)
    {
        asked.Add(number);
        return number >= 1 && number <= lines.Length ? lines[number - 1] : "";
    }

    /// <summary>Every line, one below the other.</summary>
    public string All => string.Join('\n', Enumerable.Range(1, lines.Length).Select(Line));

    /// <summary>The lines that somebody has asked for: one that is written and never among them stands in the wrong place.</summary>
    public IReadOnlySet<int> Asked => asked;

    /// <summary>The name of a place, as the first line of its texts.</summary>
    public string Heading(int line) => $"<h>{Line(line)}</h>";

    const string EndOfHeading = "</h>\n";

    /// <summary>A text without its heading.</summary>
    public static string BodyOf(string text) => text[StartOfBody(text)..];

    /// <summary>Puts paragraphs before a text, below its heading.</summary>
    public static string Begin(string text, params ReadOnlySpan<string> paragraphs)
    {
        var start = StartOfBody(text);
        foreach (var paragraph in paragraphs)
        {
            if (paragraph == "") continue;
            text = text.Insert(start, paragraph + "\n");
            start += paragraph.Length + 1;
        }
        return text;
    }

    static int StartOfBody(string text) =>
        text.IndexOf(EndOfHeading, StringComparison.Ordinal) is >= 0 and var end ? end + EndOfHeading.Length : 0;

    /// <summary>An entry of a heading and some lines, one below the other.</summary>
    public void Add(int entry, string heading, params ReadOnlySpan<int> numbers)
    {
        var text = heading;
        foreach (var number in numbers) text += "\n" + Line(number);
        entries[entry] = text;
    }

    /// <summary>An entry of a heading and the lines from one to another.</summary>
    public void AddSpan(int entry, string heading, int from, int to) =>
        Add(entry, heading, [.. Enumerable.Range(from, to - from + 1)]);

    /// <summary>Entries from <paramref name="first"/> on whose lines follow each other without a gap, as many to each as its length says.</summary>
    public void AddRun(int first, string heading, int line, params ReadOnlySpan<int> lengths)
    {
        foreach (var length in lengths)
        {
            AddSpan(first++, heading, line, line + length - 1);
            line += length;
        }
    }

    /// <summary>Entries <paramref name="first"/> to <paramref name="last"/> of one line each, beginning with <paramref name="line"/>.</summary>
    public void AddEach(int first, int last, string heading, int line)
    {
        for (var entry = first; entry <= last; entry++) Add(entry, heading, line + entry - first);
    }

    /// <summary>Entries without a heading, to stand behind a text that is already on screen.</summary>
    public void AddBare(int first, int last, int line, string before = "")
    {
        for (var entry = first; entry <= last; entry++) entries[entry] = before + Line(line + entry - first);
    }
}
