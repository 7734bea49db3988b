namespace Brackenloft.Scenes;

// The polyclinic: free treatment that helps half the time, paid treatment that always does, and night work for those who are well.
public sealed partial class Ligovsky
{
    const int Treatment = 1782, NightPay = 961;

    static readonly Venue Clinic = new(Opens: 6, Closes: 21, Out: 60, Minutes: 5);

    /// <summary>Go to the polyclinic.</summary>
    void press108()
    {
        if (IsOpen(Clinic))
        {
            Spend(10);
            Place("poly");
            Menu(gm.hour <= 17 ? press117 : null, press118, press119, press120);
            Show(3);
            Portrait("admin_poly");
        }
        else Show(4);
        Checks();
    }

    /// <summary>Queue for free treatment.</summary>
    void press117()
    {
        if (!PutOut(Clinic))
        {
            var isHelped = Roll(1, 100) >= 50;
            SpendHours(4);
            gm.Feel(health: isHelped ? 80 : 0, mood: gm.parMood > 20 ? -20 : 0);
            Return(isHelped ? 31 : 32);
        }
        Checks();
    }

    /// <summary>Pay for treatment.</summary>
    [Button(Price = Treatment)]
    void press118()
    {
        if (PutOut(Clinic)) return;
        if (TryPay(Treatment))
        {
            Spend(60);
            gm.Feel(health: 100);
            Return(33);
        }
        else
        {
            Show(34);
            Portrait("empty");
        }
    }

    /// <summary>Ask for work, which begins at five in the afternoon and ends in the morning.</summary>
    void press119()
    {
        if (!PutOut(Clinic))
        {
            if (gm.hour >= 17)
            {
                WorkTheNight();
                return;
            }
            Show(36);
            Portrait("empty");
        }
        Checks();
    }

    void WorkTheNight()
    {
        SpendHours(12);
        gm.invMoney += NightPay;
        var work = gm.ans119 == 0 ? 35 : 72;
        Return(work);
        gm.ans119 += 1;
        Checks();
        // Whoever can't take it any more reads of the work and its pay before that, wherever they wake.
        if (IsOnTheFloor) ShowBefore(work);
        if (game.IsMoving) game.TellMishap(game.Screen.Text);
    }

    /// <summary>Leave the polyclinic.</summary>
    void press120() => Leave(5, 37);
}
