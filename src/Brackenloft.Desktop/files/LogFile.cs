using System.Globalization;

namespace Brackenloft.Desktop.Files;

/// <summary>What happened in this run and, beside it, in the one before. The game goes on when nothing can be written.</summary>
public sealed class LogFile : ILog, IDisposable
{
    readonly StreamWriter? writer;

    public LogFile(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            if (File.Exists(path)) File.Move(path, path + ".old", overwrite: true);
            // Without a buffer nothing is left over that would fail again on closing, when the disk is full.
            writer = new StreamWriter(new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0)) { AutoFlush = true };
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine("No log file: " + fault.Message);
        }
    }

    public void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Error) Console.Error.WriteLine(message);
        try
        {
            writer?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {level} {message}"));
        }
        catch (IOException)
        {
            // a full disk
        }
    }

    public void Dispose() => writer?.Dispose();
}
