namespace Brackenloft;

// What elapsed minutes do to the body, and what happens to those who neglect it.
public abstract partial class SceneFrame
{
    /// <summary>How a scene picks up someone who fell: the stand-up button, and the texts after fainting and after drinking.</summary>
    protected sealed record StandUp(string Name, int Caption, int Collapse, int Blackout)
    {
        /// <summary>Between these levels of alcohol the player no longer sees who is there.</summary>
        public int BlurredFrom { get; init; } = 1600;
        public int BlurredUpTo { get; init; }
    }

    /// <summary>Somewhere to fall where nobody steals, such as one's own paid bed.</summary>
    /// <param name="Entry">The text afterwards, if it is another one than in the street.</param>
    protected sealed record Bed(int? Entry, Action OfferRoom);

    /// <summary>How bad an evening can end, from an alcohol level on. Chances are out of a hundred; 101 is never drawn.</summary>
    protected sealed record Spree(int From, int To, int Arrest, int Blackout, int HospitalFrom, int HospitalTo, int AlcoholAfter, int Loss);

    static readonly Spree[] Sprees = [
        new(1900, int.MaxValue, Arrest: 33, Blackout: 10, HospitalFrom: 45, HospitalTo: 65, AlcoholAfter: 1000, Loss: 3),
        new(1600, 1899, Arrest: 11, Blackout: 10, HospitalFrom: 45, HospitalTo: 49, AlcoholAfter: 800, Loss: 5),
        new(900, 1599, Arrest: 11, Blackout: 0, HospitalFrom: 101, HospitalTo: 101, AlcoholAfter: 400, Loss: 1),
    ];

    /// <summary>Draws up to here may mean an arrest, the ones behind it a blackout.</summary>
    const int LastArrest = 33;

    /// <summary>Null in places where nobody faints and nobody minds a drunk.</summary>
    protected abstract StandUp? Fall { get; }

    /// <summary>The needs fall by the minutes spent; whoever has run out of one is taken away.</summary>
    protected virtual void life(int minutes)
    {
        gm.Feel(energy: -minutes, hunger: -minutes, alcohol: -minutes);
        if (gm.parMood < 1)
        {
            gm.parMood = 50;
            TakeAway(SceneTable.Police, CellText(Gloom));
        }
        if (gm.parHealth < 1)
        {
            gm.parHealth = 50;
            TakeAway(SceneTable.Hospital);
        }
        if (gm.parHunger < 1)
        {
            gm.parHunger = 1000;
            TakeAway(SceneTable.Hospital);
        }
    }

    /// <summary>Somebody picks the player up, and whatever was going on here is over.</summary>
    protected void TakeAway(string asset, string why = "")
    {
        BreakOff();
        Go(asset, why);
    }

    /// <summary>Lines of the cell's texts: what one is arrested for.</summary>
    const int Drunkenness = 46, Gloom = 47;

    string CellText(int line) => game.Texts("police", "text").Line(line);

    /// <summary>The player falls down or is taken away, whatever was going on.</summary>
    protected virtual void BreakOff()
    {
    }

    /// <summary>The last line of most handlers.</summary>
    protected virtual void Checks()
    {
        energycheck();
        alcocheck();
    }

    /// <summary>The last line where closing time ends what one has just done, which is told first.</summary>
    protected void Checks(Venue venue)
    {
        PutOutAfterwards(venue);
        Checks();
    }

    /// <summary>The last line where one has only turned to something: closing time takes its place.</summary>
    protected void ChecksOnTurning(Venue venue)
    {
        PutOut(venue);
        Checks();
    }

    /// <summary>Closing time, below the text of what one has just done.</summary>
    protected void PutOutAfterwards(Venue venue)
    {
        if (!IsOpen(venue) && !IsOnTheFloor) SendOutAfterwards(venue);
    }

    /// <summary>The same for whoever has fainted, too.</summary>
    protected void SendOutAfterwards(Venue venue) => Afterwards(() => SendOut(venue));

    /// <summary>Energy and satiety for minutes that cost none: they are taken again when the time is spent.</summary>
    protected void Rest(int minutes) => gm.Feel(energy: minutes, hunger: minutes);

    protected virtual void energycheck()
    {
        if (gm.parEnergy >= 1 || Fall is not { } fall) return;
        var bed = FindBed(minutesNeeded: 260);
        LieDown(bed, fall);
        gm.parEnergy = 590;
        if (bed == null) Rob(gm.invMoney / 10);
        SpendHours(4);
        Wake(bed, fall.Collapse);
    }

    protected virtual void alcocheck()
    {
        if (Fall is not { } fall) return;
        foreach (var spree in Sprees)
        {
            if (gm.parAlco < spree.From || gm.parAlco > spree.To) continue;
            var isBlurred = gm.parAlco >= fall.BlurredFrom && gm.parAlco <= fall.BlurredUpTo;
            var roll = Roll(1, 100);
            if (roll <= spree.Arrest) Arrest(spree);
            if (roll > LastArrest && roll <= LastArrest + spree.Blackout) BlackOut(spree);
            if (roll >= spree.HospitalFrom && roll <= spree.HospitalTo) TakeAway(SceneTable.Hospital, spree);
            if (isBlurred) Portrait("empty");
        }
    }

    protected virtual void Arrest(Spree spree) => TakeAway(SceneTable.Police, spree, CellText(Drunkenness));

    protected virtual void BlackOut(Spree spree) => BlackOut(hours: 8, spree.AlcoholAfter, spree.Loss);

    void TakeAway(string asset, Spree spree, string why = "")
    {
        gm.parMood = gm.parHealth = 30;
        gm.parAlco = spree.AlcoholAfter;
        TakeAway(asset, why);
    }

    /// <param name="loss">Into how many parts the cash is divided, of which one goes; none where nobody steals.</param>
    protected void BlackOut(int hours, int alcoholAfter, int? loss = null)
    {
        var bed = FindBed(minutesNeeded: 500);
        LieDown(bed, Fall!);
        gm.parEnergy = 850;
        gm.parAlco = alcoholAfter;
        gm.parHunger = 1000;
        gm.parMood = gm.parHealth = 30;
        if (bed == null && loss is { } parts) Rob(gm.invMoney / parts);
        SpendHours(hours);
        Wake(bed, Fall!.Blackout);
    }

    /// <summary>Cash goes to whoever passes by.</summary>
    /// <returns>The same sum.</returns>
    protected long Rob(long loss)
    {
        gm.invMoney -= loss;
        gm.robbery_total += loss;
        return loss;
    }

    protected virtual Bed? FindBed(int minutesNeeded) => null;

    void LieDown(Bed? bed, StandUp fall)
    {
        if (bed != null)
        {
            bed.OfferRoom();
            return;
        }
        BreakOff();
        FirstPage();
        OfferStandUp(fall);
    }

    /// <summary>The player has fainted, or drunk too much, and can only get up.</summary>
    protected bool IsOnTheFloor => Fall is { } fall && game.Screen.Choices.Exists(choice => choice.Name == fall.Name);

    /// <summary>Neither on the floor nor on the way elsewhere.</summary>
    protected bool IsStillHere => !IsOnTheFloor && !game.IsMoving;

    /// <summary>Shows somebody's face to whoever is still there to see it.</summary>
    protected void PortraitOnFoot(string id)
    {
        if (IsStillHere) Portrait(id);
    }

    /// <summary>Nothing else can be done from the floor.</summary>
    protected void OfferStandUp(StandUp fall)
    {
        Menu();
        Offer(fall.Name, fall.Caption, pressstand);
    }

    void Wake(Bed? bed, int entry)
    {
        Show(bed?.Entry ?? entry);
        game.TellMishap(game.Screen.Text);
        Portrait("empty");
    }

    /// <summary>Back on one's feet, with the scene's first choices.</summary>
    protected virtual void pressstand() => Return();
}
