/*
 * Checks the shifts at the burger restaurant: how the manager takes a reply, how many situations
 * fill a day, and what a good relation brings. AtWork starts each test on Nevsky with the job
 * begun, and pressing owlbk and then owl moves the shift along. Preferences and relation share the
 * array owlBK.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class BurgerShiftTests
{
    static Play AtWork(int preference, int relation = 0) => Play.At(SceneTable.Nevsky, gm =>
    {
        (gm.qOwl_02, gm.qOwlStart) = (160, true);
        // Places 1 to 3 hold the preference and place 5 the relation, which a reply changes.
        gm.owlBK = [1, preference, preference, preference, 0, relation, 0];
    });

    [Theory]
    [InlineData(1, "-1 0 1")]
    [InlineData(2, "0 1 0")]
    [InlineData(3, "1 0 -1")]
    public void The_manager_likes_one_kind_of_reply(int preference, string opinions)
    {
        var gained = new List<int>();
        for (var reply = 1; reply <= 3; reply++)
        {
            var play = AtWork(preference).Press("owlbk");
            play.Dice.Plan(100, 2, 1, 5); // minutes, order of the replies, situation 5
            play.Press("owl");
            // The replies are shuffled, so one is found by its caption and not by its place: in
            // situation 5 reply 1 is nevsky#53.
            var caption = "nevsky#" + (37 + 3 * 5 + reply);
            play.Game.Press(play.Screen.Choices.Single(choice => choice.Caption == caption));
            gained.Add(play.State.owlBK![5]);

            var outcome = 74 + 17 * 5 + 5 * reply - 3;
            // Each reply has a block of five texts. For reply 1 it starts at 161, and with
            // preference 1 the manager's opinion is 161 + 3 = 164.
            Assert.Contains($"nevsky{outcome}\nnevsky{outcome + 4 - preference}\n", play.Text);
        }
        Assert.Equal(opinions, string.Join(' ', gained));
    }

    [Fact]
    public void Three_situations_make_a_day()
    {
        var play = AtWork(1).Press("owlbk", "owl", "owl", "owl", "owl", "owl", "owl");
        Assert.Contains("owlbk", play.Choices);
        // A second shift on the same day is offered but refused.
        play.Press("owlbk");
        Assert.EndsWith("nevsky89", play.Text);
    }

    [Fact]
    public void A_friend_gets_dinner_and_the_fifth_card()
    {
        var play = AtWork(1, relation: 10).Press("owlbk", "owl", "owl", "owl", "owl", "owl");
        Assert.Equal((true, 170, "Button15 Button16 Button17 Button18 Button19"), (play.State.card05, play.State.qOwl_02, play.Choices));
    }
}
