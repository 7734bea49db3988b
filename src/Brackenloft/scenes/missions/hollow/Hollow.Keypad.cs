namespace Brackenloft.Scenes;

// The back door. Whoever has read the letter about the bread knows the nine figures.
public sealed partial class Hollow
{
    const string DoorCode = "813570129";

    string passcode = "";

    /// <summary>Try the keypad.</summary>
    void press018a100() => OpenKeypad(2, 296);

    /// <summary>Back to the keypad.</summary>
    void press018a125() => OpenKeypad(1, 300);

    /// <summary>Step back from the door.</summary>
    void press018a124()
    {
        Proceed(1, 299, press018a125, press018a101);
        owl_3_check();
    }

    void OpenKeypad(int minutes, int entry)
    {
        passcode = "";
        Proceed(minutes, entry);
        for (var key = 1; key <= 10; key++)
        {
            var digit = key % 10;
            game.Screen.Choices.Add(ChoiceOf($"num{digit}", 113 + key, () => Press(digit)) with { Digit = digit });
        }
        Offer(press018a124);
        owl_3_check();
    }

    void Press(int digit)
    {
        passcode += digit;
        Show(297);
        numcheck();
        owl_3_check();
    }

    void numcheck()
    {
        if (passcode.Length < DoorCode.Length) Continue(passcode.PadRight(DoorCode.Length, '*'));
        else if (passcode == DoorCode)
        {
            Spend(2);
            EnterCorridor(324, barred: 298);
            Report(security_1);
        }
        else
        {
            passcode = "";
            Continue("<bad>ERROR!</bad>");
        }
    }
}
