namespace Lanternfall;

/// <summary>A rune: in the bag, in the lantern, in one of its sockets, or large beside its details.</summary>
public class G_UIExtraListItemCtrl : G_UIBase
{
    Action<string>? m_vOnTouchedCallback;
    string m_strRunePK = "";
    GT_UIListItemType m_eItemType = GT_UIListItemType.ListItem;
    G_ExtragearData? m_vBaseData;

    protected SceneObject? m_vEquippedIcon;
    protected Label? m_vLabel_grade;
    protected Label? m_vLabel_level;
    protected Label? m_vLabel_overlevel;
    protected Sprite m_vSprite_Icon;
    protected Sprite? m_vSprite_GradeBack;
    protected SceneObject? m_vFocusObj;
    protected G_UIToggleButtonCtrl? m_vButton_locked;
    protected G_PlayParticle? m_vLevelupVFX;
    protected G_PlayParticle? m_vOverlevelupVFX;

    /// <summary>Chosen to be taken apart with others.</summary>
    protected SceneObject? m_vObject_selected;

    /// <summary>Place in the list of loaded runes; -1 outside.</summary>
    public int a_iLoadListIndex { get; private set; } = -1;

    public override void Initialize()
    {
        foreach (var vLabel in (Label?[])[m_vLabel_grade, m_vLabel_level, m_vLabel_overlevel])
            Write(vLabel, G_Constant.DEFAULT_UI_LABEL_TEXT);
        SetFocus(false);
        SetEquippedState(false);
    }

    /// <param name="vOnTouched">Gets the rune's key; without one, the last stays.</param>
    public void ResetCtrl(string strPK, int iLoadListIndex, int iID, GT_UIListItemType eItemType, Action<string>? vOnTouched)
    {
        (m_strRunePK, a_iLoadListIndex, m_eItemType) = (strPK, iLoadListIndex, eItemType);
        m_vOnTouchedCallback = vOnTouched ?? m_vOnTouchedCallback;
        if (Row<G_ExtragearData>(iID) is not { } vRow)
            return;
        m_vBaseData = vRow;
        m_vSprite_Icon.Picture = vRow.a_strSpriteKey;
        // In the lantern the background is light, not a frame.
        if (m_vSprite_GradeBack != null && eItemType != GT_UIListItemType.EquipItem)
            m_vSprite_GradeBack.Picture = G_Calculator.GetGradeFrameSpriteName(vRow.a_eGrade);
        ShowGrade(vRow.a_eGrade, m_vLabel_grade, m_vSprite_GradeBack);
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        if (m_strRunePK.Length == 0 || m_vBaseData is null)
            return;
        G_EquipmentExtra? vRune = null;
        Player.a_vUserEquipmentData.GetExtraData(m_strRunePK, ref vRune);
        Write(m_vLabel_level, $"Lv. {vRune?.m_iLevel ?? 1}");
        int iOverlevel = vRune?.m_iOverLevel ?? 0;
        ResetUILabelText(m_vLabel_overlevel, "text_key_overlevel_title", iOverlevel);
        Show(m_vLabel_overlevel, iOverlevel > 0);
        if (m_vButton_locked != null)
            m_vButton_locked.UpdateState(vRune is { m_bIsLocked: true });
    }

    public void SetFocus(bool bState) => Show(m_vFocusObj, bState);
    public void SetEquippedState(bool bState) => Show(m_vEquippedIcon, bState);
    public void SetSelected(bool bState) => Show(m_vObject_selected, bState);

    public void OnTouched()
    {
        if (m_eItemType != GT_UIListItemType.Representative && m_strRunePK.Length > 0)
            m_vOnTouchedCallback?.Invoke(m_strRunePK);
    }

    /// <summary>Leaves the reference as it is while the cell shows nothing.</summary>
    public void GetItemBaseData(ref G_ExtragearData? vRow) => vRow = m_vBaseData ?? vRow;

    public void PlayLevelupVFX() => Play(m_vLevelupVFX);
    public void PlayOverlevelupVFX() => Play(m_vOverlevelupVFX);
}
