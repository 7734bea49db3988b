namespace Brackenloft.Scenes;

/// <summary>Dvortsovaya square: a museum, two drawbridges, and Malaya Morskaya street round the corner.</summary>
public sealed partial class Dvortsovaya(Game game) : SceneFrame(game, SceneNumber.Dvortsovaya, "dvortsovaya")
{
    protected override StandUp Fall => new("ansstand", 1, Collapse: 2, Blackout: 3);

    protected override string NameOf(int button) => $"ans{button:000}";

    protected override int CaptionOf(int button) => button + 1;

    bool IsRaidAhead => gm.qOwl_01 == DoorsStage.HollowRaid;

    /// <summary>Malaya Morskaya street matters only before the raid on the club there, and when the club has burnt.</summary>
    protected override void FirstPage()
    {
        Place("dvortsovaya", isOutside: true);
        gm.qUltraviolet = false;
        Menu(press001, press002, press003, press004, press005, IsRaidAhead || gm.qOwlDuploBurnt ? press006 : null, press013);
    }

    protected override bool IsOwlCasePage => game.Screen.Place is "malmor" or "malmorBurnt";

    protected override Action[] OwlCaseChoices => [press006];

    /// <summary>Walk to Vasilievsky island.</summary>
    void press001() => Cross(IsVasilievskyBridgeUp, 5, 27, SceneTable.Vasilievsky, up: 4);

    /// <summary>Walk to Gorkovskaya.</summary>
    void press002() => Cross(IsGorkovskayaBridgeUp, 12, 19, SceneTable.Gorkovskaya, up: 5);

    /// <summary>Walk to Zinger's house.</summary>
    void press003() => Walk(15, SceneTable.Zinger);

    /// <summary>Rain or snow is falling, and people look for shelter.</summary>
    bool IsWet => gm.weather is >= 2 and <= 4 || game.Screen is { Rain: > 0 } or { Snow: > 0 };

    /// <summary>Look around.</summary>
    void press004()
    {
        Spend(30);
        gm.Feel(mood: 10);
        Show(IsWet ? 10 : Bands.Pick(gm.hour, (23, 9), (19, 8), (10, 7), (4, 6), (0, 9)));
        Checks();
    }

    /// <summary>Go down to the metro.</summary>
    [Button(Price = Fare)]
    void press013() => EnterMetro(closed: 29, tooPoor: 28, tooDrunk: 27);

    // ---- Malaya Morskaya street

    /// <summary>The Hollow stands here, or what the fire has left of it.</summary>
    string MalayaMorskaya => gm.qOwlDuploBurnt ? "malmorBurnt" : "malmor";

    /// <summary>Turn into Malaya Morskaya street.</summary>
    void press006()
    {
        Spend(7);
        Place(MalayaMorskaya, isOutside: true);
        Menu(IsRaidAhead ? press007 : null, IsRaidAhead ? press008 : null, press012);
        Show(gm.qOwlDuploBurnt ? 30 : 14);
        alcocheck();
        energycheck();
    }

    /// <summary>Step under the lamp of the exchange booth.</summary>
    void press007() => StepUnderLamp(15);

    /// <summary>Step under the lamp of the nail studio.</summary>
    void press008() => StepUnderLamp(16);

    /// <summary>In such light a page may turn out not to be blank.</summary>
    void StepUnderLamp(int entry)
    {
        Place(MalayaMorskaya);
        gm.qUltraviolet = true;
        Show(entry);
    }

    /// <summary>Go back to the square.</summary>
    void press012() => Leave(7, 25);
}
