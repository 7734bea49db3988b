namespace Brackenloft.Scenes;

// Platon in the corridor and Kesha in the cold room. Neither lets anybody go before it is over.
public sealed partial class Hollow
{
    /// <summary>What a blow takes from a guard.</summary>
    int ForceOf(Weapon weapon) => weapon switch
    {
        Weapon.Gun => Roll(50, 79) + gm.parAgility / 5,
        Weapon.Baton => Roll(15, 30) + gm.parStrength / 10,
        Weapon.Spray => Roll(30, 39),
        Weapon.Key => Roll(5, 14) + gm.parStrength / 3,
        _ => Roll(5, 8) + gm.parStrength / 20,
    };

    protected override bool IsAtHand(Weapon weapon) => weapon == Weapon.Key ? gasKey : base.IsAtHand(weapon);

    /// <summary>Only pulling a trigger costs no strength.</summary>
    void Swing(Weapon weapon)
    {
        WearOut(weapon);
        if (weapon is not (Weapon.Gun or Weapon.StunGun)) gm.parEnergy -= fightPower;
    }

    /// <param name="entry">The text while he stands; the one for his fall follows.</param>
    /// <param name="strikeBack">Nobody strikes back out of a cloud of pepper.</param>
    void Strike(Enemy guard, Weapon weapon, int entry, Action strikeBack)
    {
        Menu();
        Swing(weapon);
        guard.Health = weapon == Weapon.StunGun ? 0 : guard.Health - ForceOf(weapon);
        if (weapon == Weapon.Spray) gm.parHealth -= Roll(15, 24) - gm.parVitality / 10;
        Show(guard.Stands ? entry : entry + 1);
        if (guard.Stands && weapon != Weapon.Spray) strikeBack();
    }

    // ---- Platon

    void OfferBlowsAtPlaton()
    {
        Offer(Weapon.Gun, press018a102);
        Offer(Weapon.Baton, press018a103);
        Offer(Weapon.Spray, press018a104);
        Offer(Weapon.Fists, press018a105);
        Offer(Weapon.StunGun, press018a106);
    }

    /// <summary>Rubber bullet.</summary>
    void press018a102() => StrikePlaton(Weapon.Gun, 305);

    /// <summary>Baton.</summary>
    void press018a103() => StrikePlaton(Weapon.Baton, 307);

    /// <summary>Pepper spray.</summary>
    void press018a104() => StrikePlaton(Weapon.Spray, 309);

    /// <summary>Fists.</summary>
    void press018a105() => StrikePlaton(Weapon.Fists, 311);

    /// <summary>Stun gun.</summary>
    void press018a106() => StrikePlaton(Weapon.StunGun, 312);

    void StrikePlaton(Weapon weapon, int entry)
    {
        Spend(1);
        Strike(security_1, weapon, entry, sec1_action);
        if (security_1.Stands) OfferBlowsAtPlaton();
        else
        {
            Take(ref redKey);
            OfferDoors();
        }
        Report(security_1);
        owl_3_check();
    }

    void sec1_action()
    {
        if (Roll(1, 2) == 1)
        {
            gm.parHealth -= Roll(15, 24) - gm.parVitality / 10;
            Append(314);
        }
        else
        {
            gm.parHealth -= Roll(12, 34) - gm.parAgility / 10;
            Append(314 + Roll(1, 2));
        }
        gm.parEnergy -= fightPower;
    }

    // ---- Kesha

    void OfferBlowsAtKesha()
    {
        Offer(Weapon.Gun, press018a139);
        Offer(Weapon.Baton, press018a140);
        Offer(Weapon.Spray, press018a141);
        Offer(Weapon.Fists, press018a142);
        Offer(Weapon.StunGun, press018a143);
        Offer(Weapon.Key, press018a144);
    }

    /// <summary>Rubber bullet.</summary>
    void press018a139() => StrikeKesha(Weapon.Gun, 10, 341);

    /// <summary>Baton.</summary>
    void press018a140() => StrikeKesha(Weapon.Baton, 15, 343);

    /// <summary>Pepper spray.</summary>
    void press018a141() => StrikeKesha(Weapon.Spray, 20, 345);

    /// <summary>Fists.</summary>
    void press018a142() => StrikeKesha(Weapon.Fists, 10, 347);

    /// <summary>Stun gun.</summary>
    void press018a143() => StrikeKesha(Weapon.StunGun, 15, 348);

    /// <summary>Strike with the gas key.</summary>
    void press018a144() => StrikeKesha(Weapon.Key, 10, 350);

    void StrikeKesha(Weapon weapon, int seconds, int entry)
    {
        life3(1, seconds);
        Strike(security_2, weapon, entry, sec2_action);
        if (!security_2.Stands) Offer(press018a138, press018a113);
        if (security_2.Stands || weapon == Weapon.Spray) OfferBlowsAtKesha(); // in the cloud nobody sees that he is down
        EndTurn(security_2);
    }

    void sec2_action()
    {
        gm.parHealth -= Roll(20, 29) - gm.parVitality / 10;
        gm.parEnergy -= fightPower;
        Append(352);
    }
}
