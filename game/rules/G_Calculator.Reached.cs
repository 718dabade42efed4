namespace Lanternfall;

public static partial class G_Calculator
{
    /// <summary>The stage up to which the player may go; the last one when all are cleared. Null for places without a way of their own.</summary>
    public static G_StageData? GetReachedStage(GT_FieldSubType eType, out bool bAllCleared)
    {
        bAllCleared = false;
        if (GetProgress(eType) is not { } iReached)
            return null;
        // Whoever has cleared the last stage is sent to one that no table has.
        int iLast = G_StageData.GetFinalStageID(eType);
        bAllCleared = iLast != 0 && iReached > iLast;
        if (iReached == 0)
            iReached = G_StageData.GetFirstStageID(eType, eType is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest ? 1 : 0);
        // Where an update took a stage away, the road has come as far as the one before it.
        return Row<G_StageData>(bAllCleared ? iLast : iReached)
            ?? Rows<G_StageData>().LastOrDefault(v => v.a_eSubType == eType && v.a_iID < iReached);
    }

    /// <summary>What the progress holds instead of a next stage when all are cleared; null for contents without such a mark.</summary>
    internal static int? GetAllClearedID(GT_FieldSubType eType)
    {
        bool bGlobal = Player.a_eServerIndex == GT_ServerIndex.Global;
        return eType switch
        {
            GT_FieldSubType.Stage_Conquest => G_Constant.m_iAllClearConquestStageID,
            GT_FieldSubType.Dungeon_KingsArsenal => bGlobal ? G_Constant.m_iAllClearKingsArsenalID_Global : G_Constant.m_iAllClearKingsArsenalID_KR,
            GT_FieldSubType.Dungeon_SagesForest => bGlobal ? G_Constant.m_iAllClearSagesForestID_Global : G_Constant.m_iAllClearSagesForestID_KR,
            GT_FieldSubType.Dungeon_FallenAngelsCemetery =>
                bGlobal ? G_Constant.m_iAllClearFallenAngelsCemetery_Global : G_Constant.m_iAllClearFallenAngelsCemetery_KR,
            _ => null,
        };
    }

    /// <summary>Below 0 when the first lies before the second on the road, 0 for the same stage.</summary>
    public static int CompareStages(G_StageData vStage, G_StageData vOther) =>
        (vStage.a_iGroup, vStage.a_iStageNumber).CompareTo((vOther.a_iGroup, vOther.a_iStageNumber));
}
