namespace Brackenloft.Scenes;

// What happens to somebody at home between two presses, and what it leaves on the meters.
public sealed partial class Parnas
{
    /// <summary>The last line of most handlers in the flat.</summary>
    /// <returns>Whether something has come up: a fall, or somebody at the door.</returns>
    bool HomeChecks() => FallsDown() | deliverycheck();

    /// <summary>The checks of one part of a longer evening: whoever falls down has reached its end.</summary>
    /// <returns>Whether the player lies on the floor.</returns>
    bool FallsDown() => energycheck_home() | alcocheck_home();

    /// <summary>At home nobody steals. Whoever is still too tired afterwards faints again.</summary>
    bool energycheck_home()
    {
        var hasFainted = gm.parEnergy < 1;
        if (hasFainted)
        {
            gm.Feel(energy: 240, hunger: 120);
            SpendHours(2);
            WakeInRoom(306);
        }
        game.SaveSoon();
        return hasFainted;
    }

    bool alcocheck_home()
    {
        if (!CollapseAtHome()) return false;
        WakeInRoom(307);
        return true;
    }

    /// <summary>How often the player has fallen down at home in this visit.</summary>
    int falls;

    void WakeInRoom(int entry)
    {
        falls++;
        press016a012();
        Show(entry);
        Portrait("empty");
    }

    /// <summary>Back to a menu, with what has been done as its text. Whoever falls down on the way is told that instead.</summary>
    void ReturnTo(Action menu, int entry)
    {
        var before = falls;
        menu();
        if (falls == before) Show(entry);
    }

    // ---- The meters. They see the latest stretch of time: back at the oven, or with the courier at the door, an hour's work is a matter of minutes.

    /// <summary>The rule for everything that is done in the flat: after dark the lamps burn as long as it takes.</summary>
    void LightsFor(int minutes) => AtNight(3 * minutes);

    /// <summary>Where more burns than the lamps, or fewer of them.</summary>
    void AtNight(int units)
    {
        if (gm.nighttime) gm.pEnergy += units;
    }
}
