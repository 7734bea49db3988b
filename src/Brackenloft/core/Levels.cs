namespace Brackenloft;

/// <summary>Strength and skills: their limits, and the words for how far they have come.</summary>
public static class Levels
{
    /// <summary>One value with the captions line of its best word; a word belongs to each start and one more to what lies below.</summary>
    sealed record Level(ValueOf<int> Value, int FirstWord, int[] Starts, Func<gameMaster, int> Cap);

    static readonly int[] BodyStarts = [110, 100, 80, 60, 40, 20, 10, 1], VitalityStarts = [120, 100, 80, 60, 40, 20, 10, 1];
    static readonly int[] BarStarts = [100, 80, 60, 40, 20, 10, 1], CraftStarts = [300, 270, 210, 150, 90, 30, 1];

    static readonly Level[] Trained = [
        new((gm) => ref gm.parStrength, 111, BodyStarts, gm => gm.parMaxStrength),
        new((gm) => ref gm.parVitality, 120, VitalityStarts, gm => gm.parMaxVitality),
        new((gm) => ref gm.parAgility, 129, BodyStarts, gm => gm.parMaxAgility),
        Bar((gm) => ref gm.skillBar, 71),
        Bar((gm) => ref gm.skillAlco, 79),
        Bar((gm) => ref gm.skillCocktails, 87),
        Bar((gm) => ref gm.skillBarista, 95),
        Bar((gm) => ref gm.skillWaiter, 103),
    ];

    static readonly Level[] Crafts = [
        Craft((gm) => ref gm.skillGardener, 138),
        Craft((gm) => ref gm.skillBrewer, 145),
        Craft((gm) => ref gm.skillCrafter, 152),
        Craft((gm) => ref gm.skill3D, 159),
        Craft((gm) => ref gm.skillMarketing, 166),
        Craft((gm) => ref gm.skillProgramming, 173),
        Craft((gm) => ref gm.skillGraphics, 180),
        Craft((gm) => ref gm.skillVideo, 187),
        Craft((gm) => ref gm.skillGameDesign, 194),
        Craft((gm) => ref gm.skillCooking, 201),
    ];

    static Level Bar(ValueOf<int> value, int firstWord) => new(value, firstWord, BarStarts, _ => 100);

    static Level Craft(ValueOf<int> value, int firstWord) => new(value, firstWord, CraftStarts, _ => 300);

    /// <summary>Once the icon has been carried, body and stamina may grow further for the rest of the game.</summary>
    public static void KeepInRange(gameMaster gm)
    {
        if (gm.ikonka) (gm.parMaxStrength, gm.parMaxVitality) = (110, 120);
        foreach (var level in Trained.Concat(Crafts))
        {
            ref var value = ref level.Value(gm);
            value = Math.Clamp(value, 0, Math.Max(level.Cap(gm), 0));
        }
    }

    /// <summary>Caption lines for body and bar trades, in the order of the stats page.</summary>
    public static IEnumerable<int> TrainedWords(gameMaster gm) => Trained.Select(level => WordOf(level, gm));

    /// <summary>The same for crafts; nothing where a craft was never learnt.</summary>
    public static IEnumerable<int?> CraftWords(gameMaster gm) =>
        Crafts.Select(level => level.Value(gm) > 0 ? WordOf(level, gm) : (int?)null);

    static int WordOf(Level level, gameMaster gm) => level.FirstWord + Bands.Index(level.Value(gm), level.Starts);
}
