/*
 * Checks the places around Gostinka: the pub with its company, wine list and meals, and behind
 * ans159 the pies and the mender. At sets the clock, lets the test change the state and stops
 * before any button, so the minutes of the way in count. Many cases lie just before two at night,
 * when the pub closes, and gostinka5 is the line that tells so. Where chance decides, the roll is
 * planned before the press that uses it.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class GostinkaTests
{
    static Play At(int hour, int minute = 0, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Gostinka, gm =>
    {
        (gm.hour, gm.minute) = (hour, minute);
        setUp?.Invoke(gm);
    });

    [Theory]
    [InlineData(23, 23, 3)]
    [InlineData(1, 52, 1)]
    public void Company_until_closing_time_is_paid_by_the_full_hour(int hour, int minute, int hours)
    {
        var play = At(hour, minute).Press("ans158", "ans171", "ans171_1");
        // A begun hour is paid in full. The answer comes seven minutes after the start, so 23:23
        // becomes 23:30, and the two and a half hours until 2:00 bring 3 * 80 = 240 roubles.
        Assert.Equal((2, 0, 5000 + 80L * hours), (play.State.hour, play.State.minute, play.State.invMoney));
        Assert.Equal("gostinka", play.Screen.Place);
    }

    [Fact]
    public void Nobody_is_locked_in_until_the_next_night()
    {
        var play = At(1, 54).Press("ans158", "ans171", "ans171_1"); // asked at 1:58, answered at 2:01
        // Counted on to the next two o'clock, the wait would last nearly a day and bring 24 * 80
        // roubles; instead it ends at 2:06 with the purse unchanged.
        Assert.Equal((2, 6, 5000L), (play.State.hour, play.State.minute, play.State.invMoney));
        Assert.EndsWith("gostinka5", play.Text);
    }

    [Fact]
    public void A_letter_in_the_wine_list_is_found_once_and_never_without_a_word()
    {
        var play = At(13, 0, gm => gm.qOwlStart = true).Press("ans158", "ans172");
        Assert.True(play.State.qVinceLetter04);
        Assert.EndsWith("gostinka52", play.Text);
        // The second look has its own line, as the letter is already taken.
        Assert.EndsWith("gostinka53", play.Press("ans172").Text);

        play = At(1, 55, gm => gm.qOwlStart = true).Press("ans158");
        // Set after the entrance, which is still open at 1:55. Past closing the list isn't read,
        // so the letter must stay unfound.
        play.State.hour = 2;
        Assert.False(play.Press("ans172").State.qVinceLetter04);
    }

    /// <summary>
    /// Both who can pay end on a full hundred: 1,999 loses 199 and 5,000 loses 200. Five roubles
    /// are left alone.
    /// </summary>
    [Theory]
    [InlineData(5, 5)]
    [InlineData(1999, 1800)]
    [InlineData(5000, 4800)]
    public void The_pub_room_expects_a_tip(int before, int after) =>
        Assert.Equal(after, At(13, 0, gm => gm.invMoney = before).Press("ans158", "ans164", "ans169").State.invMoney);

    /// <summary>
    /// One ending holds both lines, so it proves their order as well: the meal first, then the
    /// closing.
    /// </summary>
    [Fact]
    public void A_last_meal_is_told_before_the_closing() =>
        Assert.EndsWith("</h>\ngostinka38\ngostinka5", At(1, 50).Press("ans158", "ans164", "ans168").Text);

    [Fact]
    public void One_pie_in_six_ends_in_hospital()
    {
        var play = At(12).Press("ans159");
        // The border lies between 16, which does no harm, and 15, which leaves only the way to
        // hospital.
        play.Dice.Plan(16);
        play.Press("ans175");
        Assert.EndsWith("gostinka63", play.Text);
        play.Dice.Plan(15);
        play.Press("ans175");
        Assert.Equal("ans175_1", play.Choices);
        Assert.Equal(SceneNumber.Hospital, play.Press("ans175_1").State.scene);
    }

    [Theory]
    [InlineData(0, 300, 1, 0)]
    [InlineData(0, 299, 0, 299)]
    [InlineData(1, 300, 1, 300)]
    [InlineData(-4, 300, 1, 0)]
    public void The_mender_charges_only_what_is_empty(int charges, int money, int chargesAfter, int moneyAfter)
    {
        // A negative charge counts as empty and is brought to 1 for the same 300, not raised by
        // one. With 299, or with a charge left, nothing changes.
        var play = At(12, 0, gm => (gm.shoker, gm.shoker_charge, gm.invMoney) = (true, charges, money)).Press("ans159", "ans174");
        Assert.Equal((chargesAfter, moneyAfter), (play.State.shoker_charge, play.State.invMoney));
    }

    [Fact]
    public void Very_drunk_people_do_not_see_who_is_there()
    {
        var play = At(13, 0, gm => gm.parAlco = 1700);
        play.Dice.Plan(99);
        Assert.Null(play.Press("ans158").Screen.Portrait);
        // The same hour without the drink shows that somebody is there to be overlooked.
        Assert.NotNull(At(13).Press("ans158").Screen.Portrait);
    }
}
