namespace Brackenloft.Scenes;

// The Battery: the fun floor, a café, a self-defence shop, and the shooting gallery.
public sealed partial class Vosstaniya
{
    const int FunFloor = 400, Coffee = 250, CheeseToast = 350, StunGun = 8000, Charges = 1500, ChargesInAGun = 3;

    bool IsMallClosed => gm.hour is > 22 or < 9;

    void HallMenu() => Menu(press092, press093, press094, press095, press096);

    void EnterMall()
    {
        Spend(3);
        if (IsMallClosed) Show(5);
        else
        {
            Place("mall");
            HallMenu();
            Show(3);
        }
        Checks();
    }

    /// <summary>Whether closing time has come, and has put the player out.</summary>
    bool IsPutOut()
    {
        if (!PutOut(IsMallClosed, 13, minutes: 5)) return false;
        Checks();
        return true;
    }

    /// <summary>Spend two hours on the fun floor.</summary>
    [Button(Price = FunFloor)]
    void press092()
    {
        if (TryPay(FunFloor))
        {
            SpendHours(2);
            gm.Feel(mood: 60);
            Return(5 + Roll(1, 5));
        }
        else Show(11);
        Checks();
    }

    /// <summary>Leave the mall.</summary>
    void press096() => Leave(3);

    /// <summary>Back to the hall, out of any shop.</summary>
    void press098()
    {
        if (IsPutOut()) return;
        Spend(3);
        HallMenu();
        Show(3);
        Portrait("empty");
        Checks();
    }

    // ---- The café

    /// <summary>Sit down in the café.</summary>
    void press093()
    {
        if (IsPutOut()) return;
        Spend(5);
        Menu(press099, press100, press098);
        Show(12);
        Portrait("barista");
        Checks();
    }

    /// <summary>Have a coffee.</summary>
    [Button(Price = Coffee)]
    void press099() => Order(Coffee, minutes: 8, served: 23, energy: 38);

    /// <summary>Eat a cheese toast.</summary>
    [Button(Price = CheeseToast)]
    void press100() => Order(CheeseToast, minutes: 15, served: 25, health: 10, hunger: 80, mood: 10, energy: 20);

    /// <param name="served">The text of the order; the next one tells that the money does not reach.</param>
    void Order(int price, int minutes, int served, int health = 0, int hunger = 0, int mood = 0, int energy = 0)
    {
        if (IsPutOut()) return;
        if (TryPay(price))
        {
            Spend(minutes);
            gm.Feel(health, hunger, mood, energy);
            Show(served);
        }
        else Show(served + 1);
        Checks();
    }

    // ---- The self-defence shop

    /// <summary>Look into the self-defence shop.</summary>
    void press095()
    {
        if (IsPutOut()) return;
        Spend(5);
        Menu(gm.shoker ? press097_1 : press097, press095_1, press098);
        Show(15);
        Portrait("weapon_seller_battery");
        Checks();
    }

    /// <summary>Hear what the seller worries about.</summary>
    [Button("00a095_1", 17)]
    void press095_1()
    {
        if (IsPutOut()) return;
        Spend(1);
        Show(15 + Roll(1, 5));
        Checks();
    }

    /// <summary>Buy the stun gun.</summary>
    [Button(Price = StunGun)]
    void press097() => Arm(StunGun, bought: 21, press097);

    /// <summary>Have it loaded again.</summary>
    [Button("00a097_1", 40, Price = Charges)]
    void press097_1() => Arm(Charges, bought: 60, press097_1);

    void Arm(int price, int bought, Action handler)
    {
        if (IsPutOut()) return;
        if (TryPay(price))
        {
            Spend(3);
            gm.shoker = true;
            gm.shoker_charge = ChargesInAGun;
            Remove(handler);
            Show(bought);
        }
        else Show(bought + 1);
        Checks();
    }
}
