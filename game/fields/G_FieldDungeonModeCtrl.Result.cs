namespace Lanternfall;

// What a clear gives and opens.
public partial class G_FieldDungeonModeCtrl
{
    public IEnumerator ProcessDungeonResult(bool bClear, bool bTimeOver) => PlayStageResult(bClear, bTimeOver);

    public void GetLootList(out List<G_UILootInfoClass> vRetData) => vRetData = m_vTotalLootItemList;

    protected override void GiveReward(G_StageData vStage)
    {
        G_Calculator.GiveCollectedLoot(m_vTotalLootItemList);
        List<G_UILootInfoClass>? vReward = null;
        ApplyReward(vStage.a_iClearReward, ref vReward, false);
        G_Calculator.MergeLoot(vReward ?? [], m_vTotalLootItemList);
        // In the same save, or who leaves now has both.
        G_Calculator.SubDungeonTicket(vStage.a_eSubType);
        RenewalBestStage(vStage);
        Player.a_vUserMissionData.ReportDungeon(vStage, 1);
        G_ServerLogger.Insert_Mirt_StageClear(vStage);
        Server.a_bSaveFlag = true;
    }

    static G_StageData? FindNext(G_StageData vStage) => Row<G_StageData>(vStage.a_iID + 1);

    static void RenewalBestStage(G_StageData vStage)
    {
        var eType = vStage.a_eSubType;
        ref int iBest = ref GetBestStage(eType);
        if ((FindNext(vStage)?.a_iID ?? G_Calculator.GetAllClearedID(eType)) is not { } iStageID)
            return;
        if (iBest < iStageID)
        {
            iBest = iStageID;
            Player.SaveAndFlagStages();
        }
        GetLastStage(eType) = vStage.a_iID;
        Player.SaveUserLocalData();
    }

    /// <summary>The furthest stage that the player may enter.</summary>
    static ref int GetBestStage(GT_FieldSubType eType)
    {
        var vStages = Player.a_vUserContentsStageData;
        switch (eType)
        {
            case GT_FieldSubType.Dungeon_KingsArsenal:
                return ref vStages.m_iKingsArsenalStageID;
            case GT_FieldSubType.Dungeon_SagesForest:
                return ref vStages.m_iSagesTowerStageID;
            case GT_FieldSubType.Dungeon_FallenAngelsCemetery:
                return ref vStages.m_iArchangelsTowerStageID;
            default:
                return ref vStages.m_iTempleDestinyStageID;
        }
    }

    /// <summary>The stage that was cleared last.</summary>
    static ref int GetLastStage(GT_FieldSubType eType)
    {
        var vLocal = Player.a_vUserLocalData;
        switch (eType)
        {
            case GT_FieldSubType.Dungeon_KingsArsenal:
                return ref vLocal.m_iLastKingsArsenalLevel;
            case GT_FieldSubType.Dungeon_SagesForest:
                return ref vLocal.m_iLastSagesForestLevel;
            case GT_FieldSubType.Dungeon_FallenAngelsCemetery:
                return ref vLocal.m_iLastArchangelsTempleLevel;
            default:
                return ref vLocal.m_iLastTempleDestinyLevel;
        }
    }

    protected override IEnumerator EndStage(G_StageData vStage, bool bClear, Func<bool> vStaying)
    {
        yield return Wait.Seconds(1.5f);
        if (vStaying())
            a_vUICtrl?.OnShowResult(bClear, FindNext(vStage) is not null, vStage, m_iKillCount);
        LogResult(vStage);
    }
}
