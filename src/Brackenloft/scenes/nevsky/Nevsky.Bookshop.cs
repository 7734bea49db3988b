namespace Brackenloft.Scenes;

// The Alexandria bookshop: two handbooks, and a wine course for those who come recommended.
public sealed partial class Nevsky
{
    const int BaristaBook = 1200, BarBook = 1300;

    /// <summary>Go into the bookshop.</summary>
    void press019()
    {
        Spend(5);
        Place("alexandria");
        Show(4);
        Menu(press032, press033, press034, press035);
        Portrait("alexander");
        Checks();
    }

    /// <summary>Buy the barista's handbook.</summary>
    [Button(Price = BaristaBook)]
    void press032() => BuyBook(BaristaBook, ref gm.bookBarista, bought: 23);

    /// <summary>Buy the barman's handbook.</summary>
    [Button(Price = BarBook)]
    void press033() => BuyBook(BarBook, ref gm.bookBible, bought: 26);

    /// <param name="bought">The first of three texts: bought, owned already, not enough money.</param>
    void BuyBook(int price, ref bool book, int bought)
    {
        Spend(1);
        if (!CanPay(price)) Show(bought + 2);
        else if (book) Show(bought + 1);
        else
        {
            world.payment(gm, price);
            book = true;
            Spend(5);
            Show(bought);
        }
        Checks();
    }

    /// <summary>Ask about the wine course.</summary>
    void press034()
    {
        Spend(1);
        if (gm.qAlexandriaRecomendation && gm.bookVina) Show(31);
        else
        {
            if (gm.qAlexandriaRecomendation) TakeWineCourse();
            else Show(30);
            ShowStreet();
            StreetMenu(); // a shift is offered again when one next comes out of a door
        }
        Portrait("empty");
        Checks();
    }

    void TakeWineCourse()
    {
        Show(29);
        gm.bookVina = true;
        gm.skillAlco += 20;
        gm.skillBar += 20;
        gm.skillWaiter += 20;
        Spend(60);
    }

    /// <summary>Back out to the prospect.</summary>
    void press035() => Leave(2);
}
