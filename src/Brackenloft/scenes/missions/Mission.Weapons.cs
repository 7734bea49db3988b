namespace Brackenloft.Scenes;

// What the player fights with: bare hands, what the armoury has issued, a stun gun of one's own, and in the Hollow a heavy key.
public abstract partial class Mission
{
    protected enum Weapon { Fists, Bottle, Baton, Spray, Gun, StunGun, Key }

    const int UsesIssued = 2;

    /// <summary>Uses left of the pepper spray, and shots of the gun with rubber bullets.</summary>
    protected int gas = game.State.policeSpray ? UsesIssued : 0, travmat = game.State.policeFlashball ? UsesIssued : 0;

    protected virtual bool IsAtHand(Weapon weapon) => weapon switch
    {
        Weapon.Fists or Weapon.Bottle => true,
        Weapon.Baton => gm.policeJack,
        Weapon.Spray => gas >= 1,
        Weapon.Gun => travmat >= 1,
        Weapon.StunGun => gm.shoker_charge >= 1,
        _ => false,
    };

    protected void WearOut(Weapon weapon)
    {
        if (weapon == Weapon.Spray) gas--;
        if (weapon == Weapon.Gun) travmat--;
        if (weapon != Weapon.StunGun) return;
        gm.shoker_charge--;
        gm.shoker_use++;
    }

    protected void Offer(Weapon weapon, Action press) => Offer(weapon, ChoiceOf(press));

    protected void Offer(Weapon weapon, int number, Action press) => Offer(weapon, ChoiceOf(NameOf(number), number, press));

    /// <summary>Offers a weapon while it can be used, and says how often that is.</summary>
    void Offer(Weapon weapon, Choice choice)
    {
        if (!IsAtHand(weapon)) return;
        int? left = weapon switch { Weapon.Spray => gas, Weapon.Gun => travmat, Weapon.StunGun => gm.shoker_charge, _ => null };
        game.Screen.Choices.Add(left == null ? choice : choice with { Caption = Words.Join(choice.Caption, $"({left})") });
    }
}
