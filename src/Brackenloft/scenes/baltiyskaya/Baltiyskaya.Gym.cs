namespace Brackenloft.Scenes;

// The gym. What a workout brings depends on how one comes to it: rested, fed, healthy, and sober above all.
public sealed partial class Baltiyskaya
{
    const int TooDrunkToTrain = 150;

    /// <summary>
    /// One thing to train on. Its texts follow each other: three for energy, three for the stomach, three for health, four results, two for drunks.
    /// </summary>
    /// <param name="Effort">What it takes beside its minutes.</param>
    /// <param name="Gains">Vitality and strength for the best result, a good one and a small one.</param>
    sealed record Workout(int FirstEntry, int Minutes, int Effort, (int Vitality, int Strength)[] Gains)
    {
        /// <summary>Nobody runs well on more than this.</summary>
        public int MostSatiety { get; init; } = int.MaxValue;
    }

    static readonly Workout
        Treadmill = new(21, 40, 120, [(3, 0), (2, 0), (1, 0)]) { MostSatiety = 1849 },
        WallBars = new(36, 60, 160, [(1, 2), (1, 1), (1, 0)]),
        Barbell = new(51, 60, 160, [(1, 2), (1, 1), (1, 0)]);

    /// <summary>Go to the gym.</summary>
    void press010a012()
    {
        Spend(8);
        Place("fithall");
        Menu(press010a013, press010a014, press010a015, press010a016, press010a017);
        Show(20);
        Portrait("empty");
        PutOut(Club);
    }

    /// <summary>Leave the gym.</summary>
    void press010a017() => Enter("fitness", 18, ClubMenu, 68);

    /// <summary>Run on the treadmill.</summary>
    void press010a013() => Train(Treadmill, () => Exert(20, 20));

    /// <summary>Work on the wall bars.</summary>
    void press010a014() => Train(WallBars, () =>
    {
        Spend(80);
        gm.Feel(hunger: -160, health: -15);
        WakeUpInTheLobby();
    });

    /// <summary>Lift the barbell.</summary>
    void press010a015() => Train(Barbell, () =>
    {
        Exert(180, 160);
        gm.parHealth = 5;
        WakeUpInTheLobby();
    });

    void WakeUpInTheLobby()
    {
        Place("fitness");
        ClubMenu();
        ChangeHeading(274);
        energycheck();
    }

    /// <param name="fail">What comes of a workout for which one has neither strength nor food nor health.</param>
    void Train(Workout workout, Action fail)
    {
        if (gm.parAlco >= TooDrunkToTrain) TrainDrunk(workout);
        else
        {
            // Each is 0 at its best and 2 at its worst.
            var energy = Bands.Index(gm.parEnergy, 1401, 1000);
            var hunger = gm.parHunger > workout.MostSatiety ? 2 : Bands.Index(gm.parHunger, 1151, 400);
            var health = Bands.Index(gm.parHealth, 70, 50);
            Show(workout.FirstEntry + energy);
            Continue(workout.FirstEntry + 3 + hunger);
            Continue(workout.FirstEntry + 6 + health);

            var result = (energy + hunger + health) switch { 0 => 0, <= 3 => 1, <= 5 => 2, _ => 3 };
            if (result < workout.Gains.Length) Gain(workout, result);
            else
            {
                Continue(workout.FirstEntry + 9 + result);
                fail();
            }
        }
        PutOutAfterwards(Club);
    }

    void Gain(Workout workout, int result)
    {
        Exert(workout.Minutes, workout.Effort);
        energycheck(); // whoever faints over it has trained all the same
        gm.parVitality += workout.Gains[result].Vitality;
        gm.parStrength += workout.Gains[result].Strength;
        Continue(workout.FirstEntry + 9 + result);
    }

    void TrainDrunk(Workout workout)
    {
        var isHurt = Roll(1, 100) <= 50;
        Spend(isHurt ? 59 : 45);
        if (isHurt) gm.parHealth = 5;
        OfferStandUp(Fall);
        Show(workout.FirstEntry + (isHurt ? 14 : 13));
    }

    /// <summary>Train with the coach.</summary>
    [Button(Price = Coach)]
    void press010a016()
    {
        if (Deal(TryPay(Coach), 66))
        {
            Exert(60, 120);
            gm.parStrength += 3;
            gm.parVitality += 3;
            Checks();
        }
        PutOutAfterwards(Club);
    }
}
