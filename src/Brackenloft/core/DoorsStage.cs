namespace Brackenloft;

/// <summary>The owl case for a player who prefers doors and goes in with Zheglov: values of <see cref="gameMaster.qOwl_01"/>.</summary>
public static class DoorsStage
{
    /// <summary>Fox at the Burrow names Anya.</summary>
    public const int SentToBurrow = 50, ToldByFox = 100;
    /// <summary>Between the raids Anya is asked three times.</summary>
    public const int SentToAnya = 150, FirstTalk = 200, SecondTalk = 400, ThirdTalk = 500;
    public const int PalermoRaid = 250, PalermoWon = 350;
    /// <summary>The noodle house: in as customers, by the front, or from behind.</summary>
    public const int LaoAsCustomers = 410, LaoByFront = 420, LaoFromBehind = 430, LaoWon = 450;
    /// <summary>Misha is looked for in the mall while Zheglov himself watches the car park, or two constables do.</summary>
    public const int MallWithZheglov = 550, MallWithConstables = 560, MishaFound = 600, MishaFoundWithConstables = 610;
    public const int HollowRaid = 650, HollowOver = 700;
    /// <summary>Marina has paid for her son's return, less to a player who did not carry him out.</summary>
    public const int Paid = 730, PaidInFull = 750;

    /// <summary>A fight is next: gear is issued, and nobody drinks.</summary>
    public static bool IsRaid(int stage) => stage is PalermoRaid or LaoAsCustomers or LaoByFront or LaoFromBehind or HollowRaid;
}
