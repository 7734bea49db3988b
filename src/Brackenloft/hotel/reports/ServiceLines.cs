namespace Brackenloft.Hotels;

/// <summary>The hotel's words for reports. They are counted from 0, while a file's lines are counted from 1.</summary>
public sealed class ServiceLines(TextTable table)
{
    public string this[int number] => table.Line(number + 1);
}
