namespace Brackenloft.Tests.Scenes;

/// <summary>A first month: from the train to the wages of the Silver Palace, on nothing but the 5,000 ₽ one came with.</summary>
public sealed class WaiterLifeTests
{
    const int ShiftPay = 1500;

    readonly Citizen me = new(seed: 2);
    int takings, tips, shifts;
    bool hasWaitedAtBanquet;

    gameMaster State => me.State;

    [Fact]
    public void A_waiter_lives_on_tips_until_the_first_wages()
    {
        me.Do("newgame 00a001 00a002 00a004 inventory phone phone_sp inventory 00a009 00a012").ApplyAtTheSilverPalace();

        while (State.total_salary == 0)
        {
            if (me.IsShiftDue) Work();
            else if (State is { day_off: true, hour: 7 } && !hasWaitedAtBanquet) HelpAtBanquet();
            else if (me.AreWagesDue) FetchWages();
            else me.SleepAtHostel();
        }
        Assert.Equal((0, 0), (State.hospitalization, State.arrests));
        Assert.Equal(tips, State.total_tips);
        // Only full hundreds count, and the month may be reckoned in two parts
        var wages = takings / 100 * 2 + shifts * ShiftPay - State.penalty_total;
        Assert.InRange(State.total_salary, wages - 2, wages);
        Assert.InRange(State.invMoney, 20_000, 80_000);
        me.Diary.Compare("life-of-a-waiter");
    }

    void Work()
    {
        if (me.WorkAtTheBar() is not { } waiter) return;
        me.Note($"{waiter.Tables} tables, {waiter.Tips} ₽ in tips. Cash: {State.invMoney} ₽");
        (takings, tips, shifts) = (takings + waiter.Takings, tips + waiter.Tips, shifts + 1);
    }

    /// <summary>Whatever they ask for, one does what takes no training: lends a hand.</summary>
    void HelpAtBanquet()
    {
        hasWaitedAtBanquet = true;
        me.EatOut(enough: 1300);
        me.GoTo(SceneNumber.Gostinka);
        while (State.hour < 8) me.Do("ans161"); // the job centre is not open yet
        me.GoTo(SceneNumber.Sennaya).Do("008a005 008a016 008a033 008a035 work10");
        while (State.scene == SceneNumber.Sennaya && !me.Sees("008a005")) me.Tell(me.Play.Screen.Choices[^1].Name);
        Assert.True(State.CZsalary > 0);
    }

    void FetchWages()
    {
        me.FetchWages();
        me.Note($"{State.total_salary} ₽ in wages. Cash: {State.invMoney} ₽");
    }
}
