namespace Lanternfall;

/// <summary>A mission in a list: how far it is, and its reward.</summary>
public abstract class G_UIMissionRowCtrl : G_UIBase
{
    protected int m_iMissionID;
    protected List<G_RewardData>? m_vRewardList = [];

    /// <summary>What the last claim has brought.</summary>
    protected List<G_UIRewardInfoClass>? m_vRewardInfoList = [];

    protected Label m_vLabel_mission_title;
    protected Label m_vLabel_process_value;
    protected ProgressBar m_vObject_process_gauge;
    protected Sprite m_vSprite_reward_icon;
    protected Label m_vLabel_reward_count;
    protected G_UIButtonDisableCtrl m_vButton_reward;
    protected Label m_vLabel_reward_button;

    /// <summary>Shown while a reward waits.</summary>
    protected SceneObject m_vObject_notice;

    /// <summary>Takes the place of the buttons once the reward is claimed.</summary>
    protected SceneObject m_vObject_end;
    protected SceneObject m_vObject_buttons;

    public int a_iMissionID => m_iMissionID;

    static G_UserMissionData Missions => Player.a_vUserMissionData;
    protected G_MissionData? a_vData => Row<G_MissionData>(m_iMissionID);
    public GT_MissionStateType a_eState => a_vData is null ? GT_MissionStateType.Process : a_vProgress?.State ?? GT_MissionStateType.Process;

    G_MissionProgressData? a_vProgress => Missions.m_dicMissionProgressData.GetValueOrDefault(m_iMissionID);

    /// <summary>Adds a row for each mission of the kind that is in use, can be done and has none yet.</summary>
    public static void AddRows<T>(OrderedDictionary<int, T> dicRows, GT_MissionSubCategory eKind, string strTemplate, SceneObject vParent) where T : G_UIMissionRowCtrl
    {
        List<G_MissionData>? vMissions = null;
        G_MissionData.GetMissionListBySubCategory(eKind, ref vMissions);
        foreach (var vMission in vMissions ?? [])
        {
            if (dicRows.ContainsKey(vMission.a_iID) || G_UserMissionData.IsExcluded(vMission.a_iID) || vMission.a_eType == GT_MissionType.WatchAd && !G_RewardedAd.a_bPossible
                || CreateUI<T>(strTemplate, vParent) is not { } vRow)
                continue;
            vRow.ResetCtrl(vMission);
            dicRows.Add(vMission.a_iID, vRow);
            vRow.UpdateUserData();
        }
    }

    public void ResetCtrl(G_MissionData vMission)
    {
        m_iMissionID = vMission.a_iID;
        G_RewardData.GetRewardListByRewardID(vMission.a_iNormalRewardID, ref m_vRewardList);
        if (m_vRewardList is not [var vFirst, ..])
            return;
        m_vSprite_reward_icon.Picture = G_Calculator.GetRewardSpriteName(vFirst.a_iID);
        m_vLabel_reward_count.Text = G_Calculator.GetCommaNumberText(vFirst.a_iCount);
    }

    public void GetRewardList(out List<G_RewardData>? vRewardList) => vRewardList = m_vRewardList;

    public void UpdateUserData()
    {
        if (a_vData is not { } vMission)
            return;
        m_vLabel_mission_title.Text = G_Calculator.GetMissionConditionText(vMission);
        int iValue = a_vProgress?.m_iValue ?? 0;
        m_vLabel_process_value.Text = $"{iValue} / {vMission.a_iTargetValue}";
        m_vObject_process_gauge.Value = (float)iValue / vMission.a_iTargetValue;
        m_vObject_notice.SetActive(a_eState == GT_MissionStateType.Complete);
        m_vObject_end.SetActive(a_eState == GT_MissionStateType.End);
        m_vObject_buttons.SetActive(a_eState != GT_MissionStateType.End);
        ShowButtons(a_eState);
    }

    protected virtual void ShowButtons(GT_MissionStateType eState)
    {
        m_vLabel_reward_button.Text = G_Text.Get(eState == GT_MissionStateType.End ? "text_key_reward_complete" : "text_key_receive_reward");
        m_vButton_reward.SetDisable(eState == GT_MissionStateType.Complete ? null : "text_key_no_reward_available");
    }

    /// <summary>Pays each completion once.</summary>
    /// <returns>Null when there was nothing to pay.</returns>
    public GT_GlobalResultCode? Claim(out IReadOnlyList<G_UIRewardInfoClass> vRewards)
    {
        vRewards = [];
        if (a_eState != GT_MissionStateType.Complete || Missions.ClearMission(m_iMissionID) is not (> 0 and var iTimes) || m_vRewardList is null or { Count: 0 })
            return null;
        var eCode = Player.OnGiveReward(ref m_vRewardList, ref m_vRewardInfoList, iTimes);
        if (eCode == GT_GlobalResultCode.SUCCESS)
            vRewards = m_vRewardInfoList!;
        return eCode;
    }

    /// <summary>Claims and shows what came of it; false when nothing was received.</summary>
    protected bool ClaimAndShow()
    {
        var eCode = Claim(out _);
        // After a power cut the player may be back only when the quests have begun anew, and couldn't claim this again.
        Host.Current.Store.Flush();
        if (eCode == GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(UpdateUserData, m_vRewardInfoList, "");
        else if (eCode is { } eFault)
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eFault);
        return eCode == GT_GlobalResultCode.SUCCESS;
    }
}
