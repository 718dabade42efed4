/*
 * Lists the level rewards of a summon tab and gives out one for each accepted touch. ResetPopup
 * builds the rows, and UpdateUserData fills the level, the bar, the button and the marks on the
 * rows. TouchedReceive changes the user's spawn data first, saves it, and only then gives the
 * reward; on success UpdateUserData goes to the reward popup as its callback.
 */
namespace Lanternfall;

/// <summary>
/// A reward for each summon level that was left behind, taken one after the other. At the highest level its reward comes
/// again for every further level's worth of summons.
/// </summary>
public class G_UIPopupSpawnRewardInfo : G_PopupBase
{
    GT_SpawnTabType m_eTabType;
    int m_iMaxLevel;
    readonly G_UploadRequest m_vUpload = new();
    readonly List<G_UISpawnRewardInfoItemCtrl> m_vItemList = [];
    List<G_UIRewardInfoClass>? m_vRewardList = [];

    protected ScrollView m_vScrollView;
    protected Table m_vUIGrid;
    protected Label m_vLevelLabel, m_vLabel_exp;
    protected ProgressBar m_vProgressBar;
    protected G_UIButtonDisableCtrl m_vButton_receive;

    public void ResetPopup(GT_SpawnTabType eTab, Action? vOnClose)
    {
        m_vUpload.Reset();
        m_vOnClose ??= vOnClose;
        m_eTabType = eTab;
        m_iMaxLevel = G_Calculator.GetSpawnMaxLevel(eTab);
        List<int>? vIDs = null;
        G_SummonData.GetSpawnTabGroupList(eTab, ref vIDs);
        if (vIDs is null)
            return;
        DeleteAllChildInTable(m_vUIGrid);
        m_vItemList.Clear();
        foreach (int iID in vIDs)
            if (CreateUI<G_UISpawnRewardInfoItemCtrl>(G_Constant.m_strMirtSummonRewardInfoItemCtrl, m_vUIGrid.Object) is { } vRow)
            {
                vRow.ResetCtrl(iID);
                m_vItemList.Add(vRow);
            }
        // Each row has been through ResetCtrl by now, which sets the mark that a_bClaimed reads;
        // the scroll needs it to find the first row not yet claimed.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vUIGrid, vOnFinish: () =>
            ScrollPastDone(m_vScrollView, m_vItemList, v => v.a_bClaimed)));
        UpdateUserData();
    }

    /// <summary>
    /// Callers use the result without a null check, so the tab must have spawn data that
    /// GetUserSpawnData can fill in.
    /// </summary>
    G_UserSpawnData FindUser()
    {
        G_UserSpawnData? vUser = null;
        Player.a_vUserShopData.GetUserSpawnData(m_eTabType, ref vUser);
        return vUser!;
    }

    G_SummonData? FindRow(int iLevel)
    {
        G_SummonData? vRow = null;
        G_Calculator.GetSpawnDataByLevel(m_eTabType, iLevel, ref vRow);
        return vRow;
    }

    void UpdateUserData()
    {
        var vUser = FindUser();
        if (FindRow(vUser.m_iLevel) is not { } vRow)
            return;
        m_vLevelLabel.Text = $"Lv. {vUser.m_iLevel}";
        m_vLabel_exp.Text = $"{vUser.m_iExp}/{vRow.a_iExp}";
        m_vProgressBar.Value = (float)vUser.m_iExp / vRow.a_iExp;
        // This row is of the summon level, that in TouchedReceive of the reward level. Both checks
        // still agree, because IsRewardReady looks at the experience only once both levels have
        // reached the maximum.
        m_vButton_receive.SetDisable(G_SummonKind.IsRewardReady(vUser, m_iMaxLevel, vRow.a_iExp) ? null : "text_key_bar_not_full");
        foreach (var vItem in m_vItemList)
            vItem.UpdateData();
    }

    public void TouchedReceive()
    {
        var vUser = FindUser();
        // Checked again at the touch. With a maximum of 10, reward level 3 at summon level 5 is
        // ready, while reward level 5 at summon level 5 is not.
        if (vUser.m_iRewardLevel < 1 || FindRow(vUser.m_iRewardLevel) is not { } vRow || !G_SummonKind.IsRewardReady(vUser, m_iMaxLevel, vRow.a_iExp))
            return;
        // Below the maximum only the reward level moves. At the maximum it stays and experience
        // pays instead: 130 with 100 needed leaves 30, and the next touch is refused.
        if (vUser.m_iRewardLevel < m_iMaxLevel)
            vUser.m_iRewardLevel++;
        else
            vUser.m_iExp -= vRow.a_iExp;
        // A reward that fails counts as taken.
        Player.SaveAndFlagShop();
        // The row was found before the step up, so this is the reward of the level just left
        // behind.
        Give(vRow.a_iLvUpRewardID);
        m_vUpload.Ask();
    }

    void Give(int iRewardID)
    {
        if (G_Calculator.FindRewards(iRewardID) is not { } vRows)
            return;
        var eCode = Player.OnGiveReward(ref vRows, ref m_vRewardList, 1);
        if (eCode == GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(UpdateUserData, m_vRewardList, "");
        else
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eCode);
    }
}
