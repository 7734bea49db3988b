namespace Brackenloft.Tests.Scenes;

/// <summary>Runs the Dolphin as a player does, by pressing buttons: builds, hires, looks after himself and pays the owner.</summary>
/// <param name="watched">Who presses the buttons, if somebody keeps a diary.</param>
public sealed class HotelManager(Play play, Action<string>? watched = null)
{
    void Press(string button)
    {
        if (watched == null) play.Press(button);
        else watched(button);
    }

    gameMaster gm => play.State;

    /// <summary>From the door to the desk, whatever one answers.</summary>
    public HotelManager TakeTheJob()
    {
        while (!gm.dolphinwork) Press("start");
        return this;
    }

    readonly string wayToOffice = play.Game.Texts("dolphin", "captions").Line(224);

    public bool IsDismissed => play.Choices == "Leave";

    /// <summary>Up from the floor, out of the venues and back to the first page of the office.</summary>
    void ReturnToDesk()
    {
        string[] ways = ["stand", "com_1", "lobby", "Back"];
        while (!IsDismissed && !(play.Has("hour") && play.Has("Building")))
        {
            if (play.Screen.Dialogs.Count > 0) play.WatchAdvert();
            else if (Array.Find(ways, play.Has) is { } way) Press(way);
            else play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption == wayToOffice));
        }
    }

    /// <summary>Follows a way from the desk as far as it is open.</summary>
    /// <returns>Whether it was open to its end.</returns>
    public bool Do(params string[] way)
    {
        ReturnToDesk();
        foreach (var button in way)
        {
            if (!play.Has(button)) return false;
            Press(button);
            if (play.Screen.Dialogs.Count > 0) play.WatchAdvert();
        }
        return true;
    }

    /// <summary>An hour at the desk, or whatever is needed more.</summary>
    public void WorkAnHour()
    {
        // The café costs nothing, but is shut at night
        if (gm.parHunger < 1_000 && gm.hour is >= 7 and < 22) Do("Leave", "cafe", "lunch", "lunch");
        if (gm.parHunger < 500) Do("Personal", "food", "lunch");
        if (gm.parEnergy < 300) Do("Personal", "sleep", "sleep240");
        Do("hour");
    }

    public void WorkDays(int days)
    {
        for (var until = gm.counter + days * Clock.Day; gm.counter < until && !IsDismissed && gm.scene == SceneNumber.Dolphin;) WorkAnHour();
    }

    public void PayTheOwner()
    {
        Do("Special", "special_vovan", "pay_vovan");
        Do("Special", "special_zp", "zp");
    }
}
