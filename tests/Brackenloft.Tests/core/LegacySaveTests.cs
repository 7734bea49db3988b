/*
 * Checks that binary files of the first version are turned into current saves. Each test builds a
 * record with OldSave, puts its bytes into an Outside under a name such as "player3.sav", and
 * creates a Play over it. The conversion happens while the Play is constructed, so two tests
 * assert on the files straight after that. Load goes one step further and reads the converted slot
 * into a blank gameMaster.
 */
using System.Text;

namespace Brackenloft.Tests.Core;

public sealed class LegacySaveTests
{
    /// <summary>
    /// Latin-1 maps each byte from 0 to 255 to the character of the same number, so binary content
    /// survives being held as a string.
    /// </summary>
    static Outside Folder(string name, byte[] content) => new() { Files = { [name] = Encoding.Latin1.GetString(content) } };

    static gameMaster Load(Outside outside, int slot)
    {
        // The Play must exist before the slot is read, because creating it converts the old file.
        var play = new Play(outside);
        var gm = new gameMaster();
        play.Game.Slots.Read(slot, gm);
        return gm;
    }

    [Fact]
    public void A_game_of_the_first_version_goes_on()
    {
        var rooms = new int[46, 10];
        rooms[45, 8] = 7;
        rooms[0, 1] = 9;
        var guests = new int[301, 13];
        guests[300, 12] = 5;
        var file = new OldSave()
            .With("socket", 0).With("invMoney", -5).With("scene", 1).With("sobesed", true).With("pSvalkaOrder", "bed")
            .With("parnasInventory", new int[90]).With("owlBK", null).With("hotelroom", rooms).With("hotelguests", guests);

        var outside = Folder("player3.sav", file.ToBytes());
        var gm = Load(outside, 3);

        Assert.Equal((3, -5L, 1, true, "bed"), (gm.socket, gm.invMoney, gm.scene, gm.sobesed, gm.pSvalkaOrder));
        Assert.Equal((101, 461, 4000), (gm.parnasInventory!.Length, gm.hotelroom_New!.Length, gm.hotelguests_New!.Length));
        // Room cell [45, 8] lands at (45 - 1) * 10 + 8 = 448, so row 0 is dropped and its 9 must
        // not show up at index 1. Guests keep their row 0: 300 * 13 + 12 = 3912.
        Assert.Equal((0, 7, 5), (gm.hotelroom_New[1], gm.hotelroom_New[448], gm.hotelguests_New[3912]));
        Assert.DoesNotContain("player3.sav", outside.Files.Keys);
        // The record has no staff member, which is logged but does not stop the rest from loading.
        Assert.Contains("hotelstaff_New problems in slot 3", outside.Logged);
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_set_aside_and_the_next_one_converted()
    {
        var outside = Folder("player.sav", [1, 2, 3]);
        // The readable file belongs to another slot, so this fails if the first error ends the
        // whole conversion.
        outside.Files["player1.sav"] = Encoding.Latin1.GetString(new OldSave().With("invMoney", 8).ToBytes());
        Assert.Equal(8, Load(outside, 1).invMoney);
        Assert.Equal("\u0001\u0002\u0003", outside.Files["player.sav.bad"]);
    }

    [Fact]
    public void Another_programs_record_is_left_where_it_is()
    {
        var outside = Folder("player.sav", new OldSave().With("invMoney", 8).ToBytes("Invoice"));
        new Play(outside);
        Assert.Equal(["player.sav"], outside.Files.Keys);
    }

    [Fact]
    public void A_newer_save_outlives_the_conversion()
    {
        var outside = Folder("player.sav", new OldSave().With("invMoney", 8).ToBytes());
        // The name that the converted slot 0 needs is already taken; the file found there must be
        // renamed, not overwritten.
        outside.Files["save.vrnd"] = "newer";
        new Play(outside);
        Assert.Equal("newer", outside.Files["save.vrnd.newer"]);
    }

    /// <summary>A save that knows little more than where its player stood.</summary>
    [Fact]
    public void An_old_game_can_be_played_on_wherever_it_was_left()
    {
        const int Closed = SceneNumber.Aspid;
        foreach (var scene in Enumerable.Range(0, 30).Where(scene => scene != Closed))
        {
            var outside = Folder("player.sav", new OldSave().With("scene", scene).With("invMoney", 900).With("day", 1).With("month", 6).With("parHealth", 50).ToBytes());
            var play = new Play(outside).Press("loadgame", "slot0");
            play.Game.Step(0);
            Assert.Null(play.Screen.Title);
            play.CloseDialogs();
            // The choices are pressed in rotation: with three on offer, press 4 takes index 1. The
            // loop ends early once the title is back, as a game may end within 20 presses.
            for (var press = 0; press < 20 && play.Screen.Title == null; press++)
            {
                Assert.True(play.Screen.Choices.Count > 0, $"scene {scene}");
                play.Game.Press(play.Screen.Choices[press % play.Screen.Choices.Count]);
                play.CloseDialogs();
            }
            Assert.NotNull(play.State.gameVersion);
        }
    }
}
