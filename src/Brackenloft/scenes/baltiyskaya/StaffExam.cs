namespace Brackenloft.Scenes;

// Burgerholm's exam: three questions, each drawn from three, each with three answers. Only three right ones pass.
public sealed partial class Baltiyskaya
{
    const int Questions = 3, Variants = 3, Answers = 3, SecondTry = 300, FirstAnswerCaption = 41;

    /// <summary>
    /// The texts of a question: its variants, and what Eduard says to each answer of each variant.
    /// </summary>
    static readonly (int Asked, int Answered)[] ExamTexts = [(99, 102), (111, 114), (123, 126)];

    int rightAnswers;

    /// <summary>Sit the exam.</summary>
    void press010a037()
    {
        Spend(10);
        BeginExam(94);
    }

    /// <summary>Pay and try again.</summary>
    [Button(Price = SecondTry)]
    void press010a038()
    {
        if (TryPayCash(SecondTry))
        {
            Spend(10);
            BeginExam(95);
        }
        else
        {
            EnterHall(10, 96);
            PutOut(Restaurant);
        }
    }

    void BeginExam(int entry)
    {
        rightAnswers = 0;
        Show(entry);
        Pose(1);
        Portrait("examinator_bk");
    }

    void Pose(int question)
    {
        var variant = Roll(1, Variants);
        Menu();
        for (var answer = 1; answer <= Answers; answer++)
        {
            var (chosen, number) = (answer, Answers * (Variants * (question - 1) + variant - 1) + answer - 1);
            var caption = FirstAnswerCaption + number;
            Offer($"016a{caption:000}", caption, () => Reply(question, variant, chosen));
        }
        Append(ExamTexts[question - 1].Asked + variant - 1);
    }

    /// <summary>The first variant is answered by the first button, the second by the second, the third by the third.</summary>
    void Reply(int question, int variant, int answer)
    {
        Spend(3);
        Show(ExamTexts[question - 1].Answered + Answers * (variant - 1) + answer - 1);
        if (answer == variant) rightAnswers += 1;
        if (question < Questions) Pose(question + 1);
        else EndExam();
    }

    void EndExam()
    {
        gm.qOwl_02 = rightAnswers == Questions ? MannersStage.ExamPassed : MannersStage.ExamFailed;
        Place("bk");
        HallMenu();
        Append(138 - rightAnswers);
        Portrait("empty");
    }
}
