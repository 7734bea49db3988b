/*
 * Builds the title page and answers its panes with slot lists, help or the way out, laid over it
 * as dialogs. A chosen slot leads to a new or a loaded game, with a question first if a new game
 * would replace a save. Labels are looked up by the current language whenever they are needed, so
 * changing the language means building the page again.
 */
namespace Brackenloft;

/// <summary>Where the program starts: a new game, a saved one, the language, help, the way out.</summary>
public sealed class MainMenu(Game game)
{
    sealed record Labels(string NewGame, string Load, string Help, string Exit, string Tagline);

    const string Dots = "···········";

    static readonly Dictionary<int, Labels> Languages = new()
    {
        [1] = new("Новая Игра", "Продолжить\nИгру", "Помощь", "Выход", "Добро пожаловать отсюда!"),
        [2] = new("New Game", "Load\nGame", "Help", "Exit", "Welcome out of here!"),
        [3] = new("新しいゲーム", "読み込み中の\nゲーム", "ヘルプ", "出口", "Welcome out of here!"),
        [4] = new("新游戏", "载入游戏", "帮助", "退出游戏", "Welcome out of here!"),
    };

    static readonly HashSet<string> RussianReaders = ["ru", "be", "uk"];

    /// <summary>
    /// A language number without labels of its own falls back to English.
    /// </summary>
    Labels Words => Languages.GetValueOrDefault(game.Wizard.language, Languages[2]);
    List<Dialog> Dialogs => game.Screen.Dialogs;

    public void Show()
    {
        // Language 0 means none is set yet. It is settled before any label is read: a system in
        // "be" gets 1, one in "de" gets 2.
        if (game.Wizard.language == 0) game.Wizard.SetLanguage(RussianReaders.Contains(game.Platform.SystemLanguage) ? 1 : 2);
        game.Log("This system is in " + game.Platform.SystemLanguage);

        game.Screen.Place = "menu";
        game.Screen.Title = new TitlePage
        {
            Name = "Brackenloft",
            Tagline = Words.Tagline,
            Panes = [
                Pane("newgame", Words.NewGame, socketForNewGame),
                Pane("loadgame", Words.Load, showLoadMenu),
                Pane("help", Words.Help, ShowHelp),
                Pane("exit", Words.Exit, game.Platform.Quit),
            ],
            Languages = [Language(1, "Русский"), Language(2, "English"), Language(3, "日本語"), Language(4, "中文")],
            Language = game.Wizard.language,
            Community = Community(),
        };
    }

    static Choice Pane(string name, string label, Action press) => new(name, $"{Dots}\n{label}\n{Dots}", press);

    Choice Language(int code, string name) => new("language" + code, name, () =>
    {
        game.Wizard.SetLanguage(code);
        // The labels, the marked language and the community link were fixed when the page was
        // built, so it is built anew.
        Show();
    });

    /// <summary>Only a copy whose settings name a safe address offers the link.</summary>
    Choice? Community()
    {
        var address = game.Wizard.language == 1 ? game.Settings.CommunityRussian : game.Settings.CommunityOther;
        // An empty or relative address fails to parse and one without https is refused; either way
        // the page has no community choice.
        return Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme == Uri.UriSchemeHttps
            ? new Choice("community", game.Texts("menu", "text").Line(14), () => game.Platform.OpenLink(link))
            : null;
    }

    void socketForNewGame()
    {
        // With no save in any slot there is nothing to choose between or to lose, so the game
        // starts in slot 0 at once.
        if (Enumerable.Range(0, SlotFiles.Count).Any(game.Slots.Exists)) ShowSlots("newgame", $"{Words.NewGame}\n{game.Texts("menu", "text").Line(17)}", checkSocket);
        else game.StartNew(0);
    }

    void checkSocket(int slot)
    {
        if (!game.Slots.Exists(slot))
        {
            game.StartNew(slot);
            return;
        }
        game.State.newslot = slot;
        // The slot list stays open beneath the question, so a no leads back to it and another slot
        // can be picked.
        Question.Overwrite(game, () => game.StartNew(game.State.newslot));
    }

    void showLoadMenu() => ShowSlots("load", game.Texts("menu", "text").Line(3), slot => game.LoadPlayer(slot));

    void ShowSlots(string name, string heading, Action<int> choose) => Dialogs.Add(
        SlotList.Create(game, name, heading, game.Descriptions.Describe, choose, Back()));

    void ShowHelp()
    {
        var back = Back();
        var help = game.Texts("help", "text");
        Dialogs.Add(new Dialog { Name = "help", Text = help.All, Buttons = [back], Cancel = back });
    }

    /// <summary>
    /// Clears all dialogs, not just the topmost, which leaves the bare title page.
    /// </summary>
    Choice Back() => new("back", game.Texts("menu", "text").Line(15), Dialogs.Clear);
}
