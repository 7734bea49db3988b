/*
 * Plays through paid work at the flat's computer: odd jobs, the video course and blog posts. Two
 * theories call OddJob directly to pin down its money and rating rules; the rest start from
 * AtTheComputer, press buttons by their codes and then read State, Choices or the end of Text.
 * Where chance decides, Dice.Plan has to come before the press that draws, with its values in the
 * order the scene asks for them.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

/// <summary>Work at the computer: odd jobs, courses, the blog.</summary>
public sealed class OnlineTests
{
    /// <summary>
    /// The defaults are written before setUp runs, so a test can replace them, as the blog tests do
    /// with counter. The flat has to be owned, or the door 016a005 on the way in is not offered.
    /// </summary>
    static Play AtTheComputer(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Parnas, gm =>
    {
        (gm.kvartiraParnas, gm.pInternet, gm.pRoomCompLevel, gm.debitCardRub, gm.counter) = (FlatState.Owned, 1, 3, true, 5000);
        setUp?.Invoke(gm);
    }).Press("016a002", "016a005", "016a011", "016a012", "016a024");

    // ---- Odd jobs

    [Theory]
    [InlineData(11, 0, 150, 120)]
    [InlineData(13, 55, 750, 600)]
    [InlineData(55, 100, 65_000, 13_200)]
    [InlineData(12, 100, 500, 300)]
    [InlineData(56, 100, 0, 0)] // no such order
    [InlineData(7, 100, 0, 0)]
    public void A_good_name_is_paid_better(int code, int rating, int reward, int minutes)
    {
        // The reward grows with the rating: code 55 brings 65,000 at rating 100 and, in the drawn
        // list of the next fact, 35,750 at rating 10, which fits 32,500 plus one per cent a point.
        // A code without an order gives zero for both values instead of throwing.
        var job = new OddJob(code);
        Assert.Equal((reward, minutes), (job.RewardAt(rating), job.TimeAllowed));
    }

    /// <summary>
    /// Pay follows the quality in per cent up to 79, is whole from 80 and gains a tenth at 100. The
    /// rating has steps of its own: 80 and 81 are paid alike but earn 10 and 20.
    /// </summary>
    [Theory]
    [InlineData(100, 1100, 20)]
    [InlineData(81, 1000, 20)]
    [InlineData(80, 1000, 10)]
    [InlineData(79, 790, 10)]
    [InlineData(41, 410, 0)]
    [InlineData(11, 110, -8)]
    [InlineData(10, 100, -10)]
    public void Quality_is_paid(int quality, int pay, int rating) =>
        Assert.Equal((pay, rating), (OddJob.PayFor(quality, 1000), OddJob.RatingFor(quality)));

    [Fact]
    public void An_order_is_drawn_taken_worked_on_and_paid_once()
    {
        var play = AtTheComputer(gm => (gm.flRate, gm.skillMarketing) = (10, 300));
        // The rolls are used in pairs, the two digits of an order's code: 12, 55 and 12 again.
        // That is why the first and third lines show the same 5 hours and 275 ₽.
        play.Dice.Plan(1, 2, 5, 5, 1, 2);
        play.Press("016a099", "016a100");
        Assert.EndsWith("parnas204 parnas178 (5 status72, 275 ₽)\nparnas205 parnas201 (220 status72, 35,750 ₽)\nparnas206 parnas178 (5 status72, 275 ₽)", play.Text);
        play.Press("016a103", "016a104", "016a109"); // 45 per cent, and quality suffers
        Assert.Equal((45.0, 95), (play.State.flProgress, play.State.flQuality));
        play.Press("016a107", "016a107", "016a107");
        Assert.Equal((100.0, 100, "016a111 back"), (play.State.flProgress, play.State.flQuality, play.Choices));
        play.Press("016a111");
        // Quality 100 adds a tenth to 275, and the 302.5 is cut to 302. The rating rises by 20,
        // from 10 to 30.
        Assert.Equal((302, 30, 0, 1), (play.State.cardRub, play.State.flRate, play.State.flOrder, play.State.fl_1));
        Assert.Equal("016a102 016a103 back", play.Press("016a099", "016a100").Choices); // no new ones yet
    }

    [Fact]
    public void An_order_finished_in_its_last_minute_can_still_be_handed_in()
    {
        var play = AtTheComputer();
        play.Press("016a099", "016a100", "016a101", "016a104", "016a108", "016a108");
        // The time is overdrawn by one, yet the finished order still offers 016a111. The 165 paid
        // is 150, the reward of code 11 at rating 0, plus the tenth for full quality.
        Assert.Equal((-1, "016a111 back"), (play.State.flTime, play.Choices));
        Assert.Equal(165, play.Press("016a111").State.cardRub);
    }

    [Fact]
    public void A_missed_deadline_costs_the_order_and_the_good_name()
    {
        var play = AtTheComputer(gm => gm.flRate = 15).Press("016a099", "016a100", "016a101", "back");
        // A time of 0 already counts as missed. The order is dropped when 016a099 is opened again,
        // and ten points of rating go with it.
        play.State.flTime = 0;
        play.Press("016a099");
        Assert.Equal((0, 5), (play.State.flOrder, play.State.flRate));
        Assert.EndsWith("parnas223", play.Text);
    }

    // ---- Courses

    [Theory]
    [InlineData(779, 500, 3, 50)] // tired, but done
    [InlineData(578, 500, 0, 100)] // too tired for the last ten minutes
    [InlineData(2000, 499, 0, 100)]
    public void A_course_takes_four_hours_or_teaches_nothing(int energy, int hunger, int skill, int mood)
    {
        // Energy and hunger are set only once the course page is open, so each row holds for the
        // moment of pressing 016a097.
        var play = AtTheComputer().Press("016a093");
        (play.State.parEnergy, play.State.parHunger) = (energy, hunger);
        play.Press("016a097");
        Assert.Equal((skill, mood), (play.State.skillVideo, play.State.parMood));
        Assert.EndsWith(skill > 0 ? "parnas174\nparnas413" : hunger < 500 ? "parnas170" : "parnas412", play.Text);
    }

    // ---- The blog

    /// <summary>Rolls: luck, a bad day, annoyance, loss.</summary>
    [Theory]
    [InlineData(60, 12, 0, 100, new[] { 0, 31, 21, 0 }, 3600, 100)]
    [InlineData(60, 21, 0, 100, new[] { 0, 31, 21, 0 }, 1800, 100)] // nobody is up
    [InlineData(60, 12, 29_000, 100, new[] { 0, 31, 21, 0 }, 360, 100)] // again today
    [InlineData(60, 12, 26_000, 100, new[] { 0, 31, 21, 0 }, 720, 100)]
    [InlineData(60, 12, 20_500, 100, new[] { 0, 31, 21, 0 }, 1800, 100)]
    [InlineData(60, 12, 0, 100, new[] { 0, 30, 20, 50 }, 1750, 100)]
    [InlineData(1, 12, 0, 40, new[] { -20, 31, 50, 0 }, -69, 20)] // written in a bad mood, and it got worse
    public void A_post_is_rated_by_strangers(int skill, int hour, int lastPost, int mood, int[] rolls, int rating, int moodAfter)
    {
        // Clock and mood are set again after the walk, so the last post is exactly 30,000 less
        // lastPost old. Of the 3,600 a fresh post earns at skill 60, an age of 1,000 leaves a
        // tenth, 4,000 a fifth and 9,500 half.
        var play = AtTheComputer(gm => (gm.skillBar, gm.postBar, gm.counter) = (skill, lastPost, 30_000)).Press("016a088", "016a092");
        (play.State.hour, play.State.parMood, play.State.counter) = (hour, mood, 30_000);
        // Rolls of 30 and 20 do harm where 31 and 21 do not: in the sixth row 3,600 is halved and
        // loses the planned 50, which makes 1,750.
        play.Dice.Plan(rolls);
        play.Press("bar");
        Assert.Equal((rating, moodAfter, 30_000), (play.State.pikabuRate, play.State.parMood, play.State.postBar));
    }

    [Theory]
    [InlineData(19_999, 10, 60, 0)]
    [InlineData(20_000, 10, 60, 340)]
    [InlineData(20_000, -20, 10, 0)] // nobody takes money back
    public void A_known_page_is_given_money(int fame, int luck, int skill, long donation)
    {
        // Fame is put one short of 20,000 and then on it, to show that gifts start at exactly that
        // rating. A negative sum must leave the card at 0.
        var play = AtTheComputer(gm => (gm.skillBar, gm.pikabuRate, gm.counter) = (skill, fame, 30_000)).Press("016a088", "016a092");
        play.Dice.Plan(luck, 31, 21, 0);
        play.Press("bar");
        Assert.Equal(donation, play.State.cardRub);
    }
}
