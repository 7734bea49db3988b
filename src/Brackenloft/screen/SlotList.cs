namespace Brackenloft;

/// <summary>The list of six save slots, as both menus show it.</summary>
public static class SlotList
{
    public static Dialog Create(string name, string heading, Func<int, string> describe, Action<int> choose, Choice back) => new()
    {
        Name = name,
        Text = heading,
        Slots = [.. Enumerable.Range(0, SlotFiles.Count).Select(slot => new Choice("slot" + slot, describe(slot), () => choose(slot)))],
        Buttons = [back],
        Cancel = back,
    };

    /// <summary>A question over whatever is shown; both answers take it away first.</summary>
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
