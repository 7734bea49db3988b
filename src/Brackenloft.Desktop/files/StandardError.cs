namespace Brackenloft.Desktop.Files;

/// <summary>For a run that may write no log file of its own.</summary>
public sealed class StandardError : ILog
{
    public void Write(LogLevel level, string message)
    {
        if (level != LogLevel.Info) Console.Error.WriteLine(message);
    }
}
