using System.Reflection;

namespace Brackenloft;

// What the player can press, and the usual steps from one press to the next.
public abstract partial class SceneFrame
{
    // A handler's name ends in the number of its button, from which the button's name and its line among the captions follow:
    // press003a010 makes 003a010 with line 10. A scene that counts otherwise says so here, a single odd button on its handler.
    protected virtual string NameOf(int button) => $"{number:000}a{button:000}";

    protected virtual int CaptionOf(int button) => button;

    (string Name, int Caption, int? Price) ButtonOf(MethodInfo handler)
    {
        var own = handler.GetCustomAttribute<ButtonAttribute>();
        int? price = own is { Price: > 0 } ? own.Price : null;
        if (own?.Name is { } odd) return (odd, own.Caption, price);
        var button = ButtonAttribute.NumberOf(handler.Name);
        return (NameOf(button), CaptionOf(button), price);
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
    protected void Offer(int button, Action press, int? price = null, string about = "") => Offer(NameOf(button), CaptionOf(button), press, price, about);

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

    /// <summary>Puts a choice in the place of the one with its name, if that is there: its price has changed meanwhile.</summary>
    protected void Renew(Choice choice)
    {
        var index = game.Screen.Choices.FindIndex(old => old.Name == choice.Name);
        if (index >= 0) game.Screen.Choices[index] = choice;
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

    /// <summary>Something that takes its minutes, has its text, and leaves one where one is, with the same choices.</summary>
    /// <param name="venue">The place that may close meanwhile.</param>
    protected void Stay(int minutes, int entry, Venue? venue = null)
    {
        Spend(minutes);
        Show(entry);
        if (venue == null) Checks();
        else Checks(venue);
    }

    /// <summary>Something that is asked or read once. Its button goes.</summary>
    protected void TalkOnce(Action handler, int minutes, int entry)
    {
        Spend(minutes);
        Show(entry);
        Remove(handler);
    }
}
