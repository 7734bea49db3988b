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
}
