namespace Lanternfall;

public partial class G_UserDataMGR
{
    // Keys of the device copies, in the order in which the records are wiped.
    static readonly string[] m_arrayRecordKeys =
    [
        G_Constant.m_strSAVE_KEY_UserOptionData, G_Constant.m_strSAVE_KEY_UserLocalData, G_Constant.m_strSAVE_KEY_UserBaseData,
        G_Constant.m_strSAVE_KEY_UserAccountData, G_Constant.m_strSAVE_KEY_UserCurrencyData, G_Constant.m_strSAVE_KEY_UserGrowthData,
        G_Constant.m_strSAVE_KEY_UserStatData, G_Constant.m_strSAVE_KEY_UserEquipmentData, G_Constant.m_strSAVE_KEY_UserSkillEquippedData,
        G_Constant.m_strSAVE_KEY_UserSkillOwnedData, G_Constant.m_strSAVE_KEY_UserAbilityData, G_Constant.m_strSAVE_KEY_UserContentsStageData,
        G_Constant.m_strSAVE_KEY_UserMissionData, G_Constant.m_strSAVE_KEY_UserShopData, G_Constant.m_strSAVE_KEY_UserADData,
        G_Constant.m_strSAVE_KEY_UserRankingData, G_Constant.m_strSAVE_KEY_UserAttendanceData, G_Constant.m_strSAVE_KEY_UserBackendFlagData,
    ];

    /// <summary>Every record back to a new player's; when forced, its device copy goes too. Language and region stay.</summary>
    public void ClearAllData(bool bForced)
    {
        if (bForced)
        {
            foreach (string strKey in m_arrayRecordKeys)
                Forget(strKey);
            Host.Current.Store.Flush();
        }
        m_vUserOptionData?.Clear();
        m_vUserLocalData?.Clear();
        m_vUserBaseData?.Clear();
        m_vUserAccountData?.Clear();
        m_vUserCurrencyData?.Clear();
        m_vUserGrowthData?.Clear();
        m_vUserStatData?.Clear();
        m_vUserEquipmentData?.Clear();
        m_vUserSkillEquippedData?.Clear();
        m_vUserSkillOwnedData?.Clear();
        m_vUserAbilityData?.Clear();
        m_vUserContentsStageData?.Clear();
        m_vUserMissionData?.Clear();
        m_vUserShopData?.Clear();
        m_vUserADData?.Clear();
        m_vUserRankingData?.Clear();
        m_vUserAttendanceData?.Clear();
        m_vUserBackendFlagData?.Clear();
        m_vUserMailBoxData?.Clear();
        m_bFlag_UserSaveByKillMonster = false;
        m_fSaveTimer = 0;
    }

    /// <summary>As <see cref="ClearAllData"/>, and language and region are asked for again.</summary>
    public void ClearAllDataLogout(bool bForced)
    {
        ClearAllData(bForced);
        // The fight goes on under the farewell.
        m_vUserStatData?.CheckAndCreateFirstData();
        var vStore = Host.Current.Store;
        vStore.Delete(G_Constant.m_strSAVE_KEY_Language);
        m_eServerIndex = GT_ServerIndex.None;
        vStore.Delete(G_Constant.m_strSAVE_KEY_ServerIndex);
        vStore.Flush();
    }

    public void ClearAllDataForServerChange() => ClearAllData(true);
}
