namespace Brackenloft.Scenes;

// The bills of the flat: one statement and one way to settle, whether a letter, a terminal or the computer shows them.
public sealed partial class Parnas
{
    /// <summary>Every row of the bill, under whatever text announces it.</summary>
    void AppendStatement()
    {
        AppendRow(47, gm.language is 3 or 4 ? $"{gm.year}年{gm.monthtex}" : $"{gm.monthtex} {gm.year}");
        AppendRow(48, $"{gm.pBills}");
        ReadOnlySpan<int> debts = [
            gm.pColdWaterDebt, gm.pHotWaterDebt, gm.pCloakaDebt, gm.pEnergyDebt, gm.pHeatDebt,
            gm.pInternetDebt, gm.pComDebt, gm.pPropertyDebt, gm.pKapDebt, gm.pTotalDebt,
        ];
        for (var i = 0; i < debts.Length; i++) AppendMoney(49 + i, debts[i]);
    }

    /// <summary>Pays all that is owed, or nothing. A bill that comes while one is paying belongs to the sum.</summary>
    /// <param name="purse">Only this one pays.</param>
    bool TryPayBills(ref long purse, Func<long> due)
    {
        if (purse < due()) return false;
        Spend(10);
        if (purse < due()) return false;
        purse -= due();
        Flat.SettleBills(gm);
        return true;
    }

    // ---- The letterbox

    /// <summary>Look into the letterbox. A courier waits on the fourteenth floor, where he can't interrupt.</summary>
    void press016a017()
    {
        Spend(7);
        if (gm.pMail > 0)
        {
            Show(46);
            AppendStatement();
            gm.pMail = 0;
        }
        else Show(45);
        Menu(gm.pInternet == 0 ? press016a185 : null);
        OfferWayUp();
        Offer(press016a016);
        FallsDown();
    }

    /// <summary>Order the internet.</summary>
    [Button("016a185", 179)]
    void press016a185()
    {
        Proceed(7, 308);
        gm.pInternet = 1;
        StairwellMenu();
        FallsDown();
    }

    // ---- The terminal in the shop

    /// <summary>What it takes for its trouble: ten roubles on every full hundred.</summary>
    int TerminalFee => gm.pTotalDebt / 100 * 10;

    /// <summary>Go to the bill terminal.</summary>
    [Button("terminal", 188)]
    void shop_terminal()
    {
        Proceed(5, 325);
        if (OwnsFlat)
        {
            AppendStatement();
            AppendMoney(326, TerminalFee);
        }
        TerminalMenu();
    }

    void TerminalMenu()
    {
        Menu();
        if (OwnsFlat && gm.pTotalDebt > 0) Offer(105, shop_terminal_payCom, gm.pTotalDebt + TerminalFee);
        Offer(shop_back);
    }

    /// <summary>Pay everything at the terminal, which takes cash only.</summary>
    void shop_terminal_payCom()
    {
        Show(TryPayBills(ref gm.invMoney, () => gm.pTotalDebt + TerminalFee) ? 328 : 327);
        TerminalMenu();
    }
}
