/*
 * Tests the guessing of a hidden four-digit number, first the comparison alone and then whole
 * games at the tables of the Zinger scene. Begin picks an opponent, plans the rolls that make up
 * the secret 1200 and gets the game to the first guess; Guess then types and confirms four digits.
 * The games end by finding the number or by running out of guesses, and stakes, log and choices
 * are checked after that.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class NumberGameTests
{
    /// <summary>
    /// A digit of the secret is used up by one match, and exact places go first. For 2249 the guess
    /// 2222 has two bulls and no cows, since both twos are taken; for 5000 the guess 0005 has two
    /// bulls in the middle and two cows at the ends.
    /// </summary>
    [Theory]
    [InlineData(3344, "4433", 0, 4)]
    [InlineData(2468, "2222", 1, 0)]
    [InlineData(2249, "2222", 2, 0)]
    [InlineData(5000, "0005", 2, 2)]
    [InlineData(5678, "5786", 1, 3)]
    [InlineData(1234, "1325", 1, 2)]
    public void Every_digit_counts_once(int secret, string guess, int bulls, int cows)
    {
        // The secret is drawn digit by digit from the left, so 5678 is taken apart into the rolls
        // 5, 6, 7 and 8.
        var digits = new TestDice(secret / 1000, secret / 100 % 10, secret / 10 % 10, secret % 10);
        Assert.Equal((bulls, cows), new BullsAndCows(digits).Compare(guess));
    }

    /// <summary>Sits down with somebody who hides 1200 and waits as briefly as he ever does.</summary>
    static Play Begin(string opponent, Action<gameMaster>? setUp = null)
    {
        var play = Play.At(SceneTable.Zinger, gm =>
        {
            // Set before setUp, which may still choose another hour.
            gm.hour = 12;
            setUp?.Invoke(gm);
        }).Press("ans135");
        // The one behind ans154 is met without going through ans148 first.
        if (opponent != "ans154") play.Press("ans148");
        play.Press(opponent);
        play.Dice.Plan(1, 2, 0, 0);
        return play.Press("cow13", "cow00", "cow00", "cow00", "cow00", "cow12");
    }

    /// <summary>
    /// The keys show 0 to 4 at first, and cow10 turns to the higher ones. It is pressed for each
    /// high digit, so this counts on the low keys being back after every digit.
    /// </summary>
    static void Guess(Play play, string digits)
    {
        foreach (var digit in digits)
        {
            if (digit > '4') play.Press("cow10");
            play.Press("cow0" + digit);
        }
        play.Press("cow12");
    }

    [Fact]
    public void Guesses_stay_on_record_until_the_number_is_found()
    {
        var play = Begin("ans152");
        Assert.Equal("cow00 cow01 cow02 cow03 cow04 cow10 cow11", play.Choices);
        Guess(play, "1020");
        Assert.Equal(["• 1020 - zinger#55 2. zinger#56 2"], play.Screen.Log);
        // cow11 takes back the 3 just typed; otherwise the next guess would begin with it. The
        // record of earlier guesses is not touched.
        play.Press("cow03", "cow11");
        Assert.Single(play.Screen.Log);
        Guess(play, "1200");
        Assert.Equal((5500L, 0, "ans148 ans149"), (play.State.invMoney, play.Screen.Log.Count, play.Choices));
    }

    /// <summary>
    /// 3333 shares no digit with 1200, so each guess fails. The last one allowed ends the game, and
    /// the stake is lost: nothing, 500, 2000 or, against ans154, nothing again from the purse.
    /// </summary>
    [Theory]
    [InlineData("ans151", 18, 5000, 50)]
    [InlineData("ans152", 14, 4500, 52)]
    [InlineData("ans153", 10, 3000, 54)]
    [InlineData("ans154", 6, 5000, 50)]
    public void Patience_has_an_end(string opponent, int guesses, int money, int text)
    {
        var play = Begin(opponent, gm => gm.qManiac_01 = 150);
        for (var guess = 1; guess < guesses; guess++) Guess(play, "3333");
        Assert.Equal(guesses - 1, play.Screen.Log.Count);
        Guess(play, "3333");
        Assert.Equal(money, play.State.invMoney);
        Assert.EndsWith("zinger" + text, play.Text);
    }

    /// <summary>
    /// Winning adds 5000 and moves qManiac_01 from 150 to 200, after which ans154 is no longer
    /// among the choices.
    /// </summary>
    [Fact]
    public void The_Counter_pays_and_is_not_played_again()
    {
        var play = Begin("ans154", gm => gm.qManiac_01 = 150);
        Guess(play, "1200");
        Assert.Equal((10_000L, 200, "ans148 ans149"), (play.State.invMoney, play.State.qManiac_01, play.Choices));
    }

    /// <summary>
    /// The smallest stake is 500 in cash. One rouble short, only the game without a stake is
    /// offered, although the card holds 9000.
    /// </summary>
    [Fact]
    public void Nobody_plays_for_money_on_a_card()
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.hour, gm.invMoney, gm.debitCardRub, gm.cardRub) = (12, 499, true, 9000)).Press("ans135", "ans148");
        Assert.Equal("ans150 ans151", play.Choices);
    }
}
