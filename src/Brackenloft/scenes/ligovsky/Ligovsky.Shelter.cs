namespace Brackenloft.Scenes;

// The night shelter: soup and four hours of sleep for nothing, though the sleep may cost what is in the pockets.
public sealed partial class Ligovsky
{
    const int FullEnough = 1500;

    void ShelterMenu() => Menu(press113, press114, press115, press116);

    /// <summary>Go into the shelter.</summary>
    void press107()
    {
        Spend(10);
        Place("shelter");
        ShelterMenu();
        Show(2);
        Checks();
    }

    /// <summary>Eat what there is.</summary>
    void press113()
    {
        Spend(10);
        gm.Feel(hunger: gm.parHunger <= FullEnough ? 240 : 0, mood: -5);
        Show(Roll(8, 12));
        Checks();
    }

    /// <summary>Sleep for four hours.</summary>
    void press114()
    {
        SpendHours(4);
        gm.Feel(hunger: 120, energy: 600);
        Show(Roll(13, 17));
        var isRobbed = Roll(1, 100) <= 10 && gm.invMoney > 100;
        if (!isRobbed) return;
        gm.robbery = Rob(gm.invMoney / 10);
        gm.Feel(mood: -10);
        Append(18);
        Continue(Money(gm.robbery));
    }

    /// <summary>Leave the shelter.</summary>
    void press116() => Leave(10, 30);
}
