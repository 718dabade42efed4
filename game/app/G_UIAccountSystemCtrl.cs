namespace Lanternfall;

public partial class G_UIAccountSystemCtrl : G_UIBase
{
    public G_Mirt_UIGuideQuestCtrl? m_vGuideQuestInfoCtrl;

    public void UpdateBattlePower(bool bIsInit) { }
    public void UpdateExpInfo() { }
    public void ResetQuest() { }
    public void UpdateMissionQuset(GT_MissionType eType) { }
}

public partial class G_Mirt_UIGuideQuestCtrl : G_UIBase
{
    /// <summary>The quest that is shown; null after the last.</summary>
    public G_MissionData? m_vData;
}
