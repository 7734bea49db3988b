namespace Brackenloft.Scenes;

// Who stops people on the square: a thug, a patrol, an old man with a string bag.
public sealed partial class Vosstaniya
{
    const int FineWithoutPapers = 1000, FineWithPapers = 500;

    void meeting()
    {
        switch (Roll(1, 3))
        {
            case 1:
                var hasStunGun = gm.shoker && gm.shoker_charge >= 1;
                Menu(pressgop01, pressgop02, gm.parEnergy > 600 ? pressgop03 : null, hasStunGun ? pressgop02_9 : null);
                Show(39);
                Portrait("gopnik_1");
                break;
            case 2:
                Menu(pressment01, pressment02, pressment03);
                Show(40);
                break;
            default:
                Menu(gm.invMoney > 100 ? pressbomj01 : null, pressbomj02, pressbomj03);
                Show(41);
                Portrait("oldman");
                break;
        }
    }

    // ---- The thug; the fight itself has a file of its own

    /// <summary>Give him what he wants: a third of the cash, and a bad evening.</summary>
    [Button("gop01", 22)]
    void pressgop01()
    {
        gm.gop01 += 1;
        Rob(gm.invMoney / 3);
        gm.Feel(health: -20, mood: -20);
        Spend(20);
        Return(42);
    }

    /// <summary>Run.</summary>
    [Button("gop03", 24)]
    void pressgop03()
    {
        gm.gop01 += 1;
        Spend(55);
        gm.Feel(energy: -55, hunger: -55);
        Return(44);
        Checks();
    }

    /// <summary>Use the stun gun.</summary>
    [Button("gop02_9", 39)]
    void pressgop02_9()
    {
        gm.fight_win += 1;
        gm.shoker_use += 1;
        gm.shoker_charge -= 1;
        Spend(2);
        Return(59);
        Loot(Roll(300, 1000));
    }

    // ---- The patrol

    /// <summary>Accept the fine. Whoever is registered pays half.</summary>
    [Button("ment01", 25)]
    void pressment01()
    {
        var fine = gm.propiska ? FineWithPapers : FineWithoutPapers;
        Spend(15);
        gm.ment01 += 1;
        gm.Feel(mood: gm.propiska ? -5 : -10);
        gm.fines += fine;
        gm.penalty_total += fine;
        Return(45);
        Append(gm.propiska ? 63 : 62);
        Checks();
    }

    /// <summary>Ask on what grounds, which leads to the cell.</summary>
    [Button("ment02", 26)]
    void pressment02()
    {
        gm.ment01 += 1;
        Argue(minutes: 3, energy: -6, hunger: -3, mood: 0, entry: 46, pressment02_1, pressment02_2);
    }

    /// <summary>Go along quietly.</summary>
    [Button("ment02_1", 41)]
    void pressment02_1() => Argue(minutes: 5, energy: -5, hunger: -5, mood: -5, entry: 64, pressment02_3);

    /// <summary>Resist.</summary>
    [Button("ment02_2", 42)]
    void pressment02_2()
    {
        gm.parHealth = gm.parHealth > 50 ? gm.parHealth - 50 : 10;
        Argue(minutes: 30, energy: -30, hunger: -30, mood: -5, entry: 65, pressment02_3);
    }

    void Argue(int minutes, int energy, int hunger, int mood, int entry, params Action[] next)
    {
        Spend(minutes);
        gm.Feel(energy: energy, hunger: hunger, mood: mood);
        Menu(next);
        Show(entry);
        Checks();
    }

    /// <summary>Get into the car.</summary>
    [Button("ment02_3", 43)]
    void pressment02_3()
    {
        Spend(55);
        gm.Feel(energy: -55, hunger: -55, mood: -5);
        Go(SceneTable.Police);
    }

    /// <summary>Settle it in cash, by what there is.</summary>
    [Button("ment03", 27)]
    void pressment03()
    {
        Spend(3);
        gm.ment01 += 1;
        gm.invMoney -= Math.Min(gm.invMoney, Bands.Pick(gm.invMoney, (1001, 1000), (0, 300)));
        Return(47);
        Checks();
    }

    // ---- The old man

    /// <summary>Give him something; how much depends on what is there.</summary>
    [Button("bomj01", 28)]
    void pressbomj01()
    {
        Spend(2);
        gm.bomj01 += 1;
        var given = Bands.Pick(gm.invMoney, (1001, 500), (301, 200), (0, 100));
        gm.invMoney -= given;
        gm.Feel(mood: 50);
        Return(48);
        AppendSum(56, given);
        Checks();
    }

    /// <summary>Ask about the dining car, and hear of it for an hour.</summary>
    [Button("bomj02", 29)]
    void pressbomj02()
    {
        Spend(63);
        gm.bomj01 += 1;
        Return(49);
        Checks();
    }

    /// <summary>Offer to carry his blanket.</summary>
    [Button("bomj03", 30)]
    void pressbomj03()
    {
        Spend(2);
        gm.bomj01 += 1;
        Menu(pressbomj03_2);
        Show(50);
        Checks();
    }

    /// <summary>On to Ligovsky prospect.</summary>
    [Button("bomj03_2", 44)]
    void pressbomj03_2() => Walk(15, SceneTable.Ligovsky, texts.Line(90));
}
