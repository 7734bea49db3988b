namespace Brackenloft.Scenes;

// Online courses: four hours each, free, and tiring.
public sealed partial class Parnas
{
    /// <summary>Choose a course. Some of them need a better computer.</summary>
    void press016a093()
    {
        Menu(press016a094, press016a095);
        if (gm.pRoomCompLevel > 2) Offer(press016a096, press016a097, press016a098);
        Offer(comp_functions);
        Show(149);
    }

    /// <summary>Learn marketing.</summary>
    void press016a094() => Learn(gm => ref gm.skillMarketing, 5, 151);

    /// <summary>Learn programming.</summary>
    void press016a095() => Learn(gm => ref gm.skillProgramming, 2, 152);

    /// <summary>Learn graphics.</summary>
    void press016a096() => Learn(gm => ref gm.skillGraphics, 4, 153);

    /// <summary>Learn to make videos.</summary>
    void press016a097() => Learn(gm => ref gm.skillVideo, 3, 154);

    /// <summary>Learn game design.</summary>
    void press016a098() => Learn(gm => ref gm.skillGameDesign, 1, 155);

    void Learn(ValueOf<int> craft, int gain, int entry)
    {
        if (!TryConnect()) return;
        if (gm.parHunger < 500)
        {
            Show(150);
            return;
        }
        for (var step = 0; step < 24; step++)
        {
            Spend(10);
            gm.Feel(energy: -10);
            if (gm.parEnergy < 100 || gm.parHunger < 100)
            {
                Show(366);
                HomeChecks();
                return;
            }
            if (FallsDown()) return;
            ComputeFor(10);
        }
        craft(gm) += gain;
        Show(entry);
        if (gm.parEnergy >= 300) return;
        gm.parMood /= 2;
        Append(367);
    }
}
