namespace Brackenloft.Scenes;

/// <summary>Where the banquet's texts stand among the square's: 1120 is the second situation of the first step, 1123 its third answer's success, 2123 its failure.</summary>
public static class BanquetText
{
    public const int Welcome = 1000, Settlement = 1999;

    public static int Situation(int step, int situation) => 1000 + 100 * step + 10 * situation;

    public static int Outcome(int step, int situation, int answer, bool isSuccess) => Situation(step, situation) + answer + (isSuccess ? 0 : 1000);

    /// <summary>Lines that a situation and the success of each answer take. Failures take one.</summary>
    static readonly int[][] Lengths = [
        [1, 1, 1, 1], [4, 1, 1, 3], [1, 1, 1, 1],
        [2, 3, 2, 1], [1, 1, 1, 1], [2, 1, 1, 1],
        [1, 1, 1, 1], [1, 1, 1, 1], [1, 2, 1, 1],
    ];

    /// <summary>Each step has a heading and a first line of its own, shared by its three situations.</summary>
    public static void Compose(TextTable texts)
    {
        texts.Add(Welcome, texts.Heading(371), 81);
        texts.Add(Settlement, texts.Heading(367), 253);
        var line = 83;
        for (var step = 1; step <= 3; step++)
        {
            var (heading, opening) = (texts.Heading(370 + step), line);
            line += 2;
            for (var situation = 1; situation <= 3; situation++)
            {
                var lengths = Lengths[3 * (step - 1) + situation - 1];
                texts.Add(Situation(step, situation), heading, [opening, .. Enumerable.Range(line, lengths[0])]);
                line += lengths[0] + 2;
                for (var answer = 1; answer <= 3; answer++)
                {
                    var failure = line + lengths[answer] + 1;
                    texts.AddSpan(Outcome(step, situation, answer, true), heading, line, failure - 2);
                    texts.Add(Outcome(step, situation, answer, false), heading, failure);
                    line = failure + 3;
                }
                line -= 1;
            }
        }
    }
}
