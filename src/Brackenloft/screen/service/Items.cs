/*
 * Builds one fixed list of item records from small factories, and holds the functions that
 * describe and use them. Inventory walks the list in order, shows what IsHeld lets through, and on
 * a use runs Act, which returns the text to show and mostly changes the state as well. The records
 * hold no player state; their functions get it through the panel or gameMaster passed in. Consume
 * takes a thing away and applies its effects, while Drink and DrinkWithSnack build on it with
 * stricter conditions and, for the latter, food.
 */
namespace Brackenloft;

/// <summary>Everything that can be carried, in the order of the list.</summary>
public static class Items
{
    /// <summary>
    /// Text lines with the unit words that stand beside a number.
    /// </summary>
    const int Piece = 129, Sandwiches = 138, Cans = 139;

    /// <summary>
    /// The order here is the order on screen. maniacEvidence stands twice, but its conditions
    /// exclude each other, so only one of the two is listed at a time.
    /// </summary>
    public static IReadOnlyList<Item> All { get; } = [
        new("phone", 5, _ => true, Text(18), new Use("phone_sp", 6, gm => gm.hotelContacts && !gm.sobesed, CallHotel)),
        new("debitCardRub", 209, gm => gm.debitCardRub, Text(73)),
        new("bookBible", 8, gm => gm.bookBible, Text(2)),
        new("bookBarista", 9, gm => gm.bookBarista, Text(3)),
        new("calendula", 10, gm => gm.calendula, Text(4),
            Consume("useCalendula", 11, 5, gm => gm.calendula = false, health: 20, mood: 100, energy: 2000, hunger: 500, alcohol: 100)),
        new("shoker", 12, gm => gm.shoker, panel => Words.Join(panel.Line(6), Charge(panel.State.shoker_charge))),

        new("card1", 13, gm => gm.card01, Text(7)),
        new("card2", 14, gm => gm.card02, Text(8)),
        new("card3", 15, gm => gm.card03, Text(9)),
        new("card4", 16, gm => gm.card04, Text(10)),
        new("card5", 17, gm => gm.card05, Text(11)),
        new("vinceLetter1", 18, gm => gm.qVinceLetter01, Text(12)),
        new("vinceLetter2", 19, gm => gm.qVinceLetter02, Text(13)),
        new("vinceLetter3", 20, gm => gm.qVinceLetter03, Text(14)),
        new("vinceLetter4", 21, gm => gm.qVinceLetter04, Text(15)),
        new("vinceLetter5", 22, gm => gm.qVinceLetter05, Text(16)),
        new("anyaLetter", 252, gm => gm.qAnyaLetter, Text(76)),

        new("matreshka", 23, gm => gm.qMatreshka, Text(17)),
        new("brochure", 24, gm => gm.qBroshure || gm.qBroshureNew, DescribeBrochure,
            new Use("useBrochure", 25, gm => gm.qUltraviolet && !gm.qBroshureNew, ReadBrochure)),
        new("medkit", 26, gm => gm.medkit, Text(28),
            Consume("useMedkit", 27, 29, gm => gm.medkit = false, health: 100, mood: 30, energy: 360, hunger: 360)),
        new("dice", 28, gm => gm.kubiki, Text(30)),
        new("ikonka", 29, gm => gm.ikonka, Text(31)),
        new("shanezhka", 30, gm => gm.shanezhka, Text(32),
            Consume("useShanezhka", 31, 33, gm => gm.shanezhka = false, mood: 10, energy: 360, hunger: 500)),
        new("jager", 32, gm => gm.flyagkaJager, Text(34),
            Consume("useJager", 33, 35, gm => gm.flyagkaJager = false, health: 10, mood: 20, hunger: 100, alcohol: 300)),

        Catch("kulon", 34, 36, gm => gm.kulon),
        Catch("goldchain", 35, 37, gm => gm.goldchain),
        Catch("muskeet", 36, 38, gm => gm.muskeet),
        Catch("saber", 37, 39, gm => gm.saber),
        Catch("statue", 38, 40, gm => gm.statue),
        Catch("oldcoin", 39, 41, gm => gm.oldcoin),
        new("udochka", 40, gm => gm.udochka, Text(42)),

        new("vodka", 41, gm => gm.vodka, Text(43),
            Drink("useVodka", 42, 44, gm => gm.vodka = false, mood: 50, hunger: -1000, alcohol: 1700),
            DrinkWithSnack("useVodka2", 43, 45, gm => gm.vodka = false, mood: 100, hunger: -1000, alcohol: 1300)),
        new("wine", 44, gm => gm.wine, Text(46),
            Drink("useWine", 45, 47, gm => gm.wine = false, mood: 30, hunger: -800, alcohol: 1300),
            DrinkWithSnack("useWine2", 46, 48, gm => gm.wine = false, mood: 50, hunger: -800, alcohol: 1000)),
        new("whisky", 47, gm => gm.whisky, Text(49),
            Drink("useWhisky", 48, 50, gm => gm.whisky = false, mood: 90, hunger: -1200, alcohol: 2000),
            DrinkWithSnack("useWhisky2", 49, 51, gm => gm.whisky = false, mood: 100, hunger: -1200, alcohol: 1800)),

        new("paketProduktov", 50, gm => gm.paketProduktov > 0, panel => Words.Join(panel.Line(52), AmountOfGroceries(panel)),
            new Use("usePaketProduktov", 51, Always, EatGroceries)),
        Several("buterbrod", 52, gm => gm.buterbrod, panel => Count(panel, 54, panel.State.buterbrod, Sandwiches),
            new Use("useButerbrod", 53, Always, EatSandwich)),
        new("wd40", 54, gm => gm.wd40, Text(56)),
        Several("energydrink", 68, gm => gm.energydrink, panel => Count(panel, 71, panel.State.energydrink, Cans),
            new Use("useEnergydrink", 69, Always, DrinkCan)),

        new("maniacEvidence", 55, gm => gm.qManiacEvidence && !gm.qManiacKnowKsusha, Text(57)),
        new("maniacEvidence", 56, gm => gm.qManiacEvidence && gm.qManiacKnowKsusha, Text(58)),
        new("raicheCard", 57, gm => gm.qOwlBurger && !gm.qOwlSledovatel, Text(59)),
        new("safeKey", 58, gm => gm.safeKey, Text(60)),
        new("safeCode", 251, gm => gm.qOwlSafeCode, panel => $"{panel.Line(75)} \"{panel.State.qOwlSafePassword}\""),
        new("numberVince", 59, gm => gm.numberVince, Text(61),
            new Use("useNumberVince", 60, gm => gm.qOwl_01 < DoorsStage.SentToAnya, Text(64))),
        new("noteVince", 61, gm => gm.noteVince, Text(62)),
        new("photoVince", 62, gm => gm.photoVince, panel => panel.Line(panel.State.qOwl_01 < DoorsStage.SentToAnya ? 63 : 66)),
        new("policeJack", 63, gm => gm.policeJack, Text(67)),
        new("policeSpray", 64, gm => gm.policeSpray, Text(68)),
        new("policeFlashball", 65, gm => gm.policeFlashball, Text(69)),
    ];

    /// <summary>
    /// Enough for most uses, because Inventory offers and runs a use only while the item itself is
    /// held.
    /// </summary>
    static bool Always(gameMaster gm) => true;

    /// <summary>
    /// Returns a function and not the words, since the list is built once and the line has to come
    /// from the panel that asks. As the Act of a use it tells something and changes nothing.
    /// </summary>
    static Func<ServicePanel, string> Text(int line) => panel => panel.Line(line);

    static string Count(ServicePanel panel, int line, int count, int unit) => Words.Join(panel.Line(line), count.ToString(), panel.Line(unit));

    /// <summary>Something that can be carried more than once.</summary>
    static Item Several(string name, int caption, Func<gameMaster, int> count, Func<ServicePanel, string> describe, params Use[] uses) =>
        new(name, caption, gm => count(gm) > 0, describe, uses) { Count = count };

    /// <summary>Something fished out of the canal.</summary>
    static Item Catch(string name, int caption, int line, Func<gameMaster, int> count) =>
        Several(name, caption, count, panel => Words.Join(panel.Line(line), panel.Line(Piece), count(panel.State).ToString()));

    // ---- Eating and drinking

    static Use Consume(string name, int caption, int line, Action<gameMaster> take,
        int health = 0, int mood = 0, int energy = 0, int hunger = 0, int alcohol = 0) => new(name, caption, Always, panel =>
    {
        // Taking clears the flag that IsHeld reads, so Inventory drops the item from the list
        // after the use and offers nothing more for it.
        take(panel.State);
        // Hunger counts satiety, so a positive number feeds and a negative one, as with vodka's
        // -1000, makes hungrier. Effects an item doesn't name are passed as 0.
        panel.State.Feel(health: health, hunger: hunger, mood: mood, energy: energy, alcohol: alcohol);
        return panel.Line(line);
    });

    /// <summary>Nobody drinks at a stage of the owl case that waits for a raid.</summary>
    static bool MayDrink(gameMaster gm) => !DoorsStage.IsRaid(gm.qOwl_01);

    /// <summary>
    /// Only the condition is replaced; taking, effects and text remain those of Consume.
    /// </summary>
    static Use Drink(string name, int caption, int line, Action<gameMaster> take, int mood, int hunger, int alcohol) =>
        Consume(name, caption, line, take, mood: mood, hunger: hunger, alcohol: alcohol) with { IsOffered = MayDrink };

    static Use DrinkWithSnack(string name, int caption, int line, Action<gameMaster> take, int mood, int hunger, int alcohol)
    {
        // Kept in a variable because the new Act below has to call the plain drink's Act.
        var drink = Drink(name, caption, line, take, mood, hunger, alcohol);
        return drink with
        {
            IsOffered = gm => MayDrink(gm) && (gm.paketProduktov > 0 || gm.buterbrod > 0 || gm.shanezhka),
            Act = panel =>
            {
                // The drink goes first, so that Snack judges the room for food by the satiety left
                // after drinking.
                var text = drink.Act(panel);
                Snack(panel.State);
                return text;
            },
        };
    }

    /// <summary>All groceries go first; then, while there is room, all sandwiches, and the bun.</summary>
    static void Snack(gameMaster gm)
    {
        // Five units of groceries give one point, and the division drops the remainder: 1004 units
        // add 200.
        gm.parHunger += gm.paketProduktov / 5;
        gm.paketProduktov = 0;
        // Tested once for all sandwiches, not for each. From 1700 with 1000 units of groceries
        // satiety reaches 1900, so three sandwiches all go and make it 2200; the bun then stays.
        if (gm.parHunger < 2000)
        {
            gm.parHunger += 100 * gm.buterbrod;
            gm.buterbrod = 0;
        }
        if (gm.parHunger < 2000 && gm.shanezhka)
        {
            gm.parHunger += 200;
            gm.shanezhka = false;
        }
    }

    static string AmountOfGroceries(ServicePanel panel) => panel.Line(130 + Groceries.FillLevel(panel.State.paketProduktov));

    /// <summary>Out of three. A raffle can add a fourth.</summary>
    static string Charge(int charges) => $"{charges}/{Math.Max(3, charges)}.";

    static string EatGroceries(ServicePanel panel)
    {
        var gm = panel.State;
        // A meal takes up to 1000 units but feeds 500 in either case: 1500 leaves 500, and 300
        // leaves 0.
        gm.paketProduktov = Math.Max(gm.paketProduktov - 1000, 0);
        gm.Feel(hunger: 500);
        // An emptied bag gets no amount behind its text, and Inventory then no longer lists it.
        return gm.paketProduktov > 0 ? Words.Join(panel.Line(53), AmountOfGroceries(panel)) : panel.Line(53);
    }

    static string EatSandwich(ServicePanel panel)
    {
        // The count can't go below 0 by way of Inventory, which checks IsHeld, here a count above
        // 0, before it calls Act.
        panel.State.buterbrod -= 1;
        panel.State.Feel(hunger: 150);
        // Tells what is left after eating, which is 0 for the last one.
        return Count(panel, 55, panel.State.buterbrod, Sandwiches);
    }

    static string DrinkCan(ServicePanel panel)
    {
        var gm = panel.State;
        gm.energydrink -= 1;
        // The can costs health only above 10, so that it doesn't use up the last of it: at 11 it
        // asks for -10, at 10 for nothing.
        gm.Feel(health: gm.parHealth > 10 ? -10 : 0, mood: 20, energy: 1000, hunger: 250);
        return Count(panel, 72, gm.energydrink, Cans);
    }

    // ---- Calls and papers

    /// <summary>The Silver Palace answers on weekdays from nine to six, and arranges an interview.</summary>
    static string CallHotel(ServicePanel panel)
    {
        var gm = panel.State;
        // Hour 17 still counts, so calls get through until 17:59. Outside these times nothing
        // changes and the call can be tried again.
        if (gm.weekend || gm.hour is < 9 or > 17) return panel.Line(27);
        // Also withdraws the call from the phone, whose use is offered only while sobesed is
        // false.
        gm.sobesed = true;
        return string.Join('\n', Enumerable.Range(19, 4).Select(panel.Line));
    }

    static string DescribeBrochure(ServicePanel panel) => panel.Line(
        panel.State.qBroshureNew ? 25 : panel.State.qUltraviolet ? 26 : 23);

    static string ReadBrochure(ServicePanel panel)
    {
        panel.State.qBroshureNew = true;
        panel.State.qBroshure = false;
        return panel.Line(24);
    }
}
