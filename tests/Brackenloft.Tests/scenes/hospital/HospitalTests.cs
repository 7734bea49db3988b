/*
 * Plays the hospital scene through the Play harness: a test writes a state, enters the scene,
 * presses choices by name and compares state, text and choices. Entering already changes the
 * state, so the first test checks the arrival before it presses anything. Where a roll matters, it
 * is planned ahead of the press that uses it.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class HospitalTests
{
    /// <summary>
    /// The charge is cash / 20 in whole numbers: 520 gives 26 and leaves 494, while 19 gives 0 and
    /// leaves the purse as it was.
    /// </summary>
    [Theory]
    [InlineData(10_000, 9500, true)]
    [InlineData(520, 494, false)]
    [InlineData(19, 19, false)]
    public void The_hospital_takes_a_twentieth(int cash, int left, bool isTreatmentOffered)
    {
        var play = Play.At(SceneTable.Hospital, gm => (gm.invMoney, gm.parStrength, gm.parAgility) = (cash, 15, 9));
        Assert.Equal((5, 9, 18), (play.State.parStrength, play.State.parAgility, play.State.hour));
        play.Press("hos01", "hos02");
        Assert.Equal(left, play.State.invMoney);
        Assert.EndsWith(cash / 20 + " ₽", play.Text);
        Assert.Equal(isTreatmentOffered, play.Choices.Contains("hos03"));
    }

    [Fact]
    public void A_night_in_the_ward_ends_with_the_doctor()
    {
        var play = Play.At(SceneTable.Hospital, gm => gm.hour = 15);
        play.Press("hos01").Dice.Plan(10);
        play.Press("hos05");
        Assert.Equal((8, 10, 2, "hos02"), (play.State.hour, play.State.minute, play.State.day, play.Choices));
    }

    [Theory]
    [InlineData(4, "hos01")]
    [InlineData(4, "hos01 hos02")]
    [InlineData(4, "hos01 hos02 hos03")]
    [InlineData(4, "hos01 hos02 hos04")]
    [InlineData(11, "hos01")] // it gets dark while the eyes open
    [InlineData(22, "hos01")] // and here it gets light
    [InlineData(12, "hos01 hos05")]
    public void A_load_neither_takes_nor_gives_anything_a_second_time(int hour, string presses)
    {
        var play = Play.At(SceneTable.Hospital, gm => (gm.parHealth, gm.hour, gm.minute) = (20, hour, 57)).Press(presses.Split(' '));
        // Taken before the reloads and compared as a written save, so a charge or a minute applied
        // again by loading would show even if the choices stayed the same.
        var (choices, before) = (play.Choices, SaveSchema.Write(play.State));
        play.Reload().Reload();
        Assert.Equal(choices, play.Choices);
        Assert.Equal(before, SaveSchema.Write(play.State));
    }
}
