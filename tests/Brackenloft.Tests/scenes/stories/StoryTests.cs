namespace Brackenloft.Tests.Scenes;

/// <summary>The owl case from the station to its last word. After a change of rules another seed may be the luckier one.</summary>
public sealed class StoryTests
{
    [Fact]
    public void The_owl_case_is_solved_through_doors() => Tell("owl-story-doors", 1, diary => diary.GoThroughDoors());

    [Fact]
    public void The_owl_case_is_solved_with_manners() => Tell("owl-story-manners", 2, diary => diary.MindItsManners());

    static void Tell(string name, int seed, Action<Diary> live)
    {
        var diary = new Diary(seed);
        live(diary);
        diary.Written.Compare(name);
    }
}
