namespace Brackenloft.Scenes;

/// <summary>The Hollow by night: the way in, the corridor with its six doors, and behind them Vince, Yuri, and whatever opens the next door.</summary>
public sealed partial class Hollow(Game game) : Mission(game)
{
    /// <summary>What a blow costs in strength, given or taken.</summary>
    const int fightPower = 30;

    readonly Enemy security_1 = new("sec_1_vince", 100, 283, [81, 61, 41, 21, 1]),
        security_2 = new("sec_2_vince", 150, 289, [121, 91, 61, 31, 1]),
        vincent = new("vincent", 500, 295, [401, 301, 201, 101, 1]);

    bool greenKey, yellowKey, redKey, blueKey, gasKey, takeYuri;

    protected override void FirstPage()
    {
        (gm.qOwlYuriAlive, gm.qOwlYuriSavedByYou, gm.qOwlVinceAlive, gm.qOwlVinceCatched) = (true, false, true, false);
        PrepareValves();
        PrepareLocker();
        Place("duploMalmor", isOutside: true);
        Portrait("zheglov");
        Show(289);
        Menu(press018a097);
    }

    /// <summary>What the player carries, in the status panel.</summary>
    void texMissionRefresh()
    {
        (bool IsCarried, int Line)[] things = [
            (takeYuri, 535), (gasKey, 540), (youHaveExt_1, 533), (youHaveExt_2, 534), (redKey, 536), (blueKey, 537), (greenKey, 538), (yellowKey, 539)];
        game.Screen.Mission = string.Join('\n', things.Where(thing => thing.IsCarried).Select(thing => texts.Line(thing.Line)));
    }

    void Take(ref bool thing)
    {
        thing = true;
        texMissionRefresh();
    }

    /// <summary>The last lines of most pages: how one's opponent is, how it burns, and whether one can go on.</summary>
    void EndTurn(Enemy? enemy = null, bool isFireFirst = false)
    {
        if (isFireFirst) fireforce();
        if (enemy != null) Report(enemy);
        if (!isFireFirst) fireforce();
        owl_3_check();
    }

    void Report(Enemy enemy)
    {
        if (enemy.Stands) ShowEnemy(enemy.Portrait, enemy.MostHealth, enemy.Health);
        else Portrait("empty");
        AppendLine(enemy.Condition);
        if (enemy == vincent && enemy.Stands) Append(" | " + Caption(301 + Bands.Index(vinceStamina, 90, 60, 30, 10)));
    }

    void owl_3_check()
    {
        if (gm.parHealth <= 0) Lose(290);
        else if (gm.parHunger <= 0) Lose(291);
        else if (gm.parEnergy <= 0) Lose(292);
        else if (fire >= BurntDown) Lose(418);
    }

    // ---- The way in

    /// <summary>Go to the club.</summary>
    void press018a097()
    {
        Proceed(5, 293, gm.blackcard ? press018a098 : press018a099);
        Portrait("empty");
        owl_3_check();
    }

    /// <summary>Show the black card at the door, and be shown out at the back.</summary>
    void press018a098()
    {
        Place("duploMain:1"); // closed tonight
        Proceed(5, 294, press018a099);
        owl_3_check();
    }

    /// <summary>Round to the back.</summary>
    void press018a099()
    {
        Place("duploBack", isOutside: true);
        Proceed(5, 295, gm.qVinceLetter04 ? press018a100 : null, press018a101);
        owl_3_check();
    }

    /// <summary>Climb down the cellar shaft. One falls the last part.</summary>
    void press018a101()
    {
        gm.parHealth -= 55;
        EnterBasement(317, 318);
        if (!blueKey) Take(ref blueKey);
        owl_3_check();
    }

    // ---- The corridor

    /// <summary>To the corridor.</summary>
    void press018a113()
    {
        life3(2, 15);
        EnterCorridor(324);
        EndTurn(security_1);
    }

    /// <param name="entry">What one reads there, once nobody bars the way.</param>
    /// <param name="barred">What one reads while Platon does.</param>
    void EnterCorridor(int entry, int barred = 325)
    {
        Place("duploKoridor");
        Menu();
        if (security_1.Stands) OfferBlowsAtPlaton();
        else OfferDoors();
        Show(security_1.Stands ? barred : entry);
    }

    /// <summary>Once Vince has been dealt with, one may also leave, though not with an easy mind.</summary>
    void OfferDoors() => Offer(press018a107, press018a108, press018a109, press018a110, press018a111, press018a112, vinceMet ? exit : null);
}
