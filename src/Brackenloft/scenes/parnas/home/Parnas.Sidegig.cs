/*
 * Runs odd jobs taken at the home computer. The state is in gm: three offer slots and one order
 * with its progress, quality, reward and time left, where flOrder 0 means there is none. An
 * accepted offer is worked on an hour at a time until progress reaches 100, then handed in;
 * cancelling it or missing the deadline ends it too. Each ending goes through CloseJob, which
 * clears the order and moves the rating that later rewards are reckoned from. Handlers spend the
 * time before they check for mishaps and the deadline, and call ComputeFor last.
 */
namespace Brackenloft.Scenes;

// Sidegig, the exchange for odd jobs: three offers, one order at a time, and a rating that follows everybody.
public sealed partial class Parnas
{
    const int NewOffersAfter = 720, ForBreakingAPromise = -10;

    /// <summary>What many small parts may lack of a whole.</summary>
    const double Crumb = 1e-6;

    void AppendRating() => AppendRow(182, $"<b>{gm.flRate}%</b>");

    /// <summary>Open the exchange.</summary>
    void press016a099()
    {
        if (!TryConnect()) return;
        Spend(1);
        if (gm.flOrder == 0)
        {
            Show(156);
            AppendRating();
            Menu(press016a100, comp_functions);
        }
        else
        {
            ShowOrder();
            if (gm.flProgress < 100) OrderMenu();
            else Menu(press016a111, comp_functions);
        }
        // Losing an order replaces the menu and the text, so the deadline is looked at only if
        // HomeChecks has brought nothing up.
        if (!HomeChecks()) flCheck();
        ComputeFor(1);
    }

    void OrderMenu() => Menu(press016a104, press016a106, comp_functions);

    void ShowOrder()
    {
        Show(189);
        AppendLine(order_text(gm.flOrder));
        AppendRating();
        var left = Math.Max(gm.flTime, 0);
        // Days, hours and minutes: 1505 minutes left read 01:01:05. A missed deadline, -1, is
        // shown as zeros.
        AppendRow(190, $"{left / Clock.Day:00}:{left % Clock.Day / 60:00}:{left % 60:00}");
        AppendRow(191, $"{Numbers.Plain(gm.flProgress, gm.language)}%");
        AppendRow(192, $"{gm.flQuality}%");
        AppendMoney(193, gm.flReward);
    }

    string order_text(int order) => order switch
    {
        0 => texts[188],
        OddJob.Delivered => texts[187],
        _ => new OddJob(order) is { IsReal: true } job ? texts[157 + job.Index] : "",
    };

    // ---- Offers

    /// <summary>Look at the offers. There are new ones twice a day.</summary>
    void press016a100()
    {
        Proceed(10, 183);
        AppendRating();
        // All three slots are redrawn together, delivered ones included, and the twelve hours
        // count from the visit that drew them.
        if (gm.counter - gm.flNewOrdersTime >= NewOffersAfter)
        {
            (gm.fl_1, gm.fl_2, gm.fl_3) = (DrawOffer(), DrawOffer(), DrawOffer());
            gm.flNewOrdersTime = gm.counter;
        }
        ReadOnlySpan<int> offers = [gm.fl_1, gm.fl_2, gm.fl_3];
        for (var i = 0; i < offers.Length; i++)
        {
            AppendRow(184 + i, order_text(offers[i]));
            if (new OddJob(offers[i]) is { IsReal: true } job) Continue($"({TermsOf(job)})");
        }
        Offer(gm.fl_1 > 10 ? press016a101 : null, gm.fl_2 > 10 ? press016a102 : null, gm.fl_3 > 10 ? press016a103 : null, comp_functions);
        if (!HomeChecks()) flCheck();
        ComputeFor(1);
    }

    /// <summary>How long it may take, and what it brings somebody with this rating.</summary>
    string TermsOf(OddJob job)
    {
        var hours = game.Texts("status", "text").Line(72);
        return Words.List([Words.Join($"{job.TimeAllowed / 60}", hours), Money(job.RewardAt(gm.flRate))], gm.language);
    }

    /// <summary>
    /// Two digits from 1 to 5, so 11 to 55: rolls of 3 and 4 make 34. The slots are drawn
    /// independently and may hold the same number.
    /// </summary>
    int DrawOffer() => 10 * Roll(1, 5) + Roll(1, 5);

    /// <summary>Take the first offer.</summary>
    void press016a101() => Accept(gm.fl_1);

    /// <summary>Take the second offer.</summary>
    void press016a102() => Accept(gm.fl_2);

    /// <summary>Take the third offer.</summary>
    void press016a103() => Accept(gm.fl_3);

    /// <summary>
    /// The reward is fixed at the rating of this moment. The deadline is set after the ten minutes
    /// are spent, so it starts at its full length.
    /// </summary>
    void Accept(int order)
    {
        Spend(10);
        var job = new OddJob(order);
        (gm.flOrder, gm.flQuality, gm.flProgress) = (order, 100, 0);
        (gm.flReward, gm.flTime) = (job.RewardAt(gm.flRate), job.TimeAllowed);
        ShowOrder();
        OrderMenu();
        HomeChecks();
        ComputeFor(10);
    }

    // ---- Work

    /// <summary>Get down to work.</summary>
    void press016a104()
    {
        Spend(1);
        Menu(press016a107, press016a108, press016a109, comp_functions);
        if (!HomeChecks()) flCheck();
        ComputeFor(1);
    }

    /// <summary>Work carefully for an hour.</summary>
    void press016a107() => Work(.75, quality: 1, 195);

    /// <summary>Work for an hour.</summary>
    void press016a108() => Work(1, quality: 0, 196);

    /// <summary>Work fast for an hour.</summary>
    void press016a109() => Work(1.5, quality: -1, 197);

    void Work(double pace, int quality, int entry)
    {
        if (IsWokenByHunger(115)) return;
        Spend(60);
        gm.flProgress += new OddJob(gm.flOrder).PaceOf(gm) * pace;
        // An order starts at 100, so careful work only wins back what fast work has cost.
        if (quality != 0) gm.flQuality = Math.Clamp(gm.flQuality + quality * Roll(5, 10), 0, 100);
        // Low mood takes a thousandth of the whole progress, not of this hour's: 0.05 at 50.
        if (gm.parMood <= 30) gm.flProgress -= gm.flProgress / 1000;
        // Fractions may add up to a hair under 100. Progress is then set to exactly 100, because
        // the exchange offers the handing in only from there.
        var isDone = gm.flProgress > 100 - Crumb;
        if (isDone)
        {
            gm.flProgress = 100;
            Menu(press016a111, comp_functions);
        }
        ShowOrder();
        Append(entry);
        if (isDone) Append(198);
        // An order finished in this very hour is not taken away here, even if the time ran out.
        if (!HomeChecks() && !isDone) flCheck();
        ComputeFor(60);
    }

    // ---- How it ends

    /// <summary>Whoever has missed the deadline has lost the order.</summary>
    void flCheck()
    {
        // Without an order flTime is 0, so this does nothing then.
        if (gm.flTime == -1) LoseOrder(203);
    }

    /// <summary>Cancel the order.</summary>
    void press016a106()
    {
        Spend(5);
        LoseOrder(194);
        HomeChecks();
        ComputeFor(5);
    }

    void LoseOrder(int entry)
    {
        comp_functions();
        Show(entry);
        CloseJob(ForBreakingAPromise);
    }

    void CloseJob(int rating)
    {
        (gm.flOrder, gm.flProgress, gm.flTime, gm.flReward, gm.flQuality) = (0, 0, 0, 0, 0);
        gm.flRate = Math.Clamp(gm.flRate + rating, 0, 100);
    }

    /// <summary>Hand in the order.</summary>
    void press016a111()
    {
        Spend(10);
        // Must come before CloseJob, which zeroes flOrder. Of two equal offers only the first is
        // marked, and the other can still be taken.
        if (gm.fl_1 == gm.flOrder) gm.fl_1 = OddJob.Delivered;
        else if (gm.fl_2 == gm.flOrder) gm.fl_2 = OddJob.Delivered;
        else if (gm.fl_3 == gm.flOrder) gm.fl_3 = OddJob.Delivered;

        // Both are read before CloseJob clears them.
        var (quality, pay) = (gm.flQuality, OddJob.PayFor(gm.flQuality, gm.flReward));
        if (gm.debitCardRub) gm.cardRub += pay;
        CloseJob(OddJob.RatingFor(quality));
        comp_functions();
        Show(201);
        AppendRating();
        AppendRow(192, $"{quality}%");
        AppendMoney(193, pay);
        if (!gm.debitCardRub) Append(202);
        HomeChecks();
        ComputeFor(10);
    }
}
