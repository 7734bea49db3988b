namespace Brackenloft.Scenes;

// The game club, open from noon to midnight: a pair of dice for whoever asks, and four people who hide numbers.
public sealed partial class Zinger
{
    /// <summary>Whom one plays the number game with: what he pays and what he takes.</summary>
    /// <param name="LeastPatience">The turn on which he has had enough, at the earliest; one guess fewer is allowed.</param>
    /// <param name="Won">The text of a won game.</param>
    /// <param name="Lost">The text of a lost one.</param>
    sealed record Opponent(int LeastPatience, int MostPatience, int Prize, int Stake, int Won, int Lost);

    static readonly Opponent
        Vasyok = new(19, 24, Prize: 0, Stake: 0, Won: 40, Lost: 41),
        Abdul = new(15, 18, Prize: 500, Stake: 500, Won: 42, Lost: 43),
        Nikki = new(11, 14, Prize: 2000, Stake: 2000, Won: 44, Lost: 45),
        Counter = new(7, 10, Prize: 5000, Stake: 0, Won: 46, Lost: 41);

    void ClubMenu() => Menu(gm.qManiac_01 == PortStage.CounterAtTheTable ? press154 : null, press148, press149);

    /// <summary>Climb up to the game club.</summary>
    void press135()
    {
        Spend(15);
        if (gm.hour < 12) Show(6);
        else
        {
            Place("gameclub");
            ClubMenu();
            Show(5);
        }
        Checks();
    }

    /// <summary>Ask who wants to play.</summary>
    void press148()
    {
        Proceed(7, 33, press150, press151, gm.invMoney >= Abdul.Stake ? press152 : null, gm.invMoney >= Nikki.Stake ? press153 : null);
        Checks();
    }

    /// <summary>Leave the club.</summary>
    void press149() => Leave(15);

    /// <summary>Have a look at the dice, and keep a pair.</summary>
    void press150()
    {
        Spend(1);
        ClubMenu();
        Show(gm.kubiki ? 35 : 34);
        gm.kubiki = true;
        Portrait("empty");
        Checks();
    }

    /// <summary>Play against Vasyok.</summary>
    void press151() => SitDownWith(Vasyok, 36, "vasek");

    /// <summary>Play against Abdul.</summary>
    void press152() => SitDownWith(Abdul, 37, "abdul");

    /// <summary>Play against Nikki.</summary>
    void press153() => SitDownWith(Nikki, 38, "nikki");

    void SitDownWith(Opponent chosen, int entry, string portrait)
    {
        Spend(3);
        Choose(chosen, entry);
        Portrait(portrait);
    }

    /// <summary>Sit down with the man in the raincoat.</summary>
    void press154()
    {
        gm.ans154 += 1;
        Spend(5);
        Choose(Counter, gm.ans154 <= 1 ? 39 : 48);
    }

    void Choose(Opponent chosen, int entry)
    {
        opponent = chosen;
        patience = Roll(chosen.LeastPatience, chosen.MostPatience);
        Menu(presscow13);
        Show(entry);
    }
}
