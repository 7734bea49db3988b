/*
 * Covers the two places a player is brought to against his will, the police cell and the hospital,
 * and the dice game played in the cell. Arriving changes the state at once, through fines, lost
 * strength or a later hour, so the tests check that first and press buttons afterwards. DiceGame
 * is also run on its own, without a scene.
 */
using Brackenloft.Scenes.Opening;

namespace Brackenloft.Tests.Scenes;

public sealed class CustodyTests
{
    [Fact]
    public void Only_an_arrival_in_the_cell_is_fined()
    {
        var play = Play.At(SceneTable.Police);
        Assert.Equal((1, 5000, 14, true), (play.State.arrests, play.State.fines, play.State.hour, play.State.prison));
        Assert.Equal("main_menu", Play.Names(play.Screen.PanelButtons));
        // Loading puts the player back in the cell without a new arrival, so arrests, fines and
        // hour must not move a second time.
        play.Game.LoadPlayer(0);
        play.Game.Step(0);
        Assert.Equal((1, 5000, 14), (play.State.arrests, play.State.fines, play.State.hour));
        play.Press("00a001", "00a002", "00a003").CloseDialogs();
        Assert.Equal((1, false), (play.State.scene, play.State.prison));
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
            // The two remainders run through the nine pairings of throw and meddling within nine
            // passes, then repeat them on new dice.
            var pair = game.Meddle(game.Throw(i % 3), i / 3 % 3);
            Assert.InRange(pair.First, 1, 6);
            Assert.InRange(pair.Second, 1, 6);
        }
    }

    [Theory]
    [InlineData(10_000, 9500, true)]
    [InlineData(520, 494, false)]
    [InlineData(19, 19, false)]
    public void The_hospital_takes_a_twentieth(int cash, int left, bool isTreatmentOffered)
    {
        var play = Play.At(SceneTable.Hospital, gm => (gm.invMoney, gm.parStrength, gm.parAgility) = (cash, 15, 9));
        // Arrival has already cost ten strength, 15 down to 5, while an agility of 9 is left
        // alone.
        Assert.Equal((5, 9, 18), (play.State.parStrength, play.State.parAgility, play.State.hour));
        play.Press("hos01", "hos02");
        Assert.Equal(left, play.State.invMoney);
        // Integer division rounds the fee down: 520 pays 26 and keeps 494, and 19 pays 0.
        Assert.EndsWith(cash / 20 + " ₽", play.Text);
        Assert.Equal(isTreatmentOffered, play.Choices.Contains("hos03"));
    }

    [Fact]
    public void A_night_in_the_ward_ends_with_the_doctor()
    {
        var play = Play.At(SceneTable.Hospital, gm => gm.hour = 15);
        // The roll is planned after hos01, so that it is still there for hos05.
        play.Press("hos01").Dice.Plan(10);
        play.Press("hos05");
        Assert.Equal((8, 10, 2, "hos02"), (play.State.hour, play.State.minute, play.State.day, play.Choices));
    }
}
