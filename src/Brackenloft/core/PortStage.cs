namespace Brackenloft;

/// <summary>The trail of the four digits, from the port to the game club: values of <see cref="gameMaster.qManiac_01"/> and, up to the port, <see cref="gameMaster.qManiac_02"/> as well.</summary>
public static class PortStage
{
    /// <summary>Borya, the docker, has a notebook of such figures to sell.</summary>
    public const int BoryaMet = 10;
    /// <summary>From here on he has nothing more to tell.</summary>
    public const int BeyondThePort = 50;
    public const int CounterAtTheTable = 150, CounterBeaten = 200;
}
