/*
 * The waiter deals with one table here, from its first order to its clearing. GoToTable puts the
 * table's number in gm.activeTable and builds the menu from its states, and the presses then act
 * on InHand. Orders fill drinkorder and foodorder and add to the bill. Once drinks and food both
 * stand at Nothing, the passing of time sets billstatus, which opens the way to payment. SendOff
 * then marks the table as Left, and it takes no new guests until press_sp016 sets it to 0.
 */
namespace Brackenloft.Scenes;

// At a table: taking orders, offering more, the bill, clearing.
public sealed partial class LobbyBar
{
    /// <summary>Look which tables are taken.</summary>
    void press_sp009() => TableMenu("ans009", table => table.guestnumber >= 1, GoToTable);

    void GoToTable(int number)
    {
        // The minute passes before the menu is built, because the table may call, finish or want
        // to pay meanwhile.
        Spend(1);
        gm.activeTable = number;
        Menu(
            CanOrder(InHand) ? press_sp013 : null,
            CanOffer(InHand.drinkstatus) ? press_sp014 : null,
            CanOffer(InHand.foodstatus) ? press_sp015 : null,
            InHand.guestnumber == Left ? press_sp016 : null,
            InHand.billstatus == 1 ? press_sp017 : null,
            press_sp009_back);
        ShowForTable(string.Join(TextTable.NextRow, LinesOf(InHand)));
        shiftControl();
    }

    /// <summary>The table that the waiter stands at.</summary>
    BarTable InHand => gm.bar[gm.activeTable - 1];

    static bool CanOrder(BarTable table) => table.drinkstatus == Calling || table.foodstatus == Calling;

    static bool CanOffer(int status) => status is Choosing or Finished;

    /// <summary>Take the order.</summary>
    void press_sp013()
    {
        var table = InHand;
        // Talking takes time, in which a choosing table may begin to call. The states are
        // therefore read afterwards and such a call is served at once, which is why the buttons
        // for offering have to go too.
        TalkTo(table);
        if (table.drinkstatus == Calling)
        {
            OrderDrinks(table);
            Remove(press_sp014);
        }
        if (table.foodstatus == Calling)
        {
            OrderFood(table);
            Remove(press_sp015);
        }
        Remove(press_sp013);
        shiftControl();
    }

    /// <summary>Offer drinks. Who has not had any yet never says no; regulars like to stay for another one.</summary>
    void press_sp014()
    {
        var table = InHand;
        var reluctance = Roll(1, 100);
        if (table.guestlook == BarMenu.Regulars) reluctance /= 2;
        // Only another round can be refused. A regular's roll of 61 halves to 30 and is accepted,
        // 62 becomes 31 and is not; others refuse from 31 on.
        if (table.drinkstatus == Finished && reluctance > 30)
        {
            // If the food stands at Nothing as well, MoveOn sets billstatus the next time minutes
            // pass.
            table.drinkstatus = Nothing;
            Answer(148);
        }
        else
        {
            OrderDrinks(table);
            TalkTo(table, pleasure: 10);
        }
        Remove(press_sp014);
        shiftControl();
    }

    /// <summary>Offer food.</summary>
    void press_sp015()
    {
        var table = InHand;
        var hasEaten = table.foodstatus == Finished;
        if (Roll(1, 100) > (hasEaten ? 20 : 70))
        {
            table.foodstatus = Nothing;
            Answer(hasEaten ? 149 : 150);
        }
        else
        {
            // The talk comes first, since OrderFood counts the cooking time from the clock as it
            // then stands.
            TalkTo(table, pleasure: 10);
            OrderFood(table);
        }
        Remove(press_sp015);
        shiftControl();
    }

    /// <summary>Talkative guests take twice the time, and like it.</summary>
    void TalkTo(BarTable table, int pleasure = 0)
    {
        var minutes = table.guestnumber * table.guesttype;
        // Four guests of type 2, a skill of 50 and a pleasure of 10 add 8 + 4 + 10 = 22, and 8
        // minutes pass. While the table is waiting, MoveOn takes those 8 off again.
        table.mood += minutes + table.guestnumber * gm.skillWaiter / 50 + pleasure;
        Spend(minutes);
    }

    // ---- Orders

    void OrderDrinks(BarTable table)
    {
        table.drinkstatus = Ordered;
        Choose(table, table.drinkorder, look => look.Drinks);
        // Added on top of earlier rounds and of the food, as one bill covers them all.
        foreach (var code in table.drinkorder.Where(code => code != 0)) table.bill += BarMenu.DrinkOf(code).Price;
        ShowOrder(table, 130, table.drinkorder.Select(NameOfDrink));
    }

    /// <summary>The kitchen starts at once with all of it.</summary>
    void OrderFood(BarTable table)
    {
        table.foodstatus = Ordered;
        Choose(table, table.foodorder, look => look.Dishes);
        Array.Fill(table.time, gm.worktime);
        for (var guest = 0; guest < table.foodorder.Length; guest++)
        {
            if (table.foodorder[guest] == 0) continue;
            var dish = BarMenu.DishOf(table.foodorder[guest]);
            table.endtime[guest] = gm.worktime + dish.Minutes;
            table.spfo[guest] = BeingMade;
            table.bill += dish.Price;
        }
        ShowOrder(table, 131, table.foodorder.Select(NameOfDish));
    }

    void Choose(BarTable table, int[] order, Func<BarMenu.Look, (int, int)> menu)
    {
        // Seats behind the last guest must stay 0, which the bill, the kitchen and the lists of
        // names take for no order.
        Array.Clear(order);
        for (var guest = 0; guest < table.guestnumber; guest++) order[guest] = Roll(menu(BarMenu.LookOf(table.guestlook)));
    }

    /// <summary>The order, and what somebody at the table says or does meanwhile.</summary>
    void ShowOrder(BarTable table, int header, IEnumerable<string> names)
    {
        ShowForTable(Words.Join(Caption(header), Seats("• ", names)));
        AppendLine(InTurn(texts.Line(121 + table.guestlook)));
    }

    /// <summary>A bullet for each of the eight seats. Those behind the last guest can hardly be seen.</summary>
    static string Seats(string bullet, IEnumerable<string> names)
    {
        // The names must hold an empty entry for each free seat: three names among eight give
        // three bullets with names and five faint ones.
        var taken = names.Where(name => name != "").Select(name => bullet + name).ToArray();
        var free = string.Concat(Enumerable.Repeat(bullet, names.Count() - taken.Length));
        return string.Concat(taken) + (free == "" ? "" : $"<faint>{free}</faint>");
    }

    string NameOfDrink(int code) => code == 0 ? "" : Caption(64 + code) + " ";

    string NameOfDish(int code) => code == 0 ? "" : Caption(99 + code) + " ";

    // ---- The bill

    /// <summary>Bring the bill: the guests pay, tip as they feel, and go.</summary>
    void press_sp017()
    {
        var table = InHand;
        // At mood 80 a bill of 1500 gives 80 * 150 / 80 = 150, a tenth of it; mood 160 doubles
        // that.
        table.tip = table.mood * (table.bill / 10) / 80;
        if (Roll(1, 100) <= 30) table.tip = 0;
        gm.lobbyMoney += table.bill;
        gm.lobbyTips += table.tip;
        gm.guests += table.guestnumber;
        gm.tables += 1;

        ShowForTable(Words.Join(Caption(151), Money(table.bill) + Words.FullStop(gm.language), Caption(152), Money(table.tip)));
        TakeForeignMoney(Roll(0, 20), Roll(1, 10));
        AppendLine(InTurn(texts.Line(Bands.Pick(table.mood, (121, 130), (81, 129), (0, 128)))));

        // This has to follow the sums and texts above, which read the bill, the tip and the mood.
        // It comes before Spend so that MoveOn no longer finds a taken table and billstatus stays
        // 0.
        SendOff(table);
        Spend(2);
        Remove(press_sp017);
        shiftControl();
    }

    /// <summary>
    /// Only the rolls 19 and 20 bring anything; with the others the amount is dropped.
    /// </summary>
    void TakeForeignMoney(int currency, int amount)
    {
        if (currency == 20)
        {
            gm.invDollars += amount;
            AppendLine(Caption(153), $"{amount} ${Words.FullStop(gm.language)}");
        }
        else if (currency == 19)
        {
            gm.invEuro += amount;
            AppendLine(Caption(154), $"{amount} €!");
        }
    }

    static void SendOff(BarTable table)
    {
        table.guestnumber = Left;
        table.guesttype = table.guestlook = table.drinkstatus = table.foodstatus = table.billstatus = 0;
        table.mood = table.bill = table.tip = 0;
        Array.Clear(table.spfo);
        Array.Clear(table.drinkorder);
        Array.Clear(table.foodorder);
    }

    /// <summary>Clear the table.</summary>
    void press_sp016()
    {
        var table = InHand;
        // A skill of 60 brings the ten minutes down to 5.
        Spend(10 - gm.skillWaiter / 12);
        // Set only after the minutes have passed, or SeatGuests could fill the table while it is
        // still being cleared.
        table.guestnumber = 0;
        ShowForTable(InTurn(texts[58]));
        Remove(press_sp016);
        shiftControl();
    }
}
