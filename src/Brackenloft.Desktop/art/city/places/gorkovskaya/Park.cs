/*
 * Paints the park from the sky down to the bridge, which comes last and so covers what stands
 * behind it. Most figures and trees are placed on lawn, a copy of the stage with its ground raised
 * to Bank, the height to which Shore builds the grass. Bridge sets the disc in the sky, the gap
 * between the two shores, the arch and the umbrella upon it, so that they move together. Ground
 * supplies the water in which it is mirrored.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The park: old limes, a pond, and a white bridge that makes a full circle with its own reflection.</summary>
public static class Park
{
    const double Bank = .07, Bridge = .87;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        var lawn = stage with { Ground = stage.Up(Bank) };
        stage.Heaven(seed: 211, disc: Bridge);
        // The heights look irregular but repeat after five trees: i * 7 % 5 runs 0, 2, 4, 1, 3,
        // which gives .5, .6, .7, .55, .65.
        for (var i = 0; i < 12; i++) lawn.Lime(i * .068, .5 + i * 7 % 5 * .05, Mix(Color("#A9BF8A"), inks.Far, .35));
        stage.Mist(.5, .5);
        foreach (var (at, tall, leaf) in (ReadOnlySpan<(double, double, string)>)
            [(.0, 1.16, "#4F7F4A"), (.135, .96, "#B5B04A"), (.25, 1.2, "#6F9A4E"), (.40, 1.0, "#D0A843"), (.515, 1.18, "#4F7F4A"), (.65, 1.02, "#8FAA4C"), (1.0, 1.2, "#6F9A4E")])
            lawn.Lime(at, tall, Color(leaf), mirrored: tall > 1.1);
        Shore(stage, -.01, Bridge - .085);
        Shore(stage, Bridge + .085, 1.01);
        lawn.Bench(.455);
        lawn.Lamp(.575, .60);
        if (inks.IsDay) ByDay(stage, lawn);
        else Trumpeter(lawn, .60);
        WhiteBridge(stage);
    }

    static void ByDay(Stage stage, Stage lawn)
    {
        var ink = stage.Inks.Ink;
        lawn.Person(.172, .36, details: c => c.Outline($"M.05,-.68L.32,-.5", ink, .055));
        lawn.Cyclist(.205, .34, Inks.Red);
        // One sitter to each side of the bench's middle, at .421 and .489; the right one is
        // mirrored, so the two face each other.
        foreach (var side in (int[])[-1, 1]) lawn.Sitting(.455 + side * .034, .33, .15, mirrored: side > 0, details: c => c.Outline($"M.05,-.45L.26,-.3L.34,-.44", ink, .08));
        Pram(lawn, .69);
        (stage with { Ground = stage.Up(.44) }).Umbrella(Bridge - .012, .62, Inks.Ochre);
    }

    public static void Ground(Floor floor) => floor.Water(seed: 212, floor.Inks.ByLight(Color("#5F8A5E"), Color("#16302E")));

    static void Shore(Stage stage, double from, double to)
    {
        var grass = stage.Inks.Outdoors(Color("#7FA050"));
        stage.Block(from, to, 0, Bank, Mix(grass, stage.Inks.Ink, .3));
        stage.Block(from, to, Bank - .025, Bank + .005, grass);
    }

    static void WhiteBridge(Stage stage)
    {
        var inks = stage.Inks;
        var white = inks.ByLight(Color("#F4EEDC"), Color("#8A96A4"));
        stage.Stand(Bridge, 1, c =>
        {
            c.Shape($"M-.62,0V-.12Q0,-.82 .62,-.12V0H.46A.46,.39 0 0 0 -.46,0z", white);
            c.Outline($"M-.62,-.12Q0,-.82 .62,-.12", Mix(white, inks.Ink, .35), .014);
            // The limit is .61 and not .6, so that rounding in the repeated steps can't drop the
            // last post.
            for (var x = -.6; x < .61; x += .08)
            {
                // The height of the deck's curve at x, where .3844 is .62 squared: -.47 in the
                // middle and -.12 at either end. It must match the Q curves above, and the
                // handrail below is the same curve raised by the posts' .13.
                var deck = -.12 - .35 * (1 - x * x / .3844);
                c.Line(x, deck, x, deck - .13, white, .012);
            }
            c.Outline($"M-.62,-.25Q0,-.95 .62,-.25", white, .022);
        });
    }

    /// <summary>Round and round the same tree: it has only just gone to sleep.</summary>
    static void Pram(Stage stage, double at) => stage.Person(at, .36, details: c =>
    {
        var inks = stage.Inks;
        var hood = inks.Outdoors(Color("#2F6F8A"));
        c.Shape($"M.3,-.5H.86Q.84,-.22 .58,-.2Q.34,-.22 .3,-.5z", hood);
        c.Shape($"M.58,-.52V-.78Q.84,-.76 .86,-.52z", Mix(hood, inks.Ink, .25));
        // A corner of .08 on a square of .16 makes the frame a circle.
        foreach (var x in (double[])[.42, .74]) c.Frame(x - .08, -.16, .16, .16, .08, inks.Ink, .03);
        c.Outline($"M.05,-.68L.16,-.56L.32,-.5", inks.Ink, .045);
    });

    /// <summary>Always the same eight bars.</summary>
    static void Trumpeter(Stage stage, double at) => stage.Person(at, .38, details: c =>
    {
        c.Outline($"M.02,-.7L.16,-.64L.2,-.8", stage.Inks.Ink, .05);
        c.Shape($"M.07,-.85L.34,-.9L.46,-.99V-.78L.34,-.86L.07,-.83z", Inks.Ochre);
        c.Frame(.15, -.9, .13, .1, .05, Inks.Ochre, .02);
    });
}
