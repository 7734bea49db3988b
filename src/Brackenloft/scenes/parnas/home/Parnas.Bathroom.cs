namespace Brackenloft.Scenes;

// The bathroom, and the gym on the loggia.
public sealed partial class Parnas
{
    /// <summary>Wash in cold water.</summary>
    void press016a027()
    {
        Wash(3, 224, mood: -1, health: 1);
        Run(power: 3, coldWater: 1);
    }

    /// <summary>Take a shower.</summary>
    void press016a028()
    {
        Wash(15, 225, mood: gm.parMood < 90 ? 2 : 0, health: gm.parHealth < 40 ? 2 : 0);
        Run(power: 3, coldWater: 3, hotWater: 2);
    }

    /// <summary>Take a long shower.</summary>
    void press016a029()
    {
        Wash(30, 226, mood: gm.parMood < 90 ? 5 : 0, health: gm.parHealth < 60 ? 5 : 0);
        Run(power: 3, coldWater: 3, hotWater: 2);
    }

    /// <summary>Go to the sauna.</summary>
    void press016a030()
    {
        Wash(60, 227, mood: gm.parMood < 90 ? 10 : 0, health: gm.parHealth < 80 ? 15 : 0);
        Run(power: 300, coldWater: 1, hotWater: 1);
    }

    /// <summary>Do the laundry. The better the machine, the sooner it is done.</summary>
    void press016a031()
    {
        var machine = gm.pBathroomLaundryLevel;
        Wash(60 / machine, 228, mood: 5 * machine);
        gm.pEnergy += 60 * multiplier / machine;
        gm.pColdWater += 3 * multiplier / machine;
    }

    void Wash(int minutes, int entry, int mood, int health = 0)
    {
        Spend(minutes);
        gm.Feel(mood: mood, health: health);
        Show(entry);
        HomeChecks();
    }

    /// <summary>What runs through the meters each minute.</summary>
    void Run(int power, int coldWater, int hotWater = 0)
    {
        gm.pEnergy += power * multiplier;
        gm.pColdWater += coldWater * multiplier;
        gm.pHotWater += hotWater * multiplier;
    }

    // ---- The gym

    /// <summary>Train agility.</summary>
    void press016a032() => Train(ref gm.parAgility, gm.parMaxAgility, 60, energy: -160, 232);

    /// <summary>Train strength.</summary>
    void press016a033() => Train(ref gm.parStrength, gm.parMaxStrength, 60, energy: -220, 233);

    /// <summary>Train vitality.</summary>
    void press016a034() => Train(ref gm.parVitality, gm.parMaxVitality, 80, energy: -260, 234);

    void Train(ref int ability, int most, int minutes, int energy, int entry)
    {
        if (gm.parHealth < 30) Show(229);
        else if (gm.parHunger < 180) Show(230);
        else if (gm.parEnergy < 400) Show(231);
        else
        {
            Spend(minutes);
            gm.Feel(energy: energy, hunger: -100);
            ability++;
            Show(ability > most ? 139 : entry);
            HomeChecks();
            gm.pEnergy += multiplier;
        }
    }
}
