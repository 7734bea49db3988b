namespace Brackenloft.Scenes;

// The shift as a whole: its beginning, its end, the pay, and the one that runs by itself.
public sealed partial class LobbyBar
{
    const int ShiftMinutes = 720;
    const string Placement = "Silver_autoshift";

    /// <summary>Start the shift.</summary>
    void press_sp001()
    {
        game.Wizard.silver_design_1();
        gm.barReadiness = Roll(80, 100);
        gm.infoblock = true;
        Spend(3);
        Tell(2);
        Menu(press_sp003, IsEmpty ? press_sp002 : press_sp009);
    }

    /// <summary>After twelve hours the bar closes, whatever the last press has shown.</summary>
    void shiftControl()
    {
        if (gm.worktime < ShiftMinutes) return;
        game.Wizard.silver_design_0();
        Learn(ref gm.skillAlco);
        Learn(ref gm.skillBar);
        Learn(ref gm.skillBarista);
        Learn(ref gm.skillCocktails);
        gm.skillWaiter += Roll(0, 2);
        SumUp();

        void Learn(ref int skill)
        {
            if (skill <= 79) skill += Roll(0, 2);
        }
    }

    void SumUp()
    {
        game.Screen.Text = $"<h>{Caption(132)}</h>";
        AppendSum(133, gm.lobbyMoney);
        AppendSum(134, gm.lobbyTips);
        int[] counts = [gm.tables, gm.guests, gm.drinks, gm.foods];
        for (var i = 0; i < counts.Length; i++) AppendLine(Caption(135 + i), $"{counts[i]}");
        AppendLine(InTurn(texts.Line(131)));
        Menu(press_sp019);
    }

    /// <summary>Hand in the till: the tips are paid out, the takings count for the month's pay.</summary>
    [Button("ans019", 62)]
    void press_sp019()
    {
        gm.invMoney += gm.lobbyTips;
        gm.total_tips += gm.lobbyTips;
        gm.income += gm.lobbyMoney;
        gm.shifts += 1;
        gm.total_shifts += 1;
        gm.progul -= 1;
        gm.total_tables += gm.tables;
        gm.total_guests += gm.guests;
        gm.total_drinks += gm.drinks;
        gm.total_foods += gm.foods;
        EndShift();
        Go(SceneTable.HotelFront);
    }

    /// <summary>Nothing is left of the shift, its takings included.</summary>
    void EndShift()
    {
        gm.infoblock = false;
        gm.worktime = gm.lobbyMoney = gm.lobbyTips = gm.tables = gm.guests = gm.drinks = gm.foods = gm.dinners = gm.activeTable = 0;
        for (var i = 0; i < gm.bar.Length; i++) gm.bar[i] = new BarTable();
    }

    /// <summary>Let the shift run by itself.</summary>
    [Button("ansauto", 63)]
    void press_sp_auto()
    {
        gm.tables = Roll(8, 10) + (gm.nighttime, gm.weekend) switch
        {
            (true, true) => -2,
            (true, false) => -5,
            (false, true) => 2,
            _ => 0,
        };
        for (var table = 0; table < gm.tables; table++)
        {
            var (guests, drinks, dishes) = (Roll(1, 6), Roll(1, 2), Roll(0, 1));
            var bill = (dishes * 600 + drinks * 500) * guests;
            gm.guests += guests;
            gm.drinks += drinks * guests;
            gm.foods += dishes * guests;
            gm.lobbyMoney += bill;
            gm.lobbyTips += bill / Roll(15, 29);
        }
        SumUp();
        gm.parHunger = Math.Max(gm.parHunger - (ShiftMinutes - 1), 1600);
        Spend(ShiftMinutes - 1);
        game.Adverts.Show(Placement);
    }
}
