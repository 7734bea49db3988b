/*
 * Turns the state of the game into a Status record of words and figures for the screen. Compose
 * gathers it all: needs become numbered bands that pick a line of the status texts, and small
 * helpers add date, stays, money and notes. During a bar shift the takings replace the player's
 * money and the notes. NameTheDay has to run before Compose when the day changes, because Date
 * reads the names it stores in the state.
 */
namespace Brackenloft;

/// <summary>Tells the player's needs in words, with date, stays, money and the job.</summary>
public sealed class StatusPanel
{
    // Where the words of each condition begin in the status texts, best first
    const int Health = 6, Mood = 14, Energy = 22, Hunger = 30, Alcohol = 38;

    /// <summary>Satiety with which a long meal ends in a faint, because it fills only at its end.</summary>
    const int AboutToFaint = 60;

    readonly gameMaster gm;
    readonly TextTable texts;
    readonly int language;

    public StatusPanel(gameMaster gm, TextTable texts)
    {
        (this.gm, this.texts) = (gm, texts);
        // Copied once, so a change of language needs a new panel, while the other values are read
        // from gm at each Compose.
        language = gm.language;
    }

    public string Caption(int line) => texts.Line(line);

    public Status Compose(string mission)
    {
        var conditions = new List<Condition>
        {
            Well(Health, Bands.Index(gm.parHealth, 90, 70, 50, 30, 10, 5)),
            Well(Mood, Bands.Index(gm.parMood, 90, 70, 50, 30, 10, 5)),
            Well(Energy, Bands.Index(gm.parEnergy, 1800, 1400, 1000, 600, 300, 180)),
            Well(Hunger, Bands.Index(gm.parHunger, 1850, 1600, 1150, 600, 300, 180)),
        };
        var drunk = Bands.Index(gm.parAlco, 1900, 1600, 1250, 900, 500, 150);
        if (drunk < 6) conditions.Add(new Condition(texts.Line(Alcohol + drunk), 7 - drunk, IsBad: true));

        return new Status(
            $"{gm.hour}:{gm.minute:00}", $"{gm.temperature:+0;−0;0} °C", Date(), conditions, Stays(),
            IsWorkingAtTheBar ? Takings() : Money(), IsWorkingAtTheBar ? [] : Notes(mission), gm.hour, gm.minute, gm.outside);
    }

    /// <summary>Names of month and weekday, which slot descriptions use as well.</summary>
    public void NameTheDay()
    {
        if (gm.month is >= 1 and <= 12) gm.monthtex = texts.Line(49 + gm.month);
        if (gm.weekday is >= 1 and <= 7) gm.texweekday = texts.Line(61 + gm.weekday);
    }

    bool IsWorkingAtTheBar => gm.infoblock && gm.scene == SceneNumber.BarShift;

    Condition Well(int firstWord, int band) => new(texts.Line(firstWord + band), 7 - band, IsBad: band >= 5);

    string Date() => language switch
    {
        1 => $"{SlotDescription.DayOf(gm)}, {gm.texweekday}",
        3 or 4 => $"{SlotDescription.DayOf(gm)} {gm.texweekday}",
        _ => $"{gm.monthtex}, {gm.day}, {gm.year}, {gm.texweekday}",
    };

    /// <summary>Paid roofs: label, days, unit, hours, unit.</summary>
    List<string> Stays()
    {
        var stays = new List<string>();
        // parTeremokDays counts minutes: two days and 150 minutes show as 2 days and 2 hours, the
        // rest being dropped. The other stay shows whole days only.
        if (gm.parTeremokDays >= 1)
            stays.Add($"{Stay(69, gm.parTeremokDays)} {Words.Join($"{gm.parTeremokDays % Clock.Day / 60}", texts.Line(72))}");
        if (gm.kvartiraVaska >= 1) stays.Add(Stay(70, gm.kvartiraVaska));
        return stays;

        string Stay(int label, int minutes) => Words.Join(texts.Line(label), $"{minutes / Clock.Day}", texts.Line(71));
    }

    List<Figure> Takings() => [
        new(texts.Line(76), Numbers.Money(gm.lobbyMoney, language)),
        new(texts.Line(77), Numbers.Money(gm.lobbyTips, language)),
        new(texts.Line(78), gm.barReadiness + " %"),
    ];

    List<Figure> Money()
    {
        var money = new List<Figure> { new(texts.Line(75), Numbers.Money(gm.invMoney, language)) };
        if (gm.debitCardRub) money.Add(new(texts.Line(79), Numbers.Money(gm.cardRub, language)));
        return money;
    }

    List<string> Notes(string mission)
    {
        // The faint warning needs health above 0 and satiety from 1 to 59. Only one police item is
        // named, the first held in this order, and empty notes drop out below.
        string[] notes = [
            gm is { parHealth: > 0, parHunger: > 0 and < AboutToFaint } ? texts.Line(98) : "",
            texts.Line(BarJob.RotaLine(gm)),
            gm.shoker ? Words.Join(texts.Line(45), $"{gm.shoker_charge}") : "",
            gm.policeJack ? texts.Line(46) : gm.policeSpray ? texts.Line(47) : gm.policeFlashball ? texts.Line(48) : "",
            mission,
        ];
        return [.. notes.Where(note => note != "")];
    }
}
