/*
 * Checks the award of stars, the payments to the owner and the signing of firms. Most tests begin
 * with Perfect, a house that passes, and either run the inspection on it or spoil one thing first.
 * Inspection.Run returns a verdict with one row of marks per criterion, found by its number in
 * Name, and raises the hotel's stars itself when the house passes.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>Stars, the owner's share, and work done by firms.</summary>
public sealed class InspectionTests
{
    /// <summary>A house in which nothing is missing.</summary>
    static HotelModel Perfect(int stars)
    {
        var hotel = new HotelModel(new gameMaster(), new TestDice());
        hotel.maximus();
        (hotel.dolphin.stars, hotel.dolphin.elevator) = (stars, 1);
        hotel.fb.status = hotel.lobby.status = DepartmentStatus.Working;
        // Sets the counters alone and hires nobody, which is enough for criteria that read only
        // the counters.
        foreach (var post in Posts.All) post.Count(hotel) = 6;
        hotel.fo.fom = hotel.fb.chef = 1;
        // These are real entries in the staff list, because one criterion looks at the maids
        // themselves and not at their counter.
        for (var i = 0; i < 3; i++) GrandHotel.Employ(hotel, Duty.Maid, level: 9);
        foreach (var room in hotel.Rooms.Take(6))
        {
            (room.floor, room.category, room.status) = (2, Math.Max(1, stars), RoomStatus.Ready);
            // Comes after the category is set, since the nominal health depends on it.
            room.health = RoomCategory.Of(room).NominalHealth;
        }
        return hotel;
    }

    /// <summary>
    /// The list of criteria grows with the stars, from 3 rows to 23. Marks may exceed 100: for
    /// three stars the sum is 1,960 over 19 rows, which gives 103.
    /// </summary>
    [Theory]
    [InlineData(0, "100 100 100", 100)]
    [InlineData(1, "100 100 90 100 100", 82)]
    [InlineData(2, "100 100 100 100 100 100 100 100 100 100", 100)]
    [InlineData(3, "100 100 100 100 100 100 100 100 160 100 100 100 100 100 100 100 100 100 100", 103)]
    [InlineData(4, "100 100 100 100 100 100 100 100 190 100 100 100 100 100 100 100 100 100 90 100 100 99 60", 101)]
    public void A_perfect_house_wins_every_star(int stars, string marks, int average)
    {
        var hotel = Perfect(stars);
        var verdict = new Inspection(hotel).Run();
        Assert.Equal(marks, string.Join(" ", verdict.Marks.Select(row => row.Marks)));
        Assert.Equal((true, average, stars + 1), (verdict.IsPassed, verdict.Average, hotel.dolphin.stars));
    }

    /// <summary>
    /// Each row holds the present stars, the damage, the number of the criterion it must hit and
    /// the marks expected there. Some faults are a lower level, not an absence: one administrator,
    /// or a firm at contract 1 in place of the hotel's own officers.
    /// </summary>
    public static TheoryData<int, Action<HotelModel>, int, int> Faults => new()
    {
        { 1, h => h.dolphin.elevator = 0, 534, 0 },
        { 1, h => h.hotelroom[1].status = h.hotelroom[2].status = RoomStatus.Building, 523, 0 },
        { 1, h => (h.fo.receptionSize, h.fo.administrators) = (1, 1), 533, 0 },
        { 2, h => h.fb.kitchen = 0, 524, 0 },
        { 2, h => h.hk.cleaners = 0, 538, 0 },
        { 3, h => h.spa.gym = 0, 546, 0 },
        { 3, h => (h.security.officers, h.security.chop) = (0, 1), 539, 0 },
        { 4, h => h.fb.restLevel = 1, 524, 0 },
        { 4, h => h.spa.sauna = 0, 546, 0 },
        { 4, h => Array.FindAll(h.hotelstaff, s => s.duty == Duty.Maid).ToList().ForEach(s => s.Leave()), 552, 0 },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void One_thing_that_is_missing_fails_the_inspection(int stars, Action<HotelModel> spoil, int name, int marks)
    {
        var hotel = Perfect(stars);
        spoil(hotel);
        var verdict = new Inspection(hotel).Run();
        Assert.Equal(marks, verdict.Marks.Single(row => row.Name == name).Marks);
        // A single 0 is enough to fail: the average is then reported as 0 and the stars stay as
        // they were.
        Assert.Equal((false, 0, stars), (verdict.IsPassed, verdict.Average, hotel.dolphin.stars));
    }

    [Fact]
    public void Fewer_bartenders_cost_marks_but_no_star()
    {
        var hotel = Perfect(4);
        (hotel.lobby.bar, hotel.lobby.cocktailbar, hotel.lobby.bartenders) = (0, 0, 3);
        var verdict = new Inspection(hotel).Run();
        // Marks below zero only pull the average down; it is a mark of exactly 0 that fails the
        // house.
        Assert.Equal((true, -20), (verdict.IsPassed, verdict.Marks.Single(row => row.Name == 545).Marks));
    }

    /// <summary>
    /// With 60 in hand, 30 clears the old debt and the other 30 cuts the 50 due to 20. Negative
    /// money pays nothing and leaves both claims unchanged.
    /// </summary>
    [Theory]
    [InlineData(100, 30, 50, 20, 0, 0)]
    [InlineData(60, 30, 50, 0, 0, 20)]
    [InlineData(20, 30, 50, 0, 10, 50)]
    [InlineData(-40, 30, 50, -40, 30, 50)]
    public void The_owner_gets_old_debts_first(int money, int debt, int due, int moneyLeft, int debtLeft, int dueLeft)
    {
        var dolphin = new Hotel { money = money, vovanDebt = debt, vovanMoneyThisMonth = due };
        Owner.Pay(dolphin);
        Assert.Equal((moneyLeft, debtLeft, dueLeft), (dolphin.money, dolphin.vovanDebt, dolphin.vovanMoneyThisMonth));
    }

    [Fact]
    public void A_firm_is_refused_while_the_hotel_does_the_work_itself()
    {
        var hotel = new HotelModel(new gameMaster(), new TestDice());
        // The numbers are the replies. Nothing stands in the way yet, so all three contracts are
        // signed at level 2.
        Assert.Equal([133, 228, 236], [Contract.Cleaning.Sign(hotel, 2), Contract.Maintenance.Sign(hotel, 2), Contract.Guards.Sign(hotel, 2)]);
        (hotel.hk.status, hotel.engineering.engineers, hotel.security.officers) = (DepartmentStatus.Working, 1, 1);
        // Each department now does its own work, so level 3 is refused and the contracts signed
        // before stay at 2.
        Assert.Equal([135, 231, 239], [Contract.Cleaning.Sign(hotel, 3), Contract.Maintenance.Sign(hotel, 3), Contract.Guards.Sign(hotel, 3)]);
        Assert.Equal((2, 2, 2), (hotel.hk.outsource, hotel.engineering.outsource, hotel.security.chop));
    }
}
