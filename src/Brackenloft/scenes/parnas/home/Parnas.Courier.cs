namespace Brackenloft.Scenes;

// How furniture comes into the flat: ordered by day, brought the next, paid at the door, put together by somebody.
public sealed partial class Parnas
{
    /// <summary>For a courier who came in vain.</summary>
    const int UselessTrip = 1500;

    /// <summary>A value of <see cref="gameMaster.pSvalkaTime"/>: the thing is paid for and stands in its box.</summary>
    const int InItsBox = int.MinValue;

    bool IsOrderOpen => gm.pSvalkaSum > 0;

    bool TakesOrders => gm.hour is >= 9 and <= 20;

    Piece? Ordered => Array.Find(Everything, piece => piece.Key == gm.pSvalkaOrder);

    int Tip => gm.pSvalkaSum / 20;

    void Order(Piece piece)
    {
        Spend(3);
        press016a011();
        if (IsOrderOpen) ShowDone(256);
        else if (!TakesOrders) ShowDone(257);
        else
        {
            var (hour, minutes) = (Roll(10, 20), Roll(0, 59));
            gm.pSvalkaTime = Clock.Day + (hour - gm.hour) * 60 + minutes;
            gm.pSvalkaSum = piece.Price;
            gm.pSvalkaOrder = piece.Key;
            ShowDone(piece.Entry);
        }
        HomeChecks();
        LightsFor(multiplier);
    }

    /// <summary>Once the thing is due, the courier waits for the first sign of life in the flat.</summary>
    /// <returns>Whether he is at the door.</returns>
    bool deliverycheck()
    {
        if (!IsOrderOpen || gm.pSvalkaTime > 0) return false;
        StandInHall();
        if (gm.pSvalkaTime == InItsBox)
        {
            ShowAtDoor(365);
            OfferAssembly();
            return true;
        }
        Spend(3);
        ShowAtDoor(258);
        if (gm.pSvalkaDolg > 0) AppendMoney(299, gm.pSvalkaDolg);
        // He may come more than once before he is paid: the bill is the price and what is owed, however often he says so.
        if (Ordered is { } piece) gm.pSvalkaSum = piece.Price + gm.pSvalkaDolg;
        AppendMoney(300, gm.pSvalkaSum);
        Menu(press016a174, press016a175, press016a176);
        LightsFor(3);
        return true;
    }

    /// <summary>He rings after all that has happened: whoever has just come to reads that first.</summary>
    void ShowAtDoor(int entry)
    {
        Show(entry);
        game.Screen.Text = TextTable.Begin(game.Screen.Text, game.Mishap);
    }

    /// <summary>Pay in cash, with what is kept at home if the pocket is not enough.</summary>
    void press016a174()
    {
        Spend(2);
        var source = PayAtTheDoor(gm.pSvalkaSum);
        if (source != NoSource) TakeTheBox();
        Show(294 + source);
        LightsFor(2);
    }

    /// <summary>Pay by card.</summary>
    void press016a175()
    {
        Spend(2);
        var isPaid = gm.cardRub >= gm.pSvalkaSum;
        if (isPaid)
        {
            gm.cardRub -= gm.pSvalkaSum;
            TakeTheBox();
        }
        Show(isPaid ? 297 : 298);
        LightsFor(2);
    }

    const int Pocket = 0, PocketAndSafe = 1, NoSource = 2;

    /// <returns>Where the cash has come from.</returns>
    int PayAtTheDoor(int sum)
    {
        if (TryPayCash(sum)) return Pocket;
        if (gm.invMoney + Stored[Roubles] < sum) return NoSource;
        Stored[Roubles] += gm.invMoney - sum;
        gm.invMoney = 0;
        return PocketAndSafe;
    }

    void TakeTheBox()
    {
        gm.pSvalkaDolg = 0;
        gm.pSvalkaTime = InItsBox;
        OfferAssembly();
    }

    void OfferAssembly()
    {
        Menu();
        Offer(177, press016a177, Tip);
        Offer(press016a178);
    }

    /// <summary>Send the courier away with the box.</summary>
    void press016a176()
    {
        Spend(5);
        gm.pSvalkaDolg += UselessTrip;
        CloseOrder();
        ReturnTo(press016a011, 301);
        LightsFor(multiplier);
    }

    // ---- Out of the box

    /// <summary>Tip the courier to put it together. A flat in which things are put up properly is worth more.</summary>
    void press016a177()
    {
        var source = PayAtTheDoor(Tip);
        if (source == NoSource)
        {
            press016a178();
            Show(304);
            return;
        }
        // Only a tip out of the pocket is waited for.
        if (source == Pocket)
        {
            Spend(30);
            LightsFor(30);
        }
        gm.pApartmentCost += gm.pSvalkaSum / 3;
        Install(302 + source);
    }

    /// <summary>Put it together oneself.</summary>
    void press016a178()
    {
        Spend(180);
        LightsFor(180);
        Install(305);
    }

    void Install(int entry)
    {
        if (Ordered is { } piece) piece.LevelOf(gm) = piece.Grade;
        gm.pSvalkaDolg = 0;
        CloseOrder();
        StandInHall();
        HallMenu();
        Show(entry);
    }

    void CloseOrder()
    {
        gm.pSvalkaOrder = "";
        gm.pSvalkaSum = gm.pSvalkaTime = 0;
    }
}
