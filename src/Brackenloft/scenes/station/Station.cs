namespace Brackenloft.Scenes;

/// <summary>Where the city begins: five small choices and three ways on.</summary>
public sealed class Station(Game game) : SceneFrame(game, SceneNumber.Station, "station")
{
    const int Handbook = 300, Minibus = 45;

    protected override bool IsSavedOnArrival => false;
    protected override StandUp? Fall => null;

    protected override string NameOf(int button) => $"00a{button:000}";

    protected override void Compose()
    {
        var station = texts.Heading(19);
        texts.AddSpan(1, station, 1, 2);
        texts[1] += "\n" + Words.Join(texts.Line(3), Grouped(gm.invMoney), texts.Line(4));
        texts.AddEach(2, 5, station, 5);
        texts.AddSpan(6, station, 9, 10);
        texts.Add(7, station, 11);
        texts.AddSpan(8, station, 12, 13);
        texts.Add(10, station, 18);
        texts.Add(11, station, 20);
        texts.Add(12, station, 14);
    }

    protected override void FirstPage()
    {
        gm.phoneActive = true;
        Place("station", isOutside: true);
        Menu(press00a002, press00a001);
    }

    /// <summary>Whoever has the addresses may go; whoever has not can still ask for them.</summary>
    void OfferExits()
    {
        if (gm.hotelContacts) Offer(press00a010, press00a011, press00a009);
        else Offer(press00a004);
    }

    /// <summary>The first two choices open the next ones once both were taken.</summary>
    void OfferMore(int otherChoice)
    {
        if (otherChoice == 0) return;
        Remove(press00a004);
        Remove(press00a005);
        Offer(press00a004, press00a005);
    }

    /// <summary>Look under the bench.</summary>
    void press00a001()
    {
        gm.ans001 += 1;
        gm.invMoney += 10;
        Show(2);
        gm.Feel(mood: 11);
        Spend(3);
        Remove(press00a001);
        OfferMore(gm.ans002);
    }

    /// <summary>Check the phone.</summary>
    void press00a002()
    {
        gm.ans002 += 1;
        Show(3);
        gm.Feel(mood: -11);
        Spend(3);
        Remove(press00a002);
        Offer(press00a003);
        OfferMore(gm.ans001);
    }

    /// <summary>Post a picture of the clock.</summary>
    void press00a003()
    {
        gm.ans003 += 1;
        Spend(5);
        Show(4);
        Remove(press00a003);
    }

    /// <summary>Study the notice board, which knows a bed and a job.</summary>
    void press00a004()
    {
        Spend(5);
        gm.hotelContacts = gm.teremokContacts = true;
        Show(5);
        Menu(gm.ans005 < 1 ? press00a005 : null);
        OfferExits();
    }

    /// <summary>Join the old man with the string bag.</summary>
    void press00a005()
    {
        gm.ans005 += 1;
        Proceed(8, 6, press00a006, press00a007);
        Portrait("oldman");
    }

    /// <summary>Buy his handbook.</summary>
    [Button(Price = Handbook)]
    void press00a006()
    {
        Spend(2);
        if (TryPayCash(Handbook))
        {
            gm.bookBible = true;
            Show(7);
        }
        else Show(11);
        Menu();
        OfferExits();
        Portrait("empty");
    }

    /// <summary>Decline the book.</summary>
    void press00a007()
    {
        Proceed(2, 8);
        OfferExits();
        Portrait("empty");
    }

    /// <summary>Take the minibus to the Silver Palace. Without the fare the driver does not even stop.</summary>
    [Button(Price = Minibus)]
    void press00a009()
    {
        if (!TryPayCash(Minibus))
        {
            Show(11);
            return;
        }
        Proceed(5, 10, press00a012, gm.bookBible ? press00a013 : null);
    }

    /// <summary>Walk out to Nevsky prospect.</summary>
    void press00a010() => Walk(5, SceneTable.Nevsky);

    /// <summary>Walk to the hostel.</summary>
    void press00a011() => Walk(8, SceneTable.Hostel);

    /// <summary>Ride on to the Silver Palace.</summary>
    void press00a012() => Walk(10, SceneTable.HotelFront);

    /// <summary>Leaf through the handbook before the minibus leaves. That takes no time and teaches nothing.</summary>
    void press00a013() => Show(12);
}
