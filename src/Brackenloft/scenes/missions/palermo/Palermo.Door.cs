/*
 * Plays the fight with the two guards turn by turn until neither stands. A weapon handler gives
 * Turn an action that lowers Condition and shows a text; EndDoorTurn then adds the guards'
 * captions and offers weapons against whoever still stands, or the way in. Approach sets zahod
 * first, since losses, texts and noise depend on it. The dava_alarm raised here decides on entry
 * where Dava is.
 */
namespace Brackenloft.Scenes;

// Cap and Hat at the door. Nobody can lose here, except to one's own pepper spray.
public sealed partial class Palermo
{
    const int StrongEnoughForBoth = 80;

    /// <param name="Words">The caption for a guard who is unhurt; those for worse conditions follow.</param>
    sealed record Guard(int Words)
    {
        /// <summary>
        /// Runs from 3, unhurt, down to 0; blows subtract without a floor, so it can go negative.
        /// </summary>
        public int Condition = 3;
        public bool Stands => Condition >= 1;
    }

    readonly Guard kepka = new(207), shapka = new(211);

    void EndDoorTurn(bool isFirst = false)
    {
        AppendGuards();
        if (!kepka.Stands && !shapka.Stands)
        {
            gm.fight_win += 1;
            Menu(press018a015);
            return;
        }
        OfferOnBoth(Weapon.StunGun, press018a005, press018a006);
        OfferOnBoth(Weapon.Baton, press018a007, press018a008);
        Offer(Weapon.Spray, press018a009);
        OfferOnBoth(Weapon.Gun, press018a010, press018a011);
        OfferOnBoth(Weapon.Fists, press018a012, press018a013);
        // Only Approach passes isFirst, so this offer is gone after one turn with a weapon.
        if (isFirst && gm.parStrength >= StrongEnoughForBoth) Offer(press018a014);
    }

    void OfferOnBoth(Weapon weapon, Action onShapka, Action onKepka)
    {
        if (shapka.Stands) Offer(weapon, onShapka);
        if (kepka.Stands) Offer(weapon, onKepka);
    }

    void AppendGuards()
    {
        // Cap at 1 gives 207 + 3 - 1 = 209. Without the floor of 0, Cap at -1 would give 211,
        // which is Hat's first caption.
        foreach (var guard in (Guard[])[kepka, shapka]) AppendLine(guard.Words + 3 - Math.Max(guard.Condition, 0));
    }

    /// <summary>Stun gun on Hat.</summary>
    void press018a005() => Turn(Weapon.StunGun, () =>
    {
        shapka.Condition = 0;
        // Cap's state decides who answers. The division drops the remainder: at vitality 70 a
        // guest loses 6 - 3 = 3. A drunk loses nothing but is heard.
        if (!kepka.Stands) Show(13);
        else if (zahod == AsGuest) Suffer(6 - gm.parVitality / 20, 7);
        else if (zahod == Drunk) BeHeard(8);
        else Suffer(10 - gm.parVitality / 20, 9);
    });

    /// <summary>Stun gun on Cap, who may fall on Hat.</summary>
    void press018a006() => Turn(Weapon.StunGun, () =>
    {
        kepka.Condition = 0;
        if (!shapka.Stands)
        {
            Show(14);
            return;
        }
        // Hat may drop to 0 by this fall, and EndDoorTurn then ends the fight.
        if (zahod != AsGuest) shapka.Condition -= 1;
        if (zahod != Drunk) dava_alarm += 1;
        Show(zahod switch { AsGuest => 10, Drunk => 11, _ => 12 });
    });

    /// <summary>Baton on Hat.</summary>
    void press018a007() => Strike(Weapon.Baton, shapka, kepka, loss: BatonLoss, 15, 16, 19, 20);

    /// <summary>Baton on Cap, who shouts.</summary>
    void press018a008()
    {
        if (shapka.Stands) dava_alarm += 1;
        Strike(Weapon.Baton, kepka, shapka, loss: BatonLoss, 17, 18, 21, 22);
    }

    /// <summary>Fists on Hat.</summary>
    void press018a012() => Strike(Weapon.Fists, shapka, kepka, loss: Bands.Pick(gm.parStrength, (100, 3), (40, 2), (0, 1)), 41, 42, 43, 44);

    /// <summary>Fists on Cap.</summary>
    void press018a013() => Strike(Weapon.Fists, kepka, shapka, loss: Bands.Pick(gm.parStrength, (100, 3), (60, 2), (0, 1)), 45, 46, 47, 48);

    /// <summary>
    /// A loss of 3 fells an unhurt guard in one blow; 2 takes two blows, 1 takes three.
    /// </summary>
    int BatonLoss => Bands.Pick(gm.parStrength, (60, 3), (40, 2), (0, 1));

    /// <summary>Whoever still stands hits back: the harder, the more of them there are, and the less, the tougher one is.</summary>
    void Strike(Weapon weapon, Guard target, Guard other, int loss, int bothStand, int otherStands, int targetStands, int nobodyStands) => Turn(weapon, () =>
    {
        target.Condition -= loss;
        // Index 0 is the toughest, 6 the weakest, hence seven entries in each table below. Stands
        // is read after the blow, so felling the target softens the answer: at vitality 70 the
        // index is 3, and striking Hat costs 4 if both stand, 2 if only Cap does, 0 if only Hat
        // does.
        var toughness = Bands.Index(gm.parVitality, 120, 100, 80, 60, 40, 20);
        if (other.Stands && target.Stands) Suffer((target == shapka ? (int[])[0, 1, 2, 4, 8, 9, 10] : [0, 1, 2, 4, 5, 7, 10])[toughness], bothStand);
        else if (other.Stands) Suffer(((int[])[0, 0, 1, 2, 4, 6, 8])[toughness], otherStands);
        else if (target.Stands) Suffer(((int[])[0, 0, 0, 0, 2, 3, 4])[toughness], targetStands);
        else Show(nobodyStands);
    });

    /// <summary>Pepper spray on both.</summary>
    void press018a009() => Turn(Weapon.Spray, () =>
    {
        switch (zahod)
        {
            case AsGuest:
                kepka.Condition = 0;
                shapka.Condition -= 1;
                BeHeard(shapka.Stands ? 23 : 24);
                break;
            case Drunk:
                kepka.Condition -= 2;
                shapka.Condition -= 2;
                BeHeard((kepka.Stands, shapka.Stands) switch { (true, true) => 25, (false, false) => 26, (true, false) => 27, _ => 28 });
                break;
            default:
                kepka.Condition -= 1;
                shapka.Condition = 0;
                // This adds a negative number, -7 at vitality 60, and bypasses Suffer, so the
                // floor on health does not apply.
                gm.parHealth += gm.parVitality / 20 - 10; // against the wind
                Show(kepka.Stands ? 29 : 30);
                break;
        }
        if (gas <= 0) Append(31);
    });

    /// <summary>Shoot Hat.</summary>
    void press018a010() => Shoot(shapka, kepka, 32, 33, 34, 20);

    /// <summary>Shoot Cap.</summary>
    void press018a011() => Shoot(kepka, shapka, 36, 37, 38, 39);

    void Shoot(Guard target, Guard other, int bothStand, int otherStands, int targetStands, int nobodyStands) => Turn(Weapon.Gun, () =>
    {
        // Below agility 20 an unhurt guard is left standing at 1.
        target.Condition -= gm.parAgility < 20 ? 2 : 3;
        BeHeard((other.Stands, target.Stands) switch { (true, true) => bothStand, (true, false) => otherStands, (false, true) => targetStands, _ => nobodyStands });
        if (travmat <= 0) Append(40);
    });

    /// <summary>Take both at once.</summary>
    void press018a014()
    {
        (kepka.Condition, shapka.Condition) = (0, 0);
        // This bypasses Turn and EndDoorTurn, so it must offer the way in itself.
        Proceed(1, 49, press018a015);
        AppendGuards();
    }

    /// <summary>
    /// The order matters: the menu is emptied before EndDoorTurn fills it, and the weapon is worn
    /// before act, which checks for the last charge.
    /// </summary>
    void Turn(Weapon weapon, Action act)
    {
        Spend(1);
        Menu();
        WearOut(weapon);
        act();
        EndDoorTurn();
    }

    void BeHeard(int entry)
    {
        dava_alarm += 1;
        Show(entry);
    }

    /// <summary>A blow at the door never costs the last of one's health.</summary>
    void Suffer(int loss, int entry)
    {
        gm.parHealth -= loss;
        // With health 5, a loss of 4 leaves 1, which becomes 3.
        if (gm.parHealth <= 2) gm.parHealth = 3;
        Show(entry);
    }
}
