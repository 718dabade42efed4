/*
 * Sells products straight through G_ProductSale, without screens, and compares what is left in the
 * purse and in the purchase record. The constructor replaces the product and reward rows with a
 * small set and puts 2000 rubies in the purse. Each case picks a sale set up as one of four
 * screens and runs one payment. The settings decide which payments are taken, whether the sale
 * period counts and when mileage is given.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game.Screens;

public class ProductSaleTests : PlayerTest
{
    const int iRuby = (int)GT_CurrencyType.Ruby, iAd = (int)GT_CurrencyType.Advertisement, iCash = (int)GT_CurrencyType.Cash;

    /// <summary>1 sells gold for ruby, 2 runes, 3 has no goods, 4 costs an ad, 5 money, 6 is out of its time, 7 is dear.</summary>
    public ProductSaleTests()
    {
        // Product 6 has no mileage of its own, which is why its sale below leaves mileage at 0
        // even where mileage is always given.
        Rows(GT_DataTable.Product, $$"""
            [{"ID":1,"REWARD_ID":1,"COST_CURRENCY_TYPE":{{iRuby}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":300,"MILEAGE_COUNT":7},
             {"ID":2,"REWARD_ID":2,"COST_CURRENCY_TYPE":{{iRuby}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":300,"MILEAGE_COUNT":7},
             {"ID":3,"REWARD_ID":9,"COST_CURRENCY_TYPE":{{iRuby}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":300,"MILEAGE_COUNT":7},
             {"ID":4,"REWARD_ID":1,"COST_CURRENCY_TYPE":{{iAd}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":1},
             {"ID":5,"REWARD_ID":1,"COST_CURRENCY_TYPE":{{iCash}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":5,"PURCHASE_ID":"lamp"},
             {"ID":6,"REWARD_ID":1,"COST_CURRENCY_TYPE":{{iRuby}},"COST_AMOUNT":300,"START_TIME":"2020-01-01","END_TIME":"2020-02-01"},
             {"ID":7,"REWARD_ID":1,"COST_CURRENCY_TYPE":{{iRuby}},"START_TIME":"0","END_TIME":"0","COST_AMOUNT":2149634}]
            """);
        // One piece of reward 1 is 10 gold. No row carries REWARD_ID 9, so product 3 can be paid
        // for but has nothing to hand over.
        Rows(GT_DataTable.Reward, """
            [{"ID":1,"REWARD_ID":1,"TYPE":2,"VALUE":101,"COUNT":10},{"ID":2,"REWARD_ID":2,"TYPE":1,"DETAIL_TYPE":200,"VALUE":2001,"COUNT":1}]
            """);
        // Enough for six pieces at 300, which cost 1800, but not for seven at 2100.
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 2000);
    }

    /// <summary>
    /// The sales are static and serve all cases, while xUnit makes a new test object for each. A
    /// sale that kept something from one payment would carry it into the next case.
    /// </summary>
    static readonly Dictionary<string, G_ProductSale> m_dicSales = new()
    {
        ["shop"] = new() { a_eMileage = G_ProductSale.GT_MileageTime.Always, a_bReportsAds = true },
        ["package"] = new() { a_ePayments = G_ProductSale.GT_Payment.Store | G_ProductSale.GT_Payment.Balance, a_bChecksPeriod = true },
        ["pass"] = new() { a_ePayments = G_ProductSale.GT_Payment.Store, a_bSellsPass = true },
        ["exchange"] = new() { a_ePayments = G_ProductSale.GT_Payment.Balance, a_eMileage = G_ProductSale.GT_MileageTime.Always },
    };

    static BigInteger Balance(GT_CurrencyType eType) => Player.a_vUserCurrencyData.GetCurrency(eType);

    /// <summary>
    /// Five pieces at 300 cost 1500 and leave 500 rubies and 50 gold, but mileage is 7 and not 35,
    /// as it counts by the purchase. The dear product costs 2149634 times 999, which is 2147484366
    /// and just above the largest int, 2147483647. Kept in an int, that price would turn negative
    /// and pass as payable.
    /// </summary>
    [Theory]
    [InlineData("shop", 1, 5, "ruby 500, gold 50, mileage 7, bought 5")]
    [InlineData("package", 1, 5, "ruby 500, gold 50, mileage 7, bought 5")]
    [InlineData("shop", 1, 7, "ruby 2000, gold 0, mileage 0, bought 0")]
    // What is paid stays paid, and a limit isn't used up.
    [InlineData("shop", 2, 1, "ruby 1700, gold 0, mileage 7, bought 0")]
    [InlineData("package", 2, 1, "ruby 1700, gold 0, mileage 0, bought 0")]
    [InlineData("shop", 3, 1, "ruby 1700, gold 0, mileage 7, bought 0")]
    [InlineData("package", 3, 1, "ruby 1700, gold 0, mileage 0, bought 0")]
    [InlineData("package", 6, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    [InlineData("shop", 6, 1, "ruby 1700, gold 10, mileage 0, bought 1")]
    // Neither ads nor the store answer here.
    [InlineData("shop", 4, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    [InlineData("shop", 5, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    [InlineData("pass", 1, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    [InlineData("exchange", 4, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    [InlineData("shop", 99, 1, "ruby 2000, gold 0, mileage 0, bought 0")]
    // More than 32 bits must not turn into a gift.
    [InlineData("shop", 7, 999, "ruby 2000, gold 0, mileage 0, bought 0")]
    public void Each_screen_sells_in_its_way(string strScreen, int iProduct, int iCount, string strLeft)
    {
        m_dicSales[strScreen].ProcessProductPayment(iProduct, iCount);
        // A product that was never bought has no record, which counts as 0 here.
        int iBought = Player.a_vUserShopData.m_dicPurchaseData.GetValueOrDefault(iProduct)?.m_iBuyCount ?? 0;
        // All four amounts go into one string, so a failing case shows at once what was taken,
        // what was given and what was counted.
        Assert.Equal(strLeft, $"ruby {Balance(GT_CurrencyType.Ruby)}, gold {Balance(GT_CurrencyType.Gold)}, mileage {Balance(GT_CurrencyType.Mileage)}, bought {iBought}");
    }

    [Fact]
    public void Without_ads_an_ad_is_no_price()
    {
        Player.a_vUserLocalData.m_bRemoveAdState = true;
        m_dicSales["shop"].ProcessProductPayment(4, 3);
        m_dicSales["package"].ProcessProductPayment(4, 3);
        // Three pieces of 10 gold make 30, so one of the two sales has handed over and not both.
        // The package screen names Store and Balance as its payments.
        Assert.Equal(30, Balance(GT_CurrencyType.Gold));
    }
}
