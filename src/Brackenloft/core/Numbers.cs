using System.Globalization;

namespace Brackenloft;

/// <summary>Figures as the player reads them: grouped by the language of the game, never by the machine's.</summary>
public static class Numbers
{
    const string NoBreak = "\u00A0";

    static readonly NumberFormatInfo Russian = new() { NumberGroupSeparator = NoBreak, NumberDecimalSeparator = "," };
    static readonly NumberFormatInfo Others = new();

    /// <summary>15 000 in Russian, 15,000 elsewhere.</summary>
    public static string Grouped(long value, int language) =>
        value.ToString("N0", FormatOf(language));

    /// <summary>37,5 in Russian, 37.5 elsewhere; no more figures than there are.</summary>
    public static string Plain(double value, int language) => value.ToString("G15", FormatOf(language));

    static NumberFormatInfo FormatOf(int language) => language == 1 ? Russian : Others;

    public static string Money(long roubles, int language) => Grouped(roubles, language) + " ₽";
}
