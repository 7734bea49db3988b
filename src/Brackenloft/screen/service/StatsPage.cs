namespace Brackenloft;

/// <summary>The page of figures: time in the city, what the player can do, owns, owes and has been through.</summary>
public sealed class StatsPage(ServicePanel panel)
{
    const int Day = 1440;

    readonly List<string> lines = [];

    gameMaster gm => panel.State;

    public void pressStats()
    {
        lines.Clear();
        lines.Add(TimeInCity());
        Heading(84);
        Abilities();
        Heading(103);
        Money(104, gm.invDollars);
        Money(105, gm.invEuro);
        Money(106, gm.bankVklad);
        if (gm.silverWork) BarJobFigures();
        Heading(117);
        Incidents();
        Heading(125);
        lines.Add(Words.Join(panel.Line(126), DaysOfFitness() + panel.Line(127)));
        if (gm.hospitalization >= 1) Number(128, gm.hospitalization);
        panel.Text = string.Join('\n', lines);
    }

    void Heading(int line) => lines.Add($"<b>{panel.Line(line)}</b>");

    void Number(int line, long value) => lines.Add(Words.Join(panel.Line(line), value.ToString()));

    void Money(int line, long value) => lines.Add(Words.Join(panel.Line(line), Numbers.Grouped(value, panel.Language)));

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

    static int Borrow(int difference, int size, ref int larger)
    {
        if (difference >= 0) return difference;
        larger = Math.Max(larger - 1, 0);
        return difference + size;
    }

    void Abilities()
    {
        var line = 85;
        foreach (var word in Levels.TrainedWords(gm)) lines.Add(Words.Join(panel.Line(line++), panel.Caption(word)));
        foreach (var word in Levels.CraftWords(gm))
        {
            if (word is { } known) lines.Add(Words.Join(panel.Line(line), panel.Caption(known)));
            line++;
        }
    }

    void BarJobFigures()
    {
        Heading(107);
        lines.Add(panel.Line(108));
        Money(109, gm.total_tips);
        Number(110, gm.dinners);
        Money(111, gm.total_salary);
        Number(112, gm.total_shifts);
        Number(113, gm.total_tables);
        Number(114, gm.total_guests);
        Number(115, gm.total_drinks);
        Number(116, gm.total_foods);
    }

    void Incidents()
    {
        if (gm.penalty_total > 0)
        {
            Money(118, gm.fines);
            Money(119, gm.penalty_total);
        }
        Times(120, gm.arrests);
        Times(121, gm.fight_win);
        Times(122, gm.fight_loss);
        if (gm.robbery_total > 0) lines.Add(Words.Join(panel.Line(123), Numbers.Money(gm.robbery_total, panel.Language)));
    }

    void Times(int line, int count)
    {
        if (count > 0) lines.Add(Words.Join(panel.Line(line), count + panel.Line(124)));
    }

    /// <summary>A day begun counts whole; a pass that has run out is forgotten.</summary>
    int DaysOfFitness()
    {
        var minutes = gm.fitdays - gm.counter;
        if (minutes > 0) return Math.Max(minutes / Day, 1);
        gm.fitdays = 0;
        return 0;
    }
}
