using System.Reflection;
using System.Text.RegularExpressions;

namespace Brackenloft;

/// <summary>What a handler's button has of its own: a price, or a name and a caption that do not follow from the handler's number.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed partial class ButtonAttribute(string? name = null, int caption = 0) : Attribute
{
    public string? Name => name;
    /// <summary>The line among the scene's captions.</summary>
    public int Caption => caption;
    /// <summary>In roubles, to be read on the button; 0 for nothing.</summary>
    public int Price { get; init; }

    /// <summary>Whether a method is a choice's handler: it has a number, or its button says who it is.</summary>
    public static bool IsHandler(MethodInfo method) =>
        method.ReturnType == typeof(void) && method.GetParameters().Length == 0
        && (Numbered().IsMatch(method.Name) || method.GetCustomAttribute<ButtonAttribute>()?.Name != null);

    /// <summary>The number at the end of a handler's name.</summary>
    /// <exception cref="ArgumentException">It has none.</exception>
    public static int NumberOf(string handler) => Numbered().Match(handler) is { Success: true } match
        ? int.Parse(match.Groups[1].Value)
        : throw new ArgumentException($"The button of {handler} is unknown. Number the handler like its neighbours, give it a [Button] with name and caption, or offer it with both.");

    // The lookbehinds refuse a number in two parts, such as press126_1, and any digits of its second part, such as the last one of press126_12.
    [GeneratedRegex(@"^press\w*?(?<!\d_)(?<!\d)(\d+)$")]
    private static partial Regex Numbered();
}
