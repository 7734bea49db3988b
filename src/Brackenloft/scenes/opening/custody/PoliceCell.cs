/*
 * Books a fine and four hours on arrival, then lets the prisoner sleep, wait or turn to Slim.
 * Sleeping and waiting both lead to the one handler that lowers the prison flag and walks out to
 * Obvodniy. A dice game runs in a loop of Throw, Answer and presspol_13 until the rounds are over,
 * then Settle moves the stake and the cell menu returns. The two pairs, the sums and the round
 * live in the shared DiceGame, which has to be started before the first throw.
 */
namespace Brackenloft.Scenes.Opening;

/// <summary>The police cell: a fine, four hours, and a cell-mate who plays dice with those who bring some.</summary>
public sealed class PoliceCell : Custody
{
    const int Fine = 5000, Stake = 1000;

    /// <summary>
    /// One game object serves the whole scene, so presspol_06 calls Start before each new game.
    /// </summary>
    readonly DiceGame dice;

    public PoliceCell(Game game) : base(game, SceneNumber.Police, "police") => dice = new DiceGame(game.Dice);

    /// <summary>
    /// Picture and caption for each handler; a handler missing here makes ButtonOf throw. Captions
    /// run one ahead from presspol_07 on, because presspol_06_1 takes number 7.
    /// </summary>
    static readonly Dictionary<string, (string, int)> Buttons = new()
    {
        [nameof(presspol_01)] = ("00a001", 1),
        [nameof(presspol_02)] = ("00a002", 2),
        [nameof(presspol_03)] = ("00a003", 3),
        [nameof(presspol_04)] = ("00a004", 4),
        [nameof(presspol_05)] = ("00a005", 5),
        [nameof(presspol_06)] = ("00a006", 6),
        [nameof(presspol_06_1)] = ("00a006_1", 7),
        [nameof(presspol_07)] = ("00a007", 8),
        [nameof(presspol_08)] = ("00a008", 9),
        [nameof(presspol_09)] = ("00a009", 10),
        [nameof(presspol_10)] = ("00a010", 11),
        [nameof(presspol_11)] = ("00a011", 12),
        [nameof(presspol_12)] = ("00a012", 13),
        [nameof(presspol_13)] = ("00a013", 14),
    };

    protected override (string Name, int Caption) ButtonOf(string handler) => Buttons[handler];

    protected override void Compose()
    {
        var slammer = texts.Heading(45);
        texts.Add(1, slammer, 1);
        texts.AddSpan(2, slammer, 2, 5);
        texts.Add(3, slammer, 6);
        texts.AddSpan(4, slammer, 7, 13);
        texts.AddSpan(5, slammer, 14, 17);
        texts.AddSpan(6, slammer, 18, 20);
        texts.AddSpan(7, slammer, 21, 23);
        texts.AddSpan(8, slammer, 24, 28);
        texts.AddEach(9, 11, slammer, 29);
        // Entries 12 to 20 are three groups of three: Slim's meddling, his throw, the player's
        // meddling. Throw and Answer add a style or move from 0 to 2 to the first of a group, so
        // the order must stay. They carry no heading because they are appended below a text
        // already on screen.
        texts.AddBare(12, 20, 32, before: "\n");
        texts.Add(21, slammer, 41);
        texts.AddBare(22, 24, 42, before: "\n");
    }

    protected override void Open(bool isArrival)
    {
        Menu(presspol_01);
        Place("cell");
        // Opening the scene without arriving sets up the menu and picture again but books no
        // second arrest or fine.
        if (!isArrival) return;

        SpendHours(4);
        gm.prison = true;
        gm.arrests += 1;
        // The fine is only added to the two totals; no cash is taken here.
        gm.fines += Fine;
        gm.penalty_total += Fine;
    }

    void CellMenu() => Menu(presspol_02, presspol_04, presspol_05);

    void presspol_01()
    {
        Spend(1);
        Show(2);
        CellMenu();
    }

    /// <summary>Sleep.</summary>
    void presspol_02()
    {
        Spend(361);
        Show(3);
        Menu(presspol_03);
    }

    /// <summary>Wait, for as long as they like.</summary>
    void presspol_04()
    {
        // Hours and minutes are rolled apart: 3 and 20 make 200 minutes.
        Spend(60 * Roll(0, 8) + Roll(0, 59));
        Show(4);
        Menu(presspol_03);
    }

    void presspol_03()
    {
        gm.prison = false;
        Walk(27, SceneTable.Obvodniy);
    }

    // ---- Slim

    void presspol_05()
    {
        Spend(10);
        Show(5);
        Menu(gm.kubiki ? presspol_06 : null, presspol_06_1);
        Portrait("slim");
    }

    void presspol_06_1()
    {
        Show(8);
        CellMenu();
        Portrait("empty");
    }

    void presspol_06()
    {
        Spend(3);
        // The stake is checked before the game because Settle takes it only at the end. Whoever
        // has too little gets a menu without Slim.
        if (gm.invMoney < Stake)
        {
            Show(6);
            Menu(presspol_02, presspol_04);
            Portrait("empty");
            return;
        }
        Show(7);
        dice.Start();
        ThrowMenu();
    }

    // ---- The game: throw, have one's dice meddled with, meddle with his

    void ThrowMenu() => Menu(presspol_07, presspol_08, presspol_09);

    void presspol_07() => Throw(0);
    void presspol_08() => Throw(1);
    void presspol_09() => Throw(2);

    void Throw(int style)
    {
        Spend(1);
        // The player's throw is put on screen before Slim meddles with it, so both states can be
        // read. Style 1 with move 2 shows entry 10, then appends 14.
        dice.Player = dice.Throw(style);
        Show(9 + style);
        Append(dice.Player.ToString());

        var move = Roll(0, 2);
        dice.Player = dice.Meddle(dice.Player, move);
        AppendResult(12 + move, dice.Player);

        var hisStyle = Roll(0, 2);
        dice.Slim = dice.Throw(hisStyle);
        AppendResult(15 + hisStyle, dice.Slim);
        Menu(presspol_10, presspol_11, presspol_12);
    }

    void presspol_10() => Answer(0);
    void presspol_11() => Answer(1);
    void presspol_12() => Answer(2);

    void Answer(int move)
    {
        dice.Slim = dice.Meddle(dice.Slim, move);
        AppendResult(18 + move, dice.Slim);
        Menu(presspol_13);
    }

    void AppendResult(int entry, DicePair pair)
    {
        Append(entry);
        Append(pair.ToString());
    }

    void presspol_13()
    {
        // Count comes before the sums, the round and IsOver are read, since the text and the
        // branch below depend on them.
        dice.Count();
        var score = $"{Caption(15)}{dice.PlayerSum}\n{Caption(16)}{dice.SlimSum}";
        if (!dice.IsOver)
        {
            Show(21);
            Append($"\n{Caption(17)}{dice.Round} / {DiceGame.Rounds}\n{score}");
            ThrowMenu();
            return;
        }
        game.Screen.Text = score + "\n";
        // Settle moves the money as well as choosing the entry, so it may run only once a game.
        Append(Settle());
        CellMenu();
        Spend(5);
    }

    /// <summary>A tie ends in a quarrel, which costs the stake and more.</summary>
    int Settle()
    {
        var lead = dice.PlayerSum.CompareTo(dice.SlimSum);
        gm.invMoney += lead > 0 ? Stake : -Stake;
        // Health drops by 30 but stops at 10: 100 becomes 70, 35 becomes 10.
        if (lead == 0) gm.parHealth = Math.Max(gm.parHealth - 30, 10);
        return lead switch { > 0 => 22, < 0 => 23, _ => 24 };
    }
}
