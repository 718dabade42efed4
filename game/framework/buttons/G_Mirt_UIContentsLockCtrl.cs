namespace Lanternfall;

/// <summary>Lies over a button whose content isn't open yet, and tells what opens it when it is touched.</summary>
public class G_Mirt_UIContentsLockCtrl : G_UIBase
{
    G_ContentsOpenData? m_vBaseData;
    bool m_bIsLocked;
    protected GT_UIContentsType m_eContentsType;

    /// <summary>What is of no interest before: a red dot, a price.</summary>
    protected SceneObject? m_vOpenObject;

    public bool a_bIsLocked => m_bIsLocked;

    public void SetUIContentsType(GT_UIContentsType eType) => m_eContentsType = eType;

    public void ResetCtrl()
    {
        m_vBaseData = Row<G_ContentsOpenData>(GT_DataTable.ContentsOpen, (int)m_eContentsType);
        if (m_vBaseData is not null)
            m_bIsLocked = !IsOpen(m_vBaseData);
        Object.SetActive(m_vBaseData is not null && m_bIsLocked);
        Show(m_vOpenObject, !Object.ActiveSelf);
    }

    static bool IsOpen(G_ContentsOpenData vData)
    {
        var vUserMGR = G_UserDataMGR.a_instance;
        switch (vData.a_eOpenType)
        {
            case GT_ContentsOpenType.AccountLevel:
                return vUserMGR.a_vUserAccountData.a_iLevel >= vData.a_iOpenConditionValue;
            case GT_ContentsOpenType.Stage:
                // Reaching the stage isn't enough: the player must have moved past it.
                return GetNormalStage(vData) is { } vStage && vStage.a_iID < vUserMGR.a_vUserContentsStageData.a_iNormalStageID;
            case GT_ContentsOpenType.GuideQuest:
                G_MissionProgressData? vQuest = null;
                vUserMGR.a_vUserMissionData.GetCurrentProcessGuideQuest(ref vQuest);
                return vQuest is null || vData.a_iOpenConditionValue < vQuest.a_iID;
            default:
                return false;
        }
    }

    static G_StageData? GetNormalStage(G_ContentsOpenData vData) =>
        Row<G_StageData>(GT_DataTable.Stage, vData.a_iOpenConditionValue) is { a_eSubType: GT_FieldSubType.Stage_Normal } vStage ? vStage : null;

    public void OnTouchedLock()
    {
        if (m_vBaseData is not null && GetCondition(m_vBaseData) is { Length: > 0 } strMessage)
            G_GameMGR.a_vGameSceneCtrl?.OnShowToastMessgae(strMessage, 1.5f);
    }

    static string GetCondition(G_ContentsOpenData vData)
    {
        const string strKey = "text_key_contentsopen_guide_type_";
        switch (vData.a_eOpenType)
        {
            case GT_ContentsOpenType.AccountLevel:
                return G_Calculator.Fill(strKey + "account_level", vData.a_iOpenConditionValue);
            case GT_ContentsOpenType.Stage when GetNormalStage(vData) is { } vStage:
                return G_Calculator.Fill(strKey + "stage_clear", vStage.a_iGroup, vStage.a_iStageNumber);
            case GT_ContentsOpenType.GuideQuest when Row<G_MissionData>(GT_DataTable.Mission, vData.a_iOpenConditionValue) is { } vQuest:
                return G_Calculator.Fill(strKey + "guide_quest", $"{G_Text.Get(vQuest.a_strNameKey)} {vQuest.a_iOrder:D3}");
            default:
                return "";
        }
    }
}
