/*
 * Checks the rules that hold around a mission: nothing is saved inside it, a loss leads back to
 * the save made before it, and giving up the case leads out of it. Begin makes a save in the
 * street and then arrives at the mission, and LoseAtThePalermo goes on from there to a defeat. The
 * saves are the entries of Outside.Files, which the tests copy, damage or remove and compare
 * afterwards. The order matters: what is set after the last save is not in it.
 */
namespace Brackenloft.Tests.Scenes;

/// <summary>What holds for every mission, and what a lost one may not take along.</summary>
public sealed class MissionTests
{
    /// <summary>
    /// Each entry makes a separate run of the test that takes its data from here.
    /// </summary>
    public static TheoryData<int> Stages => [
        DoorsStage.PalermoRaid, DoorsStage.LaoAsCustomers, DoorsStage.LaoByFront, DoorsStage.LaoFromBehind, DoorsStage.MallWithZheglov, DoorsStage.HollowRaid];

    /// <summary>Saved by the channel, and on the way.</summary>
    static Play Begin(int stage, Action<gameMaster>? setUp = null)
    {
        var play = Play.At(SceneTable.Obvodniy, gm =>
        {
            (gm.qOwl_01, gm.shoker, gm.shoker_charge) = (stage, true, 2);
            setUp?.Invoke(gm);
        });
        return play.Arrive(SceneTable.Mission);
    }

    static Play LoseAtThePalermo()
    {
        var play = Begin(DoorsStage.PalermoRaid).Press("018a001", "018a005", "018a006", "018a015");
        // Health is put to 0 by hand; the next press is what makes the game notice the defeat.
        play.State.parHealth = 0;
        return play.Press("018a016");
    }

    [Theory]
    [MemberData(nameof(Stages))]
    public void Nothing_of_a_mission_is_saved(int stage)
    {
        var play = Begin(stage);
        // A copy is needed, because the files themselves would change along with any save.
        var saved = new Dictionary<string, string>(play.Outside.Files);
        // The sum is changed so that a save made from here on would differ from the copy.
        play.State.invMoney = 77;
        play.Game.Press(play.Screen.Choices[0]);
        play.Press("main_menu");
        Assert.DoesNotContain(play.Screen.Pressable, choice => choice.Name == "save");
        play.Press("exit");
        Assert.Equal(saved, play.Outside.Files);
    }

    [Fact]
    public void A_lost_mission_has_never_been()
    {
        var play = LoseAtThePalermo();
        Assert.Equal("ButtonRestart", play.Choices);
        play.Press("ButtonRestart");
        // Health 100 and charge 2 are the values from before the mission; the raid itself is still
        // planned.
        Assert.Equal((SceneNumber.Obvodniy, 100, 2, DoorsStage.PalermoRaid), (play.State.scene, play.State.parHealth, play.State.shoker_charge, play.State.qOwl_01));
    }

    [Fact]
    public void Whoever_starts_the_case_over_leaves_the_mission()
    {
        var play = Begin(DoorsStage.HollowRaid, gm => gm.qOwlStart = true).Press("inventory", "quests", "questOwl", "reset", "yes");
        Assert.Equal((SceneNumber.Obvodniy, 0, false), (play.State.scene, play.State.qOwl_01, play.State.qOwlStart));
        Assert.Equal("obvodniy", play.Screen.Place);
    }

    [Fact]
    public void Whoever_starts_the_case_over_after_a_loss_can_stand()
    {
        var play = LoseAtThePalermo();
        play.State.qOwlStart = true;
        play.Press("inventory", "quests", "questOwl", "reset", "yes");
        // The defeat left health at 0. Starting over raises it to 50, or the player would be back
        // in the street unable to go on.
        Assert.Equal((SceneNumber.Obvodniy, 50), (play.State.scene, play.State.parHealth));
    }

    [Fact]
    public void Whoever_sets_out_unsaved_is_told_on_arrival()
    {
        // The player enters the police station first and the storage is filled up afterwards, so
        // it is the save on setting out that fails. The journey goes on all the same, with one
        // message.
        var play = Play.At(SceneTable.Obvodniy).Press("009a003");
        (play.State.qOwl_01, play.Outside.IsFull) = (DoorsStage.PalermoRaid, true);
        play.Press("009a011");
        Assert.Equal((SceneNumber.Mission, "message"), (play.State.scene, Assert.Single(play.Screen.Dialogs).Name));
    }

    /// <summary>The plan was made after the last save.</summary>
    [Fact]
    public void Nobody_has_to_hear_the_plan_twice()
    {
        var play = Play.At(SceneTable.Obvodniy).Press("009a003");
        (play.State.qOwl_01, play.State.policeJack) = (DoorsStage.PalermoRaid, true);
        play.Press("009a011", "018a001");
        Assert.True(play.Has("018a007"));
        play.State.parHunger = 0;
        play.Press("018a012", "018a012", "018a012", "018a013", "018a013", "018a013", "018a015", "018a016", "ButtonRestart");
        // Neither the stage nor the jacket was in the last save. The stage is kept, so the plan
        // stands, but the jacket is not.
        Assert.Equal((SceneNumber.Obvodniy, DoorsStage.PalermoRaid, false), (play.State.scene, play.State.qOwl_01, play.State.policeJack));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_the_save_from_before_it_nothing_takes_its_place(bool isDamaged)
    {
        var play = LoseAtThePalermo();
        // The keys are copied first because the loop changes the dictionary it goes through.
        foreach (var file in play.Outside.Files.Keys.ToArray())
        {
            if (isDamaged) play.Outside.Files[file] = "torn";
            else play.Outside.Files.Remove(file);
        }
        var left = new Dictionary<string, string>(play.Outside.Files);
        play.Press("ButtonRestart");
        Assert.Equal("message", Assert.Single(play.Screen.Dialogs).Name);
        // The message can be closed and the restart is still offered, so it can be tried again.
        Assert.Equal((SceneNumber.Mission, "ButtonRestart"), (play.State.scene, play.CloseDialogs().Choices));
        // A restart that fails must not write anything over what is left.
        Assert.Equal(left, play.Outside.Files);
    }
}
