/*
 * Plays Zheglov's part of a turn in two halves. zheglovAction carries out the tactic picked at the
 * end of the turn before, or by the opening move, and marks who sees him, which decides whom the
 * gang can strike next. Once the gang has acted and LoseSight has run, zheglovTacticsChange picks
 * the next tactic from the men standing around him and his own health.
 */
namespace Brackenloft.Scenes;

// Zheglov fights by his own head. After every turn he looks round and decides what he will do in the next.
public sealed partial class Lao
{
    /// <summary>
    /// The order matters: NPChealth adds the number to 235 for his caption, so Follow gives 235 and
    /// Shoot 240.
    /// </summary>
    enum Tactic { Follow, Fight, Guard, Roam, Hide, Shoot }

    Tactic zheglovTactics;

    /// <summary>Into how many parts blows on him are divided, of which one hurts.</summary>
    int defz = 1;

    bool IsZheglovHere => zheglovPlace == yourPlace;

    void zheglovAction()
    {
        // Set before the gang acts, so guarding already divides this turn's blows: a roll of 12
        // costs him 4.
        defz = zheglovTactics == Tactic.Guard ? 3 : 1;
        switch (zheglovTactics)
        {
            case Tactic.Follow:
                zheglovPlace = yourPlace;
                Append(231);
                BandageHimself();
                BeSeenBy(At(zheglovPlace));
                break;
            case Tactic.Fight:
                Attack((10, 17), 220, "nobody to kill");
                BeSeenBy(At(zheglovPlace));
                break;
            case Tactic.Shoot:
                Attack((15, 24), 225, "nobody to shoot");
                BeSeenBy(StandingAt(zheglovPlace));
                break;
            case Tactic.Guard:
                if (IsZheglovHere) Append(232);
                BeSeenBy(StandingAt(zheglovPlace));
                break;
            case Tactic.Roam:
                if (IsZheglovHere) Append(233);
                zheglovPlace = StepFrom(zheglovPlace);
                BeSeenBy(StandingAt(zheglovPlace));
                break;
            case Tactic.Hide:
                if (IsZheglovHere) Append(234);
                // Nothing later in the turn restores this, so nobody can strike him in it.
                foreach (var member in gang) member.SeeZheglov = false;
                break;
        }
    }

    void BandageHimself()
    {
        // He has already joined the player, so it is the men standing there who keep him from
        // bandaging.
        if (zheglov > 19 || StandingAt(zheglovPlace).Any()) return;
        zheglov = 30;
        Append(230);
    }

    static void BeSeenBy(IEnumerable<Gangster> men)
    {
        foreach (var member in men) member.SeeZheglov = true;
    }

    /// <summary>He takes on the first who stands where he is.</summary>
    void Attack((int From, int To) blow, int entry, string nobody)
    {
        // Gang order decides, so Ruslan is hit first wherever he stands beside him.
        if (StandingAt(zheglovPlace).FirstOrDefault() is not { } target)
        {
            game.Log(nobody);
            return;
        }
        target.Health -= Roll(blow.From, blow.To);
        var number = Array.IndexOf(gang, target);
        if (IsZheglovHere) Append(entry + number);
        if (target.Stands) return;
        if (IsZheglovHere)
        {
            Continue(258 + number);
            return;
        }
        Append("\n"); // heard from another room
        Append(258 + number);
    }

    void zheglovTacticsChange()
    {
        // A heavy blow can push health below zero; it is raised to zero before NPChealth shows it.
        foreach (var member in gang) member.Health = Math.Max(member.Health, 0);
        var count = StandingAt(zheglovPlace).Count();
        var strength = StandingAt(zheglovPlace).Sum(member => member.Health);
        zheglovTactics = IsZheglovHere ? ChooseHere(count, strength) : ChooseAlone(count, strength);
    }

    /// <summary>
    /// Two men with 160 between them: at 60 he fights, at 40 he follows the player, at 20 he roams.
    /// </summary>
    Tactic ChooseAlone(int count, int strength)
    {
        if (count > 2 || strength > 200) return Tactic.Follow;
        if (count >= 1 && zheglov >= 51) return Tactic.Fight;
        return (count > 1 || strength > 30) && zheglov <= 20 ? Tactic.Roam : Tactic.Follow;
    }

    /// <summary>
    /// The first match wins, so Guard is left for four or more men with over 300 between them.
    /// Against all five unhurt (630) he guards at 100; at 40 he shoots in the street or hall and
    /// follows elsewhere; at 10 he roams.
    /// </summary>
    Tactic ChooseHere(int count, int strength)
    {
        if (count == 0) return Tactic.Hide;
        if ((count < 4 || strength <= 300) && zheglov > 20) return Tactic.Fight;
        if ((count >= 4 || strength >= 31) && zheglov >= 51) return Tactic.Guard;
        if ((count > 1 || strength > 30) && zheglov <= 10) return Tactic.Roam;
        return zheglovPlace is Street or Hall && zheglov >= 21 ? Tactic.Shoot : Tactic.Follow;
    }
}
