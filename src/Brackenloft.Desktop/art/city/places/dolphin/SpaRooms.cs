/*
 * Draws the sauna, the massage room and the gym, each around x = 0 with its floor at y = 0 and the
 * height going into negative y. The caller scales and places them, so the methods share no state
 * and know nothing of the stage. Spa keeps a width for each of them in its own list, and a room
 * that grows sideways needs a new number there. Guests are painted between the furniture behind
 * them and what stands in front.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What can be put into the spa besides the pool, each about as high as the room and standing on the origin.</summary>
public static class SpaRooms
{
    public static readonly SKColor Cedar = Color("#B87A48");

    /// <summary>Somebody sits behind the small pane and counts.</summary>
    public static void Sauna(SKCanvas c, Inks inks, bool hasGuests)
    {
        var (wood, light) = (inks.Indoors(Cedar), Mix(inks.Lamp, inks.Shine, .3));
        // With .03 of roof on either side the cabin is 1.18 wide, the width Spa reserves for it.
        const double Half = .56, High = .92;
        c.Rectangle(-Half, -High, Half * 2, High, wood);
        for (var i = 0; i < 11; i++)
        {
            // Boards 1, 4, 7 and 10 of the eleven are lighter. The dark seam is drawn after the
            // board, or the tint would cover it.
            if (i % 3 == 1) c.Rectangle(-Half, -High + i * High / 11, Half * 2, High / 11, Mix(wood, inks.Shine, .12));
            c.Rectangle(-Half, -High + i * High / 11, Half * 2, .008, Mix(wood, inks.Ink, .4));
        }
        c.Rectangle(-Half - .03, -High - .03, Half * 2 + .06, .05, Mix(wood, inks.Ink, .35));
        c.Rectangle(-.24, -.80, .48, .80, Mix(wood, inks.Ink, .45));
        // The door is .03 smaller than the dark shape behind it at the top and on both sides, and
        // that edge is its frame.
        c.Rectangle(-.21, -.77, .42, .77, Mix(wood, inks.Shine, .2));
        for (var x = -.14; x < .2; x += .07) c.Rectangle(x, -.77, .007, .77, Mix(wood, inks.Ink, .3));
        c.RoundRectangle(-.14, -.69, .28, .34, .03, inks.Ink);
        c.RoundRectangle(-.12, -.67, .24, .30, .02, light);
        if (hasGuests)
        {
            // The shoulders start at -.37, the lower edge of the pane, so the guest seems to sit
            // behind the wall. The hat ends at -.66, just under the upper edge at -.67.
            c.Bust(0, -.37, .20, inks.Ink);
            c.Shape($"M-.055,-.55Q0,-.66 .055,-.55L.075,-.535H-.075z", inks.Indoors(Color("#8A9A8C")));
        }
        c.Rectangle(.15, -.36, .035, .14, Mix(wood, inks.Ink, .6));
        // The glow warms the wood and the pane. Gauge and bucket come later and keep their own
        // colours.
        c.Glow(0, -.52, .75, .55, inks.Lamp, .4 + .2 * inks.Dark);
        c.At(.40, -.56, .075, dial => Plumbing.Gauge(dial, inks, .82));
        c.At(.40, 0, .15, bucket =>
        {
            // The handle goes in before the bucket, which then hides its lower end.
            bucket.Line(.1, -.8, .62, -1.5, Mix(wood, inks.Shine, .4), .09);
            Plumbing.Bucket(bucket, inks, Inks.Red);
            foreach (var y in (double[])[-.74, -.26]) bucket.Rectangle(-.53, y, 1.06, .10, Inks.Ochre);
        });
    }

    /// <summary>Two tables behind a curtain. On the second one nobody has dared to lie down yet.</summary>
    public static void Massage(SKCanvas c, Inks inks, bool hasGuests)
    {
        // Together with the rail, which sticks out by .02, this makes the 1.36 that Spa reserves.
        const double Half = .66, High = .92;
        var (wood, linen, towel) = (inks.Indoors(Cedar), inks.Indoors(Color("#F2E2C4")), inks.Indoors(Color("#F8F2E2")));
        c.Rectangle(-Half, -High, Half * 2, High, Mix(inks.Indoors(Color("#E8A870")), inks.Lamp, .25));
        c.Rectangle(-Half, -.14, Half * 2, .14, Mix(wood, inks.Ink, .3));
        c.Rectangle(-.20, -.76, .50, .022, wood);
        foreach (var (x, color) in (ReadOnlySpan<(double, SKColor)>)[(-.13, Color("#4F8A5E")), (-.04, Inks.Ochre), (.05, Color("#7A5A8A")), (.20, Color("#4F8A5E"))])
        {
            // The bottles end at -.85 + .09 = -.76, the top of the shelf.
            c.RoundRectangle(x - .025, -.85, .05, .09, .015, inks.Indoors(color));
            c.Rectangle(x - .01, -.875, .02, .03, inks.Ink);
        }
        if (hasGuests)
        {
            // The one who does the work, leaning over the nearer guest.
            c.Oval(-.13, -.62, .04, .05, inks.Ink);
            // The body reaches down to -.18, behind the table top that is drawn later, so this
            // figure must stay ahead of the tables.
            c.Shape($"M-.21,-.18C-.22,-.40 -.20,-.56 -.13,-.57C-.06,-.56 -.05,-.40 -.06,-.18z", towel);
            c.Outline($"M-.17,-.52L-.25,-.42L-.30,-.33M-.09,-.52L-.16,-.42L-.22,-.33", inks.Ink, .035);
        }
        foreach (var x in (double[])[-.27, .29])
        {
            foreach (var leg in (double[])[-.22, .18]) c.Rectangle(x + leg, -.22, .035, .22, Mix(wood, inks.Ink, .4));
            // The tops run from -.54 to 0 and from .02 to .56, with their upper side at -.27.
            // Guest, towel and the roll on the second table are all set to that height.
            c.RoundRectangle(x - .27, -.27, .54, .07, .025, towel);
            c.Rectangle(x - .27, -.21, .54, .02, Mix(wood, inks.Ink, .2));
        }
        if (hasGuests)
        {
            c.Shape($"M-.44,-.27C-.40,-.33 -.28,-.335 -.2,-.33L-.02,-.30V-.27z", inks.Indoors(Color("#C98E68")));
            c.Oval(-.48, -.305, .045, .04, inks.Ink);
            c.Shape($"M-.24,-.27V-.345Q-.12,-.36 -.05,-.32L.0,-.27z", inks.Indoors(Color("#4FA09C")));
        }
        c.Oval(.44, -.305, .045, .04, inks.Indoors(Color("#4FA09C")));
        c.Oval(.44, -.305, .018, .016, towel);
        c.Glow(.02, -.6, .8, .6, inks.Lamp, .35 + .2 * inks.Dark);
        foreach (var side in (int[])[-1, 1])
        {
            // side mirrors the curtain. Its inner edge goes from .34 at the rail to .57 at the
            // tie, which opens the view on the tables.
            c.Shape($"M{side * Half},{-High}H{side * .34}C{side * .36},-.6 {side * .52},-.5 {side * .57},-.36L{side * .55},0H{side * Half}z", linen);
            // The folds are .07 apart at the top and only .02 at the tie, so the cloth looks
            // gathered.
            for (var fold = 0; fold < 3; fold++) c.Outline($"M{side * (.42 + fold * .07)},{-High}C{side * (.44 + fold * .07)},-.62 {side * (.55 + fold * .03)},-.52 {side * (.585 + fold * .02)},-.36", Mix(linen, inks.Ink, .22), .01);
            c.Line(side * .54, -.36, side * Half, -.36, inks.Indoors(Color("#4FA09C")), .03);
        }
        // The rail comes last and covers the upper ends of the curtains.
        c.Rectangle(-Half - .02, -High - .03, Half * 2 + .04, .05, Mix(wood, inks.Ink, .35));
    }

    /// <summary>A mirror, two treadmills, and weights for whoever would rather stand still.</summary>
    public static void Gym(SKCanvas c, Inks inks, bool hasGuests)
    {
        var (frame, glass, steel) = (inks.Indoors(Color("#D9A544")), inks.Indoors(Color("#A8DED4")), inks.Indoors(Color("#5E7E88")));
        c.Rectangle(-.64, -.92, 1.28, .66, frame);
        c.Rectangle(-.61, -.89, 1.22, .60, glass);
        c.Shape($"M-.38,-.89h.16l-.36,.60h-.03v-.22zM-.14,-.89h.05l-.36,.60h-.05z", SKColors.White.Alpha(.4));
        c.Shape($"M.42,-.89h.10l-.36,.60h-.10z", SKColors.White.Alpha(.3));
        c.At(-.38, 0, .62, treadmill => Treadmills.Treadmill(treadmill, inks.Ink));
        c.At(.04, 0, .62, treadmill => Treadmills.Treadmill(treadmill, inks.Ink));
        // The runner has the x and the scale of the first treadmill and is raised by .06 onto it.
        // Move one and the other must follow.
        if (inks.IsDay && hasGuests) c.At(-.38, -.06, .62, runner => Treadmills.Runner(runner, inks.Ink, late: true));
        foreach (var y in (double[])[-.36, -.16])
        {
            for (var i = 0; i < 2; i++)
            {
                var x = .46 + i * .11;
                // The centre lies one radius above the shelf, so the weight rests on it.
                c.Oval(x, y - .045, .045, .045, i == 0 ? Inks.Red : inks.Indoors(Inks.Ochre));
                c.Oval(x, y - .045, .016, .016, inks.Ink);
            }
            c.Rectangle(.40, y, .24, .025, steel);
        }
        foreach (var x in (double[])[.40, .615]) c.Rectangle(x, -.42, .025, .42, steel);
    }
}
