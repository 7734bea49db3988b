namespace Brackenloft.Scenes;

// The wonders shop: a restorative tincture, a seller who smiles, and sometimes a few coins behind the counter.
public sealed partial class Nevsky
{
    const int Tincture = 2000, Doll = 500;

    /// <summary>Look into the wonders shop.</summary>
    void press017()
    {
        Place("wonders");
        Spend(5);
        var hasCoins = Roll(1, 4) == 3;
        Show(2);
        Menu(press021, hasCoins ? press036 : null, press024);
        Checks();
    }

    /// <summary>Talk to the man behind the counter.</summary>
    void press021()
    {
        gm.ans021 += 1;
        Proceed(1, gm.ans021 == 1 ? 6 : 7, press022, press023, gm.qMatreshka && !gm.matreshka ? press025 : null);
        Portrait("uliban");
        Checks();
    }

    /// <summary>Buy the tincture.</summary>
    [Button(Price = Tincture)]
    void press022()
    {
        Spend(1);
        if (gm.invMoney < Tincture) Show(9);
        else if (gm.calendula) Show(10);
        else
        {
            gm.invMoney -= Tincture;
            gm.calendula = true;
            Show(8);
        }
        EndTalk();
    }

    /// <summary>Ask what helps for free.</summary>
    void press023()
    {
        Spend(1);
        Show(11);
        EndTalk();
    }

    /// <summary>Buy the doll.</summary>
    [Button(Price = Doll)]
    void press025()
    {
        Spend(1);
        if (TryPayCash(Doll))
        {
            gm.matreshka = true;
            Spend(5);
            Show(12);
        }
        else Show(13);
        EndTalk();
    }

    void EndTalk()
    {
        Menu(press021, press024);
        Portrait("empty");
        Checks();
    }

    /// <summary>Pick up coins that nobody misses.</summary>
    void press036()
    {
        Spend(1);
        var found = Roll(1, 99);
        gm.invMoney += found;
        gm.Feel(mood: 1);
        Show(32);
        AppendLine($"<b>+{Money(found)}</b>");
        Remove(press036);
        Portrait("empty");
        Checks();
    }

    /// <summary>Back out to the prospect.</summary>
    void press024() => Leave(1);
}
