namespace Brackenloft.Scenes;

/// <summary>The Palermo, late at night: past two cousins at the door, and then to find its owner, who would rather not be found.</summary>
public sealed partial class Palermo(Game game) : Mission(game)
{
    const int AsGuest = 1, WithBatons = 2, Drunk = 3, Quarrel = 4;
    const int StrongEnoughToRush = 40, DrunkEnough = 300;

    /// <summary>How the player has come to the door.</summary>
    int zahod;

    /// <summary>What Dava has heard. At 0 or 1 he sits in his office, at 2 behind its locked door, at 3 in the bar; above that he walks about.</summary>
    int dava_alarm;

    int dava = DavasHealth, zheglov = 10;

    protected override void FirstPage()
    {
        Place("italyoutside", isOutside: true);
        Menu(press018a001, gm.policeJack && gm.parStrength >= StrongEnoughToRush ? press018a002 : null, press018a003, press018a004);
    }

    /// <summary>Ask for a table.</summary>
    void press018a001() => Approach(AsGuest, 2, 2);

    /// <summary>Rush them with the batons. That is quick, and loud.</summary>
    void press018a002()
    {
        (kepka.Condition, shapka.Condition, dava_alarm) = (0, 0, 4);
        Approach(WithBatons, 2, 3);
    }

    /// <summary>Stagger up drunk.</summary>
    void press018a003()
    {
        if (gm.parAlco < DrunkEnough) Show(6);
        else Approach(Drunk, 2, 4);
    }

    /// <summary>Let them quarrel.</summary>
    void press018a004() => Approach(Quarrel, 1, 5);

    void Approach(int way, int minutes, int entry)
    {
        Proceed(minutes, entry);
        zahod = way;
        EndDoorTurn(isFirst: true);
    }

    // ---- The end

    void owl_1_check()
    {
        if (gm.parMood <= 0) Lose(151);
        else if (gm.parHealth <= 0) Lose(152);
        else if (gm.parHunger <= 0) Lose(154);
        else if (zheglov <= 0) Lose(153);
        else if (dava <= 0) Win();
    }

    void Win()
    {
        Spend(20);
        ReturnGear();
        Append(155);
        Menu(press018a029);
        Portrait("empty");
    }

    /// <summary>Leave with Zheglov.</summary>
    void press018a029()
    {
        ComeBack(41, DoorsStage.PalermoWon);
        Go(SceneTable.Sennaya);
    }
}
