/*
 * Plays the island scene by its buttons and checks the money, values, texts and choices that
 * follow in the canteen, the shop and the rented flat. OnTheIsland starts a game there with the
 * state a test asks for; AtHome builds on it, grants a long rent and walks in, so its clock has
 * already moved when a test takes over. Many tests then change play.State between two presses, to
 * bring about an hour or a condition without living up to it. Expected numbers therefore allow for
 * the minutes that the earlier presses took.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class VasilievskyTests
{
    static Play OnTheIsland(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Vasilievsky, setUp);

    /// <summary>The menu that hangs there at an hour, and what the dearest of its dishes does.</summary>
    [Theory]
    [InlineData(11, "012a006 012a007 012a008 012a015", 450, 40, 580, 15, 5, 100)]
    [InlineData(12, "012a009 012a010 012a011 012a015", 550, 40, 700, 15, 5, 50)]
    [InlineData(17, "012a012 012a013 012a014 012a015", 800, 40, 1100, 15, 15, 100)]
    public void Three_menus_a_day(int hour, string choices, int price, int minutes, int hunger, int health, int mood, int energy)
    {
        // Going in takes six minutes, so hunger and energy start at 506 to be a round 500 at the
        // table. The purse holds exactly the price of the third dish.
        var play = OnTheIsland(gm => (gm.hour, gm.parHunger, gm.parHealth, gm.parMood, gm.parEnergy, gm.invMoney) = (hour, 506, 50, 50, 506, price)).Press("012a003");
        Assert.Equal(choices, play.Choices);
        var dish = choices.Split(' ')[2];
        play.Press(dish);
        var gm = play.State;
        // In the first row hunger ends at 500 - 40 + 580 = 1040 and energy at 500 - 40 + 100 =
        // 560: the meal's own minutes are paid for as well.
        Assert.Equal((0, 500 - minutes + hunger, 50 + health, 50 + mood, 500 - minutes + energy), (gm.invMoney, gm.parHunger, gm.parHealth, gm.parMood, gm.parEnergy));
        // The tuple is evaluated from left to right, so the minute is read after the second press.
        // It is still 6 + 40 = 46, because a refused order takes no time.
        Assert.Equal((0, 6 + minutes), (play.Press(dish).State.invMoney, gm.minute)); // not enough for another
    }

    /// <summary>
    /// The order is placed at 21 and the clock is then put to 22, so one press has to report both
    /// the meal and the closing. 800 roubles are just enough for 012a014, and 799 get the refusal
    /// instead.
    /// </summary>
    [Theory]
    [InlineData(800, "vasilievsky45")]
    [InlineData(799, "vasilievsky46")]
    public void What_came_of_the_last_order_is_told_before_the_canteen_closes(int money, string told)
    {
        var play = OnTheIsland(gm => (gm.hour, gm.invMoney) = (21, money)).Press("012a003");
        play.State.hour = 22;
        play.Press("012a014");
        Assert.EndsWith($"{told}\nvasilievsky21", play.Text);
    }

    // ---- The shop

    [Theory]
    [InlineData("012a048", 0, 3000, 10_000)]
    [InlineData("012a048", 50, 2970, 10_000)]
    [InlineData("012a048", 9900, 30, 10_000)]
    [InlineData("012a049", 8000, 1000, 10_000)]
    [InlineData("012a050", 0, 500, 1650)]
    [InlineData("012a051", 0, 100, 330)]
    public void Groceries_fill_a_bag(string pack, int had, int price, int has)
    {
        // 012a048 fills up to 10,000 and charges 30 roubles for each full hundred that is missing:
        // with 50 in the bag 9950 are missing, which is 99 hundreds or 2970 roubles. The other
        // packs have a fixed price, and what they bring is cut off at 10,000.
        var play = OnTheIsland(gm => gm.paketProduktov = had).Press("012a005", "012a046", pack);
        Assert.Equal((5000 - price, has), (play.State.invMoney, play.State.paketProduktov));
        Assert.Equal(pack == "012a049", play.Text.Contains("vasilievsky#62")); // what didn't fit is not lost without a word
        Assert.Equal("012a053 012a073 012a047", play.Choices); // without a fridge, nobody asks again
    }

    /// <summary>
    /// Only a hundred is missing, which would cost 30 roubles, yet 2999 are refused: 012a048 asks
    /// for the full 3000 in the purse, whatever the bag still takes.
    /// </summary>
    [Fact]
    public void Filling_up_is_for_people_with_money()
    {
        var play = OnTheIsland(gm => (gm.paketProduktov, gm.invMoney) = (9900, 2999)).Press("012a005", "012a046", "012a048");
        Assert.Equal((9900, 2999), (play.State.paketProduktov, play.State.invMoney));
    }

    /// <summary>
    /// A bottle costs 300, so 599 pay for the first and leave 299. The second press then fails for
    /// want of money, and with 300 in hand it fails because there is a bottle already, which fixes
    /// the order of the two checks.
    /// </summary>
    [Fact]
    public void One_bottle_of_each_is_enough()
    {
        var play = OnTheIsland(gm => (gm.hour, gm.invMoney) = (21, 599)).Press("012a005", "012a053", "012a055", "012a055");
        Assert.Equal((299, true), (play.State.invMoney, play.State.vodka));
        Assert.EndsWith("vasilievsky127", play.Text); // money is asked for first
        play.State.invMoney = 300;
        Assert.EndsWith("vasilievsky128", play.Press("012a055").Text);
        play.State.hour = 22;
        // The shelf has to be left and entered again for the choices to be drawn up at the new
        // hour; from 22 on 012a054 is missing there.
        Assert.DoesNotContain("012a054", play.Press("012a052", "012a053").Choices);
    }

    // ---- The flat

    static Play AtHome(Action<gameMaster> setUp) => OnTheIsland(gm =>
    {
        // This comes before setUp, so that a test can replace it with a shorter rent.
        gm.kvartiraVaska = 10_000;
        setUp(gm);
    }).Press("012a004");

    /// <summary>
    /// Ten minutes of rent are used up before the door is reached, so the player is back outside
    /// after half an hour, and 012a004 is no longer among the choices.
    /// </summary>
    [Fact]
    public void A_rent_may_end_at_the_door()
    {
        var play = AtHome(gm => gm.kvartiraVaska = 10);
        Assert.Equal((30, "012a001 012a002 012a003 012a005 012a059"), (play.State.minute, play.Choices));
        Assert.EndsWith("vasilievsky27", play.Text);
    }

    /// <summary>
    /// The rent is counted out to end with the hour in bed: 15 minutes for the way, one for the
    /// room and 60 of rest. Another 15 for the way back make 91 minutes, which is 11:31.
    /// </summary>
    [Fact]
    public void A_rent_may_end_in_bed()
    {
        var play = AtHome(gm => gm.kvartiraVaska = 15 + 1 + 60).Press("012a017", "012a024", "012a030");
        Assert.Equal(("vasilievsky", 11, 31), (play.Screen.Place, play.State.hour, play.State.minute));
    }

    /// <summary>
    /// Going to the room takes a minute and one point of alcohol with it, hence the + 1. 1250
    /// becomes 1249 and books are offered; 1251 becomes 1250 and they are not.
    /// </summary>
    [Theory]
    [InlineData(1249, true)]
    [InlineData(1250, false)]
    public void Books_are_for_the_sober(int alcohol, bool isOffered)
    {
        var play = AtHome(_ => { });
        play.State.parAlco = alcohol + 1;
        Assert.Equal(isOffered, play.Press("012a017").Choices.Contains("012a026"));
    }

    /// <summary>
    /// A single point of energy does not last for the press, so the player comes to in vaskaroom
    /// with 720 and the whole 5000 roubles.
    /// </summary>
    [Fact]
    public void Whoever_faints_at_home_loses_nothing_but_time()
    {
        var play = AtHome(_ => { });
        play.State.parEnergy = 1;
        play.Press("012a018");
        Assert.Equal((720, 5000, "vaskaroom", "012a024 012a025 012a026 012a027 012a040"), (play.State.parEnergy, play.State.invMoney, play.Screen.Place, play.Choices));
    }

    /// <summary>
    /// The more alcohol, the more rolls end in a fall: up to 33 at 1950, up to 11 at 1700, and not
    /// even a 1 at 1600, which has dropped to 1599 by then. Health 100 marks the rows without a
    /// fall, and energy 0 means that it is not checked.
    /// </summary>
    [Theory]
    [InlineData(1950, 33, 30, 720)]
    [InlineData(1950, 34, 100, 0)]
    [InlineData(1700, 11, 40, 820)]
    [InlineData(1700, 12, 100, 0)]
    [InlineData(1600, 1, 100, 0)] // a minute later it is less
    public void Whoever_drinks_at_home_falls_down_there(int alcohol, int roll, int health, int energy)
    {
        var play = AtHome(_ => { });
        play.State.parAlco = alcohol;
        play.Dice.Plan(roll);
        play.Press("012a018");
        Assert.Equal((health, health < 100 ? "012a058" : "012a037 012a040"), (play.State.parHealth, play.Choices));
        if (energy > 0) Assert.Equal((energy, 1000), (play.State.parEnergy, play.State.parAlco));
    }

    // ---- The kitchen

    [Theory]
    [InlineData(8000, 3334, 5000, 10_000, "vasilievsky53 vasilievsky#63 vasilievsky#61")]
    [InlineData(0, 800, 5000, 800, "vasilievsky53 vasilievsky#69")]
    [InlineData(799, 0, 200, 799, "vasilievsky52 vasilievsky#70")]
    [InlineData(799, 0, 199, 799, "vasilievsky52 vasilievsky#70 vasilievsky#71")]
    [InlineData(0, 0, 0, 0, "vasilievsky52 vasilievsky#72")]
    public void The_fridge_comments(int had, int carried, int cash, int has, string text)
    {
        // The bag is emptied into the fridge, which holds 10,000 at most: 8000 and 3334 make
        // 10,000, and the bag is empty all the same. The other rows stand at the limits where the
        // comment changes, 800 of food and 200 roubles of cash.
        var play = AtHome(gm => (gm.holodosVaska, gm.paketProduktov, gm.invMoney) = (had, carried, cash)).Press("012a016", "012a020");
        Assert.Equal((has, 0, "<h>vasilievsky144</h>\n" + text), (play.State.holodosVaska, play.State.paketProduktov, play.Text));
    }

    /// <summary>What can be made of so much food, and what each of it leaves in fridge and bag.</summary>
    [Theory]
    [InlineData(99, 0, "012a041", 0, 0, 5, 86)]
    [InlineData(100, 4, "012a041 012a044", 0, 5, 3, 108)]
    [InlineData(250, 0, "012a041 012a044", 50, 2, 6, 107)]
    [InlineData(1000, 0, "012a041 012a042 012a044", 500, 5, 15, 108)]
    [InlineData(500, 5, "012a041 012a042", 0, 5, 25, 105)]
    [InlineData(1500, 5, "012a041 012a042 012a043", 0, 5, 60, 106)]
    public void Food_is_cooked_or_taken_along(int food, int sandwiches, string choices, int foodLeft, int sandwichesThen, int minutes, int line)
    {
        // Each sandwich takes 100 of food and three minutes, and no more than five are carried:
        // 250 give two and leave 50, 1000 give five and leave 500. With five in the bag 012a044 is
        // not offered, and the last choice is a dish for 500 or 1500.
        var play = AtHome(gm => (gm.holodosVaska, gm.buterbrod) = (food, sandwiches)).Press("012a016", "012a021", "012a022");
        Assert.Equal(choices + " 012a023", play.Choices);
        // Read only now, so that the difference holds the minutes of the dish and not those of the
        // way to it.
        var before = play.State.counter;
        // The last of the expected choices is pressed, so a row's order of buttons also decides
        // what is cooked.
        play.Press(choices.Split(' ')[^1]);
        Assert.Equal((foodLeft, sandwichesThen, minutes), (play.State.holodosVaska, play.State.buterbrod, play.State.counter - before));
        if (food >= 100) Assert.EndsWith("vasilievsky" + line, play.Text);
    }

    // ---- The balcony

    [Fact]
    public void The_balcony_door_sticks_until_it_is_sprayed()
    {
        // Without the spray the press leads nowhere, and the room offers the same five choices as
        // before.
        var play = AtHome(_ => { }).Press("012a017", "012a027");
        Assert.Equal("012a024 012a025 012a026 012a027 012a040", play.Choices);

        // The shop sells what it needs, once
        play.Press("012a040", "012a019", "012a005", "012a073");
        Assert.Equal((5000 - 350, "012a046 012a053 012a047"), (play.State.invMoney, play.Choices));
        play.Press("012a046", "012a052");
        // Going to another shelf and back draws up the choices anew, so this proves that the spray
        // is gone for good and not just until the next screen.
        Assert.False(play.Has("012a073"));

        play.Press("012a047", "012a004", "012a017", "012a027");
        // Owning the spray does not open the door by itself: 012a045 has to be pressed once before
        // 012a027 leads outside. The spray is kept afterwards.
        Assert.Equal("012a045", play.Choices);
        play.Press("012a045", "012a039", "012a027");
        Assert.Equal(("vaskabalcony", true), (play.Screen.Place, play.State.wd40));
    }
}
