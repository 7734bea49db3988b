/*
 * Checks the places on Nevsky: paying by card or cash, the first card in the burger restaurant,
 * the corner table and the wine course. Each test starts in the street, enters a place by its
 * button and compares state, choices or picture afterwards.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class NevskyTests
{
    [Fact]
    public void Meals_take_the_card_the_wonders_shop_wants_cash()
    {
        var play = Play.At(SceneTable.Nevsky, gm => (gm.invMoney, gm.cardRub, gm.debitCardRub) = (100, 5000, true));
        play.Press("Button18", "Button28", "Button30", "Button17", "Button21", "Button22");
        // The card pays 233 and the 100 in cash are spent. The tincture is then refused although
        // 4767 are left on the card.
        Assert.Equal((0L, 4767L, false), (play.State.invMoney, play.State.cardRub, play.State.calendula));
        Assert.EndsWith("nevsky13", play.Text);
    }

    [Fact]
    public void The_first_card_lies_under_the_tray()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.qOwlStart = true).Press("Button18", "Button37", "Button31");
        Assert.Equal((true, true), (play.State.qOwlBurger, play.State.card01));
        Assert.DoesNotContain("Button31", play.Choices);
    }

    [Fact]
    public void Nobody_sits_at_the_corner_table_once_Yuri_has_vanished()
    {
        var play = Play.At(SceneTable.Nevsky, gm => gm.qOwlStart = true).Press("Button18");
        Assert.Equal("burger:0", play.Screen.Place);
        Assert.Equal("burger:1", play.Press("Button37").Screen.Place);
        // The table stays empty after the player has gone out and come in again.
        Assert.Equal("burger:1", play.Press("Button30", "Button18").Screen.Place);
    }

    [Fact]
    public void The_wine_course_wants_a_recommendation()
    {
        var play = Play.At(SceneTable.Nevsky).Press("Button19", "Button34");
        Assert.Equal("Button15 Button16 Button17 Button18 Button19", play.Choices);
        play.State.qAlexandriaRecomendation = true;
        play.Press("Button19", "Button34", "Button19", "Button34");
        // Two lessons bring both skills to 20. Without the recommendation the same button led back
        // to the street.
        Assert.Equal((20, 20), (play.State.skillAlco, play.State.skillWaiter));
    }
}
