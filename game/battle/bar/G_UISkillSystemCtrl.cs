namespace Lanternfall;

/// <summary>
/// The bar of six skills, their presets and the switch that uses them by itself. What is cooling down is known to the
/// character (<see cref="G_CharacterUnit.m_vSkillUseList"/>): the bar starts cooldowns and shows them.
/// </summary>
public partial class G_UISkillSystemCtrl : G_UIBase
{
    public bool m_bAutoSkill;
    protected G_CharacterUnit? m_vCharUnit;

    /// <summary>The character has stood on a field already.</summary>
    protected bool m_bIsInit;

    protected G_UITabGroupCtrl m_vPresetButtonGroupCtrl;
    protected G_UISkillSlotCtrl[] m_arraySkillSlots = [];
    protected G_UIAutoButtonCtrl m_vAutoSkillButton;
    protected SceneObject? m_vAccessSkillButton;

    public bool a_bAutoSkill { get => m_bAutoSkill; set => m_bAutoSkill = value; }

    /// <summary>When the game scene starts.</summary>
    public void InitCtrl()
    {
        m_vCharUnit = G_GameFieldMGR.a_vCharUnit;
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
        m_vPresetButtonGroupCtrl.ResetCtrl(OnTouchedPresetButton);
        m_vPresetButtonGroupCtrl.OnButtonTouched(Player.a_vUserSkillEquippedData.m_iSelectedPresetID + 1);
        m_vAutoSkillButton.ResetCtrl(OnTouchedAutoSkill);
        SetTransformState(false);
    }

    /// <summary>Each time a field is entered.</summary>
    public void ResetSlotState()
    {
        foreach (var vSlot in m_arraySkillSlots)
            vSlot.ResetSlotState();
        m_bAutoSkill = false;
    }

    /// <summary>A second after the character has been set up for a field.</summary>
    public void ResetCtrl()
    {
        UpdateUserSkills(true);
        m_vGlobalCoolEndTime = m_vPresetCoolEndTime = DateTime.MinValue;
        m_bIsInit = true;
    }

    /// <summary>Fills the slots from the chosen preset.</summary>
    /// <param name="bGlobalCoolTime">Lets skills that are ready wait for a second.</param>
    public void UpdateUserSkills(bool bGlobalCoolTime)
    {
        if (!FillSlots(m_iSelectedPreset, bGlobalCoolTime))
        {
            EditorLog($"G_UINewSkillSystemCtrl :: UpdateUserSkills :: GetPreset List fail !! m_iSeletedPreset : {m_iSelectedPreset}", 2);
            return;
        }
        m_bAutoSkill = Player.a_vUserLocalData.m_bSkillAutoState;
        UpdateAutoFX();
    }

    bool FillSlots(int iPreset, bool bGlobalCoolTime)
    {
        if (!Player.a_vUserSkillEquippedData.GetPresetList(iPreset, out var vSkills))
            return false;
        for (int i = 0; i < m_arraySkillSlots.Length; i++)
            m_arraySkillSlots[i].ResetCtrl(G_UISkillSlotCtrl.GT_UISkillSlotApplyType.MainSkillSystem, OnTouchedSkillSlot,
                Row<G_SkillData>(vSkills![i]), bGlobalCoolTime);
        return true;
    }

    /// <summary>A level may open a slot.</summary>
    public void ProcessLevelup()
    {
        foreach (var vSlot in m_arraySkillSlots)
            vSlot.UpdateLockState();
    }

    public void OnTouchedAutoSkill()
    {
        if (!G_GameFieldMGR.a_instance.GetCurrentFieldStageEnd())
        {
            m_bAutoSkill = !m_bAutoSkill;
            Player.a_vUserLocalData.m_bSkillAutoState = m_bAutoSkill;
            Player.SaveUserLocalData();
            G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.AutoPetRide();
        }
        UpdateAutoFX();
    }

    public void UpdateAutoFX() => m_vAutoSkillButton.SetState(m_bAutoSkill);

    public void SetTransformState(bool bState)
    {
        Show(m_vAccessSkillButton, bState);
    }
}
