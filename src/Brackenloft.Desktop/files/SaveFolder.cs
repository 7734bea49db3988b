namespace Brackenloft.Desktop.Files;

public sealed class SaveFolder(string folder) : ISaveFolder
{
    public string PathOf(string name) => Path.Combine(folder, name);

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name)
    {
        var path = PathOf(name);
        var length = new FileInfo(path).Length;
        if (length > ISaveFolder.LongestSave) throw new InvalidDataException($"{length:N0} bytes are too many for a save");
        return File.ReadAllBytes(path);
    }

    public void Replace(string name, string content) =>
        SafeFile.Write(PathOf(name), content, PathOf(ISaveFolder.BackupOf(name)));

    public void SetAside(string name, string newName)
    {
        var target = PathOf(newName);
        for (var number = 2; File.Exists(target); number++) target = PathOf($"{newName}{number}");
        SafeFile.Persist(() => File.Move(PathOf(name), target));
    }
}
