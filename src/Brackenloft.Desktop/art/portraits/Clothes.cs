/*
 * Each public method paints one outfit over the coat that Body.Draw has already filled and shaded,
 * and is chosen by a face through its Clothes property. Most build up from the inside out with the
 * helpers of Body: shirt, skin, tie, collar, then lapels, each covering part of what came before.
 * Colours come from the Figure, and paired collars and lapels are darker on the left, the side
 * away from the lamp. Lines that run to 255 pass the bottom of the body outline at 250, so no gap
 * shows there.
 */
namespace Brackenloft.Desktop.Art.PortraitKit;

using static Body;

/// <summary>Jackets, coats and uniforms: everything with a collar that means business.</summary>
public static class Clothes
{
    public static void Suit(Figure f)
    {
        // The shirt wedge comes first because OpenNeck cuts its top away down to collar + 10.
        // Lapels come last so that the coat lies over the tie wherever they overlap.
        ShirtFront(f, 64, f.Shirt);
        OpenNeck(f, 10);
        Tie(f, f.Accent);
        ShirtCollar(f, f.Shirt);
        Lapels(f, f.Coat, 72);
    }

    /// <summary>A suit with a waistcoat in the accent colour and a bow tie.</summary>
    public static void ThreePiece(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        ShirtFront(f, 50, f.Shirt);
        // The waistcoat opens down to collar + 44 and covers the tip of the shirt, which reaches
        // 50. The two buttons sit below that point, at 54 and 64.
        f.Shape($"M{x - 26},{collar + 18}L{x},{collar + 44}V255H{x - 26}z", Figure.Dark(f.Accent, .4));
        f.Shape($"M{x + 26},{collar + 18}L{x},{collar + 44}V255H{x + 26}z", f.Accent);
        Buttons(f, 4, 54, 10, 2, Figure.Brass);
        OpenNeck(f, 8);
        ShirtCollar(f, f.Shirt);
        BowTie(f, Figure.Dark(f.Accent, .2));
        Lapels(f, f.Coat, 90);
    }

    /// <summary>Velvet, with one long lapel in the accent colour.</summary>
    public static void DinnerJacket(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        ShirtFront(f, 56, f.Shirt);
        OpenNeck(f, 22);
        // Each lapel runs out to the meeting point at collar + 66 and back along an inner curve to
        // 56, the depth of the shirt wedge, so it narrows to a strip 10 high at the bottom.
        f.Shape($"M{left - 4},{collar - 9}C{x - 32},{collar + 8} {x - 30},{collar + 42} {x},{collar + 66}L{x - 2},{collar + 56}C{x - 14},{collar + 38} {x - 14},{collar + 18} {left - 4},{collar - 9}z", Figure.Dark(f.Accent, .4));
        f.Shape($"M{right + 4},{collar - 9}C{x + 32},{collar + 8} {x + 30},{collar + 42} {x},{collar + 66}L{x + 1},{collar + 56}C{x + 14},{collar + 38} {x + 14},{collar + 18} {right + 4},{collar - 9}z", f.Accent);
    }

    public static void Coat(Figure f)
    {
        // The wedge takes the accent and not the shirt colour. Greatcoat builds on this method, so
        // changes here alter it too.
        ShirtFront(f, 40, f.Accent);
        OpenNeck(f, 18);
        Lapels(f, f.Coat, 60);
        Buttons(f, 9, 66, 10, 1, Figure.Lit(f.Coat, .3));
    }

    /// <summary>The collar stands up, the flap lies over the shoulder, and nobody has pressed it.</summary>
    public static void Raincoat(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        var edge = Figure.Dark(f.Coat, .5);
        ShirtFront(f, 46, f.Shirt);
        OpenNeck(f, 10);
        Tie(f, f.Accent);
        f.Shape($"M{left - 5},{collar - 12}L{x - 34},{collar - 3}L{x - 40},{collar + 24}L{x - 22},{collar + 20}L{x},{collar + 56}z", Figure.Dark(f.Coat, .38));
        f.Shape($"M{right + 5},{collar - 12}L{x + 34},{collar - 3}L{x + 40},{collar + 24}L{x + 22},{collar + 20}L{x},{collar + 56}z", Figure.Lit(f.Coat, .22));
        // Two strokes in one path: the flap over the shoulder, and the front edge, which starts
        // where the lapels meet at collar + 56.
        f.Outline($"M{x + 40},{collar + 26}Q{x + 52},{collar + 40} {x + 74},{collar + 42}M{x},{collar + 56}V255", edge, 1.8);
        Buttons(f, 12, 62, 12, 1, edge);
        Buttons(f, -13, 62, 12, 1, edge);
    }

    /// <summary>One button off all the way up.</summary>
    public static void MisbuttonedRaincoat(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        RoundNeck(f, 2);
        f.Shape($"M{left - 7},{collar - 10}L{x - 2},{collar + 8}L{x - 20},{collar + 24}L{x - 32},{collar + 2}z", Figure.Dark(f.Coat, .35));
        // The right collar starts 8 higher than the left one, which makes the coat hang crooked.
        f.Shape($"M{right + 7},{collar - 18}L{x + 6},{collar - 2}L{x + 25},{collar + 14}L{x + 34},{collar - 8}z", Figure.Lit(f.Coat, .25));
        f.Outline($"M{x + 3},{collar + 4}L{x - 2},255", Figure.Dark(f.Coat, .6), 2.2);
        for (var i = 0; i < 4; i++)
        {
            // Buttons fall at 12, 29, 46 and 63 below the collar and the holes at 21, 38, 55 and
            // 72. The constant 9 between them, about half the step of 17, is what makes the coat
            // look misbuttoned; equal offsets would close it properly.
            f.Oval(x + 9, collar + 12 + i * 17, 3, 3, Figure.Ink);
            f.Outline($"M{x - 11},{collar + 21 + i * 17}h7", Figure.Dark(f.Coat, .6), 1.8);
        }
    }

    /// <summary>A railwayman's double-breasted greatcoat.</summary>
    public static void Greatcoat(Figure f)
    {
        // Coat has to run first, since its lapels would otherwise cover the collar tabs and upper
        // buttons.
        Coat(f);
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        Buttons(f, 22, 38, 13, 3, Figure.Brass);
        Buttons(f, -22, 38, 13, 3, Figure.Dark(Figure.Brass, .3));
        f.Shape($"M{x + 20},{collar + 8}l10,6l-6,8l-8,-7z", Figure.Red);
        f.Shape($"M{x - 20},{collar + 8}l-10,6l6,8l8,-7z", Figure.RedShade);
    }

    public static void LeatherJacket(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        var zip = Pen.Color("#B9C0C2");
        ShirtFront(f, 52, f.Shirt);
        RoundNeck(f, 6);
        f.Shape($"M{left - 5},{collar - 9}L{x - 38},{collar + 8}L{x - 28},{collar + 38}L{x - 4},{collar + 62}z", Figure.Dark(f.Coat, .5));
        f.Shape($"M{right + 5},{collar - 9}L{x + 38},{collar + 8}L{x + 30},{collar + 40}L{x - 4},{collar + 62}z", Figure.Lit(f.Coat, .16));
        // The zip follows the right flap just inside its edge, then drops from the point at x - 4
        // where both flaps end. Move that point in all three paths together.
        f.Outline($"M{x + 34},{collar + 10}L{x + 27},{collar + 38}L{x - 4},{collar + 62}V255", zip, 1.8);
        f.Outline($"M{x + 54},{collar + 24}Q{x + 66},{collar + 32} {x + 67},{collar + 56}M{x + 46},{collar + 30}q8,8 8,22", Figure.Lit(f.Coat, .42), 2.6);
    }

    public static void Cassock(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        f.Shape($"M{left - 4},{collar - 10}H{right + 4}L{right + 3},{collar + 6}L{x},{collar + 16}L{left - 3},{collar + 6}z", Figure.Lit(f.Coat, .12));
        f.Outline($"M{x - 32},{collar + 4}C{x - 25},{collar + 40} {x - 10},{collar + 50} {x},{collar + 54}C{x + 10},{collar + 50} {x + 25},{collar + 40} {x + 32},{collar + 4}", Pen.Color("#D9A441"), 2.4);
        // Its top is at collar + 52, just above the lowest point of the chain at 54, so the cross
        // covers the chain and seems to hang from it.
        f.Shape($"M{x - 3},{collar + 52}h6v8h8v6h-8v17h-6v-17h-8v-6h8z", Figure.Brass);
    }

    /// <summary>Shirt, black tie, shoulder boards in the accent colour.</summary>
    public static void Uniform(Figure f)
    {
        // This collar already includes the slope of the shoulders, so the boards and their button
        // sink with them: a Slope of 14 puts them 14 lower. The strip on the chest uses the plain
        // collar height and stays put.
        var (x, collar, shoulders) = (f.Neck.X, f.Neck.Collar + f.Face.Build.Slope, f.Face.Build.Shoulders);
        OpenNeck(f, 6);
        Tie(f, Figure.Ink);
        ShirtCollar(f, Figure.Lit(f.Coat, .3), 16);
        f.Shape($"M{x + shoulders - 40},{collar - 10}L{x + shoulders - 8},{collar + 6}L{x + shoulders - 13},{collar + 15}L{x + shoulders - 43},{collar}z", f.Accent);
        f.Shape($"M{x - shoulders + 40},{collar - 10}L{x - shoulders + 8},{collar + 6}L{x - shoulders + 13},{collar + 15}L{x - shoulders + 43},{collar}z", Figure.Dark(f.Accent));
        f.Oval(x + shoulders - 17, collar + 6, 2.4, 2.4, Figure.Brass);
        f.Canvas.Rectangle(x + 20, f.Neck.Collar + 36, 24, 2.4, Figure.Dark(f.Coat, .5));
    }

    /// <summary>A guard's jacket, two sizes up: the collar keeps its distance from the neck.</summary>
    public static void BigJacket(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        ShirtFront(f, 40, f.Shirt);
        OpenNeck(f, 14);
        // The collar starts 16 out from the neck, where Lapels starts 5 out; that gap is what
        // makes the jacket look too big.
        f.Shape($"M{left - 16},{collar - 14}L{x - 44},{collar + 14}L{x - 18},{collar + 38}L{x},{collar + 34}L{left - 8},{collar}z", Figure.Dark(f.Coat, .42));
        f.Shape($"M{right + 16},{collar - 14}L{x + 44},{collar + 14}L{x + 18},{collar + 38}L{x},{collar + 34}L{right + 8},{collar}z", Figure.Lit(f.Coat, .2));
        f.Canvas.Rectangle(x - 1.5, collar + 34, 3, 80, Figure.Brass);
        f.Shape($"M{x + 25},{collar + 44}l26,2l-1,11l-26,-2z", f.Accent);
    }

    /// <summary>A loud shirt under body armour.</summary>
    public static void ParrotShirtAndArmour(Figure f)
    {
        var (x, collar) = (f.Neck.X, f.Neck.Collar);
        for (var i = 0; i < 26; i++)
        {
            // The remainders scatter the feathers without a random source, so the shirt comes out
            // the same each time. For i = 4, 188 % 168 = 20 and 116 % 84 = 32, which gives x - 64
            // and collar + 34.
            var (left, down) = (x - 84 + i * 47 % 168, collar + 2 + i * 29 % 84);
            f.Shape($"M{left},{down}q9,-11 17,-3q-5,2 -4,6q-8,5 -13,-3z", i % 3 == 0 ? Figure.Brass : f.Accent);
        }
        // The feathers have covered the shading from Body.Draw, so it is laid on again here. Doing
        // it after the neck, collar or armour would darken those as well.
        ShadePattern(f);
        OpenNeck(f, 20);
        ShirtCollar(f, f.Coat, 20);
        f.Halved($"M{x - 40},{collar + 34}Q{x},{collar + 46} {x + 40},{collar + 34}L{x + 45},255H{x - 45}z", Pen.Color("#3A4652"), Pen.Color("#1F2833"));
        f.Outline($"M{x - 36},{collar + 38}L{x - 33},{collar + 2}M{x + 36},{collar + 38}L{x + 33},{collar + 2}", Pen.Color("#2A3540"), 10);
        f.Outline($"M{x - 30},{collar + 56}H{x + 34}", Pen.Color("#596874"), 2.4);
    }

    public static void HiVis(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        RoundNeck(f, 4);
        // The halves stop 2 short of the centre line on each side, leaving a strip of coat 4 wide
        // as the front opening.
        f.Shape($"M{left - 10},{collar - 8}L{x - 44},{collar + 2}L{x - 50},255H{x - 2}V{collar + 36}z", Figure.Dark(f.Accent, .36));
        f.Shape($"M{right + 10},{collar - 8}L{x + 44},{collar + 2}L{x + 50},255H{x + 2}V{collar + 36}z", f.Accent);
        var band = Pen.Color("#E9E7B5");
        f.Outline($"M{x + 27},{collar}L{x + 30},255M{x + 3},{collar + 55}H{x + 50}", band, 7);
        f.Outline($"M{x - 27},{collar}L{x - 30},255M{x - 3},{collar + 55}H{x - 50}", Figure.Dark(band), 7);
    }

    public static void Doctor(Figure f)
    {
        var (x, left, right, collar) = f.Neck;
        ShirtFront(f, 52, f.Accent);
        OpenNeck(f, 26);
        Lapels(f, f.Coat, 66);
        // Drawn after the lapels so the tubes lie on top of the coat. The right one ends at collar
        // + 56, under the disc, whose upper edge is at 53.5.
        f.Outline($"M{left - 2},{collar + 2}C{x - 24},{collar + 40} {x - 20},{collar + 56} {x - 8},{collar + 62}M{right + 2},{collar + 2}C{x + 25},{collar + 30} {x + 22},{collar + 44} {x + 22},{collar + 56}", Figure.Ink, 3.4);
        f.Oval(x + 22, collar + 60, 6.5, 6.5, Pen.Color("#AEB9BD"));
        f.Oval(x + 22, collar + 60, 3.4, 3.4, Figure.Ink);
    }
}
