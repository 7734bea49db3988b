namespace Brackenloft;

public static class Needs
{
    /// <summary>What a meal, a drink, a treatment or a blow does. The status step keeps the needs within their ranges.</summary>
    public static void Feel(this gameMaster gm, int health = 0, int hunger = 0, int mood = 0, int energy = 0, int alcohol = 0)
    {
        gm.parHealth += health;
        gm.parHunger += hunger;
        gm.parMood += mood;
        gm.parEnergy += energy;
        gm.parAlco += alcohol;
    }
}
