namespace Brackenloft.Scenes;

// The Bonesetter clinic: a free examination, three treatments by the hour, and a first-aid kit for cash.
public sealed partial class Zinger
{
    const int OneHour = 990, TwoHours = 1890, ThreeHours = 2999, FirstAidKit = 5000;

    void ClinicMenu() => Menu(press137, press140, press138);

    /// <summary>Go into the clinic.</summary>
    void press133()
    {
        Spend(10);
        Place("kostolom");
        ClinicMenu();
        Show(2);
        Checks();
    }

    /// <summary>Ask at the desk.</summary>
    void press137()
    {
        Proceed(1, 7, press139);
        Portrait("admin_clinic");
        Checks();
    }

    /// <summary>Be examined, and hear what is recommended.</summary>
    void press139()
    {
        Proceed(15, 8, press141, press142, press143, press139_1);
        Append(Bands.Pick(gm.parHealth, (60, 9), (30, 10), (int.MinValue, 11)));
        Checks();
    }

    /// <summary>Take the treatment of one hour.</summary>
    [Button(Price = OneHour)]
    void press141() => Treat(OneHour, minutes: 60, treated: 16, health: 40, hunger: 60, mood: 30, energy: 120);

    /// <summary>Take the treatment of two hours.</summary>
    [Button(Price = TwoHours)]
    void press142() => Treat(TwoHours, minutes: 120, treated: 18, health: 70, hunger: 120, mood: 40, energy: 120);

    /// <summary>Take the treatment of three hours.</summary>
    [Button(Price = ThreeHours)]
    void press143() => Treat(ThreeHours, minutes: 180, treated: 20, health: 100, hunger: 180, mood: 70, energy: 180);

    /// <summary>It works before its minutes pass, so nobody starves under the bonesetter's hands.</summary>
    void Treat(int price, int minutes, int treated, int health, int hunger, int mood, int energy)
    {
        if (!Deal(TryPay(price), treated)) return;
        gm.Feel(health: health, hunger: hunger, mood: mood, energy: energy);
        Spend(minutes);
        ClinicMenu();
        Portrait("empty");
    }

    /// <summary>Say no, thank you.</summary>
    [Button("ans139_1", 25)]
    void press139_1()
    {
        Spend(1);
        ClinicMenu();
        Show(12);
        Portrait("empty");
        Checks();
    }

    /// <summary>Buy a first-aid kit.</summary>
    [Button(Price = FirstAidKit)]
    void press140()
    {
        Spend(3);
        if (gm.invMoney < FirstAidKit) Show(15);
        else if (gm.medkit) Show(14);
        else
        {
            gm.invMoney -= FirstAidKit;
            gm.medkit = true;
            Show(13);
        }
        Checks();
    }

    /// <summary>Leave the clinic.</summary>
    void press138() => Leave(10);
}
