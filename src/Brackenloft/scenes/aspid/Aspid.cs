namespace Brackenloft.Scenes;

/// <summary>The Aspid fight club: a hall that nobody has opened yet. Only a saved game leads here, and the menu leads out.</summary>
public sealed class Aspid(Game game) : SceneFrame(game, SceneNumber.Aspid, "aspid")
{
    protected override StandUp? Fall => null;

    protected override void Compose() => texts.Add(1, texts.Heading(1), 2);

    protected override void FirstPage() => Place("aspid");
}
