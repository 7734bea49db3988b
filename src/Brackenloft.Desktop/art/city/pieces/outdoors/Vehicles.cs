/*
 * Draws trams, cars, a steamer and a train in coordinates where the foot is 0 and up is negative.
 * Stand places the single vehicles, while Train hands its long side view to Recede, which leads it
 * into the depth. Shapes are painted from the body outward: shell, dark frames, glass, people,
 * then lamps and their glow, which is scaled by Dark. Taxi is a Car with extra details drawn
 * through a callback.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>What drives through the city or lies on its water.</summary>
public static class Vehicles
{
    /// <summary>A tram seen from the side, with people in every second window. Trams are red unless told otherwise.</summary>
    public static void Tram(this Stage stage, double at, double tall, SKColor? paint = null)
    {
        // Six windows share the length less .1 at either end: (2.9 - .2) / 6 = .45, of which .05
        // is left as the dark post between them.
        const double Length = 2.9, Pane = (Length - .2) / 6;
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            // The tram grows to the right from its place, which is therefore its left end and not
            // its middle.
            c.RoundRectangle(0, -1, Length, .9, .10, paint ?? inks.ByLight(Inks.Red, Color("#8E3328")));
            c.Rectangle(0, -.48, Length, .05, Inks.Paper);
            c.Rectangle(.05, -.90, Length - .1, .40, inks.Ink);
            for (var i = 0; i < 6; i++)
            {
                var x = .1 + i * Pane;
                c.RoundRectangle(x, -.86, Pane - .05, .32, .03, inks.ByLight(Mix(inks.Pane, inks.Shine, .45), Mix(inks.Lamp, inks.Shine, .5)));
                // Even windows stop here, so people sit in windows 1, 3 and 5.
                if (i % 2 == 0) continue;
                c.Oval(x + .18, -.66, .05, .06, inks.Ink);
                c.Rectangle(x + .11, -.61, .14, .07, inks.Ink);
            }
            c.Rectangle(.1, -.1, Length - .2, .07, inks.Ink);
            foreach (var wheel in (double[])[.18, .3, .7, .82]) c.Oval(Length * wheel, -.05, .07, .07, inks.Ink);
            c.Outline($"M{Length / 2 - .2},-1l.2,-.22l.2,.22", inks.Ink, .02);
            c.Oval(Length - .07, -.28, .05, .05, inks.Shine);
            // The glow sits at the right end, which makes that the front.
            c.Glow(Length, -.28, 1.1, .6, inks.Lamp, .8 * inks.Dark);
        });
    }

    /// <summary>A tram coming toward the reader.</summary>
    public static void TramAhead(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var paint = inks.ByLight(Color("#E6D3A2"), Color("#8A7A5C"));
        var skirt = inks.ByLight(Color("#3E6C84"), Color("#244A60"));
        stage.Stand(at, tall, c =>
        {
            c.Outline($"M-.2,-1.16h.4M-.16,-1l.16,-.16l.16,.16", inks.Ink, .025);
            // T mirrors the curve's last control point, so the right half of the roof bends
            // through (.36, -1) as the left does through (-.36, -1).
            c.Shape($"M-.36,-.06L-.38,-.86Q-.36,-1 0,-1T.38,-.86L.36,-.06z", paint);
            c.Shape($"M-.375,-.4h.75l-.015,.34h-.72z", skirt);
            c.RoundRectangle(-.32, -.84, .64, .38, .04, inks.Ink);
            c.RoundRectangle(-.29, -.81, .58, .32, .03, inks.ByLight(Mix(inks.Pane, inks.Shine, .4), Mix(inks.Lamp, inks.Shine, .4)));
            // The driver's foot at -.49 is the lower edge of the glass, since -.81 + .32 = -.49.
            c.Bust(-.1, -.49, .2, inks.Ink);
            c.Rectangle(-.16, -.95, .32, .07, inks.Ink);
            c.Rectangle(-.34, -.06, .68, .06, inks.Ink);
            foreach (var x in (double[])[-.25, .25])
            {
                c.Oval(x, -.25, .05, .05, inks.Shine);
                c.Glow(x, -.25, .5, .4, inks.Lamp, .9 * inks.Dark);
            }
        });
    }

    /// <summary>A taxi waiting with its sign on.</summary>
    public static void Taxi(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Car(at, tall, inks.ByLight(Inks.Ochre, Color("#B8822F")), details: c =>
        {
            // The car's roof is flat from 1.2 to 1.75 at -.96, so the sign from -1.1 to -.97 sits
            // just over it. A change to the outline in Car has to be followed here.
            c.RoundRectangle(1.25, -1.1, .34, .13, .03, inks.Shine);
            for (var x = .9; x < 2.3; x += .16) c.Rectangle(x, -.42, .08, .07, inks.Ink);
            c.Oval(2.93, -.38, .05, .06, inks.Shine);
            c.Glow(3, -.36, .9, .5, inks.Lamp, .8 * inks.Dark);
        });
    }

    /// <summary>A car with its lamps off, three times as long as high, looking right. <paramref name="details"/> adds what makes it somebody's.</summary>
    public static void Car(this Stage stage, double at, double tall, SKColor paint, double above = 0, bool mirrored = false, Action<SKCanvas>? details = null) => stage.Stand(at, tall, c =>
    {
        var inks = stage.Inks;
        // Adding up the steps, the outline ends at x = 3 and its roof lies at -.96, which gives
        // the three to one shape. The bonnet is at the right end.
        c.Shape($"M0,-.2v-.3q.1,-.1 .5,-.12q.35,-.34 .7,-.34h.55q.4,0 .7,.36q.5,.04 .55,.2v.2z", paint);
        c.Shape($"M.62,-.6q.3,-.26 .6,-.26h.14v.26z", inks.Pane);
        c.Shape($"M1.44,-.6v-.26h.3q.3,0 .54,.26z", inks.Pane);
        foreach (var x in (double[])[.55, 2.4])
        {
            c.Oval(x, -.19, .2, .2, inks.Ink);
            c.Oval(x, -.19, .09, .09, inks.Back);
        }
        // The details come last, so they lie on top of the paint, and they use the car's own
        // coordinates, so mirroring turns them too. Null adds nothing.
        details?.Invoke(c);
    }, above, mirrored);

    /// <summary>A small steamer with a red funnel.</summary>
    public static void Steamer(this Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            // The hull narrows from 1.54 at the deck to 1.21 at the water.
            c.Shape($"M-.71,-.22h1.54l-.18,.22h-1.21z", inks.Ink);
            c.Rectangle(-.42, -.47, .58, .27, inks.ByLight(Inks.Paper, Color("#D8CDB0")));
            for (var i = 0; i < 4; i++) c.Rectangle(-.37 + i * .133, -.41, .083, .1, inks.ByLight(inks.Pane, inks.Lamp));
            // The funnel reaches .01 below the cabin's top at -.47, so no gap shows between them.
            c.Rectangle(-.17, -.73, .16, .27, Inks.Red);
            c.Rectangle(-.17, -.65, .16, .05, inks.Shine);
            c.Line(.46, -1, .46, -.17, inks.Ink, .013);
            c.Oval(.46, -1, .033, .033, Color("#FF6A3A"));
            c.Glow(-.08, -.33, .83, .58, inks.Lamp, .5 * inks.Dark);
        });
    }

    /// <summary>A train along a platform, from the edge of the picture into the depth at <paramref name="towards"/>.</summary>
    public static void Train(this Stage stage, bool left, double towards, SKColor paint, SKColor stripe) => stage.Recede(left, towards, .31, c =>
    {
        const double Coach = 9;
        var inks = stage.Inks;
        // This dark slab shows through the .2 gaps between the coaches and ties them into one
        // train.
        c.Rectangle(0, -1.8, 5 * Coach, 1.8, inks.Ink);
        for (var coach = 5; coach >= 0; coach--)
        {
            // The first coach begins at -1, before the start of the slab, so the train enters
            // already cut off instead of showing its end.
            var x = coach * Coach - 1;
            c.RoundRectangle(x, -2.1, Coach - .2, 1.95, .15, paint);
            c.Rectangle(x, -2.1, Coach - .2, .2, Mix(paint, inks.Ink, .4));
            c.Rectangle(x, -.74, Coach - .2, .12, stripe);
            c.Rectangle(x, -.25, Coach - .2, .25, inks.Ink);
            for (var i = 0; i < 7; i++)
            {
                var door = i is 1 or 5;
                var window = x + .4 + i * 1.18;
                // Doors are at 1 and 5. Their panel is painted after the stripe and breaks it.
                if (door) c.Rectangle(window - .1, -1.75, 1, 1.5, Mix(paint, inks.Ink, .25));
                c.RoundRectangle(window, -1.6, .8, door ? .8 : .65, .06, Mix(inks.Lamp, inks.Shine, .5));
                // Passengers sit at windows 0, 3 and 6, none of which is a door.
                if (i % 3 != 0) continue;
                c.Oval(window + .35, -1.25, .11, .14, inks.Ink);
                c.Rectangle(window + .15, -1.12, .4, .17, inks.Ink);
            }
        }
    });
}
