namespace Lanternfall;

/// <summary>Something to collect, as a cell of the list or as the picture of its detail view.</summary>
public abstract class G_UICollectionCellCtrl : G_UIBase
{
    protected Action<int>? m_vOnTouched;
    protected GT_UIListItemType m_eItemType = GT_UIListItemType.ListItem;

    /// <summary>The step that the thing has reached.</summary>
    protected G_OverLevelData? m_vOverlevelData;

    protected SceneObject? m_vEquippedIcon;
    protected Label? m_vLabel_grade;
    protected Label? m_vLabel_level;
    protected Label? m_vLabel_overlevel;
    protected Label? m_vLabel_overlevel_material_state;
    protected ProgressBar? m_vOverlevel_material_gauge;
    protected Sprite m_vSprite_Icon;
    protected SceneObject? m_vLockObj;
    protected SceneObject? m_vFocusObj;
    protected G_PlayParticle? m_vLevelupVFX;
    protected G_PlayParticle? m_vOverlevelupVFX;

    /// <summary>0 while the cell shows nothing.</summary>
    protected abstract int a_iID { get; }
    internal int a_iShownID => a_iID;

    public override void Initialize()
    {
        foreach (var vLabel in (Label?[])[m_vLabel_grade, m_vLabel_level, m_vLabel_overlevel, m_vLabel_overlevel_material_state])
            Write(vLabel, G_Constant.DEFAULT_UI_LABEL_TEXT);
        if (m_vOverlevel_material_gauge != null)
            m_vOverlevel_material_gauge.Value = 0;
        SetFocus(false);
        SetEquippedState(false);
    }

    public abstract void ResetCtrl(int iID, GT_UIListItemType eType, Action<int>? vOnTouched);

    /// <summary>Reads the player's record again.</summary>
    public abstract void UpdateUserData();

    /// <param name="iMaterialCount">Copies to spare.</param>
    protected void ShowLevels(int iLevel, int iOverlevel, int iMaterialCount, int iOverlevelGroupID)
    {
        Write(m_vLabel_level, $"Lv. {iLevel}");
        ResetUILabelText(m_vLabel_overlevel, "text_key_overlevel_title", iOverlevel);
        m_vOverlevelData = G_Calculator.GetOverlevelStep(iOverlevelGroupID, iOverlevel);
        if (m_vOverlevelData is not { a_iOverlevelCostObjectCount: var iNeeded })
            return;
        // After the last step copies are only to take apart.
        Write(m_vLabel_overlevel_material_state, iNeeded > 0 ? $"{iMaterialCount} / {iNeeded}" : $"{iMaterialCount}");
        if (m_vOverlevel_material_gauge != null)
            m_vOverlevel_material_gauge.Value = iNeeded > 0 ? (float)iMaterialCount / iNeeded : 1;
    }

    public virtual void SetLockState(bool bLocked) => Show(m_vLockObj, bLocked);

    public void SetFocus(bool bState) => Show(m_vFocusObj, bState);

    public void SetEquippedState(bool bState) => Show(m_vEquippedIcon, bState);

    /// <summary>Asks the record whether the current preset holds it.</summary>
    public abstract void UpdateEquippedState();

    public void OnTouched()
    {
        if (a_iID != 0)
            m_vOnTouched?.Invoke(a_iID);
    }

    public void PlayLevelupVFX() => Play(m_vLevelupVFX);
    public void PlayOverlevelupVFX() => Play(m_vOverlevelupVFX);
}
