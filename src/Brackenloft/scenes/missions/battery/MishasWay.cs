namespace Brackenloft.Scenes;

/// <summary>The three ways by which Misha may wander through the mall. Between the stretches he stands still.</summary>
public static class MishasWay
{
    public const int Start = 515;

    /// <summary>A stretch begins with the number of its first step; then he takes one place after the other.</summary>
    static readonly string[] Stretches = [
        """
        2: 514 513 512 522 521 531 541 542
        11: 541 551 552 553
        16: 453 443 442
        22: 441 431 421 411 412 413
        29: 313 323 333 343 344 334 335
        39: 334 324 323 313
        44: 213 214 215 225 235 234 233 232 231 241 251 252
        59: 253 254 255 245 235 225 215 214 213
        69: 113 114 115 125 135 134
        80: 135 145 155 154 153 152 151 141 131 132
        95: 131 121 111 112 113
        101: 13 12 11 21 31 41 51 52
        113: 53 54 55 45 35 25 15
        """,
        """
        2: 525 535 545 544
        7: 545 555 554 553
        12: 453 452 451 441 442 443 442
        22: 452 453 454 455 445 435 425 424 423 413
        33: 313 323 322 332 342 343 344 334 335
        45: 334 324 323 313
        50: 213 212 211 221 231 232 233 234 235 245 255 254 253 252
        67: 251 241 231 221 211 212 213
        75: 113 112 111 121 131 132
        82: 131 141 151 152 153 154 155 145 135 134
        95: 135 125 115 114 113
        101: 13 14 15 25 35 34 33 32 31 41 51 52
        116: 53
        118: 153 154 155
        """,
        """
        0: 331
        2: 332 342 343 344 334 335
        11: 334 333 323 313
        16: 213 214 215 225 235 245 255 254 253 252
        29: 251 241 231 232 233 234 235 245 255 254 253
        41: 153 154 155 145 135 134
        50: 135 125 115 114 113
        56: 13 12 11 21 31 32 33 34 35 45 55 54 53 52
        73: 51 41 31 21 11 12 13
        81: 113
        83: 213
        85: 313
        87: 413 414 415 425 435 445 455 454 453 452 442
        101: 443 453
        104: 553 554 555 545 544
        110: 545 555 554 553
        115: 453
        117: 353
        119: 253
        121: 153
        123: 53
        """,
    ];

    static readonly Dictionary<int, int>[] Places = [.. Stretches.Select(way => way.Split('\n').SelectMany(stretch =>
    {
        var (first, places) = (int.Parse(stretch.Split(':')[0]), stretch.Split(": ")[1].Split(' '));
        return places.Select((place, step) => (Step: first + step, Place: int.Parse(place)));
    }).ToDictionary(step => step.Step, step => step.Place))];

    /// <summary>Where he stands after a step of one of the ways, counted from 1; where he stood before when he doesn't move.</summary>
    public static int After(int way, int step, int place) => Places[way - 1].GetValueOrDefault(step, place);
}
