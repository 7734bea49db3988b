namespace Brackenloft;

/// <summary>Whose the flat at Parnas is: values of <see cref="gameMaster.kvartiraParnas"/>.</summary>
public static class FlatState
{
    public const int NotOwned = 0, Owned = 1, Let = 2;
}
