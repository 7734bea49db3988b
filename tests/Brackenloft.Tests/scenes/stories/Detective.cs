namespace Brackenloft.Tests.Scenes;

/// <summary>A newcomer who takes a job behind a bar, and the owl case on days off. What both ways through it have in common.</summary>
public sealed partial class Detective(int seed) : Citizen(seed)
{
    int MinuteOfDay => State.hour * 60 + State.minute;

    /// <summary>From Ivanych's rumour to the choice that Zheglov offers.</summary>
    void BeginTheCase()
    {
        Tell("newgame 00a001 00a002 00a004 00a005 00a006 inventory phone phone_sp inventory 00a009 00a012").ApplyAtTheSilverPalace();
        Tell("008a002 008a024 008a030 008a032*3 008a035 008a031 008a023").Do("008a025"); // three rumours, and a letter under an ashtray
        GoTo(SceneNumber.Nevsky).Do("Button18").Tell("Button37 Button31").Do("Button30"); // Yuri
        GoTo(SceneNumber.Hostel).Tell("002a001");
        while (State.total_shifts < 2 || State.hour < 18) LiveOn();

        GoToTheBurrow(() => Tell("109 121")); // a blank brochure
        Tell("123 inventory brochure useBrochure").Do("inventory 110_1"); // the letter about Madame R., and lamps to read the brochure by
        WaitForDayOff();

        GoTo(SceneNumber.Zinger).Tell("ans134 ans145").Until(() => MinuteOfDay > 8 * 60 + 28, "ans146").Do("ans147"); // Father Nikodim
        GoTo(SceneNumber.Krestovsky);
        while (!Sees("015a007")) PassTheGate();
        Tell("015a007 015a009 015a010 015a011 015a012 015a015 015a028 015a017 015a016 015a031 015a013 015a019");
        OpenSafe();
        Tell("015a026 015a033 015a035 015a040 015a041 015a049 015a043 015a052 015a045 015a046");
        GoToThePolice().Tell("009a007 009a018 009a019 009a021 009a022 009a023 009a024 009a026 009a027 009a028");
    }

    /// <summary>Lives on until there is a free morning with so much in the pocket.</summary>
    void WaitForDayOff(int savings = 0, bool isWeekday = false)
    {
        while (State is not { day_off: true, hour: >= 7 and <= 9, parEnergy: > 1300 } || State.invMoney < savings || isWeekday && State.weekend) LiveOn();
        EatOut(enough: 1300);
        Note($"a day off after {State.total_shifts} shifts. Cash: {State.invMoney} ₽");
    }

    /// <summary>A shift at the bar, the wages, or to bed with a book about it.</summary>
    void LiveOn()
    {
        if (IsShiftDue) WorkAtTheBar();
        else if (AreWagesDue) FetchWages();
        else SleepAtHostel(chapters: State.skillAlco < 50 || State.skillCocktails < 50 ? 4 : 0);
    }

    Citizen GoToThePolice() => GoTo(SceneNumber.Obvodniy).Do("009a003");

    /// <summary>Looks round Vosstaniya square until the nightclub on the next street opens.</summary>
    /// <param name="onTheWay">What there is to do in front of it.</param>
    void GoToTheBurrow(Action? onTheWay = null)
    {
        EatOut();
        GoTo(SceneNumber.Vosstaniya).Until(() => MinuteOfDay > 19 * 60 + 50, "00a091").GoTo(SceneNumber.Ligovsky);
        onTheWay?.Invoke();
        Do("110");
    }

    /// <summary>One guard opens to a document, one to a joke, one to confidence.</summary>
    void PassTheGate()
    {
        if (!Sees("015a004")) Tell("015a002");
        Tell(Play.Screen.Portrait!.Id switch { "sec_1" => "015a004", "sec_2" => "015a005", _ => "015a006" });
    }

    /// <summary>Eight figures are found by trying. Those that are right light up, and after a wrong one it begins again.</summary>
    void OpenSafe() => Briefly(() =>
    {
        var (code, guess) = (new List<int>(), 1);
        while (!Sees("015a026"))
        {
            var entered = Lit();
            var isKnown = entered < code.Count;
            Do($"015a{20 + (isKnown ? code[entered] : guess):000}");
            if (isKnown) continue;
            var isRight = Lit() > entered;
            if (isRight) code.Add(guess);
            guess = isRight ? 1 : guess + 1;
        }

        int Lit() => Play.Text.Split("<good>").Length - 1;
    });

    /// <summary>Zheglov has a canteen, a sofa, and files to sort until eleven.</summary>
    void WaitForNight()
    {
        while (!Sees("009a041")) Do(State.parHunger < 1000 ? "009a043" : State.parEnergy < 1500 ? "009a042" : "009a044");
    }

    /// <summary>With bullets, the stun gun and fists; and whoever isn't here yet is waited for in hiding.</summary>
    void FightTheGang()
    {
        while (!Sees("018a075"))
        {
            Until(() => Blow() != null, "018a068");
            Tell(Blow()!);
        }

        string? Blow() => "018a050 018a057 018a058 018a059 018a060 018a051 018a054 018a052 018a053 018a039 018a040 018a041 018a042 018a043 018a075".Split(' ').FirstOrDefault(Sees);
    }

    /// <summary>Waits by the northern stairs of the first floor, which everybody takes some time, and points out who fits the description.</summary>
    void FindMisha()
    {
        int[] looks = [325, 335, 341, 342, 355]; // as Zheglov has described him
        var misha = string.Concat(looks.Select(Play.Game.Texts("missions", "captions").Line));
        Briefly(() => Do("018a083 018a084 018a083 018a084 018a080 018a084 018a080 018a084 018a080 018a084 018a080 018a084 018a082 018a084 018a082 018a084"));
        Briefly(() =>
        {
            while (!Play.Text.Contains(misha)) Do(Offered("018a086 018a094")); // the second when Zheglov has rung
        });
        Tell("018a088");
        Tell(Play.Screen.Choices.Single(choice => choice.Caption == misha));
    }

    /// <summary>A single valve turns when every valve in its row and its column has been turned.</summary>
    void TurnValves() => Briefly(() =>
    {
        while (Play.Screen.Board is { } board)
        {
            var (column, row) = Math.DivRem(board.Fields.Index().First(field => !field.Item!.IsOpen!.Value).Index, board.Rows);
            for (var field = 0; field < board.Fields.Count; field++)
            {
                if ((field / board.Rows == column || field % board.Rows == row) && Play.Screen.Board is { } now) Tell(now.Fields[field]!);
            }
        }
    });

    /// <summary>Three dials, each turned one figure at a time.</summary>
    void TurnDials(string code) => Briefly(() =>
    {
        for (var dial = 0; dial < code.Length; dial++)
        {
            while (Sees("locker1") && Play.Text[dial - code.Length + Play.Text.Length] != code[dial]) Do($"locker{dial + 1}");
        }
    });
}
