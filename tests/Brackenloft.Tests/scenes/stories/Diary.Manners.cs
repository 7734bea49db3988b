namespace Brackenloft.Tests.Scenes;

public sealed partial class Diary
{
    /// <summary>The owl case under cover, in a fortnight: a staff exam, shifts for Erlan, and a trade to learn in the evenings.</summary>
    public void MindItsManners()
    {
        Briefly(BeginTheCase);
        Do("009a030"); // manners
        Briefly("009a011");
        Ride(4);
        Briefly("ans162");
        Do("008a002 008a026 008a040"); // Barometer
        Briefly("008a003");
        Ride(5);
        Do("008a003 008a008 008a010"); // a card under the pawnbroker's glass
        Briefly("008a021 008a009");
        Ride(7);
        Do("016a004 016a024 016a028 016a030 016a031 016a029 016a026 016a040 016a037"); // a card under a desk
        SitTheExam();
        Do("016a024 016a032");
        Briefly("016a027");
        Ride(6);
        Briefly("009a003");
        Do("009a007 009a032 009a037");
        Briefly("009a011");
        Ride(1);
        GoToErlan();
        while (Sees("owl")) Answer();
        while (!Sees("owl"))
        {
            Briefly(() =>
            {
                Do("Button16");
                GoToErlan(chapters: 8);
                while (Sees("owl") && !HasClosedEarly) Answer();
            });
        }
        while (Sees("owl")) Do("owl"); // he cooks
        Briefly(() =>
        {
            Do("Button16");
            while (Self.skillAlco < 50 || Self.skillCocktails < 50) EndTheDay(chapters: 12); // all that the handbook knows
        });
        ApplyAtTheSilverPalace();
        while (Self.skillAlco <= 50 || Self.skillCocktails <= 50) TendTheBar();
        Briefly("008a006 Button16");
        Ride(6);
        Briefly("009a003");
        Do("009a007 showcard5 showcards ready toEnter toToilet back toDancefloor talkToRuslan tryRuslan back toLounge talkToAnya tryAnya back toToilet throwCards leave");
        Briefly("009a003");
        Do("009a007");
    }

    /// <summary>From Vosstaniya square to the next morning's shift at Burgerholm.</summary>
    void GoToErlan(int chapters = 0)
    {
        Briefly(() =>
        {
            EndTheDay(chapters);
            Eat();
            Until(() => Self.hour >= 8, "00a091");
            Do("00a089");
        });
        Do("owlbk");
    }

    /// <summary>For those whom he trusts Erlan cooks at the next shift.</summary>
    bool HasClosedEarly => Self.owlBK![6] == 0 && Self.owlBK[5] >= 10;

    /// <summary>What Erlan likes in each of three kinds of situations: 1 by the book, 2 the middle way, 3 from the heart. His log tells when one has guessed wrong.</summary>
    readonly int[] liked = [1, 1, 1];

    void Answer()
    {
        var replies = Play.Screen.Choices;
        if (replies.Count < 3 || KindOf(replies[0]) is not var (group, _))
        {
            Press(replies[^1]);
            Write();
            return;
        }
        var opinion = Self.owlBK![5];
        Press(replies.Single(reply => KindOf(reply) == (group, liked[group])));
        Write();
        if (Self.owlBK[5] <= opinion) liked[group] = liked[group] % 3 + 1;
    }

    /// <summary>Replies stand among the captions in threes, nine situations to a level, three of them of a kind.</summary>
    static (int Group, int Reply)? KindOf(Choice reply)
    {
        const int First = 41, PerLevel = 28;
        var line = Array.IndexOf(Content.Texts.Lines("nevsky", "captions", 2), reply.Caption) + 1 - First;
        return line < 0 ? null : (line % PerLevel / 9, line % PerLevel % 3 + 1);
    }

    /// <summary>A telephone call, an interview and three hours of showing what one can do.</summary>
    void ApplyAtTheSilverPalace()
    {
        Until(() => MinuteOfDay > 9 * 60 + 35, "00a091");
        Do("inventory phone phone_sp inventory");
        Briefly("00a089 Button15");
        Do("008a001 008a009 008a010 008a011 008a012 008a015 008a018 008a021 008a022");
    }

    /// <summary>The next shift at the lobby bar.</summary>
    void TendTheBar()
    {
        Briefly(() =>
        {
            Do("008a006 Button16");
            EndTheDay();
            Eat();
            Until(() => Self.hour >= 8, "00a091");
            Do("00a089 Button15 008a001");
            new Waiter(Play).WorkTheShift();
        });
        Do("ans019");
    }

    /// <summary>What Zhanna has said: first one greets, first comes the form, and nobody says "I".</summary>
    void SitTheExam()
    {
        string[] greeting = ["016a041", "016a045", "016a049"], form = ["016a050", "016a054", "016a058"], we = ["016a059", "016a063", "016a067"];
        Choose(string.Join(' ', greeting));
        Choose(string.Join(' ', form));
        Choose(string.Join(' ', we));
    }
}
