/*
 * Fills the panel when the stats tab is pressed: first the text with the time in the city, then
 * the sections in the order in which they appear. The section methods are lazy sequences which
 * AddSection runs through at once, and a section that yields nothing loses its heading too. Labels
 * are found by line number in the panel's texts, so the numbers here must match the order of the
 * lines there. All figures come from the game state, and DaysOfFitness also writes to it.
 */
namespace Brackenloft;

/// <summary>The page of figures: time in the city, what the player can do, owns, owes and has been through.</summary>
public sealed class StatsPage(ServicePanel panel)
{
    gameMaster gm => panel.State;

    public void pressStats()
    {
        panel.Text = TimeInCity();
        panel.AddSection(84, Abilities());
        panel.AddSection(103, [Money(104, gm.invDollars), Money(105, gm.invEuro), Money(106, gm.bankVklad)]);
        if (gm.silverWork) panel.AddSection(107, BarJobFigures());
        panel.AddSection(117, Incidents());
        panel.AddSection(125, Health());
    }

    Figure Figure(int line, string value) => new(panel.Line(line), value);

    Figure Number(int line, long value) => Figure(line, value.ToString());

    Figure Money(int line, long value) => Figure(line, Numbers.Grouped(value, panel.Language));

    /// <summary>Whole years, months of 30 days, days, hours and minutes since the train arrived.</summary>
    string TimeInCity()
    {
        var years = gm.year - gm.yearStart;
        var months = Borrow(gm.month - gm.monthStart, 12, ref years);
        var days = Borrow(gm.day - gm.dayStart, 30, ref months);
        var hours = Borrow(gm.hour - gm.hourStart, 24, ref days);
        var minutes = Borrow(gm.minute - gm.minuteStart, 60, ref hours);

        var text = panel.Line(78);
        int[] spans = [years, months, days, hours, minutes];
        for (var i = 0; i < spans.Length; i++) text = Words.Join(text, spans[i].ToString(), panel.Line(79 + i));
        return text;
    }

    /// <summary>
    /// A negative difference takes one from the next larger unit. From 20 December to 5 January, 1
    /// year and -11 months become 0 years and 1 month, then -15 days turn that month into 15 days.
    /// </summary>
    static int Borrow(int difference, int size, ref int larger)
    {
        if (difference >= 0) return difference;
        larger = Math.Max(larger - 1, 0);
        return difference + size;
    }

    IEnumerable<Figure> Abilities()
    {
        var line = 85;
        foreach (var word in Levels.TrainedWords(gm)) yield return Figure(line++, panel.Caption(word));
        foreach (var word in Levels.CraftWords(gm))
        {
            // A craft without a word is left out but still uses up its line number, so the next
            // one keeps its own label.
            if (word is { } known) yield return Figure(line, panel.Caption(known));
            line++;
        }
    }

    IEnumerable<Figure> BarJobFigures() => [
        Figure(108, ""),
        Money(109, gm.total_tips),
        Number(110, gm.dinners),
        Money(111, gm.total_salary),
        Number(112, gm.total_shifts),
        Number(113, gm.total_tables),
        Number(114, gm.total_guests),
        Number(115, gm.total_drinks),
        Number(116, gm.total_foods),
    ];

    IEnumerable<Figure> Incidents()
    {
        if (gm.penalty_total > 0)
        {
            yield return Money(118, gm.fines);
            yield return Money(119, gm.penalty_total);
        }
        foreach (var (line, count) in new[] { (120, gm.arrests), (121, gm.fight_win), (122, gm.fight_loss) })
            if (count > 0) yield return Figure(line, Words.Join($"{count}", panel.Line(124)));
        if (gm.robbery_total > 0) yield return Figure(123, Numbers.Money(gm.robbery_total, panel.Language));
    }

    IEnumerable<Figure> Health()
    {
        // This figure has no condition, so the health section appears even without a pass, with 0
        // days.
        yield return Figure(126, Words.Join($"{DaysOfFitness()}", panel.Line(127)));
        if (gm.hospitalization >= 1) yield return Number(128, gm.hospitalization);
    }

    /// <summary>Full days, and the last one to its end; a pass that has run out is forgotten.</summary>
    int DaysOfFitness()
    {
        var minutes = gm.fitdays - gm.counter;
        if (minutes > 0) return Math.Max(minutes / Clock.Day, 1);
        gm.fitdays = 0;
        return 0;
    }
}
