/*
 * Lists the trades in which the player has some skill, and turns a post on one of them into
 * rating, mood and sometimes card money. Post first needs a connection and enough hunger points,
 * then Rate scores the post and Quarrel takes its toll. The total in gm.pikabuRate picks the
 * page's greeting and decides whether readers donate. Rate must run before Post stamps the topic's
 * last post, since it scores by the silence since then.
 */
namespace Brackenloft.Scenes;

// Draught, the blogs: whoever knows a trade can write about it, and strangers answer.
public sealed partial class Parnas
{
    /// <summary>From this rating on readers send money.</summary>
    const int KnownPage = 20_000;

    /// <param name="Number">Which of the seven it is.</param>
    /// <param name="From">The hours in which its readers are awake.</param>
    /// <param name="FreshFor">How long a post is remembered, and another one too many.</param>
    sealed record Topic(int Number, string Button, Func<gameMaster, int> Skill, int From, int To, ValueOf<int> LastPost, int FreshFor = Clock.Day, int SkillParts = 1);

    /// <summary>
    /// Number is both the line of the button's caption and the base of the reply lines, so it must
    /// match the blog texts.
    /// </summary>
    static readonly Topic[] Topics = [
        new(1, "bar", gm => gm.skillBar, 8, 20, gm => ref gm.postBar),
        new(2, "alco", gm => gm.skillAlco, 6, 18, gm => ref gm.postAlco),
        new(3, "cock", gm => gm.skillCocktails, 12, 23, gm => ref gm.postCock),
        new(4, "rest", gm => gm.skillWaiter, 4, 16, gm => ref gm.postRest),
        new(5, "coffee", gm => gm.skillBarista, 5, 17, gm => ref gm.postCoffee),
        new(6, "garden", gm => gm.skillGardener, 11, 22, gm => ref gm.postGarden, 2 * Clock.Day, SkillParts: 3),
        new(7, "beer", gm => gm.skillBrewer, 9, 21, gm => ref gm.postBeer, 2 * Clock.Day, SkillParts: 3),
    ];

    TextTable BlogLines => game.Texts(TextsOf, "blog");

    /// <summary>Open one's page.</summary>
    void press016a092()
    {
        Menu();
        foreach (var topic in Topics)
        {
            if (topic.Skill(gm) > 0) game.Screen.Choices.Add(new Choice(topic.Button, BlogLines.Line(topic.Number), () => Post(topic)));
        }
        Offer(comp_functions);
        ShowInRoom(BlogLines.Line(gm.pikabuRate < KnownPage ? 25 : 26));
        AppendFigure(27, gm.pikabuRate, "\n");
    }

    void AppendFigure(int line, int figure, string before = TextTable.NextRow) => Append($"{before}{Words.Join(BlogLines.Line(line), $"<b>{figure}</b>")}");

    void Post(Topic topic)
    {
        if (!TryConnect()) return;
        if (gm.parHunger < 120)
        {
            Show(115);
            return;
        }
        var rating = Rate(topic);
        // Donation and comments come from the score before the quarrel: 3600 gives 291 and 72.
        var donation = gm.pikabuRate >= KnownPage && gm.debitCardRub ? Math.Max(rating * 1000 / 12_345, 0) : 0;
        var comments = Math.Abs(rating) / 50;
        rating -= Quarrel();

        gm.parMood = rating < 0 ? gm.parMood / 2 : rating < 100 ? gm.parMood : gm.parMood + 10;
        var outcome = rating < 0 ? 0 : rating < 100 ? 1 : 2;
        ShowInRoom(InTurn(BlogLines.Line(29 + 3 * topic.Number + outcome)));
        AppendFigure(29, rating, "\n");
        AppendFigure(30, comments);
        if (donation > 0 && rating >= 100) AppendFigure(31, donation);
        gm.cardRub += donation;
        gm.pikabuRate += rating;
        topic.LastPost(gm) = gm.counter;
        AppendFigure(27, gm.pikabuRate);

        Spend(90);
        HomeChecks();
        ComputeFor(90);
    }

    int Rate(Topic topic)
    {
        var skill = topic.Skill(gm) / topic.SkillParts;
        // Below a skill of 20 this can turn negative: 10 with a roll of -20 gives -100.
        var rating = skill * (skill + Roll(-20, 19));
        if (gm.hour < topic.From || gm.hour > topic.To) rating /= 2;
        var silence = gm.counter - topic.LastPost(gm);
        // Only one of these cuts applies, but it adds to the one for the hour: 3600 becomes 1800
        // out of hours, then 180 if the last post is still fresh.
        if (silence < topic.FreshFor) rating /= 10;
        else if (silence < 4 * Clock.Day) rating /= 5;
        else if (silence < 7 * Clock.Day) rating /= 2;
        return Roll(0, 100) <= 30 ? rating / 2 : rating;
    }

    /// <summary>What it costs to be misunderstood, and to answer in a bad mood.</summary>
    int Quarrel()
    {
        // One annoyance roll serves both tests: 15 with a loss of 70 costs 70, or 85 when mood is
        // below 50.
        var (annoyance, loss) = (Roll(0, 100), Roll(0, 100));
        return (annoyance <= 20 ? loss : 0) + (gm.parMood < 50 ? annoyance : 0);
    }
}
