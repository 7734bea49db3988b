namespace Brackenloft.Desktop.Art;

/// <summary>The courtyard as it is seen from indoors, through any window and any door. The ship sails the other way from here.</summary>
public static class SlabYard
{
    public static void Scenery(Stage view)
    {
        const double Storey = .072, Ship = .45;
        var inks = view.Inks;
        view.Heaven(seed: 471, disc: .62);
        // The blocks keep their distance from the ship, so that a narrow window shows a piece of the same yard.
        view.Stand(Ship, Storey, c =>
        {
            foreach (var (x, wide, floors, paint) in (ReadOnlySpan<(int, int, int, int)>)[(-48, 15, 11, 4), (-29, 18, 14, 1), (-7, 22, 10, 0), (19, 18, 13, 3)])
            {
                c.At(x, 0, 1, block => NewDistrict.PaintedSlab(inks, wide, floors, paint, 472 + x).Draw(block, inks));
            }
        });
        view.Block(0, 1, 0, .07, inks.Street);
        PlayShip.Draw(view, Ship, .48, above: .03, mirrored: true);
    }
}
