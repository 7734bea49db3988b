namespace Brackenloft.Hotels;

/// <summary>The hotel as a whole: the owner, the cash, prices, wages and the manager's own pay.</summary>
public sealed class Hotel
{
    // The owner
    public int vovanMood = 100, vovanPercent = 33, vovanMoneyThisMonth, vovanMoneyPrevMonth, vovanDebt;
    // Days under this manager; the door number of the room he keeps for himself; minutes to the next star inspection
    public int age, yourRoom, comissionCooldown;
    // Unused by the rules, but part of every save
    public int square = 750, freeSquare = 750, builtSquare;
    // Ratings reach 1,000; stars 5
    public int rating = 700, stars, yourRate = 500;
    public int money = 20_000_000;
    public int energyConsumption;
    // Only the room floors 2 to 4 have their space counted
    public int floor_0_square = 150, floor_1_square = 150, floor_2_square = 150, floor_3_square = 150, floor_4_square = 150;
    public int floor_0_freeSquare = 150, floor_1_freeSquare = 150, floor_2_freeSquare = 150, floor_3_freeSquare = 150;
    public int floor_4_freeSquare = 150;
    // Taxes and tariffs; energyCity, coldWaterCity and hotWaterCity price the meters
    public int taxes = 20, VAT = 20, energyCity = 645, energyOwn, energyTotal, coldWaterCity = 76, hotWaterCity = 186;
    public int hotWaterOwn, gasCity = 6_367;
    public int elevator, elevatorHealth;
    // A night at the plain price, and what the room costs to build
    public int standartRent = 5_000, buildcostStandart = 900_000, superiorRent = 8_000, buildcostSuperior = 1_600_000;
    public int deluxeRent = 20_000, buildcostDeluxe = 4_000_000, luxeRent = 35_000, buildcostLuxe = 10_000_000;
    public int premiumRent = 110_000, buildcostPremium = 30_000_000;
    // Basement
    public int buildcostHK = 250_000, buildcostHKhousehold = 120_000, buildcostHKlaundry = 450_000;
    public int buildcostHKchemic = 1_100_000;
    public int buildcostBoiler = 250_000, buildcostBoilerElectric = 480_000, buildcostBoilerDiesel = 960_000;
    public int buildcostBoilerGas = 1_500_000;
    public int buildcostEnergy = 250_000, buildcostEnergySwitch = 350_000, buildcostEnergyControl = 1_550_000;
    public int buildcostEnergyGas = 3_400_000;
    public int buildcostStaffArea = 250_000, buildcostStaffLockers = 300_000, buildcostStaffCantine = 420_000;
    public int buildcostStaffRoom = 900_000;
    public int buildcostSpa = 250_000, buildcostSpaMassageroom = 480_000, buildcostSpaSauna = 750_000;
    public int buildcostSpaGym = 2_400_000, buildcostSpaPool = 5_000_000;
    // Ground floor
    public int buildcostReception2 = 350_000, buildcostReception3 = 450_000, buildcostFomOffice = 500_000;
    public int buildcostBookOffice = 800_000;
    public int buildcostKitchen1 = 500_000, buildcostKitchen2 = 6_300_000, buildcostKitchen3 = 30_000_000;
    public int buildcostRest1 = 1_000_000, buildcostRest2 = 5_000_000, buildcostRest3 = 12_000_000, buildcostCave = 8_000_000;
    public int buildcostRoomService = 500_000;
    public int buildcostLounge = 1_500_000, buildcostCafe = 2_000_000, buildcostBar = 5_500_000;
    public int buildcostCocktailbar = 7_500_000, buildcostMusic = 1_000_000;
    public int buildcostENequipment1 = 200_000, buildcostENequipment2 = 1_500_000, buildcostENequipment3 = 17_000_000;
    public int buildcostSECequipment1 = 1_500_000, buildcostSECequipment2 = 4_000_000, buildcostSECequipment3 = 13_500_000;
    public int buildcostElevator = 950_000, buildcostConference;
    // Monthly pay of a newcomer, in the order of the posts
    public int wageAdmin = 28_000, wageFom = 50_000, wageBooker = 30_000, wageWaiter = 15_000, wageBartender = 35_000;
    public int wageManager = 45_000, wageCook = 40_000, wageChef = 80_000, wageSom = 45_000, wageMaid = 23_000;
    public int wageCleaner = 35_000, wageEngineer = 40_000, wageDriver = 55_000, wageConc = 40_000, wageBellboy = 20_000;
    public int wageSec = 30_000, wageDoc = 75_000, wageHr = 48_000;
    // Head count and averages of all staff, as of the last audit; totalGuests is always fresh
    public int totalStaff, totalLvl, totalMtv, totalGuests;
    // The personnel specialist
    public int hrSpec, hrLvl, hrMtv, trainCooldown;
    // The manager's pay: arming flag of pay day, what waits to be taken, the profit bonus, this month's advance
    public int yourZPaudit, yourZP, yourZPpercent, avans = 20_000;

    /// <summary>Only a good personnel specialist can tell how people feel.</summary>
    public bool SeesMoods => hrLvl >= 3;

    internal void Walk(SlotWalk walk)
    {
        walk.Int(ref vovanMood).Int(ref vovanPercent).Int(ref vovanMoneyThisMonth).Int(ref vovanMoneyPrevMonth);
        walk.Int(ref vovanDebt);
        walk.Int(ref age).Int(ref yourRoom).Int(ref comissionCooldown);
        walk.Int(ref square).Int(ref freeSquare).Int(ref builtSquare);
        walk.Int(ref rating).Int(ref stars).Int(ref yourRate);
        walk.Int(ref money);
        walk.Int(ref energyConsumption);
        walk.Int(ref floor_0_square).Int(ref floor_1_square).Int(ref floor_2_square).Int(ref floor_3_square);
        walk.Int(ref floor_4_square).Int(ref floor_0_freeSquare).Int(ref floor_1_freeSquare).Int(ref floor_2_freeSquare);
        walk.Int(ref floor_3_freeSquare).Int(ref floor_4_freeSquare);
        walk.Int(ref taxes).Int(ref VAT).Int(ref energyCity).Int(ref energyOwn).Int(ref energyTotal).Int(ref coldWaterCity);
        walk.Int(ref hotWaterCity).Int(ref hotWaterOwn).Int(ref gasCity);
        walk.Int(ref elevator).Int(ref elevatorHealth);
        walk.Int(ref standartRent).Int(ref buildcostStandart).Int(ref superiorRent).Int(ref buildcostSuperior);
        walk.Int(ref deluxeRent).Int(ref buildcostDeluxe).Int(ref luxeRent).Int(ref buildcostLuxe).Int(ref premiumRent);
        walk.Int(ref buildcostPremium);
        walk.Int(ref buildcostHK).Int(ref buildcostHKhousehold).Int(ref buildcostHKlaundry).Int(ref buildcostHKchemic);
        walk.Int(ref buildcostBoiler).Int(ref buildcostBoilerElectric).Int(ref buildcostBoilerDiesel);
        walk.Int(ref buildcostBoilerGas);
        walk.Int(ref buildcostEnergy).Int(ref buildcostEnergySwitch).Int(ref buildcostEnergyControl).Int(ref buildcostEnergyGas);
        walk.Int(ref buildcostStaffArea).Int(ref buildcostStaffLockers).Int(ref buildcostStaffCantine);
        walk.Int(ref buildcostStaffRoom);
        walk.Int(ref buildcostSpa).Int(ref buildcostSpaMassageroom).Int(ref buildcostSpaSauna).Int(ref buildcostSpaGym);
        walk.Int(ref buildcostSpaPool);
        walk.Int(ref buildcostReception2).Int(ref buildcostReception3).Int(ref buildcostFomOffice).Int(ref buildcostBookOffice);
        walk.Int(ref buildcostKitchen1).Int(ref buildcostKitchen2).Int(ref buildcostKitchen3);
        walk.Int(ref buildcostRest1).Int(ref buildcostRest2).Int(ref buildcostRest3).Int(ref buildcostCave);
        walk.Int(ref buildcostRoomService);
        walk.Int(ref buildcostLounge).Int(ref buildcostCafe).Int(ref buildcostBar).Int(ref buildcostCocktailbar);
        walk.Int(ref buildcostMusic);
        walk.Int(ref buildcostENequipment1).Int(ref buildcostENequipment2).Int(ref buildcostENequipment3);
        walk.Int(ref buildcostSECequipment1).Int(ref buildcostSECequipment2).Int(ref buildcostSECequipment3);
        walk.Int(ref buildcostElevator).Int(ref buildcostConference);
        walk.Int(ref wageAdmin).Int(ref wageFom).Int(ref wageBooker).Int(ref wageWaiter).Int(ref wageBartender);
        walk.Int(ref wageManager).Int(ref wageCook).Int(ref wageChef).Int(ref wageSom).Int(ref wageMaid).Int(ref wageCleaner);
        walk.Int(ref wageEngineer).Int(ref wageDriver).Int(ref wageConc).Int(ref wageBellboy).Int(ref wageSec).Int(ref wageDoc);
        walk.Int(ref wageHr);
        walk.Int(ref totalStaff).Int(ref totalLvl).Int(ref totalMtv).Int(ref totalGuests);
        walk.Int(ref hrSpec).Int(ref hrLvl).Int(ref hrMtv).Int(ref trainCooldown);
        walk.Int(ref yourZPaudit).Int(ref yourZP).Int(ref yourZPpercent).Int(ref avans);
    }
}
