/*
 * Runs the fight as a loop of button presses, with the thug's health kept in the game state
 * between them. pressgop02 sets that health and offers the defences; Endure then hands over to
 * Attack, and Strike back to Defend, both through EndTurn, until one side's health falls below 1.
 * Win or Lose then leaves a single button, which calls Return.
 */
namespace Brackenloft.Scenes;

// A clumsy fight in turns, the thug's first. Each of a turn's three moves fails on one roll in three, and nobody knows on which.
public sealed partial class Vosstaniya
{
    const int ThugsHealth = 100, EffortOfATurn = 30;

    void Defend() => Menu(pressgop02_5, pressgop02_6, pressgop02_7);

    void Attack() => Menu(pressgop02_1, pressgop02_2, pressgop02_3);

    /// <summary>Fight.</summary>
    [Button("gop02", 23)]
    void pressgop02()
    {
        Spend(1);
        gm.gop01 += 1;
        gm.gop_health = ThugsHealth;
        Defend();
        game.Wizard.set_enemy();
        ShowBlow(43);
    }

    // ---- The player strikes

    /// <summary>Punch.</summary>
    [Button("gop02_1", 31)]
    void pressgop02_1() => Strike(miss: 1, [70, 71, 72]);

    /// <summary>Shove.</summary>
    [Button("gop02_2", 32)]
    void pressgop02_2() => Strike(miss: 2, [73, 74, 75]);

    /// <summary>Kick.</summary>
    [Button("gop02_3", 33)]
    void pressgop02_3() => Strike(miss: 3, [76, 77, 78]);

    /// <summary>
    /// One roll decides the miss and picks the text, so the text at index miss - 1 has to tell of a
    /// failed move. A hit takes 9 to 15 plus a tenth of the player's strength: 14 to 20 at strength
    /// 50.
    /// </summary>
    void Strike(int miss, int[] outcomes)
    {
        var roll = Roll(1, 3);
        if (roll != miss) gm.gop_health -= Roll(9, 15) + gm.parStrength / 10;
        if (gm.gop_health < 1) Win();
        else EndTurn(Defend, outcomes[roll - 1]);
    }

    // ---- The thug strikes

    /// <summary>Step back.</summary>
    [Button("gop02_5", 35)]
    void pressgop02_5() => Endure(miss: 1, [55, 79, 80]);

    /// <summary>Cover one's head.</summary>
    [Button("gop02_6", 36)]
    void pressgop02_6() => Endure(miss: 2, [81, 82, 83]);

    /// <summary>Duck.</summary>
    [Button("gop02_7", 37)]
    void pressgop02_7() => Endure(miss: 3, [84, 85, 86]);

    void Endure(int miss, int[] outcomes)
    {
        var roll = Roll(1, 3);
        // Vitality softens the blow: 100 takes 5 off, which leaves 4 to 10.
        if (roll != miss) gm.parHealth -= Roll(9, 15) - gm.parVitality / 20;
        if (gm.parHealth < 1) Lose();
        else EndTurn(Attack, outcomes[roll - 1]);
    }

    void EndTurn(Action nextTurn, int entry)
    {
        Spend(1);
        gm.Feel(energy: -EffortOfATurn);
        nextTurn();
        ShowBlow(entry);
    }

    void ShowBlow(int entry)
    {
        Show(entry);
        AppendLine(Caption(46), $"{gm.gop_health}");
        game.Wizard.enemy_health(ThugsHealth, gm.gop_health);
    }

    // ---- How it ends

    void Win()
    {
        gm.fight_win += 1;
        // The winning blow skips EndTurn, so its effort is taken here.
        gm.Feel(health: 10, energy: -EffortOfATurn);
        gm.parMood = 100;
        EndFight(54, pressgop02_4);
        Loot(Roll(500, 1500));
    }

    void Lose()
    {
        gm.fight_loss += 1;
        // Feel comes before the fixed mood and health, so those stand and the player gets up with
        // 10 health.
        gm.Feel(energy: -EffortOfATurn);
        (gm.parMood, gm.parHealth) = (29, 10);
        EndFight(58, pressgop02_8);
        // Divides before it multiplies, so 1000 roubles lose 666.
        AppendSum(48, Rob(gm.invMoney / 3 * 2));
    }

    void EndFight(int entry, Action next)
    {
        Menu(next);
        Show(entry);
        Portrait("empty");
    }

    void Loot(int money)
    {
        gm.invMoney += money;
        AppendSum(47, money);
    }

    /// <summary>Walk on after a won fight.</summary>
    [Button("gop02_4", 34)]
    void pressgop02_4() => Return();

    /// <summary>Get up after a lost fight.</summary>
    [Button("gop02_8", 38)]
    void pressgop02_8() => Return();
}
