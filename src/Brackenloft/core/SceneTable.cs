/*
 * Ties the number in gameMaster.scene to a scene asset and to the place's Russian and English
 * names. The number is simply the index into Rows, so the rows must stand in the order of the
 * SceneNumber constants. Find does the lookup and gives null outside the table; SlotDescription
 * then leaves the place name blank.
 */
namespace Brackenloft;

/// <summary>Every place that has a number: the scene that a loaded game opens, and its name in slot descriptions.</summary>
public static class SceneTable
{
    /// <summary>
    /// The digits inside an asset name are not the scene number: Pizzeria has sc019 but stands at
    /// 23, and Dolphin has sc017 but stands at 21. Menu and BarShift have no row of their own.
    /// </summary>
    public const string Menu = "menu", Station = "quest_01_sc00", Nevsky = "quest_01_sc001_nevsky", Hostel = "quest_01_sc002_teremok",
        HotelFront = "quest_01_sc003_silverpalace", Vosstaniya = "quest_01_sc004_vosstaniya", Ligovsky = "quest_01_sc005_ligovskiy",
        Zinger = "quest_01_sc006_zinger", Gostinka = "quest_01_sc007_gostinka", Sennaya = "quest_01_sc008_sennaya",
        Obvodniy = "quest_01_sc009_obvodniy", Baltiyskaya = "quest_01_sc010_balti", Dvortsovaya = "quest_01_sc011_dvortsovaya",
        Vasilievsky = "quest_01_sc012_vaska", Primorskaya = "quest_01_sc013_primorskaya", Gorkovskaya = "quest_01_sc014_gorkovskaya",
        Krestovsky = "quest_01_sc015_krestovsky", Parnas = "quest_01_sc016_parnas", Pizzeria = "quest_01_sc019_vevudedidu",
        Hospital = "quest_01_hospital", Police = "quest_01_police", Metro = "quest_01_subway", BarShift = "quest_01_silverpalace_work",
        Dolphin = "quest_01_sc017_dolphin", Mission = "quest_01_sc018_owlscenes", Aspid = "quest_01_sc018_aspid";

    /// <summary>
    /// SlotDescription takes Russian for language 1 and English for every other language.
    /// </summary>
    public sealed record Row(string Asset, string Russian, string English);

    /// <summary>
    /// A row inserted or removed in the middle shifts all later numbers, and existing saves would
    /// then open the wrong place; new places go to the end, with a matching SceneNumber. Index 19,
    /// BarShift, leads to the hotel front under the lobby bar's name. Mission has empty names but
    /// holds index 22, which keeps Pizzeria at 23 and Aspid at 24.
    /// </summary>
    static readonly Row[] Rows = [
        new(Station, "Московский вокзал", "Moscow railway station"),
        new(Nevsky, "Невский проспект.", "Nevsky prospect"),
        new(Hostel, "Хостел \"Теремок\"", "Hostel \"Teremok\""),
        new(HotelFront, "Невский проспект. Отель \"Сильвер Палас\"", "Nevsky prospect. \"Silver Palace\""),
        new(Vosstaniya, "Площадь Восстания", "Vosstaniya square"),
        new(Ligovsky, "Лиговский проспект", "Ligovsky prospect"),
        new(Zinger, "Невский проспект. Дом Зингера", "Nevsky prospect. Zinger's house"),
        new(Gostinka, "Гостиный двор", "Gostinyi Dvor"),
        new(Sennaya, "Сенная площадь", "Sennaya square"),
        new(Obvodniy, "Обводный канал", "Obvodniy channel"),
        new(Baltiyskaya, "Балтийская", "Baltiyskaya"),
        new(Dvortsovaya, "Дворцовая площадь", "Dvortsovaya square"),
        new(Vasilievsky, "Васильевский остров", "Vasilievsky island"),
        new(Primorskaya, "Приморская", "Primorskaya"),
        new(Gorkovskaya, "Горьковская", "Gorkovskaya"),
        new(Krestovsky, "Крестовский остров", "Krestovsky island"),
        new(Parnas, "Парнас", "Parnas"),
        new(Hospital, "Больница", "Hospital"),
        new(Police, "Полиция. Обезьянник", "Police. Slammer"),
        new(HotelFront, "Отель \"Сильвер Палас\". Лобби-бар", "Silver Palace hotel. Lobby-bar"), // a shift is never resumed
        new(Metro, "Метро", "Subway"),
        new(Dolphin, "Отель \"Дельфин\"", "Dolphin hotel"),
        new(Mission, "", ""),
        new(Pizzeria, "Пиццерия \"Vevudedidu\". Кухня", "\"Vevudedidu\" pizzeria. Kitchen"),
        new(Aspid, "Бойцовский клуб \"Аспид\"", "\"Aspid\" fightclub"),
    ];

    /// <summary>Nothing for a number that is no place.</summary>
    public static Row? Find(int scene) => scene >= 0 && scene < Rows.Length ? Rows[scene] : null;
}
