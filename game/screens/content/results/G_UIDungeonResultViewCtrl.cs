/*
 * Shows the end of a dungeon and decides where the player goes next. ResetCtrl stores the stage
 * and whether another follows, fills the view and starts the countdown, whose end reaches LeadOn.
 * That reads the repeat flags of the dungeon HUD and calls the same methods as the buttons. Next
 * and retry pass the checks for ticket and room before Enter starts the field and hides the view.
 */
namespace Lanternfall;

/// <summary>How a dungeon has ended and what it has given. From here it goes to the next stage, to the same one again, or back.</summary>
public class G_UIDungeonResultViewCtrl : G_UIRunResultCtrl
{
    G_StageData m_vDungeonStageData;
    bool m_bExistNextStage;

    protected Panel m_vPanel;
    protected SceneObject m_vClearGroup;
    protected SceneObject m_vFailedGroup;

    /// <summary>Only where kills are counted against a clock.</summary>
    protected Label m_vLabel_monster_kill_count;
    protected Table m_vRewardTable;
    protected SceneObject m_vButton_next;

    static G_UIFieldDungeonModeCtrl? a_vHud => G_GameMGR.a_vGameSceneCtrl?.m_vDungeonModeUI;

    public void ResetCtrl(bool bClear, bool bExistNext, G_StageData vStage, int iKillCount)
    {
        (m_vDungeonStageData, m_bExistNextStage) = (vStage, bExistNext);
        Open(bClear, "dungeon_stage_result_open");
        m_vClearGroup.SetActive(bClear);
        m_vFailedGroup.SetActive(!bClear);
        if (bClear && G_GameFieldMGR.a_instance.m_vFieldDungeonCtrl is { } vMode)
        {
            vMode.GetLootList(out var vLoots);
            ShowLoots(m_vRewardTable, vLoots, (vCell, vLoot) => vCell.ResetCtrl(m_vPanel.Depth, vLoot));
        }
        m_vLabel_monster_kill_count.Object.SetActive(vStage.a_eSubType == GT_FieldSubType.Dungeon_FallenAngelsCemetery);
        ResetUILabelText(m_vLabel_monster_kill_count, "text_key_monster_kill_count", iKillCount, vStage.a_iGoalPoint);
        m_vButton_next.SetActive(bClear && bExistNext);
        // LeadOn doesn't know whether the run was won, so a loss has to switch the repeating off
        // before the countdown begins.
        if (!bClear)
            StopRepeating();
        StartCountdown();
    }

    static void StopRepeating()
    {
        a_vHud?.UpdateAutoNextStageState(false);
        a_vHud?.UpdateAutoRetryStageState(false);
    }

    protected override void LeadOn()
    {
        // Going on comes before repeating. With both flags set and no further stage, the same
        // stage is played again; without a HUD the player leaves.
        if (m_bExistNextStage && a_vHud is { a_bAutoNextStage: true })
            OnTouchedNext();
        else if (a_vHud is { a_bAutoRetryStage: true })
            OnTouchedRetry();
        else
            OnTouchedExit();
    }

    public void OnTouchedNext()
    {
        // Whether a next stage exists isn't checked here: the button is hidden and LeadOn tests it
        // beforehand. The first check that fails ends the condition, so only one toast appears.
        if (HasTicket() && HasRoom())
            Enter(m_vDungeonStageData.a_iStageNumber + 1);
    }

    public void OnTouchedRetry()
    {
        if (HasRoom() && HasTicket())
            Enter(m_vDungeonStageData.a_iStageNumber);
    }

    void Enter(int iStageNumber)
    {
        // Type, subtype and group stay the same; only the number changes, so next after stage 7
        // asks for stage 8 of the same group.
        G_GameMGR.a_instance.StartGameMode(m_vDungeonStageData.a_eType, m_vDungeonStageData.a_eSubType, m_vDungeonStageData.a_iGroup, iStageNumber);
        HideCtrl();
    }

    bool HasTicket() => G_Calculator.CheckDungeonTicket(m_vDungeonStageData.a_eSubType) || Refuse("text_key_not_enough_ticket", 1);

    /// <summary>The temple gives runes.</summary>
    bool HasRoom() => m_vDungeonStageData.a_eSubType != GT_FieldSubType.Dungeon_TempleDestiny || Player.a_vUserEquipmentData.FreeRunes > 0
        || Refuse("text_key_cannot_enter_dungeon_by_inventory", 1.5f);

    /// <summary>The countdown then leads home.</summary>
    static bool Refuse(string strKey, float fTime)
    {
        ShowToast(strKey, fTime);
        StopRepeating();
        return false;
    }

    public override void OnTouchedExit()
    {
        StopRepeating();
        base.OnTouchedExit();
    }
}
