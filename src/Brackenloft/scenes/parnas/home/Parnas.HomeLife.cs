namespace Brackenloft.Scenes;

// What happens to somebody at home between two presses, and what it leaves on the meters.
public sealed partial class Parnas
{
    /// <summary>The last line of most handlers in the flat.</summary>
    /// <returns>Whether something has come up: a fall, or somebody at the door.</returns>
    bool HomeChecks() => FallsDown() || deliverycheck();

    /// <summary>The checks of whatever the courier does not interrupt.</summary>
    /// <returns>Whether the player has fallen, which ends it.</returns>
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

    /// <summary>On one's feet again in the room, unless the courier has been waiting for that: he tells the rest.</summary>
    void WakeInRoom(int entry)
    {
        Show(entry);
        var fall = game.Screen.Text;
        game.TellMishap(fall);
        press016a012();
        if (IsOffered(press016a021)) game.Screen.Text = fall;
        Portrait("empty");
    }

    /// <summary>Back to a menu, with what has been done as its text.</summary>
    void ReturnTo(Action menu, int entry)
    {
        menu();
        ShowDone(entry);
    }

    /// <summary>Tells what has been done. Whoever fell down on the way back from it reads that behind it.</summary>
    void ShowDone(int entry)
    {
        if (game.Mishap == "") Show(entry);
        else ShowBefore(entry);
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
