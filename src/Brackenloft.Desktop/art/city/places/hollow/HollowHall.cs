/*
 * Paints the dance hall from the back wall forward: glow and lamps, dance floor, couples, the tree
 * with its cloakroom, then the two tables. Positions along the room are shares of its width, while
 * figures and furniture are drawn in their own units, with the foot at y = 0 and up being
 * negative. One flag, read from the stage's level, decides whether the club is closed, and is
 * handed on so that dancers, coats, attendant and glasses disappear together.
 */
using SkiaSharp;
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The hall: an old oak holds up the ceiling, the lamps hang from its bough, and coats are handed in at its hollow.</summary>
public static class HollowHall
{
    /// <summary>
    /// Shares of the room's width. The glow, a lamp, the floor and the couples all hang on Dancing,
    /// so they move together.
    /// </summary>
    const double Trunk = .875, Dancing = .572;

    public static void Scenery(Stage stage)
    {
        var inks = stage.Inks;
        stage.ClubWall();
        stage.Glow(Dancing, .3, 1.3, inks.Lamp, .28);
        stage.LowLamps(.63, .105, .315);
        stage.LowLamps(.74, Dancing);
        // A level above zero means closed. It is read once, so the helpers can't disagree.
        var isClosed = stage.Level() > 0;
        DanceFloor(stage, Dancing);
        // After the floor they stand on, and before the tree.
        if (!isClosed) Couples(stage, Dancing);
        stage.Stand(Trunk, 1, c => Tree(c, inks, isClosed));
        Table(stage, .105, isClosed);
        Table(stage, .315, isClosed);
    }

    /// <summary>
    /// Seats first, so that the table covers part of them. The places .105 and .315 are also given
    /// to LowLamps in Scenery; move a table and its lamp has to follow.
    /// </summary>
    static void Table(Stage stage, double at, bool isEmpty)
    {
        var inks = stage.Inks;
        stage.FaceToFace(at, .058, isEmpty);
        stage.Stand(at, .30, c =>
        {
            var linen = inks.Indoors(Inks.Paper);
            c.Rectangle(-.06, -.6, .12, .6, inks.Ink);
            c.Oval(0, 0, .34, .07, inks.Ink);
            // The hem hangs in waves: each T mirrors the bend before it, so the folds swing down
            // and up in turn.
            c.Shape($"M-.82,-1L-.86,-.62Q-.66,-.52 -.5,-.62T-.16,-.62T.18,-.62T.52,-.62Q.7,-.52 .86,-.62L.82,-1z", Mix(linen, inks.Ink, .2));
            c.Oval(0, -1, .82, .12, linen);
            if (isEmpty) return;
            foreach (var side in (int[])[-1, 1])
            {
                // A glass .18 wide whose stem ends at -1.04, on the table top drawn around -1. The
                // wine below is .16 wide and keeps inside the rim.
                c.Shape($"M{side * .42 - .09},-1.34h.18q0,.18 -.07,.2v.1h-.04v-.1q-.07,-.02 -.07,-.2z", inks.Shine.Alpha(.75));
                c.Shape($"M{side * .42 - .08},-1.24h.16q-.02,.09 -.06,.1h-.04q-.04,-.01 -.06,-.1z", inks.Indoors(HollowStyle.Wine));
            }
        });
    }

    /// <summary>Room for four couples, if they are polite.</summary>
    static void DanceFloor(Stage stage, double at)
    {
        var inks = stage.Inks;
        stage.Stand(at, .1, c =>
        {
            var wood = inks.Indoors(Color("#E6B878"));
            // HalfFloor counts in room heights, but this space has a tenth of the height as its
            // unit, hence the 10. A half floor of .33 becomes 3.3 here.
            var half = HalfFloor(stage) * 10;
            c.Shape($"M{-half},0V-.36H{half}V0z", Mix(wood, inks.Ink, .45));
            c.Shape($"M{-half},-.36L{.5 - half},-.72H{half - .5}L{half},-.36z", wood);
            // Board joints run together towards the back: their feet spread over half - .1 and
            // their far ends over half - .6. That keeps the outer ones .1 inside the slanting
            // sides.
            for (var i = -9; i <= 9; i++) c.Line(i * (half - .6) / 9, -.72, i * (half - .1) / 9, -.36, Mix(wood, inks.Ink, .35), .04);
            c.Rectangle(-half, -.38, half * 2, .07, inks.Indoors(HollowStyle.Brass));
        });
    }

    /// <summary>In heights of the room. It ends where the tables begin and the tree's roots.</summary>
    static double HalfFloor(Stage stage) => Math.Min(1, stage.Across(.165) / stage.Ground);

    /// <summary>
    /// Two couples at the back, then two in front, so the nearer and larger ones overlap the
    /// others. Their feet are raised by .064 and .045 of the room height, both on the boards, which
    /// lie between .036 and .072.
    /// </summary>
    static void Couples(Stage stage, double at)
    {
        // Half of the half floor, turned from room heights into a share of the width. While the
        // floor is not capped this is .165 * .5 = .0825, and the four couples stand at -1.5, -.5,
        // .5 and 1.5 times that from the middle.
        var apart = HalfFloor(stage) * stage.Ground / stage.Width * .5;
        Couple(stage, at - apart * .5, .50, HollowStyle.Brass, above: .064);
        Couple(stage, at + apart * 1.5, .50, Color("#6FA9A4"), above: .064, mirrored: true);
        Couple(stage, at - apart * 1.5, .56, Color("#E8DCC0"), above: .045);
        Couple(stage, at + apart * .5, .56, Inks.Red, above: .045);
    }

    static void Couple(Stage stage, double at, double tall, SKColor dress, double above, bool mirrored = false)
    {
        var inks = stage.Inks;
        stage.Stand(at, tall, c =>
        {
            // A dress equal to Inks.Red keeps its full colour; the others are toned by the light
            // of the room.
            c.Shape($"M-.02,-.72C.04,-.78 .12,-.77 .14,-.7L.11,-.48C.2,-.32 .3,-.16 .38,-.04Q.18,.03 -.08,-.02C-.04,-.2 0,-.34 0,-.48z", dress == Inks.Red ? dress : inks.Indoors(dress));
            c.Oval(.07, -.86, .052, .065, inks.Ink);
            c.Oval(.13, -.91, .035, .035, inks.Ink);
            c.Shape($"M-.27,0L-.25,-.4L-.26,-.7C-.22,-.78 -.11,-.78 -.08,-.71L-.08,-.4L-.02,0H-.09L-.15,-.3L-.19,0z", inks.Ink);
            c.Oval(-.15, -.87, .055, .068, inks.Ink);
            // His arm and hers below both end at -.4,-.78, which is what joins their hands. Move
            // one end and the other must go with it.
            c.Outline($"M-.12,-.7L.0,-.58L.1,-.6M-.2,-.71L-.32,-.62L-.4,-.78", inks.Ink, .04);
            c.Outline($"M.02,-.7L-.18,-.69L-.4,-.78", inks.Indoors(Color("#E0B090")), .026);
        }, above, mirrored);
    }

    /// <summary>
    /// The long bough comes before the trunk, so the trunk covers where it begins. It reaches 4.6
    /// room heights to the left, over the tables and the dancers' side of the room.
    /// </summary>
    static void Tree(SKCanvas c, Inks inks, bool isClosed)
    {
        var bark = inks.Indoors(Color("#A07A58"));
        var (dark, light, leaf) = (Mix(bark, inks.Ink, .4), Mix(bark, inks.Shine, .2), inks.Indoors(Color("#6FA060")));
        c.Shape($"M-.40,-.56C-.5,-.80 -1.1,-.80 -1.8,-.85S-3.2,-.86 -4.6,-.99C-3.2,-.95 -2.4,-.96 -1.8,-.95S-.8,-.99 -.3,-1.02z", bark);
        c.Outline($"M-.6,-.84C-1.1,-.88 -1.8,-.9 -3.2,-.92M-.42,-.93C-.8,-.95 -1.2,-.93 -1.7,-.93", dark, .016);
        c.Shape($"M-1.5,-.92Q-1.9,-.95 -2.1,-1.04H-1.9Q-1.7,-.97 -1.3,-.95z", bark);
        foreach (var (x, y, turn) in (ReadOnlySpan<(double, double, float)>)[(-1.0, -.82, 170), (-1.2, -.82, 200), (-2.45, -.85, 165), (-2.6, -.85, 195), (-3.0, -.87, 180), (-3.5, -.9, 170), (-3.66, -.9, 200)])
        {
            c.At(x, y, 1, twig => HollowStyle.OakLeaf(twig, leaf), turn);
        }
        c.Shape($"M-.72,0C-.5,-.07 -.46,-.3 -.44,-.5S-.42,-.86 -.5,-1.02H.52C.42,-.86 .42,-.7 .44,-.5S.5,-.07 .76,0z", bark);
        c.Shape($"M.36,-.62C.5,-.84 .8,-.86 1.2,-.92V-1.02H.4z", bark);
        foreach (var side in (int[])[-1, 1]) c.Outline($"M{side * .52},-.03C{side * .4},-.2 {side * .42},-.4 {side * .38},-.56S{side * .34},-.86 {side * .42},-.98M{side * .62},-.02Q{side * .5},-.08 {side * .46},-.2M{side * .2},-.79Q{side * .18},-.9 {side * .24},-.99", dark, .018);
        Cloakroom(c, inks, light, isClosed);
        c.At(0, -.755, .22, owl => HollowStyle.CarvedOwl(owl, inks, inks.Indoors(Color("#E8BE80"))));
    }

    /// <summary>
    /// Works from the back of the hollow to its front: rim, lit inside, rail, coats, attendant,
    /// counter, and a glow over it all.
    /// </summary>
    static void Cloakroom(SKCanvas c, Inks inks, SKColor rim, bool isClosed)
    {
        c.Shape($"M-.34,0C-.36,-.3 -.34,-.72 0,-.74C.34,-.72 .36,-.3 .34,0z", rim);
        c.Shape($"M-.30,0C-.32,-.3 -.3,-.68 0,-.70C.3,-.68 .32,-.3 .30,0z", Mix(inks.Lamp, inks.Indoors(HollowStyle.Oak), .45));
        c.Rectangle(-.26, -.55, .52, .018, inks.Indoors(HollowStyle.Brass));
        SKColor[] cloth = [HollowStyle.Green, Color("#B9A07A"), Color("#3A5672"), HollowStyle.Wine, Color("#6E7A4A")];
        // When closed the loop ends before its first coat. The coats hang .1 apart, and cloth
        // needs a colour for each of the five.
        for (var i = 0; i < 5 && !isClosed; i++) c.Shape($"M{-.235 + i * .1},-.54h.03l.035,.05l.015,.27h-.13l.015,-.27z", inks.Indoors(cloth[i]));
        if (!isClosed) c.Bust(.02, -.23, .22, inks.Ink);
        // Painted after coats and attendant to hide their lower ends: the hems reach -.22, the
        // counter's top is at -.24.
        c.Rectangle(-.36, -.24, .72, .04, inks.Indoors(HollowStyle.Pale));
        c.Rectangle(-.31, -.2, .62, .2, inks.Indoors(HollowStyle.Oak));
        c.Glow(0, -.45, .6, .5, inks.Lamp, .4);
    }
}
