/*
 * Drinks are made one kind at a time, and drinks or dishes are carried to a table once every
 * guest's share is ready. The ways to a table go through TableMenu, whose choice sets
 * gm.activeTable, and the rest works on InHand. MakeDrink turns entries of spdo to Ready, while
 * those of spfo ripen as time passes; serving empties the array and starts the time of drinking or
 * eating. Whatever takes time ends in shiftControl, which may replace the screen with the closing
 * sum.
 */
namespace Brackenloft.Scenes;

// At the counter and the kitchen hatch: drinks are made, drinks and food carried out.
public sealed partial class LobbyBar
{
    /// <summary>Go behind the counter.</summary>
    void press_sp010() => TableMenu("ans010", table => table.drinkstatus == Ordered, ShowDrinksToMake);

    /// <summary>A button for every guest whose drink is still to be made.</summary>
    void ShowDrinksToMake(int number)
    {
        gm.activeTable = number;
        var table = InHand;
        Menu();
        for (var guest = 0; guest < table.drinkorder.Length; guest++)
        {
            var code = table.drinkorder[guest];
            // Code 0 is a seat without an order, and a Ready drink needs no button. One left at
            // BeingMade by an earlier visit is offered again.
            if (code == 0 || table.spdo[guest] > BeingMade) continue;
            Offer(ButtonOfDrink(code), 23 + code, () => MakeDrink(code));
            table.spdo[guest] = BeingMade;
        }
        OfferWayBack("ans010");
        ShowForTable($"{Caption(139)} {Seats(" • ", table.drinkorder.Select(NameOfDrink))}");
    }

    static string ButtonOfDrink(int code) => $"ansspdo{code:00}";

    /// <summary>Makes a drink for everybody at the table who ordered it. The less ready the bar, the longer it takes.</summary>
    void MakeDrink(int code)
    {
        var drink = BarMenu.DrinkOf(code);
        gm.ans_spdo[code - 1] += 1;
        // With 10 minutes, readiness 80, skill 50 and Craft 20 this gives 10 + 2 - 5 = 7.
        // Readiness is read before the next line changes it.
        var minutes = drink.Minutes + (100 - gm.barReadiness) * drink.Minutes / 100 - SkillFor(code) * drink.Craft / 200;
        gm.barReadiness += gm.skillBar * drink.Minutes / 200 - drink.Minutes;

        for (var guest = 0; guest < InHand.drinkorder.Length; guest++)
        {
            if (InHand.drinkorder[guest] == code) InHand.spdo[guest] = Ready;
        }
        ShowForTable(InTurn(texts[22 + code]));
        // Two guests with the same drink have two buttons of one name, so both go at once and add
        // 2 minutes.
        minutes += game.Screen.Choices.RemoveAll(choice => choice.Name == ButtonOfDrink(code));
        Spend(Math.Max(minutes, 0));
        shiftControl();
    }

    int SkillFor(int drink) => drink switch
    {
        <= 5 => gm.skillBarista,
        <= 8 => gm.skillBar,
        <= 20 => gm.skillAlco,
        _ => gm.skillCocktails,
    };

    // ---- Carrying out

    /// <summary>See whose drinks are all made.</summary>
    void press_sp011() => TableMenu("ans011", table => IsAllReady(table, table.spdo), ServeDrinks);

    /// <summary>See whose food is all ready.</summary>
    void press_sp012() => TableMenu("ans012", table => IsAllReady(table, table.spfo), ServeFood);

    /// <summary>
    /// A state is 2 at most, so the sum fits only when nobody's share is missing: three guests need
    /// 6, and 2 + 2 + 1 falls short. A table to be cleared would need 18, more than eight seats can
    /// give.
    /// </summary>
    static bool IsAllReady(BarTable table, int[] states) => table.guestnumber != 0 && states.Sum() == Ready * table.guestnumber;

    void ServeDrinks(int number)
    {
        gm.activeTable = number;
        var table = InHand;
        table.drinkstatus = Served;
        gm.drinks += table.guestnumber;
        // Carrying takes time, so the clock is read for t_drink only afterwards.
        CarryOut(table, table.spdo);
        table.t_drink = gm.worktime;
        table.tend_drink = gm.worktime + 15 + Roll(BarMenu.LookOf(table.guestlook).Drinking);
        FinishServing($"ans011_{number}", 139 + number);
    }

    void ServeFood(int number)
    {
        gm.activeTable = number;
        var table = InHand;
        table.foodstatus = Served;
        gm.foods += table.guestnumber;
        CarryOut(table, table.spfo);
        table.t_food = gm.worktime;
        table.tend_food = gm.worktime + 25 + Roll(BarMenu.LookOf(table.guestlook).Eating);
        FinishServing($"ans012_{number}", 143 + number);
    }

    void CarryOut(BarTable table, int[] states)
    {
        Array.Clear(states);
        // Added before time passes, so that MoveOn caps the mood at 200. Skills of 40 and 60 give
        // 2 + 3 + 15 = 20.
        table.mood += gm.skillWaiter / 20 + gm.skillBar / 20 + 15;
        Spend(table.guestnumber <= 4 ? 1 : 2);
    }

    void FinishServing(string button, int caption)
    {
        game.Screen.Choices.RemoveAll(choice => choice.Name == button);
        Answer(caption);
        shiftControl();
    }

    // ---- The kitchen

    /// <summary>Look through the hatch.</summary>
    [Button("ans018", 59)]
    void press_sp018()
    {
        // The minute passes first, so Cook has already turned finished dishes to Ready and the
        // minutes listed stay above zero.
        Spend(1);
        game.Screen.Text = $"<h>{Caption(155)}</h>";
        for (var index = 0; index < gm.bar.Length; index++)
        {
            var table = gm.bar[index];
            if (index > 0) AppendLine($"<b>{Caption(159 + index)}</b>");
            if (table.spfo.All(state => state == Nothing)) AppendLine(159);
            for (var guest = 0; guest < table.spfo.Length; guest++) ListDish(table, guest);
        }
        shiftControl();
    }

    /// <summary>A dish that has been ordered, and how long it will still take.</summary>
    void ListDish(BarTable table, int guest)
    {
        var dish = Caption(99 + table.foodorder[guest]);
        if (table.spfo[guest] == BeingMade) AppendLine(dish, Caption(156), $"{table.endtime[guest] - gm.worktime}", Caption(157));
        if (table.spfo[guest] == Ready) AppendLine(dish, Caption(158));
    }
}
