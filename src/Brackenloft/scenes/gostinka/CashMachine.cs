namespace Brackenloft.Scenes;

// The cash machine in the bank's hall. It knows notes of five hundred and no closing time, but the way back to the hall does.
public sealed partial class Gostinka
{
    const int SmallestNote = 500;

    static readonly int[] MachineSums = [SmallestNote, 1_000, 5_000, 50_000];

    /// <summary>Go to the cash machine.</summary>
    [Button("atm", 63)]
    void atm()
    {
        Spend(1);
        if (gm.debitCardRub) Menu(atm_get, atm_put, atm_back);
        Show(gm.debitCardRub ? 91 : 92);
        Checks(Bank);
    }

    /// <summary>Take cash out.</summary>
    [Button("get", 61)]
    void atm_get() => OpenMachine(isPuttingIn: false, 93);

    /// <summary>Put cash in.</summary>
    [Button("put", 62)]
    void atm_put() => OpenMachine(isPuttingIn: true, 94);

    void OpenMachine(bool isPuttingIn, int entry)
    {
        Spend(1);
        MachineMenu(isPuttingIn);
        Show(entry);
        Checks(Bank);
    }

    void MachineMenu(bool isPuttingIn)
    {
        var available = isPuttingIn ? gm.invMoney : gm.cardRub;
        var firstEntry = isPuttingIn ? 100 : 95;
        Menu();
        for (var i = 0; i < MachineSums.Length; i++)
        {
            var (sum, entry) = (MachineSums[i], firstEntry + i);
            if (available >= sum) Offer($"{sum}", 55 + i, () => MoveCash(isPuttingIn, sum, entry));
        }
        if (available >= SmallestNote) Offer("all", isPuttingIn ? 60 : 59, () => MoveCash(isPuttingIn, available - available % SmallestNote, firstEntry + MachineSums.Length));
        Offer(atm_back);
    }

    void MoveCash(bool isPuttingIn, long sum, int entry)
    {
        Spend(3);
        gm.invMoney += isPuttingIn ? -sum : sum;
        gm.cardRub += isPuttingIn ? sum : -sum;
        MachineMenu(isPuttingIn);
        Show(entry);
    }

    /// <summary>Step away from the machine.</summary>
    [Button("back", 64)]
    void atm_back() => LeaveDesk(1, 105);
}
