/*
 * Runs the shift as a loop of button presses, with its state kept in gm between them. press008a035
 * resets the pay, presswork10 draws the first situation, and czcontrol offers its three answers.
 * Serve settles the chosen one and draws the next situation, which presswork1next shows, until the
 * last step or a dismissal leads to presswork1end and the pay.
 */
namespace Brackenloft.Scenes;

// A night as a banquet waiter: three times six hours, each ending with people who want something and three ways to help them.
public sealed partial class Sennaya
{
    const int BanquetJob = 1, FirstPay = 3000, Steps = 3, FirstAnswerCaption = 39;

    /// <summary>Set off for the banquet house.</summary>
    void press008a035()
    {
        Spend(30);
        (gm.CZnumber, gm.CZbarrespect, gm.CZsalary) = (BanquetJob, false, FirstPay);
        Place("banquet");
        Menu(presswork10);
        Show(BanquetText.Welcome);
    }

    /// <summary>Start setting up.</summary>
    [Button("work10", 37)]
    void presswork10()
    {
        DrawSituation(1);
        czcontrol();
        SpendHours(6);
    }

    void DrawSituation(int step) => (gm.CZstep, gm.CZvar) = (step, Roll(1, 3));

    void czcontrol()
    {
        var (step, situation) = (gm.CZstep, gm.CZvar);
        Menu();
        for (var answer = 1; answer <= 3; answer++)
        {
            // The loop has a single answer variable, which stands at 4 once it ends; without this
            // copy all three buttons would serve 4.
            var chosen = answer;
            // Captions run in the order of the answers' table: step 2, situation 3, answer 1 has
            // index 15 and so caption 54.
            Offer($"work1{step}{situation}{answer}", FirstAnswerCaption + BanquetAnswer.Index(step, situation, answer), () => Serve(step, situation, chosen));
        }
        Show(BanquetText.Situation(step, situation));
    }

    void Serve(int step, int situation, int chosen)
    {
        var answer = BanquetAnswer.Find(step, situation, chosen);
        // Judged before Apply, which may lower the very energy that the test reads.
        var isSuccess = answer.Succeeds(gm, game.Dice);
        answer.Apply(gm, isSuccess);
        var isSentHome = answer.EndsShift && !isSuccess;
        if (step < Steps && !isSentHome)
        {
            Menu(presswork1next);
            DrawSituation(step + 1);
        }
        else Menu(presswork1end);
        if (!isSuccess && answer.HoursLost > 0) SpendHours(answer.HoursLost);
        Show(BanquetText.Outcome(step, situation, chosen, isSuccess));
    }

    /// <summary>Go on with the shift.</summary>
    [Button("work1next", 66)]
    void presswork1next()
    {
        SpendHours(6);
        czcontrol();
        Checks();
    }

    /// <summary>Be fed, toasted and paid.</summary>
    [Button("work1end", 67)]
    void presswork1end()
    {
        gm.parHunger = 1800;
        gm.Feel(alcohol: 500);
        // Fines can outrun the pay: 3000 less 1500, 1000 and 1000 is -500, which would otherwise
        // be taken from the waiter's own money.
        gm.CZsalary = Math.Max(gm.CZsalary, 0);
        gm.invMoney += gm.CZsalary;
        gm.CZbarrespect = false;
        Return(BanquetText.Settlement);
        Continue(Money(gm.CZsalary));
    }
}
