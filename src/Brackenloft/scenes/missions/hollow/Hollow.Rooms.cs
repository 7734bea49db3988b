namespace Brackenloft.Scenes;

// Workshop, kitchen and storeroom: keys, and something against hunger and bruises.
public sealed partial class Hollow
{
    // ---- The workshop

    /// <summary>Take the gas key.</summary>
    void press018a131()
    {
        life3(1, 10);
        Take(ref gasKey);
        Show(354);
        Menu(press018a132, press018a113);
        EndTurn();
    }

    /// <summary>Search the workshop.</summary>
    void press018a132()
    {
        life3(1, 15);
        Show(blueKey ? 356 : 355);
        Take(ref blueKey);
        EndTurn();
    }

    // ---- The kitchen's locker; the second letter tells its code

    static readonly int[] LockerCode = [4, 7, 0];

    readonly int[] dials = new int[3];

    /// <summary>The kitchen with what is still in it: an open locker is empty, and the extinguisher never comes back to its wall.</summary>
    string Kitchen => $"duploKitchen:{(yellowKey ? 1 : 0)}{(youHaveExt_2 || extinguisher_2 < KitchenExtinguisher ? 1 : 0)}";

    /// <summary>The last dial never starts on the right figure.</summary>
    void PrepareLocker() => (dials[0], dials[1], dials[2]) = (Roll(0, 9), Roll(0, 9), Roll(2, 9));

    /// <summary>Look at the locker.</summary>
    void press018a133()
    {
        life3(1, 10);
        Show(357);
        Continue(string.Concat(dials));
        Menu(locker1, locker2, locker3, press018a137);
        EndTurn();
    }

    /// <summary>Turn the first dial.</summary>
    [Button("locker1", 134)]
    void locker1() => TurnDial(0);

    /// <summary>Turn the second dial.</summary>
    [Button("locker2", 135)]
    void locker2() => TurnDial(1);

    /// <summary>Turn the third dial.</summary>
    [Button("locker3", 136)]
    void locker3() => TurnDial(2);

    void TurnDial(int dial)
    {
        life3(0, 3);
        dials[dial] = (dials[dial] + 1) % 10;
        Show(358);
        Continue(string.Concat(dials));
        if (dials.SequenceEqual(LockerCode))
        {
            life3(1, 15);
            Take(ref yellowKey);
            Place(Kitchen);
            Show(359);
            Menu(press018a113);
        }
        EndTurn();
    }

    /// <summary>Step back from the locker.</summary>
    void press018a137()
    {
        life3(1, 10);
        Show(360);
        Menu(press018a133, press018a113);
        EndTurn();
    }

    // ---- The storeroom

    /// <summary>Take a first-aid kit.</summary>
    void press018a145()
    {
        life3(1, 10);
        Show(gm.medkit ? 362 : 361);
        gm.medkit = true;
        EndTurn();
    }

    /// <summary>Eat until one is full.</summary>
    void press018a146()
    {
        const int Full = 1800;
        life3(5, 180);
        Show(gm.parHunger >= Full ? 364 : 363);
        while (gm.parHunger < Full)
        {
            Spend(1);
            gm.parHunger += 100;
        }
        EndTurn();
    }

    /// <summary>Take an energy drink.</summary>
    void press018a147()
    {
        const int Most = 3;
        life3(1, 10);
        Show(gm.energydrink < Most ? 365 : 366);
        if (gm.energydrink < Most) gm.energydrink += 1;
        EndTurn();
    }
}
