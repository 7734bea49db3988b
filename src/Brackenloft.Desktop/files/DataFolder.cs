namespace Brackenloft.Desktop.Files;

/// <summary>Where a run keeps its saves and settings: the folder that was named, the player's own or, for a mere look at a page, one that goes with the run.</summary>
public sealed class DataFolder(Options options) : IDisposable
{
    readonly bool isPassing = options is { DataFolder: null, IsTrial: true };

    public string Path { get; } = options switch
    {
        { DataFolder: { } named } => named,
        { IsTrial: true } => Directory.CreateTempSubdirectory("brackenloft-").FullName,
        _ => System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Brackenloft"),
    };

    public void Dispose()
    {
        if (isPassing) Directory.Delete(Path, recursive: true);
    }
}
