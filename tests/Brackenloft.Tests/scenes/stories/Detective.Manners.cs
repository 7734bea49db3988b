namespace Brackenloft.Tests.Scenes;

public sealed partial class Detective
{
    /// <summary>The owl case under cover, in three weeks: a staff exam, shifts for Erlan on days off, and a trade to learn.</summary>
    public void MindItsManners()
    {
        Briefly(BeginTheCase);
        Tell("009a030").Do("009a011"); // manners
        GoTo(SceneNumber.HotelFront).Tell("008a002 008a026 008a040"); // Barometer
        GoTo(SceneNumber.Sennaya).Tell("008a003 008a008 008a010").Do("008a021 008a009"); // a card under the pawnbroker's glass
        GoTo(SceneNumber.Baltiyskaya).Tell("016a004 016a024 016a028 016a030 016a031 016a029 016a026 016a040 016a037"); // a card under a desk
        SitTheExam();
        Tell("016a024 016a032").Do("016a027");
        GoToThePolice().Tell("009a007 009a032 009a037").Do("009a011");
        while (!State.card05) WorkForErlan();
        while (State.skillAlco <= 50 || State.skillCocktails <= 50) LiveOn();
        WaitForDayOff();
        GoToThePolice().Until(() => State.hour >= 19, "009a010").Tell("009a007 showcard5 showcards ready toEnter toToilet back toDancefloor talkToRuslan tryRuslan back toLounge talkToAnya tryAnya back toToilet throwCards leave");
        GoToThePolice().Tell("009a007");
    }

    /// <summary>The next free day at Burgerholm. The first is told in full, and the last, when he cooks for those whom he trusts.</summary>
    void WorkForErlan()
    {
        WaitForDayOff();
        GoTo(SceneNumber.Vosstaniya).Until(() => State.hour >= 8, "00a091").GoTo(SceneNumber.Nevsky);
        var isOrdinary = State.owlBK is { } job && job[5] < 10;
        if (isOrdinary) Briefly(Work);
        else Work();

        void Work()
        {
            Tell("owlbk");
            while (Sees("owl")) Answer();
        }
    }

    /// <summary>What Erlan likes in each of three kinds of situations: 1 by the book, 2 the middle way, 3 from the heart. His log tells when one has guessed wrong.</summary>
    readonly int[] liked = [1, 1, 1];

    void Answer()
    {
        var replies = Play.Screen.Choices;
        if (replies.Count < 3 || KindOf(replies[0]) is not var (group, _))
        {
            Tell(replies[^1]);
            return;
        }
        var opinion = State.owlBK![5];
        Tell(replies.Single(reply => KindOf(reply) == (group, liked[group])));
        if (State.owlBK[5] <= opinion) liked[group] = liked[group] % 3 + 1;
    }

    /// <summary>Replies stand among the captions in threes, nine situations to a level, three of them of a kind.</summary>
    static (int Group, int Reply)? KindOf(Choice reply)
    {
        const int First = 41, PerLevel = 28;
        var line = Array.IndexOf(Content.Texts.Lines("nevsky", "captions", 2), reply.Caption) + 1 - First;
        return line < 0 ? null : (line % PerLevel / 9, line % PerLevel % 3 + 1);
    }

    /// <summary>What Zhanna has said: first one greets, first comes the form, and nobody says "I".</summary>
    void SitTheExam() =>
        Tell(Offered("016a041 016a045 016a049")).Tell(Offered("016a050 016a054 016a058")).Tell(Offered("016a059 016a063 016a067"));
}
