namespace Brackenloft.Hotels;

/// <summary>One place on the payroll. Names are places in the name lists of the player's language.</summary>
public sealed class Staff
{
    /// <summary>How many names chance may give. The next one of each female list belongs to the first administrator alone.</summary>
    public const int FirstNames = 85, Surnames = 279;
    // Values of leaveTime: just gave notice (minutes left), content, never leaves
    public const int Notice = 14 * Clock.Day, Staying = Notice + 1, Forever = 30_000;

    /// <summary>1 male, 2 female.</summary>
    public int sex;
    public int name, lastName, duty, exp, level, motivation, basicSalary, salary, leaveTime, workTime, workTimeTotal;

    /// <summary>Today's remarks for the staff card, as line numbers of the hotel's service texts. Not saved.</summary>
    public readonly List<int> log = [];

    public bool Employed => duty >= Duty.Admin;

    /// <summary>What the post pays at this level.</summary>
    public int StandardWage => basicSalary + (level - 1) * (basicSalary / 10);

    /// <summary>Experience at which each level begins, from level 1 on.</summary>
    static readonly int[] Levels =
        [1_008_000, 2_016_000, 4_320_000, 8_640_000, 14_120_000, 21_600_000, 30_400_000, 41_040_000, 54_560_000, 70_000_000];

    public static int LevelOf(int exp)
    {
        var level = 0;
        while (level < Levels.Length && exp >= Levels[level]) level++;
        return level;
    }

    public static int ExperienceOf(int level) => level < 1 ? 0 : Levels[level - 1];

    public void Learn(long gain)
    {
        exp = Saturated.Int(exp + gain);
        level = LevelOf(exp);
    }

    /// <summary>The place becomes vacant.</summary>
    public void Leave()
    {
        log.Clear();
        sex = name = lastName = 0;
        duty = exp = level = motivation = basicSalary = salary = leaveTime = workTime = workTimeTotal = 0;
    }

    internal void Walk(SlotWalk walk) =>
        walk.Int(ref sex).Int(ref name).Int(ref lastName).Int(ref duty).Int(ref exp).Int(ref level)
            .Int(ref motivation).Int(ref basicSalary).Int(ref salary).Int(ref leaveTime).Int(ref workTime).Int(ref workTimeTotal);
}

public static class Duty
{
    public const int Candidate = -1, None = 0;
    public const int Admin = 1, Fom = 2, Booker = 3, Waiter = 4, Bartender = 5, Manager = 6, Cook = 7, Chef = 8, Som = 9;
    public const int Maid = 10, Cleaner = 11, Engineer = 12, Driver = 13, Conc = 14, Bellboy = 15, Sec = 16, Doc = 17, Hr = 18;
}
