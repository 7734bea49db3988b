namespace Brackenloft.Scenes;

// Who is about: strangers of five pieces, and Misha if he is here.
public sealed partial class Battery
{
    /// <summary>Looks, hair, gender, clothes and a travel chess set, as Zheglov has described him.</summary>
    static readonly int[] Misha = [325, 335, 341, 342, 355];

    const int MostPeople = 5, MostInTheCarPark = 2, EmptyHands = 10;

    /// <summary>One of three ways through the mall, and how far he has come on it.</summary>
    int mWay, mStep;
    int misha_place = MishasWay.Start;

    string[] people = [];

    void misha_action() => misha_place = MishasWay.After(mWay, mStep++, misha_place);

    /// <summary>What people say who have been asked for a man with a chess set.</summary>
    void scanText() => Append(Building.FloorOf(misha_place) == Building.FloorOf(yourPlace)
        ? 283 - Math.Min(Building.Distance(misha_place, yourPlace), 6)
        : 277);

    void persons()
    {
        var count = Roll(0, MostPeople);
        if (Building.FloorOf(yourPlace) == 0) count = Roll(0, MostInTheCarPark);
        people = new string[count];
        for (var i = 0; i < count; i++) people[i] = setLook();
        if (count > 0 && yourPlace == misha_place) people[0] = Describe(Misha);
        ListPeople();
        Offer(WayToPoint);
    }

    /// <summary>A stranger. Looks and hair have a form for women and one for men.</summary>
    string setLook()
    {
        var (look, hair, gender, cloth, item) = (Roll(1, 5), Roll(1, 5), Roll(1, 2), Roll(1, 5), Roll(1, EmptyHands));
        var form = gender == 1 ? 0 : 5;
        return Words.Join(Describe(319 + look + form, 329 + hair + form, 339 + gender, 341 + cloth), item == EmptyHands ? "" : Caption(346 + item));
    }

    /// <summary>The pieces bring their own commas.</summary>
    string Describe(params int[] pieces) => Words.Join([.. pieces.Select(Caption)]);

    void ListPeople()
    {
        AppendLine(people.Length == 0 ? 318 : 319);
        foreach (var person in people) AppendLine(person);
    }

    Action? WayToPoint => people.Length > 0 ? press018a088 : null;

    /// <summary>Point at somebody. Five descriptions side by side want the plan's room.</summary>
    void press018a088()
    {
        game.Screen.Plan = null;
        Menu();
        foreach (var (number, person) in people.Index())
            game.Screen.Choices.Add(new Choice(NameOf(89 + number), person, () => PointAt(person)));
        Offer(press018a087);
    }

    void PointAt(string person)
    {
        if (person != Describe(Misha))
        {
            Lose(284);
            return;
        }
        Portrait("misha");
        ShowHere(288);
        Menu(press018a095);
    }

    /// <summary>Back.</summary>
    void press018a087()
    {
        LookAgain();
        Offer(press018a086, WayToPoint);
    }

    /// <summary>The same place and the same people: no time has passed.</summary>
    void LookAgain()
    {
        Menu();
        location_owl_3();
        ListPeople();
    }

    // ---- The telephone

    bool hasRung;

    void call_check()
    {
        if (missionMin != MinuteOfTheCall || hasRung) return;
        hasRung = true;
        ShowHere(gm.qOwl_01 == DoorsStage.MallWithZheglov ? 286 : 287);
        Menu(press018a094);
    }

    /// <summary>Go on searching.</summary>
    void press018a094()
    {
        LookAgain();
        Offer(WayToPoint, press018a086);
    }

    // ---- Found

    /// <summary>Go out with Misha.</summary>
    void press018a095()
    {
        gm.qVinceLetter05 = true;
        BreakOff();
        Spend(10);
        gm.qOwl_01 += DoorsStage.MishaFound - DoorsStage.MallWithZheglov;
        Go(SceneTable.Vosstaniya);
    }

    /// <summary>Zheglov gives the stun gun back.</summary>
    protected override void BreakOff()
    {
        gm.shoker |= shoker;
        shoker = false;
    }
}
