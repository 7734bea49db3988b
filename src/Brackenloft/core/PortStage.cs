namespace Brackenloft;

/// <summary>The trail of the four digits, from the port to the game club: values of <see cref="gameMaster.qManiac_01"/>.</summary>
public static class PortStage
{
    public const int CounterAtTheTable = 150, CounterBeaten = 200;
}
