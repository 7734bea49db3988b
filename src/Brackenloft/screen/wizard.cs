/*
 * Holds the language, font size and button height in properties that mirror the stored
 * preferences, and changes the portrait and bar layout on the screen. The constructor loads the
 * three settings; later changes pass through Store, which saves at once and hands the value back
 * for the property. The side of the bar has no property and is read from the preferences when
 * needed. Portraits are replaced by new values instead of being altered, and a change of mood or
 * health has no effect while nobody is shown.
 */
namespace Brackenloft;

/// <summary>The player's display settings, and who is shown beside the choices.</summary>
public sealed class wizard
{
    const int SmallestFont = 14, LargestFont = 31, UsualFont = 22;
    /// <summary>
    /// Steps of 5 from the usual 80 land exactly on both limits, 30 and 120.
    /// </summary>
    const int LowestButton = 30, HighestButton = 120, UsualButton = 80, ButtonStep = 5;

    /// <summary>Everybody whom a scene may show.</summary>
    public static readonly IReadOnlySet<string> PortraitIds = new HashSet<string>
    {
        "abdul", "admin_clinic", "admin_cz", "admin_poly", "admin_silver", "admin_teremok", "albert", "alexander", "alexey_mgr_silver",
        "alisa_admin_fitness", "anya", "barista", "bartender_fox", "blondie_bank", "buh_dolphin", "crazyman", "daria", "dava", "doctor",
        "doctor_fitness", "emil", "erlan", "examinator_bk", "gopnik_1", "host_centropole", "informator_1", "ivanich", "jellow", "kadr_bk",
        "kassir_bank", "ksusha", "ksusha_beaten", "ksusha_evil", "ksusha_2", "ludmila_buh_silver", "marina", "misha", "nikki", "oldman",
        "policeman_armory", "priest", "ruslan", "sec_1", "sec_1_vince", "sec_2", "sec_2_vince", "sec_3", "serega", "sidorovich", "slim",
        "student", "uliban", "vadim_mgr_bank", "varvara", "vasek", "vincent", "vovan", "weapon_seller_battery", "worker_port", "yuri",
        "yuri2", "zheglov",
    };

    readonly IPreferences preferences;
    readonly ILog log;
    readonly Screen screen;

    /// <summary>1 Russian, 2 English, 3 Japanese, 4 Chinese; any other value reads as English. 0 until the main menu has chosen.</summary>
    public int language { get; private set; }
    public int fontsize { get; private set; }
    public int answerHeight { get; private set; }

    public wizard(IPreferences preferences, ILog log, Screen screen)
    {
        (this.preferences, this.log, this.screen) = (preferences, log, screen);
        // Load uses both the preferences and the log, so those fields have to be assigned before
        // this.
        fontsize = Load("fontsize", UsualFont);
        // Without a usual value a missing language gives 0 and nothing is stored, which leaves the
        // choice open.
        language = Load("language", null);
        answerHeight = Load("answerHeight", UsualButton);
    }

    int Load(string key, int? usual)
    {
        if (preferences.Number(key) is { } stored)
        {
            log.Write(LogLevel.Info, $"Loaded {key} from prefs {(key == "fontsize" ? "- " : "")}{stored}");
            return stored;
        }
        log.Write(LogLevel.Info, "No reg key for " + key);
        // A missing setting is written with its usual value right away, so the next start finds it
        // stored.
        return usual is { } value ? Store(key, value) : 0;
    }

    int Store(string key, int value)
    {
        preferences.Set(key, value);
        preferences.Save();
        return value;
    }

    public void SetLanguage(int code) => language = Store("language", code);

    /// <summary>
    /// At the limit the size stays as it is and nothing is saved: 30 becomes 31, and 31 stays 31.
    /// </summary>
    public void fontPlus() => fontsize = fontsize < LargestFont ? Store("fontsize", fontsize + 1) : fontsize;
    public void fontMinus() => fontsize = fontsize > SmallestFont ? Store("fontsize", fontsize - 1) : fontsize;
    public void fontDefault() => fontsize = Store("fontsize", UsualFont);

    public void answerHeightPlus() =>
        answerHeight = answerHeight < HighestButton ? Store("answerHeight", answerHeight + ButtonStep) : answerHeight;
    public void answerHeightMinus() =>
        answerHeight = answerHeight > LowestButton ? Store("answerHeight", answerHeight - ButtonStep) : answerHeight;
    public void answerHeightDefault() => answerHeight = Store("answerHeight", UsualButton);

    /// <summary>"empty" sends the visitor away; a name nobody has keeps the face that was there.</summary>
    public void portrait_change(string name)
    {
        if (name == "empty") screen.Portrait = null;
        else if (PortraitIds.Contains(name)) screen.Portrait = new Portrait(name);
        else set_neutral();
    }

    public void set_enemy() => screen.Portrait = screen.Portrait is { } shown ? shown with { IsEnemy = true } : null;

    /// <summary>
    /// Building the portrait from its id alone drops the enemy mark and the health, which "with"
    /// would carry over. An unknown name in portrait_change ends here too, so it keeps the face but
    /// not the mood.
    /// </summary>
    public void set_neutral() => screen.Portrait = screen.Portrait is { } shown ? new Portrait(shown.Id) : null;

    public void enemy_health(int max, int health)
    {
        // Without the cast, 30 of 100 would be a whole-number division and give 0 instead of 0.3.
        // Health below zero shows as 0, and health above max as 1.
        if (screen.Portrait is { } shown) screen.Portrait = shown with { Health = Math.Clamp((double)health / max, 0, 1) };
    }

    /// <summary>The lobby bar before and after a shift.</summary>
    public void silver_design_0() => screen.Bar = BarLayout.Stacked;

    /// <summary>The lobby bar during a shift, with text and choices on the sides that the player prefers.</summary>
    public void silver_design_1() => screen.Bar = SideOf(preferences.Number("silverReplace") ?? Store("silverReplace", 0));

    /// <summary>
    /// A side never stored counts as 0, the left, so the first switch goes to the right.
    /// </summary>
    public void silver_replace() => screen.Bar = SideOf(Store("silverReplace", preferences.Number("silverReplace") == 1 ? 0 : 1));

    static BarLayout SideOf(int side) => side == 0 ? BarLayout.ChoicesLeft : BarLayout.ChoicesRight;
}
