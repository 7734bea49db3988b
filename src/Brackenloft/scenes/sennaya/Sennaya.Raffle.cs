namespace Brackenloft.Scenes;

// The job centre's television: an hour of adverts, and a prize for whoever stays to the end.
public sealed partial class Sennaya
{
    const string Adverts = "CZ_ads";
    const int LastPrize = 16, FirstPrizeLine = 350, CashLine = 349;

    /// <summary>Something to win besides cash. Who could not use it gets cash instead.</summary>
    sealed record Prize(Action<gameMaster> Give, Func<gameMaster, bool>? IsOfUse = null);

    /// <summary>For a draw of 2 and more, each with a text of its own.</summary>
    static readonly Prize[] Prizes = [
        new(gm => gm.Feel(health: 50)),
        new(gm => gm.parEnergy = 2000),
        new(gm => gm.parMood = 100),
        new(gm => gm.buterbrod += 1, gm => gm.buterbrod < 15),
        new(gm => gm.paketProduktov += 1000, gm => gm.paketProduktov <= Groceries.BagSize),
        new(gm => gm.calendula = true, gm => !gm.calendula),
        new(gm => gm.medkit = true, gm => !gm.medkit),
        new(gm => gm.flyagkaJager = true, gm => !gm.flyagkaJager),
        new(gm => gm.vodka = true, gm => !gm.vodka),
        new(gm => gm.wine = true, gm => !gm.wine),
        new(gm => gm.whisky = true, gm => !gm.whisky),
        new(gm => gm.energydrink += 1, gm => gm.energydrink < 5),
        new(gm => gm.shoker_charge += 1, gm => gm.shoker && gm.shoker_charge < 4),
    ];

    /// <summary>Go up to the television.</summary>
    [Button("ads", 79)]
    void ads_come()
    {
        Proceed(5, 101, ads_watch, ads_out);
        Portrait("empty");
        ChecksOnTurning(Centre);
    }

    /// <summary>Leave the television.</summary>
    [Button("out", 81)]
    void ads_out() => TurnBack(1, 102);

    /// <summary>Watch for an hour, which makes neither tired nor hungry.</summary>
    [Button("watch", 80)]
    void ads_watch()
    {
        Rest(60);
        Spend(60);
        var draw = Roll(1, LastPrize);
        game.Adverts.Show(Adverts, reward: () => Award(draw));
        Portrait("empty");
        ChecksOnTurning(Centre);
    }

    void Award(int draw)
    {
        var prize = Prizes.ElementAtOrDefault(draw - 2);
        if (prize != null && prize.IsOfUse?.Invoke(gm) != false)
        {
            prize.Give(gm);
            TellPrize(texts.Line(FirstPrizeLine + draw - 2));
        }
        else
        {
            var sum = Roll(1, 5) * 100;
            gm.invMoney += sum;
            TellPrize(Words.Join(texts.Line(CashLine), $"<b>{Money(sum)}{Words.FullStop(gm.language)}</b>"));
        }
    }

    /// <summary>If the viewer has been put out or has passed out meanwhile, that comes after it.</summary>
    void TellPrize(string line) =>
        game.Screen.Text = game.Screen.Place == "cz" ? $"{texts.Heading(370)}\n{line}" : TextTable.Begin(game.Screen.Text, line);
}
