namespace Brackenloft;

/// <summary>What every action sets in motion, whatever the scene: elapsed minutes, and money.</summary>
public static class world
{
    /// <summary>Lets <paramref name="multiplier"/> minutes pass for everything that runs on minutes. The clock itself is the caller's.</summary>
    public static void worldlife(gameMaster gm, int multiplier)
    {
        gm.counter += multiplier;
        gm.parTeremokDays -= multiplier;
        gm.kvartiraVaska -= multiplier;
        checkmoney(gm);

        if (gm.flOrder != 0 && gm.flTime >= 0) gm.flTime -= multiplier;
        if (gm.flTime < 0) gm.flTime = -1;

        if (gm.godmode)
        {
            gm.parEnergy = 2000;
            gm.parHunger = 1800;
            gm.parAlco = 0;
            gm.parMood = 100;
            gm.parHealth = 100;
        }

        if (gm.pSvalkaSum >= 1 && gm.pSvalkaTime >= 1) gm.pSvalkaTime -= multiplier;
        if (gm.kvartiraParnas == FlatState.Let) gm.arendaParnasDays += multiplier;
        if (gm.kvartiraParnas == FlatState.Owned) Flat.Live(gm, multiplier);
        if (gm.scene != SceneNumber.Dolphin) gm.dolphinTime += multiplier;
    }

    public static void checkmoney(gameMaster gm) =>
        gm.totalMoney = gm.debitCardRub ? gm.invMoney + gm.cardRub : gm.invMoney;

    /// <summary>Cash pays first and the card pays the rest, into debt if it must: test <c>totalMoney</c> before.</summary>
    public static void payment(gameMaster gm, long sum)
    {
        if (gm.invMoney >= sum)
        {
            gm.invMoney -= sum;
            return;
        }
        gm.cardRub += gm.invMoney - sum;
        gm.invMoney = 0;
    }

    /// <summary>A week without training.</summary>
    public static void playerStats(gameMaster gm)
    {
        gm.parStrength -= Decay(gm.parStrength);
        gm.parVitality -= Decay(gm.parVitality);
        gm.parAgility -= gm.parAgility is >= 0 and <= 19 ? 2 : Decay(gm.parAgility);
        if (gm.parAlcoholism >= 1) gm.parAlcoholism -= 7;
    }

    static int Decay(int value) => Bands.Pick(value, (70, 3), (40, 2), (1, 1), (int.MinValue, 0));
}
