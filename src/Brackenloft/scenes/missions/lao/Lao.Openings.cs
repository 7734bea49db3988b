namespace Brackenloft.Scenes;

// The first move decides who stands where and who has seen whom. Nobody else acts in it.
public sealed partial class Lao
{
    void Begin(int minutes, int entry, Tactic tactic, Action arrange)
    {
        Proceed(minutes, entry);
        zheglovTactics = tactic;
        arrange();
        NPChealth();
        owl_2_check();
    }

    // ---- At a table inside

    /// <summary>Start from where you sit.</summary>
    void press018a030() => Begin(1, 159, Tactic.Shoot, () =>
    {
        Offer(press018a068);
        OfferBlows(Weapon.Bottle);
        OfferBlows(Weapon.Gun);
    });

    /// <summary>Keep eating, until one of them comes over.</summary>
    void press018a031() => Begin(1, 160, Tactic.Guard, () =>
    {
        var (spotter, entry) = Roll(1, 3) switch { 1 => (scar, 162), 2 => (hoarse, 163), _ => (bald, 164) };
        spotter.SeeZheglov = spotter.SeeYou = spotter.Alarm = spotter.Close = true;
        Append(entry);
        OfferBlow(Weapon.Fists, spotter);
        OfferBlow(Weapon.Baton, spotter);
        Offer(Weapon.Spray, press018a049);
        OfferBlow(Weapon.Gun, spotter);
        Offer(press018a055);
        OfferBlow(Weapon.StunGun, spotter);
    });

    /// <summary>Hit the nearest, whoever that is.</summary>
    void press018a032() => Begin(1, gm.policeJack ? 166 : 165, Tactic.Fight, () =>
    {
        var target = gang[Roll(1, 5) - 1];
        target.Health -= (gm.policeJack ? Roll(20, 29) : Roll(5, 14)) + gm.parStrength / 2;
        target.Close = true;
        foreach (var member in gang) member.SeeZheglov = member.SeeYou = member.Alarm = true;
        action_buttons();
        movement_buttons();
    });

    // ---- Before the door

    /// <summary>Burst in, and strike while their backs are turned.</summary>
    void press018a033() => Begin(1, 167, Tactic.Fight, () =>
    {
        GoTo(Hall);
        zheglovPlace = Hall;
        foreach (var member in gang) (member.Close, member.SeeYou, member.SeeZheglov) = (true, false, false);
        action_buttons();
        Remove(press018a068);
        Remove(press018a055);
    });

    /// <summary>Bar the door from outside, with a greeting through the gap if there is spray.</summary>
    void press018a034()
    {
        var hasSpray = gas >= 1;
        Begin(2, hasSpray ? 168 : 169, Tactic.Follow, () =>
        {
            doorRestClosed = true;
            if (hasSpray)
            {
                gas = 0;
                gm.policeSpray = false; // it stays inside
                foreach (var (member, loss) in gang.Zip([40, 20, 20, 40, 10]))
                {
                    member.Health -= loss;
                    member.Alarm = true;
                }
            }
            Offer(press018a066, press018a067);
        });
    }

    /// <summary>Knock and step back. Three come out.</summary>
    void press018a035() => Begin(2, 170, Tactic.Shoot, () =>
    {
        foreach (var member in (Gangster[])[bald, lame, hoarse])
        {
            member.Place = Street;
            member.SeeZheglov = member.SeeYou = member.Alarm = true;
            member.Close = member == hoarse;
        }
        action_buttons();
        movement_buttons();
    });

    // ---- From behind, where nobody expects anybody

    /// <summary>Through the storeroom.</summary>
    void press018a036() => SneakIn(6, 171, Storeroom);

    /// <summary>Through the kitchen.</summary>
    void press018a037() => SneakIn(8, 172, Kitchen);

    /// <summary>Through the toilet window.</summary>
    void press018a038() => SneakIn(9, 173, Toilet);

    void SneakIn(int minutes, int entry, int place) => Begin(minutes, entry, Tactic.Hide, () =>
    {
        GoTo(place);
        zheglovPlace = place;
        foreach (var (member, stands) in gang.Zip([Toilet, Storeroom, Kitchen, Storeroom, Kitchen]))
        {
            member.Place = stands;
            (member.Close, member.SeeYou, member.SeeZheglov) = (stands == place, false, false);
        }
        action_buttons();
        movement_buttons();
    });
}
