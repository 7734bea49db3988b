namespace Brackenloft;

/// <summary>Blows for fights to come: so far only its test calls it.</summary>
public static class battle
{
    /// <summary>Damage of a blow; only the bare hand hurts.</summary>
    public static int attack(gameMaster gm, IDice dice, string? weapon, int enemyVit, int enemyDef)
    {
        if (weapon != "arm") return 0;
        var damage = dice.Roll(5, 8) + gm.parStrength / 20 - enemyVit / 20;
        if (enemyDef == 1) damage -= damage / 3;
        return Math.Max(damage, 0);
    }
}
