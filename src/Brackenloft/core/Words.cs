namespace Brackenloft;

public static class Words
{
    /// <summary>Puts pieces of a line together, with a blank between them where the script has blanks.</summary>
    public static string Join(params ReadOnlySpan<string> pieces)
    {
        var line = "";
        foreach (var piece in pieces) line += NeedsBlank(line, piece) ? " " + piece : piece;
        return line;
    }

    /// <summary>Items in a row, divided as the language divides them.</summary>
    public static string List(IEnumerable<string> items, int language) => string.Join(language is 3 or 4 ? "、" : ", ", items);

    public static string FullStop(int language) => language is 3 or 4 ? "。" : ".";

    static bool NeedsBlank(string left, string right) =>
        left != "" && right != "" && !".,;:!?)".Contains(right[0]) && !IsWide(left[^1]) && !IsWide(right[0]);

    /// <summary>Chinese and Japanese characters and their punctuation fill a square and keep their own distance.</summary>
    static bool IsWide(char character) => character >= '\u2E80';
}
