/*
 * Checks the staffing of a hotel straight on the model, without a screen: places in a post, the
 * worth of candidates, severance and wages, promotion and training. xUnit makes a new instance of
 * the class for each case, so the hotel field starts afresh and what one case builds or hires is
 * gone in the next. A test sets a few fields of the model, lets one of the command classes work on
 * it and compares what that class returned or changed.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Hotels;

/// <summary>Hiring, paying, promoting and training.</summary>
public sealed class StaffCommandTests
{
    readonly HotelModel hotel = new(new gameMaster(), new TestDice());

    Staff Employ(int duty, int level) => GrandHotel.Employ(hotel, duty, level);

    // ---- Hiring

    [Theory]
    [InlineData("management_fo_hire_admin", "reception=1", 2)]
    [InlineData("management_fo_hire_admin", "reception=3", 6)]
    [InlineData("management_hire_waiter", "restaurant=3", 12)]
    [InlineData("management_hire_cook", "kitchen=2", 4)]
    [InlineData("management_hire_bar", "cafe=1", 1)]
    [InlineData("management_hire_bar", "bars", 8)]
    [InlineData("management_hk_hire_maid", "housekeeping=2", 6)]
    [InlineData("management_hk_hire_cleaner", "laundry=1", 2)]
    [InlineData("management_hr_hire", "", 1)]
    [InlineData("management_en_hire", "", 1)]
    [InlineData("special_bell_hire", "", 2)]
    [InlineData("management_fo_hire_fom", "", 0)]
    [InlineData("management_hire_som", "", 0)]
    public void A_post_has_as_many_places_as_the_house_can_use(string page, string built, int places)
    {
        // Two is set beforehand so that the last assertion can tell a post that ends the
        // outsourcing from one that leaves it alone.
        hotel.engineering.outsource = 2;
        // An empty string splits into one empty part, which matches no case, so those rows hire in
        // the house as it starts.
        switch (built.Split('='))
        {
            case ["reception", var size]: hotel.fo.receptionSize = int.Parse(size); break;
            case ["restaurant", var level]: hotel.fb.restLevel = int.Parse(level); break;
            case ["kitchen", var level]: hotel.fb.kitchen = int.Parse(level); break;
            case ["cafe", _]: hotel.lobby.cafe = 1; break;
            case ["bars"]: hotel.lobby.cafe = hotel.lobby.bar = hotel.lobby.cocktailbar = hotel.lobby.music = 1; break;
            case ["housekeeping", _]: hotel.hk.status = DepartmentStatus.Idle; break;
            case ["laundry", _]: hotel.hk.laundry = 1; break;
        }
        var vacancy = Vacancy.Find(page)!;
        var recruiting = new Recruiting(hotel);
        var hired = 0;
        // Candidates are invited anew before each hiring, and the index runs 0, 1, 2, 0 and so on
        // through the three of them. The first refusal breaks off before the count goes up, so
        // hired is the number of successes. Twenty is a stop for a post that refuses nobody, well
        // above the largest expected 12.
        for (; hired < 20; hired++)
        {
            recruiting.Invite(vacancy);
            if (!recruiting.recruit(hired % 3, vacancy)) break;
        }
        // The count by duty leaves out those who were invited but not taken, since they carry
        // Duty.Candidate.
        Assert.Equal((places, places), (hired, hotel.hotelstaff.Count(s => s.duty == vacancy.Duty)));
        Assert.Equal(vacancy.Duty == Duty.Engineer ? 0 : 2, hotel.engineering.outsource);
    }

    [Theory]
    [InlineData(0, 0, 25_200)]
    [InlineData(0, 1, 28_000)]
    [InlineData(10, 11, 53_200)]
    public void Candidates_are_as_good_as_the_personnel_specialist_can_judge(int specialist, int drawn, int salary)
    {
        var rolls = new List<(int Low, int High)>();
        // These dice note the range they are asked for and give the drawn number, pressed into
        // that range: a drawn 0 becomes 1 where the range is 1 to 100.
        var judged = new HotelModel(new gameMaster(), new HotelDice((low, high) =>
        {
            rolls.Add((low, high));
            return Math.Clamp(drawn, low, high);
        }));
        judged.dolphin.hrLvl = specialist;
        new Recruiting(judged).Invite(Vacancy.All[0]);

        // The fourth range widens with the specialist, here to 0 to 11 for level 10. An 11 drawn
        // there still makes a candidate of level 10, and the salaries fit 25,200 plus 2,800 for
        // each level reached: 53,200 at ten.
        Assert.Equal([(1, 100), (0, 84), (0, 278), (0, specialist + 1)], rolls.Take(4));
        var candidate = judged.hotelstaff[Recruiting.FirstCandidate];
        Assert.Equal((Duty.Candidate, Math.Min(10, drawn), salary, 100), (candidate.duty, candidate.level, candidate.salary, candidate.motivation));
    }

    // ---- Wages

    [Theory]
    [InlineData(30_000, 0, 60_000)]
    [InlineData(30_000, 1, 60_000)]
    [InlineData(30_000, 4, 30_000)]
    [InlineData(25_001, 7, 16_667)]
    [InlineData(30_000, 10, 12_000)]
    public void A_good_specialist_makes_dismissals_cheaper(int salary, int specialist, int severance)
    {
        // The rows fit twice the salary divided by half the level, where the half is rounded down
        // and is at least 1. Level 7 gives 50,002 / 3 = 16,667, and level 1 is no better than
        // none.
        hotel.dolphin.hrLvl = specialist;
        Assert.Equal(severance, Wages.Severance(hotel, new Staff { salary = salary }));
    }

    [Fact]
    public void Wages_go_up_down_and_back()
    {
        var person = new Staff { basicSalary = 25_005, level = 3, salary = 30_000, motivation = 5 };
        // A step is a tenth of the basic salary without the fraction: 25,005 gives 2,500.
        Wages.Lower(person);
        Assert.Equal((27_500, 3), (person.salary, person.motivation));
        Wages.Raise(person);
        Wages.Raise(person);
        Assert.Equal((32_500, 100), (person.salary, person.motivation));
        // The standard wage comes from basic salary and level, not from the present pay: 25,005
        // plus two steps of 2,500 for level 3 is 30,005.
        Wages.Standardize(person);
        Assert.Equal(30_005, person.salary);
        // A whole step down would end at 8,000, but the wage stops at 10,000.
        person.salary = 10_500;
        Wages.Lower(person);
        Assert.Equal(10_000, person.salary);
    }

    // ---- Promotion

    [Fact]
    public void Whoever_rises_begins_two_levels_lower_and_stays()
    {
        var (receptionist, colleague) = (Employ(Duty.Admin, 6), Employ(Duty.Admin, 5));
        // A running notice is set so that the promotion has something to cancel.
        receptionist.leaveTime = 100;
        var promotions = new Promotions(hotel);
        promotions.promotion(receptionist, promotions.CareerOf(receptionist)!);

        Assert.Equal((Duty.Fom, 4, 8_640_000, 65_000, Staff.Staying),
            (receptionist.duty, receptionist.level, receptionist.exp, receptionist.salary, receptionist.leaveTime));
        Assert.Null(promotions.CareerOf(colleague)); // the post is taken
        Assert.Null(promotions.CareerOf(Employ(Duty.Waiter, 4)));
        Assert.Null(promotions.CareerOf(Employ(Duty.Maid, 9))); // there is no laundry
    }

    // ---- Training

    [Theory]
    [InlineData(0, 0, "30000/10080 60000/20160")]
    [InlineData(3, 3, "25500/5580 51000/11160")]
    [InlineData(10, 5, "15000/80 30000/160 120000/320 300000/640 525000/1280")]
    public void Programmes_grow_with_the_specialist(int specialist, int budget, string offers)
    {
        (hotel.dolphin.hrLvl, hotel.finance.budgetHR) = (specialist, budget);
        // The first price falls by a twentieth of 30,000 for each level of the specialist: 25,500
        // at level 3 and 15,000 at level 10. In these rows the second programme costs twice the
        // first and rests twice as long.
        Assert.Equal(offers, string.Join(" ", new Training(hotel).Offers().Select(offer => $"{offer.Price}/{offer.Rest}")));
    }

    [Theory]
    [InlineData(1, 1, 2, 197, true)]
    [InlineData(2, 3, 4, 197, true)]
    [InlineData(1, 10, 10, 194, false)]
    [InlineData(3, 0, 0, 200, false)]
    [InlineData(5, 8, 8, 197, false)]
    public void A_programme_helps_those_whom_it_suits(int program, int level, int after, int remark, bool hasRisen)
    {
        var waiter = Employ(Duty.Waiter, level);
        // Price and rest are booked even if nobody rises. Remark 197 appears with and without a
        // rise, so the lesson has to carry hasRisen as well.
        var lessons = new Training(hotel).Teach(TrainingGroup.All[2], new TrainingOffer(program, 1_000, 500));
        Assert.Equal([new Lesson(waiter, remark, hasRisen)], lessons);
        Assert.Equal((after, HotelMoney - 1_000, 500), (waiter.level, hotel.dolphin.money, hotel.dolphin.trainCooldown));
    }

    /// <summary>
    /// Has to equal the money with which a new HotelModel begins.
    /// </summary>
    const int HotelMoney = 20_000_000;
}
