/*
 * Shows one place for a talent in one of three states and lets the player lock the talent in it.
 * ResetCtrl compares the account level with the level that opens the place, then shows it as
 * locked, as empty, or hands the line to UpdateAbilityData. That method looks up the talent, its
 * class and its stat, fills the labels and opens the view last. A touch on the lock changes the
 * line, saves it and then tells the owner through the callback.
 */
namespace Lanternfall;

/// <summary>A place for a talent: the talent itself, room for one, or the account level that opens it.</summary>
public class G_UIAbilityItemCtrl : G_UIBase
{
    public enum GT_UIAbilityItemState { None, Empty, Locked }

    G_AbilityData? m_vBaseData;
    G_ConfirmedAbilityData? m_vUserData;
    GT_UIAbilityItemState m_eState;
    Action? m_vLockedCallback;

    protected Sprite m_vSprite_rarity;
    protected Label m_vLabel_rarity;
    protected Label m_vLabel_stat_title;
    protected Label m_vLabel_value;
    protected Label m_vLabel_value_scope;
    protected G_UIToggleButtonCtrl m_vButton_lock;
    protected SceneObject m_vSprite_Highestvalue;
    protected Label m_vLabel_opencondition_level;
    protected SceneObject m_vOpenview;
    protected SceneObject m_vEmptyView;
    protected SceneObject m_vLockView;
    protected TweenPlayer? m_vFlash;

    /// <param name="iSlot">From 0.</param>
    public void ResetCtrl(int iSlot, G_ConfirmedAbilityData? vLine, Action? vOnLocked)
    {
        // The first callback stays, so a later call can't put another in its place.
        m_vLockedCallback ??= vOnLocked;
        m_vButton_lock.ResetCtrl(TouchedLock);
        // The opening levels must follow one another in the enum: slot 0 reads the named variable
        // itself, slot 2 the one two places after it.
        int iOpenLevel = (int)Variable(GT_GlobalVariable.ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL + iSlot);
        // The level is tested before the line, so a place that isn't open yet shows its level even
        // if a line is passed for it.
        if (Player.a_vUserAccountData.m_iLevel < iOpenLevel)
        {
            m_vLabel_opencondition_level.Text = $"Lv. {iOpenLevel}";
            SetSlotState(GT_UIAbilityItemState.Locked);
            return;
        }
        if (vLine is null)
            SetSlotState(GT_UIAbilityItemState.Empty);
        else
            UpdateAbilityData(vLine);
    }

    public GT_UIAbilityItemState GetState() => m_eState;

    /// <summary>
    /// Exactly one of the three views is active after this call, as each is compared with the same
    /// state.
    /// </summary>
    public void SetSlotState(GT_UIAbilityItemState eState)
    {
        m_eState = eState;
        m_vOpenview.SetActive(eState == GT_UIAbilityItemState.None);
        m_vEmptyView.SetActive(eState == GT_UIAbilityItemState.Empty);
        m_vLockView.SetActive(eState == GT_UIAbilityItemState.Locked);
    }

    public void UpdateSlotState(GT_UIAbilityItemState eState) => SetSlotState(eState);

    public void UpdateAbilityData(G_ConfirmedAbilityData? vLine)
    {
        if (vLine is null)
            return;
        // The line itself is kept, not a copy, so TouchedLock changes the very object that was
        // passed in.
        m_vUserData = vLine;
        m_vBaseData = Row<G_AbilityData>(vLine.m_iBaseID);
        if (m_vBaseData is null)
        {
            EditorLog($"G_UIAbilityItemCtrl :: ResetCtrl :: Not found Ability base id: {vLine.m_iBaseID}", 2);
            SetSlotState(GT_UIAbilityItemState.Empty);
            return;
        }
        if (Row<G_ProbabilityData>(m_vBaseData.a_iPropClassID) is { } vClass)
        {
            m_vSprite_rarity.Picture = vClass.a_strSpriteKey;
            m_vLabel_rarity.Text = G_Text.Get(vClass.a_strNameTextKey);
            m_vLabel_rarity.Color = BBCodeToColor32(G_Calculator.GetClassColor(vClass.a_eClass));
        }
        var eStat = m_vBaseData.a_eStatType;
        if (G_Calculator.FindStatRow(eStat) is not { } vStat)
        {
            EditorLog($"G_UIAbilityItemCtrl :: ResetCtrl :: Not found stat base type: {eStat}", 2);
            return;
        }
        m_vLabel_stat_title.Text = G_Text.Get(vStat.a_strNameKey);
        m_vLabel_value.Text = G_Calculator.GetStatInputValue(eStat, vLine.m_fValue);
        m_vSprite_Highestvalue.SetActive(vLine.m_bIsHighestValue);
        m_vLabel_value_scope.Text = $"Scope: {G_Calculator.GetStatInputValue(eStat, m_vBaseData.a_fMinValue)} ~ {G_Calculator.GetStatInputValue(eStat, m_vBaseData.a_fMaxValue)}";
        m_vButton_lock.UpdateState(vLine.m_bIsLocked);
        SetSlotState(GT_UIAbilityItemState.None);
    }

    public void TouchedLock()
    {
        // The line of an earlier call stays in m_vUserData when the place turns empty or locked,
        // so the state has to be tested as well.
        if (m_eState == GT_UIAbilityItemState.None && m_vUserData is not null)
        {
            m_vUserData.m_bIsLocked = !m_vUserData.m_bIsLocked;
            m_vButton_lock.UpdateState(m_vUserData.m_bIsLocked);
            Player.SaveAndFlagAbilities();
        }
        // The owner is told in every state, and after the lock has changed, so it can work with
        // the new value.
        m_vLockedCallback?.Invoke();
    }

    /// <summary>Points out the talent that keeps a roll from going on.</summary>
    public void Flash()
    {
        if (m_vFlash != null)
            m_vFlash.Play();
    }
}
