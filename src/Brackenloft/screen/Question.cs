namespace Brackenloft;

/// <summary>A question with yes and no, over whatever is shown.</summary>
public static class Question
{
    /// <summary>Both answers take the question away before anything else happens.</summary>
    public static void Ask(Screen screen, string question, string yes, string no, Action onYes)
    {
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
