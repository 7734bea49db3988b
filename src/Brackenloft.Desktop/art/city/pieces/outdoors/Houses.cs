using static Brackenloft.Desktop.Art.Pen;

namespace Brackenloft.Desktop.Art;

/// <summary>Houses in company: rows seen from across the water, walls of a street running into the depth.</summary>
public static class Houses
{
    /// <summary>A single house, facing the reader.</summary>
    public static void House(this Stage stage, double at, double storey, House house) =>
        stage.Stand(at, storey, canvas => house.Draw(canvas, stage.Inks));

    /// <summary>A row of different houses from one point to the other.</summary>
    public static void Row(this Stage stage, double from, double to, double storey, int seed)
    {
        var random = new Random(seed);
        for (var (x, i) = (from, 0); x < to; i++)
        {
            var height = storey * (1 + .15 * random.NextDouble());
            var house = new House(4.3 + random.NextDouble() * 3, 4 + random.Next(2), Mix(stage.Inks.Walls[i % stage.Inks.Walls.Length], stage.Inks.Back, .35), random.Next(999));
            stage.House(x, height, house);
            x += house.Width * height * stage.Ground / stage.Width;
        }
    }

    /// <summary>One side of a street. It starts at the edge of the picture and fades into the horizon at <paramref name="towards"/>.</summary>
    public static void StreetWall(this Stage stage, bool left, double towards, int seed)
    {
        const double Depth = 100, Storey = .25;
        var inks = stage.Inks;
        var random = new Random(seed);
        var houses = new Stack<(double At, House House)>();
        for (var (at, i) = (-.4, seed); at < Depth; i++)
        {
            var width = 4.5 + random.NextDouble() * 3.7;
            var wall = inks.Walls[i % inks.Walls.Length];
            if (left) wall = Mix(wall, inks.Ink, .22);
            wall = Mix(wall, inks.Horizon, Math.Min(1, at / 51) * .55);
            houses.Push((at, new House(width, 4 + random.Next(2), wall, random.Next(9999), Fine: at < 30)));
            at += width;
        }
        stage.Recede(left, towards, Storey, canvas =>
        {
            foreach (var (at, house) in houses) canvas.At(at, 0, 1, c => house.Draw(c, inks));
        });
    }
}
