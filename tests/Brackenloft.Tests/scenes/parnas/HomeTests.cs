/*
 * Walks through the player's flat by button ids and checks deliveries, bills, sleep, storage and
 * cooking. AtHome brings a play into the hall with the electricity count at zero, Ordered adds a
 * delivery that is due in a minute, and Desk opens a page where bills are paid. Tests often write
 * to the state after the walk, because buttons pressed on the way cost time and energy and could
 * set off the event too soon. Many then check that the last text and the menu agree when two
 * events meet in one press.
 */
namespace Brackenloft.Tests.Scenes;

/// <summary>The player's own flat: what it holds, what it costs, who comes to the door.</summary>
public sealed class HomeTests
{
    /// <summary>In the hall at ten in the morning, less the way there.</summary>
    static Play AtHome(Action<gameMaster>? setUp = null)
    {
        var play = Play.At(SceneTable.Parnas, gm =>
        {
            // Ownership is set before setUp runs, so a test can still override it.
            gm.kvartiraParnas = FlatState.Owned;
            setUp?.Invoke(gm);
        }).Press("016a002", "016a005", "016a011");
        // Tests that add up consumption start from zero here, whatever the walk has used.
        play.State.pEnergy = 0;
        return play;
    }

    [Theory]
    [InlineData(99, "parnas253")]
    [InlineData(100, "parnas159")]
    public void Training_promises_no_more_than_the_body_can_gain(int strength, string text)
    {
        var play = AtHome(gm => (gm.pLodgeGymLevel, gm.parStrength) = (2, strength)).Press("016a012", "016a015", "016a033");
        Assert.EndsWith(text, play.Text);
        // Both cases end on exactly 100: the first gains the one point that is left, the second
        // gains nothing and gets a different text.
        Assert.Equal(100, play.State.parStrength);
    }

    // ---- The courier

    static Play Ordered(string category, string thing, Action<gameMaster>? setUp = null)
    {
        var play = AtHome(setUp).Press("016a132", category, thing);
        // pSvalkaTime counts down in minutes, so at 1 the next button that takes time brings the
        // courier to the door.
        play.State.pSvalkaTime = 1;
        return play;
    }

    [Theory]
    [InlineData(8, "parnas277")]
    [InlineData(9, "parnas288")]
    [InlineData(20, "parnas288")]
    [InlineData(21, "parnas277")]
    public void Orders_are_taken_by_day_and_come_the_next(int hour, string text)
    {
        var play = AtHome().Press("016a132", "016a134");
        (play.State.hour, play.State.minute) = (hour, 0);
        // These two rolls become the hour and minute of the delivery, 20:59.
        play.Dice.Plan(20, 59);
        play.Press("016a147");
        Assert.EndsWith(text, play.Text);
        // An order at 9:00 for 20:59 the next day waits 1440 + 660 + 59 = 2159 minutes. At 8 and
        // at 21 nothing is ordered and the countdown stays 0.
        Assert.Equal(text == "parnas288" ? 1440 + (20 - hour) * 60 + 59 : 0, play.State.pSvalkaTime);
    }

    [Fact]
    public void A_thing_is_paid_for_once_and_stands_there_once()
    {
        var play = Ordered("016a133", "016a138", gm => (gm.invMoney, gm.pApartmentCost) = (6000, 12_000)).Press("016a012");
        Assert.EndsWith("parnas320 4,999 ₽", play.Text);
        play.Press("016a174").Reload().Press("016a002", "016a005", "016a011"); // paid, and gone before anybody opened the box
        // The payment survives the reload: 6000 - 4999 leaves 1001, and the menu goes on with what
        // to do with the box instead of asking for money again.
        Assert.Equal(("016a177 016a178", 1001L), (play.Choices, play.State.invMoney));
        play.Press("016a177");
        // 016a177 costs a twentieth of the price, 4999 / 20 = 249, so 1001 becomes 752. The flat
        // gains 1666, which is 4999 / 3 rounded down. The sum returns to 0, which leaves room for
        // the next order.
        Assert.Equal((752L, 1, 13_666, 0, "parnashall:0"), (play.State.invMoney, play.State.pKitchenFridgeLevel, play.State.pApartmentCost, play.State.pSvalkaSum, play.Screen.Place));
        Assert.DoesNotContain("016a138", play.Press("016a132", "016a133").Choices);
    }

    [Fact]
    public void An_order_that_falls_due_while_another_is_made_is_not_lost()
    {
        var play = Ordered("016a133", "016a138");
        // Seven minutes of pressing run past the six that are left, so the fridge falls due during
        // the very press that would place the second order. The first order has to stay.
        play.State.pSvalkaTime = 6;
        play.Press("016a132", "016a134", "016a147"); // one minute, three and three
        Assert.Equal(("fridge_1", "016a174 016a175 016a176"), (play.State.pSvalkaOrder, play.Choices));
    }

    [Fact]
    public void Useless_trips_are_added_once_however_often_the_courier_says_so()
    {
        var play = Ordered("016a133", "016a138").Press("016a012", "016a176");
        // Sending the courier away cancels the order but leaves 1500 owed for the trip.
        Assert.Equal((1500, 0), (play.State.pSvalkaDolg, play.State.pSvalkaSum));
        play.Press("016a132", "016a134", "016a147");
        play.State.pSvalkaTime = 1;
        play.Press("016a012").Reload().Press("016a002", "016a005", "016a011");
        // The next bill is 2999 for the goods plus the 1500. The reload makes the courier state
        // his price again, and a sum of 5999 here would mean that the debt had been added twice.
        Assert.Equal((4499, "016a174 016a175 016a176"), (play.State.pSvalkaSum, play.Choices));
        Assert.EndsWith("parnas319 1,500 ₽\nparnas320 4,499 ₽", play.Text);
    }

    [Theory]
    [InlineData(1000, 5000, "parnas315", 0, 1001)]
    [InlineData(1000, 3998, "parnas316", 1000, 3998)]
    public void What_is_kept_at_home_helps_out(long cash, long atHome, string text, long cashLeft, long left)
    {
        var play = Ordered("016a133", "016a138", gm => gm.invMoney = cash);
        // Slot 0 holds the roubles kept at home. Cash goes first: 1000 in hand and 3999 from the
        // slot make 4999 and leave 1001. With 3998 at home the total is one short, and neither
        // purse is touched.
        play.State.parnasInventory![0] = atHome;
        play.Press("016a012", "016a174");
        Assert.EndsWith(text, play.Text);
        Assert.Equal((cashLeft, left), (play.State.invMoney, play.State.parnasInventory[0]));
    }

    /// <summary>He does not climb down to the letterbox or into a film, but he is there when the player comes to.</summary>
    [Theory]
    [InlineData("016a010", "016a017")]
    [InlineData("016a010 016a017", "016a185")]
    [InlineData("016a012 016a022", "016a077")]
    [InlineData("016a012 016a024 016a093", "016a094")]
    [InlineData("", "016a013")]
    public void Whoever_falls_down_wakes_up_to_the_courier(string way, string press)
    {
        var play = AtHome(gm => (gm.pRoomTVLevel, gm.pRoomCompLevel, gm.pInternet) = (3, 3, press == "016a094" ? 1 : 0));
        // An empty way splits into no buttons at all, so that case starts from the hall.
        play.Press(way.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        (play.State.pSvalkaOrder, play.State.pSvalkaSum, play.State.pSvalkaTime, play.State.parAlco) = ("fridge_1", 4999, 1, 1999);
        play.Press(press);
        Assert.Equal("016a174 016a175 016a176", play.Choices);
        Assert.EndsWith("parnas327\nparnas278\nparnas320 4,999 ₽", play.Text);
    }

    [Fact]
    public void Whoever_falls_down_after_a_deal_is_told_of_both()
    {
        var play = AtHome().Press("016a132", "016a133");
        // The order text must still be there, followed by the collapse, although the player no
        // longer reaches the hall.
        play.State.parEnergy = 4; // enough for the order, not for the way back
        Assert.EndsWith("parnas279\nparnas326", play.Press("016a138").Text);
        play.State.pSvalkaTime = 1;
        // The energy is lowered after the courier has come, so that it runs out on the answer
        // given to him.
        play.Press("016a011").State.parEnergy = 5;
        Assert.EndsWith("parnas321\nparnas326", play.Press("016a176").Text);
    }

    [Fact]
    public void A_flat_that_changes_hands_takes_no_order_with_it()
    {
        var gm = Ordered("016a133", "016a138").State;
        // Flat is called directly, without buttons, so this holds for the pair of calls and not
        // for one of them alone.
        Flat.parnasSell(gm);
        Flat.parnasBuy(gm);
        Assert.Equal((0, ""), (gm.pSvalkaSum, gm.pSvalkaOrder));
    }

    // ---- Bills

    /// <summary>The last minutes of the old month, with this much owed already.</summary>
    static void BeforeTheBill(gameMaster gm, int owed) =>
        (gm.day, gm.hour, gm.minute, gm.pPayDay, gm.pInternet, gm.pInternetDebt, gm.pTotalDebt, gm.pBills) = (3, 12, 0, true, 1, 675, owed, 1);

    [Theory]
    [InlineData("terminal", 1354, 0, "parnas358", 0)]
    [InlineData("terminal", 1353, 1353, "parnas357", 1234)]
    [InlineData("016a087", 1234, 0, "parnas145", 0)]
    [InlineData("016a087", 1233, 1233, "parnas146", 1234)]
    public void Bills_are_paid_whole_or_not_at_all(string page, long money, long left, string text, int owed)
    {
        // The terminal adds a tenth, counted on full hundreds: 1234 / 100 * 10 = 120, so 1354 is
        // enough and 1353 is not. The page 016a087 adds nothing.
        var play = Desk(page, gm => (gm.pTotalDebt, gm.pInternet, gm.pInternetDebt, gm.pColdWaterDebt) = (1234, 1, 1300, 5), money);
        if (owed == 0) play.State.pInternet = -1; // cut off meanwhile
        play.Press("016a105");
        Assert.Contains(text, play.Text);
        // Desk empties the purse that is not used, so the sum of both shows what was taken. The
        // debt for the internet is cleared along with the total, and paying also lifts pInternet
        // from -1 back to 1.
        Assert.Equal((left, owed, owed == 0 ? 0 : 1300), (play.State.invMoney + play.State.cardRub, play.State.pTotalDebt, play.State.pInternetDebt));
        Assert.Equal(1, play.State.pInternet);
    }

    [Theory]
    [InlineData("terminal")]
    [InlineData("016a087")]
    public void A_bill_that_comes_while_one_pays_is_neither_forgiven_nor_charged_on_credit(string page)
    {
        // 1100 covers the old debt of 1000 at either place, the terminal's 100 included, but not
        // the new total.
        var play = Desk(page, gm => gm.pTotalDebt = 1000, 1100);
        BeforeTheBill(play.State, 1000);
        // This press moves the clock past the turn of the month. The payment has to look at the
        // debt after that, refuse, and leave the money alone.
        play.Press("016a105");
        Assert.True(play.State.pTotalDebt > 2000);
        Assert.Equal((1100, 2), (play.State.invMoney + play.State.cardRub, play.State.pBills));
        // The button must already name the new amount, with the terminal's tenth on top. Dividing
        // first matters: 2345 gives 230, not 234.
        var due = play.State.pTotalDebt + (page == "terminal" ? play.State.pTotalDebt / 100 * 10 : 0);
        Assert.EndsWith($"({Numbers.Money(due, language: 2)})", play.Screen.Choices[0].Caption);
    }

    /// <summary>Where bills are paid, with money of the kind that is taken there.</summary>
    static Play Desk(string page, Action<gameMaster> setUp, long money)
    {
        var isTerminal = page == "terminal";
        var play = AtHome(gm =>
        {
            // These defaults come before setUp, which may overwrite them.
            gm.pRoomCompLevel = gm.pInternet = 1;
            gm.debitCardRub = true;
            setUp(gm);
        });
        (play.State.invMoney, play.State.cardRub) = isTerminal ? (money, 0L) : (0L, money);
        return isTerminal ? play.Press("016a010", "016a016", "016a006", page) : play.Press("016a012", "016a024", page);
    }

    // ---- Rooms

    [Fact]
    public void Whoever_faints_at_home_wakes_in_the_room_as_often_as_it_takes()
    {
        var play = AtHome();
        play.State.parEnergy = -299;
        play.Press("016a013");
        // The kitchen was pressed, but the player comes to in the room with energy above zero and
        // with the room's menu.
        Assert.Equal((57, "parnasroom:00000", "016a021 016a011 016a015"), (play.State.parEnergy, play.Screen.Place, play.Choices));
        Assert.EndsWith("parnas326", play.Text);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 7)]
    public void A_better_bed_gives_more(int bed, int gain)
    {
        var play = AtHome(gm => gm.pRoomBedLevel = bed).Press("016a012", "016a021");
        (play.State.parEnergy, play.State.parHunger) = (100, 1000);
        play.Press("016a073");
        // 016a073 uses 60 hunger and gives 60 energy times the gain: 160 on bed 0 and 520 on bed
        // 3.
        Assert.Equal((100 + 60 * gain, 940), (play.State.parEnergy, play.State.parHunger));
        // 016a072 brings another 240 times the gain, 300 together with the first rest. Bed 3 would
        // reach 2200 and is cut at 2000. The tuple is evaluated from left to right, so the hunger
        // is read after the press.
        Assert.Equal((Math.Min(100 + 300 * gain, 2000), 940 - 240 + 120), (play.Press("016a072").State.parEnergy, play.State.parHunger));
    }

    [Fact]
    public void A_full_shelf_takes_no_more_and_nothing_disappears()
    {
        var play = AtHome(gm => (gm.medkit, gm.pKoridorShellLevel) = (true, 1));
        play.State.parnasInventory![6] = 2;
        play.Press("016a018", "016a048");
        Assert.EndsWith("parnas85 service#26\nparnas92\u2028service#26 - 3/3", play.Text);
        play.State.medkit = true;
        play.Press("016a058", "016a018", "016a048");
        // One medkit in hand and three on the shelf: neither putting one away nor the press of
        // 016a049 below may change either count.
        Assert.Equal((3, true), (play.State.parnasInventory[6], play.State.medkit));
        Assert.Contains("parnas84", play.Press("016a049").Text);
        Assert.Equal((3, true), (play.State.parnasInventory[6], play.State.medkit));
    }

    [Fact]
    public void What_has_just_been_drunk_can_not_be_put_away()
    {
        // The list is opened while both drinks are still carried, and they are taken away behind
        // its back. The stale buttons must store nothing and must not push a count below zero.
        var play = AtHome(gm => (gm.pKitchenLevel, gm.energydrink, gm.vodka) = (1, 1, true)).Press("016a013", "016a131");
        (play.State.energydrink, play.State.vodka) = (0, false);
        play.Press("016a129", "016a123");
        Assert.Equal((0, 0, 0, "back_kitchen"), (play.State.energydrink, play.State.parnasInventory![14], play.State.parnasInventory[11], play.Choices));
    }

    [Fact]
    public void The_safe_counts_small_change_only_for_the_poor()
    {
        var play = AtHome(gm => (gm.pKoridorShellLevel, gm.invMoney, gm.invDollars) = (3, 1000, 1500)).Press("016a020", "016a052");
        // With 1000 roubles in hand the smallest steps, 016a060 and 016a061, are missing. After
        // 500 have gone into the safe they appear, and 016a064 drops out.
        Assert.Equal("016a062 016a063 016a064 016a068 016a069", play.Choices);
        play.Press("016a063");
        Assert.Equal("016a060 016a061 016a062 016a063 016a068 016a069", play.Choices);
        Assert.Contains("parnas82 500 ₽", play.Text);
        // For dollars the small steps are offered even at 1500, and 016a068 then puts the whole
        // amount into slot 1.
        Assert.StartsWith("016a060 016a061 016a062", play.Press("016a069", "016a054").Choices);
        play.Press("016a068");
        Assert.Equal((500, 500, 0, 1500), (play.State.invMoney, play.State.parnasInventory![0], play.State.invDollars, play.State.parnasInventory[1]));
    }

    [Fact]
    public void A_kitchen_turns_groceries_into_meals()
    {
        var play = AtHome(gm => (gm.paketProduktov, gm.pKitchenOwenLevel, gm.pKitchenLevel) = (1850, 1, 1)).Press("016a013", "016a113");
        Assert.Equal((1850, 0), (play.State.pKitchenFood, play.State.paketProduktov));
        (play.State.parHunger, play.State.pEnergy) = (100, 0);
        play.Press("016a026", "016a117");
        // The dish takes 1500 of the 1850 groceries and gives as much back in hunger, less 62 for
        // the time spent: 100 - 62 + 1500 = 1538.
        Assert.Equal((100 - 62 + 1500, 350, 60, 1), (play.State.parHunger, play.State.pKitchenFood, play.State.pEnergy, play.State.pColdWater));
        play.Press("016a118");
        // Three sandwiches use up 300. With 50 left, 016a115 is the one dish still offered.
        Assert.Equal((50, 3, "016a115 back_kitchen"), (play.State.pKitchenFood, play.State.buterbrod, play.Choices));
        play.State.pKitchenFood = 10;
        var hunger = play.Press("back_kitchen").State.parHunger;
        // A remainder of 10 is eaten up whole and the stock stops at 0.
        Assert.Equal((hunger - 3 + 50, 0), (play.Press("016a114").State.parHunger, play.State.pKitchenFood));
    }

    /// <summary>Four hours on the floor are not passed over in favour of the eggs.</summary>
    [Theory]
    [InlineData("016a115")]
    [InlineData("016a118")]
    [InlineData("016a119")]
    public void Whoever_falls_down_over_the_cooking_is_told(string dish)
    {
        var play = AtHome(gm => (gm.pKitchenFood, gm.pKitchenOwenLevel, gm.pKitchenLevel) = (1000, 1, 1)).Press("016a013");
        // 016a119 is pressed in the kitchen itself, the other two dishes on the page behind
        // 016a026.
        if (dish != "016a119") play.Press("016a026");
        play.State.parAlco = 1999;
        play.Press(dish);
        Assert.Equal("016a021 016a011 016a015", play.Choices);
        Assert.EndsWith("parnas327", play.Text);
    }

    [Theory]
    [InlineData(12, 180)]
    [InlineData(22, 720)]
    public void After_dark_the_lamps_are_on_the_meter(int hour, int units)
    {
        var play = AtHome(gm => gm.pRoomCompLevel = 1).Press("016a012", "016a024", "016a088");
        (play.State.hour, play.State.minute, play.State.nighttime, play.State.pEnergy) = (hour, 0, hour > 19, 0);
        play.State.pInternet = 1;
        for (var i = 0; i < 12; i++) play.Press("016a091");
        // Twelve presses come to 15 units apiece by day and 60 after dark.
        Assert.Equal(units, play.State.pEnergy);
    }

    [Fact]
    public void Collapsing_ends_a_long_evening()
    {
        var play = AtHome(gm => gm.pRoomTVLevel = 3).Press("016a012", "016a022");
        (play.State.parEnergy, play.State.parMood) = (12, 10);
        play.Press("016a078");
        // Mood rises by just 4 before the energy of 12 gives out; the evening does not run on
        // after the collapse.
        Assert.Equal((14, "016a021 016a022 016a011 016a015"), (play.State.parMood, play.Choices));
        Assert.EndsWith("parnas326", play.Text);
    }
}
