/*
 * Draws one storey from its spots on a grid of five by five. Draw divides the frame into a strip
 * of letters, a strip of figures, the grid and a column for the house, then paints wall, floors,
 * stairs and player over one another in that order, with the house beside them. RoomOf turns a
 * spot into its rectangle, and Parts adds the ways that lead out of it.
 */
using Brackenloft.Desktop.Art;
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.View;

/// <summary>The plan of a storey on paper: letters across, figures down, and at its side the house with this storey lit.</summary>
public static class PlanView
{
    const int Side = 5, Floors = 6;
    /// <summary>Of the way from one spot to the next; what is left over is wall.</summary>
    const float Room = .76f, Way = .42f;
    const float Line = 2, Margin = 5, House = 25;

    static readonly SKColor Wall = Color("#CDBF9F"), Floor = Color("#FFFBF0"), Ink = Color("#15212D"), Step = Color("#5F7B86");

    public static void Draw(Sheet sheet, FloorPlan plan, SKRect box)
    {
        var inside = sheet.Frame(box, Sheet.FramePaper);
        var names = new Type(FontRole.Interface, Math.Clamp(inside.Height / 18, Sheet.SmallestText, 17), Ink) { Bold = true, Alignment = Topten.RichTextKit.TextAlignment.Center };
        var name = Sheet.LineOf(names.Size) * .9f;
        var area = new SKRect(inside.Left + name * .8f, inside.Top + name, inside.Right - House - 2 * Margin, inside.Bottom - Margin);
        var step = new SKSize(area.Width / Side, area.Height / Side);

        sheet.Canvas.Rectangle(area.Left, area.Top, area.Width, area.Height, Wall);
        for (var i = 0; i < Side; i++)
        {
            sheet.WriteInside(((char)('A' + i)).ToString(), SKRect.Create(area.Left + i * step.Width, inside.Top, step.Width, name), names);
            sheet.WriteInside((i + 1).ToString(), SKRect.Create(inside.Left, area.Top + i * step.Height, name * .8f, step.Height), names);
        }
        // Edges first, floors over them: rooms and ways become one shape.
        foreach (var (grown, color) in ((float, SKColor)[])[(Line, Ink), (0, Floor)])
        {
            // The first pass draws everything larger by Line on each side, the second at its true
            // size. Where a way meets a room, the second pass covers the edge between them, so an
            // outline remains only along the walls.
            foreach (var part in plan.Spots.SelectMany(spot => Parts(spot, area, step)))
                sheet.Canvas.Rectangle(part.Left - grown, part.Top - grown, part.Width + 2 * grown, part.Height + 2 * grown, color);
        }
        foreach (var spot in plan.Spots.Where(spot => spot.HasStairs)) Stairs(sheet.Canvas, RoomOf(spot, area, step));
        // Here is an index into Spots, not a column or row, and has to point at an existing spot.
        Player(sheet.Canvas, RoomOf(plan.Spots[plan.Here], area, step));
        Storeys(sheet, plan.Floor, new SKRect(inside.Right - House - Margin, area.Top, inside.Right - Margin, area.Bottom), names);
    }

    /// <summary>
    /// Column and Row count from 1. The wall's share is split evenly: with a step of 50, column 2
    /// starts at 50 + 6 and its room is 38 wide.
    /// </summary>
    static SKRect RoomOf(PlanSpot spot, SKRect area, SKSize step) => SKRect.Create(
        area.Left + (spot.Column - 1 + (1 - Room) / 2) * step.Width, area.Top + (spot.Row - 1 + (1 - Room) / 2) * step.Height, step.Width * Room, step.Height * Room);

    static IEnumerable<SKRect> Parts(PlanSpot spot, SKRect area, SKSize step)
    {
        var room = RoomOf(spot, area, step);
        yield return room;
        // A way runs one full step from the middle of this room to the middle of the next, so an
        // opening to the left or above has to come from the neighbour's spot.
        if (spot.OpensRight) yield return SKRect.Create(room.MidX, room.MidY - step.Height * Way / 2, step.Width, step.Height * Way);
        if (spot.OpensDown) yield return SKRect.Create(room.MidX - step.Width * Way / 2, room.MidY, step.Width * Way, step.Height);
    }

    /// <summary>Steps as on every plan: lines close together.</summary>
    static void Stairs(SKCanvas canvas, SKRect room)
    {
        const int Steps = 6;
        for (var i = 0; i < Steps; i++) canvas.Rectangle(room.Left + room.Width * (i + .3) / Steps, room.Top + 2, room.Width / Steps * .45, room.Height - 4, Step);
    }

    /// <summary>A lit window in a ring.</summary>
    static void Player(SKCanvas canvas, SKRect room) => canvas.At(room.MidX, room.MidY, Math.Min(room.Width, room.Height) * .55, c =>
    {
        c.Oval(0, 0, 1, 1, Ink);
        c.Oval(0, 0, .86, .86, Floor);
        // Drawn larger than the pane by .1 on each side, which leaves a dark frame around it.
        c.Rectangle(-.52, -.52, 1.04, 1.04, Ink);
        c.Rectangle(-.42, -.42, .84, .84, Glass.Lit);
        c.Rectangle(-.05, -.42, .1, .84, Ink);
        c.Rectangle(-.42, -.05, .84, .1, Ink);
    });

    /// <summary>The house from the side. Only the storey with the player has a light and its number.</summary>
    static void Storeys(Sheet sheet, int floor, SKRect house, Type number)
    {
        const float Between = 3, Roof = 7;
        var (canvas, height) = (sheet.Canvas, (house.Height - Roof) / Floors);
        canvas.Shape($"M{house.Left - 2},{house.Top + Roof}L{house.MidX},{house.Top}L{house.Right + 2},{house.Top + Roof}z", Ink);
        for (var i = 0; i < Floors; i++)
        {
            // Storeys count from 0 at the bottom. With 30 for each, storey 0 fills the lowest 27
            // and leaves a gap of 3 above it.
            var storey = SKRect.Create(house.Left, house.Bottom - (i + 1) * height + Between, house.Width, height - Between);
            canvas.Rectangle(storey.Left, storey.Top, storey.Width, storey.Height, i == floor ? Ink : Glass.Foot);
            if (i == floor)
            {
                canvas.Rectangle(storey.Left + 2, storey.Top + 2, storey.Width - 4, storey.Height - 4, Glass.Lit);
                sheet.WriteInside(i.ToString(), storey, number);
            }
            else
            {
                // Two dark windows, from .18 to .42 and from .58 to .82 of the width, so the
                // margins at both sides are equal.
                foreach (var at in (double[])[.18, .58]) canvas.Rectangle(storey.Left + storey.Width * at, storey.Top + storey.Height * .28, storey.Width * .24, storey.Height * .44, Glass.Sash);
            }
        }
    }
}
