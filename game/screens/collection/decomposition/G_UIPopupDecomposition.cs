/*
 * Lets the player choose how many spare copies of a skill to break down, and pays out a currency
 * for them. ResetPopup finds the row, fills the slots and the count, and then wires the two hold
 * buttons. Changes of the number go through SetTarget, which keeps it from 0 to m_iMaxCount;
 * UpdateTargetCount derives from it the result that OnTouchedDecompose pays.
 */
namespace Lanternfall;

/// <summary>Turns spare copies of a skill into what they were made of.</summary>
public class G_UIPopupDecomposition : G_PopupBase
{
    G_SkillData? m_vBaseData;
    GT_UIType m_eCallUIType;

    /// <summary>Copies: those that are chosen, those there are to spare.</summary>
    BigInteger m_iTargetCount, m_iMaxCount;

    /// <summary>What comes out, in all and for one copy.</summary>
    BigInteger m_iResultCount, m_iGainCount;

    protected G_UIDecomposeSlotCtrl m_vTargetSlot;
    protected G_UIDecomposeSlotCtrl m_vResultSlot;
    protected Label m_vLabel_count;
    protected G_UIButtonDisableCtrl m_vButton_minus;
    protected G_UIButtonDisableCtrl m_vButton_plus;

    public void ResetPopup(GT_UIType eCallUIType, int iTargetID, Action<string>? vOnClose)
    {
        base.ResetPopup(iTargetID, vOnClose);
        m_eCallUIType = eCallUIType;
        // Any other caller type leaves the row null. The counts then come to 0, and
        // OnTouchedDecompose answers with a toast.
        m_vBaseData = eCallUIType == GT_UIType.Skill ? Row<G_SkillData>(iTargetID) : null;
        InitializeSlot();
        InitializeCount();
        InitializePlus();
        InitializeMinus();
    }

    public void InitializeSlot()
    {
        if (m_vBaseData is null)
            return;
        m_vTargetSlot.ResetCtrl(m_vBaseData.a_eGrade, m_vBaseData.a_strIconSpriteKey);
        m_vResultSlot.ResetCtrl(GT_Grade.None, G_Calculator.GetCurrencySpriteIcon(m_vBaseData.a_eTeardownGetCurrencyType));
    }

    public void InitializeCount()
    {
        // A skill that the player does not own has no entry and counts as 0.
        m_iMaxCount = m_vBaseData is null ? 0 : Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(m_vBaseData.a_iID)?.GetMaterialCount() ?? 0;
        m_iGainCount = m_vBaseData?.a_iTeardownGetValue ?? 0;
        // Starts with all spare copies chosen, so the plus button is disabled from the beginning.
        SetTarget(m_iMaxCount);
    }

    public void InitializePlus() => Wire(m_vButton_plus, nameof(InitializePlus), "plus", 1);
    public void InitializeMinus() => Wire(m_vButton_minus, nameof(InitializeMinus), "minus", -1);

    /// <summary>
    /// The step is added to the number as it stands at each call, so a held button keeps counting.
    /// A missing button or hold control is only logged, and the popup still opens. The two texts
    /// serve the log alone.
    /// </summary>
    void Wire(G_UIButtonDisableCtrl vButton, string strOperation, string strButton, int iStep)
    {
        if (vButton == null)
            EditorLog($"G_UIPopupDecomposition :: {strOperation} :: button {strButton} is null");
        else if (vButton.GetComponent<G_UIHoldBtnCtrl>() is { } vHold)
            vHold.ResetBtn(_ => SetTarget(m_iTargetCount + iStep), UpdateTargetCount);
        else
            EditorLog($"G_UIPopupDecomposition :: {strOperation} :: Not found G_HoldBtnCtrl in m_vButton_{strButton}");
    }

    void SetTarget(BigInteger iCount)
    {
        // With 5 to spare, a step up from 5 stays at 5, and a step down from 0 stays at 0.
        m_iTargetCount = BigInteger.Max(0, BigInteger.Min(iCount, m_iMaxCount));
        UpdateTargetCount();
        UpdateCountButtons();
    }

    public void UpdateTargetCount()
    {
        // Four copies at 15 each give 60. The payment uses this field, so it equals what the slot
        // shows.
        m_iResultCount = m_iTargetCount * m_iGainCount;
        m_vTargetSlot.SetCount(m_iTargetCount);
        m_vResultSlot.SetCount(m_iResultCount);
        m_vLabel_count.Text = G_Calculator.GetLargeValue(m_iTargetCount);
    }

    public void UpdateCountButtons()
    {
        UpdatePlusButton();
        UpdateMinusButton();
    }

    /// <summary>
    /// With nothing to spare both limits are met at 0, and both buttons rest.
    /// </summary>
    public void UpdatePlusButton() => Rest(m_vButton_plus, m_iTargetCount >= m_iMaxCount);
    public void UpdateMinusButton() => Rest(m_vButton_minus, m_iTargetCount <= 0);

    static void Rest(G_UIButtonDisableCtrl vButton, bool bRest)
    {
        if (vButton == null)
            return;
        vButton.SetDisable(bRest);
        // Ends a hold that has run into the limit, so that it does not go on behind a disabled
        // button.
        if (bRest && vButton.GetComponent<G_UIHoldBtnCtrl>() is { } vHold)
            vHold.OnBtnRelease();
    }

    public void OnTouchedDecompose()
    {
        if (m_iTargetCount <= 0 || m_vBaseData is null || m_eCallUIType != GT_UIType.Skill)
        {
            ShowToast("text_key_not_enough_material_for_decomposition");
            return;
        }
        // The cast throws beyond the range of int, before any copy is taken.
        Player.a_vUserSkillOwnedData.AddSkillCount(m_vBaseData.a_iID, -(int)m_iTargetCount);
        Player.SaveAndFlagSkills();
        // Counts one decomposition, however many copies went into it.
        Player.a_vUserMissionData.Report(GT_MissionType.Decompose_Skill, 1);
        Player.a_vUserCurrencyData.UpdateCurrency(m_vBaseData.a_eTeardownGetCurrencyType, m_iResultCount, GT_UIContentsType.All, null, true);
        // A second touch while the window fades finds nothing left.
        (m_iTargetCount, m_iMaxCount) = (0, 0);
        OnBtnConfirm();
    }
}
