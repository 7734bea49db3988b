/*
 * Checks what repairs cost, restore and how long they take, and how damaged things are listed.
 * Repairs.List names what stands in the hotel, Offers prices the kinds of repair for one entry,
 * and Repair carries out a chosen offer by charging money, raising health and starting the
 * downtime. The constructor prepares one room at half its nominal health of 130,000, and most
 * tests work on that room.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

public sealed class RepairTests
{
    readonly HotelModel hotel = new(new gameMaster(), new TestDice());
    readonly Repairs repairs;

    public RepairTests()
    {
        repairs = new(hotel);
        var room = hotel.hotelroom[1];
        (room.floor, room.category, room.health, room.status) = (2, 1, 65_000, RoomStatus.Ready);
    }

    /// <summary>
    /// Room 1 comes first in the list; it is looked up again at each use, so it reflects the
    /// present state.
    /// </summary>
    Facility Room => repairs.List().First();

    /// <summary>
    /// The fourth kind needs a workshop at level 3 or contract 3. Contract 1 lowers the first three
    /// prices by a fifth and contract 3 raises them by a fifth, but the fourth stays at 600,000; an
    /// own engineer takes 30 percent off all four.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, new[] { 75_000, 210_000, 450_000 })]
    [InlineData(3, 0, 0, new[] { 90_000, 252_000, 540_000, 600_000 })]
    [InlineData(1, 0, 3, new[] { 60_000, 168_000, 360_000, 600_000 })]
    [InlineData(0, 1, 3, new[] { 52_500, 147_000, 315_000, 420_000 })]
    [InlineData(0, 0, 3, new[] { 75_000, 210_000, 450_000, 600_000 })]
    public void Prices_follow_who_looks_after_the_house(int contract, int engineers, int workshop, int[] prices)
    {
        (hotel.engineering.outsource, hotel.engineering.engineers, hotel.engineering.equipment) = (contract, engineers, workshop);

        Assert.Equal(prices, repairs.Offers(Room).Select(o => o.Price));
    }

    /// <summary>
    /// The first kind adds 10 percent of the nominal 130,000 and the second 35, neither going
    /// beyond 130,000. The third restores it fully, and the fourth reaches 120 percent, 156,000.
    /// </summary>
    [Theory]
    [InlineData(65_000, 1, 78_000)]
    [InlineData(65_000, 2, 110_500)]
    [InlineData(125_000, 1, 130_000)]
    [InlineData(0, 3, 130_000)]
    [InlineData(0, 4, 156_000)]
    [InlineData(140_000, 4, 156_000)]
    // Paying never makes a thing worse
    [InlineData(140_000, 1, 140_000)]
    [InlineData(156_000, 3, 156_000)]
    public void A_repair_restores_its_share(int health, int kind, int restored)
    {
        // Without this level the fourth kind would not be offered.
        hotel.engineering.equipment = 3;
        hotel.hotelroom[1].health = health;
        var money = hotel.dolphin.money;
        var offer = repairs.Offers(Room).ElementAt(kind - 1);

        repairs.Repair(Room, offer);

        Assert.Equal(restored, hotel.hotelroom[1].health);
        Assert.Equal(money - offer.Price, hotel.dolphin.money);
        Assert.Equal(RoomStatus.Repair, hotel.hotelroom[1].status);
        // Out of use, so not to be repaired again before it is ready
        Assert.DoesNotContain(repairs.Offers(Room), o => o.Possible);
    }

    /// <summary>
    /// A firm needs 5,760 minutes divided by its contract level. With an own engineer the budget
    /// matters: 0 triples 2,333 to 6,999, and 5 shortens it to 1,794. Without one, level and
    /// workshop do not help.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 0, 0, 5_760)]
    [InlineData(2, 0, 0, 0, 0, 2_880)]
    [InlineData(3, 0, 0, 0, 0, 1_920)]
    [InlineData(0, 0, 2, 1, 3, 2_880)]
    [InlineData(0, 1, 2, 1, 3, 2_333)]
    [InlineData(0, 1, 2, 1, 0, 6_999)]
    [InlineData(0, 1, 2, 1, 5, 1_794)]
    public void The_downtime_follows_the_engineers(int contract, int engineers, int level, int workshop, int budget, int minutes)
    {
        (hotel.engineering.outsource, hotel.engineering.engineers) = (contract, engineers);
        (hotel.engineering.engLvl, hotel.engineering.equipment, hotel.finance.budgetEN) = (level, workshop, budget);

        repairs.Repair(Room, repairs.Offers(Room).ElementAt(1));

        Assert.Equal(minutes, repairs.WorkLeft(Room));
    }

    [Fact]
    public void An_offer_needs_the_money_for_it()
    {
        // Exactly the price of the second kind, which must be enough; one less rules it out.
        hotel.dolphin.money = 210_000;
        Assert.Equal([true, true, false], repairs.Offers(Room).Select(o => o.Possible));
        hotel.dolphin.money--;
        Assert.Equal([true, false, false], repairs.Offers(Room).Select(o => o.Possible));
    }

    [Fact]
    public void The_list_names_what_stands_at_its_present_level()
    {
        (hotel.fb.kitchen, hotel.fb.kitchenHealth) = (2, 2_500_000);
        (hotel.lobby.cafe, hotel.lobby.bar, hotel.lobby.barHealth) = (1, 1, 999_999);
        (hotel.staffarea.commonRoom, hotel.staffarea.healthRoom) = (1, 800_000);
        // Each text is its own number in brackets, so the expected names show which lines were
        // picked.
        var serv = new ServiceLines(new TextTable([.. Enumerable.Range(0, 600).Select(n => $"<{n}>")]));

        var list = repairs.List().ToList();

        // The cafe and the bar give one entry only, named after the bar as the higher level.
        Assert.Equal(["201 <64>", "<45> <55>", "<78> <97>", "<79> <118>"], list.Select(f => RepairNames.InList(hotel, f, serv)));
        Assert.Equal(["<69> 201 <64>", "<55>", "<97> - <110>", "<79> <118>"], list.Select(f => RepairNames.OnPage(hotel, f, serv)));
        Assert.Equal([50, 100, 125, 99], list.Select(repairs.Percent));
        // Health divided by a daily wear of 4,320 and rounded down: 65,000 gives 15 days,
        // 2,500,000 gives 578.
        Assert.Equal([15, 185, 578, 231], list.Select(repairs.DaysLeft));
    }
}
