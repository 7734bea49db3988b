namespace Brackenloft.Hotels;

/// <summary>What the owner gets of the hotel's income.</summary>
public static class Owner
{
    public static long Due(Hotel hotel) => (long)hotel.vovanDebt + hotel.vovanMoneyThisMonth;

    /// <summary>Old debts first, and no more than there is in the till.</summary>
    public static void Pay(Hotel hotel)
    {
        Settle(ref hotel.vovanDebt);
        Settle(ref hotel.vovanMoneyThisMonth);

        void Settle(ref int debt)
        {
            var paid = Math.Clamp(hotel.money, 0, Math.Max(0, debt));
            hotel.money -= paid;
            debt -= paid;
        }
    }
}
