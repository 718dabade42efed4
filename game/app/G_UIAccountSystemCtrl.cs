namespace Lanternfall;

/// <summary>The player in the corner: face, level, life, battle power, buffs and the guide quest.</summary>
public partial class G_UIAccountSystemCtrl : G_UIBase
{
    public G_Mirt_UIGuideQuestCtrl? m_vGuideQuestInfoCtrl;
    public G_UIMainAdBuffCtrl? m_vMainAdBuffCtrl;

    public void InitCtrl() { }
    public void ResetCtrl() { }
    public void UpdateExpInfo() { }

    /// <param name="bIsInit">A first display: the change isn't announced.</param>
    public void UpdateBattlePower(bool bIsInit) { }

    public void UpdateHp(BigInteger iCurrent, BigInteger iMax) { }
    public void UpdateBuff(List<G_BuffCtrl> vBuffList) { }
    public void UpdateCharIcon() { }
    public void UpdateAdBuffCtrl() { }
    public void ResetQuest() { }
    public void UpdateMissionQuset(GT_MissionType eType) { }
}

public partial class G_Mirt_UIGuideQuestCtrl : G_UIBase
{
    /// <summary>The quest that is shown; null after the last.</summary>
    public G_MissionData? m_vData;
}
