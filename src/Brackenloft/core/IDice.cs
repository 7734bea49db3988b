namespace Brackenloft;

/// <summary>The game's only source of chance.</summary>
public interface IDice
{
    /// <summary>A whole number from <paramref name="low"/> to <paramref name="high"/>, both included; <paramref name="low"/> when the bounds are reversed.</summary>
    int Roll(int low, int high);
}
