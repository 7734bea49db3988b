/*
 * Checks the pizzeria's kitchen board: which shelves and ingredients it shows, that pressing them
 * leaves the saved game alone, and how the kitchen starts from any save slot. Most tests enter
 * through Play.At and read Screen.Board. The slot test builds a Pizzeria by hand on a game
 * standing elsewhere, because the file has to be prepared before ComeUp looks for it.
 */
using System.Text;
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class PizzeriaTests
{
    /// <summary>
    /// Cuts off the prefix by its length, so captions can be compared as bare numbers.
    /// </summary>
    static string Captions(Play play) => string.Join(' ', play.Screen.Board!.Pressable.Select(choice => choice.Caption["pizzeria#".Length..]));

    /// <summary>Where the way back stands at each level of the pizzeria, from 0 to 5.</summary>
    [Theory]
    [InlineData("dough", 1, 5, 9, 13, 17, 20)]
    [InlineData("sauce", 1, 5, 9, 13, 17, 20)]
    [InlineData("meat", 1, 3, 9, 11, 16, 20)]
    [InlineData("fish", 1, 1, 5, 9, 12, 15)]
    [InlineData("vegs", 1, 5, 13, 16, 18, 20)]
    [InlineData("fruits", 1, 2, 4, 9, 11, 14)]
    [InlineData("cheese", 1, 4, 7, 11, 14, 16)]
    [InlineData("greens", 1, 5, 7, 9, 10, 12)]
    [InlineData("spices", 1, 4, 7, 10, 15, 19)]
    [InlineData("exotics", 1, 1, 2, 5, 9, 12)]
    [InlineData("misc", 1, 3, 6, 8, 10, 14)]
    public void A_shelf_fills_with_the_level_and_always_has_a_way_back(string shelf, params int[] back)
    {
        // Levels that only an edited save holds read as the nearest one.
        foreach (var (level, cell) in back.Select((cell, level) => (level, cell)).Append((-1, back[0])).Append((6, back[^1])))
        {
            // The position in back is the level, and the value is the number of cells including
            // the way back, which stands last. At level 0 a shelf is nothing but that one cell.
            // Levels -1 and 6 must look like 0 and 5.
            var play = Play.At(SceneTable.Pizzeria, gm => gm.pizza_lvl = level);
            var shelves = Captions(play);
            play.Press(shelf);
            var fields = play.Screen.Board!.Fields;
            Assert.Equal((cell, "pizzeria#32"), (fields.Count, fields[^1]!.Caption));
            Assert.All(fields, field => Assert.Equal(shelf, field!.Name));
            // Ingredients and the way back all carry the shelf's name, so the way back is pressed
            // as an object, not by name.
            play.Game.Press(fields[^1]!);
            Assert.Equal(shelves, Captions(play));
        }
    }

    [Fact]
    public void Nothing_in_the_kitchen_changes_anything_but_its_board()
    {
        var play = Play.At(SceneTable.Pizzeria, gm => gm.pizza_lvl = 3);
        var (state, text) = (SaveSchema.Write(play.State), play.Text);
        play.Press("finish", "prepare", "takeabreak", "techs", "remake", "bake", "garnish", "spices");
        Assert.Equal("236 237 238 240 241 242 244 245 246 32", Captions(play));
        // On an open shelf this name belongs to its cells, so the press lands on the shelf itself
        // and must not close or change it.
        play.Press("spices");
        Assert.Equal("236 237 238 240 241 242 244 245 246 32", Captions(play));
        Assert.Equal((Encoding.UTF8.GetString(state), text), (Encoding.UTF8.GetString(SaveSchema.Write(play.State)), play.Text));
    }

    [Theory]
    [InlineData(0, null, "pizza not found in /save.vrnd")]
    [InlineData(3, null, "pizza not found in /save3.vrnd")]
    [InlineData(0, "torn", "no pizza can be read from /save.vrnd")]
    [InlineData(0, "[1]", "no pizza can be read from /save.vrnd")]
    [InlineData(0, "{\"scene\":23,\"pizza_lvl\":5,\"pizza\":[1,2]}", null)]
    public void The_pizza_is_blank_whatever_the_slot_holds(int slot, string? content, string? logged)
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.socket = slot);
        var file = SlotFiles.NameOf(slot);
        play.Outside.Files.Remove(file);
        // Torn content is stored as it is and cannot be decrypted. The others are properly
        // encrypted, so they fail, if at all, on their JSON: an array is no save, while an object
        // holding a strange pizza is accepted without a log line.
        if (content != null) play.Outside.Files[file] = content == "torn" ? content : new SaveCipher(new()).Encrypt(Encoding.UTF8.GetBytes(content));

        var kitchen = new Pizzeria(play.Game);
        kitchen.ComeUp(isArrival: true);
        Assert.All(typeof(Pizza).GetFields(), field => Assert.Equal(0, field.GetValue(kitchen.pizza)));
        // In the row without a message, any line about pizza fails the test, since
        // StartsWith(null) throws.
        Assert.Equal(logged == null ? 0 : 1, play.Outside.Logged.Count(line => line.Contains("pizza") && line.StartsWith(logged!)));
        Assert.Equal(15, play.Screen.Board!.Fields.Count);
    }

    [Fact]
    public void No_save_key_is_a_field_of_the_pizza() =>
        Assert.Empty(SaveSchema.Values.Select(value => value.Key).Intersect(typeof(Pizza).GetFields().Select(field => field.Name)));

    [Fact]
    public void The_way_out_takes_no_time_and_a_saved_kitchen_is_entered_again()
    {
        // Reloading has to come back to the kitchen, and leaving has to remove the board without
        // moving the counter.
        var play = Play.At(SceneTable.Pizzeria).Reload();
        Assert.Equal(SceneNumber.Pizzeria, play.State.scene);
        var counter = play.State.counter;
        play.Press("exit");
        Assert.NotEqual(SceneNumber.Pizzeria, play.State.scene);
        Assert.Null(play.Screen.Board);
        Assert.Equal(counter, play.State.counter);
    }
}
