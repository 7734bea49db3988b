namespace Brackenloft;

/// <summary>The owl case for a player who prefers manners and works undercover: values of <see cref="gameMaster.qOwl_02"/>.</summary>
public static class MannersStage
{
    /// <summary>Zheglov names the informant in the Bosun; the informant names Burgerholm.</summary>
    public const int SentToBosun = 30, ToldByBosun = 50;
    /// <summary>Burgerholm's HR office: the form, the exam, the uniform.</summary>
    public const int FormAccepted = 60, ExamFailed = 65, ExamPassed = 70, Hired = 100;
    /// <summary>The job at Burgerholm on Nevsky is offered, worked, and over.</summary>
    public const int ShiftsOffered = 150, ShiftsWorked = 160, ShiftsOver = 170;
    /// <summary>Zheglov has seen the owl cards: some are missing, or all five open the Hollow's door to a guest.</summary>
    public const int CardsMissing = 175, InvitedToHollow = 180;
}
