namespace Brackenloft.Scenes;

// The fight with Dava. What a weapon does depends on the room, and so does what he does with the things that stand in it.
public sealed partial class Palermo
{
    const int DavasHealth = 15;

    /// <summary>Strength from which a blow costs Dava one more than the least, and so on; room by room.</summary>
    static readonly (int Least, int[] Stronger)[] FistBlows = [(1, [100]), (1, [60, 100]), (1, [20, 60, 100]), (1, [20, 60, 100]), (1, [100])],
        BatonBlows = [(1, [60, 100]), (1, [20, 40, 80, 100]), (2, [20, 40, 60, 80, 100]), (2, [20, 40, 60, 80, 100]), (1, [60, 80, 100])];

    /// <summary>What the cloud costs everybody in the four rooms where it hangs; the player's part by toughness.</summary>
    static readonly (int From, int To, int Zheglov, int[] You)[] Clouds = [
        (3, 5, 2, [0, 3, 6, 8, 10, 15]), (3, 5, 1, [0, 1, 2, 4, 6, 8]), (5, 10, 5, [10, 20, 30, 40, 50, 60]), (4, 7, 5, [10, 20, 30, 40, 50, 60])];

    /// <summary>Dava's blows, and how much of one a tough player does not feel.</summary>
    static readonly (int From, int To, int[] Spared)[] DavasBlows = [
        (4, 6, [4, 3, 2, 1, 0, -1]), (10, 15, [8, 6, 4, 3, 0, -2]), (5, 8, [5, 4, 3, 2, 1, 0]), (7, 11, [7, 6, 5, 3, 1, 0]), (9, 14, [9, 7, 5, 3, 1, -1])];

    int Toughness => Bands.Index(gm.parVitality, 100, 80, 60, 40, 20);

    void FaceDava()
    {
        Menu();
        Offer(Weapon.Fists, press018a022);
        Offer(Weapon.Baton, press018a023);
        Offer(Weapon.Spray, press018a024);
        Offer(Weapon.Gun, press018a025);
        Offer(Weapon.StunGun, press018a026);
        ShowEnemy("dava", DavasHealth, dava);
    }

    /// <summary>How the others are, as far as one sees them.</summary>
    void npc_owl_1()
    {
        if (IsDavaHere && !IsOfficeLocked) AppendLine(215 + Bands.Index(dava, 8, 5, 2, 1));
        if (IsZheglovHere) AppendLine(220 + Bands.Index(zheglov, 8, 5, 2, 1));
    }

    /// <summary>Fists.</summary>
    void press018a022() => Attack(Weapon.Fists);

    /// <summary>Baton.</summary>
    void press018a023() => Attack(Weapon.Baton);

    /// <summary>Pepper spray.</summary>
    void press018a024() => Attack(Weapon.Spray);

    /// <summary>Rubber bullet.</summary>
    void press018a025() => Attack(Weapon.Gun);

    /// <summary>Stun gun.</summary>
    void press018a026() => Attack(Weapon.StunGun);

    void Attack(Weapon weapon)
    {
        Spend(1);
        dava_alarm = 5;
        attack_owl_1(weapon);
        if (IsDavaHere) FaceDava();
        else OfferWays(isWayBackFirst: yourPlace == Office);
        EndTurn();
    }

    /// <summary>One exchange: the player's weapon, Zheglov's fist, and what Dava makes of it.</summary>
    void attack_owl_1(Weapon weapon)
    {
        Show(weapon switch
        {
            Weapon.Fists => Hit(FistBlows, 92 + 6 * (yourPlace - 1)),
            Weapon.Baton => Hit(BatonBlows, 122 + yourPlace),
            Weapon.Spray => Spray(),
            Weapon.Gun => Shoot(),
            _ => Stun(),
        });

        var answers = 93 + 6 * (yourPlace - 1);
        if (IsZheglovHere && dava >= 1)
        {
            dava -= 1;
            Append(answers);
        }
        var roll = Roll(1, 100);
        if (dava <= 0) return;
        if (roll >= 66) Flee(answers + (IsZheglovHere ? 3 : 4));
        else if (roll >= 33 && IsZheglovHere)
        {
            zheglov -= Roll(1, 2);
            Append(answers + 2);
        }
        else
        {
            var (from, to, spared) = DavasBlows[yourPlace - 1];
            gm.parHealth -= Roll(from, to) - spared[Toughness];
            Append(answers + 1);
        }
    }

    void Flee(int entry)
    {
        Append(entry);
        davaPlace = Next(davaPlace, Roll(1, 2) == 1 ? 1 : -1);
        FollowDava();
    }

    int Hit((int Least, int[] Stronger)[] blows, int entry)
    {
        var (least, stronger) = blows[yourPlace - 1];
        dava -= least + stronger.Count(strength => gm.parStrength >= strength);
        return entry;
    }

    int Spray()
    {
        if (yourPlace == Bar) // the whole can, over the counter
        {
            dava -= 5 * gas;
            gas = 0;
            return 132;
        }
        WearOut(Weapon.Spray);
        var cloud = Clouds[yourPlace - 1];
        dava -= Roll(cloud.From, cloud.To);
        if (IsZheglovHere) zheglov -= cloud.Zheglov;
        gm.parHealth -= cloud.You[Toughness];
        return 127 + yourPlace;
    }

    int Shoot()
    {
        WearOut(Weapon.Gun);
        switch (yourPlace)
        {
            case Hall:
                dava -= Bands.Pick(gm.parAgility, (100, 8), (80, 6), (60, 4), (40, 2), (20, 1), (0, 0));
                return 133;
            case Kitchen:
                dava -= Bands.Pick(gm.parAgility, (100, 9), (80, 8), (60, 7), (40, 5), (20, 3), (0, 2));
                return 134;
            case LockerRoom or Office:
                var entry = yourPlace == LockerRoom ? 135 : 137;
                if (Roll(1, 100) <= (yourPlace == LockerRoom ? 50 : 30) && IsZheglovHere)
                {
                    zheglov -= 10;
                    return entry + 1;
                }
                dava -= Bands.Pick(gm.parAgility, (60, 10), (40, 8), (20, 7), (0, 6));
                return entry;
            default:
                dava -= Bands.Pick(gm.parAgility, (80, 4), (40, 3), (0, 2));
                return 139;
        }
    }

    int Stun()
    {
        WearOut(Weapon.StunGun);
        if (yourPlace == Bar) return 147;
        var isHit = yourPlace switch { Hall => Roll(1, 10) <= 3, Kitchen => Roll(1, 10) <= 5, _ => true };
        if (isHit) dava = 0;
        return yourPlace switch { Hall => isHit ? 141 : 142, Kitchen => isHit ? 143 : 144, LockerRoom => 145, _ => 146 };
    }
}
