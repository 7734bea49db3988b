namespace Brackenloft;

/// <summary>Stages of the owl case for a player who works undercover: values of <see cref="gameMaster.qOwl_02"/>.</summary>
public static class OwlStage
{
    /// <summary>Zheglov names the informant in the Bosun; the informant names Burgerholm.</summary>
    public const int SentToBosun = 30, ToldByBosun = 50;
    /// <summary>The job at Burgerholm is offered, worked, and over.</summary>
    public const int ShiftsOffered = 150, ShiftsWorked = 160, ShiftsOver = 170;
}
