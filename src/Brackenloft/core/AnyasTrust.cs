namespace Brackenloft;

/// <summary>What Anya thinks of the player: values of <see cref="gameMaster.rel_anya"/>. Five good replies make a friend.</summary>
public static class AnyasTrust
{
    public const int Some = 50, Much = 100, Close = 250, Friendship = 500;
}
