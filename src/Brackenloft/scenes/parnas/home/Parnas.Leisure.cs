namespace Brackenloft.Scenes;

// The room's quiet side: a bed, a television, a bookshelf.
public sealed partial class Parnas
{
    /// <summary>Turn back to the room.</summary>
    void press016a074() => press016a012();

    // ---- Sleep

    /// <summary>What a minute of sleep gives in this bed.</summary>
    int Comfort => 2 + 2 * gm.pRoomBedLevel;

    /// <summary>Go to bed.</summary>
    void press016a021()
    {
        Menu(press016a070, press016a071, press016a072, press016a073, press016a074);
        Show(93 + gm.pRoomBedLevel);
        game.SaveSoon();
    }

    /// <summary>Sleep until seven in the morning.</summary>
    void press016a070() => SleepUntil(7, () => Roll(77, 81), IsWoken, Comfort);

    /// <summary>Sleep until seven in the evening. Of Anya one dreams only once one knows her well.</summary>
    void press016a071() => SleepUntil(19, () => Math.Min(Roll(82, 86), gm.rel_anya >= AnyasTrust.Friendship ? 86 : 85), IsWoken, Comfort);

    /// <summary>Sleep for four hours.</summary>
    void press016a072() => Sleep(4 * 60, () => Roll(87, 91), IsWoken, Comfort);

    /// <summary>Nap for an hour.</summary>
    void press016a073() => Sleep(60, () => 92, IsWoken, Comfort, hunger: 0);

    bool IsWoken() => IsWokenByHunger(76);

    // ---- Television

    /// <summary>Turn on the television. The better sets have more to show.</summary>
    void press016a022()
    {
        Menu(
            press016a075, gm.pRoomTVLevel > 1 ? press016a076 : null,
            gm.pRoomTVLevel > 2 ? press016a077 : null, gm.pRoomTVLevel > 2 ? press016a078 : null,
            press016a074);
        Show(96 + gm.pRoomTVLevel);
    }

    /// <summary>Watch the news, or what comes after it.</summary>
    void press016a075()
    {
        Spend(15);
        ShowInRoom(TelevisionNews());
        HomeChecks();
        WatchFor(15);
        LightsFor(15);
    }

    /// <summary>Watch a programme.</summary>
    void press016a076()
    {
        Spend(30);
        Show(Roll(100, 104));
        HomeChecks();
        WatchFor(30);
        LightsFor(30);
    }

    /// <summary>Watch a film, in the dark, and fall asleep in front of it.</summary>
    void press016a077()
    {
        if (!KeepWatching(parts: 20, mood: 1, () => WatchFor(6))) return;
        Spend(120);
        Show(Roll(105, 109));
    }

    /// <summary>Watch a series to its end, with all the loudspeakers on.</summary>
    void press016a078()
    {
        var isOver = KeepWatching(parts: 48, mood: 2, () =>
        {
            WatchFor(6);
            gm.pEnergy += 30;
            LightsFor(6);
        });
        if (isOver) Show(Roll(110, 114));
    }

    /// <summary>Six minutes at a time, until it ends, or hunger or weakness does.</summary>
    /// <returns>Whether the player has seen it all.</returns>
    bool KeepWatching(int parts, int mood, Action useCurrent)
    {
        for (var part = 1; part <= parts; part++)
        {
            gm.Feel(mood: mood);
            Spend(6);
            if (IsWokenByHunger(115)) return false;
            if (part == parts) break;
            if (FallsDown()) return false;
            useCurrent();
        }
        return true;
    }

    /// <summary>What a television takes, by its size.</summary>
    void WatchFor(int minutes) => gm.pEnergy += minutes * (2 + gm.pRoomTVLevel) / 3;

    // ---- Books

    static readonly Keepsake[] Handbooks = [
        new(80, 3, 8, gm => ref gm.bookBible),
        new(82, 4, 9, gm => ref gm.bookBarista),
    ];

    /// <summary>Go to the bookshelf.</summary>
    void press016a023()
    {
        Proceed(1, 116);
        bookShell_list();
        bookShell_inventory();
        HomeChecks();
        LightsFor(1);
    }

    void bookShell_list()
    {
        Append(117);
        AppendStock(Handbooks, capacity: 0);
    }

    void bookShell_inventory()
    {
        Menu(Handbooks.Any(HasBook) ? press016a079 : null);
        foreach (var book in Handbooks) OfferPutting(book, thing => MoveBook(thing, PutAway, 118));
        foreach (var book in Handbooks)
        {
            if (!book.IsCarried(gm) && Stored[book.Slot] > 0) Offer(book.Button + 1, () => MoveBook(book, TakeOut, 119));
        }
        Offer(press016a074);
    }

    void MoveBook(Keepsake book, Action<Keepsake> move, int entry)
    {
        move(book);
        ShowRow(entry, TitleOf(book));
        bookShell_inventory();
        bookShell_list();
    }

    /// <summary>Choose what to read, on the shelf or in the bag.</summary>
    void press016a079()
    {
        Menu(HasBook(Handbooks[0]) ? press016a084 : null, HasBook(Handbooks[1]) ? press016a085 : null, press016a074);
    }

    bool HasBook(Keepsake book) => book.IsCarried(gm) || Stored[book.Slot] > 0;

    /// <summary>Read the barman's handbook.</summary>
    void press016a084() => Tell(ReadBarmansHandbook((1, 2), (3, 4), (5, 6)));

    /// <summary>Read the barista's handbook.</summary>
    void press016a085() => Tell(ReadBaristasHandbook((8, 9)));

    void Tell(params int[] lessons)
    {
        ShowInRoom(string.Join('\n', lessons.Select(game.Texts(TextsOf, "books").Line)));
        HomeChecks();
        LightsFor(30);
    }
}
