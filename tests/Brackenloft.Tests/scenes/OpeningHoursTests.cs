/*
 * Tests the hours of the city's doors from both sides: whether a door lets the player in at a
 * given minute, and what becomes of a player who is still inside when the place closes. The tests
 * start a Play in a street with a chosen weekday and time and go in by the door's button. For the
 * second question they then move the clock by hand and press one more choice, which has to end
 * outside.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class OpeningHoursTests
{
    /// <summary>
    /// Days are counted from Monday as 1, and those above 5 are the weekend.
    /// </summary>
    const int Monday = 1, Wednesday = 3, Friday = 5, Saturday = 6;

    /// <summary>Every door that is shut at times: its last minute before and its first after each change.</summary>
    [Theory]
    [InlineData(SceneTable.Vosstaniya, "00a090", "mall", Wednesday, "8:59 shut, 9:00 open, 22:56 open, 23:00 shut")]
    [InlineData(SceneTable.Ligovsky, "108", "poly", Wednesday, "5:59 shut, 6:00 open, 20:49 open, 21:00 shut")]
    [InlineData(SceneTable.Ligovsky, "110", "club", Wednesday, "19:59 shut, 20:00 open, 5:48 open, 6:00 shut")]
    [InlineData(SceneTable.Zinger, "ans133", "kostolom", Wednesday, "3:00 open")]
    [InlineData(SceneTable.Zinger, "ans134", "sobor", Wednesday, "5:59 shut, 6:00 open, 19:49 open, 20:00 shut")]
    [InlineData(SceneTable.Zinger, "ans135", "gameclub", Wednesday, "11:59 shut, 12:00 open, 23:44 open, 0:00 shut")]
    [InlineData(SceneTable.Gostinka, "ans158", "centropole", Wednesday, "11:59 shut, 12:00 open, 1:55 open, 2:00 shut")]
    [InlineData(SceneTable.Gostinka, "ans159", "apraha", Wednesday, "6:59 shut, 7:00 open, 21:53 open, 22:00 shut")]
    [InlineData(SceneTable.Gostinka, "ans160", "bank", Friday, "9:59 shut, 10:00 open, 19:55 open, 20:00 shut")]
    [InlineData(SceneTable.Gostinka, "ans160", "bank", Saturday, "12:00 shut")]
    [InlineData(SceneTable.Sennaya, "008a003", "lombard", Wednesday, "9:59 shut, 10:00 open, 21:54 open, 22:00 shut")]
    [InlineData(SceneTable.Sennaya, "008a003", "lombard", Monday, "12:00 shut")]
    [InlineData(SceneTable.Sennaya, "008a004", "an", Monday, "8:59 shut, 9:00 open, 19:53 open, 20:00 shut")]
    [InlineData(SceneTable.Sennaya, "008a005", "cz", Saturday, "7:59 shut, 8:00 open, 17:50 open, 18:00 shut")]
    [InlineData(SceneTable.Baltiyskaya, "016a003", "fitness", Wednesday, "5:59 shut, 6:00 open, 23:49 open, 0:00 shut")]
    [InlineData(SceneTable.Baltiyskaya, "016a004", "bk", Wednesday, "8:59 shut, 9:00 open, 18:44 open, 19:00 shut")]
    [InlineData(SceneTable.Dvortsovaya, "ans005", "herm", Wednesday, "10:29 shut, 10:30 open, 20:59 open, 21:00 shut")]
    [InlineData(SceneTable.Dvortsovaya, "ans005", "herm", Monday, "12:00 shut")]
    [InlineData(SceneTable.Vasilievsky, "012a003", "stolovka", Wednesday, "6:59 shut, 7:00 open, 21:59 open, 22:00 shut")]
    [InlineData(SceneTable.Primorskaya, "ans002", "port", Wednesday, "6:59 shut, 7:00 open, 21:59 open, 22:00 shut")]
    public void Doors_keep_their_hours(string street, string door, string place, int weekday, string hours)
    {
        // An entry such as "22:56 open" becomes a time and the state expected at it.
        foreach (var (time, state) in hours.Split(", ").Select(hour => (TimeOnly.Parse(hour.Split(' ')[0]), hour.Split(' ')[1])))
        {
            // Each time gets a game of its own, so a visit at one time cannot shift the clock for
            // the next. Weekday and weekend are separate fields of the state and have to be set
            // together to agree.
            var play = Play.At(street, gm => (gm.weekday, gm.weekend, gm.hour, gm.minute) = (weekday, weekday > 5, time.Hour, time.Minute));
            play.Dice.Plan(99); // nobody stops the player on the way
            play.Press(door);
            // Two truths are compared: whether the player stands in the place, and whether the row
            // says open. For a shut door it is enough to be anywhere else. The part of Place after
            // a colon is not looked at.
            Assert.True(play.Screen.Place.Split(':')[0] == place == (state == "open"), $"{place} is not {state} at {time}");
        }
    }

    /// <summary>What one does in the last minutes may take until after closing. The next choice then ends in the street.</summary>
    [Theory]
    [InlineData(SceneTable.Vosstaniya, 22, "00a090", "00a093", 23, "vosstaniya13")]
    [InlineData(SceneTable.Ligovsky, 20, "108", "118", 21, "ligovsky64")]
    [InlineData(SceneTable.Ligovsky, 5, "110", "124", 6, "ligovsky63")]
    [InlineData(SceneTable.Gostinka, 1, "ans158", "ans170", 2, "gostinka5")]
    [InlineData(SceneTable.Gostinka, 21, "ans159", "ans176", 22, "gostinka15")]
    [InlineData(SceneTable.Gostinka, 19, "ans160", "ans178", 20, "gostinka18")]
    [InlineData(SceneTable.Sennaya, 21, "008a003", "008a007", 0, "sennaya4")]
    [InlineData(SceneTable.Sennaya, 19, "008a004", "008a011", 20, "sennaya9")]
    [InlineData(SceneTable.Sennaya, 17, "008a005", "008a017", 18, "sennaya12")]
    [InlineData(SceneTable.Baltiyskaya, 23, "016a003", "016a006", 0, "baltiyskaya6")]
    [InlineData(SceneTable.Baltiyskaya, 18, "016a004", "016a025", 19, "baltiyskaya9")]
    [InlineData(SceneTable.Dvortsovaya, 20, "ans005", "ans010", 21, "dvortsovaya15")]
    [InlineData(SceneTable.Vasilievsky, 21, "012a003", "012a012", 22, "vasilievsky21")]
    [InlineData(SceneTable.Primorskaya, 21, "ans002", "ans005", 22, "primorskaya8")]
    public void Closing_time_puts_everybody_out(string street, int hour, string door, string choice, int closed, string text)
    {
        var play = Play.At(street, gm => (gm.weekday, gm.hour, gm.parHunger) = (Wednesday, hour, 150));
        play.Dice.Plan(99);
        // The door has to be passed while the place is still open, so the clock is moved after
        // this.
        play.Press(door);
        // The hour need not be that of closing. The row for 008a003 on Sennaya jumps to midnight,
        // though the place shuts at 22:00.
        play.State.hour = closed;
        play.Press(choice);
        Assert.True(play.State.outside);
        // Only the end is compared, because the result of the choice may stand before the line
        // about closing.
        Assert.EndsWith(text, play.Text);
    }

    /// <summary>Done and paid for is told before the closing. A page that one has only turned to is not: it is over with the place.</summary>
    [Theory]
    [InlineData(SceneTable.Gostinka, 21, "ans159", "ans176", 22, true)]
    [InlineData(SceneTable.Gostinka, 19, "ans160", "ans178", 20, false)]
    [InlineData(SceneTable.Gostinka, 1, "ans158", "ans164", 2, false)]
    [InlineData(SceneTable.Sennaya, 21, "008a003", "008a007", 22, false)]
    [InlineData(SceneTable.Baltiyskaya, 23, "016a003 016a012", "016a016", 0, true)]
    [InlineData(SceneTable.Baltiyskaya, 23, "016a003", "016a018", 0, false)]
    [InlineData(SceneTable.Dvortsovaya, 20, "ans005", "ans010", 21, true)]
    [InlineData(SceneTable.Primorskaya, 21, "ans002", "ans005", 22, true)]
    public void Closing_time_follows_what_one_has_done(string street, int hour, string way, string choice, int closed, bool isTold)
    {
        // Money and fitness days are plentiful, so that no choice fails for want of them. The way
        // may take more than one button: "016a003 016a012" goes in and then one page further.
        var play = Play.At(street, gm => (gm.weekday, gm.hour, gm.invMoney, gm.fitdays) = (Wednesday, hour, 10_000, 99_999)).Press(way.Split(' '));
        play.State.hour = closed;
        play.Press(choice);
        Assert.True(play.State.outside);
        // What was done adds one line to the two that are there in either case. A purchase such as
        // ans176 gives three, a mere page such as ans178 gives two.
        Assert.Equal(isTold ? 3 : 2, play.Text.Split('\n').Length);
    }
}
