namespace Lanternfall;

// What follows on the screen from what happens to the player.
public partial class G_UIGameSceneCtrl
{
    void ListenToNews() => G_News.Listen(this, new G_News
    {
        CurrencyChanged = (eScreens, eType) => m_vNormalModeUI.UpdateCurrency(eScreens, eType),
        ExpGained = () => m_vAccountSystemUI.UpdateExpInfo(),
        LevelGained = OnLevelGained,
        BattlePowerChanged = () => m_vAccountSystemUI.UpdateBattlePower(false),
        GearFound = iID => m_vNormalModeUI.OnGearFound(iID),
        MissionCounted = OnMissionCounted,
        GuideQuestCounted = eType => m_vAccountSystemUI.UpdateMissionQuset(eType),
        GuideQuestClaimed = () =>
        {
            m_vAccountSystemUI.ResetQuest();
            m_vNormalModeUI.UpdateContentsLock();
        },
        FightSaved = () =>
        {
            m_vNormalModeUI.UpdateQuestNotice();
            m_vNormalModeUI.UpdatePassNotice();
            m_vNormalModeUI.UpdateEventNotice();
            // Its pause may have ended.
            m_vNormalModeUI.UpdateSpawnNotice();
        },
        BoostTimeChanged = UpdateADBuffUI_Time,
        BoostExpChanged = UpdateADBuffUI_Exp,
        BoostFull = UpdateADBuffUI_LevelupState,
        AdsRemoved = UpdateADBuffUI_RemoveAd,
        Rewarded = vRewards => ShowPublicRewardPopup(null, vRewards, ""),
        RewardFailed = OnShowGlobalResultMessage,
        RewardedForPoints = (strName, vRewards) => ShowPlayPointsPopup(null, m_vList_playpoints.Count + 1, strName, vRewards),
        RewardedForTimeAway = ShowOfflineRewardPopup,
        BestSummoned = (eTab, iID) => m_vSubMenuSystemUI.SendSummonResultChat(eTab, iID),
        CalendarTurned = () =>
        {
            m_vNormalModeUI.OnCalendarTurned();
            if (m_vSideMenuSystemUI != null)
                m_vSideMenuSystemUI.OnCalendarTurned();
        },
        ServerAwaited = OnServerAwaited,
        SaveAwaited = OnShowSaveWaiting,
        LogoutAwaited = OnShowSaveWaiting,
        Leaving = () =>
        {
            CreateMessageBox(true, G_Text.Get("text_key_save_title"), G_Text.Get("text_key_save_desc"), null, null);
            OnShowSaveWaiting(true);
        },
        Told = strKey => OnShowToastMessgae(G_Text.Get(strKey), 1.5f),
    });

    void OnLevelGained(bool bEffect)
    {
        if (bEffect)
            m_vFieldPublicUI.OnPlayLevelUpVFX();
        m_vNormalModeUI.ProcessLevelup();
        m_vSkillSystemUI.ProcessLevelup();
    }

    void OnMissionCounted(G_MissionData vRow, G_MissionProgressData vEntry)
    {
        if (m_vSideMenuSystemUI != null)
            m_vSideMenuSystemUI.UpdateQuestUI(vRow.a_iID);
        if (vRow.a_eCategory == GT_MissionCategory.PassMission && G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            m_vNormalModeUI.UpdatePassUIProcessValue(vRow.a_iID);
        if (vRow.a_eSubCategory == GT_MissionSubCategory.Sub_Event_StageClear)
            m_vNormalModeUI.UpdateEventStageClear();
        if (m_vSideMenuSystemUI != null && vEntry.State == GT_MissionStateType.Complete && vRow.a_eType != GT_MissionType.Kill_Monster)
            m_vSideMenuSystemUI.UpdateQuestNotice();
        m_vNormalModeUI.UpdateQuestNotice();
    }
}
