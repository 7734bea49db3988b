/*
 * Draws two machines as extension methods on Stage, each standing at a given share of the width
 * and drawn in units of its own height; neither depends on the other.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The two machines by the door of the shop. One swallows money, the other has run out of it.</summary>
public static class ShopMachines
{
    /// <summary>It takes notes, except this one.</summary>
    public static void BillTerminal(this Stage stage, double at) => stage.Stand(at, .72, c =>
    {
        var inks = stage.Inks;
        var paint = inks.Indoors(Color("#F0B82E"));
        c.Rectangle(-.17, -.05, .34, .05, inks.Ink);
        c.Shape($"M-.15,-.04V-.5L-.2,-.58V-.98Q-.2,-1 -.18,-1H.18Q.2,-1 .2,-.98V-.58L.15,-.5V-.04z", paint);
        c.Shape($"M.1,-.04V-.5L.14,-.58V-1H.18Q.2,-1 .2,-.98V-.58L.15,-.5V-.04z", Mix(paint, inks.Ink, .25));
        c.Rectangle(-.15, -.94, .27, .3, inks.Ink);
        // Integer division gives the row and the remainder the column: i = 4 lands in column 1,
        // row 1. Odd tiles are mixed with .2 of ink.
        for (var i = 0; i < 6; i++) c.Rectangle(-.13 + i % 3 * .08, -.9 + i / 3 * .12, .065, .09, Mix(Color("#8FD0D8"), inks.Ink, i % 2 * .2));
        c.Rectangle(-.11, -.43, .2, .03, inks.Ink);
        // Painted after the slot and starting inside it, so the note seems to stick out.
        c.Shape($"M-.08,-.42h.14l.01,.13h-.16z", inks.Indoors(Color("#9CC48A")));
    });

    public static void CashMachine(this Stage stage, double at) => stage.Stand(at, .68, c =>
    {
        var inks = stage.Inks;
        var shell = inks.Indoors(Color("#5E8C80"));
        c.Rectangle(-.2, -1, .4, 1, shell);
        c.Rectangle(-.2, -1, .4, .12, Mix(shell, inks.Ink, .4));
        c.Rectangle(-.15, -.82, .3, .24, inks.Ink);
        // Not passed through inks.Indoors, so the screen keeps its colour whatever the light.
        c.Rectangle(-.13, -.8, .26, .2, Color("#BFE4E0"));
        c.Shape($"M-.24,-.52H.24L.2,-.4H-.2z", Mix(shell, inks.Shine, .35));
        for (var i = 0; i < 4; i++) c.Rectangle(-.11 + i * .04, -.49, .026, .05, inks.Ink);
        c.Rectangle(-.13, -.32, .26, .05, inks.Ink);
    });
}
