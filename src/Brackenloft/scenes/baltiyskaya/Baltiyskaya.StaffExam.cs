namespace Brackenloft.Scenes;

// Burgerholm's exam: three questions, each drawn from three, each with three answers. Only three right ones pass.
public sealed partial class Baltiyskaya
{
    const int Variants = 3, Answers = 3, SecondTry = 300, FirstAnswerCaption = 41;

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
            PutOutAfterwards(Restaurant);
        }
    }

    void BeginExam(int entry)
    {
        rightAnswers = 0;
        Show(entry);
        Pose(0);
        Portrait("examinator_bk");
    }

    void Pose(int question)
    {
        var variant = Roll(1, Variants) - 1;
        var firstCaption = FirstAnswerCaption + Answers * (Variants * question + variant);
        Append(ExamTexts[question].Asked + variant);
        Menu();
        for (var i = 0; i < Answers; i++)
        {
            var answer = i;
            Offer(firstCaption + answer, () => Reply(question, variant, answer));
        }
    }

    /// <summary>The first variant is answered by the first button, the second by the second, the third by the third.</summary>
    void Reply(int question, int variant, int answer)
    {
        Spend(3);
        Show(ExamTexts[question].Answered + Answers * variant + answer);
        if (answer == variant) rightAnswers += 1;
        if (question + 1 < ExamTexts.Length) Pose(question + 1);
        else EndExam();
    }

    void EndExam()
    {
        gm.qOwl_02 = rightAnswers == ExamTexts.Length ? MannersStage.ExamPassed : MannersStage.ExamFailed;
        Place("bk");
        HallMenu();
        Append(138 - rightAnswers);
        Portrait("empty");
    }
}
