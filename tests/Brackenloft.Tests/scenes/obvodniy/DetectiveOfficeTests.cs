/*
 * Checks the police station on Obvodniy, where Zheglov leads the player through two lines of the
 * story, one kept in qOwl_01 and the other in qOwl_02. InTheOffice and At set stage and clock and
 * walk through the lobby into the office; the tests then compare the choices offered, the texts
 * and the new stage. The first half follows the talks and the wait for the night raid, the second
 * the letters, the cards and the journey to a mission. Walking in takes eleven minutes, so a clock
 * set beforehand has moved on when the office answers, while a clock set afterwards is taken as it
 * stands.
 */
namespace Brackenloft.Tests.Scenes;

public sealed class DetectiveOfficeTests
{
    /// <summary>Zheglov knows the player, who is rested and fed.</summary>
    static Play InTheOffice(Action<gameMaster>? setUp = null) => Play.At(SceneTable.Obvodniy, gm =>
    {
        // Without this acquaintance the second press would leave the player in the lobby.
        gm.rel_zheglov = 1;
        setUp?.Invoke(gm);
    }).Press("009a003", "009a007");

    static Play At(int stage, int hour, int minute = 0) => InTheOffice(gm => (gm.qOwl_01, gm.hour, gm.minute) = (stage, hour, minute));

    /// <summary>
    /// Back leads out of the office. LobbyMenu is what the lobby offers, but it also appears in the
    /// office, followed by Back, while a talk has to wait for its hour.
    /// </summary>
    const string Back = "009a008", LobbyMenu = "009a007 009a009 009a010 009a016 009a011";

    /// <summary>Every stage of both lines that has something to say here; the clock has moved on by eleven minutes.</summary>
    [Theory]
    [InlineData(0, 0, 10, "")]
    [InlineData(DoorsStage.ToldByFox, 0, 10, "009a031 ")]
    [InlineData(0, MannersStage.Hired, 10, "009a032 ")]
    [InlineData(DoorsStage.FirstTalk, 0, 10, "009a039 009a040 ")]
    [InlineData(DoorsStage.PalermoWon, 0, 10, "")]
    [InlineData(DoorsStage.SecondTalk, 0, 11, LobbyMenu + " ")]
    [InlineData(DoorsStage.SecondTalk, 0, 12, "009a045 ")]
    [InlineData(DoorsStage.ThirdTalk, 0, 9, LobbyMenu + " ")]
    [InlineData(DoorsStage.ThirdTalk, 0, 10, "009a049 ")]
    [InlineData(DoorsStage.ThirdTalk, 0, 20, "009a049 ")]
    [InlineData(DoorsStage.ThirdTalk, 0, 21, LobbyMenu + " ")]
    [InlineData(DoorsStage.MishaFoundWithConstables, 0, 10, "009a053 ")]
    [InlineData(DoorsStage.HollowRaid, 0, 10, "009a053 ")]
    [InlineData(0, MannersStage.ShiftsOver, 10, "showcard5 ")]
    [InlineData(0, MannersStage.CardsMissing, 10, "showcard5 ")]
    [InlineData(0, MannersStage.InvitedToHollow, 10, "")]
    public void The_office_offers_what_the_case_has_reached(int doors, int manners, int hour, string choices)
    {
        // Each hour is read eleven minutes later: set to 11 it is 11:11 and too early for the
        // second talk, and the third is held at 10:11 and 20:11 but not at 9:11 or 21:11.
        var play = InTheOffice(gm => (gm.qOwl_01, gm.qOwl_02, gm.hour) = (doors, manners, hour));
        Assert.Equal(choices + Back, play.Choices);
    }

    [Fact]
    public void Whoever_does_not_know_Zheglov_stays_in_the_lobby()
    {
        var play = Play.At(SceneTable.Obvodniy).Press("009a003", "009a007");
        Assert.Equal((LobbyMenu, "police"), (play.Choices, play.Screen.Place));
    }

    [Fact]
    public void The_case_is_taken_after_three_questions_and_one_way_closes_the_other()
    {
        // These three flags give the player something to ask about and to show in the talk.
        var play = InTheOffice(gm => (gm.qOwlSledovatel, gm.noteVince, gm.qVinceLetter02) = (true, true, true));
        play.Press("009a018", "009a020", "009a022", "009a023");
        Assert.Contains("obvodniy88\nobvodniy94", play.Text);
        Assert.Equal("009a024", play.Press("009a021").Choices);
        Assert.Equal("009a025", play.Press("009a024").Choices); // the file was not asked for
        play.Press("009a025", "009a027", "009a028", "009a030");
        // Taking one line leaves the other at 0, and on the next visit the office has nothing more
        // to offer than the way out.
        Assert.Equal((0, MannersStage.SentToBosun, LobbyMenu), (play.State.qOwl_01, play.State.qOwl_02, play.Choices));
        Assert.Equal(Back, play.Press("009a007").Choices);
    }

    // ---- The night at the Palermo

    static Play AfterBothTalks(int hour, int minute, int relation = 0)
    {
        // Both talks are needed. After 009a040 the remaining one is 009a039, which ends in the
        // plan.
        var play = InTheOffice(gm => (gm.qOwl_01, gm.rel_anya) = (DoorsStage.FirstTalk, relation)).Press("009a040");
        Assert.Equal("009a039", play.Choices);
        (play.State.hour, play.State.minute) = (hour, minute);
        // The clock is set between the talks because this press decides whether it is night. Set
        // any earlier, it would have moved on by then.
        return play.Press("009a039");
    }

    /// <summary>
    /// Night runs from 23:00 to 5:59 and allows setting out at once; between 6:00 and 22:59 the
    /// player can choose among three ways to wait.
    /// </summary>
    [Theory]
    [InlineData(5, 59, "009a041")]
    [InlineData(6, 0, "009a042 009a043 009a044")]
    [InlineData(22, 59, "009a042 009a043 009a044")]
    [InlineData(23, 0, "009a041")]
    public void The_raid_waits_for_the_night(int hour, int minute, string choices) => Assert.Equal(choices, AfterBothTalks(hour, minute).Choices);

    [Theory]
    [InlineData(0, "obvodniy239")]
    [InlineData(70, "obvodniy243")]
    [InlineData(100, "obvodniy247")]
    public void Anya_is_spoken_of_as_she_was(int relation, string text) => Assert.Contains(text, AfterBothTalks(12, 0, relation).Text);

    /// <summary>Where each wait ends: at eleven, when it has been long enough, or when the body objects.</summary>
    [Theory]
    [InlineData("009a042", "22:00", 2000, 2000, "23:00", "obvodniy272")]
    [InlineData("009a042", "20:00", 1000, 1000, "22:01", "obvodniy268")]
    [InlineData("009a042", "20:00", 1000, 180, "20:01", "obvodniy275")]
    [InlineData("009a043", "20:00", 1000, 300, "21:01", "obvodniy269")]
    [InlineData("009a043", "20:00", 181, 180, "20:02", "obvodniy276")]
    [InlineData("009a043", "20:00", 100, 100, "21:01", "obvodniy269")]
    [InlineData("009a044", "12:00", 1000, 1000, "15:01", "obvodniy270")]
    [InlineData("009a044", "12:00", 180, 180, "12:01", "obvodniy278")]
    [InlineData("009a044", "12:00", 1000, 181, "12:02", "obvodniy277")]
    [InlineData("009a044", "23:30", 1000, 1000, "23:30", "obvodniy272")]
    public void Waiting_for_the_night(string wait, string from, int energy, int hunger, string until, string text)
    {
        // Noon makes sure that the three waits are offered. The clock and the condition of the
        // player are replaced afterwards.
        var play = AfterBothTalks(12, 0);
        var (start, end) = (TimeOnly.Parse(from), TimeOnly.Parse(until));
        (play.State.hour, play.State.minute, play.State.parEnergy, play.State.parHunger) = (start.Hour, start.Minute, energy, hunger);
        // Waiting takes one point of energy and hunger a minute, and the body objects on falling
        // below 180: from 180 that is after one minute, from 181 after two. Whoever is already
        // below it, as with 100, is not stopped. During 009a043 hunger does not count.
        play.Press(wait);
        // Undisturbed, 009a042 ends after 121 minutes, 009a043 after 61 and 009a044 after 181.
        // Eleven o'clock cuts a wait short, and at 23:30 no time passes at all.
        Assert.Equal((end.Hour, end.Minute), (play.State.hour, play.State.minute));
        Assert.EndsWith(text, play.Text);
        var isNight = text == "obvodniy272";
        Assert.Equal(isNight ? DoorsStage.PalermoRaid : DoorsStage.FirstTalk, play.State.qOwl_01);
        // A wait that ends before the night changes no stage and offers the same three ways again.
        Assert.Equal(isNight ? "009a041" : "009a042 009a043 009a044", play.Choices);
    }

    // ---- The letters

    [Fact]
    public void The_last_letter_leads_to_the_armoury()
    {
        var play = InTheOffice(gm => (gm.qOwl_01, gm.qVinceLetter01, gm.qVinceLetter03, gm.qVinceLetter05) = (DoorsStage.MishaFound, true, true, true));
        Assert.Equal("009a054 009a056 009a058", play.Press("009a053").Choices);
        // The letters are read out of order on purpose; the stage moves on once none is left.
        play.Press("009a058", "009a054", "009a056");
        Assert.Equal((DoorsStage.HollowRaid, "armory", "009a012 009a013 009a014 009a015"), (play.State.qOwl_01, play.Screen.Place, play.Choices));
    }

    /// <summary>
    /// With no letter to read there would be no last one to open the armoury, so the way there must
    /// open by itself.
    /// </summary>
    [Fact]
    public void Whoever_has_lost_all_letters_goes_on_all_the_same() =>
        Assert.Equal("009a012 009a013 009a014 009a015", At(DoorsStage.MishaFound, 12).Press("009a053").Choices);

    [Fact]
    public void How_Misha_was_found_is_told_before_the_last_raid_and_not_after_it()
    {
        var play = At(DoorsStage.MishaFoundWithConstables, 12);
        Assert.Contains("obvodniy343", play.Text);
        // Going out and coming in again must not bring obvodniy334, and neither may the later
        // stage.
        Assert.DoesNotContain("obvodniy334", play.Press("009a008", "009a007").Text);
        Assert.DoesNotContain("obvodniy334", At(DoorsStage.HollowRaid, 12).Text);
    }

    // ---- The cards

    [Theory]
    [InlineData(false, MannersStage.CardsMissing, Back)]
    [InlineData(true, MannersStage.InvitedToHollow, "ready")]
    public void Only_five_owls_are_an_invitation(bool fifth, int stage, string next)
    {
        var play = InTheOffice(gm => (gm.qOwl_02, gm.card01, gm.card02, gm.card03, gm.card04, gm.card05) = (MannersStage.ShiftsOver, true, true, true, true, fifth));
        play.Press("showcard5", "showcards");
        // With four cards the player is sent to look for the missing one and can leave; with five
        // the invitation leaves no choice but to be ready.
        Assert.Equal((stage, next), (play.State.qOwl_02, play.Choices));
        play.Arrive(SceneTable.Obvodniy);
        Assert.Equal(fifth, play.Text.EndsWith("\nobvodniy408")); // a lost evening begins again from here
        play.Press("009a003", "009a007");
        Assert.EndsWith(fifth ? "\nobvodniy417" : "\nobvodniy393", play.Text);
        // Both outcomes can be taken up again on a later visit: the cards can be shown once more,
        // or the invitation accepted.
        Assert.Equal((fifth ? "ready " : "showcard5 ") + Back, play.Choices);
    }

    // ---- On the way to a mission

    /// <summary>After a lost mission the player stands in the street with everything planned.</summary>
    [Theory]
    [InlineData(DoorsStage.PalermoWon, "obvodniy1", "")]
    [InlineData(DoorsStage.PalermoRaid, "obvodniy425 obvodniy427", "obvodniy426 obvodniy427")]
    [InlineData(DoorsStage.LaoFromBehind, "obvodniy425 obvodniy427", "obvodniy426 obvodniy427")]
    [InlineData(DoorsStage.MallWithZheglov, "obvodniy425", "obvodniy426")]
    [InlineData(DoorsStage.HollowRaid, "obvodniy425 obvodniy427", "")] // in the office the letters are read again
    public void A_plan_that_waits_says_how_to_set_out(int stage, string street, string office)
    {
        var play = Play.At(SceneTable.Obvodniy, gm => (gm.rel_zheglov, gm.qOwl_01) = (1, stage));
        // The line break in front makes sure that nothing else stands before the hint on its last
        // lines.
        Assert.EndsWith("\n" + street, play.Text);
        play.Press("009a003", "009a007");
        // An empty expectation means that the hint has to be missing, whatever else the office
        // says.
        if (office == "") Assert.DoesNotContain("obvodniy426", play.Text);
        else Assert.EndsWith("\n" + office, play.Text);
    }

    /// <summary>
    /// At 23:11 the night has begun and there is nothing left to wait for, so the warning is
    /// dropped.
    /// </summary>
    [Theory]
    [InlineData(10, true)]
    [InlineData(23, false)]
    public void Nobody_is_kept_until_the_night_without_a_warning(int hour, bool isWarned) =>
        Assert.Equal(isWarned, At(DoorsStage.FirstTalk, hour).Text.EndsWith("obvodniy428"));

    [Theory]
    [InlineData(DoorsStage.PalermoRaid, 61, 1750, 1200, 51)]
    [InlineData(DoorsStage.PalermoRaid, 61, 1650, 1589, 51)]
    [InlineData(DoorsStage.LaoByFront, 81, 1750, 800, 30)]
    [InlineData(DoorsStage.MallWithConstables, 31, 1750, 800, 30)]
    [InlineData(DoorsStage.HollowRaid, 51, 1750, 200, 30)]
    public void Zheglov_delivers_people_fit_for_work(int stage, int minutes, int alcohol, int alcoholThere, int health)
    {
        // The stage is set inside the station, after the way there, so that the clock starts from
        // minute 0 and shows the journey alone.
        var play = Play.At(SceneTable.Obvodniy).Press("009a003");
        (play.State.qOwl_01, play.State.minute) = (stage, 0);
        (play.State.parAlco, play.State.parHealth, play.State.parEnergy, play.State.parHunger) = (alcohol, 30, 100, 100);
        play.Press("009a011");
        // A play starts at ten o'clock, so 81 minutes must read as one hour and 21 minutes later.
        Assert.Equal((minutes / 60, minutes % 60), (play.State.hour - 10, play.State.minute));
        // Sobering takes a point a minute, so 1650 becomes 1589 after 61 minutes and is left at
        // that. From 1750 too much would remain, and it is cut to a figure that depends on the
        // mission: 1200, 800 or 200. Energy and hunger are lifted from 100 to 180 in each row,
        // health just before the Palermo.
        Assert.Equal((alcoholThere, health, 180, 180), (play.State.parAlco, play.State.parHealth, play.State.parEnergy, play.State.parHunger));
    }
}
