namespace Brackenloft.Scenes;

// The fight with Vince. He spends his breath on blows and gets it back behind his guard; a good moment to strike is after he has struck.
public sealed partial class Hollow
{
    const int BestStamina = 100;

    int vinceStamina = BestStamina;

    /// <summary>How well he is covered: shots need 0 or less, blows 1, the stun gun 3.</summary>
    int vinceDefence;

    bool vinceHasStick;

    void startFinalFight(int entry)
    {
        Show(entry);
        Menu();
        fireforce();
        Report(vincent);
        vinceDefence = 1;
        OfferBlowsAtVince();
    }

    /// <summary>Every turn of the fight ends here, so here the office shows whether he has his stick.</summary>
    void OfferBlowsAtVince()
    {
        Place(Office);
        Offer(Weapon.Gun, shot_vince);
        Offer(Weapon.Baton, jack_vince);
        Offer(Weapon.Spray, gas_vince);
        Offer(Weapon.Fists, kick_vince);
        Offer(Weapon.StunGun, shocker_vince);
        Offer(Weapon.Key, key_vince);
    }

    // ---- The player strikes

    /// <summary>Rubber bullet.</summary>
    [Button("shot", 166)]
    void shot_vince() => StrikeVince(Weapon.Gun, 10, 396);

    /// <summary>Baton.</summary>
    [Button("jack", 167)]
    void jack_vince() => StrikeVince(Weapon.Baton, 15, 399);

    /// <summary>Fists.</summary>
    [Button("kick", 169)]
    void kick_vince() => StrikeVince(Weapon.Fists, 10, 404);

    /// <summary>Strike with the gas key.</summary>
    [Button("key", 171)]
    void key_vince() => StrikeVince(Weapon.Key, 15, 409);

    /// <param name="entry">The text of a hit; his fall and a miss follow.</param>
    void StrikeVince(Weapon weapon, int seconds, int entry)
    {
        life3(1, seconds);
        Menu();
        Swing(weapon);
        var isHit = vinceDefence <= (weapon == Weapon.Gun ? 0 : 1);
        if (isHit) vincent.Health -= weapon == Weapon.Key ? Roll(3, 11) + gm.parStrength / 3 : ForceOf(weapon);
        if (vincent.Stands)
        {
            Show(isHit ? entry : entry + 2);
            vince_action();
        }
        else FellVince(entry + 1);
        EndTurn(vincent, isFireFirst: true);
    }

    /// <summary>Pepper spray, for both. He can't answer it.</summary>
    [Button("gas", 168)]
    void gas_vince()
    {
        life3(1, 25);
        Menu();
        Swing(Weapon.Spray);
        vincent.Health -= Roll(15, 19);
        gm.parHealth -= Roll(15, 19) - gm.parVitality / 10;
        vinceDefence = 1;
        if (vincent.Stands)
        {
            Show(402);
            OfferBlowsAtVince();
        }
        else FellVince(403);
        EndTurn(vincent, isFireFirst: true);
    }

    /// <summary>Stun gun. It takes his breath, not his health.</summary>
    [Button("shock", 170)]
    void shocker_vince()
    {
        life3(1, 20);
        Menu();
        Swing(Weapon.StunGun);
        if (vinceDefence > 3)
        {
            Show(408);
            vince_action();
        }
        else
        {
            vinceStamina = 0;
            Show(407);
            OfferBlowsAtVince();
        }
        EndTurn(vincent, isFireFirst: true);
    }

    void FellVince(int entry)
    {
        gm.qOwlVinceCatched = true;
        Show(entry);
        OfferOffice();
    }

    // ---- Vince strikes

    void vince_action()
    {
        switch (Roll(1, vinceHasStick ? 4 : 5))
        {
            case 1: PunchOrDefend(); break;
            case 2 when vinceStamina >= 60: HitYou(35, 44, 390, effort: 60); break;
            case 2: ThinkAgain(); break;
            case 3: UseStickOrPunch(); break;
            case 4: Defend(); break;
            default: TakeStick(); break;
        }
        vinceStamina = Math.Clamp(vinceStamina, 0, BestStamina);
        OfferBlowsAtVince();
    }

    /// <summary>He has no breath left for a heavy blow.</summary>
    void ThinkAgain()
    {
        switch (Roll(1, 5))
        {
            case 1: PunchOrDefend(); break;
            case 3: UseStickOrPunch(); break;
            case 5 when vinceHasStick: UseStickOrPunch(); break;
            case 5: TakeStick(); break;
            default: Defend(); break;
        }
    }

    void UseStickOrPunch()
    {
        if (vinceHasStick && vinceStamina >= 15) HitYou(20, 34, 391, effort: 15);
        else if (!vinceHasStick || Roll(1, 5) is 1 or 5) PunchOrDefend();
        else Defend();
    }

    void PunchOrDefend()
    {
        if (vinceStamina >= 10) HitYou(15, 24, 389, effort: 10);
        else Defend();
    }

    void HitYou(int from, int to, int entry, int effort)
    {
        gm.parHealth -= Roll(from, to) - gm.parVitality / 10;
        gm.parEnergy -= fightPower;
        vinceStamina -= effort;
        vinceDefence = Roll(-2, 2);
        Append(entry);
    }

    void Defend()
    {
        vinceStamina += 30;
        vinceDefence = Roll(1, 5);
        Append(392);
    }

    void TakeStick()
    {
        vinceHasStick = true;
        vinceStamina += 15;
        vinceDefence = Roll(-2, 2);
        Append(393);
    }
}
