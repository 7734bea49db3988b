namespace Brackenloft.Desktop.Files;

/// <summary>
/// One program at a time works in a data folder. The system keeps the hold and gives it up with the program, however that ends:
/// the file that stays behind means nothing.
/// </summary>
public sealed class FolderHold : IDisposable
{
    readonly FileStream? file;

    FolderHold(FileStream? file) => this.file = file;

    /// <returns>Null when another program works there.</returns>
    public static FolderHold? Take(string folder)
    {
        var path = Path.Combine(folder, "in-use.lock");
        try
        {
            Directory.CreateDirectory(folder);
            // Reading is enough for a hold, and works on a full disk.
            return new FolderHold(new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return new FolderHold(null); // a folder that takes no file can be played in, and nobody else saves there either
        }
    }

    public void Dispose() => file?.Dispose();
}
