/*
 * Checks the bank counter: currency exchange, the deposit, and the card with its cash machine.
 * InTheBank sets a Tuesday-like fixed weekday and noon, lets the test change the state and then
 * walks in, so all tests but one begin at the counter. That one calls Deposit.Value directly, for
 * borders no walk would reach, such as the largest sums. The others compare purse, account and
 * card after each group of presses, so that roubles can be followed from one to the other.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class BankTests
{
    static Play InTheBank(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Gostinka, gm =>
    {
        (gm.hour, gm.weekday) = (12, 2);
        // Runs before ans160 is pressed, so the state it sets is already there when the player
        // comes through the door, and the minutes of the entrance are added to its clock.
        setUp?.Invoke(gm);
    }).Press("ans160");

    // ---- Money for money

    [Fact]
    public void Euros_cost_two_roubles_more_than_they_bring()
    {
        // The purse holds exactly 20 euros at the selling price: 60 + 2 = 62, and 20 * 62 = 1,240.
        // The large sum on the card is there to show that it doesn't count.
        var play = InTheBank(gm => (gm.costEuro, gm.costDollars, gm.invMoney, gm.debitCardRub, gm.cardRub) = (60, 55, 20 * 62, true, 99_999)).Press("ans178", "ans184");
        Assert.Equal("ans189 ans190 ans191 ans193", play.Choices);
        play.Press("ans191");
        // With the cash gone only ans193 is left, although the card still has money.
        Assert.Equal((0L, 20L, "ans193"), (play.State.invMoney, play.State.invEuro, play.Choices));
        Assert.EndsWith("gostinka81\ngostinka#65 62 gostinka#66 60\ngostinka#67 57 gostinka#66 55\ngostinka#68 20 gostinka#69 0 gostinka#70", play.Text);
        play.Press("ans193", "ans185", "ans190");
        // Five euros are sold back at the plain rate: 5 * 60 = 300 roubles, and 15 euros remain.
        Assert.Equal((300L, 15L, 0L), (play.State.invMoney, play.State.invEuro, play.State.invDollars));
        Assert.EndsWith("gostinka#70", play.Text);
        Assert.Contains("gostinka84", play.Text);
    }

    // ---- The deposit

    [Theory]
    [InlineData(9_999, 0, 1000 * Clock.Day, 9_999)]
    [InlineData(10_000, 0, Clock.Day - 1, 10_002)]
    [InlineData(10_000, 0, Clock.Day, 10_003)]
    [InlineData(50_000, 0, 10 * Clock.Day, 50_200)]
    [InlineData(1_000_000, 0, 15, 1_000_006)]
    [InlineData(10_000, 500, 0, 10_000)] // an edited save whose interest begins in the future
    [InlineData(long.MaxValue, 0, int.MaxValue, long.MaxValue)]
    public void Full_ten_thousands_earn_by_the_minute(long principal, int since, int now, long value) =>
        Assert.Equal(value, Deposit.Value(new gameMaster { bankVklad = principal, bankVkladTime = since, counter = now }));

    [Fact]
    public void A_deposit_is_opened_grows_is_added_to_and_closed_to_the_rouble()
    {
        var play = InTheBank(gm => gm.invMoney = 55_000).Press("ans179");
        Assert.Equal("ans194 ans195 ans198", play.Choices);
        play.Press("ans195");
        Assert.Equal((5000L, 50_000L, 4), (play.State.invMoney, play.State.bankVklad, play.State.bankVkladStavka));
        // An open deposit replaces ans179 with ans180 and ans181.
        Assert.Equal("ans178 ans180 ans181 ans182 ans206 atm ans183", play.Choices);

        // Time is moved on the counter itself, as interest is worked out from it. At rate 4, five
        // full ten thousands earn 20 a day, so ten days bring 200.
        play.State.counter += 10 * Clock.Day;
        play.Press("ans180");
        Assert.EndsWith("gostinka70 50,200 gostinka#71 4 gostinka#72", play.Text);
        play.Press("ans200", "ans181", "ans201");
        // The interest has joined the principal: 50,200 + 5,000.
        Assert.Equal((0L, 55_200L), (play.State.invMoney, play.State.bankVklad));

        play.Press("ans205", "ans180", "ans199", "ans202");
        // Taking out 30,000 leaves only two full ten thousands, and the rate falls from 4 to 3
        // with them.
        Assert.Equal((30_000L, 25_200L, 3), (play.State.invMoney, play.State.bankVklad, play.State.bankVkladStavka));
        play.Press("ans204");
        // Closing pays the remaining 25,200 and clears rate and time too. The sum is the first
        // 55,000 and the 200 earned.
        Assert.Equal((55_200L, 0L, 0, 0), (play.State.invMoney, play.State.bankVklad, play.State.bankVkladStavka, play.State.bankVkladTime));
        Assert.Contains("ans179", play.Choices);
    }

    [Fact]
    public void Taking_out_the_last_five_thousand_closes_the_deposit()
    {
        // Below 10,000 nothing is earned, so the start of the interest can be left unset. The
        // purse begins with 5,000 and ends with twice that.
        var play = InTheBank(gm => (gm.bankVklad, gm.bankVkladStavka) = (5000, 3)).Press("ans180", "ans199", "ans201");
        Assert.Equal((0L, 10_000L), (play.State.bankVklad, play.State.invMoney));
        Assert.EndsWith("gostinka129", play.Text);
    }

    // ---- Card and cash machine

    [Fact]
    public void A_new_card_is_put_to_use_at_once()
    {
        var play = InTheBank(gm => (gm.minute, gm.invMoney) = (0, 75_999)).Press("atm");
        Assert.EndsWith("gostinka138", play.Text);
        play.Press("ans206");
        Assert.Equal((13, 36), (play.State.hour, play.State.minute)); // 4 for the door, 1 at the machine, 91 for the card
        Assert.Equal("500 1000 5000 50000 all back", play.Choices);
        play.Press("all");
        // The machine takes 75,500 of 75,999 and leaves 499, less than the smallest note sum on
        // offer. Nothing is missing, so the card itself was free.
        Assert.Equal((499L, 75_500L, "back"), (play.State.invMoney, play.State.cardRub, play.Choices));
        play.Press("back", "atm", "get", "50000", "all");
        // First 50,000 and then the other 25,500 come back, and the total is what it was at the
        // start.
        Assert.Equal((75_999L, 0L), (play.State.invMoney, play.State.cardRub));
    }

    [Fact]
    public void Whoever_collapses_at_the_counter_is_told_so()
    {
        // An energy of 50 doesn't last through the 91 minutes that the card takes.
        var play = InTheBank(gm => gm.parEnergy = 50).Press("ans206");
        Assert.Equal("ansstand", play.Choices);
        Assert.EndsWith("gostinka131", play.Text);
    }
}
