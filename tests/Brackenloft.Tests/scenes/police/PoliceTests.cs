/*
 * Covers the police cell: the fine on arrival, the dice game against a cellmate and loading a save
 * made inside. Play.At counts as an arrest, whereas Reload only restores one, and the tests use
 * that difference. The dice are checked twice, by planned rounds through the buttons and by many
 * throws on DiceGame alone.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class PoliceTests
{
    [Fact]
    public void Only_an_arrival_in_the_cell_is_fined()
    {
        var play = Play.At(SceneTable.Police);
        Assert.Equal((1, 5000, 14, true), (play.State.arrests, play.State.fines, play.State.hour, play.State.prison));
        Assert.Equal("main_menu", Play.Names(play.Screen.PanelButtons));
        play.Reload();
        Assert.Equal((1, 5000, 14), (play.State.arrests, play.State.fines, play.State.hour));
        play.Press("00a001", "00a002", "00a003");
        Assert.Equal((SceneNumber.Obvodniy, false), (play.State.scene, play.State.prison));
    }

    [Theory]
    [InlineData(6, 6, 1000, 100)]
    [InlineData(1, 1, -1000, 100)]
    [InlineData(3, 4, -1000, 70)]
    public void Three_rounds_of_dice_are_for_a_thousand_and_a_tie_hurts(int first, int second, int won, int health)
    {
        var play = Play.At(SceneTable.Police, gm => gm.kubiki = true).Press("00a001", "00a005", "00a006");
        for (var round = 0; round < 3; round++)
        {
            // My luck, his move "turn over", his luck; then I turn his dice over
            play.Dice.Plan(7 - first, 7 - second, 2, 2, first, second);
            play.Press("00a009", "00a012", "00a013");
        }
        Assert.Equal((5000 + won, health), (play.State.invMoney, play.State.parHealth));
    }

    [Fact]
    public void Dice_stay_dice_whatever_is_done_to_them()
    {
        var game = new DiceGame(TestDice.Fair(7));
        for (var i = 0; i < 20_000; i++)
        {
            // The two remainders run through all nine pairs of throw and meddling.
            var pair = game.Meddle(game.Throw(i % 3), i / 3 % 3);
            Assert.InRange(pair.First, 1, 6);
            Assert.InRange(pair.Second, 1, 6);
        }
    }

    [Theory]
    [InlineData("", "00a001")]
    [InlineData("00a001", "00a002 00a004 00a005")]
    [InlineData("00a001 00a002", "00a003")]
    [InlineData("00a001 00a004", "00a003")]
    public void A_game_loaded_in_the_cell_goes_on_where_it_was(string presses, string choices)
    {
        var play = Play.At(SceneTable.Police).Press(presses.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // The text before loading is read first, as arguments are evaluated from left to right.
        Assert.Equal(play.Text, play.Reload().Text);
        Assert.Equal(choices, play.Choices);
    }
}
