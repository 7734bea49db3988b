namespace Brackenloft;

/// <summary>The page of carried things: press one to read about it, and to use it if it has a use.</summary>
public sealed class Inventory(ServicePanel panel)
{
    gameMaster gm => panel.State;

    public void pressInventory()
    {
        panel.Text = panel.Line(1);
        List();
    }

    void List()
    {
        panel.ClearEntries();
        foreach (var item in Items.All)
        {
            if (item.IsHeld(gm)) panel.AddEntry(item.Name, item.Caption, () => Press(item), item.Count(gm));
        }
    }

    void Press(Item item)
    {
        panel.Text = item.Describe(panel);
        OfferUses(item);
    }

    void OfferUses(Item item)
    {
        foreach (var use in item.Uses)
        {
            if (use.IsOffered(gm)) panel.AddUse(use.Name, use.Caption, () => Use(item, use));
        }
    }

    void Use(Item item, Use use)
    {
        if (!item.IsHeld(gm)) return;
        panel.Text = use.Act(panel);
        List();
        if (!item.IsHeld(gm)) return;
        panel.KeepOpen(item.Name);
        OfferUses(item);
    }
}

/// <summary>A thing to carry: when it is listed, how it is described, what can be done with it.</summary>
public sealed record Item(string Name, int Caption, Func<gameMaster, bool> IsHeld, Func<ServicePanel, string> Describe, params Use[] Uses)
{
    public Func<gameMaster, int> Count { get; init; } = _ => 1;
}

/// <summary>One way to use a thing. Acting on it returns the text that tells what happened.</summary>
public sealed record Use(string Name, int Caption, Func<gameMaster, bool> IsOffered, Func<ServicePanel, string> Act);
