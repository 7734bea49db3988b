/*
 * Checks current save files, from key order and cipher up to what the player sees when a file is
 * damaged, missing or cannot be written. The tests drive a Play whose Outside keeps files in
 * memory, so a test can spoil or delete one between saving and loading. Slot 0 is "save.vrnd",
 * slot 2 is "save2.vrnd", and a backup adds ".bak". Play.At already leaves a save in slot 0, so
 * one further SavePlayer is enough to produce a backup.
 */
using System.Text;

namespace Brackenloft.Tests.Core;

public sealed class SaveTests
{
    [Fact]
    public void A_save_holds_every_key_in_its_old_order()
    {
        // The sequences are compared in order, so a key that is added, removed or moved fails the
        // test until the list in the text file agrees.
        var known = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "core", "save-keys.txt"));
        Assert.Equal(known, SaveSchema.Values.Select(value => value.Key));
    }

    // Made with openssl and an independent key derivation
    [Theory]
    [InlineData("{\"scene\":1}", "61QIQ+c1SzFZNgdpsoJT7Q==")]
    [InlineData("0123456789abcdef", "SGiAZjQPewVcK3U+U4pV/q==")]
    [InlineData("{\"pSvalkaOrder\":\"Диван №2 ₽\"}", "kSxae44ptlVmxXFr4fK/4gJw+2m6/EIoD+zfyobIYTzHBbk230YxJnaE9XSKsPrs")]
    [InlineData("", "")]
    public void The_cipher_is_the_one_that_old_saves_were_written_with(string plain, string cipher)
    {
        var saves = new SaveCipher(new GameSettings());
        // The 16-byte sample encrypts to just 16 bytes, so a text that fills its block gets no
        // extra one, while the shorter JSON is filled up to 16 and must come back without the
        // filling.
        Assert.Equal(cipher, saves.Encrypt(Encoding.UTF8.GetBytes(plain)));
        Assert.Equal(plain, saves.Decrypt(cipher));
    }

    [Fact]
    public void What_is_saved_is_loaded()
    {
        var play = new Play();
        var gm = play.State;
        NewGame.Reset(gm, play.Dice, "1", 1);
        gm.owlBK = [1, 2, 3, 1, 2, -4, 0];
        gm.parnasInventory = new long[101];
        // Five billion is beyond the 2,147,483,647 of an int, so this fails if the inventory is
        // narrowed on its way through the file.
        gm.parnasInventory[0] = 5_000_000_000;
        gm.flProgress = 33.1;
        gm.monthtex = "июня";
        gm.bar[3].spdo[7] = 2;
        gm.ans_spdo[34] = 9;
        play.Game.Slots.Write(gm, 2);

        var loaded = new gameMaster();
        Assert.False(play.Game.Slots.Read(2, loaded));
        // Comparing the written forms covers each key of the schema at once, without naming the
        // fields.
        Assert.Equal(SaveSchema.Write(gm), SaveSchema.Write(loaded));
        Assert.Null(loaded.hoteldata);
        // A first write to a slot leaves one file and no backup.
        Assert.Equal(["save2.vrnd"], play.Outside.Files.Keys);
    }

    [Fact]
    public void Keys_that_a_save_lacks_keep_their_values_and_unknown_ones_are_passed_over()
    {
        var play = new Play();
        Put(play, 0, "{\"invMoney\":77,\"tomorrow\":[1,2]}");
        // The value is set after the file is made and is absent from it, so 42 can survive only if
        // Read leaves missing keys alone.
        play.State.parMood = 42;
        play.Game.Slots.Read(0, play.State);
        Assert.Equal((77, 42), (play.State.invMoney, play.State.parMood));
    }

    [Theory]
    [InlineData("")]
    [InlineData("not base64 at all!")]
    [InlineData("QUJD")] // no whole block
    [InlineData("61QIQ+c1SzFZNgdpsoJT7QAAAAAAAAAAAAAAAAAAAAA=")] // a foreign key gives noise
    public void A_damaged_save_is_refused_kept_and_told(string content)
    {
        var play = new Play();
        play.Outside.Files["save1.vrnd"] = content;
        play.State.invMoney = 123;

        // Pressed through the dialogs rather than read directly, to show that the failure ends in
        // a message with the title still up, and that neither state nor file has changed.
        play.Press("loadgame", "slot1");

        Assert.Equal("message", play.Screen.Dialogs[^1].Name);
        Assert.Equal(123, play.State.invMoney);
        Assert.Equal(content, play.Outside.Files["save1.vrnd"]);
        Assert.NotNull(play.Screen.Title);
    }

    /// <summary>
    /// These files decrypt well but hold a list of the wrong length, text for a number, a number
    /// too large for an int, or a list in place of the object.
    /// </summary>
    [Theory]
    [InlineData("{\"owlBK\":[1,2]}")]
    [InlineData("{\"invMoney\":\"many\"}")]
    [InlineData("{\"day\":99999999999}")]
    [InlineData("[1]")]
    public void A_save_with_wrong_values_changes_nothing(string json)
    {
        var play = new Play();
        Put(play, 0, json);
        // The snapshot is text, so it cannot change along with the state. Read has to check the
        // whole file before it assigns anything, or a late error would leave a half-loaded game.
        var before = SaveSchema.Write(play.State);
        Assert.Throws<InvalidDataException>(() => play.Game.Slots.Read(0, play.State));
        Assert.Equal(before, SaveSchema.Write(play.State));
    }

    [Fact]
    public void A_damaged_save_gives_way_to_its_backup()
    {
        var play = Play.At(SceneTable.Nevsky);
        play.Game.SavePlayer();
        // Forty Base64 characters make 30 bytes, which is no multiple of the 16-byte block, so the
        // file can no longer be decrypted.
        play.Outside.Files["save.vrnd"] = play.Outside.Files["save.vrnd"][..40];

        play.Game.LoadPlayer(0);
        play.Game.Step(0);

        Assert.Equal("game" + Message.BackupServed, play.Screen.Dialogs.Single().Text);
        Assert.Equal(1, play.State.scene);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_damaged_save_never_takes_the_place_of_its_good_backup(bool isLoadedFirst)
    {
        var outside = Play.At(SceneTable.Nevsky).Reload().Outside;
        var backup = outside.Files["save.vrnd.bak"];
        outside.Files["save.vrnd"] = "damaged";

        var play = new Play(outside);
        // There are two ways to meet the damaged file: loading it, which falls back to the backup,
        // or starting anew, which saves over it on arrival.
        if (isLoadedFirst) play.Press("loadgame", "slot0");
        else play.StartNew().Arrive(SceneTable.Nevsky);
        Assert.DoesNotContain("damaged", outside.Files.Values);
        play.Game.SavePlayer();
        Assert.Equal(1, play.State.scene);
        Assert.NotEqual("damaged", outside.Files["save.vrnd"]);
        // After a load the good backup must still be the one from before, although a save has been
        // written since.
        if (isLoadedFirst) Assert.Equal(backup, outside.Files["save.vrnd.bak"]);

        // A save moves the former file into the backup, so damage left in the main file would
        // surface there only now.
        play.Game.SavePlayer();
        Assert.DoesNotContain("damaged", outside.Files.Values);
    }

    /// <summary>
    /// Each number fits an int, so the type check lets it pass and the values themselves must be
    /// brought into range.
    /// </summary>
    [Theory]
    [InlineData("{\"year\":1999999970,\"day\":99999,\"hour\":2000000000,\"minute\":2147483647,\"counter\":2147483647}")]
    [InlineData("{\"year\":-5,\"day\":-2147483648,\"hour\":-1,\"minute\":-1,\"counter\":-1}")]
    public void An_impossible_date_becomes_one_that_can_be_played(string json)
    {
        var play = new Play();
        Put(play, 0, json);
        play.Press("loadgame", "slot0").Arrive(SceneTable.Dolphin);
        // Six more arrivals let time run on from the corrected date; a counter left at
        // 2,147,483,647 would wrap to a negative number as minutes are added.
        for (var i = 0; i < 3; i++) play.CloseDialogs().Arrive(SceneTable.Nevsky).Arrive(SceneTable.Hospital);
        Assert.InRange(play.State.year, 2016, 8_001);
        Assert.InRange(play.State.day, 1, 31);
        Assert.True(play.State.counter > 0);
    }

    [Fact]
    public void A_slot_whose_file_was_deleted_is_empty_though_its_backup_is_there()
    {
        var play = Play.At(SceneTable.Nevsky);
        play.Game.SavePlayer();
        var backup = play.Outside.Files["save.vrnd.bak"];
        play.Outside.Files.Remove("save.vrnd");

        play.Press("Button18").Press("main_menu", "load");
        // The caption must not offer the backup as a saved game, and pressing the slot leaves the
        // load dialog open.
        Assert.DoesNotContain("#1▐", play.Screen.Dialogs[^1].Slots[0].Caption);
        play.Press("slot0");
        Assert.Equal("load", play.Screen.Dialogs[^1].Name);

        play.Press("back", "back");
        // With no main file to move aside, this save must leave the existing backup as it was.
        play.Game.SavePlayer();
        Assert.Equal(backup, play.Outside.Files["save.vrnd.bak"]);
    }

    [Fact]
    public void A_full_disk_is_told_and_the_game_goes_on()
    {
        var play = Play.At(SceneTable.Nevsky);
        play.Outside.IsFull = true;
        play.Press("Button18").Press("main_menu", "save", "slot3");
        Assert.Equal("game" + Message.SaveFailed, play.Screen.Dialogs.Single().Text);
        // The failed save to slot 3 must not make it the current slot, so socket stays at 0.
        Assert.Equal(0, play.State.socket);

        // As nothing was saved, leaving asks first: the title returns only after "yes".
        play.Press("closeMessage", "main_menu", "exit");
        Assert.Null(play.Screen.Title);
        play.Press("yes");
        Assert.NotNull(play.Screen.Title);
    }

    [Fact]
    public void A_save_after_a_night_in_hospital_shows_a_real_hour()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.hour = 20).Arrive(SceneTable.Hospital);
        // The stay runs past midnight from 20:00, so the hour must wrap to 4 and not be shown as
        // 28.
        Assert.Contains(", 4:00, ", play.Outside.Stored["shortdescription0"].ToString());
    }

    [Fact]
    public void A_slot_file_copied_from_another_slot_saves_into_its_own()
    {
        var play = Play.At(SceneTable.Nevsky);
        play.Outside.Files["save4.vrnd"] = play.Outside.Files["save.vrnd"];
        // The copied content was written for slot 0; the slot it is loaded from has to win over
        // the number stored inside.
        play.Game.LoadPlayer(4);
        play.Game.Step(0);
        Assert.Equal(4, play.State.socket);
    }

    /// <summary>
    /// Encrypts the JSON as the game would, so that a test reaches the checks on the values and is
    /// not stopped by the cipher. It writes no backup that a load could fall back on.
    /// </summary>
    static void Put(Play play, int slot, string json) =>
        play.Outside.Files[SlotFiles.NameOf(slot)] = new SaveCipher(new GameSettings()).Encrypt(Encoding.UTF8.GetBytes(json));
}
