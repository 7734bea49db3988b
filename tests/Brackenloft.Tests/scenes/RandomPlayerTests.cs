using Brackenloft.Desktop.Art;

namespace Brackenloft.Tests.Scenes;

/// <summary>Somebody who presses whatever there is, and saves and loads in between.</summary>
public sealed class RandomPlayerTests
{
    [Fact]
    public void A_random_player_never_gets_stuck()
    {
        var visited = new HashSet<int>();
        for (var language = 1; language <= 4; language++) Play(seed: language, language, visited);
        Assert.Equal([0, 1, 2, 3, 17, 18, 20], visited.Order());
    }

    static void Play(int seed, int language, HashSet<int> visited)
    {
        const int Presses = 8_000;
        var random = new Random(seed);
        var play = new Play(new Outside { Texts = Content.Texts }, TestDice.Fair(seed)).Press("language" + language, "newgame");
        var trace = new Queue<string>();

        for (var press = 0; press < Presses; press++)
        {
            var choices = play.Screen.Pressable.Where(choice => choice.Name is not ("exit" or "cheats" or "reset")).ToArray();
            var lastWords = $"seed {seed}, press {press} after {string.Join(" ", trace)}";
            Assert.True(choices.Length > 0, "no choice: " + lastWords);
            Assert.True(play.Screen.Title != null || play.Screen.Choices.Count > 0, "an empty street: " + lastWords);
            Assert.All(choices, choice => Assert.False(string.IsNullOrWhiteSpace(choice.Caption), $"{choice.Name} has no caption: {lastWords}"));
            Assert.False(string.IsNullOrWhiteSpace(play.Text), "no text: " + lastWords);

            // Panels and menus are fun, but the city lies in the scene's own choices.
            var inScene = choices.Intersect(play.Screen.Choices).ToArray();
            if (inScene.Length > 0 && random.Next(10) < 8) choices = inScene;
            var chosen = choices[random.Next(choices.Length)];
            trace.Enqueue(chosen.Name);
            if (trace.Count > 12) trace.Dequeue();
            try
            {
                play.Game.Press(chosen);
                play.Game.Step(random.Next(3));
            }
            catch (Exception fault)
            {
                throw new InvalidOperationException("fell over: " + lastWords + " " + chosen.Name, fault);
            }

            var gm = play.State;
            visited.Add(gm.scene);
            Assert.Contains(play.Screen.Place, Backdrops.Keys);
            Assert.True(gm is { minute: >= 0 and < 60, hour: >= 0 and < 24, day: >= 1 and <= 31, month: >= 1 and <= 12, invMoney: >= 0 }, "odd clock or purse: " + lastWords);
            if (press % 500 == 499) SaveAndLoad(play);
            if (press % 1000 == 0) Nudge(gm, press / 1000);
        }
    }

    static void SaveAndLoad(Play play)
    {
        if (play.State.scene == 0) return;
        play.Game.SavePlayer();
        var saved = SaveSchema.Write(play.State);
        var loaded = new gameMaster();
        play.Game.Slots.Read(play.State.socket, loaded);
        Assert.Equal(saved, SaveSchema.Write(loaded));
        play.Game.LoadPlayer(play.State.socket);
        play.Game.Step(0);
    }

    /// <summary>Opens what chance alone would seldom reach.</summary>
    static void Nudge(gameMaster gm, int round)
    {
        gm.invMoney += 20_000;
        gm.kubiki = gm.sobesed = gm.qOwlStart = true;
        if (gm.qOwl_02 == 0) gm.qOwl_02 = round % 2 == 0 ? 150 : 30;
        if (round == 3) gm.skillBar = gm.skillAlco = 80;
        if (round == 5) gm.parMood = 0;
    }
}
