namespace Brackenloft.Scenes;

// The cash machine in the bank's hall. It knows notes of five hundred and no closing time, but the way back to the hall does.
public sealed partial class Gostinka
{
    /// <summary>Go to the cash machine.</summary>
    [Button("atm", 63)]
    void atm()
    {
        Spend(1);
        if (gm.debitCardRub) Menu(atm_get, atm_put, atm_back);
        Show(gm.debitCardRub ? 91 : 92);
        ChecksOnTurning(Bank);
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
        ChecksOnTurning(Bank);
    }

    void MachineMenu(bool isPuttingIn)
    {
        Menu();
        if (isPuttingIn) OfferNotes(gm.invMoney, 55, all: 60, 100, (sum, entry) => MoveCash(true, -sum, entry));
        else OfferNotes(gm.cardRub, 55, all: 59, 95, (sum, entry) => MoveCash(false, sum, entry));
        Offer(atm_back);
    }

    void MoveCash(bool isPuttingIn, long taken, int entry)
    {
        TakeCash(taken, entry);
        MachineMenu(isPuttingIn);
    }

    /// <summary>Step away from the machine.</summary>
    [Button("back", 64)]
    void atm_back() => LeaveDesk(1, 105);
}
