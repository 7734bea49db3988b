/*
 * Walks through the streets around the flat and checks prices, opening hours and what a visit
 * leaves behind. Tests of the yard start from InTheYard, those of the industrial zone directly
 * from Play.At with 016a003. Most set money or the clock between two presses, because the walk
 * itself takes time and the limits under test are exact to the rouble or the hour.
 */
namespace Brackenloft.Tests.Scenes;

/// <summary>The district around the flat: shop, bar, pizzeria, hangar.</summary>
public sealed class ParnasTests
{
    /// <summary>
    /// setUp works on the state before the yard is entered, so it also decides which doors the yard
    /// offers.
    /// </summary>
    static Play InTheYard(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Parnas, setUp).Press("016a002");

    [Theory]
    [InlineData(FlatState.NotOwned, false)]
    [InlineData(FlatState.Owned, true)]
    [InlineData(FlatState.Let, false)]
    public void Only_who_lives_there_is_let_in(int flat, bool isLetIn) =>
        Assert.Equal(isLetIn, InTheYard(gm => gm.kvartiraParnas = flat).Has("016a005"));

    // ---- The shop

    [Theory]
    [InlineData("1000", 9000, 5000, 0, 4000, 10_000, 28)] // paid in full, however little fits in
    [InlineData("100", 0, 5000, 0, 4900, 330, 18)]
    [InlineData("max", 9850, 30, 0, 0, 10_000, 28)]
    [InlineData("max", 0, 100, 0, 0, 300, 48)]
    [InlineData("max", 0, 0, -300, 0, 0, 48)] // an overdrawn card neither takes food away nor makes money
    public void Groceries_are_paid_for(string button, int had, long cash, long card, long left, int has, int minute)
    {
        // The debit card exists only in rows where card is not 0, which here is the overdrawn one.
        var play = InTheYard(gm => (gm.paketProduktov, gm.invMoney, gm.cardRub, gm.debitCardRub) = (had, cash, card, card != 0));
        // The minute is fixed before the shop is entered, so the expected minute covers the whole
        // visit: 28 means 26 minutes. Time passes even in the last row, where nothing can be
        // bought.
        play.State.minute = 2;
        play.Press("016a006", "food", button);
        Assert.Equal((left, card, has, minute), (play.State.invMoney, play.State.cardRub, play.State.paketProduktov, play.State.minute));
        Assert.Equal(button == "1000", play.Text.EndsWith("parnas#236"));
    }

    [Fact]
    public void The_machine_gives_what_is_on_the_card()
    {
        var play = InTheYard(gm => (gm.cardRub, gm.invMoney) = (1499, 0)).Press("016a006", "bankomat");
        // All takes 1,000 of the 1,499. The 499 left is below the smallest sum on offer, 500, so
        // only the way back remains.
        Assert.Equal("500 1000 all back", play.Choices);
        play.Press("all");
        Assert.Equal((499, 1000, "back"), (play.State.cardRub, play.State.invMoney, play.Choices));
    }

    // ---- The Foam

    [Fact]
    public void After_ten_the_last_glass_is_served_and_then_one_stands_in_the_yard()
    {
        var play = InTheYard(gm => (gm.hour, gm.invMoney) = (21, 239)).Press("016a007");
        Assert.Equal("jiga cz ge jellow exit", play.Choices); // the dark one is a rouble too dear
        // Closing time is looked at on the press after the clock has passed ten. The first glass
        // crosses the hour and leaves the player inside; the second is still served, takes the
        // last 100 and ends in the yard.
        play.State.minute = 45;
        play.Press("jiga"); // it strikes ten
        Assert.Equal("foam", play.Screen.Place);
        play.State.invMoney = 100;
        play.Press("jiga");
        Assert.Equal(("dvor", 0L, "016a006 016a007 016a008 016a009"), (play.Screen.Place, play.State.invMoney, play.Choices));
        Assert.Equal("<h>parnas2</h>\nparnas369 parnas404", play.Text);
    }

    [Fact]
    public void Jellow_has_time_before_six_or_for_a_stranger()
    {
        // The first talk at seven in the evening goes well because they have not met. The second,
        // at the same hour, is turned down, and only moving the clock back to 17 opens the planned
        // talk.
        var play = InTheYard(gm => gm.hour = 19).Press("016a007", "jellow");
        Assert.EndsWith("parnas378", play.Text);
        Assert.EndsWith("parnas400", play.Press("jellow").Text);
        play.State.hour = 17;
        play.Dice.Plan(345);
        Assert.EndsWith("parnas387", play.Press("jellow").Text);
    }

    [Theory]
    [InlineData(false, 349, 349, 0)]
    [InlineData(false, 350, 0, 500)]
    [InlineData(true, 175, 0, 500)]
    public void Staff_eat_for_half(bool isStaff, long money, long left, int gain)
    {
        var play = InTheYard(gm => (gm.hour, gm.pizzaWork, gm.invMoney, gm.parHunger) = (22, isStaff, money, 1000)).Press("016a008");
        // Hunger is read after the walk, so only the meal counts: 500 gained less 30 for the time
        // it takes. At 349, one rouble short of the full price, neither money nor hunger moves.
        var hunger = play.State.parHunger;
        play.Press("pizza");
        Assert.Equal((left, hunger + (gain > 0 ? gain - 30 : 0)), (play.State.invMoney, play.State.parHunger));
        Assert.Equal(isStaff, play.Has("work"));
        // An hour earlier the pizzeria serves; at 23 the next press, whichever guest it is for,
        // puts the player out in the yard.
        play.State.hour = 23;
        Assert.Equal("dvor", play.Press("mgr").Screen.Place);
    }

    // ---- The industrial zone

    [Fact]
    public void Four_hours_of_walking_find_the_hangar_for_good()
    {
        // Three walks and a turn back must count for nothing, so four more in a row are needed
        // afterwards. The reload proves that the find is kept in the save and not only in the
        // scene.
        var play = Play.At(SceneTable.Parnas).Press("016a003", "prom", "prom", "prom");
        play.Game.Press(play.Screen.Choices[1]);
        play.Press("016a003");
        Assert.EndsWith("#222", play.Screen.Choices[0].Caption); // turned back too early, all over again
        play.Press("prom", "prom", "prom", "prom").Reload().Press("016a003");
        Assert.Equal(("parnas#227", true), (play.Screen.Choices[0].Caption, play.State.mmaKnowAngar));
    }

    [Fact]
    public void An_old_save_may_know_the_hangar_and_have_lost_its_notes()
    {
        var play = Play.At(SceneTable.Parnas, gm => (gm.mmaKnowAngar, gm.mma) = (true, null)).Press("016a003");
        // A null mma in the save is replaced on entry by an array of 11, so later code can index
        // it.
        Assert.Equal(("parnas#227", 11), (play.Screen.Choices[0].Caption, play.State.mma!.Length));
    }

    [Theory]
    [InlineData(1, 12, "parnas422")]
    [InlineData(2, 11, "parnas422")]
    [InlineData(2, 12, "parnas435")]
    [InlineData(6, 23, "parnas435")]
    [InlineData(7, 20, "parnas422")]
    [InlineData(7, 21, "parnas425")]
    public void The_gym_has_its_days(int weekday, int hour, string text)
    {
        // The first prom leads to the hangar and the second tries its door, so the clock is set
        // between them. Day 2 at 11 is too early and at 12 open; day 7 at 21 has a text of its
        // own.
        var play = Play.At(SceneTable.Parnas, gm => gm.mmaKnowAngar = true).Press("016a003", "prom");
        (play.State.weekday, play.State.hour, play.State.minute) = (weekday, hour, 0);
        play.Press("prom");
        Assert.EndsWith(text, play.Text);
        if (text != "parnas435") return;
        Assert.Equal((1, 8), (play.State.rel_emil, play.State.minute));
        // Only rows that got in go on. They leave by the last choice and come back, and the second
        // visit has to greet with another text than the first.
        play.Game.Press(play.Screen.Choices[^1]);
        Assert.EndsWith("parnas420", play.Press("prom").Text);
    }
}
