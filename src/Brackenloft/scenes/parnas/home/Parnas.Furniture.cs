namespace Brackenloft.Scenes;

// The catalogue of the Heap: everything that the flat can hold, in up to three grades.
public sealed partial class Parnas
{
    /// <param name="Button">Number of its button, and line of its name.</param>
    /// <param name="Key">What an open order is called in a save.</param>
    sealed record Piece(int Button, string Key, int Price, ValueOf<int> LevelOf, int Grade)
    {
        /// <summary>The text that confirms the order.</summary>
        public int Entry => Button + 121;
    }

    static readonly Piece[]
        ForKitchen = [
            .. Grades(138, "fridge", gm => ref gm.pKitchenFridgeLevel, 4_999, 24_999, 69_999),
            .. Grades(141, "owen", gm => ref gm.pKitchenOwenLevel, 6_799, 15_999, 99_999),
            .. Grades(144, "kitchen", gm => ref gm.pKitchenLevel, 19_999, 49_999, 89_999),
        ],
        ForRoom = [
            .. Grades(147, "bed", gm => ref gm.pRoomBedLevel, 2_999, 17_999, 63_999),
            .. Grades(150, "tv", gm => ref gm.pRoomTVLevel, 4_999, 34_999, 99_999),
            .. Grades(153, "bookshell", gm => ref gm.pRoomBookshellLevel, 1_999),
            .. Grades(154, "pc", gm => ref gm.pRoomCompLevel, 4_999, 33_333, 120_001),
            .. Grades(157, "room", gm => ref gm.pRoomLevel, 19_999, 39_999, 79_999),
        ],
        ForBathroom = [
            .. Grades(160, "shower", gm => ref gm.pBathroomShowerLevel, 1_999, 15_999, 44_999),
            .. Grades(163, "sauna", gm => ref gm.pBathroomSaunaLevel, 299_999),
            .. Grades(164, "laundry", gm => ref gm.pBathroomLaundryLevel, 8_999, 19_999, 49_999),
        ],
        ForLoggia = [.. Grades(167, "gym", gm => ref gm.pLodgeGymLevel, 39_999, 95_999, 159_999)],
        ForHall = [.. Grades(170, "warehouse", gm => ref gm.pKoridorShellLevel, 899, 12_999, 345_999)],
        Everything = [.. ForKitchen, .. ForRoom, .. ForBathroom, .. ForLoggia, .. ForHall];

    static IEnumerable<Piece> Grades(int button, string name, ValueOf<int> levelOf, params int[] prices) =>
        prices.Select((price, i) => new Piece(button + i, $"{name}_{i + 1}", price, levelOf, i + 1));

    /// <summary>Look at the catalogue.</summary>
    void press016a132()
    {
        Proceed(1, IsOrderOpen ? 256 : !TakesOrders ? 257 : 249, press016a133, press016a134, press016a135, press016a136, press016a137);
        if (!IsOrderOpen && TakesOrders) Append(250);
        HomeChecks();
        // Offered beside the courier's choices too, should he ring just now.
        Offer("back", 74, press016a011);
        LightsFor(multiplier);
    }

    /// <summary>Back to the catalogue's first page.</summary>
    void press016a173() => press016a132();

    /// <summary>Things for the kitchen.</summary>
    void press016a133() => Browse(ForKitchen, 251);

    /// <summary>Things for the room.</summary>
    void press016a134() => Browse(ForRoom, 252);

    /// <summary>Things for the bathroom.</summary>
    void press016a135() => Browse(ForBathroom, 253);

    /// <summary>Things for the loggia.</summary>
    void press016a136() => Browse(ForLoggia, 254);

    /// <summary>Things for the hall.</summary>
    void press016a137() => Browse(ForHall, 255);

    /// <summary>Only what is better than what one has.</summary>
    void Browse(Piece[] pieces, int entry)
    {
        Proceed(3, entry);
        foreach (var piece in pieces)
        {
            if (piece.LevelOf(gm) < piece.Grade) Offer(piece.Button, () => Order(piece), piece.Price);
        }
        Offer("back", 173, press016a173);
        HomeChecks();
        LightsFor(multiplier);
    }
}
