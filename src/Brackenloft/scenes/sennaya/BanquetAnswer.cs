namespace Brackenloft.Scenes;

/// <summary>One of the three ways to help at a banquet: what it takes, and what it changes.</summary>
/// <param name="Succeeds">Whether the waiter is up to it.</param>
/// <param name="Pay">What success adds to the shift's pay.</param>
/// <param name="Fine">What failure takes from it.</param>
public sealed record BanquetAnswer(Func<gameMaster, IDice, bool> Succeeds, int Pay = 0, int Fine = 0)
{
    const int Beginner = 30, Able = 60, BeginnersPay = 500;

    /// <summary>Energy that it costs either way.</summary>
    public int Effort { get; init; }
    public Action<gameMaster>? Won { get; init; }
    public Action<gameMaster>? Lost { get; init; }
    public int HoursLost { get; init; }
    /// <summary>Failure is the end of the shift.</summary>
    public bool EndsShift { get; init; }

    public void Apply(gameMaster gm, bool isSuccess)
    {
        gm.CZsalary += isSuccess ? Pay : -Fine;
        gm.Feel(energy: -Effort);
        (isSuccess ? Won : Lost)?.Invoke(gm);
    }

    public static BanquetAnswer Find(int step, int situation, int answer) => All[Index(step, situation, answer)];

    public static int Index(int step, int situation, int answer) => 9 * (step - 1) + 3 * (situation - 1) + answer - 1;

    static readonly BanquetAnswer[] All = [
        // The waterworks: lay the table, see to the tap, run for the water
        new((gm, _) => gm.skillWaiter >= Beginner, Fine: 500) { Won = gm => (gm.skillWaiter, gm.parHunger) = (gm.skillWaiter + 5, gm.parHunger + 300) },
        new((gm, _) => gm.skillBar >= Beginner, Pay: 500, Fine: 1000) { Won = gm => gm.Feel(mood: -10, alcohol: 200), Lost = gm => gm.Feel(health: -10) },
        new((gm, _) => gm.parEnergy > 1400, Pay: 300, Fine: 300) { Effort = 300 },
        // The early relations: move the oak table, polish glasses, give the toast
        new((gm, _) => gm.parStrength >= Beginner && gm.skillWaiter >= Beginner, Pay: 500) { Effort = 300, Lost = gm => gm.Feel(mood: -10) },
        new((gm, _) => gm.skillBar >= Beginner || gm.skillWaiter >= Beginner, Fine: 500) { Won = gm => gm.CZbarrespect = true, Lost = gm => gm.CZbarrespect = false },
        new((gm, _) => gm.parAlco is >= 150 and < 500 && gm.parMood == 100, Pay: 5000)
        {
            Lost = gm => (gm.CZsalary, gm.parMood) = (BeginnersPay, gm.parMood - 20), HoursLost = 12, EndsShift = true,
        },
        // The catering college: lay one place, prepare the counter, find the right cellar
        new((gm, _) => gm.skillWaiter >= Able) { Won = LearnTheTrade, Lost = gm => gm.CZsalary = BeginnersPay },
        new((gm, _) => gm.skillBar >= Able, Pay: 500, Fine: 1500),
        new((_, dice) => dice.Roll(1, 100) >= 70, Pay: 300, Fine: 500) { Effort = 300, Lost = gm => gm.Feel(mood: -10) },

        // The silver wedding: ask the barman, serve both ends at once, mix the drink of that evening
        new((gm, _) => gm.CZbarrespect, Pay: 2500),
        new((gm, _) => gm.skillWaiter >= Able, Pay: 1700, Fine: 1000) { Effort = 200 },
        new((gm, _) => gm.skillCocktails >= Able, Pay: 2000, Fine: 300),
        // The will: stand in the cold, find the cognac, keep the heirs awake
        new((gm, _) => gm.parVitality >= Able, Pay: 1000) { Lost = gm => gm.Feel(energy: -100) },
        new((gm, _) => gm.skillAlco >= Able, Pay: 1000) { Lost = gm => gm.Feel(energy: -200) },
        new((gm, _) => gm.parEnergy >= 1000, Pay: 1000),
        // The chess club: cheer them up, serve between the boards, mix chessmen
        new((gm, _) => gm.parMood >= 70, Pay: 300),
        new((gm, _) => gm.skillWaiter >= Able, Pay: 500) { Lost = gm => gm.Feel(mood: -10) },
        new((gm, _) => gm.skillCocktails >= Able, Pay: 1000, Fine: 500) { Lost = gm => gm.Feel(energy: -200) },

        // The ship's cook: carry him, pour and listen, see him off in style
        new((gm, _) => gm.parStrength >= Able, Pay: 200, Fine: 200) { Lost = gm => gm.Feel(health: -20) },
        new((gm, _) => gm.parMood >= 70 && gm.skillBar >= Able, Pay: 500) { Won = gm => gm.Feel(energy: -200), HoursLost = 5 },
        new((gm, _) => gm.skillWaiter >= Able, Pay: 500),
        // The bees: carry the hive, hold the sheet, clear the counter
        new((gm, _) => gm.skillWaiter >= Able, Pay: 1500) { Lost = gm => gm.Feel(health: -20, mood: -20) },
        new((gm, _) => gm.parVitality >= Able, Pay: 300, Fine: 300),
        new((gm, _) => gm.skillBar >= Able, Pay: 1500, Fine: 1000),
        // The ninetieth birthday: the gallery, a waltz, tea for two
        new((gm, _) => gm.parStrength >= Able, Pay: 300, Fine: 300),
        new((gm, _) => gm.parEnergy >= 600, Pay: 300),
        new((gm, _) => gm.skillWaiter >= Able) { Won = gm => gm.Feel(energy: 400), Lost = gm => gm.Feel(health: -20, energy: -200) },
    ];

    static void LearnTheTrade(gameMaster gm)
    {
        gm.skillBar += 5;
        gm.skillAlco += 5;
        gm.skillWaiter += 5;
        gm.skillCocktails += 5;
        gm.skillBarista += 5;
    }
}
