/*
 * Keeps four budgets, each with a figure for next month and a ledger of spending, beside the
 * figures for bellboys and concierges, and passes them to a SlotWalk in one fixed order.
 */
namespace Brackenloft.Hotels;

/// <summary>Advertising, three budgets that nobody can raise yet, bellboys and concierges.</summary>
public sealed class Misc
{
    public int budgetAds, budgetLoyalty, budgetTransfer, budgetConcierge;
    public int budgetAdsNextmonth, budgetLoyaltyNextmonth, budgetTransferNextmonth, budgetConciergeNextmonth;
    public readonly Ledger spentAds = new(), spentLoyalty = new(), spentTransfer = new(), spentConcierge = new();

    public int quality;
    public int bellboys, concierges, bellLvl, concLvl, bellMtv, concMtv;

    /// <summary>
    /// The same four Ledger objects as the fields above, not copies, so an amount added through
    /// either shows in both.
    /// </summary>
    public Ledger[] Costs { get; }

    public Misc() => Costs = [spentAds, spentLoyalty, spentTransfer, spentConcierge];

    /// <summary>
    /// Fields go by reference, so the walk can overwrite them; moving a call changes the place of
    /// those after it.
    /// </summary>
    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref budgetAds).Past(spentAds);
        walk.Int(ref budgetLoyalty).Past(spentLoyalty);
        walk.Int(ref budgetTransfer).Past(spentTransfer);
        walk.Int(ref budgetConcierge).Past(spentConcierge);
        walk.Running(Costs);
        walk.Int(ref budgetAdsNextmonth).Int(ref budgetLoyaltyNextmonth);
        walk.Int(ref budgetTransferNextmonth).Int(ref budgetConciergeNextmonth);
        walk.Int(ref quality).Int(ref bellboys).Int(ref concierges);
        walk.Int(ref bellLvl).Int(ref concLvl).Int(ref bellMtv).Int(ref concMtv);
    }
}
