namespace Brackenloft;

/// <summary>The values of <see cref="gameMaster.scene"/> that rules ask for. They are places in the <see cref="SceneTable"/>.</summary>
public static class SceneNumber
{
    public const int Station = 0, Nevsky = 1, Hostel = 2, HotelFront = 3, Vosstaniya = 4, Ligovsky = 5, Zinger = 6, Gostinka = 7, Sennaya = 8,
        Obvodniy = 9, Baltiyskaya = 10, Dvortsovaya = 11, Vasilievsky = 12, Primorskaya = 13, Gorkovskaya = 14, Krestovsky = 15, Parnas = 16;
    /// <summary>The thirteen streets above a metro station, in the order of the stations.</summary>
    public const int FirstMetroStreet = Vosstaniya, LastMetroStreet = Parnas;
    public const int Hospital = 17, Police = 18, BarShift = 19, Metro = 20, Dolphin = 21;
    /// <summary>The raids of the owl case, which cannot be saved.</summary>
    public const int Mission = 22;
    public const int Pizzeria = 23, Aspid = 24;
}
