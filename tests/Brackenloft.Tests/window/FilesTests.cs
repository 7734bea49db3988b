/*
 * Tests how saves, settings and texts live on the disk, above all when a file is missing, cut
 * short, far too long or impossible to write. Each test works in a temporary folder of its own, as
 * xUnit makes a new instance for every test and Dispose removes the folder afterwards. Failures
 * are brought about with real files: a directory where a file should go, or a file where a folder
 * should be. Saves must survive such trouble, whereas player settings may be lost without stopping
 * the game.
 */
using Brackenloft.Desktop.Files;

namespace Brackenloft.Tests.Window;

public sealed class FilesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("brackenloft").FullName;
    readonly Outside outside = new();

    string At(string name) => Path.Combine(folder, name);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_save_replaces_the_former_one_and_keeps_it_as_a_backup()
    {
        // The folder does not exist yet, so the first Replace has to make it.
        var saves = new SaveFolder(At("not there yet"));
        foreach (var content in new[] { "first", "second", "third" }) saves.Replace("save.vrnd", content, isFormerKept: true);

        Assert.Equal("third"u8.ToArray(), saves.Read("save.vrnd"));
        Assert.Equal("second"u8.ToArray(), saves.Read("save.vrnd.bak"));
        // Two files are the save and its backup: "first" is gone and no half-written file is left.
        Assert.Equal(2, Directory.GetFiles(At("not there yet")).Length);
    }

    [Fact]
    public void A_failed_save_leaves_the_former_one_whole_and_nothing_else()
    {
        var saves = new SaveFolder(folder);
        // Nothing is there to back up yet, so the backup's name is still free for the directory
        // made next.
        saves.Replace("save.vrnd", "good", isFormerKept: true);
        Directory.CreateDirectory(At("save.vrnd.bak")); // no file can take this place

        Assert.ThrowsAny<Exception>(() => saves.Replace("save.vrnd", "lost", isFormerKept: true));

        Assert.Equal("good"u8.ToArray(), saves.Read("save.vrnd"));
        // GetFiles leaves directories out, so the one file counted is the save itself.
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void Setting_aside_never_overwrites()
    {
        var saves = new SaveFolder(folder);
        foreach (var content in new[] { "one", "two", "three" })
        {
            saves.Replace("player.sav", content, isFormerKept: true);
            saves.SetAside("player.sav", "player.sav.bad");
        }
        // Three files for three rounds: once player.sav.bad is taken, the next one gets another
        // name. The contents are in alphabetical order, hence "three" before "two".
        Assert.Equal(["one", "three", "two"], Directory.GetFiles(folder).Select(File.ReadAllText).Order());
    }

    [Fact]
    public void Settings_last_and_a_spoilt_file_only_costs_settings()
    {
        var preferences = new Preferences(At("preferences.json"), outside);
        preferences.Set("fontsize", 25);
        preferences.Set("shortdescription0", "«Невский»\n5 000 ₽");
        preferences.Save();

        var again = new Preferences(At("preferences.json"), outside);
        // A setting that was never written reads as null, not as 0.
        Assert.Equal((25, "«Невский»\n5 000 ₽", null), (again.Number("fontsize"), again.Text("shortdescription0"), again.Number("language")));

        // The JSON breaks off before its closing brace; the reader must then act as if there were
        // no settings.
        File.WriteAllText(At("preferences.json"), "{\"fontsize\": 2");
        Assert.Null(new Preferences(At("preferences.json"), outside).Number("fontsize"));
        MakeLong("preferences.json");
        Assert.Null(new Preferences(At("preferences.json"), outside).Number("fontsize"));
    }

    [Fact]
    public void Missing_texts_are_noticed_before_the_first_page()
    {
        Assert.ThrowsAny<IOException>(new TextFiles(At("nowhere")).CheckComplete);
        Assert.ThrowsAny<IOException>(new TextFiles(folder).CheckComplete);
        // Three of the four languages are not enough. Empty files will do, as the check asks
        // whether they are there, not what they hold.
        foreach (var language in new[] { "ru", "en", "ja" }) File.WriteAllText(At($"text.{language}.txt"), "");
        Assert.ThrowsAny<IOException>(new TextFiles(folder).CheckComplete);
        File.WriteAllText(At("text.zh.txt"), "");
        new TextFiles(folder).CheckComplete();
        new TextFiles(Content.Folder).CheckComplete();
    }

    [Fact]
    public void A_setting_written_twice_counts_as_written_last()
    {
        // The other setting stands between the two, to show that it survives the repeated name.
        File.WriteAllText(At("preferences.json"), """{ "language": 1, "fontsize": 25, "language": 3 }""");
        var preferences = new Preferences(At("preferences.json"), outside);
        Assert.Equal((3, 25), (preferences.Number("language"), preferences.Number("fontsize")));
    }

    [Fact]
    public void A_file_far_too_long_for_a_save_is_damaged_and_its_backup_serves()
    {
        var game = new Game(outside.Doors(new TestDice()) with { Saves = new SaveFolder(folder) });
        game.State.invMoney = 77;
        game.Slots.Write(game.State, 0);
        // The second write turns the first into the backup, which still holds 77 when the save is
        // spoilt below.
        game.Slots.Write(game.State, 0);
        MakeLong("save.vrnd");
        MakeLong("save1.vrnd");
        MakeLong("player2.sav");

        var read = new gameMaster();
        Assert.True(game.Slots.Read(0, read));
        Assert.Equal(77, read.invMoney);
        // Slot 1 has no backup to fall back on, so the damage is reported by an exception.
        Assert.Throws<InvalidDataException>(() => game.Slots.Read(1, read));
        new LegacySaves(outside.Doors(new TestDice()) with { Saves = new SaveFolder(folder) }, game.Slots).Convert();
        Assert.True(File.Exists(At("player2.sav.bad")));
    }

    /// <summary>Takes no room on the disk, but more than an array holds.</summary>
    void MakeLong(string name)
    {
        // Create empties a file that is already there, so nothing of the good content remains.
        using var file = File.Create(At(name));
        file.SetLength(3_000_000_000);
    }

    [Fact]
    public void One_program_holds_a_folder_until_it_ends()
    {
        using (var first = FolderHold.Take(At("new")))
        {
            Assert.NotNull(first);
            // Null means that another holder has the folder. The hold ends with the using block,
            // after which the same folder can be taken again.
            Assert.Null(FolderHold.Take(At("new")));
            using var elsewhere = FolderHold.Take(folder);
            Assert.NotNull(elsewhere);
        }
        using var next = FolderHold.Take(At("new"));
        Assert.NotNull(next);
    }

    [Fact]
    public void A_place_that_takes_no_file_can_be_played_in()
    {
        File.WriteAllText(At("file"), "");
        // The path is a file, so nothing can be put inside it. That must not look like a folder in
        // use, or the game would not start there.
        using var hold = FolderHold.Take(At("file"));
        Assert.NotNull(hold);
    }

    [Fact]
    public void Only_what_a_killed_program_left_unfinished_is_cleared_away()
    {
        // These names come close to an unfinished one but lack the 32 hexadecimal digits before
        // ".new", so they count as the player's own.
        string[] kept = ["save.vrnd", "save.vrnd.bak", "mine.new", "save.vrnd.copy.new"];
        foreach (var name in kept.Append($"save.vrnd.{Guid.NewGuid():N}.new")) File.WriteAllText(At(name), "");
        SafeFile.RemoveUnfinished(folder, outside);
        // Both sides are sorted, since GetFiles promises no order.
        Assert.Equal(kept.Order(), Directory.GetFiles(folder).Select(path => Path.GetFileName(path)).Order());
    }

    [Fact]
    public void Settings_that_cannot_be_written_do_not_stop_the_game()
    {
        File.WriteAllText(At("file"), "");
        var preferences = new Preferences(Path.Combine(At("file"), "preferences.json"), outside);
        preferences.Set("language", 2);
        preferences.Save();
        Assert.Equal(2, preferences.Number("language"));
        // One line in the log covers both the reading and the writing, and the value set stays
        // readable in memory.
        Assert.Single(outside.Logged);
    }

    [Fact]
    public void The_settings_beside_the_program_are_read_or_refused()
    {
        File.WriteAllText(At("settings.json"), """{ "communityOther": "https://example.org/", /* ours */ "savePassword": "1" }""");
        var settings = SettingsFile.Read(At("settings.json"));
        // A value missing from the file keeps its default, and a comment in the JSON is accepted.
        Assert.Equal(("https://example.org/", "1", new GameSettings().SaveSalt), (settings.CommunityOther, settings.SavePassword, settings.SaveSalt));

        File.WriteAllText(At("settings.json"), "savePassword=1");
        // Unlike the player's preferences, this file is refused with an exception when it cannot
        // be read.
        Assert.Throws<InvalidDataException>(() => SettingsFile.Read(At("settings.json")));
    }
}
