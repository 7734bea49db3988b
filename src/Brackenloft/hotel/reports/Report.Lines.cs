namespace Brackenloft.Hotels;

// The few kinds of line of which all pages consist.
public sealed partial class Report
{
    void Append(string text) => screen.Text += text;

    /// <summary>A line of its own, put together from its pieces.</summary>
    void AppendLine(params ReadOnlySpan<string> pieces) => Append("\n" + Words.Join(pieces));

    /// <summary>A label and its value. Without a value there is no line.</summary>
    void Line(int label, string? value)
    {
        if (value != null) AppendLine(serv[label], value);
    }

    void Line(int label, int value) => Line(label, $"{value}");

    void Line(int label) => AppendLine(serv[label]);

    void LineEach(params ReadOnlySpan<int> labels)
    {
        foreach (var label in labels) Line(label);
    }

    /// <summary>A thing that has a name of its own, and what there is to say about it.</summary>
    void Named(int name, string? value)
    {
        if (value != null) AppendLine(Labelled(name, value));
    }

    string Labelled(int name, string value) => Words.Join(serv[name] + (language is 3 or 4 ? "：" : ":"), value);

    /// <summary>Goes on in the line of a thing.</summary>
    void Condition(int label, string word) => Append(" • " + Words.Join(serv[label], word));

    /// <summary>Builders or repairers are at it.</summary>
    void Work(int name, int minutesLeft)
    {
        if (minutesLeft > 0) Named(name, Words.Join(serv[30], words.time_converter(minutesLeft)));
    }

    void Works(params ReadOnlySpan<(int Name, int MinutesLeft)> works)
    {
        foreach (var (name, minutes) in works) Work(name, minutes);
    }

    /// <summary>Who has this post, by name and level.</summary>
    void Crew(int duty, string before = "\n\u2003")
    {
        foreach (var staff in hotel.hotelstaff.Where(s => s.duty == duty))
            Append($"{before}{names.Of(staff)} | {words.level_text(duty, staff.level)}");
    }

    public string Rubles(int amount) => Numbers.Money(amount, language);

    // ---- Departments in the basement

    /// <summary>What stands in a department with its condition, and the work that is going on there.</summary>
    void Equipment(Department department, int name)
    {
        Conditions(department);
        Work(name, department.Timer(hotel));
        EquipmentWorks(department);
    }

    void Conditions(Department department)
    {
        foreach (var facility in department.Equipment.Where(f => f.Built(hotel) == 1))
        {
            Line(RepairNames.Thing(facility));
            Condition(21, ConditionOf(facility));
        }
    }

    string ConditionOf(Facility facility) => facility.Id == Facilities.Household
        ? words.HouseholdCondition(facility.Health(hotel))
        : words.Condition(facility.Health(hotel), facility.NominalHealth);

    void EquipmentWorks(Department department)
    {
        foreach (var facility in department.Equipment)
        {
            if (facility.Timer != null) Work(RepairNames.Thing(facility), facility.Timer(hotel));
        }
    }

    // ---- Tables

    void Table(IEnumerable<Column> columns, IEnumerable<Row> rows) => screen.Table = new Table([.. columns], [.. rows]);

    /// <summary>Columns of equal width under headings from the service lines. All but the first <paramref name="words"/> hold figures.</summary>
    Column[] Columns(int words, params int[] headings) =>
        [.. headings.Select((heading, i) => new Column(serv[heading], 1.0 / headings.Length, IsFigure: i >= words))];
}
