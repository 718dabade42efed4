namespace Lanternfall;

/// <summary>
/// The cards of a summon turn over one after the other; the better one is, the longer the next waits. All of it is
/// owned already: who touches the screen, or leaves, loses nothing.
/// </summary>
public class G_UIPopupSpawnReward : G_PopupBase
{
    /// <summary>Seconds that the next card waits, by the tier of this one; the last while summons go on by themselves.</summary>
    static readonly float[] m_arrayPause = [0.03f, 0.03f, 0.3f, 0.6f, 1.2f, 1.5f];
    const float m_fAutoPause = 0.02f;
    const int m_iCardsPerLine = 10;

    bool m_bFinish;
    GT_UISpawnCountType m_eCountType;
    GT_SpawnTabType m_eTabType;
    bool m_bLargeCapacity;
    Action? m_vOnSpawn;
    readonly List<G_UISpawnRewardItemCtrl> m_vItemList = [];

    protected Panel m_vPanel;
    protected Grid m_vUIGrid;
    protected G_UIButtonDisableCtrl m_vButton_spawn;
    protected Label m_vLabel_spawn_count, m_vLabel_spawn_cost;
    protected SceneObject m_vObject_button_auto;
    protected G_UIToggleButtonCtrl m_vButton_auto;

    static bool a_bAuto => Player.a_vUserLocalData.m_bAutoSummonState;

    /// <summary>The cards are the summon screen's.</summary>
    static G_Mirt_UIPopupSummon? a_vSummon => Hud?.a_vMirtPopupSummon is { } vPopup && vPopup != null ? vPopup : null;

    /// <param name="vResults">Rows of the Probability table, in the order of the draws.</param>
    public void ResetPopup(GT_SpawnTabType eTab, GT_UISpawnCountType eCountType, Action? vOnClose, Action? vOnSpawn, List<int>? vResults) =>
        ResetPopup(eTab, eCountType, vOnClose, vOnSpawn, vResults?.Select(iID => (iID, 1)).ToList(), false);

    /// <param name="dicResults">How often each was drawn.</param>
    public void ResetPopup(GT_SpawnTabType eTab, GT_UISpawnCountType eCountType, Action? vOnClose, Action? vOnSpawn, OrderedDictionary<int, int>? dicResults) =>
        ResetPopup(eTab, eCountType, vOnClose, vOnSpawn, dicResults?.Select(v => (v.Key, v.Value)).ToList(), true);

    void ResetPopup(GT_SpawnTabType eTab, GT_UISpawnCountType eCountType, Action? vOnClose, Action? vOnSpawn, List<(int ID, int Count)>? vResults, bool bLargeCapacity)
    {
        m_bFinish = false;
        (m_bLargeCapacity, m_eCountType, m_eTabType) = (bLargeCapacity, eCountType, eTab);
        m_vOnClose ??= vOnClose;
        m_vOnSpawn = vOnSpawn;
        m_vButton_auto.UpdateState(a_bAuto);
        m_vObject_button_auto.SetActive(eCountType != GT_UISpawnCountType.None);
        m_vButton_spawn.Object.SetActive(eCountType != GT_UISpawnCountType.None);
        m_vButton_spawn.SetDisable(true);
        SetSpawnButtons();
        SetGrideView();
        SetSpawnRewardItems(vResults);
        m_vUIGrid.LayOutNow();
    }

    void SetSpawnButtons()
    {
        int iTimes = m_bLargeCapacity ? 10 : 1;
        var (iCount, iCost) = G_SummonKind.Of(m_eTabType).Of(m_eCountType);
        ResetUILabelText(m_vLabel_spawn_count, "text_key_summon_count_oneline", Math.Min(iCount, G_Constant.m_iMaxSpawnItemCount) * iTimes);
        m_vLabel_spawn_cost.Text = $"x{G_Calculator.GetCommaNumberText(iCost * iTimes)}";
    }

    bool a_bBig => G_SummonKind.IsEquipment(m_eTabType);

    void SetGrideView()
    {
        m_vUIGrid.Object.LocalPosition = new Vector3(0, a_bBig ? 82 : 42, 0);
        (m_vUIGrid.CellWidth, m_vUIGrid.CellHeight) = a_bBig ? (120, 145) : (130, 150);
        m_vUIGrid.PerLine = m_iCardsPerLine;
    }

    void SetSpawnRewardItems(List<(int ID, int Count)>? vResults)
    {
        if (vResults is null || a_vSummon is not { } vSummon)
            return;
        float fPause = 0;
        int iTurned = 0;
        foreach (var (iID, iCount) in vResults)
        {
            if (Row<G_ProbabilityData>(iID) is not { } vRow)
                continue;
            var vObject = vSummon.GetSpawnItem(a_bBig ? GT_UISpawnItemType.Big : GT_UISpawnItemType.Small, m_vUIGrid.Object);
            if (vObject == null)
                continue;
            vObject.SetActive(true);
            vObject.LocalScale = Vector3.One;
            var vCard = vObject.GetComponent<G_UISpawnRewardItemCtrl>();
            if (vCard == null)
                continue;
            m_vItemList.Add(vCard);
            vCard.ResetCtrl(vRow, fPause, (iTier, _) => fPause += a_bAuto ? m_fAutoPause : m_arrayPause[iTier], () =>
            {
                if (++iTurned == vResults.Count)
                    Finish();
            }, m_bLargeCapacity ? iCount : 0);
        }
    }

    void Finish()
    {
        m_bFinish = true;
        StartRoutine(CheckAutoSummon());
    }

    IEnumerator CheckAutoSummon()
    {
        yield return Wait.Seconds(0.7f);
        // The next cards would take the button away from under the finger that wants to stop them.
        yield return Wait.Until(() => !Host.Current.Input.Pressed);
        if (a_bAuto)
            TouchedSpawn();
        else
            m_vButton_spawn.SetDisable(false);
    }

    public void TouchedSpawn()
    {
        if (!m_bFinish)
        {
            OnSkip();
            return;
        }
        if (a_vSummon == null)
            return;
        ReturnCards();
        m_vOnSpawn?.Invoke();
    }

    public void TouchedAuto()
    {
        var vLocal = Player.a_vUserLocalData;
        vLocal.m_bAutoSummonState = !vLocal.m_bAutoSummonState;
        Player.SaveUserLocalData();
        m_vButton_auto.UpdateState(a_bAuto);
        if (m_bFinish && a_bAuto)
            TouchedSpawn();
    }

    public void OnSkip()
    {
        if (m_bFinish)
            return;
        foreach (var vCard in m_vItemList)
            vCard.Skip();
        Finish();
    }

    /// <summary>Before the end it only skips, but who wants to leave pays for no further summon.</summary>
    public override void OnBtnClose()
    {
        if (!m_bFinish)
        {
            if (a_bAuto)
                TouchedAuto();
            OnSkip();
            return;
        }
        ReturnCards();
        base.OnBtnClose();
    }

    void ReturnCards()
    {
        if (a_vSummon is { } vSummon)
            foreach (var vCard in m_vItemList)
                vSummon.ReturnSpawnItem(vCard.Object);
        m_vItemList.Clear();
    }
}
