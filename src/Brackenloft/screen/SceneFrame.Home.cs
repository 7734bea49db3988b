namespace Brackenloft;

// What one does at home, whichever home it is: sleep, read, watch the adverts, drink too much.
public abstract partial class SceneFrame
{
    const int AdvertReward = 300, BestReadingLevel = 49;

    /// <summary>The adverts between two programmes.</summary>
    protected const string TelevisionAdverts = "TV_ads";

    /// <summary>Sits through an hour of adverts. Whoever falls or has to leave meanwhile is not paid.</summary>
    /// <param name="watch">The television's button, which is there for as long as one sits before it.</param>
    protected void WatchAdverts(Action watch, int entry, Action checks) => game.Adverts.Show(TelevisionAdverts, reward: () =>
    {
        Spend(60);
        Show(entry);
        checks();
        if (IsOffered(watch) && !game.IsMoving) gm.invMoney += AdvertReward;
    });

    /// <summary>What is on at the moment: the news, or one of the four things that come after it.</summary>
    protected string TelevisionNews()
    {
        const int length = 7;
        var (news, channel) = (game.Texts(TextsOf, "news"), Roll(1, 5));
        return channel == 1 ? string.Join('\n', Enumerable.Range(1, length).Select(news.Line)) : InTurn(news.Line(length + channel - 1));
    }

    // ---- Sleep

    /// <summary>Lying down at the very hour of waking means a whole day in bed.</summary>
    protected void SleepUntil(int hour, Func<int> wakeEntry, Func<bool> isWoken, int energy = 4) =>
        Sleep(MinutesUntil(hour), wakeEntry, isWoken, energy, minuteOfHour: gm.minute);

    /// <summary>Minute by minute, so that hunger or the end of a stay can wake the sleeper.</summary>
    /// <param name="isWoken">Asked every minute. Whoever says yes has shown why.</param>
    /// <param name="energy">What a minute in this bed gives.</param>
    /// <param name="hunger">What each full hour eases.</param>
    /// <param name="minuteOfHour">The body's hour fills up from here.</param>
    protected void Sleep(int minutes, Func<int> wakeEntry, Func<bool> isWoken, int energy = 4, int hunger = 30, int minuteOfHour = 0)
    {
        for (var slept = 1; slept <= minutes; slept++)
        {
            Spend(1);
            gm.Feel(energy: energy, hunger: (minuteOfHour + slept) % 60 == 0 ? hunger : 0);
            if (isWoken()) return;
        }
        Show(wakeEntry());
    }

    protected bool IsWokenByHunger(int entry)
    {
        if (gm.parHunger > 179) return false;
        Show(entry);
        return true;
    }

    // ---- Books

    /// <summary>Whoever is drunker can't make out the backs of the books.</summary>
    protected bool IsSoberEnoughToRead => gm.parAlco < 1250;

    /// <summary>What half an hour with a book may add to each of the trades it teaches.</summary>
    protected int Gain() => Roll(0, 2);

    /// <summary>Books teach beginners only.</summary>
    /// <returns>The text for whoever has learnt something, or for whoever knew it all.</returns>
    protected static int Study(ref int skill, int gain, int learnt, int known)
    {
        if (skill > BestReadingLevel) return known;
        skill += gain;
        return learnt;
    }

    // ---- Drink

    /// <summary>At home nobody is arrested or robbed; one only falls down. Chances are out of a hundred.</summary>
    /// <param name="Left">What is left of health and mood.</param>
    sealed record HomeSpree(int From, int To, int Chance, int Energy, int Left);

    static readonly HomeSpree[] HomeSprees = [new(1900, int.MaxValue, Chance: 33, Energy: 960, Left: 30), new(1600, 1899, Chance: 11, Energy: 1060, Left: 40)];

    /// <summary>Four hours on the floor, for some of those who are very drunk.</summary>
    /// <returns>Whether that has happened.</returns>
    protected bool CollapseAtHome()
    {
        if (Array.Find(HomeSprees, spree => gm.parAlco >= spree.From && gm.parAlco <= spree.To) is not { } spree || Roll(1, 100) > spree.Chance) return false;
        gm.parEnergy = spree.Energy;
        SpendHours(4);
        gm.parMood = gm.parHealth = spree.Left;
        gm.parAlco = 1000;
        return true;
    }
}
