namespace Brackenloft.Scenes;

// Albert's agency: a flat to rent on Vasilievsky island, and one at Parnas to buy, let or sell. All of it in cash.
public sealed partial class Sennaya
{
    const int Month = 31 * Clock.Day, Rent = 20_000, Letting = 15_000, LeastPrice = 2_000_000, UsualPrice = 2_100_000;

    static readonly Venue Agency = new(Opens: 9, Closes: 20, Out: 7);

    void AgencyMenu()
    {
        var (isOwned, isLet) = (gm.kvartiraParnas == FlatState.Owned, gm.kvartiraParnas == FlatState.Let);
        Menu(
            gm.kvartiraVaska < 1 ? press008a011 : press008a031, gm.kvartiraParnas == FlatState.NotOwned ? press008a012 : null,
            isOwned ? press008a013 : null, isOwned ? press008a014 : null, isLet ? press008a032 : null, isLet ? press008a078 : null, press008a015);
    }

    /// <summary>Go into the estate agency.</summary>
    void press008a004()
    {
        if (IsOpen(Agency))
        {
            Spend(6);
            Place("an");
            if (gm.pApartmentCost < LeastPrice) gm.pApartmentCost = UsualPrice;
            AgencyMenu();
            Show(5);
            Portrait("albert");
        }
        else Show(6);
        Checks();
    }

    /// <summary>Leave the agency.</summary>
    void press008a015() => Leave(5, 35);

    /// <summary>Hear an offer, to be accepted or declined.</summary>
    /// <param name="sum">What stands behind the text. Bills may fall due while one listens.</param>
    void Hear(int minutes, int entry, Action? accept, Action decline, Func<string>? sum = null)
    {
        Spend(minutes);
        Menu(accept, decline);
        Show(entry);
        if (sum != null) Continue(sum());
        Checks(Agency);
    }

    /// <summary>Settle something, and be asked what else it may be.</summary>
    void Settle(int minutes, int entry, Action? deal = null)
    {
        Spend(minutes);
        deal?.Invoke();
        AgencyMenu();
        Show(entry);
        Checks(Agency);
    }

    // ---- The flat on Vasilievsky island

    /// <summary>Ask about the flat on Vasilievsky island.</summary>
    void press008a011() => Hear(5, 19, gm.invMoney >= Rent ? press008a022 : null, press008a026);

    /// <summary>Rent it for 31 days, with an empty fridge.</summary>
    [Button(Price = Rent)]
    void press008a022() => Settle(25, 27, () =>
    {
        gm.invMoney -= Rent;
        gm.kvartiraVaska = Month;
        gm.holodosVaska = 0;
    });

    /// <summary>Don't rent it.</summary>
    void press008a026() => Settle(3, 31);

    /// <summary>Stay another 31 days.</summary>
    [Button(Price = Rent)]
    void press008a031()
    {
        Spend(10);
        if (Deal(TryPayCash(Rent), 20)) gm.kvartiraVaska += Month;
        Checks(Agency);
    }

    // ---- The flat at Parnas

    /// <summary>Ask the price of the flat at Parnas.</summary>
    void press008a012() =>
        Hear(30, 22, gm.invMoney >= gm.pApartmentCost ? press008a023 : null, press008a027, () => Money(gm.pApartmentCost));

    /// <summary>Buy it.</summary>
    void press008a023() => Settle(90, 28, () => Flat.parnasBuy(gm));

    /// <summary>Don't buy it.</summary>
    void press008a027() => Settle(3, 32);

    /// <summary>Have the flat valued.</summary>
    void press008a013() => Hear(30, 23, press008a024, press008a028, () => $"<b>{Money(Flat.parnasCost(gm))}</b>");

    /// <summary>Sell it, with everything in it.</summary>
    void press008a024()
    {
        Spend(90);
        Flat.parnasSell(gm);
        Return(29);
        Checks();
    }

    /// <summary>Keep it.</summary>
    void press008a028() => Settle(3, 33);

    /// <summary>Ask about letting it.</summary>
    void press008a014() => Hear(5, 24, press008a025, press008a029);

    /// <summary>Let it.</summary>
    void press008a025() => Settle(32, 30, () =>
    {
        gm.arendaParnasDays = 0;
        gm.kvartiraParnas = FlatState.Let;
    });

    /// <summary>Don't let it.</summary>
    void press008a029() => Settle(3, 34);

    /// <summary>Collect the rent for full months; a begun one goes on counting.</summary>
    void press008a032()
    {
        Spend(15);
        var months = gm.arendaParnasDays / Month;
        if (months < 1) Show(26);
        else
        {
            var sum = months * Letting;
            gm.invMoney += sum;
            gm.arendaParnasDays -= months * Month;
            AgencyMenu();
            Show(25);
            Continue(Grouped(sum));
            Continue(Caption(36));
        }
        Checks(Agency);
    }

    /// <summary>End the letting. Rent not collected by now is lost.</summary>
    void press008a078() => Settle(3, 55, () => gm.kvartiraParnas = FlatState.Owned);
}
