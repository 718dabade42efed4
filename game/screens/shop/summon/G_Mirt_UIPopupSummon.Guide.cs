namespace Lanternfall;

// The keeper says what the guide quest asks for, and hands point at the tabs that serve it.
public partial class G_Mirt_UIPopupSummon
{
    protected SceneObject m_vObject_guide_helper;
    protected Label m_vLabel_guide_helper;
    protected SceneObject[] m_vObject_equipment_helper = [];
    protected SceneObject m_vObject_skill_helper, m_vObject_pet_helper;

    public void UpdateGuideHelper()
    {
        var eType = G_GuideQuest.a_vQuest?.a_eType ?? GT_MissionType.None;
        bool bAny = eType == GT_MissionType.Spawn;
        G_GuideQuest.ShowLine(m_vObject_guide_helper, m_vLabel_guide_helper,
            bAny || eType is GT_MissionType.Spawn_MountItem or GT_MissionType.Spawn_Skill or GT_MissionType.Spawn_SupportUnit);
        ShowPointers(bAny || eType == GT_MissionType.Spawn_MountItem, bAny || eType == GT_MissionType.Spawn_Skill, bAny || eType == GT_MissionType.Spawn_SupportUnit);
    }

    public void HideGuideHelper() => ShowPointers(false, false, false);

    void ShowPointers(bool bEquipment, bool bSkill, bool bPet)
    {
        // One open kind will do, and who looks at it has arrived.
        bool bLeads = m_bIsContentsLocked || !(m_eTab switch { GT_SpawnTabType.Skill => bSkill, GT_SpawnTabType.SupportUnit => bPet, _ => bEquipment });
        foreach (var (iTab, vPointer) in m_vObject_equipment_helper.Index())
            G_GuideQuest.Point(vPointer, bLeads && bEquipment && !m_arrayContentsLocks[iTab].a_bIsLocked);
        G_GuideQuest.Point(m_vObject_skill_helper, bLeads && bSkill);
        G_GuideQuest.Point(m_vObject_pet_helper, bLeads && bPet);
    }
}
