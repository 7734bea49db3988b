namespace Brackenloft;

// How money changes hands.
public abstract partial class SceneFrame
{
    /// <summary>Takes the price from cash and card, or nothing when they do not cover it.</summary>
    protected bool TryPay(int price)
    {
        if (!CanPay(price)) return false;
        world.payment(gm, price);
        return true;
    }

    /// <summary>Whether cash and card cover a price.</summary>
    protected bool CanPay(int price)
    {
        world.checkmoney(gm);
        return gm.totalMoney >= price;
    }

    protected bool TryPayCash(int price)
    {
        if (gm.invMoney < price) return false;
        gm.invMoney -= price;
        return true;
    }

    // ---- Cash machines

    const int SmallestNote = 500;

    static readonly int[] MachineSums = [SmallestNote, 1_000, 5_000, 50_000];

    /// <summary>The sums that a cash machine moves: four round ones, and everything in full notes.</summary>
    /// <param name="caption">Line of the first round sum.</param>
    /// <param name="entry">Text of the first; those of the others follow, everything last.</param>
    protected void OfferNotes(long available, int caption, int all, int entry, Action<long, int> move)
    {
        for (var i = 0; i < MachineSums.Length; i++)
        {
            var (sum, told) = (MachineSums[i], entry + i);
            if (available >= sum) Offer($"{sum}", caption + i, () => move(sum, told));
        }
        if (available >= SmallestNote) Offer("all", all, () => move(available - available % SmallestNote, entry + MachineSums.Length));
    }

    /// <summary>From the card into the pocket, or back.</summary>
    protected void TakeCash(long sum, int entry)
    {
        Spend(3);
        gm.cardRub -= sum;
        gm.invMoney += sum;
        Show(entry);
    }

    // ---- Shops

    /// <summary>The whole city sells its bottles by day only.</summary>
    protected bool AreDrinksSold => gm.hour is >= 11 and <= 21;

    /// <summary>The button that fills up the bag, where groceries are sold. Whoever eats from the bag before the shelves has more to pay for.</summary>
    protected virtual Choice? FillingUp => null;

    /// <param name="bottle">One of each kind is all that one carries.</param>
    /// <param name="isCarried">The text for whoever still has one.</param>
    protected void BuyBottle(int price, ref bool bottle, int bought, int tooPoor, int isCarried)
    {
        if (!CanPay(price)) Show(tooPoor);
        else if (bottle) Show(isCarried);
        else
        {
            Spend(5);
            world.payment(gm, price);
            bottle = true;
            Show(bought);
        }
    }
}
