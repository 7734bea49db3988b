using SkiaSharp;

namespace Brackenloft.Desktop.Art;

/// <summary>One place of the city: what stands above its ground line, and the ground that mirrors it.</summary>
/// <param name="AlwaysAt">The hour at which the place is always shown, whatever the clock says.</param>
/// <param name="HasRoof">The sky can be seen, but nothing falls from it here.</param>
public sealed record Backdrop(Action<Stage> Scenery, Action<Floor> Ground, double GroundLine = .255, int? AlwaysAt = null, bool HasRoof = false);

/// <summary>
/// The pictures behind the text, under the names by which scenes ask for them.
/// A new place is a row here and a class under places/, in the folder and with the name of its scene or venue.
/// What several places show is drawn in pieces/; what only one place shows stays in its own file.
/// Where a picture follows what the player has achieved, the name ends in a colon and one figure for each thing that grows:
/// "krestovsky:3" shows three stars' worth of the Dolphin's sign, "gorkovskaya:1" a dark window, since Anya has left town.
/// Drawing takes about a tenth of a second: draw once and keep the result.
/// </summary>
public static class Backdrops
{
    static readonly Dictionary<string, Backdrop> Places = new()
    {
        // The title is printed on this sky in light letters, so it never sees full day.
        ["menu"] = new(MainMenu.Scenery, floor => floor.Water(3), GroundLine: .64, AlwaysAt: 21),

        ["nevsky"] = new(Nevsky.Scenery, Nevsky.Ground),
        ["wonders"] = new(WondersShop.Scenery, Polished("#33223E")),
        ["burger"] = new(BurgerPlace.Scenery, Polished("#8A6A50")),
        ["alexandria"] = new(Bookshop.Scenery, Polished("#5A3E2C")),

        ["silverStreet"] = new(HotelFront.Scenery, Wet),
        ["silver"] = new(Lobby.Scenery, Polished("#6F8490")),
        ["lobbybar"] = new(LobbyBar.Scenery, Polished("#3A2632"), GroundLine: .33, AlwaysAt: 22),
        ["bosun"] = new(BosunBar.Scenery, Polished("#2A2430"), GroundLine: .33),
        ["joboffice"] = new(JobOffice.Scenery, Polished("#7A8A7C")),

        ["vosstaniya"] = new(Vosstaniya.Scenery, Wet),
        ["mall"] = new(Mall.Scenery, Polished("#C79C96")),
        ["batOutside"] = new(BatteryFront.Scenery, Wet),
        ["bat0"] = new(CarPark.Scenery, Polished("#5E6E66", .7)),
        ["bat1"] = new(GroundFloor.Scenery, Polished("#C4908A")),
        ["bat2"] = new(ClothesFloor.Scenery, Polished("#8A76A0")),
        ["bat3"] = new(FoodCourt.Scenery, Polished("#C08A66")),
        ["bat4"] = new(ToyFloor.Scenery, Polished("#B88A4E")),
        ["bat5"] = new(CinemaFloor.Scenery, Polished("#3A3466")),
        ["batSec"] = new(SecurityRoom.Scenery, Polished("#34464E")),
        ["batToilet"] = new(Washroom.Scenery, Polished("#7FA0A0")),

        ["ligovsky"] = new(Ligovsky.Scenery, Ligovsky.Ground),
        ["shelter"] = new(Shelter.Scenery, Polished("#55606C", .6)),
        ["poly"] = new(Polyclinic.Scenery, Polished("#A8925E")),
        ["club"] = new(Nightclub.Scenery, Polished("#4A2880"), AlwaysAt: 23),

        ["zinger"] = new(Zinger.Scenery, Wet),
        ["sobor"] = new(Cathedral.Scenery, Polished("#5A5468")),
        ["kostolom"] = new(Clinic.Scenery, Polished("#2A6A70")),
        ["gameclub"] = new(GameClub.Scenery, Polished("#5F5844")),

        ["gostinka"] = new(Gostinka.Scenery, Wet),
        ["apraha"] = new(Market.Scenery, Wet),
        ["bank"] = new(Bank.Scenery, Polished("#8C9AA2")),
        ["centropole"] = new(Centropole.Scenery, Polished("#5A2A3E")),
        ["pub"] = new(Pub.Scenery, Polished("#6A3A22")),

        ["sennaya"] = new(Sennaya.Scenery, Wet),
        ["lombard"] = new(Pawnshop.Scenery, Polished("#4E4A2C")),
        ["an"] = new(EstateAgency.Scenery, Polished("#5F88A4")),
        ["cz"] = new(JobCentre.Scenery, Polished("#7C6C88")),
        ["banquet"] = new(Banquet.Scenery, Polished("#3A5C48")),

        ["obvodniy"] = new(Obvodniy.Scenery, Obvodniy.Ground),
        ["police"] = new(PoliceDepartment.Scenery, Polished("#5A708C")),
        ["zheglov"] = new(DetectiveOffice.Scenery, Polished("#6E4A2C")),
        ["armory"] = new(Armoury.Scenery, Polished("#54583A", .6)),

        ["baltiyskaya"] = new(Baltiyskaya.Scenery, Wet),
        ["fitness"] = new(FitnessClub.Scenery, Polished("#B07A5C")),
        ["fithall"] = new(Gym.Scenery, Polished("#4C4A6C", .7)),
        ["pool"] = new(Pool.Scenery, Pool.Ground),
        ["bk"] = new(TrainingRestaurant.Scenery, Polished("#6E7A44")),
        ["kadr"] = new(HrOffice.Scenery, Polished("#B0787C")),
        ["aud"] = new(Auditorium.Scenery, Polished("#5C7690")),

        ["dvortsovaya"] = new(Dvortsovaya.Scenery, Dvortsovaya.Ground),
        ["herm"] = new(Museum.Scenery, Museum.Ground),
        ["malmor"] = new(MalayaMorskaya.Scenery, Wet),
        ["malmorBurnt"] = new(MalayaMorskaya.AfterTheFire, Wet),

        ["vasilievsky"] = new(Vasilievsky.Scenery, Vasilievsky.Ground),
        ["stolovka"] = new(Canteen.Scenery, Polished("#B8963C")),
        ["magaz"] = new(Grocer.Scenery, Polished("#B0586C")),

        ["vaskahall"] = new(FlatHallway.Scenery, Polished("#7A4630")),
        ["vaskaroom"] = new(FlatRoom.Scenery, Polished("#A9763A")),
        ["vaskatv"] = new(FlatTelevision.Scenery, Polished("#8A5630")),
        ["vaskabath"] = new(FlatBathroom.Scenery, Polished("#5A7EA8")),
        ["vaskakitchen"] = new(FlatKitchen.Scenery, Polished("#8FA88C")),
        ["vaskafridge"] = new(FlatFridge.Scenery, Polished("#2F5A5E"), GroundLine: .34),
        ["vaskafridgeempty"] = new(FlatFridge.EmptyScenery, Polished("#2F5A5E"), GroundLine: .34),
        ["vaskastove"] = new(FlatStove.Scenery, Polished("#B88A5A")),
        ["vaskabalcony"] = new(FlatBalcony.Scenery, Wet),

        ["primorskaya"] = new(Primorskaya.Scenery, Primorskaya.Ground),
        ["port"] = new(SeaPort.Scenery, SeaPort.Ground),

        ["gorkovskaya"] = new(Gorkovskaya.Scenery, Wet),
        ["park"] = new(Park.Scenery, Park.Ground),
        ["zoo"] = new(Zoo.Scenery, Wet),
        ["monkeys"] = new(Monkeys.Scenery, Monkeys.Ground),
        ["bears"] = new(Bears.Scenery, Bears.Ground),
        ["wolves"] = new(Wolves.Scenery, Wet),
        ["anya"] = new(AnyasKitchen.Scenery, Polished("#A0603A"), HasRoof: true),
        ["roof"] = new(Rooftop.Scenery, Rooftop.Ground),

        ["krestovsky"] = new(Krestovsky.Scenery, Krestovsky.Ground),
        ["mansion"] = new(Mansion.Scenery, Mansion.Ground),
        ["mansionhall"] = new(MansionHall.Scenery, MansionHall.Ground, HasRoof: true),
        ["study"] = new(Study.Scenery, Polished("#6A3428", .6)),

        ["parnas"] = new(Parnas.Scenery, Wet),
        ["dvor"] = new(Courtyard.Scenery, Wet),
        ["paradka"] = new(Stairwell.Scenery, Polished("#6E8A84")),
        ["prom"] = new(IndustrialZone.Scenery, Wet),
        ["parnasshop"] = new(ParnasShop.Scenery, Polished("#6E94A4")),
        ["foam"] = new(FoamBar.Scenery, Polished("#2F4C50"), GroundLine: .33),
        ["vevudedidu"] = new(PizzaRoom.Scenery, Polished("#A8623E", .6)),
        ["mma"] = new(FightGym.Scenery, Polished("#4E5A5C", .6)),

        // The player's own flat shows what has been bought for it. The figures, in this order:
        // hall: storage; room: bed, television, bookshelf, computer, the room itself; bathroom: shower, sauna, washing machine;
        // kitchen: fridge, oven, kitchen set; loggia: gym.
        ["parnashall"] = new(HomeHall.Scenery, HomeHall.Ground),
        ["parnasroom"] = new(HomeRoom.Scenery, HomeRoom.Ground),
        ["parnasbath"] = new(HomeBathroom.Scenery, Polished("#6F8E90", .7)),
        ["parnaskitchen"] = new(HomeKitchen.Scenery, Polished("#9A8A6E", .7)),
        ["parnaslodge"] = new(HomeLoggia.Scenery, HomeLoggia.Ground, HasRoof: true),

        // In the Dolphin the first figure tells whether guests are about. What has been built follows: the lounge's stage, or each thing in a basement department.
        // Reports lie over the manager's office all day: only a strip of it is seen.
        ["kabinet"] = new(ManagersOffice.Scenery, Polished("#3F6A58"), GroundLine: .185),
        ["buh"] = new(Accounting.Scenery, Polished("#8C8A5C")),
        ["lobby"] = new(DolphinLobby.Scenery, Polished("#5F8478")),
        ["lobbylift"] = new(DolphinLobby.WithLift, Polished("#5F8478")),
        ["recep"] = new(ReceptionDesk.Scenery, Polished("#3A5648")),
        ["lounge"] = new(Lounge.Scenery, Polished("#2F5A70")),
        ["cafe"] = new(DolphinCafe.Scenery, Polished("#7FA08C"), GroundLine: .33),
        ["bar"] = new(DolphinBar.Scenery, Polished("#2A4A3C"), GroundLine: .33),
        ["cocktail"] = new(CocktailBar.Scenery, Polished("#2A2E58"), GroundLine: .33),
        ["koridor2"] = new(GuestCorridor.Second, GuestCorridor.Ground),
        ["koridor3"] = new(GuestCorridor.Third, GuestCorridor.Ground),
        ["koridor4"] = new(GuestCorridor.Fourth, GuestCorridor.Ground),
        ["room"] = new(GuestRoom.Scenery, Polished("#5A7078", .6)),
        ["rest1"] = new(Restaurant.Small, Polished("#8A6A48")),
        ["rest2"] = new(Restaurant.Medium, Polished("#6A5A48")),
        ["rest3"] = new(Restaurant.Grand, Polished("#2F5A50")),
        ["zero"] = new(Basement.Scenery, Polished("#6A7A74", .7)),
        ["hk"] = new(Housekeeping.Scenery, Polished("#8E84A4")),
        ["boiler"] = new(BoilerRoom.Scenery, Polished("#6A3A2A", .7)),
        ["energy"] = new(EnergyCentre.Scenery, Polished("#35436A")),
        ["staff"] = new(StaffArea.Scenery, Polished("#9A8A64")),
        ["spa"] = new(Spa.Scenery, Polished("#3F8A92")),

        ["pizzakitchen"] = new(PizzaKitchen.Scenery, Polished("#8A4A38"), GroundLine: .40),

        ["aspid"] = new(FightClub.Scenery, Polished("#3A3438", .7)),

        ["italyoutside"] = new(PalermoFront.Scenery, Wet),
        ["italyinside"] = new(PalermoHall.Scenery, Polished("#9A5A3C")),
        ["italyKitchen"] = new(PalermoKitchen.Scenery, Polished("#3F7488")),
        ["italyLocker"] = new(PalermoLockers.Scenery, Polished("#6A4E5E")),
        ["italyOffice"] = new(PalermoOffice.Scenery, Polished("#6A3A2E")),
        ["italyBar"] = new(PalermoBar.Scenery, Polished("#3F5A48")),

        ["laoOutside"] = new(LaoFront.Scenery, Wet),
        ["laoInside"] = new(NoodleRoom.Scenery, Polished("#4A6A5C")),
        ["laoKitchen"] = new(LaoKitchen.Scenery, Polished("#6E8A74")),
        ["laoWarehouse"] = new(LaoStoreroom.Scenery, Polished("#7A6248", .6)),
        ["laoToilet"] = new(LaoToilet.Scenery, Polished("#5F8A8C")),
        ["laoBackside"] = new(LaoYard.Scenery, Wet),

        ["duploMalmor"] = new(HollowStreet.Scenery, Wet),
        ["duploMain"] = new(HollowHall.Scenery, Polished("#8A6238")),
        ["duploBar"] = new(HollowBar.Scenery, Polished("#5A3A24")),
        ["duploLounge"] = new(HollowLounge.Scenery, Polished("#3A4A40")),
        ["duploToilet"] = new(HollowWashroom.Scenery, Polished("#7A9A8A")),
        ["duploBack"] = new(HollowYard.Scenery, Wet, GroundLine: .285),
        ["duploKoridor"] = new(BirdCorridor.Scenery, Polished("#6A4226")),
        ["duploBasement"] = new(HollowCellar.Scenery, Polished("#5A4238", .6)),
        ["duploMaster"] = new(Carvery.Scenery, Polished("#A87C4A", .6)),
        ["duploKitchen"] = new(HollowKitchen.Scenery, Polished("#7E9490")),
        ["duploWarehouse"] = new(HollowStore.Scenery, Polished("#6A5236", .6)),
        ["duploKabinet"] = new(VincesOffice.Scenery, Polished("#24483A")),
        ["duploJail"] = new(ColdRoom.Scenery, Polished("#8FB0BE")),
        ["duploEnd"] = new(AcrossTheRoad.Scenery, Wet),
        ["duploEndBurnt"] = new(AcrossTheRoad.AfterTheFire, Wet),

        ["station"] = new(Station.Scenery, Station.Ground, HasRoof: true),
        ["hostel"] = new(HostelHall.Scenery, Polished("#8A5E40")),
        ["bunk"] = new(HostelRoom.Scenery, Polished("#8A5E40")),
        ["cell"] = new(Cell.Scenery, Polished("#4A5A54")),
        ["whitelight"] = new(WhiteLight.Scenery, _ => { }, GroundLine: 1),
        ["ward"] = new(Ward.Scenery, Polished("#8FAFA2")),
    };

    static Backdrops()
    {
        for (var i = 0; i < Metro.Stations.Length; i++) Places[$"metro{i + 1}"] = new(Metro.Stations[i].Scenery, Metro.Stations[i].Ground);
    }

    static void Wet(Floor floor) => floor.Wet();

    static Action<Floor> Polished(string tone, double clarity = .8) => floor => floor.Polished(Pen.Color(tone), clarity);

    public static IEnumerable<string> Keys => Places.Keys;

    public static bool IsDrawn(string place) => Places.ContainsKey(NameOf(place));

    static string NameOf(string place) => place.Split(':')[0];

    /// <summary>Draws a whole place. A place without a picture of its own shows the avenue.</summary>
    /// <returns>The clocks in it that still need their hands.</returns>
    public static IReadOnlyList<Dial> Draw(SKCanvas canvas, SKSizeI size, string place, int hour, bool overcast = false)
    {
        var backdrop = Find(place);
        hour = backdrop.AlwaysAt ?? hour;
        var inks = Inks.At(hour);
        double width = size.Width, height = size.Height, ground = Math.Round(height * backdrop.GroundLine);

        var levels = place[NameOf(place).Length..].TrimStart(':');
        using var page = SKSurface.Create(new SKImageInfo(size.Width, (int)ground));
        var stage = new Stage(page.Canvas, width, ground, inks, overcast) { Levels = levels, Hour = hour };
        backdrop.Scenery(stage);
        using var above = page.Snapshot();
        canvas.DrawImage(above, 0, 0, SKSamplingOptions.Default);
        backdrop.Ground(new Floor(canvas, width, height, ground, inks, above) { Levels = levels });
        canvas.Grain(0, 0, width, height, .22);
        return stage.Dials;
    }

    /// <summary>Where the ground starts, as a share of the window's height.</summary>
    public static double GroundLine(string place) => Find(place).GroundLine;

    public static bool HasRoof(string place) => Find(place).HasRoof;

    static Backdrop Find(string place) => Places.TryGetValue(NameOf(place), out var backdrop) ? backdrop : Places["nevsky"];
}
