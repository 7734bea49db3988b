/*
 * Follows one Citizen through a quiet stretch of bar work until the savings suffice, and then
 * through buying, furnishing, letting and selling a flat. LiveOn takes one step of everyday life,
 * a shift, errands or a night's sleep, and the test calls it until its goal is reached. The phases
 * hand over a place as well as money: Furnish leaves the citizen at home for LetTheFlat, which
 * ends inside the agency, where SellTheFlat begins.
 */
namespace Brackenloft.Tests.Scenes;

/// <summary>A flat of one's own, paid for behind a bar: bought, furnished, lived in, let and sold.</summary>
public sealed class OwnerLifeTests
{
    const int Price = 2_100_000, ForFurniture = 60_000, Rent = 15_000, WorthAVisit = 60_000;

    readonly Citizen me = new(seed: 5);

    gameMaster State => me.State;

    /// <summary>
    /// Cash, card and deposit together; the goal is 2,100,000 + 60,000 = 2,160,000.
    /// </summary>
    long Savings => me.Money + State.bankVklad;

    [Fact]
    public void Work_behind_a_bar_buys_a_flat()
    {
        // While quiet, Citizen does not remember buttons as known, so what was done in these
        // months is still told as new afterwards.
        me.IsQuiet = true;
        me.Do("newgame 00a001 00a002 00a004 inventory phone phone_sp inventory 00a009 00a012").ApplyAtTheSilverPalace();
        while (Savings < Price + ForFurniture || !IsFreeMorning) LiveOn();
        // It takes a good year and a half
        Assert.InRange(State.counter / Clock.Day, 400, 800);

        me.IsQuiet = false;
        BuyTheFlat();
        string[] wishes = ["016a134 016a147", "016a133 016a138", "016a134 016a154"];
        foreach (var wish in wishes) Furnish(wish);
        Assert.Equal((1, 1, 1), (State.pRoomBedLevel, State.pKitchenFridgeLevel, State.pRoomCompLevel));

        LetTheFlat();
        SellTheFlat();
        me.Diary.Compare("life-of-an-owner");
    }

    // ---- Everyday life, told in a line a month

    /// <summary>When there is time for offices.</summary>
    bool IsFreeMorning => State is { day_off: true, weekend: false, hour: 7 };

    void LiveOn()
    {
        // Taken before the step, so that a step which crosses into a new month writes one line.
        var month = State.month;
        if (me.IsShiftDue) me.WorkAtTheBar();
        else if (IsFreeMorning && HasErrands) RunErrands();
        else if (State.kvartiraVaska > 0) me.SleepOnTheIsland();
        else me.SleepAtHostel();
        // Goes to the diary directly, because me.Note would stay silent while IsQuiet is set.
        if (State.month != month) me.Diary.Note($"{me.Play.Screen.Status.Date}: {Savings} ₽ saved, {State.total_shifts} shifts worked");
    }

    /// <summary>
    /// Renews when under nine days are left, but not with 25,000 or less in hand.
    /// </summary>
    bool NeedsRoof => State.kvartiraVaska < 9 * Clock.Day && State.invMoney > 25_000 && State.kvartiraParnas != FlatState.Owned;

    bool HasErrands => State.salary > 0 || State.invMoney > WorthAVisit || NeedsRoof;

    /// <summary>Wages, the bank, and the rent, in the order in which they open.</summary>
    void RunErrands()
    {
        if (State.salary > 0)
        {
            // Going in and out passes the time until nine. The conditions further down are read
            // only when their turn comes, so they see the cash as the earlier errands left it.
            me.GoTo(SceneNumber.HotelFront);
            while (State.hour < 9) me.Do("008a001 008a007");
            me.Do("008a001 008a038 008a007");
        }
        if (State.invMoney > WorthAVisit)
        {
            EnterBank();
            // The first deposit has buttons of its own; later ones are repeated until at most
            // 60,000 is left in hand.
            if (State.bankVklad == 0) me.Do("ans179 ans195");
            else
            {
                me.Do("ans181");
                while (State.invMoney > WorthAVisit) me.Do("ans202");
                me.Do("ans205");
            }
            me.Do("ans183");
        }
        // Asked again after the bank, since a deposit may have brought the cash down to 25,000 or
        // less.
        if (!NeedsRoof) return;
        EnterAgency();
        PayRent();
        me.Do("008a015");
    }

    /// <summary>
    /// Has to be called inside the agency: a running lease is prolonged, an expired one is taken
    /// anew.
    /// </summary>
    void PayRent()
    {
        if (State.kvartiraVaska > 0) me.Do("008a031");
        else me.Do("008a011 008a022");
    }

    void EnterBank()
    {
        me.GoTo(SceneNumber.Gostinka);
        while (State.hour < 10) me.Do("ans161");
        me.Do("ans160");
    }

    void EnterAgency()
    {
        me.GoTo(SceneNumber.Gostinka);
        while (State.hour < 9) me.Do("ans161");
        me.GoTo(SceneNumber.Sennaya).Do("008a004");
    }

    // ---- The flat

    void BuyTheFlat()
    {
        EnterBank();
        me.Do("ans180 ans199 ans204 ans183");
        // Read after the bank and before the walk, so the way to the agency may cost nothing if
        // exactly Price is to be missing.
        var cash = State.invMoney;
        EnterAgency();
        me.Do("008a012 008a023 008a015");
        Assert.Equal((FlatState.Owned, cash - Price), (State.kvartiraParnas, State.invMoney));
    }

    /// <summary>Orders something by day, and is at home when it comes.</summary>
    void Furnish(string wish)
    {
        GoHome();
        while (State.hour is < 9 or > 20) Nap();
        me.Do("016a132").Do(wish);
        // Stays above zero until the order has been received.
        while (State.pSvalkaSum > 0)
        {
            if (me.Sees("016a174")) me.Do("016a174 016a177");
            else Nap();
        }
    }

    void GoHome()
    {
        if (State.scene != SceneNumber.Parnas) me.GoTo(SceneNumber.Parnas).Do("016a002 016a006 food max exit 016a005 016a011");
    }

    /// <summary>From the hall and back, or as far as one gets before the courier rings.</summary>
    void Nap()
    {
        // Until there is a kitchen, one eats out of the bag
        if (State.parHunger < 600) me.Do("inventory paketProduktov usePaketProduktov usePaketProduktov inventory");
        // Needs the place where 016a011 leads, which is also where GoHome ends. The steps after it
        // are looked for first, as the courier may cut the round short.
        me.Do("016a012");
        if (me.Sees("016a021")) me.Do("016a021 016a072");
        if (me.Sees("016a074")) me.Do("016a074");
        if (me.Sees("016a011")) me.Do("016a011");
    }

    void LetTheFlat()
    {
        while (State.hour is < 9 or > 15) Nap();
        me.Do("016a010 016a016 016a009");
        EnterAgency();
        me.Do("008a014 008a025");
        PayRent();
        me.Do("008a015");
        me.IsQuiet = true;
        // Both must hold to stop: 31 days gone, and a morning on which the agency can be visited.
        for (var until = State.counter + 31 * Clock.Day; State.counter < until || !IsFreeMorning;)
        {
            LiveOn();
            Assert.True(State.silverWork);
        }
        EnterAgency();
        me.IsQuiet = false;
        var cash = State.invMoney;
        me.Do("008a032 008a078");
        Assert.Equal((cash + Rent, FlatState.Owned), (State.invMoney, State.kvartiraParnas));
    }

    void SellTheFlat()
    {
        // Works only inside the agency, where LetTheFlat has stopped.
        me.Do("008a013");
        var (cash, offer) = (State.invMoney, Flat.parnasCost(State));
        me.Do("008a024");
        Assert.Equal(FlatState.NotOwned, State.kvartiraParnas);
        Assert.InRange(State.invMoney - cash, offer - 10, offer); // it grows older while the papers are signed
        // Four fifths of 2,100,000 is 1,680,000, so the offer must lie between 1,660,000 and
        // 1,700,000.
        Assert.InRange(offer, Price * 8 / 10 - 20_000, Price * 8 / 10 + 20_000);
    }
}
