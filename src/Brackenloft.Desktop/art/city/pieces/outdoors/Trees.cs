using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Trees are one flat crown each, one half of it in the shade, their branches showing through.</summary>
public static class Trees
{
    /// <summary>An old lime tree with a round crown.</summary>
    public static void Lime(this Stage stage, double at, double tall, SKColor leaf, bool mirrored = false)
    {
        var (crown, bark) = (stage.Inks.Outdoors(leaf), stage.Inks.Ink);
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M0,-1C.25,-1 .37,-.8 .37,-.6C.37,-.38 .22,-.25 0,-.25C-.22,-.25 -.37,-.38 -.37,-.6C-.37,-.8 -.25,-1 0,-1z", crown);
            c.Shape($"M0,-1C.25,-1 .37,-.8 .37,-.6C.37,-.38 .22,-.25 0,-.25C.12,-.36 .04,-.44 .11,-.55C.18,-.68 .06,-.78 0,-1z", Mix(crown, bark, .25));
            c.Shape($"M-.045,0L-.02,-.3L0,-.84L.02,-.3L.045,0z", bark);
            c.Outline($"M0,-.42L.15,-.6M0,-.36L-.17,-.56M0,-.6L-.1,-.74M0,-.58L.08,-.7", bark, .014);
        }, mirrored: mirrored);
    }

    /// <summary>The trunk of a birch, so near that its crown is out of sight; <paramref name="wide"/> as a share of the picture's height.</summary>
    public static void Birch(this Stage stage, double at, double wide, int seed)
    {
        var random = new Random(seed);
        var (bark, ink) = (stage.Inks.ByLight(Color("#F4EEE0"), Mix(Color("#8C98AC"), stage.Inks.Ink, .35 * stage.Inks.Deep)), stage.Inks.Ink);
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M{-wide * .62},0L{-wide / 2},-.1L{-wide * .4},-1H{wide * .4}L{wide / 2},-.1L{wide * .62},0z", bark);
            c.Shape($"M{wide * .1},0L{wide * .14},-1H{wide * .4}L{wide / 2},-.1L{wide * .62},0z", Mix(bark, ink, .2));
            for (var y = -.97; y < -.03; y += .05 + random.NextDouble() * .07)
            {
                var (side, length) = (random.Next(2) == 0 ? -1 : 1, wide * (.2 + random.NextDouble() * .4));
                c.Shape($"M{side * wide * .46},{y - .012}L{side * (wide * .46 - length)},{y}L{side * wide * .46},{y + .012}z", ink);
            }
        });
    }
}
