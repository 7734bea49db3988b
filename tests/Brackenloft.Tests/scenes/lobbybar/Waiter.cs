namespace Brackenloft.Tests.Scenes;

/// <summary>A good waiter: does what waits at the first table that has something, carries out before taking more in, and keeps a notebook.</summary>
public sealed class Waiter(Play play)
{
    /// <summary>What the guests have been charged, and what they have left on the table.</summary>
    public int Takings, Tips, Tables, Guests, Drinks, Dishes;

    gameMaster gm => play.State;

    public Waiter WorkTheShift()
    {
        play.Press("ans001");
        while (play.Choices != "ans019") NextThing();
        return this;
    }

    void NextThing()
    {
        if (play.Has("ans002")) play.Press("ans002");
        else if (Open("ans012")) Serve("ans012", count => Dishes += count);
        else if (Open("ans011")) Serve("ans011", count => Drinks += count);
        else if (Open("ans010")) MakeDrinks();
        else if (Open("ans009")) Visit();
        else play.Press("ans003", "ans008");
    }

    /// <summary>Whether the screen says that a way leads to work.</summary>
    bool Open(string button) => play.Screen.Choices.Exists(choice => choice.Name == button && !choice.IsDim);

    /// <summary>The tables of a list, without the way back.</summary>
    string[] Listed(string button) => [.. play.Press(button).Screen.Choices.Where(choice => !choice.IsDim && !choice.Name.EndsWith("back")).Select(choice => choice.Name)];

    void Serve(string button, Action<int> count)
    {
        foreach (var table in Listed(button))
        {
            if (!play.Has(table)) return; // the bar has closed meanwhile
            count(gm.bar[table[^1] - '1'].guestnumber);
            play.Press(table);
        }
        Return(button + "_back");
    }

    void MakeDrinks()
    {
        play.Press(Listed("ans010")[0]);
        while (play.Screen.Choices[0].Name.StartsWith("ansspdo")) play.Press(play.Screen.Choices[0].Name);
        Return("ans010_back");
    }

    void Visit()
    {
        play.Press(Listed("ans009")[0]);
        while (play.Screen.Choices[0].Name is var work and not ("ans009_back" or "ans019"))
        {
            var table = gm.bar[gm.activeTable - 1];
            if (work == "ans017")
            {
                var (tips, bill) = (gm.lobbyTips, table.bill);
                Tables += 1;
                Guests += table.guestnumber;
                Takings += bill;
                play.Press(work);
                Tips += gm.lobbyTips - tips;
            }
            else play.Press(work);
        }
        Return("ans009_back");
    }

    void Return(string back)
    {
        if (play.Has(back)) play.Press(back);
    }
}
