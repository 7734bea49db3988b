/*
 * Takes the player from waking to the street through pages opened with TurnTo. The hour of waking
 * picks the ward by day or by night; the night leads through a wait to the morning, and both ways
 * meet at the doctor and her bill. Paying for treatment or declining then ends in the same
 * discharge, which differs only in its text. What passes between pages lives in gm, mainly the
 * cash and the clock.
 */
namespace Brackenloft.Scenes;

/// <summary>The hospital: eight lost hours, a doctor asleep on her feet, and a bill.</summary>
public sealed class Hospital(Game game) : Custody(game, SceneNumber.Hospital, "hospital")
{
    const int Treatment = 500, FeeShare = 20;

    protected override (string Name, int Caption) ButtonOf(string handler)
    {
        var number = ButtonAttribute.NumberOf(handler);
        return ($"hos{number:00}", number);
    }

    protected override Action[] Pages => [WardByDay, WardByNight, Morning, Bill, Treated, Declined];

    protected override void Compose()
    {
        var hospital = texts.Heading(14);
        texts.AddSpan(1, hospital, 1, 3);
        texts.AddEach(2, 3, hospital, 4);
        texts.AddSpan(4, hospital, 6, 8);
        texts.AddEach(5, 8, hospital, 10);
    }

    protected override void FirstPage()
    {
        Menu(presshos_01);
        Place("whitelight");
    }

    protected override void Admit()
    {
        SpendHours(8);
        Weaken(ref gm.parStrength);
        Weaken(ref gm.parVitality);
        Weaken(ref gm.parAgility);
        gm.hospitalization += 1;
    }

    /// <summary>
    /// Lowers a skill by 10 but not below zero: 10 becomes 0, while 9 stays 9.
    /// </summary>
    static void Weaken(ref int value)
    {
        if (value >= 10) value -= 10;
    }

    /// <summary>Open your eyes.</summary>
    void presshos_01()
    {
        gm.parHealth += 40;
        gm.parHunger += 500;
        Spend(5);
        TurnTo(gm.nighttime ? WardByNight : WardByDay);
    }

    void WardByDay() => MeetDoctor(2);

    void MeetDoctor(int entry)
    {
        Place("ward");
        Show(entry);
        Menu(presshos_02);
        Portrait("doctor");
    }

    void WardByNight()
    {
        Place("ward");
        Show(3);
        Menu(presshos_05, presshos_06);
    }

    /// <summary>Call for somebody.</summary>
    void presshos_06() => Proceed(3, 8, presshos_05);

    /// <summary>Wait for the morning: the doctor comes some time after eight.</summary>
    void presshos_05()
    {
        var late = Roll(0, 37);
        // From eight to before twenty no time passes, since the next eight o'clock would be
        // tomorrow's. At 23:30 the wait is 510 minutes plus up to 37.
        if (gm.hour is <= 7 or >= 20) Spend(MinutesUntil(8) + late);
        TurnTo(Morning);
    }

    void Morning() => MeetDoctor(7);

    /// <summary>Hear the doctor out.</summary>
    void presshos_02()
    {
        Spend(8);
        // Whole-number division: 1,010 in cash gives 50, and less than 20 gives nothing.
        var fee = Rob(gm.invMoney / FeeShare);
        TurnTo(Bill);
        // Appended after TurnTo, because Bill shows its own text, to which this line is added.
        Append($"\n{texts.Line(9)}{Money(fee)}");
    }

    void Bill()
    {
        Place("ward");
        Show(4);
        Portrait("doctor");
        Menu(gm.invMoney >= Treatment ? presshos_03 : null, presshos_04);
    }

    /// <summary>Stay for the full treatment.</summary>
    [Button(Price = Treatment)]
    void presshos_03()
    {
        Spend(60);
        // Nothing checks the cash here; Bill offers this button only when it covers the price.
        gm.invMoney -= Treatment;
        gm.parHealth = gm.parMood = 100;
        gm.parEnergy += 360;
        gm.parHunger = 1500;
        gm.parAlco = 0;
        TurnTo(Treated);
    }

    void Treated() => Discharge(5);

    /// <summary>Decline and get dressed.</summary>
    void presshos_04()
    {
        Spend(10);
        TurnTo(Declined);
    }

    void Declined() => Discharge(6);

    void Discharge(int entry)
    {
        Place("ward");
        Show(entry);
        Menu(presshos_07);
        Portrait("doctor");
    }

    /// <summary>Go out to Ligovsky prospect.</summary>
    void presshos_07() => Walk(1, SceneTable.Ligovsky);
}
