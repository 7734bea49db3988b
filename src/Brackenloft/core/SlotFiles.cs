using System.Text;

namespace Brackenloft;

/// <summary>The six save files: written whole, read into a spare state first, never lost to a fault.</summary>
public sealed class SlotFiles(Doors doors)
{
    public const int Count = 6;

    readonly ISaveFolder folder = doors.Saves;
    readonly SaveCipher cipher = new(doors.Settings);

    /// <summary>Slots whose own file is known to be whole, since it was read or written in this run.</summary>
    readonly HashSet<int> whole = [];

    public static string NameOf(int slot) => slot > 0 ? $"save{slot}.vrnd" : "save.vrnd";

    /// <summary>The slot's full path, for log lines.</summary>
    public string PathOf(int slot) => folder.PathOf(NameOf(slot));

    /// <summary>A slot whose file the player has deleted is empty, whatever backup lies beside it.</summary>
    public bool Exists(int slot) => folder.Exists(NameOf(slot));

    /// <summary>Writes the slot's file. The former one stays beside it as a backup, unless it is damaged and there is a better one.</summary>
    /// <exception cref="IOException">The folder takes no file; what it held is unharmed.</exception>
    public void Write(gameMaster gm, int slot)
    {
        var isFormerKept = whole.Contains(slot) || !folder.Exists(ISaveFolder.BackupOf(NameOf(slot))) || Exists(slot) && IsWhole(slot);
        folder.Replace(NameOf(slot), cipher.Encrypt(SaveSchema.Write(gm)), isFormerKept);
        whole.Add(slot);
    }

    bool IsWhole(int slot)
    {
        try
        {
            SaveSchema.Read(ReadText(slot), new gameMaster());
            return true;
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Lays the slot's values over <paramref name="gm"/>, all or none. A damaged file gives way to its backup.</summary>
    /// <returns>Whether the backup had to serve.</returns>
    /// <exception cref="InvalidDataException">Neither the file nor its backup is a save.</exception>
    public bool Read(int slot, gameMaster gm)
    {
        var name = NameOf(slot);
        var backup = ISaveFolder.BackupOf(name);
        try
        {
            TakeOver(name, gm);
            whole.Add(slot);
            return false;
        }
        catch (InvalidDataException fault) when (folder.Exists(backup))
        {
            whole.Remove(slot);
            doors.Log.Write(LogLevel.Warning, $"{folder.PathOf(name)} is damaged ({fault.Message}); its backup serves");
        }
        TakeOver(backup, gm);
        return true;
    }

    /// <summary>The text inside a slot's file, whatever it may say.</summary>
    /// <exception cref="InvalidDataException">The file is no save file.</exception>
    public string ReadText(int slot) => ReadText(NameOf(slot));

    string ReadText(string name) => cipher.Decrypt(Encoding.UTF8.GetString(folder.Read(name)));

    void TakeOver(string name, gameMaster gm)
    {
        var read = new gameMaster();
        SaveSchema.Copy(gm, read);
        SaveSchema.Read(ReadText(name), read);
        MakePlayable(read);
        SaveSchema.Copy(read, gm);
    }

    /// <summary>Sets right what scenes count on or index tables by, whoever wrote the file.</summary>
    static void MakePlayable(gameMaster gm)
    {
        gm.counter = Math.Clamp(gm.counter, 0, int.MaxValue / 2); // a thousand years to go
        gm.year = Math.Clamp(gm.year, 2016, 8_000);
        gm.day = Math.Clamp(gm.day, 1, 31);
        // Old saves may hold hours and minutes that still wait to be carried
        gm.hour = Math.Clamp(gm.hour, 0, 99);
        gm.minute = Math.Clamp(gm.minute, 0, 999);
        gm.station = Math.Clamp(gm.station, 0, 13);
        if (gm.scene == SceneNumber.Metro && gm.station == 0) gm.station = 1;
        gm.activeTable = Math.Clamp(gm.activeTable, 0, 4);
        gm.month = Math.Clamp(gm.month, 1, 12);
        gm.weekday = Math.Clamp(gm.weekday, 1, 7);
        gm.socket = Math.Clamp(gm.socket, 0, Count - 1);
        Flat.KeepInRange(gm);
        if (gm.qOwl_02 == MannersStage.ShiftsWorked && gm.owlBK == null) gm.qOwl_02 = MannersStage.ShiftsOffered; // the shifts start over rather than fail
    }
}
