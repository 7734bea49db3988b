/*
 * Plays forty rounds of shopping, eating, ordering, working and sleeping in the flat and checks
 * the money after the buttons pressed by its helpers. Press predicts the change in Wealth from the
 * state, presses, and compares; the other helpers are routes made of such presses. Each route
 * begins with GoToHall, which also settles with the courier, so routes can follow one another from
 * whatever room the last one ended in. The dice have a fixed seed, which makes a run repeatable.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

/// <summary>From bare walls to a computer and its first paid orders, with every rouble accounted for.</summary>
public sealed class MonthAtHomeTests
{
    readonly Play play = new Play(dice: TestDice.Fair(4)).StartNew();

    gameMaster State => play.State;

    /// <summary>
    /// Cash, card and the roubles kept at home count as one sum, so moving money between them is no
    /// change.
    /// </summary>
    long Wealth => State.invMoney + State.cardRub + State.parnasInventory![0];

    /// <summary>Presses a button and knows beforehand what it costs or brings in.</summary>
    void Press(string button)
    {
        var before = Wealth;
        // Worked out before the press, because paying resets the very debts and sums it is read
        // from. A button not listed here must cost nothing, so an unexpected charge fails on the
        // spot.
        var change = button switch
        {
            "max" => -Groceries.PriceOfFillingUp(State),
            "016a174" => -State.pSvalkaSum,
            "016a177" => -State.pSvalkaSum / 20,
            "016a105" => -State.pTotalDebt - (play.Screen.Place == "parnasshop" ? State.pTotalDebt / 100 * 10 : 0),
            "016a111" => OddJob.PayFor(State.flQuality, State.flReward),
            _ => 0,
        };
        if (button == "016a111") orders++;
        play.Press(button).CloseDialogs();
        Assert.True(before + change == Wealth, $"{button} on {State.day} {State.month}: {before} became {Wealth}, not {before + change}");
    }

    int orders;

    /// <summary>
    /// A single button goes to the overload above, which does the checking; this one merely repeats
    /// it in order.
    /// </summary>
    void Press(params string[] buttons) => Array.ForEach(buttons, Press);

    /// <summary>To the hall from wherever one is, past the courier if he has come.</summary>
    void GoToHall()
    {
        // 016a132 marks the hall. The courier's buttons come first in the list, since his menu has
        // to be answered before one can walk on. If no listed button is there, First throws
        // instead of looping for ever.
        while (!play.Has("016a132"))
            Press(new[] { "016a174", "016a177", "016a011", "016a074", "back_kitchen", "back" }.First(play.Has));
    }

    void Shop()
    {
        GoToHall();
        Press("016a010", "016a016", "016a006", "food", "max", "terminal");
        if (play.Has("016a105")) Press("016a105");
        Press("back", "exit", "016a005", "016a011");
        GoToHall();
        Press("016a013");
        // Should the courier turn up on the first walk to the kitchen, he is dealt with here, and
        // the groceries are unpacked on the second.
        GoToHall();
        Press("016a013", "016a113");
    }

    void Eat()
    {
        GoToHall();
        Press("016a013");
        while (State.parHunger < 1400 && play.Has("016a025")) Press("016a025", "016a114", "back_kitchen");
        while (State.parHunger < 1400 && play.Has("016a114")) Press("016a114");
    }

    void OrderNext(Queue<(string Category, string Thing)> wishes)
    {
        GoToHall();
        // The order of the tests matters: TryDequeue runs last, so a wish is not lost while
        // another delivery is pending or outside the hours from 9 to 20.
        if (State.pSvalkaSum > 0 || State.hour is < 9 or > 20 || !wishes.TryDequeue(out var wish)) return;
        Press("016a132", wish.Category, wish.Thing);
    }

    void WorkUntilNight()
    {
        GoToHall();
        Press("016a012");
        // Until a computer has been delivered there is no way to work, and the day simply goes on.
        if (!play.Has("016a024")) return;
        Press("016a024");
        if (!play.Has("016a099")) return;
        Press("016a099");
        if (play.Has("016a100"))
        {
            Press("016a100");
            (string Button, int Order)[] offers = [("016a101", State.fl_1), ("016a102", State.fl_2), ("016a103", State.fl_3)];
            // The order with the shortest time allowed is taken. With no offer, FirstOrDefault
            // gives a tuple whose Button is null, hence the check below.
            var smallest = offers.Where(offer => play.Has(offer.Button)).OrderBy(offer => new OddJob(offer.Order).TimeAllowed).FirstOrDefault();
            if (smallest.Button != null) Press(smallest.Button);
        }
        if (play.Has("016a104")) Press("016a104");
        // Beginners can only be in time if they hurry.
        while (play.Has("016a109") && State.hour < 22 && State.parHunger > 179) Press("016a109");
        if (play.Has("016a111")) Press("016a111");
    }

    /// <summary>Until the Heap takes orders.</summary>
    void Sleep()
    {
        GoToHall();
        Press("016a012");
        if (play.Has("016a021")) Press("016a021", "016a070", "016a073", "016a073");
    }

    [Fact]
    public void A_month_balances_to_the_rouble()
    {
        (State.kvartiraParnas, State.pApartmentCost, State.invMoney, State.debitCardRub) = (FlatState.Owned, 2_100_000, 80_000, true);
        // These presses go to Play directly and skip the check on money; the checked ones start
        // with the loop.
        play.Arrive(SceneTable.Parnas).Press("016a002", "016a005", "016a017", "016a185", "016a011");
        var wishes = new Queue<(string, string)>([
            ("016a134", "016a147"), ("016a133", "016a138"), ("016a134", "016a155"), ("016a137", "016a170"), ("016a134", "016a153")]);
        for (var day = 0; day < 40; day++)
        {
            if (State.pKitchenFood < 1500) Shop();
            Eat();
            // Ordering comes before work, which may last until 22 and so past the hour when orders
            // close.
            OrderNext(wishes);
            WorkUntilNight();
            Sleep();
        }
        Assert.Equal((1, 1, 2, 1, 1), (State.pRoomBedLevel, State.pKitchenFridgeLevel, State.pRoomCompLevel, State.pKoridorShellLevel, State.pRoomBookshellLevel));
        // WorkUntilNight hands in at most one order a round, so 40 is the ceiling; the lower bound
        // shows that work really got done.
        Assert.InRange(orders, 5, 40);
        Assert.Equal((0, 0), (State.pTotalDebt, State.arrests + State.hospitalization));
    }
}
