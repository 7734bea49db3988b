/*
 * Charges a patient eight hours and some strength, vitality and agility on arrival, then leads
 * through the ward to the doctor and out to Ligovsky. Each press method spends time, picks a text
 * and sets the menu naming the next ones, so the menus carry the order. The doctor's fee comes off
 * first, and the cash left decides whether treatment is offered.
 */
namespace Brackenloft.Scenes.Opening;

/// <summary>The hospital: eight lost hours, a doctor asleep on her feet, and a bill.</summary>
public sealed class Hospital(Game game) : Custody(game, SceneNumber.Hospital, "hospital")
{
    const int Treatment = 500, FeeShare = 20;

    /// <summary>
    /// The last two digits of a handler's name give both results: presshos_03 becomes hos03 with
    /// caption 3.
    /// </summary>
    protected override (string Name, int Caption) ButtonOf(string handler) => ("hos" + handler[^2..], int.Parse(handler[^2..]));

    protected override int PriceOf(string handler) => handler == nameof(presshos_03) ? Treatment : 0;

    protected override void Compose()
    {
        var hospital = texts.Heading(14);
        texts.AddSpan(1, hospital, 1, 3);
        texts.AddEach(2, 3, hospital, 4);
        texts.AddSpan(4, hospital, 6, 9);
        texts.AddEach(5, 8, hospital, 10);
    }

    protected override void Open(bool isArrival)
    {
        Menu(presshos_01);
        Place("whitelight");
        if (!isArrival) return;

        SpendHours(8);
        Weaken(ref gm.parStrength);
        Weaken(ref gm.parVitality);
        Weaken(ref gm.parAgility);
        gm.hospitalization += 1;
    }

    static void Weaken(ref int value)
    {
        // Values under 10 are left alone, so none falls below zero: 10 becomes 0, 9 stays 9.
        if (value >= 10) value -= 10;
    }

    void presshos_01()
    {
        Place("ward");
        gm.parHealth += 40;
        gm.parHunger += 500;
        Spend(5);
        if (gm.nighttime)
        {
            Show(3);
            Menu(presshos_05, presshos_06);
            return;
        }
        Show(2);
        Menu(presshos_02);
        Portrait("doctor");
    }

    void presshos_06()
    {
        Spend(3);
        Show(8);
        Menu(presshos_05);
    }

    /// <summary>The doctor comes some time after eight.</summary>
    void presshos_05()
    {
        var late = Roll(0, 37);
        // Hour 32 is eight the next morning: at 22:15 with a roll of 20 the wait is 600 + 20 - 15
        // = 605 minutes, until 8:20.
        var morning = gm.hour <= 7 ? 8 : 32;
        if (gm.hour is <= 7 or >= 20) Spend(60 * (morning - gm.hour) + late - gm.minute);
        Show(7);
        Menu(presshos_02);
        Portrait("doctor");
    }

    void presshos_02()
    {
        Spend(8);
        // The division drops the remainder: 520 loses 26, and the 494 left is too little for the
        // treatment.
        var fee = gm.invMoney / FeeShare;
        gm.invMoney -= fee;
        gm.robbery_total += fee;
        Show(4);
        Append(fee + " ₽");
        Menu(gm.invMoney >= Treatment ? presshos_03 : null, presshos_04);
    }

    void presshos_03()
    {
        Spend(60);
        gm.invMoney -= Treatment;
        // Set after the hour is spent, so nothing that hour does to these values lasts; energy is
        // added to instead.
        gm.parHealth = gm.parMood = 100;
        gm.parEnergy += 360;
        gm.parHunger = 1500;
        gm.parAlco = 0;
        Show(5);
        Menu(presshos_07);
    }

    void presshos_04()
    {
        Spend(10);
        Show(6);
        Menu(presshos_07);
    }

    void presshos_07() => Walk(1, SceneTable.Ligovsky);
}
