namespace Brackenloft;

/// <summary>
/// The whole state of a game in progress. Scenes read and write these fields in place.
/// The order of the declarations is the order of the keys in a save file: new fields go to the end.
/// Energy and satiety count minutes, money counts roubles, stays count minutes left.
/// </summary>
public sealed class gameMaster
{
    // The session
    public bool dorvikmode, godmode;
    public string? gameVersion;
    public int newslot, socket;
    /// <summary>How far a stay in hospital or cell has come: the page on which a loaded game opens.</summary>
    public string? shortdescription;
    public int language, scene;
    public bool justLoaded;

    // The player's body
    public int parHealth, parMood, parEnergy, parHunger, parAlco, parAlcoholism, parHygiene;
    public int parStrength, parMaxStrength, parVitality, parMaxVitality, parAgility, parMaxAgility;

    // Skills: the bar trades reach 100, the crafts 300
    public int skillBar, skillAlco, skillWaiter, skillCocktails, skillBarista;
    public int skillGardener, skillBrewer, skillCrafter, skill3D;
    public int skillMarketing, skillProgramming, skillGraphics, skillVideo, skillGameDesign, skillCooking;

    /// <summary>Storage of the Parnas flat: 101 cells, present only while a flat is held.</summary>
    public long[]? parnasInventory;

    // Carried things
    public bool bookBible, hotelContacts, teremokContacts, calendula, matreshka, bookBarista, bookVina, cityMap;
    public bool medkit, kubiki, shanezhka, flyagkaJager, vodka, wine, whisky;
    public int paketProduktov, buterbrod;
    public bool wd40;
    public int energydrink;

    // Money and the bank; totalMoney is cash plus card, fresh after world.checkmoney
    public bool debitCardRub;
    public long invMoney, totalMoney, cardRub, invDollars, invEuro;
    public int costDollars, costEuro;
    public long bankVklad;
    public int bankVkladStavka, bankVkladTime, bankExchange;

    // Weapons
    public bool shoker;
    public int shoker_use, shoker_charge;
    public bool policeJack, policeSpray, policeFlashball;

    // Housing; kvartiraParnas: 0 none, 1 owned, 2 let
    public int parTeremokDays;
    public bool propiska;
    public int kvartiraParnas, arendaParnasDays, kvartiraVaska, holodosVaska;
    public bool balkonOpen;
    public int fitdays;

    // The Parnas flat: furniture order, meters, debts, furnishing levels
    public int pSvalkaDolg, pSvalkaTime, pSvalkaSum;
    public string? pSvalkaOrder;
    public int pApartmentCost, pTimeWithoutRepair, pClearness;
    public int pColdWater, pHotWater, pEnergy, pHeat;
    /// <summary>0 no contract, 1 active, -1 cut off for debts.</summary>
    public int pInternet;
    public int pMail;
    public bool pPayDay;
    public int pBills;
    public int pColdWaterDebt, pHotWaterDebt, pCloakaDebt, pEnergyDebt, pHeatDebt, pInternetDebt, pComDebt, pKapDebt, pPropertyDebt;
    public int pTotalDebt;
    public int pKoridorShellLevel, pRoomBedLevel, pRoomTVLevel, pRoomBookshellLevel, pRoomCompLevel, pRoomLevel;
    public int pKitchenFridgeLevel, pKitchenFoodMax, pKitchenFood, pKitchenOwenLevel, pKitchenLevel;
    public int pBathroomShowerLevel, pBathroomSaunaLevel, pBathroomLaundryLevel;
    public int pLodgeGymLevel, pLodgeGardenLevel, pLodgeBeerLevel, pLodgeCraftingLevel, pLodge3DLevel;

    // Blog: rating, and the minute of the last post on each topic
    public int pikabuRate, postBar, postAlco, postCock, postRest, postCoffee, postGarden, postBeer;

    // Freelance: order code is 10 x kind + level; flTime -1 is a missed deadline
    public int flOrder, fl_1, fl_2, fl_3;
    public double flProgress;
    public int flTime, flReward, flQuality, flNewOrdersTime, flRate;

    // Fines, incidents, fights
    public int fines, penalty_total, arrests, hospitalization, fight_win, fight_loss;
    public long robbery, robbery_total;

    // Quests, the job centre, relations
    public bool qMatreshka, qAlexandriaRecomendation;
    public int CZnumber, CZstep, CZvar, CZsalary;
    public bool CZbarrespect;
    public int rel_anya, rel_zheglov, rel_ksusha, rel_jellow, rel_emil, rel_varvara, rel_misha;

    // The owl case: qOwl_01 is the stage of the raids, qOwl_02 that of the work undercover; at most one of them leaves 0
    public int qOwlDifficulty;
    public bool qOwlStart, qOwlBurger, qOwlSledovatel, qOwlInformator;
    public int qOwl_01, qOwl_02;
    public bool qOwlFinish;
    public bool qVinceLetter01, qVinceLetter02, qVinceLetter03, qVinceLetter04, qVinceLetter05, qAnyaLetter;
    public bool card01, card02, card03, card04, card05, blackcard, BKanketa, safeKey, volos, numberVince, noteVince, photoVince;
    /// <summary>The burger-place job: started, the manager's preference for each of three groups, level, relation, situations handled today.</summary>
    public int[]? owlBK;
    public bool qOwlSafeCode;
    public string? qOwlSafePassword;
    public bool qOwlVinceMoneyRecieved, qOwlRaicheMoneyRecieved;
    public bool qOwlYuriAlive, qOwlYuriSavedByYou, qOwlVinceAlive, qOwlVinceCatched, qOwlDuploBurnt;
    public bool qPersonalDossierStart;

    // Side quests
    public bool qRedStart, qRedFinish, qBroshure, qUltraviolet, qBroshureNew, ikonka;
    public bool qManiacStart, qManiacFinish, qManiacEvidence, qManiacKnowKsusha;
    public int qManiac_01, qManiac_02;

    // Clock and weather. Handlers add minutes; only the calendar step carries them over.
    public int minute, minuteStart, hour, hourStart, day, dayStart, weekday, weekdayStart;
    public string? texweekday;
    public int month, monthStart;
    public string? monthtex;
    public int year, yearStart;
    public bool visYear, nighttime, weekend;
    /// <summary>Minutes since the first midnight of the game; it only grows.</summary>
    public int counter;
    public bool outside;
    public int weather, temperature;

    // The Silver Palace bar job
    public bool sobesed, silverWork, infoblock;
    public int barReadiness, lobbyMoney, lobbyTips, total_tips, worktime, dinners, income, total_income, shifts, total_shifts;
    public int tables, total_tables, guests, total_guests, drinks, total_drinks, foods, total_foods;
    public int work_cycle;
    public bool shift_day, shift_night, day_off, vacation;
    public int salary, total_salary;
    public bool zp_raschet;
    public int progul, shtraf, uval;
    public bool phoneActive;

    /// <summary>Metro station 1 to 13.</summary>
    public int station;

    // The bar's four tables; the save file spreads them over 245 flat keys
    public readonly BarTable[] bar = [new(), new(), new(), new()];
    /// <summary>Table in hand, 1 to 4; 0 none.</summary>
    public int activeTable;

    // The cell, fishing loot, street encounters
    public bool prison, udochka;
    public int kulon, goldchain, muskeet, saber, statue, oldcoin;
    public int gop01, ment01, bomj01, gop_health;

    // How often a choice was taken
    public int ans001, ans002, ans003, ans005, ans021, ans119, ans126_1, ans154;
    /// <summary>How often each drink was made; the drink with code 1 is the first.</summary>
    public readonly int[] ans_spdo = new int[35];

    // The Dolphin hotel: the job, its own clock, and the packed copy of its model
    public int dolphinHistory;
    public bool dolphinwork;
    public int dolphinfired, dolphinTime;
    public int dYear, dMonth, dDay, dWeekday, dHour, dMinute;
    public int[]? hoteldata, hotelrates, restrates;
    public int[]? hotelroom_New, hotelstaff_New, hotelguests_New;

    // Pizzeria and fight club
    public bool pizzaWork;
    public int pizza_lvl, pizza_days, pizza_rating;
    public int[]? pizza;
    public bool mmaKnowAngar;
    public int[]? mma;
}

/// <summary>One table of the lobby bar during a shift. Guests are counted from 0 here, from 1 in the save file.</summary>
public sealed class BarTable
{
    public int drinkstatus, foodstatus, billstatus, mood;
    public int guestnumber, guesttype, guestlook, bill, tip;
    public readonly int[] drinkorder = new int[8], foodorder = new int[8];
    public readonly int[] spdo = new int[8], spfo = new int[8];
    public int t_drink, tend_drink, t_food, tend_food;
    public readonly int[] time = new int[8], endtime = new int[8];
}
