/*
 * Draws the glazed loggia and whatever gym equipment its level allows. Scenery paints the glazing
 * over the full width first, then covers both ends with brick walls, sets the door to the flat
 * into the left one, and puts the equipment in front. Blocks are given in shares of the stage,
 * with heights counted upwards from 0, unlike the shapes in Stand callbacks. Sill, From and To are
 * shared, so glass, parapet and walls meet at the same edges.
 */
using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>The loggia: more sky than floor, and room for better intentions.</summary>
public static class HomeLoggia
{
    const double Sill = .30, From = .104, To = .868;

    public static void Scenery(Stage stage)
    {
        var gym = stage.Level();
        Glazing(stage);
        EndWall(stage, 0, From);
        EndWall(stage, To, 1);
        // .052 is the middle of the left wall, half of From. The glow after it sits at the same
        // place and fades to nothing as Dark goes to 0.
        stage.LoggiaDoor(.052, Room, mirrored: true);
        stage.Glow(.052, .6, .6, stage.Inks.Lamp, .45 * stage.Inks.Dark);
        HomeGyms.Draw(stage, gym);
    }

    public static void Ground(Floor floor) => floor.HomeFloor(floor.Level() == 0 ? 0 : 2);

    static void Glazing(Stage stage)
    {
        const int Panes = 6;
        var inks = stage.Inks;
        var frame = inks.Indoors(HomeStyle.Plastic);
        var shade = Mix(frame, inks.Ink, .3);
        stage.Block(0, 1, 0, 1, frame);
        stage.Glass(From, To, Sill, .955, view => HomeView.Scenery(view, .47));
        stage.Block(From, To, 0, Sill, Mix(frame, inks.Ink, .12));
        // Twenty-two board joints; .0348 is about (To - From) / 22, typed in by hand. Unlike the
        // window bars, it has to be changed when From or To moves.
        for (var i = 0; i < 22; i++) stage.Block(From + i * .0348, From + i * .0348 + .0012, 0, Sill, shade);
        stage.Block(From, To, .955, 1, frame);
        // Six panes need seven bars, hence the <=. Odd bars, at about .231, .486 and .741, get a
        // handle on their left.
        for (var i = 0; i <= Panes; i++)
        {
            var x = From + (To - From) * i / Panes;
            stage.Block(x - .0032, x + .0032, Sill, 1, frame);
            stage.Block(x + .002, x + .0032, Sill, .955, shade);
            if (i % 2 == 1) stage.Block(x - .0068, x - .0042, .56, .66, shade);
        }
        stage.Block(From, To, Sill - .035, Sill + .02, frame);
        stage.Block(From, To, Sill - .045, Sill - .035, shade);
    }

    static void EndWall(Stage stage, double from, double to)
    {
        var inks = stage.Inks;
        var wall = inks.Indoors(Color("#B4AFA0"));
        stage.Fade(from, to, 0, 1, Mix(wall, inks.Ink, .3), wall);
        for (var (y, row) = (0.0, 0); y < 1; y += .09, row++)
        {
            stage.Block(from, to, y, y + .006, Mix(wall, inks.Ink, .22));
            // Odd rows start half a brick, .017, further in. Math.Min cuts a joint off at the end
            // of the wall.
            for (var x = from + row % 2 * .017; x < to; x += .034) stage.Block(x, Math.Min(to, x + .001), y, y + .09, Mix(wall, inks.Ink, .22));
        }
        // The dark edge belongs on the side facing the glass: right for the wall that starts at
        // exactly 0, left for the other.
        var edge = from == 0 ? to - .003 : from;
        stage.Block(edge, edge + .003, 0, 1, Mix(wall, inks.Ink, .5));
    }

    static void Room(Stage stage)
    {
        var inks = stage.Inks;
        stage.Fade(0, 1, 0, 1, inks.ByLight(Mix(inks.Pane, inks.SkyMiddle, .35), Mix(inks.Lamp, inks.Shine, .3)), inks.ByLight(Mix(inks.Pane, inks.Horizon, .25), inks.Lamp));
    }
}
