namespace Brackenloft.Scenes;

/// <summary>One of Ruslan's men, or himself. What he notices decides what he does.</summary>
sealed class Gangster
{
    /// <summary>Below 1 he lies where he fell.</summary>
    public required int Health { get; set; }
    /// <summary>Where in the noodle house he is.</summary>
    public required int Place { get; set; }

    /// <summary>At close quarters with the player: only now do blows land, on either side.</summary>
    public bool Close { get; set; }
    public bool Alarm { get; set; }
    public bool SeeYou { get; set; }
    public bool SeeZheglov { get; set; }

    public bool Stands => Health >= 1;

    // ---- What makes him himself

    /// <summary>His blow on the player, and its text; the one on Zheglov follows.</summary>
    public required (int From, int To) Blow { get; init; }
    public required int BlowEntry { get; init; }
    public required (int From, int To) BlowOnZheglov { get; init; }

    /// <summary>When he can choose whom to hit, Zheglov may get less.</summary>
    public (int From, int To)? ChosenBlowOnZheglov { get; init; }

    /// <summary>Up to this roll out of a hundred he stays where he is, once he knows that somebody is about.</summary>
    public required int Stays { get; init; }

    /// <summary>He forgets what he was doing: an alarm, or that he was going to hit somebody.</summary>
    public bool IsForgetful { get; init; }

    /// <summary>Where the words for his health begin to get worse. The words themselves follow each other from <see cref="Words"/> on.</summary>
    public required int[] Conditions { get; init; }
    public required int Words { get; init; }
}
