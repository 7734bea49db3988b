/*
 * Checks buying, building and tearing down, from the menu offers to the money, time and fields
 * they change. Purchases, RoomBuilding and Demolition each list offers for the present state of
 * the hotel, and one of these is handed back to be carried out; the reply tells whether it was
 * done or why not. Time and hotel are shared by all three, so minutes spent show up in gm.
 * Timers.CountDown finishes work under way without living through the hours.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

public sealed class ConstructionTests
{
    /// <summary>
    /// Keys for Purchases.Offers; a purchase whose menu is not listed here cannot be found by
    /// Build.
    /// </summary>
    static readonly string[] Menus = ["b", "b0", "b1", "fo", "fb", "lobby", "sec", "engineer", "hk", "boil", "energy", "staff", "spa"];

    readonly gameMaster gm = new() { year = 2018, month = 4, day = 5, weekday = 3, hour = 12 };
    readonly HotelModel hotel;
    readonly HotelTime time;
    readonly Purchases purchases;

    public ConstructionTests()
    {
        hotel = new(gm, new TestDice());
        time = GrandHotel.Time(hotel);
        purchases = new(hotel, time);
    }

    /// <summary>
    /// Single throws unless exactly one purchase of that name is on offer, so a test also fails
    /// when the offer is missing.
    /// </summary>
    Reply Build(string name) => purchases.Build(Menus.SelectMany(purchases.Offers).Single(p => p.Name == name));

    [Fact]
    public void An_empty_house_can_be_built_up_to_the_last_facility()
    {
        var bought = 0;
        // Kettles replace each other for ever, so only the first is bought
        while (Menus.Where(m => m != "boil" || hotel.boiler.health == 0).SelectMany(purchases.Offers).FirstOrDefault() is { } next)
        {
            // The exact price must be enough, and it must be taken in full.
            hotel.dolphin.money = next.Price(hotel);
            Assert.Equal(Outcome.Done, purchases.Build(next).Outcome);
            Assert.Equal(0, hotel.dolphin.money);
            // Ends the test should an offer never disappear, as the loop runs until the menus are
            // empty.
            Assert.True(++bought < 50, next.Name + " is offered again and again");
            // Finishes the work just ordered; otherwise the next purchase in the same department
            // could be refused as Busy.
            Timers.CountDown(hotel, 20_000);
        }

        Assert.Equal((3, 3, 3, 90, 3, 3), (hotel.fo.receptionSize, hotel.fb.kitchen, hotel.fb.restLevel, hotel.fb.restPlaces,
            hotel.security.equipment, hotel.engineering.equipment));
        // One kettle of three, everything else stands in full condition
        var standing = Facilities.Standing(hotel).ToList();
        Assert.Equal(18, standing.Count);
        Assert.All(standing, f => Assert.Equal(f.NominalHealth, f.Health(hotel)));
    }

    [Fact]
    public void Refusals_cost_neither_time_nor_money()
    {
        // Enough for Building_hk and, after that, for the laundry, so that Busy can be the answer;
        // too little for the chemic and the cave.
        hotel.dolphin.money = 1_000_000;
        Build("Building_hk");
        var (minute, money) = (gm.minute, hotel.dolphin.money);

        Assert.Equal(Outcome.Busy, Build("Building_hk_laundry").Outcome);
        // Want of money is told before work under way
        Assert.Equal(Outcome.NoMoney, Build("Building_hk_chemic").Outcome);
        Assert.Equal(Outcome.NoMoney, Build("Building_fb_cave").Outcome);
        Assert.Equal((minute, money), (gm.minute, hotel.dolphin.money));
    }

    [Fact]
    public void Work_in_a_department_waits_for_its_other_work_only()
    {
        hotel.dolphin.money = 100_000_000;
        Build("Building_hk");
        Build("Building_spa");
        // Brings the two departments themselves to completion, since nothing can be added to them
        // while they are being built.
        Timers.CountDown(hotel, 720);

        // The household does not hold up the laundry, but with the laundry under way the chemic
        // has to wait. The pool is accepted all the same, as it belongs to another department.
        Assert.Equal(Outcome.Done, Build("Building_hk_household").Outcome);
        Assert.Equal(Outcome.Done, Build("Building_hk_laundry").Outcome);
        Assert.Equal(Outcome.Busy, Build("Building_hk_chemic").Outcome);
        Assert.Equal(Outcome.Done, Build("Building_spa_pool").Outcome);
        Assert.Equal(Outcome.Busy, Build("Building_spa_sauna").Outcome);

        // Lounge and music can be ordered together, while the cafe is refused as long as they are
        // unfinished.
        Assert.Equal(Outcome.Done, Build("Building_lobby_lounge").Outcome);
        Assert.Equal(Outcome.Done, Build("Building_lobby_music").Outcome);
        Assert.Equal(Outcome.Busy, Build("Building_lobby_cafe").Outcome);
    }

    [Fact]
    public void A_dismissed_manager_builds_nothing_more()
    {
        hotel.finance.auditDay = hotel.dolphin.vovanMood = hotel.dolphin.vovanDebt = 1;
        var money = hotel.dolphin.money;

        // The state set above makes the owner dismiss the manager during this call, which must
        // then leave the elevator and the money as they were.
        Assert.Equal(Reply.Dismissed, Build("Building_elevator"));
        Assert.Equal((0, money), (hotel.dolphin.elevator, hotel.dolphin.money));
    }

    /// <summary>
    /// The old kettle takes the same sum off all three prices: a sound electric one 288,000, so
    /// diesel costs 960,000 - 288,000 = 672,000. A sound gas one takes off 1,125,000, which turns
    /// the two cheaper prices negative. Even at health -20 an electric kettle is still worth
    /// 10,000.
    /// </summary>
    [Theory]
    [InlineData("", 0, 480_000, 960_000, 1_500_000)]
    [InlineData("electric", 3_000_000, 192_000, 672_000, 1_212_000)]
    [InlineData("electric", -20, 470_000, 950_000, 1_490_000)]
    [InlineData("diesel", 39_999, 460_000, 940_000, 1_480_000)]
    [InlineData("gas", 3_000_000, -645_000, -165_000, 375_000)]
    public void The_old_kettle_is_taken_in_part_payment(string kind, int health, int electric, int diesel, int gas)
    {
        hotel.boiler.electricKettle = kind == "electric" ? 1 : 0;
        hotel.boiler.dieselKettle = kind == "diesel" ? 1 : 0;
        hotel.boiler.gasKettle = kind == "gas" ? 1 : 0;
        hotel.boiler.health = health;

        // A sound kettle is not offered a second time
        var offers = purchases.Offers("boil").ToDictionary(p => p.Button, p => p.Price(hotel));
        Assert.Equal(kind == "" || health < 1 ? 3 : 2, offers.Count);
        foreach (var (button, price) in new[] { ("boil_electric", electric), ("boil_diesel", diesel), ("boil_gas", gas) })
        {
            // The kettle already in use is missing from the offers while it is sound, so its
            // expected price is compared only when its health is below 1.
            if (offers.TryGetValue(button, out var offered)) Assert.Equal(price, offered);
        }
    }

    [Fact]
    public void A_cheaper_kettle_pays_the_difference_out()
    {
        hotel.dolphin.money = -1_000;
        hotel.boiler.gasKettle = 1;
        hotel.boiler.health = 3_000_000;

        Build("Building_boiler_electric");

        // The price is 480,000 - 1,125,000 = -645,000, and subtracting it from -1,000 gives
        // 644,000. Being in debt is no obstacle to a purchase that pays out.
        Assert.Equal(644_000, hotel.dolphin.money);
        Assert.Equal((1, 0), (hotel.boiler.electricKettle, hotel.boiler.gasKettle));
    }

    [Fact]
    public void Rooms_fill_a_floor_from_its_first_free_slot_until_the_area_is_used_up()
    {
        hotel.dolphin.money = 100_000_000;
        var rooms = new RoomBuilding(hotel, time);
        var standart = rooms.Offers().Single();

        for (var i = 0; i < 15; i++) Assert.Equal(Outcome.Done, rooms.Build(standart, 3).Outcome);
        var money = hotel.dolphin.money;
        Assert.Equal(Outcome.FloorFull, rooms.Build(standart, 3).Outcome);
        Assert.Equal(money, hotel.dolphin.money);
        // Sixteen calls have been made by now, the refused one among them.
        Assert.Equal(80, gm.minute);

        // Only a finished room can be torn down, so this makes slot 18 the single offer on the
        // floor.
        hotel.hotelroom[18].FinishWork();
        var demolition = new Demolition(hotel, time);
        demolition.Demolish(demolition.Offers(3).Single());
        Assert.Equal(money + 50_000, hotel.dolphin.money);
        Assert.Equal(10, hotel.dolphin.floor_3_freeSquare);

        // Two stars bring a second category into the offers. It needs more than the 10 of area now
        // free, whereas a standart still fits.
        hotel.dolphin.stars = 2;
        var superior = rooms.Offers().Last();
        Assert.Equal(Outcome.FloorFull, rooms.Build(superior, 3).Outcome);
        Assert.Equal(Outcome.Done, rooms.Build(standart, 3).Outcome);
        // The new room goes into the gap at slot 18 and gets number 303 again.
        Assert.Equal((3, 303, RoomStatus.Building, 2_880),
            (hotel.hotelroom[18].floor, hotel.hotelroom[18].number, hotel.hotelroom[18].status, hotel.hotelroom[18].construction));
    }

    [Theory]
    [InlineData(0, 5, 90_000 + 80_000 + 140_000 + 40_000 + 200_000)]
    [InlineData(1, 11, 90_000 + 30_000 + 50_000 + 240_000 + 150_000 + 90_000 + 90_000 + 50_000 + 100_000 + 30_000 + 30_000)]
    public void Whatever_is_torn_down_pays_once_and_is_gone(int floor, int offers, int cashBack)
    {
        hotel.hk.status = hotel.hk.household = hotel.hk.laundry = hotel.hk.chemic = 1;
        hotel.boiler.status = hotel.boiler.gasKettle = 1;
        hotel.energy.status = hotel.energy.switchSystem = hotel.energy.controlSystem = hotel.energy.gasGenerator = 1;
        hotel.staffarea.status = hotel.staffarea.lockers = hotel.staffarea.cantine = hotel.staffarea.commonRoom = 1;
        hotel.spa.status = hotel.spa.massageroom = hotel.spa.sauna = hotel.spa.gym = hotel.spa.pool = 1;
        hotel.fo.receptionSize = hotel.fb.kitchen = hotel.fb.restLevel = hotel.security.equipment = hotel.engineering.equipment = 3;
        hotel.fo.fomOffice = hotel.fo.bookOffice = hotel.fb.cave = 1;
        hotel.lobby.cafe = hotel.lobby.bar = hotel.lobby.cocktailbar = hotel.lobby.lounge = hotel.lobby.music = 1;
        hotel.dolphin.money = 0;
        var demolition = new Demolition(hotel, time);

        // The offers are asked for anew after each demolition, so the loop ends only if what was
        // torn down leaves the list. On floor 0 five offers clear five departments with everything
        // inside them.
        Assert.Equal(offers, demolition.Offers(floor).Count());
        while (demolition.Offers(floor).FirstOrDefault() is { } wreck) demolition.Demolish(wreck);

        Assert.Equal(cashBack, hotel.dolphin.money);
        Assert.Equal(offers * 15, gm.minute);
        // Facilities with an Id below Kitchen belong to floor 0, the others to floor 1; nothing of
        // the chosen floor may be left standing.
        Assert.DoesNotContain(Facilities.Standing(hotel), f => f.Id < Facilities.Kitchen == (floor == 0));
    }
}
