using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>The first morning of a new manager, reckoned on paper with dice that always show their highest face.</summary>
public sealed class FirstAuditTests
{
    readonly HotelModel hotel = Hiring.Hire(GrandHotel.World(), HotelDice.Highest);

    public FirstAuditTests()
    {
        hotel.dolphinLife(60, hour: 7, day: 5, weekday: 5, month: 1);
        Assert.Equal(0, hotel.dolphin.age);
        hotel.dolphinLife(60, hour: 8, day: 5, weekday: 5, month: 1);
    }

    [Fact]
    public void Staff_feel_alone_under_a_manager_nobody_knows()
    {
        var (first, second) = (hotel.hotelstaff[0], hotel.hotelstaff[1]);
        Assert.Equal((149_900, 0, 80), (first.exp, first.level, first.motivation));
        // Level 1 misses lockers, canteen and common room: 1,000 - 85 - 200 tenths
        Assert.Equal((1_157_900, 1, 71), (second.exp, second.level, second.motivation));
        Assert.Equal([568, 569], second.log);
        Assert.Equal((2, 0, 75), (hotel.fo.administrators, hotel.fo.adminsLvl, hotel.fo.adminsMtv));
        Assert.Equal(750, hotel.dolphin.yourRate);
        Assert.Equal(4_000, hotel.finance.inventoryThisMonth);
    }

    [Fact]
    public void Every_cost_of_the_day_is_booked_and_paid()
    {
        var f = hotel.finance;
        // Front office 34,560, climate 288,000 + 56,160, rooms 108,000, at 645 for 100,000
        Assert.Equal(3_139, f.energy.DayPrev);
        // Two administrators and one guest of the bar that is not there yet
        Assert.Equal((35, 28), (f.hotwater.DayPrev, f.coldwater.DayPrev));
        Assert.Equal((1_000, 1_773), (f.outsourceHK.DayPrev, f.salary.DayPrev));
        Assert.Equal((1_000, 1_333, 0, 470, 0),
            (f.spentFO.DayPrev, f.spentFB.DayPrev, f.spentHK.DayPrev, f.spentHR.DayPrev, f.spentEN.DayPrev));

        const int costs = 3_139 + 35 + 28 + 1_000 + 1_773 + 1_000 + 1_333 + 470;
        Assert.Equal((0, costs, costs, costs), (f.outTOTAL.DayThis, f.outTOTAL.DayPrev, f.outTOTAL.WeekThis, f.outALL));
        Assert.Equal(20_000_000 - costs, hotel.dolphin.money);
        Assert.Equal((1, 100, 0), (hotel.dolphin.age, hotel.dolphin.vovanMood, f.inTOTAL.DayPrev));
    }

    [Fact]
    public void The_day_is_closed_once()
    {
        var money = hotel.dolphin.money;
        hotel.dolphinLife(60, hour: 9, day: 5, weekday: 5, month: 1);
        Assert.Equal((money, 1), (hotel.dolphin.money, hotel.dolphin.age));
    }
}
