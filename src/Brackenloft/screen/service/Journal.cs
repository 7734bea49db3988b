namespace Brackenloft;

/// <summary>The page of quests, with the journal of the owl case.</summary>
public sealed class Journal(ServicePanel panel)
{
    /// <summary>What the journal tells from which stage on.</summary>
    static readonly (int Line, Func<gameMaster, bool> IsReached)[] Stages = [
        (140, gm => gm.qOwlStart),
        (141, gm => gm.qOwlStart),
        (142, gm => gm.qOwlBurger),
        (143, gm => gm.qOwlSledovatel),
        (144, gm => gm.qOwl_01 >= DoorsStage.SentToBurrow),
        (145, gm => gm.qOwl_01 >= DoorsStage.ToldByFox),
        (146, gm => gm.qOwl_01 >= DoorsStage.SentToAnya),
        (147, gm => gm.qOwl_01 >= DoorsStage.FirstTalk),
        (148, gm => gm.qOwl_01 >= DoorsStage.PalermoRaid),
        (149, gm => gm.qOwl_01 >= DoorsStage.PalermoWon),
        (150, gm => gm.qOwl_01 >= DoorsStage.SecondTalk),
        (151, gm => gm.qOwl_01 >= DoorsStage.LaoWon),
        (152, gm => gm.qOwl_01 >= DoorsStage.ThirdTalk),
        (153, gm => gm.qOwl_01 >= DoorsStage.MishaFound && gm.qOwlYuriAlive),
        (77, IsYuriLost),
        (154, gm => gm.qOwl_02 >= MannersStage.ToldByBosun),
        (155, gm => gm.qOwl_02 >= MannersStage.Hired),
        (156, gm => gm.qPersonalDossierStart),
    ];

    /// <summary>The case has ended without him. Not every save has noted that it has ended at all.</summary>
    static bool IsYuriLost(gameMaster gm) => gm.qOwl_01 >= DoorsStage.HollowOver && !gm.qOwlYuriAlive;

    gameMaster gm => panel.State;

    public void pressQuests()
    {
        panel.ClearEntries();
        if (gm.qOwlStart) panel.AddEntry("questOwl", gm.qOwlFinish || IsYuriLost(gm) ? 67 : 66, pressQuestOwl);
        panel.Text = panel.Line(65);
    }

    void pressQuestOwl()
    {
        panel.AddUse("reset", 221, () => Question.Ask(panel.Game, Message.RestartOwlCase, resetQuest_owl));
        panel.Text = string.Join('\n', Stages.Where(stage => stage.IsReached(gm)).Select(stage => panel.Line(stage.Line)));
    }

    /// <summary>The story starts over as in a new game; what was found in safes, and paid, stays.</summary>
    void resetQuest_owl()
    {
        ForgetOwlCase(gm);
        gm.qOwlYuriAlive = gm.qOwlVinceAlive = true;
        gm.qOwlYuriSavedByYou = gm.qOwlVinceCatched = gm.qOwlDuploBurnt = false;
        panel.Game.LeaveOwlCase();
        pressQuests();
    }

    /// <summary>Clears the case's stages, letters, cards and evidence.</summary>
    public static void ForgetOwlCase(gameMaster gm)
    {
        gm.rel_anya = gm.qOwl_01 = gm.qOwl_02 = 0;
        gm.qOwlStart = gm.qOwlBurger = gm.qOwlSledovatel = gm.qOwlInformator = gm.qOwlFinish = false;
        gm.qVinceLetter01 = gm.qVinceLetter02 = gm.qVinceLetter03 = gm.qVinceLetter04 = gm.qVinceLetter05 = gm.qAnyaLetter = false;
        gm.card01 = gm.card02 = gm.card03 = gm.card04 = gm.card05 = gm.blackcard = gm.BKanketa = false;
        gm.volos = gm.numberVince = gm.noteVince = gm.photoVince = false;
        gm.owlBK = null;
    }
}
