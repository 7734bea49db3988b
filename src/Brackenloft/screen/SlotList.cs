/*
 * Builds the dialog of save slots from a caller's texts and callbacks; choosing a slot hands its
 * number, counted from 0, to the caller, and back serves as both button and cancel.
 */
namespace Brackenloft;

/// <summary>The list of six save slots, as both menus show it.</summary>
public static class SlotList
{
    public static Dialog Create(Game game, string name, string heading, Func<int, string> describe, Action<int> choose, Choice back)
    {
        var empty = game.Texts("menu", "text").Line(16);
        return new Dialog
        {
            Name = name,
            Text = heading,
            Slots = [.. Enumerable.Range(0, SlotFiles.Count).Select(slot =>
            {
                // Emptiness is looked up once, when the list is built. The load menu dims an empty
                // slot, while other menus only add the note.
                var isEmpty = !game.Slots.Exists(slot);
                return new Choice("slot" + slot, describe(slot), () => choose(slot))
                {
                    Note = isEmpty ? empty : "",
                    IsDim = isEmpty && name == "load",
                };
            })],
            Buttons = [back],
            Cancel = back,
        };
    }
}
