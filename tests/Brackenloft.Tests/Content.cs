namespace Brackenloft.Tests;

/// <summary>The texts as they ship.</summary>
static class Content
{
    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");

    public static readonly ITexts Texts = new TextFiles(Folder);
}
