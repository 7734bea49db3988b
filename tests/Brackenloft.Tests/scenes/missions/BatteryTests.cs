/*
 * Checks the mission in the mall: its map, the ways Misha takes through it, the telephone and the
 * time limit, running, and the stun gun. The map and Misha's ways are tested directly on Building
 * and MishasWay, without a game. The other tests begin with Enter, which sets the stage in qOwl_01
 * and goes in, and let time pass by pressing Wait.
 */
using Brackenloft.Scenes;

namespace Brackenloft.Tests.Scenes;

public sealed class BatteryTests
{
    const string Wait = "018a086";

    static Play Enter(int stage = DoorsStage.MallWithZheglov, Action<gameMaster>? setUp = null) => Play.At(SceneTable.Mission, gm =>
    {
        gm.qOwl_01 = stage;
        setUp?.Invoke(gm);
    }).Press("018a077");

    /// <summary>Walks through all of it. A way that is not offered back would be a typing error in the plan.</summary>
    [Fact]
    public void Every_place_can_be_reached_and_left_again()
    {
        // A breadth-first search from the entrance. Places are numbers in which a step down adds
        // 10, a step right adds 1 and '+' adds 100, so 'D' from 43 leads to 53, which must offer
        // 'U'.
        var found = new HashSet<int> { Building.Entrance };
        var next = new Queue<int>(found);
        while (next.TryDequeue(out var place))
        {
            foreach (var way in Building.WaysFrom(place))
            {
                var (step, back) = way switch { 'U' => (-10, 'D'), 'D' => (10, 'U'), 'R' => (1, 'L'), 'L' => (-1, 'R'), '+' => (100, '-'), _ => (-100, '+') };
                Assert.Contains(back, Building.WaysFrom(place + step));
                if (found.Add(place + step)) next.Enqueue(place + step);
            }
        }
        Assert.Equal(109, found.Count);
    }

    [Theory]
    [InlineData(1, 15, 0)]
    [InlineData(2, 155, 0)]
    [InlineData(3, 53, 1)] // from his corner he takes the lift
    public void Misha_walks_and_does_not_fly(int way, int end, int lifts)
    {
        var place = MishasWay.Start;
        for (var step = 0; step < 130; step++)
        {
            var next = MishasWay.After(way, step, place);
            var offset = next - place;
            // A move that no door of the old place allows uses up one lift. Way 3 starts with one
            // and must end at 0; on the other ways a single jump would leave -1.
            if (offset != 0 && !Building.WaysFrom(place).Any(door => offset == door switch { 'U' => -10, 'D' => 10, 'R' => 1, 'L' => -1, '+' => 100, _ => -100 })) lifts--;
            place = next;
        }
        Assert.Equal((end, 0), (place, lifts));
    }

    [Theory]
    [InlineData(DoorsStage.MallWithZheglov, 305)]
    [InlineData(DoorsStage.MallWithConstables, 307)]
    public void The_telephone_rings_once_and_then_time_runs_out(int stage, int line)
    {
        var play = Enter(stage);
        for (var i = 0; i < 60; i++) play.Press(Wait);
        Assert.Contains($"missions{line}\n", play.Text);
        play.Press("018a094");
        for (var i = 60; i < 119; i++) play.Press(Wait);
        // 60 and 59 waits make 119. At 15 seconds each that is 1785 seconds, or 29:45, so
        // answering the telephone took no time and the next wait reaches the limit of 30 minutes.
        Assert.Contains("29:45", play.Text);
        Assert.Equal("ButtonRestart", play.Press(Wait).Choices);
        Assert.EndsWith("missions303", play.Text);
    }

    /// <summary>
    /// A run costs 35 and may begin with less than that left. The display stops at 0% although the
    /// value is below zero, and after that 018a084 is the one choice.
    /// </summary>
    [Fact]
    public void Running_is_for_those_with_breath_left()
    {
        var play = Enter().Press("018a082", "018a085", "018a082", "018a085", "018a080", "018a085"); // 100, 65, 30, −5
        Assert.Contains("0%", play.Text);
        Assert.Equal("018a084", play.Press("018a080").Choices);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stun_gun_comes_back_with_Misha(bool isOwned)
    {
        var play = Enter(setUp: gm => gm.shoker = isOwned).Press("018a078", "018a078", "018a078", "018a078");
        Assert.False(play.State.shoker);
        for (var i = 0; i < 10; i++) play.Press(Wait);
        play.Dice.Plan(1);
        play.Press(Wait, "018a088", "018a089", "018a095");
        // The gun is gone inside whether it was owned or not, and outside the old state returns:
        // nobody gains one he did not have.
        Assert.Equal((SceneNumber.Vosstaniya, isOwned, true, DoorsStage.MishaFound), (play.State.scene, play.State.shoker, play.State.qVinceLetter05, play.State.qOwl_01));
    }
}
