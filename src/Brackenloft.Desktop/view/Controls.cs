using SkiaSharp;

namespace Brackenloft.Desktop.View;

/// <summary>What the player does with mouse and keys, as presses of the game's choices.</summary>
public sealed class Controls(Game game, Hand hand)
{
    const float WheelStep = 60;

    // ---- Mouse: down and up on the same choice

    (string? Name, string? Caption) clicked;

    public void PointTo(SKPoint point) => (hand.Pointer, hand.IsPointing) = (point, true);

    /// <summary>The second half of a double click counts only for a choice that is still there: it must not turn a page that nobody has read.</summary>
    public void PointerDown(bool isRepeated = false)
    {
        var pointed = hand.Pointed?.Choice;
        hand.Held = isRepeated && (pointed?.Name, pointed?.Caption) != clicked ? null : pointed;
        hand.Focus = null;
    }

    public void PointerUp()
    {
        var held = hand.Held;
        hand.Held = null;
        if (held == null || !ReferenceEquals(hand.Pointed?.Choice, held)) return;
        clicked = (held.Name, held.Caption);
        game.PressSafely(held);
    }

    public void Wheel(float notches) => hand.Scrollable?.MoveBy(-notches * WheelStep);

    // ---- Keyboard

    /// <summary>From now on only the keyboard's choice shines, until the mouse moves again.</summary>
    public void TakeToKeys() => hand.IsPointing = false;

    public void Digit(int digit)
    {
        var choice = hand.Targets.Find(target => target.Digit == digit)?.Choice
            ?? hand.Targets.SelectMany(target => target.Choice.Behind).FirstOrDefault(behind => behind.Digit == digit);
        if (choice != null) game.PressSafely(choice);
    }

    public void Move(int right, int down)
    {
        BeginAtNo();
        hand.FocusTowards(right, down);
    }

    public void Tab(int step)
    {
        if (!BeginAtNo()) hand.FocusNext(step);
    }

    /// <summary>In a question the first key finds the harmless answer, and only an arrow that points to the other one leads on.</summary>
    bool BeginAtNo()
    {
        if (hand.Focus != null || game.Screen.Dialogs is not [.., { Name: "question" } question]) return false;
        hand.Focus = question.Cancel;
        return true;
    }

    public void ScrollPages(float pages) => hand.ScrollPages(pages);

    /// <summary>Presses the choice in focus, or the only answer that a message has.</summary>
    public void Confirm()
    {
        var choice = hand.Focus ?? (game.Screen.Dialogs.Count > 0 && hand.Targets is [var only] ? only.Choice : null);
        if (choice != null) game.PressSafely(choice);
    }

    /// <summary>Goes back by one step: out of a dialog, out of a panel, then to the game's menu.</summary>
    public void Escape()
    {
        var screen = game.Screen;
        if (screen.Dialogs is [.., var dialog])
        {
            if (dialog.Cancel is { } cancel) game.PressSafely(cancel);
            return;
        }
        var button = screen.Service != null ? "inventory" : screen.Map != null ? "map" : "main_menu";
        if (screen.PanelButtons.Find(choice => choice.Name == button) is { } choice) game.PressSafely(choice);
    }

    /// <summary>Ctrl with plus, minus and 0. The open menu's own buttons do it where there are some, so that it shows the new value.</summary>
    public void ResizeText(int step)
    {
        var wizard = game.Wizard;
        var (button, change) = step switch
        {
            > 0 => ("fontPlus", (Action)wizard.fontPlus),
            < 0 => ("fontMinus", wizard.fontMinus),
            _ => ("fontDefault", wizard.fontDefault),
        };
        if (game.Screen.Pressable.FirstOrDefault(choice => choice.Name == button) is { } choice) game.PressSafely(choice);
        else change();
    }

    // ---- Turning the page

    string? shownPanel;

    /// <summary>What stands open, for whoever asks whether it is still the same; nothing on a page of the story.</summary>
    string? Panel => game.Screen switch
    {
        { Dialogs: [.., var dialog] } => dialog.Name,
        { Title: not null } => "title",
        { Service: not null } => "service",
        _ => null,
    };

    /// <summary>Nothing carries over to a new page. Only a panel that was merely renewed keeps the keyboard's place.</summary>
    public void TurnPage()
    {
        var pressable = game.Screen.Pressable.ToArray();
        var isRenewed = Panel != null && Panel == shownPanel;
        shownPanel = Panel;
        if (!pressable.Any(choice => ReferenceEquals(choice, hand.Held))) hand.Held = null;
        if (hand.Focus is not { } focus || pressable.Any(choice => ReferenceEquals(choice, focus))) return;
        hand.Focus = isRenewed ? Array.Find(pressable, choice => choice.Name == focus.Name) : null;
    }
}
