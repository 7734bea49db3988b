/*
 * Paints the square from back to front: sky and roofs, then buildings, tram and people, so a later
 * call covers an earlier one. The two buildings drawn here work inside stage.Stand, where the
 * origin is the foot at the given place, negative y goes up and lengths are shares of the stand's
 * height. Light and the mall's opening come from the stage.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The station square: the obelisk, the station on one side, the mall on the other, and a kebab stand.</summary>
public static class Vosstaniya
{
    public static void Scenery(Stage stage)
    {
        stage.Heaven(seed: 41, disc: .475);
        stage.FarRoofs(seed: 42, tall: 1);
        stage.Mist(.45);
        stage.Row(.28, .34, storey: .07, seed: 43);
        stage.Stand(.14, .54, c => BatteryFront.Draw(c, stage.Inks, stage.IsOpen(Scenes.Vosstaniya.Mall)));
        Terminus(stage, .755);
        Obelisk(stage, .413, .99);
        stage.Tram(.46, .23, stage.Inks.ByLight(Color("#3E6C84"), Color("#244A60")));
        stage.KebabStand(.334, .44);
        stage.Lamp(.575, .56);
        stage.Traveller(.235, .36, mirrored: true);
        // By day the square is busy; otherwise a single mirrored figure stands at .93, where the
        // day has a traveller. They come last to pass in front of the tram.
        if (stage.Inks.IsDay)
        {
            stage.Person(.255, .35);
            stage.Suitcases(.655, .13);
            stage.Traveller(.69, .38);
            stage.Umbrella(.62, .37, Inks.Ochre);
            stage.Traveller(.93, .38, mirrored: true);
            stage.Traveller(.06, .36);
        }
        else stage.Person(.93, .38, mirrored: true);
    }

    /// <summary>The railway station from outside: a long low front with a clock tower in its middle.</summary>
    static void Terminus(Stage stage, double at)
    {
        var inks = stage.Inks;
        var wall = inks.ByLight(Color("#E3BE8E"), Mix(inks.Walls[3], inks.Walls[0], .5));
        var (trim, shade) = (Mix(wall, inks.Shine, inks.ByLight(.5, .15)), Mix(wall, inks.Ink, .35));
        var (roof, glass) = (Mix(inks.Ink, inks.Back, .35), inks.ByLight(inks.Pane, Mix(inks.Lamp, inks.Shine, .25)));
        stage.Stand(at, 1, c =>
        {
            c.Shape($"M-1.6,-.4l.08,-.07H1.52l.08,.07z", roof);
            c.Rectangle(-1.56, -.4, 3.12, .4, wall);
            c.Rectangle(-1.6, -.41, 3.2, .03, trim);
            // Fourteen windows start .2213 apart, from -1.5 to 1.377. Each is .12 wide, so the row
            // ends at 1.497, and the count and the step have to change together.
            for (var i = 0; i < 14; i++)
            {
                var x = -1.5 + i * .2213;
                // Windows 6 and 7 would span -.17 to .17, hidden behind the middle block, which
                // covers -.3 to .3.
                if (i is 6 or 7) continue;
                c.Arch(x - .015, -.07, .15, .275, trim);
                // Windows 2 and 10 keep the plain pane colour in any light, so a lit front has two
                // unlit ones.
                c.Arch(x, -.07, .12, .25, i % 4 == 2 ? inks.Pane : glass);
                c.Rectangle(x + .055, -.32, .01, .25, shade);
                c.Rectangle(x, -.2, .12, .01, shade);
            }
            c.Rectangle(-1.56, -.05, 3.12, .05, shade);

            c.Rectangle(-.3, -.47, .6, .47, wall);
            c.Rectangle(-.33, -.49, .66, .03, trim);
            for (var i = -1; i <= 1; i++)
            {
                c.Arch(i * .18 - .075, 0, .15, .36, trim);
                c.Arch(i * .18 - .06, 0, .12, .34, glass);
                c.Rectangle(i * .18 - .06, -.14, .12, .012, shade);
            }
            c.Rectangle(-.17, -.75, .34, .26, wall);
            c.Rectangle(.11, -.75, .06, .26, shade);
            c.Rectangle(-.2, -.765, .4, .025, trim);
            c.Rectangle(-.12, -.86, .24, .1, shade);
            for (var i = 0; i < 4; i++) c.Rectangle(-.12 + i * .07, -.86, .03, .1, trim);
            c.Rectangle(-.14, -.875, .28, .02, trim);
            c.Shape($"M-.13,-.875q.13,-.07 .26,0z", roof);
            c.Line(0, -.99, 0, -.87, inks.Ink, .012);
        });
        // The dial goes on once the stand is drawn; .62 is the middle of the tower face, which
        // runs from .49 to .75.
        stage.Clock(at, above: .62, radius: .1, rod: false);
    }

    /// <summary>A granite needle with a gilded star.</summary>
    static void Obelisk(Stage stage, double at, double tall)
    {
        var inks = stage.Inks;
        var granite = inks.ByLight(Color("#B9A79C"), Mix(inks.Far, inks.Shine, .12));
        var shade = Mix(granite, inks.Ink, .38);
        var gold = Mix(granite, inks.Lamp, inks.ByLight(.85, .6));
        stage.Stand(at, tall, c =>
        {
            c.Rectangle(-.19, -.035, .38, .035, shade);
            c.Rectangle(-.14, -.07, .28, .035, granite);
            c.Rectangle(-.085, -.2, .17, .13, granite);
            c.Rectangle(0, -.2, .085, .13, shade);
            c.Rectangle(-.1, -.215, .2, .02, shade);
            c.Shape($"M-.056,-.215L-.036,-.87H0V-.215z", granite);
            c.Shape($"M.056,-.215L.036,-.87H0V-.215z", shade);
            c.Rectangle(-.062, -.46, .124, .06, gold);
            c.Rectangle(-.045, -.885, .09, .018, gold);
            // Moves the origin to the star's middle and makes its radius the unit, so these two
            // calls must follow the shapes measured from the ground. The lower points end at about
            // -.895, just above the cap at -.885.
            c.Translate(0, -.94f);
            c.Scale(.055f);
            c.Shape($"M0,-1L.24,-.31H.95L.38,.12L.59,.81L0,.4L-.59,.81L-.38,.12L-.95,-.31H-.24z", gold);
        });
    }
}
