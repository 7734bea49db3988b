namespace Brackenloft.Scenes;

// What the player can do in a turn.
public sealed partial class Lao
{
    void action_buttons()
    {
        var (isAnybodyHere, isAnybodyStanding) = (At(yourPlace).Any(), StandingAt(yourPlace).Any());
        OfferBlows(Weapon.Baton);
        if (isAnybodyHere) Offer(Weapon.Spray, press018a049);
        OfferBlows(Weapon.Gun);
        if (isAnybodyHere && gang.Any(member => member.SeeYou)) Offer(press018a055);
        OfferBlows(Weapon.Fists);
        OfferBlows(Weapon.StunGun);
        if (IsZheglovHere && zheglov <= 50 && gm.medkit && !isAnybodyStanding) Offer(press018a074);
        if (!isAnybodyStanding) Offer(press018a067);
        if (!gang.Any(member => member.SeeYou)) Offer(press018a068);
    }

    void movement_buttons()
    {
        switch (yourPlace)
        {
            case Street: Offer(doorRestClosed ? null : press018a062, press018a066); break;
            case Hall: Offer(doorRestClosed ? null : press018a061, press018a063, press018a065); break;
            case Kitchen: Offer(press018a062, press018a064); break;
            case Storeroom: Offer(press018a063, press018a066); break;
            case Toilet: Offer(press018a062); break;
            case Yard: Offer(press018a064, press018a061); break;
        }
    }

    // ---- Blows

    /// <summary>The first of five buttons, one for each man, and the first of five texts.</summary>
    static (int Button, int Entry) RowOf(Weapon weapon) => weapon switch
    {
        Weapon.Fists => (39, 174),
        Weapon.Baton => (44, 179),
        Weapon.Gun => (50, 185),
        Weapon.StunGun => (56, 191),
        _ => (69, 214),
    };

    /// <summary>Only bullets and bottles reach somebody who isn't close.</summary>
    void OfferBlows(Weapon weapon)
    {
        foreach (var member in StandingAt(yourPlace).Where(member => member.Close || weapon is Weapon.Gun or Weapon.Bottle)) OfferBlow(weapon, member);
    }

    void OfferBlow(Weapon weapon, Gangster member) =>
        Offer(weapon, RowOf(weapon).Button + Array.IndexOf(gang, member), () => Turn(() => Hit(weapon, member)));

    void Hit(Weapon weapon, Gangster member)
    {
        WearOut(weapon);
        attack_owl_2(weapon, member);
        var number = Array.IndexOf(gang, member);
        Tell(RowOf(weapon).Entry + number);
        if (!member.Stands && weapon != Weapon.Bottle) Continue(258 + number);
        member.Alarm = member.SeeYou = true;
    }

    /// <summary>A blow from hiding counts three times; then everybody has seen who it was.</summary>
    void attack_owl_2(Weapon weapon, Gangster enemy)
    {
        var force = weapon switch
        {
            Weapon.Fists => Roll(5, 8) + gm.parStrength / 20,
            Weapon.Baton => Roll(15, 30) + gm.parStrength / 10,
            Weapon.Gun => Roll(80, 99) + gm.parAgility / 5 - (enemy.Close ? 0 : 20),
            Weapon.Bottle => Roll(20, 37) + gm.parAgility / 5,
            _ => 100,
        };
        if (!enemy.SeeYou) force *= 3;
        if (enemy == ruslan && weapon == Weapon.StunGun) force /= 3;
        enemy.Health -= force;
        foreach (var member in StandingAt(yourPlace)) member.SeeYou = true;
    }

    /// <summary>Pepper spray over everybody near. It blinds them for a turn, and hurts Zheglov and the player as well.</summary>
    void press018a049() => Turn(() =>
    {
        WearOut(Weapon.Spray);
        Tell(184);
        foreach (var member in At(yourPlace))
        {
            member.Health -= Roll(10, 39);
            (member.SeeYou, member.Alarm) = (false, true);
        }
        if (IsZheglovHere) zheglov -= Roll(3, 7);
        gm.parHealth -= Math.Max(Roll(10, 14) - gm.parVitality / 10, 0);
    });

    /// <summary>Cover yourself: a third of every blow.</summary>
    void press018a055() => Turn(() => Tell(190), def: 3);

    // ---- Ways

    /// <summary>To the street in front.</summary>
    void press018a061() => Run(Street);

    /// <summary>To the hall.</summary>
    void press018a062() => Run(Hall);

    /// <summary>To the kitchen.</summary>
    void press018a063() => Run(Kitchen);

    /// <summary>To the storeroom.</summary>
    void press018a064() => Run(Storeroom);

    /// <summary>To the toilet.</summary>
    void press018a065() => Run(Toilet);

    /// <summary>To the yard.</summary>
    void press018a066() => Run(Yard);

    void Run(int place) => Turn(() =>
    {
        GoTo(place);
        Tell(195 + place);
    });

    // ---- When nobody is looking

    /// <summary>Search this place. Most of what there is can be had again.</summary>
    void press018a067() => Turn(() =>
    {
        var isTinctureHere = yourPlace == Storeroom && !warehouse && !gm.calendula;
        Tell(isTinctureHere ? 500 : 201 + yourPlace);
        switch (yourPlace)
        {
            case Hall when gm.buterbrod <= 4: gm.buterbrod += 5; break;
            case Kitchen when gm.parHealth <= 49: gm.Feel(health: 10); break;
            case Storeroom when isTinctureHere: gm.calendula = warehouse = true; break;
            case Toilet:
                gm.Feel(energy: 50);
                gm.invMoney += 50;
                break;
        }
    });

    /// <summary>Hide, to strike from there.</summary>
    void press018a068() => Turn(() =>
    {
        foreach (var member in gang) (member.Close, member.SeeYou) = (true, false);
        Tell(207 + yourPlace);
    }, isHiding: true);

    /// <summary>Bandage Zheglov.</summary>
    void press018a074() => Turn(() =>
    {
        Tell(219);
        gm.medkit = false;
        zheglov = 150;
    });
}
