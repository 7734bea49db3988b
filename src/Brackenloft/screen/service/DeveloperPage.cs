/*
 * Fills the service panel with shortcuts that write straight into the state of the running game.
 * pressCheats builds the list, and each shortcut runs a lambda or one of the private methods.
 * Money, needs, skills and things are plain assignments, but skipped time also goes through
 * world.worldlife, and the two resets end by telling the Game when a case or place has to be left.
 */
namespace Brackenloft;

/// <summary>Shortcuts for whoever works on the game; the tab shows only in states that carry the developer flag.</summary>
public sealed class DeveloperPage(ServicePanel panel)
{
    gameMaster gm => panel.State;

    public void pressCheats()
    {
        // Entries are cleared first because GiveToCard calls this method again, which would
        // otherwise list the shortcuts twice.
        panel.ClearEntries();
        (int Caption, Action Press)[] shortcuts = [
            (212, cheatsStats),
            (213, cheatsPars),
            (214, () => gm.invMoney += 1_000),
            (215, () => gm.invMoney += 1_000_000),
            (216, () => GiveToCard(1_000)),
            (217, () => GiveToCard(1_000_000)),
            (226, () => gm.invDollars += 1_000),
            (227, () => gm.invDollars += 1_000_000),
            (228, () => gm.invEuro += 1_000),
            (229, () => gm.invEuro += 1_000_000),
            (218, () => Skip(60)),
            (219, () => Skip(Clock.Day)),
            (220, () => Skip(10_080)),
            (221, nullQuest),
            (222, nullDolphin),
            (223, giveall),
            gm.godmode ? (225, () => gm.godmode = false) : (224, () => gm.godmode = true),
        ];
        foreach (var (caption, press) in shortcuts) panel.AddShortcut("cheat", caption, press);
    }

    void cheatsStats()
    {
        gm.parHealth = gm.parMood = 100;
        gm.parEnergy = gm.parHunger = 2000;
    }

    void cheatsPars()
    {
        gm.parStrength = gm.parMaxStrength = gm.parAgility = gm.parMaxAgility = 110;
        gm.parVitality = gm.parMaxVitality = 120;
        gm.skillBar = gm.skillAlco = gm.skillWaiter = gm.skillCocktails = gm.skillBarista = 100;
        gm.skillGardener = gm.skillBrewer = gm.skillCrafter = gm.skill3D = gm.skillMarketing = 300;
        gm.skillProgramming = gm.skillGraphics = gm.skillVideo = gm.skillGameDesign = gm.skillCooking = 300;
    }

    /// <summary>
    /// An amount on the card shows in the status and inventory only with debitCardRub set, so both
    /// are written together.
    /// </summary>
    void GiveToCard(int roubles)
    {
        gm.cardRub += roubles;
        gm.debitCardRub = true;
        pressCheats();
    }

    void Skip(int minutes)
    {
        // The whole span goes onto minute, which therefore passes 59 before worldlife receives the
        // same number of minutes.
        gm.minute += minutes;
        world.worldlife(gm, minutes);
    }

    /// <summary>
    /// Clears more than the journal's restart does: relations, the safe's key and code, and the
    /// money received. The state is cleared before LeaveOwlCase runs.
    /// </summary>
    void nullQuest()
    {
        Journal.ForgetOwlCase(gm);
        gm.rel_zheglov = gm.rel_ksusha = gm.rel_jellow = gm.rel_emil = gm.rel_varvara = 0;
        gm.safeKey = gm.qOwlSafeCode = gm.qOwlVinceMoneyRecieved = gm.qOwlRaicheMoneyRecieved = false;
        panel.Game.LeaveOwlCase();
    }

    void nullDolphin()
    {
        gm.dolphinwork = false;
        gm.dolphinfired = gm.dolphinTime = 0;
        gm.dYear = gm.dMonth = gm.dDay = gm.dWeekday = gm.dHour = gm.dMinute = 0;
        gm.hoteldata = gm.hotelrates = gm.restrates = null;
        // Elsewhere the cleared job is enough. A player standing in the Dolphin scene is also
        // moved out, with SavePlayer called before the move.
        if (gm.scene != SceneNumber.Dolphin) return;
        panel.Game.SavePlayer();
        panel.Game.Go(SceneTable.Krestovsky);
    }

    void giveall()
    {
        gm.bookBible = gm.calendula = gm.matreshka = gm.bookBarista = gm.medkit = gm.kubiki = gm.shanezhka = true;
        gm.flyagkaJager = gm.vodka = gm.wine = gm.whisky = gm.wd40 = gm.debitCardRub = gm.shoker = true;
        gm.policeJack = gm.policeSpray = gm.policeFlashball = true;
        gm.card01 = gm.card02 = gm.card03 = gm.card04 = gm.card05 = true;
        gm.qBroshure = gm.ikonka = gm.qManiacEvidence = true;
        // Groceries are an amount and not a flag, so the bag gets its full size.
        gm.paketProduktov = Groceries.BagSize;
        gm.buterbrod = gm.energydrink = 50;
        gm.shoker_charge = 999;
    }
}
