/*
 * Plays one manager's month through a Citizen with a fixed seed, by buttons alone, and ends by
 * comparing the diary under a name. HotelManager turns menu paths into presses through the
 * callback it is given, while Day works one day and has Note write the figures down. Those figures
 * come from Hotel, which is unpacked from a fresh save. As the seeded dice are drawn in the order
 * of the presses, moving a step can change what follows.
 */
using Brackenloft.Hotels;

namespace Brackenloft.Tests.Scenes;

/// <summary>From the train straight to the Dolphin: the first star, and the first pay.</summary>
public sealed class ManagerLifeTests
{
    readonly Citizen me = new(seed: 3);

    gameMaster State => me.State;

    /// <summary>
    /// Each read saves the game and unpacks a new model with dice of its own, so it shows one
    /// moment and does not follow later play.
    /// </summary>
    HotelModel Hotel
    {
        get
        {
            Assert.True(me.Play.Game.SavePlayer());
            return HotelPacker.loadGame(State, new TestDice(), out _)!;
        }
    }

    [Fact]
    public void A_manager_wins_the_first_star_in_the_first_month()
    {
        me.Do("newgame 00a001 00a002 00a004 00a009 00a012 008a005 008a044 ans012 ansout 015a056");
        // All buttons of the interview bear one name
        var manager = new HotelManager(me.Play, button => _ = button == "start" ? me.Tell(button) : me.Do(button)).TakeTheJob();

        // Whoever arrives with 5,000 ₽ asks for an advance, and then reads about stars
        Assert.True(manager.Do("Special", "special_zp", "zp") && manager.Do("Special", "special_zp", "zp") && manager.Do("Personal", "lit"));
        // Chosen by position, the fourth on the screen, so the order of the choices matters here.
        me.Tell(me.Play.Screen.Choices[3]);

        Assert.True(manager.Do("Building", "Building_1", "Building_lobby", "lobby_cafe"));
        Assert.True(manager.Do("Management", "management_fb", "management_fb_hire_bar", "hire_1"));
        Assert.True(manager.Do("Building", "Building_0", "Building_staff"));
        for (var room = 0; room < 3; room++) Assert.True(manager.Do("Building", "Building_2", "Building_standart"));
        Assert.True(manager.Do("Management", "management_en", "management_en_outsource", "management_hk_out_1"));
        Day(manager);
        Assert.True(manager.Do("Building", "Building_0", "Update_staff", "staff_lockers"));
        Day(manager);
        Day(manager);
        Assert.True(manager.Do("Special", "special_stars", "com_1"));
        Assert.Equal(1, Hotel.dolphin.stars);

        // Pay comes on the second of the month
        while (State is { month: 6 } or { day: < 3 }) Day(manager);
        // The loop ends on the third or later of a month other than 6, when the second has passed.
        manager.PayTheOwner();
        Note();
        Assert.InRange(State.invMoney, 50_000, 70_000);
        Assert.Equal((0, 0), (State.hospitalization, State.arrests));
        me.Diary.Compare("life-of-a-manager");
    }

    void Day(HotelManager manager)
    {
        manager.WorkDays(1);
        Note();
    }

    void Note()
    {
        var (dolphin, finance) = (Hotel.dolphin, Hotel.finance);
        me.Note($"{dolphin.totalGuests} guests, rating {dolphin.rating}, taken {finance.inTOTAL.DayPrev} ₽, spent {finance.outTOTAL.DayPrev} ₽. Till: {dolphin.money} ₽. Cash: {State.invMoney} ₽");
    }
}
