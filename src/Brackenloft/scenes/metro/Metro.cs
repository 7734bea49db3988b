namespace Brackenloft.Scenes;

/// <summary>The metro: thirteen stations, no fare below ground, and doors that close at half past midnight.</summary>
public sealed class Metro(Game game) : SceneFrame(game, SceneNumber.Metro, "metro")
{
    const int Collapse = 14, Closed = 15;

    protected override void Compose()
    {
        texts.AddBare(1, 13, 2);
        texts.AddBare(Collapse, Collapse, 1);
        texts.AddBare(Closed, Closed, 15);
    }

    protected override StandUp? Fall => null; // whoever falls asleep here is woken by the attendant

    protected override void FirstPage() => sub_controle();

    MetroStation Here => MetroStation.Find(gm.station);

    void sub_controle()
    {
        Place("metro" + gm.station);
        Menu(pressout);
        for (var station = 1; station <= MetroStation.Count; station++)
        {
            var destination = station;
            if (station == gm.station) continue;
            Offer($"ans{station:000}", station + 1, () => Ride(destination));
        }
        Show(gm.station);
        if (IsClosed) GoUp(texts[Closed]);
    }

    /// <summary>Read on the carried clock: a ride that ends after closing ends in the street.</summary>
    bool IsClosed
    {
        get
        {
            var minuteOfDay = (gm.hour * 60 + gm.minute) % Clock.Day;
            return minuteOfDay is > 30 and < 5 * 60;
        }
    }

    void Ride(int station)
    {
        Spend(Here.MinutesTo(station));
        gm.station = station;
        sub_controle();
        energycheck();
    }

    /// <summary>Take the way up to the street.</summary>
    [Button("ansout", 1)]
    void pressout() => GoUp();

    void GoUp(string why = "") => Walk(Here.ExitMinutes, Here.Street, why);

    /// <summary>Whoever falls asleep on a bench is robbed there, and sent up.</summary>
    protected override void energycheck()
    {
        if (gm.parEnergy >= 1) return;
        gm.parEnergy = 590;
        Rob(gm.invMoney / 10);
        SpendHours(4);
        Menu(pressout);
        Show(Collapse);
        game.TellMishap(game.Screen.Text);
    }
}
