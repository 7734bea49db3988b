namespace Brackenloft.Scenes;

// The Battery: the fun floor, a café, a self-defence shop, and the shooting gallery.
public sealed partial class Vosstaniya
{
    const int FunFloor = 400, Coffee = 250, CheeseToast = 350, StunGun = 8000, Charges = 1500, ChargesInAGun = 3;

    public static readonly Venue Mall = new(Opens: 9, Closes: 23, Out: 13, Minutes: 5);

    void HallMenu() => Menu(press092, press093, press094, press095, press096);

    void EnterMall()
    {
        Spend(3);
        if (IsOpen(Mall))
        {
            Place("mall");
            HallMenu();
            Show(3);
        }
        else Show(5);
        Checks();
    }

    /// <summary>Leave the mall.</summary>
    void press096() => Leave(3);

    /// <summary>Spend two hours on the fun floor. It lets people finish.</summary>
    [Button(Price = FunFloor)]
    void press092()
    {
        if (TryPay(FunFloor))
        {
            SpendHours(2);
            gm.Feel(mood: 60);
            Return(Roll(6, 10));
        }
        else Show(11);
        Checks();
    }

    /// <summary>Walk into a shop, unless the mall closes first.</summary>
    void Visit(int entry, string portrait, params ReadOnlySpan<Action?> choices)
    {
        if (!PutOut(Mall))
        {
            Proceed(5, entry, choices);
            Portrait(portrait);
        }
        Checks();
    }

    /// <summary>Back to the hall, out of any shop.</summary>
    void press098()
    {
        if (!PutOut(Mall))
        {
            Spend(3);
            HallMenu();
            Show(3);
            Portrait("empty");
        }
        Checks();
    }

    // ---- The café

    /// <summary>Sit down in the café.</summary>
    void press093() => Visit(12, "barista", press099, press100, press098);

    /// <summary>Have a coffee.</summary>
    [Button(Price = Coffee)]
    void press099() => Order(Coffee, minutes: 8, served: 23, energy: 38);

    /// <summary>Eat a cheese toast.</summary>
    [Button(Price = CheeseToast)]
    void press100() => Order(CheeseToast, minutes: 15, served: 25, health: 10, hunger: 80, mood: 10, energy: 20);

    void Order(int price, int minutes, int served, int health = 0, int hunger = 0, int mood = 0, int energy = 0)
    {
        if (!PutOut(Mall) && Deal(TryPay(price), served))
        {
            Spend(minutes);
            gm.Feel(health: health, hunger: hunger, mood: mood, energy: energy);
        }
        Checks();
    }

    // ---- The self-defence shop

    /// <summary>Look into the self-defence shop.</summary>
    void press095() => Visit(15, "weapon_seller_battery", gm.shoker ? press097_1 : press097, press095_1, press098);

    /// <summary>Hear what the seller worries about.</summary>
    [Button("00a095_1", 17)]
    void press095_1()
    {
        if (!PutOut(Mall))
        {
            Spend(1);
            Show(Roll(16, 20));
        }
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
        if (!PutOut(Mall) && Deal(TryPay(price), bought))
        {
            Spend(3);
            gm.shoker = true;
            gm.shoker_charge = ChargesInAGun;
            Remove(handler);
        }
        Checks();
    }
}
