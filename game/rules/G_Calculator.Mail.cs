using System.Text.Json.Nodes;
using static Lanternfall.G_Constant;
using static Lanternfall.G_ServerText;

namespace Lanternfall;

// What letters and coupons bring: one small object from the server for each reward.
public static partial class G_Calculator
{
    const int m_iDone = 0, m_iRunesFull = 1, m_iNoRow = 2, m_iIncomplete = 3, m_iNoMail = 4;

    /// <summary>0 applied, 1 rune bag full, 2 a table row is missing, 3 incomplete data.</summary>
    public static int ApplyReceiveMail(ref JsonNode? vJsonData, ref List<G_UIRewardInfoClass>? vRetData) => Apply(vJsonData, ref vRetData, bMail: true);

    /// <inheritdoc cref="ApplyReceiveMail"/>
    public static int ApplyCoupon(ref JsonNode? vJsonData, ref List<G_UIRewardInfoClass>? vRetData) => Apply(vJsonData, ref vRetData, bMail: false);

    static int Apply(JsonNode? vData, ref List<G_UIRewardInfoClass>? vRetData, bool bMail)
    {
        if (!TryInt(vData.Text(m_strColumn_CHART_TYPE), out int iChart) || !TryInt(vData.Text(m_strColumn_TYPE), out int iType)
            || !TryInt(vData.Text(m_strColumn_VALUE), out int iValue) || !TryInt(vData.Text(m_strColumn_Amount), out int iAmount))
            return m_iIncomplete;
        vRetData ??= [];
        int iCode = (GT_MailChartType)iChart switch
        {
            GT_MailChartType.Currency => Currency((GT_CurrencyType)iType) is null ? m_iNoRow : Give(GT_RewardType.Currency, GT_EquipmentType.None, iType, iAmount, ref vRetData),
            GT_MailChartType.Item => ApplyItem((GT_EquipmentType)iType, iValue, iAmount, ref vRetData),
            GT_MailChartType.Skill => Give(GT_RewardType.Skill, GT_EquipmentType.None, iType, iAmount, ref vRetData),
            GT_MailChartType.CS => ApplyProduct(iValue, ref vRetData, bMail),
            _ => m_iDone,
        };
        if (iCode == m_iDone)
            G_ServerLogger.InsertBalances("Contents", bMail ? "Mail Receive" : "Coupon Receive");
        return iCode;
    }

    static int Give(GT_RewardType eType, GT_EquipmentType eKind, int iValue, int iAmount, ref List<G_UIRewardInfoClass>? vRetData) =>
        (int)Player.GiveStacked(eType, eKind, iValue, iAmount, vRetData);

    static int ApplyItem(GT_EquipmentType eKind, int iID, int iAmount, ref List<G_UIRewardInfoClass>? vRetData)
    {
        var vOwned = Player.a_vUserEquipmentData;
        if (eKind == GT_EquipmentType.Wing && !vOwned.m_dicWings.ContainsKey(iID) && Wing(iID) is null)
            return m_iNoRow;
        // A placeholder of a costume that was only looked at doesn't count as owned.
        bool bCostume = eKind == GT_EquipmentType.Costume && (!vOwned.m_dicCostumes.TryGetValue(iID, out var vCostume) || vCostume.m_iCount == 0);
        if (bCostume)
            vOwned.m_dicCostumes.Remove(iID);
        int iCode = Give(GT_RewardType.Item, eKind, iID, iAmount, ref vRetData);
        if (bCostume && iCode == m_iDone)
            vOwned.m_dicCostumes[iID].m_iCount = iAmount;
        return iCode;
    }

    /// <summary>A shop product as a present.</summary>
    static int ApplyProduct(int iProductID, ref List<G_UIRewardInfoClass>? vRetData, bool bMail)
    {
        if (Row<G_ProductData>(GT_DataTable.Product, iProductID) is not { } vProduct)
            return m_iNoRow;
        int iCode = m_iDone;
        if (vProduct.a_eType == GT_ProductType.Pass)
        {
            if (BuyCount(iProductID) == 0)
                CountPurchase(vProduct);
        }
        else if (FindRewards(vProduct.a_iRewardID) is { Count: > 0 } vRewards)
        {
            iCode = ApplyRewards(vProduct, vRewards, ref vRetData, bMail);
        }
        if (vProduct.a_iMileageCount >= 1)
            Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, vProduct.a_iMileageCount, GT_UIContentsType.All, null, true);
        return iCode;
    }

    static int ApplyRewards(G_ProductData vProduct, List<G_RewardData>? vRewards, ref List<G_UIRewardInfoClass>? vRetData, bool bMail)
    {
        var eCode = Player.OnGiveReward_ResultStack(ref vRewards, ref vRetData);
        var vScene = G_GameMGR.a_vGameSceneCtrl;
        if (eCode != GT_GlobalResultCode.SUCCESS)
        {
            vScene?.OnShowGlobalResultMessage(eCode);
            return (int)eCode;
        }
        CountPurchase(vProduct);
        if (!bMail)
        {
            vScene?.ShowPublicRewardPopup(null, vRetData, "");
        }
        else if (vProduct.a_iID == m_iAdRemovePackageProductID)
        {
            Player.a_vUserLocalData.m_bRemoveAdState = true;
            Player.SaveUserLocalData();
            vScene?.UpdateADBuffUI_RemoveAd();
        }
        return m_iDone;
    }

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
    public static int CheckMailAttachment(ref string strMailKey)
    {
        G_UserMailData? vMail = null;
        Player.a_vUserMailBoxData.GetMailData(strMailKey, ref vMail);
        return vMail is null ? m_iNoMail : Fits(vMail, Player.a_vUserEquipmentData.FreeRunes) ? m_iDone : m_iRunesFull;
    }

    /// <summary>The ids of the mails that receiving all at once must leave, joined by ",".</summary>
    public static string GetExceptMails()
    {
        int iFree = Player.a_vUserEquipmentData.FreeRunes;
        var vLeft = new List<string>();
        foreach (var vMail in Player.a_vUserMailBoxData.m_vMailList)
            if (Fits(vMail, iFree))
                iFree -= CountRunes(vMail);
            else
                vLeft.Add(vMail.m_strInDate);
        return string.Join(',', vLeft);
    }

    static bool Fits(G_UserMailData vMail, int iFree) => CountRunes(vMail) is var iRunes && (iRunes == 0 || iRunes <= iFree);

    /// <summary>Runes in the mail itself and in the products that it brings.</summary>
    static int CountRunes(G_UserMailData vMail) => Numbers.ToInt(vMail.m_vAttachmentDataList.Aggregate(BigInteger.Zero, (iSum, v) => iSum + v.m_eChartType switch
    {
        GT_MailChartType.Item when v.m_iSubType == (int)GT_EquipmentType.Extra => v.m_iAmount,
        GT_MailChartType.CS when Row<G_ProductData>(GT_DataTable.Product, v.m_iValue) is { } vProduct =>
            (FindRewards(vProduct.a_iRewardID) ?? []).Where(vRow => vRow is { a_eType: GT_RewardType.Item, a_eDetailType: GT_EquipmentType.Extra })
                .Aggregate(BigInteger.Zero, (i, vRow) => i + vRow.a_iCount),
        _ => 0,
    }));
}
