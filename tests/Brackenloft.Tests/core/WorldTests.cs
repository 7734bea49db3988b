/*
 * Checks the rules of the world outside the hotel: payments, fitness, flat bills and sales,
 * deadlines and the reset for a new game. A test sets up a gameMaster, bare or through Fresh,
 * calls a static rule that changes it in place, and compares the fields with figures worked out by
 * hand. The rules keep their state in that object, so the order of calls within a test matters.
 */
namespace Brackenloft.Tests.Core;

public sealed class WorldTests
{
    static gameMaster Fresh()
    {
        var gm = new gameMaster();
        NewGame.Reset(gm, new TestDice(), "1", 2);
        return gm;
    }

    /// <summary>
    /// With 300 in cash and a price of 500 the card pays 200: 1,000 becomes 800, and 100 becomes
    /// -100, as a lack of money does not stop the payment.
    /// </summary>
    [Theory]
    [InlineData(300, 1000, 500, 0, 800)]
    [InlineData(300, 100, 500, 0, -100)]
    [InlineData(500, 100, 500, 0, 100)]
    public void Cash_pays_first_and_the_card_pays_the_rest(long cash, long card, long price, long cashLeft, long cardLeft)
    {
        var gm = new gameMaster { invMoney = cash, cardRub = card };
        world.payment(gm, price);
        Assert.Equal((cashLeft, cardLeft), (gm.invMoney, gm.cardRub));
    }

    /// <summary>
    /// The loss shrinks with the value: 3 at 70, 2 at 69, 1 at 39. At 19 and below agility loses 2
    /// and may pass zero, while strength and vitality stop there; a value already at -1 stays.
    /// </summary>
    [Theory]
    [InlineData(70, 67, 67)]
    [InlineData(69, 67, 67)]
    [InlineData(39, 38, 38)]
    [InlineData(19, 18, 17)]
    [InlineData(1, 0, -1)]
    [InlineData(0, 0, -2)]
    [InlineData(-1, -1, -1)]
    public void A_week_without_training_weakens(int before, int strength, int agility)
    {
        var gm = new gameMaster { parStrength = before, parVitality = before, parAgility = before };
        world.playerStats(gm);
        Assert.Equal((strength, strength, agility), (gm.parStrength, gm.parVitality, gm.parAgility));
    }

    [Fact]
    public void Two_unpaid_bills_count_the_first_one_twice()
    {
        var gm = Fresh();
        gm.kvartiraParnas = 1;
        gm.pApartmentCost = 2_100_000;
        gm.pColdWater = 1000;

        PassMonthEnd(gm);
        var first = 32 + 32 + 534 + 315 + 175;
        Assert.Equal((1, first), (gm.pBills, gm.pTotalDebt));

        PassMonthEnd(gm);
        var second = 534 + 315 + 175;
        // The first bill is 1,088 and the second 1,024. The old debt is added once more with the
        // new bill, which gives 2 * 1,088 + 1,024 = 3,200.
        Assert.Equal((2, 2 * first + second), (gm.pBills, gm.pTotalDebt));
    }

    /// <summary>
    /// Day 27 separates one month's bill from the next, so calling this twice makes two bills even
    /// though it never sets the month.
    /// </summary>
    static void PassMonthEnd(gameMaster gm)
    {
        gm.day = 27;
        world.worldlife(gm, 10);
        gm.day = 1;
        world.worldlife(gm, 10);
        world.worldlife(gm, 10); // one bill a month
    }

    [Fact]
    public void Internet_is_cut_off_at_1300_of_debt()
    {
        var gm = Fresh();
        (gm.kvartiraParnas, gm.pInternet) = (1, 1);
        PassMonthEnd(gm);
        Assert.Equal(1, gm.pInternet);
        PassMonthEnd(gm);
        Assert.Equal((-1, 1350), (gm.pInternet, gm.pInternetDebt));
    }

    [Theory]
    [InlineData(0, 0, 0, 0, 0, 1_679_825)]
    [InlineData(1000, 500, 100_000, 2000, 0, 1_679_058)]
    [InlineData(0, 0, 0, 0, 5000, 1_674_825)]
    public void The_agency_pays_what_it_offers(int cold, int hot, int energy, int heat, int unpaid, int offer)
    {
        var gm = Fresh();
        gm.pApartmentCost = 2_100_000;
        gm.invMoney = 3_000_000;
        Flat.parnasBuy(gm);
        (gm.pColdWater, gm.pHotWater, gm.pEnergy, gm.pHeat) = (cold, hot, energy, heat);
        gm.pTotalDebt = gm.pHeatDebt = unpaid;

        // Ask for the offer before selling, since the sale clears the flat and its debts. With no
        // use and no debt it is 80% of 2,100,000 less 175, and unpaid bills come off in full.
        Assert.Equal(offer, Flat.parnasCost(gm));
        Flat.parnasSell(gm);
        Assert.Equal(900_000 + offer, gm.invMoney);
        Assert.Equal((0, 0), (gm.kvartiraParnas, gm.pTotalDebt));
        Assert.Null(gm.parnasInventory);
    }

    [Fact]
    public void A_flat_drowned_in_debts_is_offered_for_one_rouble_and_costs_the_seller()
    {
        var gm = Fresh();
        (gm.kvartiraParnas, gm.pApartmentCost, gm.pTotalDebt) = (1, 12_000, 20_000);
        Assert.Equal(1, Flat.parnasCost(gm));
        Flat.parnasSell(gm);
        // The offer stops at 1, but the settlement does not: 5,000 in hand plus 80% of 12,000,
        // less 1 and the debt, leaves -5,401.
        Assert.Equal(5000 + 9600 - 1 - 20_000, gm.invMoney);
    }

    [Fact]
    public void Deadlines_and_stays_run_down()
    {
        var gm = Fresh();
        (gm.flOrder, gm.flTime, gm.parTeremokDays, gm.pSvalkaSum, gm.pSvalkaTime) = (11, 5, 1440, 100, 60);
        world.worldlife(gm, 10);
        // An order with 5 minutes left ends at -1 after 10 minutes, not at -5; the other times
        // simply lose the 10.
        Assert.Equal((-1, 1430, 50, 610, 10), (gm.flTime, gm.parTeremokDays, gm.pSvalkaTime, gm.counter, gm.dolphinTime));
    }

    [Fact]
    public void A_new_game_forgets_the_last_one_but_not_the_slot()
    {
        var gm = new gameMaster { socket = 3, newslot = 4, invMoney = 9, qOwl_01 = 700, owlBK = new int[7], rel_misha = 10, mmaKnowAngar = true };
        NewGame.Reset(gm, new TestDice(69, 89, 20), "2", 1);
        Assert.Equal((3, 4, 5000L, 0, 10, false), (gm.socket, gm.newslot, gm.invMoney, gm.qOwl_01, gm.rel_misha, gm.mmaKnowAngar));
        // The three dice values come out in the order they were given, so the order of these rolls
        // in Reset matters.
        Assert.Equal((69, 89, 20), (gm.costDollars, gm.costEuro, gm.temperature));
        Assert.Null(gm.owlBK);
    }
}
