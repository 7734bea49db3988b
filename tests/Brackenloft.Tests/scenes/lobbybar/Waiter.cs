namespace Brackenloft.Tests.Scenes;

/// <summary>A good waiter: does what waits at the first table that has something, carries out before taking more in, and keeps a notebook.</summary>
public sealed class Waiter(Play play)
{
    /// <summary>What the guests have been charged, and what they have left on the table.</summary>
    public int Takings, Tips, Tables, Guests, Drinks, Dishes;

    gameMaster gm => play.State;

    public Waiter WorkTheShift()
    {
        Press("ans001");
        while (play.Choices != "ans019") NextThing();
        return this;
    }

    /// <summary>A week may begin behind the counter, with a poster.</summary>
    Play Press(string button) => play.Press(button).CloseDialogs();

    void NextThing()
    {
        if (play.Has("ans002")) Press("ans002");
        else if (Open("ans012")) Serve("ans012", count => Dishes += count);
        else if (Open("ans011")) Serve("ans011", count => Drinks += count);
        else if (Open("ans010")) MakeDrinks();
        else if (Open("ans009")) Visit();
        else
        {
            Press("ans003");
            Press(gm.parHunger < 600 && play.Has("ans005") ? "ans005" : "ans008");
        }
    }

    /// <summary>Whether the screen says that a way leads to work.</summary>
    bool Open(string button) => play.Screen.Choices.Exists(choice => choice.Name == button && !choice.IsDim);

    /// <summary>The tables of a list, without the way back.</summary>
    string[] Listed(string button) => [.. Press(button).Screen.Choices.Where(choice => !choice.IsDim && !choice.Name.EndsWith("back")).Select(choice => choice.Name)];

    void Serve(string button, Action<int> count)
    {
        foreach (var table in Listed(button))
        {
            if (!play.Has(table)) return; // the bar has closed meanwhile
            count(gm.bar[table[^1] - '1'].guestnumber);
            Press(table);
        }
        Return(button + "_back");
    }

    void MakeDrinks()
    {
        Press(Listed("ans010")[0]);
        while (play.Screen.Choices[0].Name.StartsWith("ansspdo")) Press(play.Screen.Choices[0].Name);
        Return("ans010_back");
    }

    void Visit()
    {
        Press(Listed("ans009")[0]);
        while (play.Screen.Choices[0].Name is var work and not ("ans009_back" or "ans019"))
        {
            var table = gm.bar[gm.activeTable - 1];
            if (work == "ans017")
            {
                var (tips, bill) = (gm.lobbyTips, table.bill);
                Tables += 1;
                Guests += table.guestnumber;
                Takings += bill;
                Press(work);
                Tips += gm.lobbyTips - tips;
            }
            else Press(work);
        }
        Return("ans009_back");
    }

    void Return(string back)
    {
        if (play.Has(back)) Press(back);
    }
}
