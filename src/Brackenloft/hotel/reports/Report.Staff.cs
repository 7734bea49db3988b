namespace Brackenloft.Hotels;

// Who works here, and who would like to.
public sealed partial class Report
{
    /// <summary>The whole payroll; a row opens its card.</summary>
    void StaffTable()
    {
        var staff = hotel.hotelstaff.Select((person, slot) => (person, slot)).Where(s => s.person.Employed);
        Table(
            [new(serv[433], .26), new(serv[434], .232), new(serv[435], .275), new(serv[436], .127, IsFigure: true), new(serv[437], .106, IsFigure: true)],
            staff.Select((s, i) => StaffRow(s.person, s.slot, number: i + 1)));
    }

    Row StaffRow(Staff person, int slot, int number)
    {
        var name = names.Of(person);
        var notice = person.leaveTime <= Staff.Notice ? $"\n<bad>{serv[575]}</bad>" : "";
        var underpaid = person.salary < person.StandardWage ? "<bad>▼</bad>" : "";
        return new(
            [$"{number}. {name}{notice}", words.JobTitle(person.duty), words.level_text(person.duty, person.level), $"{person.motivation} %", $"{person.salary} ₽{underpaid}"],
            new Choice("row", name, () => wage(slot)));
    }

    /// <summary>The three candidates for a post.</summary>
    string cv_text(int duty) => string.Join("\n" + Ornament, hotel.hotelstaff[Recruiting.FirstCandidate..(Recruiting.FirstCandidate + 3)].Select(candidate =>
        $"\n{words.JobTitle(duty)}\n{Words.Join(serv[597], names.Of(candidate))}\n{Words.Join(serv[598], words.level_text(duty, candidate.level))}"
        + $"\n{Words.Join(serv[599], Rubles(candidate.salary))}"));
}
