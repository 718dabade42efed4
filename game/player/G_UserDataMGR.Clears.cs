/*
 * Resets the player's records in memory and, when forced, removes their device copies as well. One
 * table pairs the save key of a record with the action that empties it, and ClearAllData walks it
 * once for the keys and once for the actions. Logging out and changing server both build on that
 * method. A new record with a device copy needs its row in the table, or it would outlive the
 * reset.
 */
namespace Lanternfall;

public partial class G_UserDataMGR
{
    /// <summary>What the device keeps of the player, in the order in which it is wiped.</summary>
    static readonly (string Key, Action Clear)[] m_arrayRecords =
    [
        (G_Constant.m_strSAVE_KEY_UserOptionData, static () => m_vUserOptionData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserLocalData, static () => m_vUserLocalData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserBaseData, static () => m_vUserBaseData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserAccountData, static () => m_vUserAccountData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserCurrencyData, static () => m_vUserCurrencyData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserGrowthData, static () => m_vUserGrowthData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserStatData, static () => m_vUserStatData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserEquipmentData, static () => m_vUserEquipmentData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserSkillEquippedData, static () => m_vUserSkillEquippedData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserSkillOwnedData, static () => m_vUserSkillOwnedData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserAbilityData, static () => m_vUserAbilityData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserContentsStageData, static () => m_vUserContentsStageData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserMissionData, static () => m_vUserMissionData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserShopData, static () => m_vUserShopData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserADData, static () => m_vUserADData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserRankingData, static () => m_vUserRankingData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserAttendanceData, static () => m_vUserAttendanceData?.Clear()),
        (G_Constant.m_strSAVE_KEY_UserBackendFlagData, static () => m_vUserBackendFlagData?.Clear()),
    ];

    /// <summary>Every record back to a new player's; when forced, its device copy goes too. Language and region stay.</summary>
    public void ClearAllData(bool bForced)
    {
        if (bForced)
        {
            foreach (var (strKey, _) in m_arrayRecords)
                Forget(strKey);
            // Forget has dropped the unsaved marks before this point. Flushing calls WriteUnsaved,
            // so a mark still standing would put the deleted copy back.
            Host.Current.Store.Flush();
        }
        // An action looks up its slot only when it runs, and a record that was never loaded is
        // passed over.
        foreach (var (_, vClear) in m_arrayRecords)
            vClear();
        m_vUserMailBoxData?.Clear();
        // Left up, this flag would let the next SavePending save the emptied mission and account
        // records.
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
        // With the key gone, LoadUserLanguageData starts from the device's language again. Both
        // this key and the server index go even when bForced is false.
        vStore.Delete(G_Constant.m_strSAVE_KEY_Language);
        m_eServerIndex = GT_ServerIndex.None;
        vStore.Delete(G_Constant.m_strSAVE_KEY_ServerIndex);
        vStore.Flush();
    }

    /// <summary>
    /// Forced, so that the next loads find no device copies and begin with new records; language
    /// and server index are kept.
    /// </summary>
    public void ClearAllDataForServerChange() => ClearAllData(true);
}
