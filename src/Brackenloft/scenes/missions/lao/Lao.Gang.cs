/*
 * Gives each man still standing one action per turn, after the player and Zheglov have moved, and
 * then tells what can be seen of them all. Act weighs SeeYou, SeeZheglov and Alarm, which those
 * earlier moves change, and leads to a blow, a step or staying put. NPChealth reports once
 * everybody has moved, and also closes an opening move.
 */
namespace Brackenloft.Scenes;

// What the five do, and how they look while they do it.
public sealed partial class Lao
{
    /// <summary>Up to this roll out of a hundred a man who suspects nothing stays where he is.</summary>
    const int StaysWhenCalm = 70;

    void Act(Gangster member, int def)
    {
        var hasNoticed = member.SeeYou || member.SeeZheglov;
        // Alarm outlasts the sight that raised it: a man who has lost both of them roams by his
        // own Stays, a forgetful one by the calm 70.
        member.Alarm |= hasNoticed;
        if (!hasNoticed && (!member.Alarm || member.IsForgetful))
        {
            Roam(member, StaysWhenCalm);
            return;
        }
        var (canHitYou, canHitZheglov) = (member.SeeYou && member.Place == yourPlace, member.SeeZheglov && member.Place == zheglovPlace);
        if (canHitYou && canHitZheglov)
        {
            switch (Roll(1, member.IsForgetful ? 3 : 2))
            {
                case 1: HitYou(member, def); break;
                case 2: HitZheglov(member, member.ChosenBlowOnZheglov ?? member.BlowOnZheglov); break;
                default:
                    Append(239); // a taunt, and off he goes
                    member.Place = StepFrom(member.Place);
                    break;
            }
        }
        else if (canHitYou) HitYou(member, def);
        else if (canHitZheglov) HitZheglov(member, member.BlowOnZheglov);
        else Roam(member, member.Stays);
    }

    void Roam(Gangster member, int stays)
    {
        if (Roll(1, 100) > stays) member.Place = StepFrom(member.Place);
    }

    /// <summary>First he has to get close.</summary>
    void HitYou(Gangster member, int def)
    {
        // Closing in uses up this turn's blow. LoseSight clears Close when the two part, unless
        // the player is hiding.
        if (!member.Close)
        {
            member.Close = true;
            Append(248 + Array.IndexOf(gang, member));
            return;
        }
        // A roll of 20 against vitality 50 costs 15, or 5 when covered (def 3).
        gm.parHealth -= (Roll(member.Blow.From, member.Blow.To) - gm.parVitality / 10) / def;
        Append(member.BlowEntry);
    }

    void HitZheglov(Gangster member, (int From, int To) blow)
    {
        zheglov -= Roll(blow.From, blow.To) / defz;
        if (member.Place == yourPlace) Append(member.BlowEntry + 1);
    }

    /// <summary>Whether one is seen, and how everybody here is.</summary>
    void NPChealth()
    {
        AppendLine(gang.Any(member => member.SeeYou) ? 227 : 226);
        if (IsZheglovHere)
        {
            AppendLine(228 + Bands.Index(zheglov, 110, 80, 50, 30, 10, 1));
            if (zheglov >= 1) Continue(Caption(235 + (int)zheglovTactics));
        }
        foreach (var member in At(yourPlace))
        {
            // Each man has eight captions in a row: six conditions from five thresholds, then
            // close, then not close. Ruslan's are 241 to 246, 247 and 248.
            AppendLine(member.Words + Bands.Index(member.Health, member.Conditions));
            if (member.Stands) Continue(Caption(member.Words + (member.Close ? 6 : 7)));
        }
        if (ruslan.Place == yourPlace) ShowEnemy("ruslan", RuslansHealth, ruslan.Health);
        else Portrait("empty");
    }
}
