/*
 * Turns the names of saves into paths in one folder and leaves the delicate work to SafeFile: the
 * length check before reading, the replacing and the repeated tries of a move.
 */
namespace Brackenloft.Desktop.Files;

public sealed class SaveFolder(string folder) : ISaveFolder
{
    public string PathOf(string name) => Path.Combine(folder, name);

    public bool Exists(string name) => File.Exists(PathOf(name));

    public byte[] Read(string name)
    {
        SafeFile.CheckLength(PathOf(name));
        return File.ReadAllBytes(PathOf(name));
    }

    public void Replace(string name, string content, bool isFormerKept) =>
        SafeFile.Write(PathOf(name), content, isFormerKept ? PathOf(ISaveFolder.BackupOf(name)) : null);

    public void SetAside(string name, string newName)
    {
        var target = PathOf(newName);
        // With "a" and "a2" taken, the move goes to "a3".
        for (var number = 2; File.Exists(target); number++) target = PathOf($"{newName}{number}");
        SafeFile.Persist(() => File.Move(PathOf(name), target));
    }
}
