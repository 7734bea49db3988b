namespace Brackenloft.Scenes;

/// <summary>The Lao noodle house: five men against two, through six places. The player acts, then Zheglov, then everybody who still stands.</summary>
public sealed partial class Lao : Mission
{
    const int Street = 1, Hall = 2, Kitchen = 3, Storeroom = 4, Toilet = 5, Yard = 6;
    const int RuslansHealth = 300;

    static readonly string[] Pictures = ["laoOutside", "laoInside", "laoKitchen", "laoWarehouse", "laoToilet", "laoBackside"];

    readonly Gangster ruslan, bald, lame, hoarse, scar;

    /// <summary>In the order in which they act and are spoken of.</summary>
    readonly Gangster[] gang;

    int yourPlace, zheglovPlace, zheglov = 100;
    bool doorRestClosed, warehouse;

    public Lao(Game game) : base(game)
    {
        yourPlace = zheglovPlace = gm.qOwl_01 switch { DoorsStage.LaoAsCustomers => Hall, DoorsStage.LaoByFront => Street, _ => Yard };
        var place = gm.qOwl_01 == DoorsStage.LaoFromBehind ? Street : Hall;
        gang = [
            ruslan = new()
            {
                Health = RuslansHealth, Place = place, Words = 241, Conditions = [240, 150, 90, 30, 1],
                Blow = (15, 24), BlowEntry = 235, BlowOnZheglov = (10, 14), Stays = 50,
            },
            bald = new()
            {
                Health = 100, Place = place, Words = 249, Conditions = [80, 50, 30, 10, 1],
                Blow = (12, 19), BlowEntry = 237, BlowOnZheglov = (5, 9), Stays = 20, IsForgetful = true,
            },
            lame = new()
            {
                Health = 70, Place = place, Words = 257, Conditions = [50, 30, 20, 10, 1],
                Blow = (12, 17), BlowEntry = 240, BlowOnZheglov = (3, 7), Stays = 50,
            },
            hoarse = new()
            {
                Health = 60, Place = place, Words = 265, Conditions = [50, 30, 20, 10, 1],
                Blow = (13, 18), BlowEntry = 242, BlowOnZheglov = (4, 8), Stays = 30,
            },
            scar = new()
            {
                Health = 100, Place = place, Words = 273, Conditions = [80, 50, 30, 10, 1],
                Blow = (14, 20), BlowEntry = 245, BlowOnZheglov = (10, 14), ChosenBlowOnZheglov = (4, 8), Stays = 10,
            },
        ];
    }

    protected override void FirstPage()
    {
        game.Screen.IsFight = true;
        GoTo(yourPlace);
        switch (gm.qOwl_01)
        {
            case DoorsStage.LaoAsCustomers:
                Show(156);
                Menu(press018a030, press018a031, press018a032);
                break;
            case DoorsStage.LaoByFront:
                Show(157);
                Menu(press018a033, press018a034, press018a035);
                break;
            default:
                Show(158);
                Menu(press018a036, press018a037, press018a038);
                break;
        }
    }

    void GoTo(int place)
    {
        yourPlace = place;
        Place(Pictures[place - 1], isOutside: place is Street or Yard);
    }

    IEnumerable<Gangster> At(int place) => gang.Where(member => member.Place == place);

    IEnumerable<Gangster> StandingAt(int place) => At(place).Where(member => member.Stands);

    // ---- A turn

    /// <param name="act">What the player does. It shows its text below the place's name.</param>
    /// <param name="def">Into how many parts blows on the player are divided, of which one hurts.</param>
    void Turn(Action act, int def = 1, bool isHiding = false)
    {
        Spend(1);
        act();
        zheglovAction();
        foreach (var member in gang.Where(member => member.Stands)) Act(member, def);
        LoseSight(isHiding);
        zheglovTacticsChange();
        Menu();
        action_buttons();
        movement_buttons();
        NPChealth();
        owl_2_check();
    }

    /// <summary>What the player has just done, wherever that has led to.</summary>
    void Tell(int entry)
    {
        game.Screen.Text = HeadingAtTheLao(yourPlace);
        Append(entry);
    }

    /// <summary>Whoever is elsewhere by now is neither close nor sees anybody here. Hidden in a corner, one is close to everybody for a moment.</summary>
    void LoseSight(bool isHiding)
    {
        foreach (var member in gang)
        {
            if (!isHiding)
            {
                member.Close &= member.Place == yourPlace;
                member.SeeYou &= member.Place == yourPlace && member.Stands;
            }
            member.SeeZheglov &= member.Place == zheglovPlace;
        }
    }

    /// <summary>A step through one of the doors, whichever.</summary>
    int StepFrom(int place) => place switch
    {
        Street => Roll(1, 2) == 1 && !doorRestClosed ? Hall : Yard,
        Hall => Roll(1, 3) switch { 1 => doorRestClosed ? Kitchen : Street, 2 => Kitchen, _ => Toilet },
        Kitchen => Roll(1, 2) == 1 ? Hall : Storeroom,
        Storeroom => Roll(1, 2) == 1 ? Kitchen : Yard,
        Toilet => Hall,
        _ => Roll(1, 2) == 1 ? Storeroom : Street,
    };

    /// <summary>A first-aid kit can be used up from one's bag meanwhile.</summary>
    public override void Refresh()
    {
        if (!gm.medkit) Remove(press018a074);
    }

    // ---- The end

    void owl_2_check()
    {
        if (gm.parHealth < 1) Lose(254);
        else if (gm.parHunger < 1) Lose(255);
        else if (gm.parEnergy < 1) Lose(256);
        else if (zheglov < 1) Lose(253);
        else if (!gang.Any(member => member.Stands))
        {
            Spend(20);
            ReturnGear();
            ShowHere(257);
            Menu(press018a075);
        }
    }

    /// <summary>Let Zheglov drive you home, wherever that is.</summary>
    void press018a075()
    {
        const int LeastStay = 51;
        ComeBack(40, DoorsStage.LaoWon);
        Go(gm switch
        {
            { kvartiraParnas: FlatState.Owned } => SceneTable.Parnas,
            { kvartiraVaska: >= LeastStay } => SceneTable.Vasilievsky,
            { parTeremokDays: >= LeastStay } => SceneTable.Hostel,
            _ => SceneTable.Ligovsky,
        });
    }
}
