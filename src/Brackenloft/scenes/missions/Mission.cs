namespace Brackenloft.Scenes;

/// <summary>
/// A mission of the owl case. Everything it holds itself is new with each attempt and never saved: a lost one has not happened.
/// What lasts is written into the state, and reaches a save with the scene that follows.
/// </summary>
public abstract partial class Mission(Game game) : SceneFrame(game, SceneNumber.Mission, "missions")
{
    /// <summary>The mission whose stage has come. Without one the player is where missions begin.</summary>
    public static SceneFrame Next(Game game) => game.State switch
    {
        { qOwl_01: DoorsStage.PalermoRaid } => new Palermo(game),
        { qOwl_01: DoorsStage.LaoAsCustomers or DoorsStage.LaoByFront or DoorsStage.LaoFromBehind } => new Lao(game),
        { qOwl_01: DoorsStage.MallWithZheglov or DoorsStage.MallWithConstables } => new Battery(game),
        { qOwl_01: DoorsStage.HollowRaid } => new Hollow(game),
        { qOwl_02: MannersStage.InvitedToHollow } => new HollowEvening(game),
        _ => new Obvodniy(game),
    };

    public static IEnumerable<SceneFrame> All(Game game) => [new Palermo(game), new Lao(game), new Battery(game), new Hollow(game), new HollowEvening(game)];

    protected override bool IsSavedOnArrival => false;

    protected override StandUp? Fall => null;

    /// <summary>A lost one is over: there is nothing left but to begin it again.</summary>
    public override int? LeaveQuestion => IsOffered(pressRestart) ? null : Message.LeaveMission;

    protected override string NameOf(int button) => $"018a{button:000}";

    /// <summary>Nobody is taken away from a mission. Each tells by itself when it is lost.</summary>
    protected override void life(int minutes) => gm.Feel(energy: -minutes, hunger: -minutes, alcohol: -minutes);

    protected override void Open(bool isArrival)
    {
        if (!gm.shoker) gm.shoker_charge = 0;
        FirstPage();
    }

    public override void LeaveOwlCase()
    {
        BreakOff();
        gm.parHealth = Math.Max(gm.parHealth, 50); // it may have been lost
        Go(SceneTable.Obvodniy);
    }

    // ---- How it ends

    /// <summary>That is told where one has fallen.</summary>
    protected void Lose(int entry)
    {
        Menu(pressRestart);
        ShowHere(entry);
    }

    /// <summary>A new text under the old heading.</summary>
    protected void ShowHere(int entry)
    {
        game.Screen.Text = game.Screen.Text.Split('\n')[0];
        Append(entry);
    }

    /// <summary>Back to before the mission, as it was saved. What has become of the player here must not take that save's place.</summary>
    [Button("ButtonRestart", 96)]
    protected void pressRestart()
    {
        if (!game.Slots.Exists(gm.socket)) game.Tell(Message.NothingToReturnTo);
        else if (game.LoadPlayer(gm.socket)) Go(SceneTable.Obvodniy);
    }

    protected void ReturnGear() => gm.policeFlashball = gm.policeJack = gm.policeSpray = false;

    /// <summary>The way back from a won fight leaves everybody equally tired.</summary>
    protected void ComeBack(int minutes, int stage)
    {
        Spend(minutes);
        gm.qOwl_01 = stage;
        gm.parEnergy = gm.parHunger = 300;
    }

    /// <summary>The enemy's face, with what is left of his health.</summary>
    protected void ShowEnemy(string id, int max, int health)
    {
        Portrait(id);
        game.Wizard.set_enemy();
        game.Wizard.enemy_health(max, health);
    }
}
