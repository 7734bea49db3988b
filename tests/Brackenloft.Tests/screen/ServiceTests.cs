/*
 * Tests the pages behind the inventory button: things carried, phone, figures, journal and
 * developer page. A helper sets the state, opens the inventory and presses on by name; three more
 * turn entries, uses and text into strings that are easy to compare. The numbered words, such as
 * service53, stand in the text where a player would read a sentence. Using a thing changes the
 * state and the open page together, so several tests check both.
 */
namespace Brackenloft.Tests.Screens;

public sealed class ServiceTests
{
    /// <summary>
    /// The state is set before the street comes up, so the page is built from it. With no further
    /// presses the inventory stays at its first page.
    /// </summary>
    static Play Open(Action<gameMaster> setUp, params string[] presses) =>
        Play.At(SceneTable.Nevsky, setUp).Press("inventory").Press(presses);

    static string Entries(Play play) => Play.Names(play.Screen.Service!.Entries);
    static string Uses(Play play) => Play.Names(play.Screen.Service!.Uses);
    static string Text(Play play) => play.Screen.Service!.Text;

    [Fact]
    public void An_empty_pocket_still_holds_the_phone()
    {
        var play = Open(_ => { });
        Assert.Equal("phone", Entries(play));
        Assert.Equal("stats quests inventory", Play.Names(play.Screen.Service!.Tabs));
        // The same button closes what it opened.
        Assert.Null(play.Press("inventory").Screen.Service);
    }

    /// <summary>
    /// Hour 17 is still answered and 18 is not, and day 6 fails even at noon.
    /// </summary>
    [Theory]
    [InlineData(9, false, true)]
    [InlineData(17, false, true)]
    [InlineData(18, false, false)]
    [InlineData(12, true, false)]
    public void The_hotel_answers_on_weekdays_during_office_hours(int hour, bool isWeekend, bool answers)
    {
        var play = Open(gm =>
        {
            gm.hotelContacts = true;
            (gm.hour, gm.weekday) = (hour, isWeekend ? 6 : 1);
        }, "phone", "phone_sp");
        Assert.Equal(answers, play.State.sobesed);
        // After an answer the use is gone; after none it stays, so the player can call again
        // later.
        Assert.Equal(answers ? "" : "phone_sp", Uses(play));
        Assert.StartsWith(answers ? "service19\n" : "service27", Text(play));
    }

    /// <summary>
    /// The second number is 3 or the charges, whichever is larger, so four charges read 4/4 and not
    /// 4/3.
    /// </summary>
    [Theory, InlineData(0, "0/3."), InlineData(3, "3/3."), InlineData(4, "4/4.")]
    public void A_stun_gun_never_holds_more_than_it_can(int charges, string told) =>
        Assert.Equal("service6 " + told, Text(Open(gm => (gm.shoker, gm.shoker_charge) = (true, charges), "shoker")));

    [Fact]
    public void Vodka_with_a_snack_eats_everything_there_is()
    {
        var play = Open(gm =>
        {
            gm.vodka = gm.shanezhka = true;
            (gm.paketProduktov, gm.buterbrod, gm.parHunger) = (3000, 5, 1500);
        }, "vodka", "useVodka2");
        // Hunger rises by only 300, from 1500 to 1800, yet the groceries and all five sandwiches
        // are gone: just the phone is left.
        Assert.Equal((1800, 1300, "phone"), (play.State.parHunger, play.State.parAlco, Entries(play)));
    }

    [Fact]
    public void No_bottle_is_opened_during_a_raid()
    {
        var play = Open(gm => (gm.vodka, gm.qOwl_01) = (true, 410), "vodka");
        Assert.Equal(("service43", ""), (Text(play), Uses(play)));
    }

    [Fact]
    public void Groceries_last_for_several_meals()
    {
        var play = Open(gm => gm.paketProduktov = 1500, "paketProduktov", "usePaketProduktov");
        // The first meal leaves a rest, so the use is still offered; the second finishes it, and
        // the entry goes with the use.
        Assert.Equal(("service53 service137", "usePaketProduktov"), (Text(play), Uses(play)));
        play.Press("usePaketProduktov");
        Assert.Equal(("service53", "", "phone"), (Text(play), Uses(play), Entries(play)));
    }

    [Fact]
    public void The_last_energy_drink_spares_a_weak_heart()
    {
        var play = Open(gm => (gm.energydrink, gm.parHealth, gm.parEnergy) = (1, 8, 500), "energydrink", "useEnergydrink");
        // Health stays at 8 while energy gains 1,000. The 0 in the text is the number of drinks
        // left.
        Assert.Equal((8, 1500, "service72 0 service139"), (play.State.parHealth, play.State.parEnergy, Text(play)));
    }

    [Fact]
    public void Ultraviolet_light_reads_the_brochure()
    {
        var play = Open(gm => gm.qBroshure = gm.qUltraviolet = true, "brochure", "useBrochure");
        // The brochure changes from one flag to the other, and with the old flag its use
        // disappears.
        Assert.Equal((true, false, ""), (play.State.qBroshureNew, play.State.qBroshure, Uses(play)));
    }

    [Fact]
    public void Time_in_the_city_borrows_from_the_larger_unit()
    {
        var play = Open(gm => (gm.year, gm.month, gm.day, gm.hour) = (2021, 5, 15, 8), "stats");
        // Counted from day 1 of month 6 in 2020, 10 o'clock. Hours: 8 - 10 is below zero, so a day
        // is borrowed and 22 remain. Days: 15 - 1 - 1 = 13. Months: 5 - 6 borrows a year and gives
        // 11, which leaves 0 years.
        Assert.Equal("service78 0 service79 11 service80 13 service81 22 service82 0 service83", Text(play));
    }

    [Fact]
    public void Figures_show_only_what_there_is_to_tell()
    {
        var play = Open(gm =>
        {
            // Set relative to the counter, so the result does not hang on the day the game starts
            // with: 30 ahead is told as 1.
            gm.fitdays = gm.counter + 30;
            (gm.fines, gm.skillGardener, gm.parStrength) = (700, 30, 150);
        }, "stats");
        var sections = play.Screen.Service!.Sections;
        Assert.Equal("service84 service103 service125", string.Join(" ", sections.Select(section => section.Heading)));
        // Label and value are joined into one line each, so the checks below need not know in
        // which section a figure stands.
        var lines = sections.SelectMany(section => section.Figures).Select(figure => Words.Join(figure.Label, figure.Value)).ToArray();
        Assert.Contains("service126 1 service127", lines);
        Assert.Contains("service85 service#112", lines);
        Assert.Contains("service93 service#143", lines);
        Assert.DoesNotContain(lines, line => line.StartsWith("service94") || line.StartsWith("service118") || line.StartsWith("service108"));
    }

    [Fact]
    public void The_list_counts_what_is_there_more_than_once()
    {
        var play = Open(gm => (gm.buterbrod, gm.oldcoin, gm.energydrink) = (3, 7, 1), "buterbrod", "useButerbrod");
        // Three sandwiches less the one eaten make 2. The single energy drink is left out, and the
        // coins come first although they were not set first.
        Assert.Equal([("oldcoin", 7), ("buterbrod", 2)], play.Screen.Service!.Counts.Select(count => (count.Key, count.Value)));
    }

    [Fact]
    public void The_journal_grows_with_the_case_and_can_start_over()
    {
        var play = Open(gm =>
        {
            gm.qOwlStart = gm.qOwlBurger = gm.qOwlSledovatel = gm.safeKey = true;
            gm.qOwl_01 = 410;
        }, "quests", "questOwl");
        // The second number of Range is a count: eleven lines, service140 to service150.
        Assert.Equal(string.Join('\n', Enumerable.Range(140, 11).Select(line => "service" + line)), Text(play));
        play.Press("reset", "no");
        Assert.Equal(410, play.State.qOwl_01);
        play.Press("reset", "yes");
        // Starting over takes the journal entry and the stage away, but the key to the safe stays
        // with the player.
        Assert.Equal(("", 0, true), (Entries(play), play.State.qOwl_01, play.State.safeKey));
    }

    [Fact]
    public void The_developer_page_needs_its_flag()
    {
        var play = Open(gm => gm.dorvikmode = true, "cheats");
        Assert.Equal(17, play.Screen.Service!.Entries.Count);
        // The entry is taken by its position, so a new entry put before it would make this press
        // another one.
        play.Game.Press(play.Screen.Service.Entries[11]);
        Assert.Equal((2, 2), (play.State.day, play.State.weekday));
    }

    [Theory]
    [InlineData(SceneTable.Vasilievsky, "012a005 012a046", "012a048")]
    [InlineData(SceneTable.Parnas, "016a002 016a006 food", "max")]
    public void Whoever_eats_before_the_shelves_sees_what_a_full_bag_costs_now(string scene, string way, string fillUp)
    {
        var play = Play.At(scene, gm => gm.paketProduktov = 5_000).Press(way.Split(' '));
        Assert.EndsWith("(1,500 ₽)", play.Screen.Find(fillUp).Caption);
        play.Press("inventory", "paketProduktov", "usePaketProduktov", "inventory");
        // The caption is read afresh after the meal: it has to follow the bag's present content,
        // not what it held when the page was built. Here the meal adds 300 to the price.
        Assert.EndsWith("(1,800 ₽)", play.Screen.Find(fillUp).Caption);
    }
}
