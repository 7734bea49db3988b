namespace Brackenloft.Scenes;

// Three talks with Anya. Time with her costs neither strength nor a meal, and what one says to her is not forgotten.
public sealed partial class Gorkovskaya
{
    bool IsAnyaIn => gm.hour is >= 6 and < 22;

    /// <summary>Call on Anya.</summary>
    void press014a005()
    {
        switch (gm.qOwl_01)
        {
            case DoorsStage.SentToAnya when IsAnyaIn:
                Talk(DoorsStage.FirstTalk, 20, 13, press014a015, press014a016, press014a017);
                break;
            case DoorsStage.PalermoWon when IsAnyaIn:
                var isExpected = gm.rel_anya >= AnyasTrust.Much;
                if (isExpected) gm.Feel(energy: 40, hunger: 60, mood: 50);
                Talk(DoorsStage.SecondTalk, isExpected ? 41 : 21, isExpected ? 15 : 14, press014a021, press014a022, press014a023);
                break;
            case DoorsStage.LaoWon when IsAnyaIn:
                if (gm.rel_anya >= AnyasTrust.Close) gm.Feel(energy: 80, hunger: 220, mood: 50);
                var (minutes, entry) = Bands.Pick(gm.rel_anya, (AnyasTrust.Close, (81, 18)), (AnyasTrust.Much, (41, 17)), (0, (21, 16)));
                Talk(DoorsStage.ThirdTalk, minutes, entry, press014a027, press014a028, press014a029);
                break;
            case >= DoorsStage.MishaFound:
                Spend(20);
                // Her note says that she will be back when it is over.
                Show(gm.rel_anya >= AnyasTrust.Friendship && gm.qOwl_01 < DoorsStage.HollowOver ? 20 : 19);
                break;
            default:
                Spend(1);
                Show(12);
                break;
        }
    }

    /// <summary>She opens. From now on this talk counts as held.</summary>
    void Talk(int stage, int minutes, int entry, params ReadOnlySpan<Action?> replies)
    {
        gm.qOwl_01 = stage;
        Place("anya");
        Rest(minutes);
        Proceed(minutes, entry, replies);
        Portrait("anya");
    }

    /// <summary>The talk goes on, here or in another place.</summary>
    void GoOn(string place, bool isOutside, int minutes, int trust, int entry, params ReadOnlySpan<Action?> replies)
    {
        Place(place, isOutside);
        Rest(minutes);
        Proceed(minutes, entry, replies);
        gm.rel_anya += trust;
    }

    /// <summary>The last reply, and then one is back on the square. What has been said is saved.</summary>
    void SayGoodbye(int minutes, int trust, int entry)
    {
        Rest(minutes);
        Spend(minutes);
        gm.rel_anya += trust;
        Return(entry);
        game.SaveSoon();
    }

    // ---- The first talk

    /// <summary>Ask about Yuri.</summary>
    void press014a015() => Ask(press014a015, 34);

    /// <summary>Ask about Vince.</summary>
    void press014a016() => Ask(press014a016, 35);

    /// <summary>Ask about herself.</summary>
    void press014a017() => Ask(press014a017, 36);

    void Ask(Action question, int entry)
    {
        Rest(5);
        TalkOnce(question, 5, entry);
        if (!IsAllSaid) return;
        Append(59);
        Menu(press014a018, press014a019, press014a020);
    }

    /// <summary>Promise to find Yuri.</summary>
    void press014a018() => SayGoodbye(15, AnyasTrust.Some, 37);

    /// <summary>Ask what she needs.</summary>
    void press014a019() => SayGoodbye(15, AnyasTrust.Much, 38);

    /// <summary>Offer her protection.</summary>
    void press014a020() => SayGoodbye(15, 0, 39);

    // ---- The second talk

    /// <summary>Talk in the park.</summary>
    void press014a021() => GoOn("park", isOutside: true, 35, AnyasTrust.Some, 40, press014a024, press014a025, press014a026);

    /// <summary>Talk on the roof.</summary>
    void press014a022() => GoOn("roof", isOutside: true, 35, AnyasTrust.Much, 41, press014a024, press014a025, press014a026);

    /// <summary>Talk in her kitchen, at the open window.</summary>
    void press014a023() => GoOn("anya", isOutside: true, 15, 0, 42, press014a024, press014a025, press014a026);

    /// <summary>Ask how she has been sleeping.</summary>
    void press014a024() => SayGoodbye(15, AnyasTrust.Much, 43);

    /// <summary>Go through it all again.</summary>
    void press014a025() => SayGoodbye(25, 0, 44);

    /// <summary>Walk round the block with her.</summary>
    void press014a026() => SayGoodbye(35, AnyasTrust.Some, 45);

    // ---- The third talk

    /// <summary>Ask what Misha is like.</summary>
    void press014a027() => GoOn("anya", isOutside: false, 15, AnyasTrust.Much, 46, press014a030, press014a031, press014a032);

    /// <summary>Ask whether he is dangerous.</summary>
    void press014a028() => GoOn("anya", isOutside: false, 15, AnyasTrust.Some, 47, press014a030, press014a031, press014a032);

    /// <summary>Ask where he can be caught.</summary>
    void press014a029() => GoOn("anya", isOutside: false, 15, 0, 48, press014a030, press014a031, press014a032);

    /// <summary>Offer to open your wine. She only drinks with people she trusts.</summary>
    void press014a030()
    {
        if (!gm.wine) Show(49);
        else if (gm.rel_anya < AnyasTrust.Much) SayGoodbye(15, 0, 50);
        else
        {
            SayGoodbye(185, AnyasTrust.Some, gm.rel_anya + AnyasTrust.Some >= AnyasTrust.Close ? 52 : 51);
            gm.Feel(alcohol: 400);
            gm.wine = false;
        }
    }

    /// <summary>Say goodbye.</summary>
    void press014a031() => SayGoodbye(15, 0, Bands.Pick(gm.rel_anya, (AnyasTrust.Close, 55), (AnyasTrust.Much, 54), (0, 53)));

    /// <summary>Ask what she will do when it is over.</summary>
    void press014a032() => SayGoodbye(25, AnyasTrust.Much, Bands.Pick(gm.rel_anya + AnyasTrust.Much, (AnyasTrust.Friendship, 58), (AnyasTrust.Close, 57), (0, 56)));
}
