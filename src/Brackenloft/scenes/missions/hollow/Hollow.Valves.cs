namespace Brackenloft.Scenes;

// The basement: sixteen valves, and the lock of the gas main. Without gas in the house nothing can burn.
public sealed partial class Hollow
{
    const int Side = 4;

    /// <summary>Row by row, whether each valve is open.</summary>
    readonly bool[] gasButtons = new bool[Side * Side];

    void PrepareValves()
    {
        for (var valve = 0; valve < gasButtons.Length; valve++) gasButtons[valve] = Roll(0, 1) == 1;
    }

    bool AreAllOpen => gasButtons.All(isOpen => isOpen);

    void EnterBasement(int entry, int entryWithoutLetter)
    {
        Place("duploBasement");
        Proceed(2, gm.qVinceLetter01 ? entry : entryWithoutLetter, WayToValves, press018a130, press018a113);
    }

    /// <summary>An iron door means nothing to whoever has not read of the valves.</summary>
    Action? WayToValves => gm.qVinceLetter01 ? press018a126 : null;

    /// <summary>Look round the basement.</summary>
    void press018a130()
    {
        Spend(2);
        Show(322);
    }

    /// <summary>To the iron door.</summary>
    void press018a126()
    {
        if (AreAllOpen) Proceed(2, 319, WayToSwitch, press018a129);
        else Proceed(2, 320, press018a127);
    }

    Action? WayToSwitch => gasKey ? press018a128 : null;

    /// <summary>Turn the valves.</summary>
    void press018a127()
    {
        Spend(1);
        buttonsHolodilnik();
        Menu(press018a129);
    }

    /// <summary>The board counts its fields down each column.</summary>
    void buttonsHolodilnik() => game.Screen.Board = new Board(Side, Side, [.. Enumerable.Range(0, gasButtons.Length).Select(field =>
    {
        var (row, column) = (field % Side, field / Side);
        return new Choice("gas", $"{(char)('A' + row)}{column + 1}", () => Turn(row, column)) { IsOpen = gasButtons[row * Side + column] };
    })]);

    /// <summary>A valve turns its whole row and its whole column with it.</summary>
    void Turn(int row, int column)
    {
        for (var valve = 0; valve < gasButtons.Length; valve++) gasButtons[valve] ^= valve / Side == row || valve % Side == column;
        buttonsHolodilnik();
        if (!AreAllOpen) return;
        game.Screen.Board = null;
        Show(336);
        Menu(WayToSwitch, press018a129);
    }

    /// <summary>Turn the gas key, to shut off the gas or let it in again.</summary>
    void press018a128()
    {
        Spend(2);
        Show(gasSystemActive ? 323 : 337);
        gasSystemActive = !gasSystemActive;
    }

    /// <summary>Back to the basement.</summary>
    void press018a129()
    {
        game.Screen.Board = null;
        Show(321);
        Menu(WayToValves, press018a113);
    }
}
