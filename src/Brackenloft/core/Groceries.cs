namespace Brackenloft;

/// <summary>Food by the unit: what a bag holds, and what becomes of it at a stove.</summary>
public static class Groceries
{
    public const int BagSize = 10_000, Meal = 500, LargeMeal = 1500, MostSandwiches = 5;
    const int Sandwich = 100, PriceOfHundred = 30;

    /// <summary>Only full hundreds that are missing are paid for.</summary>
    public static int PriceOfFillingUp(gameMaster gm) => (BagSize - Math.Clamp(gm.paketProduktov, 0, BagSize)) / 100 * PriceOfHundred;

    /// <summary>What somebody gets who has less than that.</summary>
    public static int UnitsFor(long money) => (int)(money / PriceOfHundred * 100);

    /// <summary>How full a bag or a fridge is, in words: from 0, crammed, to <see cref="NearlyEmpty"/>.</summary>
    public static int FillLevel(int units) => Bands.Index(units, 9500, 8100, 6600, 5200, 3700, 2300, 800);

    public const int NearlyEmpty = 7;

    /// <summary>Adds food to a store that can hold so much.</summary>
    /// <returns>Whether all of it fitted in.</returns>
    public static bool Store(ref int store, int units, int size)
    {
        var sum = Math.Max((long)store + units, 0);
        store = (int)Math.Min(sum, size);
        return sum <= size;
    }

    public static void CookMeal(gameMaster gm, ref int store)
    {
        store -= Meal;
        gm.Feel(hunger: 500, energy: 100, mood: 5, health: 3);
    }

    public static void CookLargeMeal(gameMaster gm, ref int store)
    {
        store -= LargeMeal;
        gm.Feel(hunger: 1500, energy: 500, mood: 15, health: 10);
    }

    public static bool CanMakeSandwich(gameMaster gm, int store) => store >= Sandwich && gm.buterbrod < MostSandwiches;

    public static void MakeSandwich(gameMaster gm, ref int store)
    {
        store -= Sandwich;
        gm.buterbrod += 1;
    }
}
