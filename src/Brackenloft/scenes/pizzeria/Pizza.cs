/*
 * Holds plain numbers without any logic; the kitchen fills and replaces these objects. ReadPizza
 * deserializes a Pizza from the slot's JSON with fields included, so each field name, spelling and
 * case included, is a key of that text. A key that is absent leaves its field at 0, and one that
 * matches no field is skipped without an error. Renaming a field therefore drops its stored value
 * silently. create_order puts a blank Pizza and a blank Order in place together.
 */
namespace Brackenloft.Scenes;

/// <summary>A pizza in the making: its size and crust, what it contains and is like, and how much of each ingredient lies on it.</summary>
public sealed class Pizza
{
    /// <summary>
    /// Whole numbers only: a fraction, or a value beyond the range of int, makes the deserializer
    /// throw, and ReadPizza then gives up the entire pizza for a blank one, not just that field.
    /// </summary>
    public int price, ing_num, type, size, bort;
    /// <summary>
    /// Stored apart from the ingredient amounts below: raising meat_ham from 0 to 1 leaves meat at
    /// 0, so whoever changes an amount has to set these as well.
    /// </summary>
    public int gluten, lactose, cheese, vegetarian, vegan, garlic, honey, onion, fish, meat, eggs, nuts, mushrooms, yeast;
    public int salt, sweet, hot, bitter, sour;
    public int flavour, esthetics, balance;
    public int russian, european, italian, northern, eastern, asian, caucasian, american;
    public int unusual, extreme;

    /// <summary>
    /// From here on the part before the underscore matches the name of a shelf in Category, which
    /// keeps apart equal goods from different shelves, such as sauce_garlic and vegs_garlic.
    /// </summary>
    public int sauce_tomato, sauce_cream, sauce_bbq, sauce_fruit, sauce_cheese, sauce_umami, sauce_pesto, sauce_garlic, sauce_mustard,
        sauce_ceasar, sauce_relish, sauce_creamcheese, sauce_bechamel, sauce_kaien, sauce_berblanc, sauce_dzadzyki, sauce_kimchi,
        sauce_demiglass;
    public int meat_ham, meat_pepperoni, meat_chickenfillet, meat_mincedchicken, meat_beeffillet, meat_mincedbeef, meat_mincedmix,
        meat_soysausage, meat_doctor, meat_carbonade, meat_porkfillet, meat_bacon, meat_mincedpork, meat_mincedlamb, meat_huntersausage,
        meat_roastbeef, meat_lambfillet, meat_bloodsausage, meat_vagu;
    public int fish_salmon, fish_shrimps, fish_calamari, fish_mussels, fish_cod, fish_zander, fish_tuna, fish_smelt, fish_scallops,
        fish_eel, fish_crayfish, fish_crab, fish_sturgeon, fish_omul;
    public int vegs_cucumbers, vegs_tomatoes, vegs_champignons, vegs_capers, vegs_potato, vegs_onion, vegs_eggplants, vegs_zuccini,
        vegs_paprika, vegs_celery, vegs_corn, vegs_broccoli, vegs_pickles, vegs_driedtomatoes, vegs_batat, vegs_chili, vegs_garlic,
        vegs_oystermushrooms, vegs_shallot;
    public int fruits_pineapple, fruits_apple, fruits_pear, fruits_strawberry, fruits_raspberry, fruits_blackcurrant, fruits_grapes,
        fruits_cherry, fruits_orange, fruits_mandarin, fruits_peach, fruits_apricot, fruits_pomegranate;
    public int cheese_mozarella, cheese_gauda, cheese_russian, cheese_blue, cheese_cheddar, cheese_feta, cheese_parmiggiano, cheese_brie,
        cheese_ricotta, cheese_mascarpone, cheese_stratchtella, cheese_asiago, cheese_pecorino, cheese_suluguni, cheese_imeretian;
    public int greens_greenonion, greens_basil, greens_dill, greens_parsley, greens_oregano, greens_corianderleaves, greens_mint,
        greens_rosemary, greens_sage, greens_thyme;
    public int spices_salt, spices_blackpepper, spices_redpepper, spices_driedpaprika, spices_whitepepper, spices_rosepepper,
        spices_driedgarlic, spices_barberry, spices_curcuma, spices_smokedpaprika, spices_zira, spices_cinammon, spices_cloves,
        spices_anise, spices_juniper, spices_suneli, spices_saffron, spices_vanilla;
    public int exotics_avocado, exotics_lychee, exotics_passionfruit, exotics_mango, exotics_fig, exotics_coconut, exotics_bear,
        exotics_raindeer, exotics_tkemali, exotics_mojo, exotics_froglegs;
    public int misc_oliveoil, misc_sesameoil, misc_balsamic, misc_honey, misc_egg, misc_ricevinegar, misc_myrine, misc_whitewine,
        misc_redwine, misc_cognac, misc_porto, misc_sherry, misc_worcester;
}

/// <summary>What a guest asks for.</summary>
public sealed class Order
{
    /// <summary>
    /// From price on, these fields bear the same names as those of Pizza, but nothing ties the two
    /// classes together: a trait added to one has to be added to the other by hand.
    /// </summary>
    public int pizza, price, type, size, bort;
    public int gluten, lactose, cheese, vegetarian, vegan, garlic, honey, onion, fish, meat, eggs, nuts, mushrooms, yeast;
    public int salt, sweet, hot, bitter, sour;
    public int flavour, esthetics, balance;
    public int russian, european, italian, northern, eastern, asian, caucasian, american;
    public int unusual, extreme;
}
