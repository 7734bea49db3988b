namespace Brackenloft.Hotels;

/// <summary>People who are trained together.</summary>
public sealed record TrainingGroup(int Number, int[] Duties, Predicate<HotelModel> Exists)
{
    public static readonly TrainingGroup[] All = [
        new(1, [Duty.Admin, Duty.Fom], _ => true),
        new(2, [Duty.Booker], h => h.fo.bookers > 0),
        // A sommelier alone is no group
        new(3, [Duty.Waiter, Duty.Manager, Duty.Som], h => h.fb.waiters > 0 || h.fb.managers > 0),
        new(4, [Duty.Cook, Duty.Chef], h => h.fb.cooks > 0 || h.fb.chef > 0),
        new(5, [Duty.Bartender], h => h.lobby.bartenders > 0),
        new(6, [Duty.Maid, Duty.Cleaner], h => h.hk.maids > 0 || h.hk.cleaners > 0),
        new(7, [Duty.Sec], h => h.security.officers > 0),
        new(8, [Duty.Engineer], h => h.engineering.engineers > 0),
        new(9, [Duty.Hr], h => h.dolphin.hrSpec > 0),
    ];
}

/// <param name="Rest">Minutes until the next training of anybody.</param>
public sealed record TrainingOffer(int Program, int Price, int Rest);

/// <summary>How much somebody has learnt, as a text, and whether it was enough for the next level.</summary>
public readonly record struct Lesson(Staff Staff, int Remark, bool HasRisen);

/// <summary>Training lifts a whole group at once. It does most for those whose level it suits.</summary>
public sealed class Training(HotelModel hotel)
{
    public const int Minutes = 90;

    /// <summary>By how well a programme suits a level.</summary>
    const int KnownLongAgo = 194, OfLittleUse = 195, OfUse = 196, JustRight = 197, HalfUnderstood = 198, HardlyUnderstood = 199, FarTooHard = 200;

    /// <summary>Programmes by level of the staff, 0 to 10: what is learnt, and how it was.</summary>
    static readonly (int Gain, int Remark)[][] Results = [
        [(1_008_000, JustRight), (1_008_000, JustRight), (300_000, OfUse), (100_000, OfLittleUse), .. Enumerable.Repeat((1_000, KnownLongAgo), 7)],
        [
            (300_000, HardlyUnderstood), (500_000, HalfUnderstood), (2_016_000, JustRight), (4_320_000, JustRight), (1_000_000, OfUse),
            (500_000, OfLittleUse), .. Enumerable.Repeat((300_000, KnownLongAgo), 5),
        ],
        [
            (100_000, FarTooHard), (100_000, FarTooHard), (500_000, HardlyUnderstood), (3_000_000, HalfUnderstood), (6_000_000, JustRight),
            (7_500_000, JustRight), (3_000_000, OfUse), (1_000_000, OfLittleUse), .. Enumerable.Repeat((500_000, KnownLongAgo), 3),
        ],
        [
            .. Enumerable.Repeat((100_000, FarTooHard), 4), (1_000_000, HardlyUnderstood), (4_000_000, HalfUnderstood), (9_000_000, JustRight),
            (11_000_000, JustRight), (4_000_000, OfUse), (2_000_000, OfLittleUse), (1_000_000, KnownLongAgo),
        ],
        [
            .. Enumerable.Repeat((200_000, FarTooHard), 6), (1_000_000, HardlyUnderstood), (5_000_000, HalfUnderstood),
            (13_500_000, JustRight), (15_000_000, JustRight), (1_000_000, OfUse),
        ],
    ];

    /// <summary>From which level of the personnel specialist, and at what price, a programme is to be had.</summary>
    static readonly (int Level, int Price)[] Programs = [(0, 30_000), (0, 60_000), (4, 240_000), (5, 600_000), (6, 1_050_000)];

    /// <summary>The better the personnel department, the more there is to choose from, and the cheaper.</summary>
    public IEnumerable<TrainingOffer> Offers()
    {
        var level = hotel.dolphin.hrLvl;
        var rest = Math.Max(1, 10_080 - 1_000 * hotel.finance.budgetHR - 500 * level);
        foreach (var (i, program) in Programs.Index())
        {
            if (level >= program.Level) yield return new(i + 1, program.Price - program.Price / 20 * level, rest << i);
        }
    }

    public List<Lesson> Teach(TrainingGroup group, TrainingOffer offer)
    {
        hotel.dolphin.money -= offer.Price;
        hotel.dolphin.trainCooldown = offer.Rest;
        return [.. hotel.hotelstaff.Where(staff => group.Duties.Contains(staff.duty)).Select(staff => trainThatSucker(staff, offer.Program))];
    }

    static Lesson trainThatSucker(Staff staff, int program)
    {
        var (before, (gain, remark)) = (staff.level, Results[program - 1][staff.level]);
        staff.exp = Saturated.Int((long)staff.exp + gain);
        if (Staff.LevelOf(staff.exp) is > 0 and var level) staff.level = level;
        return new(staff, remark, staff.level > before);
    }
}
