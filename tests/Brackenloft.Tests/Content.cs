namespace Brackenloft.Tests;

/// <summary>The texts as they ship. A missing file is a fault, not a log line.</summary>
static class Content
{
    sealed class Alarm : ILog
    {
        public void Write(LogLevel level, string message) => throw new FileNotFoundException(message);
    }

    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");

    public static readonly ITexts Texts = new TextFiles(Folder, new Alarm());
}
