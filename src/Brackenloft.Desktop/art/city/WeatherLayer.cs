/*
 * Draws rain or snow as a pure function of the time given: each particle's place is worked out
 * afresh from its index, a hash and the seconds passed. Draw goes through the depths from far to
 * near and, for rain, adds rings on the ground last. Because nothing is stored, frames may be
 * skipped or drawn again without any drift.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

public enum WeatherKind { Clear, Rain, Snow }

/// <summary>The only thing that moves behind the text. Everything follows from the given moment, nothing is remembered between frames.</summary>
public static class WeatherLayer
{
    const int Depths = 3, Rings = 70;

    /// <summary>Draws one frame; <paramref name="strength"/> runs from a drizzle near 0 to a downpour at 1.</summary>
    public static void Draw(SKCanvas canvas, SKSizeI size, double groundLine, WeatherKind kind, double strength, double seconds, Inks inks)
    {
        if (kind == WeatherKind.Clear || strength <= 0) return;
        for (var depth = 0; depth < Depths; depth++)
        {
            if (kind == WeatherKind.Rain) Rain(canvas, size, depth, strength, seconds, inks);
            else Snow(canvas, size, depth, strength, seconds, inks);
        }
        if (kind == WeatherKind.Rain) GroundRings(canvas, size, groundLine, strength, seconds, inks);
    }

    static void Rain(SKCanvas canvas, SKSizeI size, int depth, double strength, double seconds, Inks inks)
    {
        const double Slant = .20;
        var unit = Unit(size);
        var speed = (620 + 260 * depth) * unit;
        // Two points per drop, as DrawPoints reads them in pairs. At 1280 by 800 and strength .5
        // that is 56 drops, or 112 points, at each depth.
        var drops = new SKPoint[2 * (int)(Count(size) * strength)];
        for (var i = 0; i < drops.Length; i += 2)
        {
            var length = (14 + 18 * Chance(i, depth)) * (1 + depth * .7) * unit;
            // The path is longer than the picture by one drop, so a drop enters wholly above the
            // top edge and starts again only once it has left at the bottom.
            var fall = size.Height + length;
            // Index i + 1 is used here and i for the length, so a drop's starting place does not
            // depend on how long it is.
            var travelled = Chance(i + 1, depth) * fall + seconds * speed;
            var y = travelled % fall - length;
            // Each new fall starts somewhere else, so that no drop follows its own track.
            var x = Chance(i, (int)(travelled / fall) + 17 * depth) * (size.Width + fall * Slant) - y * Slant;
            drops[i] = new SKPoint((float)x, (float)y);
            drops[i + 1] = new SKPoint((float)(x - length * Slant), (float)(y + length));
        }
        using var paint = Stroke(Mix(inks.Horizon, SKColors.White, .55).Alpha((.14 + .10 * depth) * (.6 + .4 * strength)), (.7 + .5 * depth) * unit, SKStrokeCap.Butt);
        canvas.DrawPoints(SKPointMode.Lines, drops, paint);
    }

    static void Snow(SKCanvas canvas, SKSizeI size, int depth, double strength, double seconds, Inks inks)
    {
        var unit = Unit(size);
        var flakes = new SKPoint[(int)(Count(size) * strength * 3)];
        for (var i = 0; i < flakes.Length; i++)
        {
            // The last term gives each flake its own pace; at depth 0 that is 34 to 48 pixels a
            // second, times the unit.
            var travelled = Chance(i, depth) * size.Height + seconds * (34 + 26 * depth + 14 * Chance(i, 5)) * unit;
            var sway = Math.Sin(seconds * (.5 + Chance(i, 6)) + i) * 14 * unit;
            var x = Chance(i, (int)(travelled / size.Height) + 17 * depth) * size.Width + sway;
            flakes[i] = new SKPoint((float)x, (float)(travelled % size.Height));
        }
        using var paint = Stroke(Mix(inks.Horizon, SKColors.White, .8).Alpha(.35 + .2 * depth), (2.4 + 2 * depth) * unit);
        canvas.DrawPoints(SKPointMode.Points, flakes, paint);
    }

    static void GroundRings(SKCanvas canvas, SKSizeI size, double groundLine, double strength, double seconds, Inks inks)
    {
        var unit = Unit(size);
        var ground = size.Height * groundLine;
        using var paint = Stroke(inks.Shine, .9 * unit);
        for (var i = 0; i < Rings * strength; i++)
        {
            // A ring lives 1 / 1.4, about .7 seconds. The whole part of life numbers its turn and
            // picks a new place; the fraction is its age, which widens and fades it.
            var life = seconds * 1.4 + Chance(i, 1);
            var (turn, age) = ((int)life, life % 1);
            // One number sets both place and size: near 0 the ring is small and by the ground
            // line, near 1 it is large and at the bottom edge.
            var near = Chance(i, turn);
            paint.Color = inks.Shine.Alpha(.42 * (1 - age));
            canvas.DrawOval(
                (float)(Chance(i + 1, turn) * size.Width), (float)(ground + 6 + near * (size.Height - ground)),
                (float)((3 + near * 11) * (.3 + age) * unit), (float)((1 + near * 2.8) * (.3 + age) * unit), paint);
        }
    }

    /// <summary>
    /// Dividing by the unit squared keeps the count steady as a window grows: 1280 by 800 and 2560
    /// by 1600 both give 113. The cast to double keeps the product from overflowing an int.
    /// </summary>
    static int Count(SKSizeI size) => (int)(size.Width * (double)size.Height / 9000 / Math.Pow(Unit(size), 2));

    /// <summary>
    /// The tighter side decides, and below 1280 by 800 the unit stays at 1.
    /// </summary>
    static double Unit(SKSizeI size) => Math.Max(1, Math.Min(size.Width / 1280.0, size.Height / 800.0));

    // A number from 0 to 1 that is always the same for the same drop and turn.
    static double Chance(int drop, int turn)
    {
        // Mixes both numbers by multiplications that wrap round in 32 bits. The same pair must
        // give the same result in every frame, or the particles would jump about.
        var mixed = (uint)drop * 0x9E3779B1u ^ (uint)turn * 0x85EBCA77u;
        mixed = (mixed ^ mixed >> 15) * 0x2C1B3C6Du;
        mixed = (mixed ^ mixed >> 12) * 0x297A2D39u;
        return (mixed ^ mixed >> 15) / (double)uint.MaxValue;
    }
}
