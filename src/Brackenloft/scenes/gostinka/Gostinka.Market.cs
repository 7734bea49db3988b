namespace Brackenloft.Scenes;

// Apraksin market, from seven in the morning to ten at night: a mender, pies that are usually good, and rows to stroll through.
public sealed partial class Gostinka
{
    const int Recharge = 300, MeatPie = 100;

    public static readonly Venue Market = new(Opens: 7, Closes: 22, Out: 7, Minutes: 5);

    /// <summary>Go to the market.</summary>
    void press159()
    {
        Spend(6);
        if (IsOpen(Market))
        {
            Place("apraha", isOutside: true);
            Menu(gm.shoker ? press174 : null, press175, press176, press177);
            Show(5);
        }
        else Show(6);
        Checks();
    }

    /// <summary>Have the stun gun recharged, once it is empty.</summary>
    [Button(Price = Recharge)]
    void press174()
    {
        if (gm.shoker_charge > 0) Show(35);
        else if (TryPayCash(Recharge))
        {
            Spend(10);
            gm.shoker_charge = 1;
            Show(33);
        }
        else
        {
            Spend(5);
            Show(34);
        }
        Checks();
    }

    /// <summary>Eat a meat pie. One in six or seven was made too long ago.</summary>
    [Button(Price = MeatPie)]
    void press175()
    {
        if (!TryPayCash(MeatPie))
        {
            Spend(5);
            Show(37);
            PutOutAfterwards(Market);
            return;
        }
        Spend(15);
        if (Roll(0, 100) <= 15)
        {
            (gm.parHealth, gm.parHunger) = (1, 50);
            Menu(press175_1);
            Show(38);
            return;
        }
        gm.Feel(hunger: 450);
        Show(36);
        Checks(Market);
    }

    /// <summary>Call for help.</summary>
    [Button("ans175_1", 52)]
    void press175_1()
    {
        (gm.parHealth, gm.parHunger, gm.parMood) = (50, 1000, 30);
        Go(SceneTable.Hospital);
    }

    /// <summary>Stroll through the rows.</summary>
    void press176() => Stay(30, 39, Market);

    /// <summary>Leave the market.</summary>
    void press177() => Leave(10, 40);
}
