namespace Brackenloft.Scenes;

// The cathedral: a candle, a bench, and a priest who trains boys in the cellar.
public sealed partial class Zinger
{
    /// <summary>Father Nikodim is changing a bulb.</summary>
    const string OnTheLadder = "sobor:1";

    /// <summary>Go into the cathedral.</summary>
    void press134()
    {
        Spend(10);
        if (gm.hour is < 6 or > 19) Show(4);
        else
        {
            Place(OnTheLadder);
            Menu(press144, press145, press146, press147);
            Show(3);
        }
        Checks();
    }

    /// <summary>Light a candle, and sometimes stay for the service.</summary>
    void press144()
    {
        var staysForService = Roll(1, 10) > 7;
        Spend(staysForService ? 20 : 3);
        gm.Feel(mood: staysForService ? 5 : 0);
        if (staysForService) Place("sobor");
        Show(staysForService ? 22 : 23);
        Portrait("empty");
        Checks();
    }

    /// <summary>Talk to Father Nikodim, who gives his icon to whoever has found the way to him.</summary>
    void press145()
    {
        Spend(5);
        Place("sobor");
        if (gm.qRedFinish || gm.ikonka && gm.qBroshureNew) Show(27);
        else if (!gm.qRedStart)
        {
            Place(OnTheLadder);
            Show(26);
        }
        else if (!gm.qBroshureNew) Show(24);
        else
        {
            gm.ikonka = true;
            Show(25);
        }
        Portrait("priest");
        Checks();
    }

    /// <summary>Sit on the bench for a while.</summary>
    void press146()
    {
        Spend(5);
        gm.Feel(mood: 1);
        Show(Roll(28, 32));
        Portrait("empty");
        Checks();
    }

    /// <summary>Leave the cathedral.</summary>
    void press147() => Leave(10);
}
