using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hall: an old oak holds up the ceiling, the lamps hang from its bough, and coats are handed in at its hollow.</summary>
public static class HollowHall
{
    const double Trunk = .875;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.ClubWall();
        stage.Glow(.56, .3, 1.3, inks.Lamp, .28);
        stage.LowLamps(.63, .105, .315);
        DanceFloor(stage, .555);
        stage.Stand(Trunk, 1, c => Tree(c, inks));
        Table(stage, .105, Inks.Paper);
        Table(stage, .315, Inks.Paper);
    }

    static void Table(Stage stage, double at, SKColor cloth)
    {
        var inks = stage.Inks;
        stage.FaceToFace(at, .058);
        stage.Stand(at, .30, c =>
        {
            var linen = inks.Indoors(cloth);
            c.Rectangle(-.06, -.6, .12, .6, inks.Ink);
            c.Oval(0, 0, .34, .07, inks.Ink);
            c.Shape($"M-.82,-1L-.86,-.62Q-.66,-.52 -.5,-.62T-.16,-.62T.18,-.62T.52,-.62Q.7,-.52 .86,-.62L.82,-1z", Mix(linen, inks.Ink, .2));
            c.Oval(0, -1, .82, .12, linen);
            foreach (var side in (int[])[-1, 1])
            {
                c.Shape($"M{side * .42 - .09},-1.34h.18q0,.18 -.07,.2v.1h-.04v-.1q-.07,-.02 -.07,-.2z", inks.Shine.Alpha(.75));
                c.Shape($"M{side * .42 - .08},-1.24h.16q-.02,.09 -.06,.1h-.04q-.04,-.01 -.06,-.1z", inks.Indoors(HollowStyle.Wine));
            }
        });
    }

    /// <summary>Room for one couple. The others wait their turn and say so politely.</summary>
    static void DanceFloor(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .1, c =>
        {
            var wood = inks.Indoors(HollowStyle.Pale);
            c.Shape($"M-4.4,0V-.36H4.4V0z", Mix(wood, inks.Ink, .45));
            c.Shape($"M-4.4,-.36L-3.9,-.72H3.9L4.4,-.36z", wood);
            for (var i = -7; i <= 7; i++) c.Line(i * .55, -.72, i * .62, -.36, Mix(wood, inks.Ink, .35), .04);
            c.Rectangle(-4.4, -.38, 8.8, .07, inks.Indoors(HollowStyle.Brass));
        });
        stage.Stand(at, .56, c =>
        {
            c.Shape($"M-.12,-.72C-.05,-.78 .04,-.77 .07,-.7L.05,-.46C.14,-.3 .26,-.14 .3,-.02Q.1,.04 -.16,-.02C-.12,-.2 -.08,-.32 -.07,-.46z", inks.Indoors(Inks.Red));
            c.Oval(-.02, -.86, .055, .068, inks.Ink);
            c.Oval(.04, -.91, .035, .035, inks.Ink);
            c.Shape($"M-.34,0L-.3,-.42L-.32,-.7C-.28,-.79 -.18,-.79 -.15,-.72L-.14,-.4L-.1,0H-.17L-.21,-.32L-.26,0z", inks.Ink);
            c.Oval(-.21, -.89, .055, .068, inks.Ink);
            c.Outline($"M-.22,-.72L-.02,-.62M-.2,-.72L-.44,-.82L-.42,-.84M-.05,-.7L-.42,-.83", inks.Ink, .05);
        }, above: .055);
    }

    static void Tree(SKCanvas c, Inks inks)
    {
        var bark = inks.Indoors(Color("#8A5C38"));
        var (dark, light, leaf) = (Mix(bark, inks.Ink, .4), Mix(bark, inks.Shine, .2), inks.Indoors(Color("#6FA060")));
        c.Shape($"M-.40,-.60C-.5,-.84 -1.1,-.80 -1.8,-.84S-3.2,-.86 -4.5,-1.02H.9L.42,-.6z", bark);
        c.Outline($"M-.6,-.86C-1.1,-.9 -1.8,-.9 -3.2,-.94M-.5,-.95C-.9,-.97 -1.4,-.95 -1.9,-.97", dark, .018);
        foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, float)>)[(-1.0, -.82, 170), (-1.2, -.82, 200), (-1.95, -.84, 165), (-2.12, -.84, 195), (-2.75, -.85, 180), (-3.5, -.9, 170), (-3.66, -.9, 200)])
        {
            c.Save();
            c.Translate((float)x, (float)y);
            c.RotateDegrees(turn);
            HollowStyle.OakLeaf(c, leaf);
            c.Restore();
        }
        c.Shape($"M-.66,0C-.5,-.1 -.46,-.3 -.44,-.5S-.5,-.8 -.62,-1H.66C.5,-.8 .42,-.7 .44,-.5S.5,-.1 .7,0z", bark);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .52},-.03C{side * .4},-.2 {side * .42},-.4 {side * .38},-.56S{side * .42},-.86 {side * .48},-.97M{side * .2},-.78Q{side * .16},-.9 {side * .24},-.99", dark, .018);
        Cloakroom(c, inks, light);
        c.At(-.84, -.845, .24, owl => HollowStyle.CarvedOwl(owl, inks, inks.Indoors(HollowStyle.Pale)));
    }

    static void Cloakroom(SKCanvas c, Inks inks, SKColor rim)
    {
        c.Shape($"M-.34,0C-.36,-.3 -.34,-.72 0,-.74C.34,-.72 .36,-.3 .34,0z", rim);
        c.Shape($"M-.30,0C-.32,-.3 -.3,-.68 0,-.70C.3,-.68 .32,-.3 .30,0z", Mix(inks.Lamp, inks.Indoors(HollowStyle.Oak), .45));
        c.Rectangle(-.26, -.55, .52, .018, inks.Indoors(HollowStyle.Brass));
        SKColor[] cloth = [HollowStyle.Green, Color("#B9A07A"), Color("#3A5672"), HollowStyle.Wine, Color("#6E7A4A")];
        for (var i = 0; i < 5; i++) c.Shape($"M{-.235 + i * .1},-.54h.03l.035,.05l.015,.27h-.13l.015,-.27z", inks.Indoors(cloth[i]));
        c.Bust(.02, -.23, .22, inks.Ink);
        c.Rectangle(-.36, -.24, .72, .04, inks.Indoors(HollowStyle.Pale));
        c.Rectangle(-.31, -.2, .62, .2, inks.Indoors(HollowStyle.Oak));
        c.Glow(0, -.45, .6, .5, inks.Lamp, .4);
    }
}
