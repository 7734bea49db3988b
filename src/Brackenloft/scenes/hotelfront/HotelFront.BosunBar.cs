namespace Brackenloft.Scenes;

// The Bosun: two drinks, a barman who mentions a frightened young man, a letter in the wrong place, a man who talks of weather.
public sealed partial class HotelFront
{
    const int Beer = 100, Whisky = 300, Recommendation = 10_000, Information = 500;

    bool IsInformantHere => gm.qOwl_01 < DoorsStage.SentToBurrow && gm.qOwl_02 < MannersStage.ToldByBosun;

    void BarRoom()
    {
        Show(IsInformantHere ? 3 : 60);
        BarRoomMenu();
    }

    void BarRoomMenu() => Menu(press003a024, press003a023, IsInformantHere ? press003a026 : null, press003a025);

    void CounterMenu() => Menu(press003a028, press003a029, press003a030, press003a031);

    protected override Action[] OwlCaseChoices => [press003a040, press003a041, press003a042];

    /// <summary>Drop in at the Bosun.</summary>
    void press003a002()
    {
        Spend(3);
        Place("bosun");
        BarRoom();
        Checks();
    }

    /// <summary>Look over the tables: Vince's second letter.</summary>
    void press003a023() => Stay(4, FindLetter(ref gm.qVinceLetter02) ? 24 : 25);

    /// <summary>Sit down at the bar.</summary>
    void press003a024()
    {
        Spend(1);
        Show(26);
        CounterMenu();
        Checks();
    }

    /// <summary>Go back outside.</summary>
    void press003a025() => Leave(2);

    // ---- At the counter

    /// <summary>Have a beer.</summary>
    [Button(Price = Beer)]
    void press003a028() => Drink(Beer, strength: 120, minutes: 20, drunk: 27);

    /// <summary>Have a whisky.</summary>
    [Button(Price = Whisky)]
    void press003a029() => Drink(Whisky, strength: 160, minutes: 10, drunk: 29);

    /// <param name="drunk">The text of the drink; the next one tells that the money does not reach.</param>
    void Drink(int price, int strength, int minutes, int drunk)
    {
        if (Deal(TryPayCash(price), drunk))
        {
            gm.Feel(alcohol: strength);
            Spend(minutes);
        }
        Checks();
    }

    /// <summary>Step away from the bar.</summary>
    void press003a031()
    {
        Spend(1);
        BarRoom();
        Portrait("empty");
        Checks();
    }

    // ---- The barman

    /// <summary>Talk to the barman.</summary>
    void press003a030()
    {
        Proceed(1, 31, press003a032, gm.qAlexandriaRecomendation ? null : press003a033, press003a034, press003a035);
        Portrait("ivanich");
        Checks();
    }

    /// <summary>Father Nikodim has given away his icon.</summary>
    bool IsRedCornerFound => gm is { qRedStart: true, ikonka: true, qRedFinish: false };

    /// <summary>The figures from the port are in the bag, and whose they are has been heard.</summary>
    bool IsPortQuiet => gm is { qManiacStart: true, qManiacEvidence: true, qManiacKnowKsusha: true, qManiacFinish: false };

    /// <summary>Ask what's new: three stories begin here, and two of them end here.</summary>
    void press003a032()
    {
        Spend(5);
        if (!gm.qOwlStart && gm.qOwlFinish) Show(47);
        else if (!gm.qOwlStart)
        {
            gm.qOwlStart = true;
            Show(32);
            AppendLine(46);
        }
        else if (IsRedCornerFound)
        {
            gm.qRedFinish = true;
            Show(48);
        }
        else if (IsPortQuiet)
        {
            gm.qManiacFinish = true;
            Show(49);
        }
        else if (!gm.qRedStart)
        {
            gm.qRedStart = true;
            Show(33);
        }
        else if (!gm.qManiacStart)
        {
            gm.qManiacStart = true;
            Show(34);
        }
        else Show(gm.qOwlFinish && Roll(1, 3) == 1 ? 47 : Roll(35, 36)); // he had asked you to look after the lad
    }

    /// <summary>Ask for a recommendation, which takes knowledge of the trade.</summary>
    void press003a033()
    {
        Spend(5);
        if (gm.skillBar < 80 || gm.skillAlco < 80)
        {
            Show(38);
            return;
        }
        Show(37);
        Menu(gm.invMoney >= Recommendation ? press003a036 : null, press003a037);
    }

    /// <summary>Buy the recommendation.</summary>
    [Button(Price = Recommendation)]
    void press003a036()
    {
        Spend(5);
        gm.invMoney -= Recommendation;
        gm.qAlexandriaRecomendation = true;
        Show(39);
        CounterMenu();
        Checks();
    }

    /// <summary>Say no, thank you.</summary>
    void press003a037()
    {
        Spend(5);
        Show(40);
        CounterMenu();
        Checks();
    }

    /// <summary>Ask about work.</summary>
    void press003a034() => Stay(5, 41);

    /// <summary>End the conversation.</summary>
    void press003a035()
    {
        Spend(1);
        CounterMenu();
        Portrait("empty");
        Checks();
    }

    // ---- The informant, who talks to those sent by the police

    /// <summary>Join the man in the flat cap.</summary>
    void press003a026()
    {
        Spend(1);
        if (gm.qOwl_02 != MannersStage.SentToBosun)
        {
            Show(42);
            Checks();
            return;
        }
        Show(53);
        Menu(press003a040, press003a041, press003a042, press003a043);
        Portrait("informator_1");
    }

    /// <summary>Say who sent you.</summary>
    void press003a040()
    {
        Spend(3);
        Learn(54);
    }

    /// <summary>Pay for the forecast.</summary>
    [Button(Price = Information)]
    void press003a041()
    {
        if (!TryPayCash(Information))
        {
            Show(56);
            return;
        }
        Spend(10);
        Learn(55);
    }

    /// <summary>Guess his drink. Only a skill of exactly 50 mixes it wrong in the way he likes; a better barman fails.</summary>
    void press003a042()
    {
        if (gm.skillBar != 50 && gm.skillWaiter != 50)
        {
            Spend(9);
            Return(58);
        }
        else if (TryPayCash(Information))
        {
            Spend(10);
            Learn(57);
        }
        else Show(56);
    }

    void Learn(int entry)
    {
        gm.qOwl_02 = MannersStage.ToldByBosun;
        Return(entry);
    }

    /// <summary>Leave him in peace.</summary>
    void press003a043()
    {
        Spend(1);
        Show(59);
        BarRoomMenu();
        Portrait("empty");
    }
}
