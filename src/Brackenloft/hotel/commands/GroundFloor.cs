/*
 * Holds the purchases of the ground floor as one table, with a row for each step of growth. A row
 * is offered by the level the hotel has now, lists the timers of work that must be finished first,
 * and installs by raising the level and starting the building time. Rows that share a button, such
 * as the three of fb_rest, test different levels, so at most one of them applies. The helpers at
 * the end serve the things with several levels, where the level and the facility's renewal belong
 * together.
 */
namespace Brackenloft.Hotels;

/// <summary>Reception, kitchen and restaurant, the lobby with its bars, security and the workshop.</summary>
static class GroundFloor
{
    /// <summary>
    /// These must stay above Rows: static fields are filled from top to bottom, and Rows copies
    /// them into its arrays, which would otherwise hold null. Only timers that some row waits for
    /// have a name here, so the third levels, room service, cave and music have none. The reception
    /// needs none either, since its two enlargements start no timer and count at once. Cafe, bar
    /// and cocktail bar have a timer each but share one facility, LobbyBar, which each step renews.
    /// </summary>
    static readonly Field
        Fom = h => ref h.fo.fomOfficeConstruction, Booking = h => ref h.fo.bookOfficeConstruction,
        Kitchen1 = h => ref h.fb.kitchen1Construction, Kitchen2 = h => ref h.fb.kitchen2Construction,
        Rest1 = h => ref h.fb.rest1Construction, Rest2 = h => ref h.fb.rest2Construction, Rest3 = h => ref h.fb.rest3Construction,
        Lounge = h => ref h.lobby.loungeConstruction, Cafe = h => ref h.lobby.cafeConstruction,
        Bar = h => ref h.lobby.barConstruction, Cocktailbar = h => ref h.lobby.cocktailbarConstruction,
        Security1 = h => ref h.security.equipmentConstruction1, Security2 = h => ref h.security.equipmentConstruction2,
        Workshop1 = h => ref h.engineering.equipmentConstruction1, Workshop2 = h => ref h.engineering.equipmentConstruction2;

    // In the order of the screens
    public static readonly Purchase[] Rows = [
        new("Building_fo_deck", "fo", "fo_recep", 50,
            h => h.fo.receptionSize == 1, h => h.dolphin.buildcostReception2, 15, [Fom, Booking], 64,
            h => h.fo.receptionSize = 2),
        new("Building_fo_deck", "fo", "fo_recep", 50,
            h => h.fo.receptionSize == 2, h => h.dolphin.buildcostReception3, 15, [Fom, Booking], 65,
            h => h.fo.receptionSize = 3),
        new("Building_fo_fom", "fo", "fo_fomoffice", 51,
            h => h.fo.fomOffice == 0, h => h.dolphin.buildcostFomOffice, 25, [Booking], 66,
            h => { h.fo.fomOffice = 1; h.fo.fomOfficeConstruction = 2_880; }),
        new("Building_fo_book", "fo", "fo_booking", 52,
            h => h.fo.bookOffice == 0, h => h.dolphin.buildcostBookOffice, 25, [Fom], 67,
            h => { h.fo.bookOffice = 1; h.fo.bookOfficeConstruction = 4_320; }),

        new("Building_fb_kitchen", "fb", "fb_kitchen", 53,
            h => h.fb.kitchen == 0, h => h.dolphin.buildcostKitchen1, 25, [Kitchen2], 68,
            h => Kitchen(h, 1, 2_880)),
        new("Building_fb_kitchen_update", "fb", "fb_kitchen_update", 54,
            h => h.fb.kitchen == 1, h => h.dolphin.buildcostKitchen2, 25, [Kitchen1], 69,
            h => Kitchen(h, 2, 4_340)),
        new("Building_fb_kitchen_update", "fb", "fb_kitchen_update", 54,
            h => h.fb.kitchen == 2, h => h.dolphin.buildcostKitchen3, 25, [Kitchen2], 70,
            h => Kitchen(h, 3, 5_780)),
        new("Building_fb_update", "fb", "fb_rest", 57,
            h => h.fb.restLevel == 0, h => h.dolphin.buildcostRest1, 25, [Rest1, Rest2, Rest3], 73,
            h => Restaurant(h, 1, 15, 4_320)),
        new("Building_fb_update", "fb", "fb_rest", 57,
            h => h.fb.restLevel == 1, h => h.dolphin.buildcostRest2, 25, [Rest1], 74,
            h => Restaurant(h, 2, 45, 7_200)),
        new("Building_fb_update", "fb", "fb_rest", 57,
            h => h.fb.restLevel == 2, h => h.dolphin.buildcostRest3, 25, [Rest2], 75,
            h => Restaurant(h, 3, 90, 10_020)),
        new("Building_fb_rs", "fb", "fb_rs", 56,
            h => h.fb.roomService == 0, h => h.dolphin.buildcostRoomService, 25, [Rest1, Rest2, Rest3], 72,
            h => { h.fb.roomService = 1; h.fb.roomServiceConstruction = 1_440; }),
        new("Building_fb_cave", "fb", "fb_cave", 55,
            h => h.fb.cave == 0, h => h.dolphin.buildcostCave, 25, [Rest1, Rest2, Rest3], 71,
            h => { h.fb.cave = 1; h.fb.caveConstruction = 10_080; }),

        // Two lines of growth: cafe, bar, cocktail bar; and lounge, music
        new("Building_lobby_lounge", "lobby", "lobby_lounge", 58,
            h => h.lobby.lounge == 0, h => h.dolphin.buildcostLounge, 25, [Lounge], 76,
            h => { h.lobby.lounge = 1; h.lobby.loungeConstruction = 2_160; }),
        new("Building_lobby_cafe", "lobby", "lobby_cafe", 60,
            h => h.lobby.cafe == 0, h => h.dolphin.buildcostCafe, 25, [Lounge], 77,
            h => { h.lobby.cafe = 1; Facilities.Renew(h, Facilities.LobbyBar, 2_160); }),
        new("Building_lobby_bar", "lobby", "lobby_bar", 61,
            h => h.lobby.cafe == 1 && h.lobby.bar == 0, h => h.dolphin.buildcostBar, 25, [Cafe], 78,
            h => { h.lobby.bar = 1; Facilities.Renew(h, Facilities.LobbyBar, 4_320); }),
        new("Building_lobby_cocktail", "lobby", "lobby_cocktail", 62,
            h => h.lobby.bar == 1 && h.lobby.cocktailbar == 0, h => h.dolphin.buildcostCocktailbar, 25, [Bar], 79,
            h => { h.lobby.cocktailbar = 1; Facilities.Renew(h, Facilities.LobbyBar, 4_320); }),
        new("Building_lobby_music", "lobby", "lobby_music", 63,
            h => h.lobby.lounge == 1 && h.lobby.music == 0, h => h.dolphin.buildcostMusic, 25, [Cafe, Bar, Cocktailbar], 80,
            h => { h.lobby.music = 1; h.lobby.musicConstruction = 2_160; }),

        new("Building_security_eq_1", "sec", "sec_video", 64,
            h => h.security.equipment == 0, h => h.dolphin.buildcostSECequipment1, 25, [], 81,
            h => SecurityEquipment(h, 1, 2_880)),
        new("Building_security_eq_2", "sec", "sec_watch", 65,
            h => h.security.equipment == 1, h => h.dolphin.buildcostSECequipment2, 25, [Security1], 82,
            h => SecurityEquipment(h, 2, 4_320)),
        new("Building_security_eq_3", "sec", "sec_total", 66,
            h => h.security.equipment == 2, h => h.dolphin.buildcostSECequipment3, 25, [Security2], 83,
            h => SecurityEquipment(h, 3, 7_200)),

        new("Building_en_eq_1", "engineer", "en_eq1", 67,
            h => h.engineering.equipment == 0, h => h.dolphin.buildcostENequipment1, 25, [Workshop1], 84,
            h => { h.engineering.equipment = 1; h.engineering.equipmentConstruction1 = 720; }),
        new("Building_en_eq_2", "engineer", "en_eq2", 68,
            h => h.engineering.equipment == 1, h => h.dolphin.buildcostENequipment2, 25, [Workshop1], 85,
            h => { h.engineering.equipment = 2; h.engineering.equipmentConstruction2 = 1_440; }),
        new("Building_en_eq_3", "engineer", "en_eq3", 69,
            h => h.engineering.equipment == 2, h => h.dolphin.buildcostENequipment3, 25, [Workshop2], 86,
            h => { h.engineering.equipment = 3; h.engineering.equipmentConstruction3 = 7_200; }),
    ];

    /// <summary>
    /// The level rises when the order is placed, not when the builders are done. With level 1 just
    /// ordered, the row for level 2 already fits by its condition, and only the Kitchen1 timer in
    /// its list holds it back until the 2,880 minutes are over.
    /// </summary>
    static void Kitchen(HotelModel hotel, int level, int building)
    {
        hotel.fb.kitchen = level;
        // Renew is given the facility and the minutes but not the level, so the level is stored
        // before the call.
        Facilities.Renew(hotel, Facilities.Kitchen, building);
    }

    /// <summary>
    /// Places are the new total and not an addition: level 2 brings the restaurant from 15 to 45,
    /// level 3 to 90. Like the level they change with the order, so code that reads them must look
    /// at the timers to know whether building still goes on.
    /// </summary>
    static void Restaurant(HotelModel hotel, int level, int places, int building)
    {
        hotel.fb.restLevel = level;
        hotel.fb.restPlaces = places;
        Facilities.Renew(hotel, Facilities.Restaurant, building);
    }

    /// <summary>
    /// Follows the same order as the kitchen: level first, then Renew. Level 2 waits for the timer
    /// of level 1 and level 3 for that of level 2, so no step can be skipped or overlapped. The
    /// number stored here is also what Inspection compares with the star asked for.
    /// </summary>
    static void SecurityEquipment(HotelModel hotel, int level, int building)
    {
        hotel.security.equipment = level;
        Facilities.Renew(hotel, Facilities.SecurityEquipment, building);
    }
}
