/*
 * Checks rides between metro stations, the hours of the metro, and the stairs that join stations
 * to streets. A test puts the player into a scene with Play.At, whose callback sets the state
 * beforehand, presses choices by name and then reads scene, station, clock, money or text from the
 * same Play. Where chance has a part, the dice are planned before the press that rolls them.
 * Several expected clock values build on each other: the length of a ride decides whether it still
 * ends before closing.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class MetroTests
{
    /// <summary>
    /// The way back need not take as long as the way there: 1 to 6 is 10 minutes, 6 to 1 is 11.
    /// </summary>
    [Theory]
    [InlineData(1, 6, 10)]
    [InlineData(6, 1, 11)]
    [InlineData(1, 13, 36)]
    [InlineData(13, 1, 33)]
    public void A_ride_takes_its_minutes(int from, int to, int minutes)
    {
        // The choice is named after the target station in three digits, so 6 becomes ans006 and 13
        // becomes ans013.
        var play = Play.At(SceneTable.Metro, gm => gm.station = from).Press($"ans{to:000}");
        Assert.Equal((to, minutes), (play.State.station, play.State.minute));
    }

    /// <summary>
    /// Both edges of the night are pinned: 0:30 is still open, 0:31 is not, and 5:00 is open again.
    /// Whoever stands at station 1 when it is shut is put out into its street, Vosstaniya.
    /// </summary>
    [Theory]
    [InlineData(0, 30, SceneNumber.Metro)]
    [InlineData(0, 31, SceneNumber.Vosstaniya)]
    [InlineData(4, 59, SceneNumber.Vosstaniya)]
    [InlineData(5, 0, SceneNumber.Metro)]
    public void The_metro_closes_for_the_night(int hour, int minute, int scene) =>
        Assert.Equal(scene, Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, hour, minute)).State.scene);

    [Fact]
    public void A_ride_past_closing_ends_in_the_street()
    {
        // From 1 to 13 takes 36 minutes, so a ride begun at 23:55 arrives at 0:31, one minute too
        // late.
        var play = Play.At(SceneTable.Metro, gm => (gm.station, gm.hour, gm.minute) = (1, 23, 55)).Press("ans013");
        Assert.Equal((SceneNumber.Parnas, "<h>parnas1</h>\nmetro15\nparnas21"), (play.State.scene, play.Text));
    }

    /// <summary>The doors close later than the trains stop.</summary>
    [Fact]
    public void Whoever_comes_after_the_last_train_is_told_so()
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.hour, gm.minute) = (0, 28)).Press("ans157");
        // The scene is Zinger again and the clock has still moved from 0:28 to 0:34, so the vain
        // attempt costs six minutes.
        Assert.Equal((SceneNumber.Zinger, 34), (play.State.scene, play.State.minute));
        Assert.Contains("</h>\nmetro15\n", play.Text);
    }

    [Fact]
    public void Whoever_faints_on_the_stairs_reads_of_it_below()
    {
        var play = Play.At(SceneTable.Zinger, gm => (gm.parEnergy, gm.invMoney) = (3, 1060)).Press("ans157");
        Assert.Equal((SceneNumber.Metro, 900L, 14), (play.State.scene, play.State.invMoney, play.State.hour));
        Assert.Equal("zinger70\nmetro4", play.Text);
        // The next press replaces the text, so the line from the stairs is read once.
        Assert.Equal("metro5", play.Press("ans004").Text);
    }

    [Fact]
    public void The_hotel_sells_no_tickets_at_night()
    {
        var play = Play.At(SceneTable.HotelFront, gm => (gm.hour, gm.minute) = (0, 26)).Press("008a005");
        // A refusal costs neither money nor time: the 5000 the player starts with and minute 26
        // both stay.
        Assert.Equal((5000L, 26), (play.State.invMoney, play.State.minute));
        Assert.EndsWith("hotelfront142", play.Text);
    }

    [Theory]
    [InlineData(5, 43, 60, 0, "vosstaniya87", 0)]
    [InlineData(5, 44, 60, 0, "", 3)]
    [InlineData(0, 25, 60, 899, "", 3)]
    [InlineData(0, 26, 60, 0, "vosstaniya87", 0)]
    [InlineData(12, 0, 59, 0, "vosstaniya51", 0)]
    [InlineData(12, 0, 60, 900, "vosstaniya2", 3)]
    public void The_turnstile_wants_an_open_door_a_fare_and_a_steady_walk(int hour, int minute, int money, int alcohol, string refusal, int minutes)
    {
        var play = Play.At(SceneTable.Vosstaniya, gm => (gm.hour, gm.minute, gm.invMoney, gm.parAlco) = (hour, minute, money, alcohol));
        play.Dice.Plan(99, 99);
        play.Press("00a088");
        // No row crosses a full hour, so the minutes can simply be added, as in 44 + 3 = 47.
        Assert.Equal(minute + minutes, play.State.minute);
        if (refusal != "") Assert.EndsWith(refusal, play.Text);
        else Assert.Equal((SceneNumber.Metro, 1, 0L), (play.State.scene, play.State.station, play.State.invMoney));
    }

    [Theory]
    [InlineData(SceneTable.Vosstaniya, "00a088", 1)]
    [InlineData(SceneTable.Ligovsky, "112", 2)]
    [InlineData(SceneTable.Zinger, "ans157", 3)]
    [InlineData(SceneTable.Gostinka, "ans163", 4)]
    [InlineData(SceneTable.Sennaya, "008a006", 5)]
    public void Every_street_leads_to_its_own_station_and_back(string street, string stairs, int station)
    {
        var play = Play.At(street);
        play.Dice.Plan(99);
        play.Press(stairs);
        Assert.Equal(station, play.State.station);
        // The street scenes are numbered in the order of their stations, so station 3 must lead
        // out to FirstMetroStreet + 2. Renumbering one of them breaks this.
        Assert.Equal(SceneNumber.FirstMetroStreet + station - 1, play.Press("ansout").State.scene);
    }
}
