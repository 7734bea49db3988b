namespace Brackenloft.Scenes;

// The drinks cupboard, which comes with the first kitchen worth the name.
public sealed partial class Parnas
{
    static readonly Keepsake[] Drinks = [
        new(121, 10, 32, gm => ref gm.flyagkaJager),
        new(123, 11, 41, gm => ref gm.vodka),
        new(125, 12, 44, gm => ref gm.wine),
        new(127, 13, 47, gm => ref gm.whisky),
    ];

    /// <summary>Where energy drinks are counted in the storage. Three of them may be carried.</summary>
    const int EnergyDrinks = 14, EnergyDrinksCarried = 3;

    int CupboardSize => gm.pKitchenLevel switch { 1 => 3, 2 => 10, _ => 30 };

    /// <summary>Open the cupboard.</summary>
    void press016a131()
    {
        Spend(3);
        StandAtCupboard(235);
    }

    void StandAtCupboard(int entry)
    {
        Show(entry);
        kitchen_list();
        kitchen_inv();
        HomeChecks();
        // Beside whatever the checks have brought up, be it the courier or the room in which one wakes.
        OfferKitchen();
        LightsFor(multiplier);
    }

    void kitchen_list()
    {
        AppendStock(Drinks, CupboardSize);
        AppendStock(NameOfItem(68), Stored[EnergyDrinks], CupboardSize);
    }

    void kitchen_inv()
    {
        Menu();
        foreach (var drink in Drinks)
        {
            if (Stored[drink.Slot] < CupboardSize) OfferPutting(drink, thing => Move(thing.Button, () => PutAway(thing)));
            if (!drink.IsCarried(gm) && Stored[drink.Slot] > 0) Offer(drink.Button + 1, () => Move(drink.Button + 1, () => TakeOut(drink)));
        }
        Offer(
            gm.energydrink > 0 && Stored[EnergyDrinks] < CupboardSize ? press016a129 : null,
            gm.energydrink < EnergyDrinksCarried && Stored[EnergyDrinks] > 0 ? press016a130 : null);
    }

    /// <summary>Put an energy drink away.</summary>
    void press016a129() => PutIf(gm.energydrink > 0, 129, () => Move(129, () => TakeEnergyDrinks(-1)));

    /// <summary>Take an energy drink.</summary>
    void press016a130() => Move(130, () => TakeEnergyDrinks(1));

    void TakeEnergyDrinks(int count)
    {
        gm.energydrink += count;
        Stored[EnergyDrinks] -= count;
    }

    /// <summary>In or out. Its text stands as far from the button's number as all the others.</summary>
    void Move(int button, Action move)
    {
        Spend(1);
        move();
        StandAtCupboard(button + 115);
    }
}
