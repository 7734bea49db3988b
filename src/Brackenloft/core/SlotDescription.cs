namespace Brackenloft;

/// <summary>The lines by which a player knows a save slot again.</summary>
public sealed class SlotDescription(Doors doors, SlotFiles files)
{
    const string Damaged = "Shit happens...";

    /// <summary>Stand in empty slots, in Russian whatever the player's language.</summary>
    static readonly string[] Epigraphs = [
        "«Здесь не спрашивают, будет ли дождь. Спрашивают, который сегодня».",
        "«Город построили на болоте, и оба делают вид, что незнакомы».\nИваныч, бармен",
        "«Мост развели не против тебя. Просто без тебя».\nБорис, докер",
        "«Кто понял эту погоду, тот уже уехал».\nТамара, администратор",
        "«Белая ночь — это когда и темнеть уже лень».\nДжеллоу, контрабас",
        "«Всё теряется. Вопрос, на чьей полке».\nПалыч, ломбард",
        "«Хороший адрес — тот, где тебя ждут, а не тот, где паркет».\nАня",
        "«Свидетелей здесь пять миллионов, и все смотрели под ноги».\nЖеглов",
    ];

    static string KeyOf(int slot) => "shortdescription" + slot;

    /// <summary>The line stored when the slot was last saved or described. It does not outlive the slot's file.</summary>
    public string Stored(int slot) =>
        doors.Preferences.Text(KeyOf(slot)) is { } line && (files.Exists(slot) || Epigraphs.Contains(line)) ? line : Describe(slot);

    /// <summary>Reads the slot's file and describes it afresh; the game in progress is not touched.</summary>
    public string Describe(int slot)
    {
        if (!files.Exists(slot)) return Store(slot, Epigraphs[doors.Dice.Roll(1, Epigraphs.Length) - 1]);
        try
        {
            var saved = new gameMaster();
            files.Read(slot, saved);
            return Store(slot, Of(saved, slot));
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            doors.Log.Write(LogLevel.Warning, "Decryption error in slot " + slot);
            return Damaged;
        }
    }

    public string Store(int slot, string line)
    {
        doors.Preferences.Set(KeyOf(slot), line);
        doors.Preferences.Save();
        return line;
    }

    /// <summary>The date as it is written: the year comes first in Japanese and Chinese.</summary>
    public static string DayOf(gameMaster gm) => gm.language is 3 or 4
        ? $"{gm.year}年{gm.monthtex}{gm.day}日"
        : $"{gm.day} {gm.monthtex} {gm.year}";

    public static string Of(gameMaster gm, int slot)
    {
        var russian = gm.language == 1;
        var place = SceneTable.Find(gm.scene);
        var line = $"<b>#{slot + 1}▐</b> {(russian ? place?.Russian : place?.English)}"
            + $"\n{DayOf(gm)}, {gm.hour}:{gm.minute:00}, {gm.texweekday}"
            + (russian ? "\nНаличные: " : "\nCash: ") + Numbers.Money(gm.invMoney, gm.language);
        return gm.debitCardRub ? line + (russian ? " | Карта: " : " | Card: ") + Numbers.Money(gm.cardRub, gm.language) : line;
    }
}
