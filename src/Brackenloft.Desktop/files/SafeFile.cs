namespace Brackenloft.Desktop.Files;

/// <summary>Writing that leaves either the old file or the whole new one, whatever happens on the way.</summary>
public static class SafeFile
{
    const int Attempts = 5, PauseMilliseconds = 30;
    const string Unfinished = ".new";

    /// <param name="backup">Where the former content stays, if it is to stay.</param>
    public static void Write(string path, string content, string? backup = null)
    {
        var folder = Path.GetDirectoryName(path)!;
        Directory.CreateDirectory(folder);
        var fresh = Path.Combine(folder, $"{Path.GetFileName(path)}.{Guid.NewGuid():N}{Unfinished}");
        try
        {
            using (var file = new FileStream(fresh, FileMode.CreateNew, FileAccess.Write))
            {
                using (var writer = new StreamWriter(file, leaveOpen: true)) writer.Write(content);
                file.Flush(flushToDisk: true);
            }
            Persist(() =>
            {
                // The file itself never leaves its place, not even between two steps: a missing one was deleted by the player.
                if (backup != null && File.Exists(path)) File.Copy(path, backup, overwrite: true);
                File.Move(fresh, path, overwrite: true);
            });
        }
        catch
        {
            // What made the writing fail is the news; a leftover that can't be removed either is not.
            try { File.Delete(fresh); }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
            throw;
        }
    }

    /// <summary>No file of ours is longer than the longest save. One that is would only fill the memory.</summary>
    /// <exception cref="InvalidDataException">It is too long to be read.</exception>
    public static void CheckLength(string path)
    {
        var length = new FileInfo(path).Length;
        if (length > ISaveFolder.LongestSave) throw new InvalidDataException($"{length:N0} bytes are too many for {Path.GetFileName(path)}");
    }

    /// <summary>Clears away what programs that were killed while writing have left. Nobody may be writing there now.</summary>
    public static void RemoveUnfinished(string folder, ILog log)
    {
        try
        {
            foreach (var path in Directory.GetFiles(folder, "*" + Unfinished).Where(IsUnfinished)) File.Delete(path);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            log.Write(LogLevel.Warning, "Unfinished files stay: " + fault.Message);
        }
    }

    static bool IsUnfinished(string path) =>
        Guid.TryParseExact(Path.GetExtension(Path.GetFileNameWithoutExtension(path)).TrimStart('.'), "N", out _);

    /// <summary>A virus scanner or a cloud folder often holds a file for a moment.</summary>
    public static void Persist(Action work)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                work();
                return;
            }
            catch (Exception fault) when (attempt < Attempts && fault is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(PauseMilliseconds);
            }
        }
    }
}
