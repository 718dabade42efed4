/*
 * Hands out what a letter or coupon brings and works out beforehand which letters the rune bag has
 * room for. ApplyGift splits an answer into single objects, Apply reads one and picks the way by
 * its chart type, and a shop product goes on through ApplyProduct, ApplyRewards and GiveAll. Runes
 * take the way through GiveWhatFits, whether they come alone or inside a product. The caller's
 * reward list is passed down to GiveStacked, while result codes travel back up.
 * CheckMailAttachment and GetExceptMails give nothing; they share Fits and CountRunes, so both
 * judge a letter by the same count.
 */
using System.Text.Json.Nodes;
using static Lanternfall.G_Constant;
using static Lanternfall.G_ServerText;
using static Lanternfall.GT_GlobalResultCode;

namespace Lanternfall;

// What letters and coupons bring: one small object from the server for each reward.
public static partial class G_Calculator
{
    /// <returns>A <see cref="GT_GlobalResultCode"/>: 0 applied, 1 rune bag full, 2 a table row is missing, 3 incomplete data.</returns>
    public static int ApplyReceiveMail(in JsonNode? vJsonData, ref List<G_UIRewardInfoClass>? vRetData) => (int)Apply(vJsonData, ref vRetData, bMail: true);

    /// <inheritdoc cref="ApplyReceiveMail"/>
    public static int ApplyCoupon(in JsonNode? vJsonData, ref List<G_UIRewardInfoClass>? vRetData) => (int)Apply(vJsonData, ref vRetData, bMail: false);

    /// <summary>All that a letter, all letters or a coupon brings.</summary>
    public static void ApplyGift(JsonNode? vAnswer, ref List<G_UIRewardInfoClass>? vRetData)
    {
        // An array is walked through this same method, so a part may itself be an array or hold
        // "items". The result codes are dropped here: a part that is refused doesn't stop the ones
        // after it.
        if (vAnswer is JsonArray vParts)
            foreach (var vPart in vParts)
                ApplyGift(vPart, ref vRetData);
        else if (G_DuvoBackendMGR.GetData(vAnswer, "items") is JsonArray vItems)
            foreach (var vItem in vItems)
                ApplyCoupon(vItem, ref vRetData);
        else
            ApplyReceiveMail(vAnswer, ref vRetData);
    }

    static GT_GlobalResultCode Apply(JsonNode? vData, ref List<G_UIRewardInfoClass>? vRetData, bool bMail)
    {
        // All four fields must parse before anything is given, even one that the chart type
        // doesn't use, such as the amount of a product.
        if (!TryInt(vData.Text(m_strColumn_CHART_TYPE), out int iChart) || !TryInt(vData.Text(m_strColumn_TYPE), out int iType)
            || !TryInt(vData.Text(m_strColumn_VALUE), out int iValue) || !TryInt(vData.Text(m_strColumn_Amount), out int iAmount))
            return ERROR_PARAM_DATA_IS_NULL;
        // Made only once the data is complete: after ERROR_PARAM_DATA_IS_NULL a list that was null
        // is still null.
        vRetData ??= [];
        // Currencies and skills take their id from iType, items and products from iValue. A chart
        // type without an arm of its own gives nothing and still counts as applied.
        var eCode = (GT_MailChartType)iChart switch
        {
            GT_MailChartType.Currency when Currency((GT_CurrencyType)iType) is null => ERROR_BASE_IS_NULL,
            GT_MailChartType.Currency => Player.GiveStacked(GT_RewardType.Currency, GT_EquipmentType.None, iType, iAmount, vRetData),
            GT_MailChartType.Item when (GT_EquipmentType)iType == GT_EquipmentType.Extra => GiveWhatFits(GT_RewardType.Item, GT_EquipmentType.Extra, iValue, iAmount, vRetData),
            GT_MailChartType.Item => ApplyItem((GT_EquipmentType)iType, iValue, iAmount, vRetData),
            GT_MailChartType.Skill => Player.GiveStacked(GT_RewardType.Skill, GT_EquipmentType.None, iType, iAmount, vRetData),
            GT_MailChartType.CS => ApplyProduct(iValue, vRetData, bMail),
            _ => SUCCESS,
        };
        // Runes that fitted only in part end with code 1, so they write no balances to the log.
        if (eCode == SUCCESS)
            G_ServerLogger.InsertBalances("Contents", bMail ? "Mail Receive" : "Coupon Receive");
        return eCode;
    }

    static GT_GlobalResultCode ApplyItem(GT_EquipmentType eKind, int iID, int iAmount, List<G_UIRewardInfoClass> vRetData)
    {
        var vOwned = Player.a_vUserEquipmentData;
        // The table is asked only about a wing that isn't owned yet; an owned one is stacked
        // without looking for its row.
        if (eKind == GT_EquipmentType.Wing && !vOwned.m_dicWings.ContainsKey(iID) && Row<G_WingData>(iID) is null)
            return ERROR_BASE_IS_NULL;
        // A placeholder of a costume that was only looked at doesn't count as owned.
        bool bCostume = eKind == GT_EquipmentType.Costume && (!vOwned.m_dicCostumes.TryGetValue(iID, out var vCostume) || vCostume.m_iCount == 0);
        // Has to go before GiveStacked, which would otherwise find an entry for a costume that
        // isn't owned.
        if (bCostume)
            vOwned.m_dicCostumes.Remove(iID);
        var eCode = Player.GiveStacked(GT_RewardType.Item, eKind, iID, iAmount, vRetData);
        // The count is set to the amount, not raised by it, and the lookup relies on GiveStacked
        // having made the entry.
        if (bCostume && eCode == SUCCESS)
            vOwned.m_dicCostumes[iID].m_iCount = iAmount;
        return eCode;
    }

    /// <summary>A shop product as a present.</summary>
    static GT_GlobalResultCode ApplyProduct(int iProductID, List<G_UIRewardInfoClass> vRetData, bool bMail)
    {
        if (Row<G_ProductData>(iProductID) is not { } vProduct)
            return ERROR_BASE_IS_NULL;
        // Stays SUCCESS for a product without reward rows, which is then not counted as a purchase
        // either.
        var eCode = SUCCESS;
        if (vProduct.a_eType == GT_ProductType.Pass)
        {
            // A pass that is already owned is neither counted again nor are its missions touched.
            if (!Player.a_vUserShopData.IsBought(iProductID))
            {
                CountPurchase(vProduct);
                BeginPassOf(vProduct);
            }
        }
        else if (FindRewards(vProduct.a_iRewardID) is { Count: > 0 } vRewards)
        {
            eCode = ApplyRewards(vProduct, vRewards, vRetData, bMail);
        }
        // Stands outside both branches, so a pass that is already owned still brings its mileage.
        if (vProduct.a_iMileageCount >= 1)
            Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, vProduct.a_iMileageCount, GT_UIContentsType.All, null, true);
        return eCode;
    }

    /// <summary>At its first look a pass whose mission hasn't begun counts as a new one, which nobody has bought.</summary>
    static void BeginPassOf(G_ProductData vProduct)
    {
        foreach (var vPass in Rows<G_PassData>().Where(v => v.a_iProductID == vProduct.a_iID))
        {
            G_MissionProgressData? vProgress = null;
            if (Player.a_vUserMissionData.GetProcessMissionData(vPass.a_iMissionID, ref vProgress))
                vProgress!.UpdateProgress();
        }
        // One save after the loop covers all passes of the product.
        Player.SaveAndFlagMissions();
    }

    static GT_GlobalResultCode ApplyRewards(G_ProductData vProduct, List<G_RewardData> vRewards, List<G_UIRewardInfoClass> vRetData, bool bMail)
    {
        var eCode = GiveAll(vRewards, vRetData);
        if (eCode != SUCCESS)
        {
            News.RewardFailed(eCode);
            return eCode;
        }
        CountPurchase(vProduct);
        // A coupon's rewards are announced here; those of a letter only go back to the caller in
        // the list.
        if (!bMail)
            News.Rewarded(vRetData);
        else if (vProduct.a_iID == m_iAdRemovePackageProductID)
            RemoveAds(vRetData);
        return SUCCESS;
    }

    /// <summary>
    /// Gives the rewards in table order and stops at the first real failure; what came before it
    /// stays given.
    /// </summary>
    static GT_GlobalResultCode GiveAll(List<G_RewardData> vRewards, List<G_UIRewardInfoClass> vRetData)
    {
        foreach (var (eType, eKind, iID, iAmount) in vRewards.Select(v => (v.a_eType, v.a_eDetailType, v.a_iValue, v.a_iCount)))
        {
            var eCode = GiveWhatFits(eType, eKind, iID, iAmount, vRetData);
            // A full rune bag doesn't hold back the other rewards. GiveWhatFits has already told
            // the player, so the product ends with SUCCESS, whereas runes attached directly to a
            // letter return code 1.
            if (eCode is not (SUCCESS or ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN))
                return eCode;
        }
        return SUCCESS;
    }

    /// <summary>The server has given it away and won't do so again: of its runes come as many as fit, and the player hears of it.</summary>
    static GT_GlobalResultCode GiveWhatFits(GT_RewardType eType, GT_EquipmentType eKind, int iID, BigInteger iAmount, List<G_UIRewardInfoClass> vRetData)
    {
        // Takes the plain way when the whole amount fits, an exact fit included. With 4 places
        // free, 4 runes pass here, while of 10 runes the lines below give 4, report the full bag
        // and return its code.
        if (eType != GT_RewardType.Item || eKind != GT_EquipmentType.Extra || iAmount <= Player.a_vUserEquipmentData.FreeRunes)
            return Player.GiveStacked(eType, eKind, iID, iAmount, vRetData);
        // With no place free GiveStacked isn't called at all. Any other failure is returned
        // without a message from here.
        if (Player.a_vUserEquipmentData.FreeRunes is var iFree and > 0 && Player.GiveStacked(eType, eKind, iID, iFree, vRetData) is var eCode && eCode != SUCCESS)
            return eCode;
        News.RewardFailed(ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN);
        return ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN;
    }

    /// <summary>
    /// Adds one purchase for each present, however many rewards it holds. Callers reach it only for
    /// a pass not yet owned or after GiveAll has succeeded.
    /// </summary>
    static void CountPurchase(G_ProductData vProduct)
    {
        Player.a_vUserShopData.AddUserPurchaseData(vProduct.a_iID, 1);
        Player.SaveAndFlagShop();
        Server.a_bSaveFlag = true;
        G_ServerLogger.Insert("Mirt-buy-product", () =>
        [
            "ID", vProduct.a_iID.ToString(), "NAME", G_Text.Get(vProduct.a_strNameKey), "PRICE", vProduct.a_iCostAmount.ToString(),
            "CASH_PRODUCT", Flag(vProduct.a_eCostCurrencyType == GT_CurrencyType.Cash), "STORE", "GOOGLE",
        ]);
    }

    /// <summary>0 can be received, 1 the rune bag has no room for it, 4 no such mail.</summary>
    public static int CheckMailAttachment(in string strMailKey)
    {
        G_UserMailData? vMail = null;
        Player.a_vUserMailBoxData.GetMailData(strMailKey, ref vMail);
        // Fits compares the whole letter with the free places, so one that would fit only in part
        // is refused here, although applying it would give a part.
        return (int)(vMail is null ? ERROR_MAIL_DATA_IS_NULL : Fits(vMail, Player.a_vUserEquipmentData.FreeRunes) ? SUCCESS : ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN);
    }

    /// <summary>The ids of the mails that receiving all at once must leave, joined by ",".</summary>
    public static string GetExceptMails()
    {
        int iFree = Player.a_vUserEquipmentData.FreeRunes;
        var vLeft = new List<string>();
        // Goes through the letters in list order and takes the places of each one that fits. With
        // 10 free and letters of 6, 5 and 4 runes, the first leaves 4, the second is left out and
        // the third still fits.
        foreach (var vMail in Player.a_vUserMailBoxData.m_vMailList)
            if (Fits(vMail, iFree))
                iFree -= CountRunes(vMail);
            else
                vLeft.Add(vMail.m_strInDate);
        return string.Join(',', vLeft);
    }

    /// <summary>
    /// A letter without runes fits even if iFree were below 0, where the comparison alone would
    /// refuse it.
    /// </summary>
    static bool Fits(G_UserMailData vMail, int iFree) => CountRunes(vMail) is var iRunes && (iRunes == 0 || iRunes <= iFree);

    /// <summary>Runes in the mail itself and in the products that it brings.</summary>
    static int CountRunes(G_UserMailData vMail) => Numbers.ToInt(vMail.m_vAttachmentDataList.Aggregate(BigInteger.Zero, (iSum, v) => iSum + v.m_eChartType switch
    {
        GT_MailChartType.Item when v.m_iSubType == (int)GT_EquipmentType.Extra => v.m_iAmount,
        GT_MailChartType.CS when Row<G_ProductData>(v.m_iValue) is { } vProduct =>
            (FindRewards(vProduct.a_iRewardID) ?? []).Where(vRow => vRow is { a_eType: GT_RewardType.Item, a_eDetailType: GT_EquipmentType.Extra })
                .Aggregate(BigInteger.Zero, (i, vRow) => i + vRow.a_iCount),
        _ => 0,
    }));
}
