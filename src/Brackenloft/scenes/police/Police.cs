namespace Brackenloft.Scenes;

/// <summary>The police cell: a fine, four hours, and a cell-mate who plays dice with those who bring some.</summary>
public sealed class Police : Custody
{
    const int Fine = 5000, Stake = 1000;

    readonly DiceGame dice;

    public Police(Game game) : base(game, SceneNumber.Police, "police") => dice = new DiceGame(game.Dice);

    protected override string NameOf(int button) => $"00a{button:000}";

    /// <summary>Behind the sixth button the captions are one line ahead.</summary>
    protected override int CaptionOf(int button) => button > 6 ? button + 1 : button;

    protected override Action[] Pages => [Cell, Slept, Waited];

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
        texts.AddBare(12, 20, 32, before: "\n");
        texts.Add(21, slammer, 41);
        texts.AddBare(22, 24, 42, before: "\n");
    }

    protected override void FirstPage()
    {
        Menu(presspol_01);
        Place("cell");
    }

    protected override void Admit()
    {
        SpendHours(4);
        gm.prison = true;
        gm.arrests += 1;
        gm.fines += Fine;
        gm.penalty_total += Fine;
    }

    void CellMenu() => Menu(presspol_02, presspol_04, presspol_05);

    /// <summary>Take a look around.</summary>
    void presspol_01()
    {
        Spend(1);
        TurnTo(Cell);
    }

    void Cell()
    {
        Show(2);
        CellMenu();
    }

    /// <summary>Sleep on the bench.</summary>
    void presspol_02()
    {
        SpendHours(6);
        Spend(1);
        TurnTo(Slept);
    }

    void Slept() => OpenDoor(3);

    /// <summary>Wait, for as long as they like.</summary>
    void presspol_04()
    {
        SpendHours(Roll(0, 8));
        Spend(Roll(0, 59));
        TurnTo(Waited);
    }

    void Waited() => OpenDoor(4);

    void OpenDoor(int entry)
    {
        Show(entry);
        Menu(presspol_03);
    }

    /// <summary>Walk out to the Obvodniy channel.</summary>
    void presspol_03()
    {
        gm.prison = false;
        Walk(27, SceneTable.Obvodniy);
    }

    // ---- Slim

    /// <summary>Talk to the cell-mate.</summary>
    void presspol_05()
    {
        Proceed(10, 5, gm.kubiki ? presspol_06 : null, presspol_06_1);
        Portrait("slim");
    }

    /// <summary>End the conversation.</summary>
    [Button("00a006_1", 7)]
    void presspol_06_1()
    {
        Show(8);
        CellMenu();
        Portrait("empty");
    }

    /// <summary>Play dice.</summary>
    void presspol_06()
    {
        Spend(3);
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

    /// <summary>Throw softly: they land almost level.</summary>
    void presspol_07() => Throw(0);

    /// <summary>Spin them: one high, one lower.</summary>
    void presspol_08() => Throw(1);

    /// <summary>Throw and hope.</summary>
    void presspol_09() => Throw(2);

    void Throw(int style)
    {
        Spend(1);
        dice.Player = dice.Throw(style);
        Show(9 + style);
        Continue(dice.Player.ToString());

        var move = Roll(0, 2);
        dice.Player = dice.Meddle(dice.Player, move);
        AppendResult(12 + move, dice.Player);

        var hisStyle = Roll(0, 2);
        dice.Slim = dice.Throw(hisStyle);
        AppendResult(15 + hisStyle, dice.Slim);
        Menu(presspol_10, presspol_11, presspol_12);
    }

    /// <summary>Knock both his dice down a bit.</summary>
    void presspol_10() => Answer(0);

    /// <summary>Tip one of his down, the other up.</summary>
    void presspol_11() => Answer(1);

    /// <summary>Turn both his dice over.</summary>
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
        Continue(pair.ToString());
    }

    /// <summary>Add up the points.</summary>
    void presspol_13()
    {
        dice.Count();
        var score = $"{Words.Join(Caption(15), $"{dice.PlayerSum}")}\n{Words.Join(Caption(16), $"{dice.SlimSum}")}";
        if (!dice.IsOver)
        {
            Show(21);
            AppendLine(Caption(17), $"{dice.Round} / {DiceGame.Rounds}\n{score}");
            ThrowMenu();
            return;
        }
        game.Screen.Text = score + "\n";
        Append(Settle());
        CellMenu();
        Spend(5);
    }

    /// <summary>A tie ends in a quarrel, which costs the stake and more.</summary>
    int Settle()
    {
        var lead = dice.PlayerSum.CompareTo(dice.SlimSum);
        gm.invMoney += lead > 0 ? Stake : -Stake;
        if (lead == 0) gm.parHealth = Math.Max(gm.parHealth - 30, 10);
        return lead switch { > 0 => 22, < 0 => 23, _ => 24 };
    }
}
