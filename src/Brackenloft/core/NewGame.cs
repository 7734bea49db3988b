/*
 * Resets a gameMaster in place by walking the save schema, blanking every value whose key is not
 * in Kept, and then writing the opening figures over the blanks. A value added to the schema is
 * therefore cleared too, unless its key is listed there.
 */
namespace Brackenloft;

/// <summary>The first minute of a new game: ten in the morning, 1 June 2020, with 5,000 roubles.</summary>
public static class NewGame
{
    /// <summary>The slot just chosen, and what nothing in a game depends on, stay as they are.</summary>
    static readonly HashSet<string> Kept = [
        nameof(gameMaster.newslot), nameof(gameMaster.socket), nameof(gameMaster.shortdescription), nameof(gameMaster.justLoaded),
        nameof(gameMaster.texweekday), nameof(gameMaster.monthtex), nameof(gameMaster.qOwlDifficulty), nameof(gameMaster.dolphinHistory),
        nameof(gameMaster.pizzaWork), nameof(gameMaster.pizza_lvl), nameof(gameMaster.pizza_days), nameof(gameMaster.pizza_rating),
        nameof(gameMaster.parAlcoholism), nameof(gameMaster.rel_misha), nameof(gameMaster.pPayDay),
        nameof(gameMaster.hotelroom_New), nameof(gameMaster.hotelstaff_New), nameof(gameMaster.hotelguests_New),
    ];

    public static void Reset(gameMaster gm, IDice dice, string version, int language)
    {
        // Has to run before the assignments below, which it would otherwise wipe out.
        foreach (var value in SaveSchema.Values)
        {
            // Numbers become 0 and flags false, while strings and arrays become null.
            if (!Kept.Contains(value.Key)) value.Set(gm, value.Type.IsValueType ? Activator.CreateInstance(value.Type) : null);
        }

        gm.gameVersion = version;
        gm.language = language;
        gm.parHealth = gm.parMood = 100;
        gm.parEnergy = 2000;
        gm.parHunger = 1500;
        gm.parHygiene = 20_000;
        // Levels.KeepInRange clamps body values to these caps, so a cap left at 0 would hold
        // strength at 0.
        gm.parMaxStrength = gm.parMaxVitality = gm.parMaxAgility = 100;
        gm.invMoney = gm.totalMoney = 5000;
        gm.costDollars = dice.Roll(50, 69);
        gm.costEuro = dice.Roll(60, 89);
        gm.pSvalkaOrder = gm.qOwlSafePassword = "";
        // Blanking has just made both false, which would start the game with them dead.
        gm.qOwlYuriAlive = gm.qOwlVinceAlive = true;

        gm.hour = gm.hourStart = 10;
        // Weekday 1 is Clock.Monday, which 1 June 2020 was.
        gm.day = gm.dayStart = gm.weekday = gm.weekdayStart = 1;
        gm.month = gm.monthStart = 6;
        gm.year = gm.yearStart = 2020;
        gm.visYear = true;
        gm.counter = 600;
        gm.outside = true;
        gm.weather = 1;
        gm.temperature = dice.Roll(11, 20);
        gm.phoneActive = true;
    }
}
