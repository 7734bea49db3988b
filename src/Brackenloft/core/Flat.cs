namespace Brackenloft;

/// <summary>The player's own flat in Parnas: its meters and bills, its price, and how it changes hands.</summary>
public static class Flat
{
    /// <summary>What the meters have run up since the last bill, with a month of property tax.</summary>
    readonly record struct Charges(int ColdWater, int HotWater, int Sewage, int Electricity, int Heating, int PropertyTax)
    {
        public int Sum => ColdWater + HotWater + Sewage + Electricity + Heating + PropertyTax;
    }

    static Charges Pending(gameMaster gm) => new(
        ColdWater: gm.pColdWater * 32 / 1000,
        HotWater: gm.pHotWater * 105 / 1000,
        Sewage: (gm.pColdWater + gm.pHotWater) * 32 / 1000,
        Electricity: (int)(gm.pEnergy * 545L / 100_000),
        Heating: gm.pHeat / 22,
        PropertyTax: gm.pApartmentCost / 12_000);

    /// <summary>An action's minutes in an owned flat, wherever the player is.</summary>
    public static void Live(gameMaster gm, int minutes)
    {
        if (gm.pKitchenFridgeLevel is 1 or 2 or 3) gm.pEnergy += minutes * gm.pKitchenFridgeLevel;
        if (gm.pLodgeGardenLevel is 1 or 2 or 3) gm.pEnergy += minutes * gm.pLodgeGardenLevel;
        if (gm.pLodgeBeerLevel >= 2) gm.pEnergy += minutes;
        if (gm.month is < 3 or > 9) gm.pHeat += minutes;

        if (gm.day >= 27) gm.pPayDay = true;
        if (gm.day is >= 1 and <= 3 && gm.pPayDay) IssueBill(gm);

        gm.pKitchenFoodMax = gm.pKitchenFridgeLevel * 6000 + gm.pKitchenLevel * 5000 + 2000;
        if (gm.pKitchenFood > gm.pKitchenFoodMax) gm.pKitchenFood -= 6;
        else if (gm.pKitchenFood > 10_000) gm.pKitchenFood -= 1;

        gm.pTimeWithoutRepair += minutes;
    }

    static void IssueBill(gameMaster gm)
    {
        gm.pBills += 1;
        gm.pMail += 1;
        AddToDebts(gm, Pending(gm));
        if (gm.pInternet == 1) gm.pInternetDebt += 675;
        if (gm.pInternetDebt >= 1300) gm.pInternet = -1;
        gm.pComDebt += 534;
        gm.pKapDebt += 315;
        // An unpaid balance is counted again with every later bill: the surcharge for being late.
        gm.pTotalDebt += Debts(gm);
        gm.pColdWater = gm.pHotWater = gm.pEnergy = gm.pHeat = 0;
        gm.pPayDay = false;
    }

    static void AddToDebts(gameMaster gm, Charges charges)
    {
        gm.pColdWaterDebt += charges.ColdWater;
        gm.pHotWaterDebt += charges.HotWater;
        gm.pCloakaDebt += charges.Sewage;
        gm.pEnergyDebt += charges.Electricity;
        gm.pHeatDebt += charges.Heating;
        gm.pPropertyDebt += charges.PropertyTax;
    }

    /// <summary>Whoever has paid the total owes nothing, and an internet that was cut off works again.</summary>
    public static void SettleBills(gameMaster gm)
    {
        gm.pBills = gm.pTotalDebt = 0;
        gm.pColdWaterDebt = gm.pHotWaterDebt = gm.pCloakaDebt = gm.pEnergyDebt = gm.pHeatDebt = 0;
        gm.pComDebt = gm.pKapDebt = gm.pPropertyDebt = 0;
        if (gm.pInternet == 0) return;
        gm.pInternet = 1;
        gm.pInternetDebt = 0;
    }

    static int Debts(gameMaster gm) =>
        gm.pColdWaterDebt + gm.pHotWaterDebt + gm.pCloakaDebt + gm.pEnergyDebt + gm.pHeatDebt
        + gm.pInternetDebt + gm.pComDebt + gm.pKapDebt + gm.pPropertyDebt;

    /// <summary>The sum that the agency names for the flat, at least 1.</summary>
    public static int parnasCost(gameMaster gm) => Math.Max(Proceeds(gm), 1);

    static int Proceeds(gameMaster gm) => gm.pApartmentCost / 100 * 80 - Pending(gm).Sum - gm.pTotalDebt;

    public static long[] EmptyStorage() => new long[SaveSchema.Lengths[nameof(gameMaster.parnasInventory)]];

    public static void parnasBuy(gameMaster gm)
    {
        gm.kvartiraParnas = FlatState.Owned;
        gm.parnasInventory = EmptyStorage();
        gm.invMoney -= gm.pApartmentCost;
        Clear(gm);
    }

    /// <summary>Pays what was offered. Debts above the price are taken from the cash.</summary>
    public static void parnasSell(gameMaster gm)
    {
        gm.invMoney += Proceeds(gm);
        gm.kvartiraParnas = FlatState.NotOwned;
        gm.parnasInventory = null;
        Clear(gm);
    }

    /// <summary>Everything that can be bought for the flat, with the best grade there is.</summary>
    public static readonly (ValueOf<int> Level, int Best)[] Furnishings = [
        (gm => ref gm.pKoridorShellLevel, 3), (gm => ref gm.pRoomBedLevel, 3), (gm => ref gm.pRoomTVLevel, 3), (gm => ref gm.pRoomBookshellLevel, 1),
        (gm => ref gm.pRoomCompLevel, 3), (gm => ref gm.pRoomLevel, 3), (gm => ref gm.pKitchenFridgeLevel, 3), (gm => ref gm.pKitchenOwenLevel, 3),
        (gm => ref gm.pKitchenLevel, 3), (gm => ref gm.pBathroomShowerLevel, 3), (gm => ref gm.pBathroomSaunaLevel, 1), (gm => ref gm.pBathroomLaundryLevel, 3),
        (gm => ref gm.pLodgeGymLevel, 3),
    ];

    public static void KeepInRange(gameMaster gm)
    {
        foreach (var (level, best) in Furnishings) level(gm) = Math.Clamp(level(gm), 0, best);
    }

    /// <summary>Bare walls, no bills, and nothing on order.</summary>
    static void Clear(gameMaster gm)
    {
        gm.pSvalkaOrder = "";
        gm.pSvalkaSum = gm.pSvalkaDolg = gm.pSvalkaTime = gm.pTimeWithoutRepair = gm.pClearness = 0;
        gm.pColdWater = gm.pHotWater = gm.pEnergy = gm.pHeat = 0;
        gm.pInternet = gm.pMail = gm.pBills = 0;
        gm.pPayDay = false;
        gm.pColdWaterDebt = gm.pHotWaterDebt = gm.pCloakaDebt = gm.pEnergyDebt = gm.pHeatDebt = 0;
        gm.pInternetDebt = gm.pComDebt = gm.pKapDebt = gm.pPropertyDebt = gm.pTotalDebt = 0;
        foreach (var (level, _) in Furnishings) level(gm) = 0;
        gm.pKitchenFoodMax = gm.pKitchenFood = 0;
        gm.pLodgeGardenLevel = gm.pLodgeBeerLevel = gm.pLodgeCraftingLevel = gm.pLodge3DLevel = 0;
    }
}
