using System.Formats.Nrbf;

namespace Brackenloft;

/// <summary>
/// Turns the binary saves of the game's first version into save slots. The file is read as plain data:
/// one record of a known class, numbers, texts and arrays of bounded length; nothing in it is ever run.
/// </summary>
public sealed class LegacySaves(Doors doors, SlotFiles files)
{
    const int LongestArray = 10_000;

    public static string NameOf(int slot) => slot > 0 ? $"player{slot}.sav" : "player.sav";

    /// <summary>Converts every old save there is. A file that cannot be read is set aside, never deleted.</summary>
    public void Convert()
    {
        for (var slot = 0; slot < SlotFiles.Count; slot++)
        {
            var name = NameOf(slot);
            if (!doors.Saves.Exists(name))
            {
                doors.Log.Write(LogLevel.Info, "No save to convert in slot " + slot);
                continue;
            }

            gameMaster? converted;
            try
            {
                converted = Read(doors.Saves.Read(name), slot);
            }
            catch (Exception fault) when (fault is not OutOfMemoryException)
            {
                // Whatever a foreign file makes the reader stumble over, the game starts.
                doors.Log.Write(LogLevel.Warning, $"Bad save file in slot {slot}: {fault.Message}");
                Attempt(slot, () => doors.Saves.SetAside(name, name + ".bad"));
                continue;
            }

            if (converted == null)
            {
                // The folder belongs to another program too: nothing more is touched.
                doors.Log.Write(LogLevel.Info, "No save to convert");
                return;
            }

            Attempt(slot, () =>
            {
                files.Write(converted, slot);
                doors.Log.Write(LogLevel.Info, "Converted Json saved in " + files.PathOf(slot));
                doors.Saves.SetAside(name, name + ".converted");
                // A newer game that stood in the slot must outlive the next save.
                var newer = ISaveFolder.BackupOf(SlotFiles.NameOf(slot));
                if (doors.Saves.Exists(newer)) doors.Saves.SetAside(newer, SlotFiles.NameOf(slot) + ".newer");
            });
        }
    }

    /// <summary>A full or read-only folder leaves the old file where it is, for the next start.</summary>
    void Attempt(int slot, Action work)
    {
        try
        {
            work();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            doors.Log.Write(LogLevel.Warning, $"Bad save file in slot {slot}: {fault.Message}");
        }
    }

    gameMaster? Read(byte[] content, int slot)
    {
        using var stream = new MemoryStream(content);
        if (NrbfDecoder.Decode(stream) is not ClassRecord record || record.TypeName.Name != "PlayerData") return null;

        var gm = new gameMaster { qOwlYuriAlive = true, qOwlVinceAlive = true };
        foreach (var value in SaveSchema.Values)
        {
            if (record.HasMember(value.Key)) value.Set(gm, ValueOf(record, value));
        }
        gm.socket = slot;
        gm.hotelroom_New = Repack(record, "hotelroom", slot, stride: 10, columns: 8, firstRow: 1);
        gm.hotelguests_New = Repack(record, "hotelguests", slot, stride: 13, columns: 12, firstRow: 0);
        gm.hotelstaff_New = Repack(record, "hotelstaff", slot, stride: 13, columns: 12, firstRow: 0);
        return gm;
    }

    /// <summary>Money and storage were 32 bits wide once.</summary>
    static object? ValueOf(ClassRecord record, SavedValue value)
    {
        if (value.Type == typeof(int)) return record.GetInt32(value.Key);
        if (value.Type == typeof(bool)) return record.GetBoolean(value.Key);
        if (value.Type == typeof(long)) return (long)record.GetInt32(value.Key);
        if (value.Type == typeof(double)) return record.GetDouble(value.Key);
        if (value.Type == typeof(string)) return record.GetString(value.Key);
        var cells = (record.GetArrayRecord(value.Key) as SZArrayRecord<int>)?.GetArray();
        if (cells is { Length: > LongestArray }) throw new InvalidDataException(value.Key + " is too long");
        // An earlier version may have known fewer things; a save must have them all.
        if (cells != null && SaveSchema.Lengths.TryGetValue(value.Key, out var length)) Array.Resize(ref cells, length);
        return value.Type == typeof(long[]) ? cells?.Select(cell => (long)cell).ToArray() : cells;
    }

    /// <summary>Lays a grid's rows out one behind the other. Row r goes to the stride that begins at r minus the first row.</summary>
    int[] Repack(ClassRecord record, string grid, int slot, int stride, int columns, int firstRow)
    {
        var cells = new int[SaveSchema.Lengths[grid + "_New"]];
        try
        {
            if (record.GetArrayRecord(grid) is not { Rank: 2 } array || (long)array.Lengths[0] * array.Lengths[1] > LongestArray)
                throw new InvalidDataException("no grid");
            var rows = (int[,])array.GetArray(typeof(int[,]), allowNulls: false);
            for (var row = firstRow; row < rows.GetLength(0); row++)
            {
                var start = stride * (row - firstRow);
                if (start + columns >= cells.Length) throw new InvalidDataException("too many rows");
                for (var column = 1; column <= columns; column++) cells[start + column] = rows[row, column];
            }
        }
        catch (Exception fault) when (fault is InvalidDataException or IndexOutOfRangeException or InvalidOperationException
            or KeyNotFoundException or InvalidCastException or NotSupportedException)
        {
            doors.Log.Write(LogLevel.Warning, $"{grid}_New problems in slot {slot}");
        }
        return cells;
    }
}
