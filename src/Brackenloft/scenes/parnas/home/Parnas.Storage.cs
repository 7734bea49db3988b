namespace Brackenloft.Scenes;

// What is kept in the flat: first-aid kits and tinctures in the hall, money in the safe, and how it gets there.
public sealed partial class Parnas
{
    /// <summary>A thing of which one carries one at most, and keeps the others at home.</summary>
    /// <param name="Button">Number of the button that puts it away, and line of its caption. The next one takes it out.</param>
    /// <param name="Slot">Where it is counted in the storage.</param>
    /// <param name="Name">Its line among the captions of the inventory.</param>
    sealed record Keepsake(int Button, int Slot, int Name, ValueOf<bool> IsCarried);

    static readonly Keepsake[] Medicines = [
        new(48, 6, 26, gm => ref gm.medkit),
        new(50, 5, 10, gm => ref gm.calendula),
    ];

    const int Roubles = 0;

    long[] Stored => gm.parnasInventory!;

    string TitleOf(Keepsake thing) => NameOfItem(thing.Name);

    string NameOfItem(int line) => game.Texts("service", "captions").Line(line);

    void OfferPutting(Keepsake thing, Action<Keepsake> put)
    {
        if (thing.IsCarried(gm)) Offer(thing.Button, () => PutIf(thing.IsCarried(gm), thing.Button, () => put(thing)));
    }

    /// <summary>The bag is open all the while: what has been drunk out of it can't be put away any more.</summary>
    void PutIf(bool isCarried, int button, Action put)
    {
        if (isCarried) put();
        else game.Screen.Choices.RemoveAll(choice => choice.Name == NameOf(button));
    }

    void PutAway(Keepsake thing)
    {
        thing.IsCarried(gm) = false;
        Stored[thing.Slot]++;
    }

    void TakeOut(Keepsake thing)
    {
        thing.IsCarried(gm) = true;
        Stored[thing.Slot]--;
    }

    /// <summary>One line for each thing that is there.</summary>
    void AppendStock(ReadOnlySpan<Keepsake> things, int capacity)
    {
        foreach (var thing in things) AppendStock(TitleOf(thing), Stored[thing.Slot], capacity);
    }

    void AppendStock(string name, long count, int capacity)
    {
        if (count > 0) Append($"{TextTable.NextRow}{name} - {count}{(capacity > 0 ? $"/{capacity}" : "")}");
    }

    // ---- The shelf in the hall: a shoe rack, a cupboard, a wardrobe with a safe

    int ShelfSize => gm.pKoridorShellLevel switch { 1 => 3, 2 => 10, _ => 50 };

    bool HasSafe => gm.pKoridorShellLevel == 3;

    void koridor_inventory()
    {
        Menu();
        if (HasSafe) OfferCurrencies(isPutting: true);
        foreach (var thing in Medicines) OfferPutting(thing, PutOnShelf);
        if (HasSafe) OfferCurrencies(isPutting: false);
        foreach (var thing in Medicines)
        {
            if (Stored[thing.Slot] > 0) Offer(thing.Button + 1, () => TakeFromShelf(thing), about: $"({Stored[thing.Slot]})");
        }
        Offer(press016a058);
    }

    void koridor_list()
    {
        Append(71 + gm.pKoridorShellLevel);
        AppendStock(Medicines, ShelfSize);
        if (!HasSafe) return;
        Append(75);
        foreach (var currency in Currencies)
        {
            if (Stored[currency.Slot] > 0) Append($"{TextTable.NextRow}{currency.Sign} {Grouped(Stored[currency.Slot])}");
        }
    }

    void OpenShelf(int entry, int power)
    {
        Spend(1);
        koridor_inventory();
        Show(entry);
        koridor_list();
        HomeChecks();
        gm.pEnergy += power;
    }

    /// <summary>Open the shoe rack.</summary>
    void press016a018() => OpenShelf(59, power: 3);

    /// <summary>Open the cupboard.</summary>
    void press016a019() => OpenShelf(60, power: 3);

    /// <summary>Open the wardrobe, which has a lamp of its own.</summary>
    void press016a020() => OpenShelf(61, power: 4);

    void PutOnShelf(Keepsake thing)
    {
        if (Stored[thing.Slot] >= ShelfSize) Refuse();
        else
        {
            PutAway(thing);
            TellMove(63, thing);
        }
    }

    void TakeFromShelf(Keepsake thing)
    {
        if (thing.IsCarried(gm)) Refuse();
        else
        {
            TakeOut(thing);
            TellMove(64, thing);
        }
    }

    void Refuse()
    {
        Show(64);
        koridor_list();
    }

    /// <param name="entry">Each kind of shelf has two texts behind it.</param>
    void TellMove(int entry, Keepsake thing)
    {
        ShowRow(entry + 2 * gm.pKoridorShellLevel, TitleOf(thing));
        koridor_inventory();
        koridor_list();
    }

    /// <summary>Close it.</summary>
    void press016a058()
    {
        EnterHall(71);
        HallMenu(hasCatalogue: false);
        HomeChecks();
    }
}
