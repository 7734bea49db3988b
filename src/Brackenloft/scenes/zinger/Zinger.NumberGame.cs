/*
 * Plays bulls and cows at the table, each digit, wipe and confirmation being a separate press.
 * Starting a game draws the hidden number and sets turn to 0; as long as it is 0, a completed
 * number becomes the player's own, and from 1 on it is a guess. Digits gather in entered, and the
 * full number goes on only when it is confirmed. A guess then either ends the game with money won
 * or lost, or is answered and followed by a request for the next.
 */
namespace Brackenloft.Scenes;

// A game of numbers at the table: first one writes down a number of one's own, which is only a name to play under, then one guesses.
public sealed partial class Zinger
{
    const int DigitsOnAPage = 5;

    /// <summary>Captions out of which the game puts its pages together.</summary>
    const int NameYourself = 45, PlayingAs = 46, PickFirst = 47, KeepNumber = 51, Attempt = 52, GuessNumber = 53, IsYourGuess = 54,
        InPlace = 55, Elsewhere = 56, YouSaid = 57;

    Opponent opponent = Vasyok;
    BullsAndCows? hidden;
    int patience, turn, firstDigit;
    string ownNumber = "", entered = "";

    bool IsGuessing => turn > 0;

    string OwnNumber => Words.Join(Caption(PlayingAs), ownNumber);
    string Turn => $"{Words.Join(Caption(Attempt), $"{turn}")}\n{OwnNumber}";
    string AskForName => $"{Caption(NameYourself)}\n{Caption(PickFirst)}";
    string AskForGuess => Words.Join(Caption(GuessNumber), Caption(PickFirst));

    /// <summary>Begin the game.</summary>
    [Button("cow13", 14)]
    void presscow13()
    {
        Spend(1);
        hidden = new BullsAndCows(game.Dice);
        turn = 0;
        game.Screen.Log.Clear();
        AskForNumber(AskForName);
    }

    void AskForNumber(string text)
    {
        entered = "";
        firstDigit = 0;
        DigitMenu();
        game.Screen.Text = text;
    }

    void DigitMenu()
    {
        Menu();
        game.Screen.Choices.AddRange(Digits(firstDigit));
        // The button carries the digits of the page that is not open, so all ten are within the
        // choices on either page.
        game.Screen.Choices.Add(ChoiceOf(presscow10) with { Behind = [.. Digits(OtherPage)] });
        Offer(presscow11);
    }

    /// <summary>
    /// Swaps the two pages' first digits: 5 - 0 = 5, and 5 - 5 = 0.
    /// </summary>
    int OtherPage => DigitsOnAPage - firstDigit;

    IEnumerable<Choice> Digits(int first) => Enumerable.Range(first, DigitsOnAPage)
        .Select(digit => new Choice($"cow{digit:00}", Caption(digit + 1), () => Enter(digit)) { Digit = digit });

    /// <summary>Turn to the other five digits.</summary>
    [Button("cow10", 11)]
    void presscow10()
    {
        firstDigit = OtherPage;
        DigitMenu();
    }

    void Enter(int digit)
    {
        entered += digit;
        var isComplete = entered.Length == BullsAndCows.Length;
        // At full length the digit buttons go, so the number can't grow further; only wiping or
        // keeping it is left.
        if (isComplete) Menu(presscow11, presscow12);
        var number = entered.PadRight(BullsAndCows.Length, '*');
        var nextDigit = Caption(PickFirst + entered.Length);
        game.Screen.Text = (IsGuessing, isComplete) switch
        {
            (false, false) => $"{Caption(NameYourself)}\n{Words.Join(Caption(PlayingAs), number)}\n{nextDigit}",
            (false, true) => $"{Caption(NameYourself)}\n{Words.Join(Caption(PlayingAs), number)}\n{Caption(KeepNumber)}",
            (true, false) => $"{Turn}\n{Caption(GuessNumber)}\n{number}\n{nextDigit}",
            (true, true) => $"{Turn}\n{Caption(IsYourGuess)}\n{number}",
        };
    }

    /// <summary>Wipe the number out and begin it again.</summary>
    [Button("cow11", 12)]
    void presscow11()
    {
        Spend(1);
        // turn is left alone, so wiping costs a minute but no attempt.
        AskForNumber(IsGuessing ? $"{OwnNumber}\n{AskForGuess}" : AskForName);
    }

    /// <summary>Keep the number.</summary>
    [Button("cow12", 13)]
    void presscow12()
    {
        Spend(1);
        if (IsGuessing) Guess();
        else
        {
            ownNumber = entered;
            // Must come before the next request, whose text shows the turn and whose number is
            // then taken as a guess.
            turn = 1;
            AskForNumber($"{Turn}\n{AskForGuess}");
        }
    }

    void Guess()
    {
        var (bulls, cows) = hidden!.Compare(entered);
        if (bulls == BullsAndCows.Length)
        {
            gm.invMoney += opponent.Prize;
            if (opponent == Counter) gm.qManiac_01 = PortStage.CounterBeaten;
            EndGame(opponent.Won);
            Portrait("empty");
            return;
        }

        turn += 1;
        // With a patience of 10 there are nine guesses: the ninth wrong one raises turn to 10 and
        // loses. A right one has returned before this.
        if (turn >= patience)
        {
            gm.invMoney -= opponent.Stake;
            EndGame(opponent.Lost);
            return;
        }
        var (inPlace, elsewhere) = (Words.Join(Caption(InPlace), $"{bulls}"), Words.Join(Caption(Elsewhere), $"{cows}"));
        game.Screen.Log.Add(Words.Join($"• {entered} - {inPlace}{Words.FullStop(gm.language)}", elsewhere));
        AskForNumber($"{Words.Join(Caption(YouSaid), entered)}\n{inPlace}\n{elsewhere}\n{Turn}\n{AskForGuess}");
    }

    protected override void BreakOff() => game.Screen.Log.Clear();

    void EndGame(int entry)
    {
        BreakOff();
        ClubMenu();
        Show(entry);
    }
}
