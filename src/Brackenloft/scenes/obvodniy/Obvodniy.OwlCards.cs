namespace Brackenloft.Scenes;

// Five owl cards on Zheglov's desk are an invitation to the Hollow.
public sealed partial class Obvodniy
{
    bool HasAllCards => gm.card01 && gm.card02 && gm.card03 && gm.card04 && gm.card05;

    bool AreCardsAwaited => gm.qOwl_02 is MannersStage.ShiftsOver or MannersStage.CardsMissing;

    bool IsInvited => gm.qOwl_02 == MannersStage.InvitedToHollow && HasAllCards;

    /// <summary>The cards have been left at the Hollow's door.</summary>
    bool IsEveningOver => gm.qOwl_02 == MannersStage.InvitedToHollow && !HasAllCards;

    /// <summary>Talk about the owl cards. What they are good for is told the first time.</summary>
    [Button("showcard5", 60)]
    void showcard5() => Proceed(5, gm.qOwl_02 == MannersStage.CardsMissing ? 128 : 119, showcards);

    /// <summary>Show your owl cards.</summary>
    [Button("showcards", 61)]
    void showcards()
    {
        if (HasAllCards)
        {
            gm.qOwl_02 = MannersStage.InvitedToHollow;
            gm.Feel(energy: 188, hunger: 188);
            Proceed(65, 121, ready);
        }
        else
        {
            gm.qOwl_02 = MannersStage.CardsMissing;
            Proceed(5, 120, press009a008);
        }
    }

    /// <summary>Get into the car.</summary>
    [Button("ready", 63)]
    void ready()
    {
        SaveBeforehand();
        Go(SceneTable.Mission);
    }
}
