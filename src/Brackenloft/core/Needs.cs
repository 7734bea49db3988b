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

    /// <summary>Needs, paid roofs and the bar's readiness. Nothing keeps a need from falling below 0, which is what the checks look for.</summary>
    public static void KeepInRange(gameMaster gm)
    {
        gm.parHealth = Math.Min(gm.parHealth, 100);
        gm.parMood = Math.Min(gm.parMood, 100);
        gm.parEnergy = Math.Min(gm.parEnergy, 2000);
        gm.parHunger = Math.Min(gm.parHunger, 2000);
        gm.parAlco = Math.Clamp(gm.parAlco, 0, 2000);
        gm.parHygiene = Math.Clamp(gm.parHygiene, 0, 20_000);
        gm.parTeremokDays = Math.Max(gm.parTeremokDays, 0);
        gm.kvartiraVaska = Math.Max(gm.kvartiraVaska, 0);
        gm.barReadiness = Math.Clamp(gm.barReadiness, 0, 100);
    }
}
