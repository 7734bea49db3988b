using Brackenloft.Hotels;

namespace Brackenloft.Scenes;

// What is set once and then runs by itself: prices, budgets, advertising, contracts.
public sealed partial class Dolphin
{
    /// <param name="first">The text for the highest level; those for the others follow.</param>
    void OfferPrices(Field price, int first) => OfferLevels(5, 1, "prices_", 79, level =>
    {
        price(hotel) = level;
        return first + 5 - level;
    });

    /// <summary>Next month's budget.</summary>
    /// <param name="department">Its place among the texts of a level.</param>
    void OfferBudget(Field budget, int department) => OfferLevels(5, 0, "budget_", 118, level =>
    {
        budget(hotel) = level;
        return (level == 0 ? 376 : 202 + 5 * (level - 1)) + department;
    });

    /// <summary>Levels from the highest to the lowest. The page stays open, so that one can think better of it.</summary>
    /// <param name="set">Sets the level and tells its text.</param>
    void OfferLevels(int highest, int lowest, string button, int caption, Func<int, int> set)
    {
        for (var i = highest; i >= lowest; i--)
        {
            var level = i;
            Offer($"{button}{level}", caption++, () =>
            {
                var entry = set(level);
                report.information_1(Block.Whole, menulevel);
                Remark(texts[entry]);
            });
        }
    }

    void OfferAdvertising()
    {
        for (var i = 3; i >= 0; i--)
        {
            var level = i;
            Offer("special_ads", 187 - level, () =>
            {
                hotel.misc.budgetAdsNextmonth = level;
                report.information_0(240);
                Remark(texts[level == 0 ? 244 : 240 + level]);
            });
        }
    }

    // ---- Contracts

    /// <param name="caption">That of the first level.</param>
    void OfferContract(Contract contract, string button, int caption, string endButton, int endCaption)
    {
        for (var i = 1; i <= 3; i++)
        {
            var level = i;
            Offer($"{button}_{level}", caption++, () => Sign(contract, level));
        }
        if (contract.Level(hotel) > 0) Offer(endButton, endCaption, () => End(contract));
    }

    void Sign(Contract contract, int level)
    {
        Spend(Contract.MinutesToSign);
        var entry = contract.Sign(hotel, level);
        ShowContract(contract, entry);
        Checks();
    }

    void End(Contract contract)
    {
        Spend(contract.MinutesToEnd);
        contract.Level(hotel) = 0;
        ShowContract(contract, contract.Ended);
        // The few minutes with the cleaning firm wear nobody out
        if (contract != Contract.Cleaning) Checks();
    }

    /// <summary>The department's page, with what has changed as its headline.</summary>
    void ShowContract(Contract contract, int? headline)
    {
        Turn(contract.Page);
        if (headline is { } entry) ShowUnder(entry);
    }

    void OfferSecurity()
    {
        for (var i = 1; i <= 3; i++)
        {
            var level = i;
            Offer($"management_sec_control_{level}", 131 + level, () => Watch(level));
        }
        OfferContract(Contract.Guards, "management_sec_out", 135, "management_sec_out_stop", 138);
    }

    /// <summary>How closely staff and goods are watched.</summary>
    void Watch(int level)
    {
        Spend(SomeTime);
        hotel.security.control = level;
        ShowUnder(231 + level);
        Checks();
    }
}
