using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>People are one ink; only what they carry has a colour.</summary>
public static class People
{
    /// <summary>Somebody standing. <paramref name="details"/> adds what this one carries or wears, in the measure of the body.</summary>
    public static void Person(this Stage stage, double at, double tall, bool mirrored = false, double above = 0, Action<SKCanvas>? details = null) =>
        stage.Stand(at, tall, c =>
        {
            Body(c, stage.Inks.Ink);
            details?.Invoke(c);
        }, above, mirrored);

    /// <summary>Somebody with a head scarf and a long coat.</summary>
    public static void Scarf(this Stage stage, double at, double tall, SKColor cloth, bool mirrored = false, Action<SKCanvas>? details = null)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M-.15,0C-.15,-.3 -.13,-.66 -.05,-.76H.08C.14,-.66 .17,-.3 .17,0z", ink);
            c.Oval(.03, -.84, .055, .065, ink);
            c.Shape($"M.06,-.91C-.02,-.97 -.09,-.9 -.08,-.8L-.14,-.64L.07,-.74C.02,-.8 .02,-.86 .06,-.91z", stage.Inks.Indoors(cloth));
            details?.Invoke(c);
        }, mirrored: mirrored);
    }

    /// <summary>Somebody dancing, both arms in the air.</summary>
    public static void Dancer(this Stage stage, double at, double tall, SKColor rim, bool mirrored = false)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            Figure(c, rim);
            c.Translate(.018f, .012f);
            Figure(c, ink);
        }, mirrored: mirrored);

        static void Figure(SKCanvas c, SKColor color)
        {
            c.Shape($"M-.09,-.46H.08L.1,-.24L.2,0H.12L.01,-.24L-.12,0H-.2L-.08,-.26z", color);
            c.Shape($"M-.1,-.4C-.06,-.5 -.1,-.62 -.1,-.72C-.06,-.77 .07,-.77 .11,-.72C.1,-.62 .06,-.5 .1,-.4z", color);
            c.Oval(.02, -.85, .055, .068, color);
            c.Outline($"M-.08,-.71L-.2,-.86L-.13,-1.04", color, .05);
            c.Outline($"M.09,-.71L.23,-.8L.25,-1", color, .05);
        }
    }

    /// <summary>Somebody under an umbrella, its edge caught by the lamp.</summary>
    public static void Umbrella(this Stage stage, double at, double tall, SKColor cloth)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            Body(c, inks.Ink);
            c.Rectangle(.10, -1.12, .014, .55, inks.Ink);
            c.Shape($"M-.30,-.93C-.24,-1.22 .42,-1.22 .48,-.93C.40,-.98 .30,-.98 .22,-.93C.14,-.98 .04,-.98 -.04,-.93C-.12,-.98 -.22,-.98 -.30,-.93z", cloth);
            c.Outline($"M.12,-1.148C.3,-1.14 .42,-1.06 .47,-.94", inks.Shine, .02);
        });
    }

    /// <summary>Somebody with a cap and a case.</summary>
    public static void Traveller(this Stage stage, double at, double tall, bool mirrored = false, SKColor? luggage = null)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            Body(c, ink);
            c.RoundRectangle(.11, -.36, .17, .15, .02, luggage ?? ink);
            c.Shape($"M-.065,-.89c0,-.06 .13,-.07 .135,-.01l.03,.02z", ink);
        }, mirrored: mirrored);
    }

    /// <summary>The one who is awake when the square is not.</summary>
    public static void Sweeper(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            Body(c, inks.Ink);
            c.Rectangle(-.11, -.52, .2, .05, Inks.Ochre);
            c.Outline($"M.06,-.66L.24,-.48", inks.Ink, .06);
            c.Line(.14, -.72, .42, -.1, inks.Ink, .025);
            c.Shape($"M.38,-.14l.08,-.03l.12,.17h-.2z", Inks.Ochre);
        });
    }

    /// <summary>Somebody carrying a box in front of them.</summary>
    public static void Porter(this Stage stage, double at, double tall, bool mirrored = false)
    {
        var inks = stage.Inks;
        var card = Mix(Color("#C29A66"), inks.Ink, inks.ByLight(.05, .4));
        stage.Stand(at, tall, c =>
        {
            Body(c, inks.Ink);
            c.Rectangle(.08, -.72, .3, .26, card);
            c.Rectangle(.08, -.62, .3, .03, Mix(card, inks.Ink, .4));
            c.Outline($"M.02,-.68L.08,-.48L.26,-.46", inks.Ink, .06);
        }, mirrored: mirrored);
    }

    /// <summary>Somebody taking a picture of something small.</summary>
    public static void Photographer(this Stage stage, double at, double tall, bool mirrored = false)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            Body(c, inks.Ink);
            c.Outline($"M.03,-.7L.2,-.66L.21,-.8", inks.Ink, .05);
            c.RoundRectangle(.17, -.88, .09, .1, .02, inks.Ink);
            c.Oval(.265, -.83, .02, .025, inks.Shine);
        }, mirrored: mirrored);
    }

    /// <summary>Somebody sitting, seen from the side, on a seat <paramref name="above"/> the floor.</summary>
    public static void Sitting(this Stage stage, double at, double tall, double above, bool mirrored = false, Action<SKCanvas>? details = null)
    {
        var ink = stage.Inks.Ink;
        stage.Stand(at, tall, c =>
        {
            c.Shape($"M-.16,.02C-.2,-.3 -.14,-.56 .02,-.58C.16,-.56 .16,-.3 .14,-.16H.42C.48,-.16 .5,-.1 .5,-.04L.52,.42H.64V.48H.4L.36,.06z", ink);
            c.Oval(.08, -.72, .1, .12, ink);
            details?.Invoke(c);
        }, above, mirrored);
    }

    /// <summary>Two people on chairs, face to face; <paramref name="apart"/> is the way from each to the middle. When nobody is there, the chairs are.</summary>
    public static void FaceToFace(this Stage stage, double at, double apart, bool isEmpty = false)
    {
        foreach (var side in (int[])[-1, 1])
        {
            stage.Chair(at + side * apart, .32, mirrored: side > 0);
            if (!isEmpty) stage.Sitting(at + side * apart, .35, .16, mirrored: side > 0);
        }
    }

    /// <summary>Head and shoulders of somebody behind a counter or a window, <paramref name="wide"/> at the shoulders.</summary>
    public static void Bust(this SKCanvas canvas, double x, double foot, double wide, SKColor ink)
    {
        canvas.Oval(x, foot - wide * .82, wide * .2, wide * .25, ink);
        canvas.Arch(x - wide / 2, foot, wide, wide * .56, ink);
    }

    static void Body(SKCanvas c, SKColor ink)
    {
        c.Shape($"M-.10,0l.03,-.34h.14l.05,.34h-.06l-.055,-.26l-.05,.26z", ink);
        c.Shape($"M-.12,-.24c0,-.2 0,-.42 .05,-.53c.04,-.04 .11,-.04 .15,0c.05,.12 .06,.34 .07,.53z", ink);
        c.Oval(.005, -.86, .055, .068, ink);
    }
}
