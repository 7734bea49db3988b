namespace Brackenloft.Hotels;

// Who works here, and who would like to.
public sealed partial class Report
{
    /// <summary>The whole payroll; a row opens its card.</summary>
    void StaffTable() => Table(
        [new(serv[433], .26), new(serv[434], .232), new(serv[435], .275), new(serv[436], .127, IsFigure: true), new(serv[437], .106, IsFigure: true)],
        hotel.Payroll.Select((place, i) => StaffRow(place.Person, place.Slot, number: i + 1)));

    Row StaffRow(Staff person, int slot, int number)
    {
        var name = names.Of(person);
        var notice = person.leaveTime <= Staff.Notice ? $"\n<bad>{serv[575]}</bad>" : "";
        var underpaid = person.salary < person.StandardWage ? "<bad>▼</bad>" : "";
        return new(
            [$"{number}. {name}{notice}", words.JobTitle(person.duty), words.level_text(person.duty, person.level), $"{person.motivation} %", $"{Rubles(person.salary)}{underpaid}"],
            new Choice("row", name, () => wage(slot)));
    }

    /// <summary>Who can rise, with the mood that only a good personnel specialist can tell.</summary>
    void Promotable()
    {
        foreach (var person in new Promotions(hotel).Promotable)
        {
            var mood = hotel.dolphin.SeesMoods ? $" • {serv[386]} – {person.motivation} %" : "";
            AppendLine($"{names.Of(person)} | {words.JobTitle(person.duty)} | {words.level_text(person.duty, person.level)}{mood}");
        }
    }

    /// <summary>The three candidates for a post.</summary>
    string cv_text(int duty) => string.Join("\n" + Ornament, hotel.hotelstaff[Recruiting.FirstCandidate..(Recruiting.FirstCandidate + Recruiting.Candidates)].Select(candidate =>
        $"\n{words.JobTitle(duty)}\n{Words.Join(serv[597], names.Of(candidate))}\n{Words.Join(serv[598], words.level_text(duty, candidate.level))}"
        + $"\n{Words.Join(serv[599], Rubles(candidate.salary))}"));
}
