namespace Brackenloft.Tests.Scenes;

/// <summary>The owl case from the station to its last word. After a change of rules another seed may be the luckier one.</summary>
public sealed class StoryTests
{
    [Fact]
    public void The_owl_case_is_solved_through_doors() => Tell("owl-story-doors", 1, me => me.GoThroughDoors());

    [Fact]
    public void The_owl_case_is_solved_with_manners() => Tell("owl-story-manners", 2, me => me.MindItsManners());

    static void Tell(string name, int seed, Action<Detective> live)
    {
        var me = new Detective(seed);
        live(me);
        Assert.True(me.State.qOwlFinish);
        me.Diary.Compare(name);
    }
}
