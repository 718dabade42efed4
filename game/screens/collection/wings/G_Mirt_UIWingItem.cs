namespace Lanternfall;

/// <summary>A pair of wings in its case; large beside its details.</summary>
public class G_Mirt_UIWingItem : G_UICollectionCellCtrl
{
    Action<int>? m_vOnPreviewTouched;
    G_WingData? m_vBaseData;

    protected Label? m_vLabel_name;
    protected Sprite? m_vSprite_border_grade;

    /// <summary>On the next pair to be won, once its trial is open.</summary>
    protected SceneObject? m_vChallengeObj;
    protected G_UIToggleButtonCtrl? m_vButton_preview;
    protected SceneObject? m_vIcon_apply_skin;

    protected override int a_iID => m_vBaseData?.a_iID ?? 0;

    public override void Initialize()
    {
        base.Initialize();
        if (m_vSprite_border_grade != null)
            m_vSprite_border_grade.Color = Color.White;
        ReleaseButtonPreview();
    }

    /// <summary>The first action that the cell gets stays.</summary>
    public override void ResetCtrl(int iID, GT_UIListItemType eType, Action<int>? vOnTouched)
    {
        m_eItemType = eType;
        m_vOnTouched ??= vOnTouched;
        if (Row<G_WingData>(iID) is not { } vRow)
            return;
        m_vBaseData = vRow;
        if (m_vButton_preview != null)
            m_vButton_preview.ResetCtrl(OnTouchedPreview);
        if (G_Calculator.GetGradeColorCode(vRow.a_eGrade).Length > 0)
            ShowGrade(vRow.a_eGrade, m_vLabel_grade, m_vSprite_border_grade);
        UpdateUserData();
    }

    public override void UpdateUserData()
    {
        if (m_vBaseData is not { } vRow)
            return;
        var vOwned = Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(vRow.a_iID) is { m_iCount: > 0 } v ? v : null;
        string strName = G_Text.Get(vRow.a_strNameTextKey);
        if (vOwned is { m_bIsWakeup: true })
            ResetUILabelText(m_vLabel_name, "text_key_wakeup_in_wing_name_title", strName);
        else if (m_vLabel_name != null)
            m_vLabel_name.Text = strName;
        m_vSprite_Icon.Picture = vOwned is { m_bIsWakeup: true } ? $"WAKEUP_{vRow.a_strSpriteKey}" : vRow.a_strSpriteKey;
        foreach (var vLabel in (Label?[])[m_vLabel_level, m_vLabel_overlevel])
            Show(vLabel, vOwned is not null);
        if (vOwned is not null)
            ShowLevels(vOwned.m_iLevel, vOwned.m_iOverLevel, vOwned.GetMaterialCount(), vRow.a_iOverlevelGroupID);

        // The first pair is there for everybody; each other opens with the one before it and with the wing stats.
        bool bNext = vOwned is null && vRow.a_iReqWingID > 0
            && Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(vRow.a_iReqWingID) is { m_iCount: > 0 } && G_Calculator.GetPossibleChallengeWingTest();
        Show(m_vChallengeObj, bNext);
        SetLockState(vOwned is null && vRow.a_iReqWingID > 0 && !bNext);
        UpdateEquippedState();
        Show(m_vIcon_apply_skin, Player.a_vUserOptionData.m_iWingSkinID == vRow.a_iID);
    }

    public override void UpdateEquippedState() => SetEquippedState(a_iID != 0 && Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing) == a_iID);

    /// <param name="vOnTouched">Gets the wing that is to be tried on.</param>
    /// <param name="bTriedOn">Whether the hero has it on already.</param>
    public void ResetPreviewButton(Action<int> vOnTouched, bool bTriedOn)
    {
        m_vOnPreviewTouched ??= vOnTouched;
        ShowPreviewButton(bTriedOn);
    }

    public void ReleaseButtonPreview() => ShowPreviewButton(false);

    void ShowPreviewButton(bool bOn)
    {
        if (m_vButton_preview != null)
            m_vButton_preview.UpdateState(bOn);
    }

    public void OnTouchedPreview()
    {
        if (a_iID != 0)
            m_vOnPreviewTouched?.Invoke(a_iID);
    }
}
