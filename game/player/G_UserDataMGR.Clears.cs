namespace Lanternfall;

public partial class G_UserDataMGR
{
    // Keys of the device copies, in the order in which the records are wiped.
    static readonly string[] arrayRecordKeys =
    [
        "UserOptionData", "UserLocalData", "UserBaseData", "UserAccountData", "UserCurrencyData", "UserGrowthData", "UserStatData",
        "UserEquipmentData", "UserSkillEquippedData", "UserSkillOwnedData", "UserAbilityData", "UserGameProgressData", "UserMissionData",
        "UserShopData", "UserAD", "UserRankingData", "UserAttendance", "UserBackendFlagData",
    ];

    /// <summary>Every record back to a new player's; when forced, its device copy goes too. Language and region stay.</summary>
    public void ClearAllData(bool bForced)
    {
        if (bForced)
        {
            foreach (string strKey in arrayRecordKeys)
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
        var vStore = Host.Current.Store;
        vStore.Delete(strLanguageKey);
        m_eServerIndex = GT_ServerIndex.None;
        vStore.Delete(strServerIndexKey);
        vStore.Flush();
    }

    public void ClearAllDataForServerChange() => ClearAllData(true);
}
