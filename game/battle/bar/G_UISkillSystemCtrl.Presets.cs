namespace Lanternfall;

// The player keeps five presets of skills. After a change all skills of the new one cool down first.
public partial class G_UISkillSystemCtrl
{
    const float m_fRefusalTime = 1.5f;

    /// <summary>Counts from 0; -1 before the first choice.</summary>
    protected int m_iSelectedPreset = -1;

    /// <summary>UTC; until then no other preset can be chosen.</summary>
    protected DateTime m_vPresetCoolEndTime;

    public DateTime a_vPresetCoolEndTime => m_vPresetCoolEndTime;

    /// <param name="iTab">Counts from 1.</param>
    public void OnTouchedPresetButton(int iTab)
    {
        if (iTab - 1 == m_iSelectedPreset)
            return;
        if (IsPresetRefused())
            m_vPresetButtonGroupCtrl.SetButtonTouched(m_iSelectedPreset + 1);
        else
            SelectPreset(iTab - 1);
    }

    /// <summary>Whether the fight or the last change forbids another preset; the player is told.</summary>
    public bool IsPresetRefused()
    {
        string strRefusal = GetPresetRefusal();
        if (strRefusal.Length > 0)
            ShowToast(strRefusal, m_fRefusalTime);
        var vRemaining = Time.Left(m_vPresetCoolEndTime, TimeSpan.FromSeconds(G_Constant.m_fGlobalPresetCoolTime));
        if (vRemaining > TimeSpan.Zero)
            ShowToast(G_Calculator.Fill("text_key_now_preset_cooltime", $"{(int)vRemaining.TotalSeconds}.{vRemaining.Milliseconds / 100}"), 1);
        return strRefusal.Length > 0 || vRemaining > TimeSpan.Zero;
    }

    /// <summary>Where presets stay as they are: in dungeons and challenges always, on stages while a boss is fought.</summary>
    static string GetPresetRefusal()
    {
        var vField = G_GameFieldMGR.a_instance;
        return vField.a_eSubType switch
        {
            GT_FieldSubType.Stage_Normal when vField.m_vFieldNormalCtrl is { m_bBossFight: true } => "text_key_skill_preset_not_use_fight_boss",
            GT_FieldSubType.Stage_Conquest when vField.m_vFieldConquestCtrl is { m_bBossFight: true } => "text_key_skill_preset_not_use_fight_boss",
            >= GT_FieldSubType.Wing_Trial and <= GT_FieldSubType.Dungeon_HallOfTrials => "text_key_skill_preset_not_use_dungeon",
            _ => "",
        };
    }

    void SelectPreset(int iPreset)
    {
        m_iSelectedPreset = iPreset;
        Player.a_vUserSkillEquippedData.m_iSelectedPresetID = iPreset;
        Player.SaveAndFlagSkillPresets();
        UpdateUserSkills(false);
        if (!m_bIsInit)
            return;
        ActiveAllCoolTime_AllPreset();
        m_vPresetCoolEndTime = Time.UtcNow.AddSeconds(G_Constant.m_fGlobalPresetCoolTime);
    }

    /// <summary>A screen has chosen another preset. The bar may refuse it.</summary>
    public void UpdateSkillPresetByChange()
    {
        int iPreset = Player.a_vUserSkillEquippedData.m_iSelectedPresetID;
        if (iPreset != m_iSelectedPreset)
            m_vPresetButtonGroupCtrl.OnButtonTouched(iPreset + 1);
    }

    /// <summary>A screen has put other skills into a preset.</summary>
    public void UpdateUserSkillPreset(int iIndex)
    {
        if (iIndex != m_iSelectedPreset)
            return;
        if (FillSlots(iIndex, false))
            ActiveAllCoolTime_AllPreset();
        else
            EditorLog($"G_UINewSkillSystemCtrl :: UpdateUserSkillPreset :: GetPreset List fail !! iIndex : {iIndex}", 2);
    }

    /// <summary>Skills of the bar begin to cool down, and all that cool down already begin anew.</summary>
    public void ActiveAllCoolTime_AllPreset()
    {
        foreach (var vSkills in Player.a_vUserSkillEquippedData.m_dicPresetList.Values)
            ActiveAllCoolTime(vSkills);
    }

    public void ActiveAllCoolTime_CurrentPreset()
    {
        if (Player.a_vUserSkillEquippedData.GetPresetList(m_iSelectedPreset, out var vSkills))
            ActiveAllCoolTime(vSkills!);
        else
            EditorLog($"G_UINewSkillSystemCtrl :: UpdateUserSkills :: GetPreset List fail !! m_iSeletedPreset : {m_iSelectedPreset}", 2);
    }

    void ActiveAllCoolTime(List<int> vSkills)
    {
        foreach (int iID in vSkills)
            if (Row<G_SkillData>(iID) is not null && Row<G_SkillLevelData>(iID) is not null)
                ActiveCooltimeToBegin(iID, G_Calculator.GetSkillCoolTime(iID));
    }

    public void ActiveCooltimeToBegin(int iSkillID, float fTime)
    {
        if (m_vCharUnit != null && m_vCharUnit.m_vSkillUseList.FindLast(v => v.m_iID == iSkillID) is { } vRunning)
            vRunning.m_fCoolTime = vRunning.m_fTotalTime = fTime;
        var vSlot = Array.Find(m_arraySkillSlots, v => v.a_vSkillData?.a_iID == iSkillID);
        if (vSlot != null)
            vSlot.SetCoomTime(fTime);
    }
}
