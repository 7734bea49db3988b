using Brackenloft.Desktop.Art;
using SkiaSharp;

namespace Brackenloft.Tests;

public sealed class PostersTests
{
    /// <summary>The entries of the inventory; what has no drawing of its own would look like a parcel.</summary>
    const string Entries = """
        phone debitCardRub bookBible bookBarista calendula shoker card1 card2 card3 card4 card5
        vinceLetter1 vinceLetter2 vinceLetter3 vinceLetter4 vinceLetter5 anyaLetter matreshka brochure medkit dice ikonka shanezhka jager
        kulon goldchain muskeet saber statue oldcoin udochka vodka wine whisky paketProduktov buterbrod wd40 energydrink maniacEvidence
        raicheCard safeKey safeCode numberVince noteVince photoVince policeJack policeSpray policeFlashball
        """;

    [Fact]
    public void Every_carried_thing_can_be_told_from_all_others()
    {
        var entries = Entries.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var lookalikes = entries.Append("something unknown").GroupBy(Icon).Where(group => group.Count() > 1).Select(group => string.Join(", ", group));
        Assert.Empty(lookalikes);
    }

    static string Icon(string item)
    {
        using var surface = SKSurface.Create(new SKImageInfo(26, 26, SKColorType.Rgba8888));
        Icons.Item(surface.Canvas, SKRect.Create(26, 26), item, SKColors.White);
        using var picture = surface.Snapshot();
        using var pixels = picture.PeekPixels();
        return Convert.ToBase64String(pixels.GetPixelSpan());
    }
}
