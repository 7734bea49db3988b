namespace Brackenloft;

/// <summary>A question with yes and no, over whatever is shown.</summary>
public static class Question
{
    /// <summary>Before a game is written over, in either menu.</summary>
    public static void Overwrite(Game game, Action onYes)
    {
        var texts = game.Texts("menu", "text");
        Ask(game.Screen, texts.Line(7), texts.Line(8), texts.Line(9), onYes);
    }

    /// <summary>One of the game's own questions.</summary>
    public static void Ask(Game game, int line, Action onYes)
    {
        var texts = game.Texts("game", "text");
        Ask(game.Screen, texts.Line(line), texts.Line(Message.Yes), texts.Line(Message.No), onYes);
    }

    /// <summary>Both answers take the question away before anything else happens.</summary>
    static void Ask(Screen screen, string question, string yes, string no, Action onYes)
    {
        if (screen.Dialogs is [.., { } open] && open.Text == question) Close(); // asked again, as by a second click on the window's cross
        var cancel = new Choice("no", no, Close);
        screen.Dialogs.Add(new Dialog
        {
            Name = "question",
            Text = question,
            Buttons = [
                new Choice("yes", yes, () =>
                {
                    Close();
                    onYes();
                }),
                cancel,
            ],
            Cancel = cancel,
        });

        void Close() => screen.Dialogs.RemoveAt(screen.Dialogs.Count - 1);
    }
}
