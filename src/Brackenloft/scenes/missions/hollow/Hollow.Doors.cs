namespace Brackenloft.Scenes;

// The six doors of the corridor. Some want a key; once it burns, some want an extinguisher first, and later none of them opens again.
public sealed partial class Hollow
{
    /// <param name="Burning">The fire from which the door can only be passed with foam.</param>
    /// <param name="Burnt">The fire from which there is nothing behind it any more.</param>
    /// <param name="Entry">The text of a burning door; the one for a burnt room follows.</param>
    sealed record Door(int Burning, int Burnt, int Entry)
    {
        public bool IsLost;
    }

    readonly Door workshop = new(601, 900, 433), office = new(701, 950, 435), coldRoom = new(401, 900, 437), kitchen = new(701, 900, 439), storeroom = new(301, 800, 441);

    /// <summary>The one before which the player stands.</summary>
    Door? burningDoor;

    /// <summary>To the basement. Smoke keeps everybody out.</summary>
    void press018a107()
    {
        if (IsBurning)
        {
            life3(0, 10);
            Show(432);
            fireforce();
        }
        else if (blueKey) EnterBasement(326, 338);
        else
        {
            Spend(1);
            Show(332);
        }
        owl_3_check();
    }

    /// <summary>To the workshop.</summary>
    void press018a108()
    {
        if (IsPassable(workshop)) Enter("duploMaster", 15, 327, gasKey ? null : press018a131, press018a132, press018a113);
        EndTurn();
    }

    /// <summary>To the office.</summary>
    void press018a109()
    {
        if (!IsPassable(office)) fireforce();
        else if (!redKey)
        {
            Spend(1);
            Show(333);
        }
        else if (vinceMet)
        {
            Enter(Office, 25, 430);
            OfferOffice();
            EndTurn(FallenVince, isFireFirst: true);
            return;
        }
        else Enter("duploKabinet:1", 25, 328, press018a148, press018a113);
        owl_3_check();
    }

    /// <summary>To the cold room.</summary>
    void press018a110()
    {
        if (!IsPassable(coldRoom)) fireforce();
        else if (!greenKey) FindLocked(334);
        else if (security_2.Stands)
        {
            Enter("duploJail", 15, IsBurning ? 496 : 329);
            gm.parHealth -= 5; // he is quicker
            OfferBlowsAtKesha();
            ShowEnemy(security_2.Portrait, security_2.MostHealth, security_2.Health);
        }
        else
        {
            Enter("duploJail", 15, 340, press018a138, press018a113);
            life3(0, 15);
            Report(security_2);
        }
        owl_3_check();
    }

    /// <summary>To the kitchen.</summary>
    void press018a111()
    {
        if (IsPassable(kitchen))
        {
            var isExtinguisherWanted = IsBurning && extinguisher_2 >= 1 && AreHandsFree;
            Enter(Kitchen, 15, yellowKey ? 339 : 330, yellowKey ? null : press018a133, isExtinguisherWanted ? takeExt2 : null, press018a113);
        }
        EndTurn();
    }

    /// <summary>To the storeroom.</summary>
    void press018a112()
    {
        if (IsPassable(storeroom))
        {
            if (yellowKey) Enter("duploWarehouse", 15, 331, press018a145, press018a146, press018a147, press018a113);
            else FindLocked(335);
        }
        EndTurn();
    }

    /// <summary>Shows what the fire has made of a door, if anything.</summary>
    bool IsPassable(Door door)
    {
        door.IsLost |= fire >= door.Burnt;
        if (!door.IsLost && fire < door.Burning) return true;
        life3(0, 10);
        Show(door.IsLost ? door.Entry + 1 : door.Entry);
        if (!door.IsLost)
        {
            burningDoor = door;
            Menu(AreHandsFree ? null : ext, backFromDoor);
        }
        return false;
    }

    void Enter(string picture, int seconds, int entry, params ReadOnlySpan<Action?> next)
    {
        life3(2, seconds);
        Place(picture);
        Show(entry);
        Menu(next);
    }

    void FindLocked(int entry)
    {
        life3(1, 10);
        Show(entry);
    }
}
