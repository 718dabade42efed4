namespace Lanternfall;

/// <summary>Leads a new player through the game, one quest at a time.</summary>
public class G_Mirt_UIGuideQuestCtrl : G_UIBase
{
    /// <summary>The quest that is shown; null after the last.</summary>
    public G_MissionData? m_vData;

    public void ResetCtrl() { }
    public void UpdateInfo(GT_MissionType eType) { }
}
