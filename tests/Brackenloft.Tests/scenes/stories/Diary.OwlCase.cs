namespace Brackenloft.Tests.Scenes;

// The owl case: its common beginning, and what takes patience in it.
public sealed partial class Diary
{
    /// <summary>From Ivanych's rumour to the choice that Zheglov offers.</summary>
    void BeginTheCase()
    {
        Do("newgame 00a001 00a002 00a004 00a005 00a006 00a009 00a012 008a002 008a024 008a030 008a032 008a032 008a032 008a035 008a031 008a023 008a025"); // three rumours, and a letter under an ashtray
        Do("008a006 Button18 Button37 Button31"); // Yuri
        Briefly("Button30 Button16 00a087");
        Do("002a001 002a003 002a004 002a007 002a011");
        Watch(12);
        Do("002a020 002a024*13");
        Briefly("002a023 002a022 002a008");
        WaitForTheBurrow();
        Do("109 121"); // a blank brochure
        Briefly("110");
        Do("123 inventory brochure useBrochure inventory"); // the letter about Madame R., and lamps to read the brochure by
        Briefly("110_1 111");
        EndTheDay();

        Ride(3);
        Do("ans134 ans145"); // Father Nikodim
        Until(() => MinuteOfDay > 8 * 60 + 28, "ans146");
        Briefly("ans147");
        Ride(12);
        while (!Sees("015a007")) PassTheGate();
        Do("015a007 015a009 015a010 015a011 015a012 015a015 015a028 015a017 015a016 015a031 015a013 015a019");
        OpenSafe();
        Do("015a026 015a033 015a035 015a040 015a041 015a049 015a043 015a052 015a045 015a046");
        Ride(6);
        Do("009a003 009a007 009a018 009a019 009a021 009a022 009a023 009a024 009a026 009a027 009a028");
    }

    /// <summary>Looks round Vosstaniya square until the nightclub on the next street opens.</summary>
    void WaitForTheBurrow()
    {
        Until(() => MinuteOfDay > 19 * 60 + 50, "00a091");
        Briefly("00a086");
    }

    /// <summary>One guard opens to a document, one to a joke, one to confidence.</summary>
    void PassTheGate()
    {
        if (!Sees("015a004")) Do("015a002");
        Do(Play.Screen.Portrait!.Id switch { "sec_1" => "015a004", "sec_2" => "015a005", _ => "015a006" });
    }

    /// <summary>Eight figures are found by trying. Those that are right light up, and after a wrong one it begins again.</summary>
    void OpenSafe() => Briefly(() =>
    {
        var (code, guess) = (new List<int>(), 1);
        while (!Sees("015a026"))
        {
            var entered = Lit();
            var isKnown = entered < code.Count;
            Press($"015a{20 + (isKnown ? code[entered] : guess):000}");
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
        while (!Sees("009a041")) Do(Self.parHunger < 1000 ? "009a043" : Self.parEnergy < 1500 ? "009a042" : "009a044");
    }

    /// <summary>With bullets, the stun gun and fists; and whoever isn't here yet is waited for in hiding.</summary>
    void FightTheGang()
    {
        while (!Sees("018a075"))
        {
            Until(() => Blow() != null, "018a068");
            Do(Blow()!);
        }

        string? Blow() => "018a050 018a057 018a058 018a059 018a060 018a051 018a054 018a039 018a040 018a041 018a042 018a043 018a075".Split(' ').FirstOrDefault(Sees);
    }

    /// <summary>Waits by the northern stairs of the first floor, which everybody takes some time, and points out who fits the description.</summary>
    void FindMisha()
    {
        const string Misha = "Short, sandy-haired man in a grey coat, with a travel chess set";
        Briefly("018a083 018a084 018a083 018a084 018a080 018a084 018a080 018a084 018a080 018a084 018a080 018a084 018a082 018a084 018a082 018a084");
        Briefly(() =>
        {
            while (!Play.Text.Contains(Misha)) Choose("018a086 018a094"); // the second when Zheglov has rung
        });
        Do("018a088");
        Press(Play.Screen.Choices.Single(choice => choice.Caption == Misha));
        Write();
    }

    /// <summary>A single valve turns when every valve in its row and its column has been turned.</summary>
    void TurnValves() => Briefly(() =>
    {
        while (Play.Screen.Board is { } board)
        {
            var (column, row) = Math.DivRem(board.Fields.Index().First(field => !field.Item!.IsOpen!.Value).Index, board.Rows);
            for (var field = 0; field < board.Fields.Count; field++)
            {
                if ((field / board.Rows == column || field % board.Rows == row) && Play.Screen.Board is { } now) Press(now.Fields[field]!);
            }
        }
    });

    /// <summary>Three dials, each turned one figure at a time.</summary>
    void TurnDials(string code) => Briefly(() =>
    {
        for (var dial = 0; dial < code.Length; dial++)
        {
            while (Sees("locker1") && Play.Text[dial - code.Length + Play.Text.Length] != code[dial]) Press($"locker{dial + 1}");
        }
    });
}
