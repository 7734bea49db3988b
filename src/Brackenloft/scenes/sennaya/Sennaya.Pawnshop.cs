namespace Brackenloft.Scenes;

// Palych's pawnshop: whatever the canal gave up, for cash; and one card under the counter's glass.
public sealed partial class Sennaya
{
    const int StunGun = 3000, Pendant = 50, GoldChain = 300, Musket = 1000, Sabre = 500, Statuette = 200, OldCoin = 2000, Handbook = 300, UsedRod = 800;
    const int OwlCard = 500, Rod = 1500;

    void PawnshopMenu() => Menu(press008a007, press008a008, press008a009);

    void lombard_sell() => Menu(
        gm.shoker ? press008a030 : null,
        gm.kulon > 0 ? press008a070 : null, gm.goldchain > 0 ? press008a071 : null, gm.muskeet > 0 ? press008a072 : null,
        gm.saber > 0 ? press008a073 : null, gm.statue > 0 ? press008a074 : null, gm.oldcoin > 0 ? press008a075 : null,
        gm.bookBible ? press008a076 : null, gm.bookBarista ? press008a077 : null,
        gm.udochka ? press008a069 : null, press008a020);

    void lombard_buy() => Menu(IsOwlCaseOpen && !gm.card02 ? press008a010 : null, gm.udochka ? null : press008a068, press008a021);

    protected override Action[] OwlCaseChoices => [press008a010];

    static readonly Venue Pawnshop = new(Opens: 10, Closes: 22, Out: 4);

    /// <summary>Go into the pawnshop.</summary>
    void press008a003()
    {
        if (IsOpen(Pawnshop) && gm.weekday != Clock.Monday)
        {
            Spend(5);
            Place("lombard");
            PawnshopMenu();
            Show(2);
            Portrait("sidorovich");
        }
        else Show(3);
        Checks();
    }

    /// <summary>Sell something.</summary>
    void press008a007() => Turn(3, lombard_sell, 11);

    /// <summary>Buy something.</summary>
    void press008a008() => Turn(3, lombard_buy, 14);

    /// <summary>Stop selling.</summary>
    void press008a020() => Turn(1, PawnshopMenu, 12);

    /// <summary>Stop buying.</summary>
    void press008a021() => Turn(1, PawnshopMenu, 15);

    void Turn(int minutes, Action menu, int entry)
    {
        Spend(minutes);
        menu();
        Show(entry);
        ChecksOnTurning(Pawnshop);
    }

    /// <summary>Leave the pawnshop.</summary>
    void press008a009() => Leave(3, 16);

    // ---- Selling

    /// <summary>Sell the stun gun.</summary>
    [Button(Price = StunGun)]
    void press008a030()
    {
        Spend(3);
        gm.shoker = false;
        Cash(StunGun, 13);
        Checks(Pawnshop);
    }

    /// <summary>Sell a pendant.</summary>
    [Button(Price = Pendant)]
    void press008a070() => SellOne(ref gm.kulon, Pendant, 47);

    /// <summary>Sell a gold chain.</summary>
    [Button(Price = GoldChain)]
    void press008a071() => SellOne(ref gm.goldchain, GoldChain, 48);

    /// <summary>Sell a musket.</summary>
    [Button(Price = Musket)]
    void press008a072() => SellOne(ref gm.muskeet, Musket, 49);

    /// <summary>Sell a sabre.</summary>
    [Button(Price = Sabre)]
    void press008a073() => SellOne(ref gm.saber, Sabre, 50);

    /// <summary>Sell a statuette.</summary>
    [Button(Price = Statuette)]
    void press008a074() => SellOne(ref gm.statue, Statuette, 51);

    /// <summary>Sell an old coin.</summary>
    [Button(Price = OldCoin)]
    void press008a075() => SellOne(ref gm.oldcoin, OldCoin, 52);

    /// <summary>Sell the barman's handbook.</summary>
    [Button(Price = Handbook)]
    void press008a076() => Sell(ref gm.bookBible, Handbook, 53);

    /// <summary>Sell the barista's handbook.</summary>
    [Button(Price = Handbook)]
    void press008a077() => Sell(ref gm.bookBarista, Handbook, 54);

    /// <summary>Sell the fishing rod back.</summary>
    [Button(Price = UsedRod)]
    void press008a069() => Sell(ref gm.udochka, UsedRod, 46);

    void SellOne(ref int pieces, int price, int entry)
    {
        Spend(5);
        pieces -= 1;
        Cash(price, entry);
    }

    void Sell(ref bool thing, int price, int entry)
    {
        Spend(5);
        thing = false;
        Cash(price, entry);
    }

    /// <summary>Loot, books and the rod change hands without a look at the clock.</summary>
    void Cash(int price, int entry)
    {
        gm.invMoney += price;
        lombard_sell();
        Show(entry);
    }

    // ---- Buying

    /// <summary>Buy the second owl card.</summary>
    [Button(Price = OwlCard)]
    void press008a010()
    {
        Spend(3);
        Buy(ref gm.card02, OwlCard, bought: 17);
        Checks(Pawnshop);
    }

    /// <summary>Buy a fishing rod.</summary>
    [Button(Price = Rod)]
    void press008a068()
    {
        Spend(5);
        Buy(ref gm.udochka, Rod, bought: 44);
    }

    void Buy(ref bool thing, int price, int bought)
    {
        if (!Deal(TryPayCash(price), bought)) return;
        thing = true;
        lombard_buy();
    }
}
