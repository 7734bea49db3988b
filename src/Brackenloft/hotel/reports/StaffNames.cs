namespace Brackenloft.Hotels;

/// <summary>The names of the staff in the player's language. A place in the lists means the same person in all of them.</summary>
public sealed class StaffNames(Func<string, TextTable> list, int language)
{
    /// <summary>Chinese and Japanese set a dot between the names of foreigners.</summary>
    readonly string between = language switch { 3 => "・", 4 => "·", _ => " " };

    public string Of(Staff staff)
    {
        if (staff.sex == 0) return "";
        var (names, surnames) = staff.sex == 1 ? ("men", "menSurnames") : ("women", "womenSurnames");
        return list(names).Line(staff.name + 1) + between + list(surnames).Line(staff.lastName + 1);
    }
}
