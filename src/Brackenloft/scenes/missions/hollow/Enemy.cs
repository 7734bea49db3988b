namespace Brackenloft.Scenes;

/// <summary>Somebody in the Hollow who stands in the way.</summary>
/// <param name="Words">The words for his condition, from unhurt to down.</param>
/// <param name="Conditions">The health at which each of them but the last begins.</param>
sealed record Enemy(string Portrait, int MostHealth, int Words, int[] Conditions)
{
    public int Health = MostHealth;
    public bool Stands => Health >= 1;
    public int Condition => Words + Bands.Index(Health, Conditions);
}
