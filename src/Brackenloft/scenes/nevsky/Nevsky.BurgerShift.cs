namespace Brackenloft.Scenes;

// Burgerholm from the other side of the counter: shifts of up to three situations a day, judged by a manager
// who never says what he likes. Reply 1 goes by the book, 2 finds a compromise, 3 follows the heart.
public sealed partial class Nevsky
{
    const int SituationsADay = 3, Friendship = 10;

    /// <summary>There from the first shift on: what the manager likes, by situation, and how the job goes.</summary>
    int[] job => gm.owlBK!;
    ref int Level => ref job[4];
    ref int Relation => ref job[5];
    ref int HandledToday => ref job[6];

    /// <summary>Start a shift.</summary>
    [Button("owlbk", 28)]
    void owl01_press()
    {
        Portrait("empty");
        StandInBurgerholm();
        Spend(20);
        var isOpen = gm.hour is >= 8 and <= 17;
        if (gm.qOwl_02 == MannersStage.ShiftsOffered && isOpen) StartJob();
        else if (gm.qOwl_02 == MannersStage.ShiftsWorked && isOpen && HandledToday < SituationsADay) StartShift();
        else
        {
            Show(59);
            ShowStreet();
        }
    }

    void StartJob()
    {
        gm.owlBK = [1, Roll(1, 3), Roll(1, 3), Roll(1, 3), 0, 0, 0];
        gm.qOwl_02 = MannersStage.ShiftsWorked;
        Show(44);
        Menu(owl02_press, owl03_press);
        Rest(80);
        Spend(60);
        Portrait("erlan");
    }

    void StartShift()
    {
        Level = Level >= 3 ? 1 : Level + 1;
        Show(45);
        Continue(45 + Level);
        if (Relation >= Friendship) final_checker();
        else Menu(work);
    }

    // ---- The introduction: three questions, of which only the first one counts

    /// <summary>Why us? Quote the Standard.</summary>
    [Button("owl", 29)]
    void owl02_press() => Greet(relation: -1, entry: 49);

    /// <summary>Why us? Tell the plain truth.</summary>
    [Button("owl", 30)]
    void owl03_press() => Greet(relation: 1, entry: 50);

    void Greet(int relation, int entry)
    {
        Relation += relation;
        Proceed(60, entry, owl04_press, owl05_press, owl06_press);
    }

    /// <summary>What comes first? Run to the fryer.</summary>
    [Button("owl", 31)]
    void owl04_press() => Reply(51, owl07_press, owl08_press, owl09_press);

    /// <summary>What comes first? Hear the guest out.</summary>
    [Button("owl", 32)]
    void owl05_press() => Reply(52, owl07_press, owl08_press, owl09_press);

    /// <summary>What comes first? Pick up the phone.</summary>
    [Button("owl", 33)]
    void owl06_press() => Reply(53, owl07_press, owl08_press, owl09_press);

    /// <summary>Take the badge that says TRAINEE.</summary>
    [Button("owl", 34)]
    void owl07_press() => Reply(54, work);

    /// <summary>Take the badge that says NAME HERE.</summary>
    [Button("owl", 35)]
    void owl08_press() => Reply(55, work);

    /// <summary>Take the blank badge.</summary>
    [Button("owl", 36)]
    void owl09_press() => Reply(56, work);

    void Reply(int entry, params Action[] next) => Proceed(3, entry, next);

    // ---- A situation

    /// <summary>Get to work.</summary>
    [Button("owl", 38)]
    void work()
    {
        Portrait("empty");
        var minutes = Roll(100, 119);
        // Work tires twice: by its minutes, and by being work.
        Rest(-minutes);
        Spend(minutes);
        if (Level == 0) Level = 1;

        int[] replies = [1, 2, 3];
        for (var last = 2; last > 0; last--)
        {
            var other = Roll(0, last);
            (replies[last], replies[other]) = (replies[other], replies[last]);
        }

        var situation = Roll(Level * 9 - 8, Level * 9);
        Show(47 + 13 * situation);
        Menu();
        foreach (var reply in replies) Offer("owl", CaptionOf(situation, reply), () => owlBKanswers(situation, reply));
    }

    /// <summary>One caption line stands free between the levels.</summary>
    static int CaptionOf(int situation, int reply) => 37 + 3 * situation + reply + (situation - 1) / 9;

    void owlBKanswers(int situation, int reply)
    {
        HandledToday += 1;
        var group = (situation - 1) % 9 / 3 + 1;
        var preference = job[group];
        var outcome = 44 + 13 * situation + 4 * reply;
        Show(outcome);
        Append("\n");
        Append(outcome + 4 - preference);
        Relation += Opinion(preference, reply);
        checker();
        mgr_rel(Relation);
    }

    /// <summary>The preferred reply is 4 less the preference; who prefers the compromise resents nothing.</summary>
    static int Opinion(int preference, int reply)
    {
        if (reply == 4 - preference) return 1;
        return preference != 2 && reply == preference ? -1 : 0;
    }

    /// <summary>Ends the shift after three situations, in the evening, or when the strength is gone.</summary>
    void checker()
    {
        gm.parHunger = Math.Max(gm.parHunger, 180);
        var isExhausted = gm.parEnergy <= 179;
        if (isExhausted) HandledToday = SituationsADay;
        if (HandledToday < SituationsADay && gm.hour <= 19)
        {
            Menu(work);
            return;
        }
        Afterwards(() => Show(58));
        EndShift();
    }

    void mgr_rel(int relation)
    {
        Append("\n");
        Append(Bands.Pick(relation, (10, 421), (8, 420), (6, 419), (4, 418), (2, 417), (-1, 416), (-3, 415), (-5, 414), (-7, 413), (-9, 412), (int.MinValue, 411)));
    }

    void EndShift()
    {
        FirstPage();
        game.SaveSoon();
    }

    // ---- The manager closes early and cooks

    void final_checker() => Sit(20, 422, final_1);

    /// <summary>Follow him to the kitchen.</summary>
    [Button("owl", 127)]
    void final_1()
    {
        Portrait("erlan");
        Sit(10, 423, final_2);
    }

    /// <summary>Start on the onions.</summary>
    [Button("owl", 128)]
    void final_2()
    {
        Portrait("empty");
        Sit(108, 424, final_3);
    }

    /// <summary>Ask where he learnt this.</summary>
    [Button("owl", 129)]
    void final_3() => Sit(20, 425, final_4);

    /// <summary>Ask whose cup that is: the fifth owl card.</summary>
    [Button("owl", 130)]
    void final_4()
    {
        Portrait("erlan");
        gm.card05 = true;
        gm.qOwl_02 = MannersStage.ShiftsOver;
        Sit(20, 426, leave_bk);
    }

    void Sit(int minutes, int entry, Action next)
    {
        Rest(minutes);
        Proceed(minutes, entry, next);
    }

    /// <summary>Finish the dishes and leave.</summary>
    [Button("owl", 126)]
    void leave_bk()
    {
        Spend(5);
        Portrait("empty");
        Show(427);
        EndShift();
    }
}
