/*
 * Passes a dungeon's progress to the panel that suits its type, and holds the switches for what
 * follows a clear. ResetDungeonContents stores the type and shows the panel; it has to run before
 * kills and time are reported, since a_vCounter chooses by that type. Slime dungeons report
 * through a method of their own, and boss life goes to the temple panel. The switches live here,
 * not in the run, and are written to their buttons again at each start.
 */
namespace Lanternfall;

/// <summary>The screen of a dungeon: one of three panels counts, and two switches say what comes after the end.</summary>
public class G_UIFieldDungeonModeCtrl : G_UIFieldBossCtrl
{
    GT_FieldSubType m_eDungeonType;

    protected Label m_vStageInfoLabel;
    protected G_UIDungeonMineTypeCtrl m_vMineTypeCtrl;
    protected G_UIDungeonSlimeTypeCtrl m_vSlimeTypeCtrl;
    protected G_UIDungeonTempleTypeCtrl m_vTempleTypeCtrl;
    protected G_UIToggleButtonCtrl m_vButton_auto_next;
    protected G_UIToggleButtonCtrl m_vButton_auto_retry;
    protected G_UIDungeonResultViewCtrl m_vResultCtrl;

    protected override G_FieldModeBaseCtrl? a_vFieldMode => G_GameFieldMGR.a_instance.m_vFieldDungeonCtrl;

    /// <summary>After a clear goes on to the next stage. Both switches outlast a run; never are both on.</summary>
    public bool a_bAutoNextStage { get; private set; }

    /// <summary>After a clear plays the same stage again.</summary>
    public bool a_bAutoRetryStage { get; private set; }

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        m_vResultCtrl.HideCtrl();
    }

    /// <param name="fTimeLimit">Seconds; 0 without a limit.</param>
    public void ResetDungeonContents(GT_FieldSubType eSubType, float fTimeLimit)
    {
        m_eDungeonType = eSubType;
        Show(m_vMineTypeCtrl, eSubType is GT_FieldSubType.Dungeon_KingsArsenal or GT_FieldSubType.Dungeon_SagesForest);
        Show(m_vSlimeTypeCtrl, eSubType == GT_FieldSubType.Dungeon_FallenAngelsCemetery);
        Show(m_vTempleTypeCtrl, eSubType == GT_FieldSubType.Dungeon_TempleDestiny);
        // All three are reset, also the hidden ones, because UpdateKillCount and ChangeInfoState
        // write to the temple panel whatever the type is.
        m_vMineTypeCtrl.ResetCtrl(fTimeLimit);
        m_vSlimeTypeCtrl.ResetCtrl(fTimeLimit);
        m_vTempleTypeCtrl.ResetCtrl(fTimeLimit);
        // Passing the present values changes nothing in the choice; it only makes the buttons show
        // it.
        UpdateAutoNextStageState(a_bAutoNextStage);
        UpdateAutoRetryStageState(a_bAutoRetryStage);
    }

    public void UpdateDungeonInfo(G_StageData vStage) => m_vStageInfoLabel.Text = $"{G_Text.Get(vStage.a_strNameKey)} - {vStage.a_iStageNumber}";

    /// <summary>
    /// The temple panel is used through the mine panel's type. Any type but the temple, slime
    /// included, ends at the mine panel.
    /// </summary>
    G_UIDungeonMineTypeCtrl a_vCounter => m_eDungeonType == GT_FieldSubType.Dungeon_TempleDestiny ? m_vTempleTypeCtrl : m_vMineTypeCtrl;

    public void UpdateKillCount(int iGoal, int iCurrent)
    {
        // A goal of 0 gives an empty bar instead of a division by zero. The cast comes before the
        // division, so 15 of 60 is 0.25 and not 0.
        a_vCounter.UpdateCtrl(iGoal == 0 ? 0 : (float)iCurrent / iGoal);
        m_vTempleTypeCtrl.UpdateRemainKillCount(iGoal, iCurrent);
    }

    public void UpdateRemainTime(float fRemainTime) => a_vCounter.UpdateTimeInfo(fRemainTime);

    public void UpdateSlimeTypeDungeonInfo(float fRemainTime, int iKillCount, int iTarget) => m_vSlimeTypeCtrl.UpdateInfo(fRemainTime, iKillCount, iTarget);

    public override void ChangeInfoState(bool bBoss)
    {
        if (bBoss)
            m_vTempleTypeCtrl.ShowBossInfo();
        else
            m_vTempleTypeCtrl.ShowKillProcessInfo();
    }

    public override void UpdateBossHp(int iPercent) => m_vTempleTypeCtrl.UpdateBossHPBar(iPercent);

    public void OnShowResult(bool bClear, bool bExistNext, G_StageData vStage, int iKillCount) => m_vResultCtrl.ResetCtrl(bClear, bExistNext, vStage, iKillCount);

    public void UpdateAutoNextStageState(bool bState)
    {
        a_bAutoNextStage = bState;
        m_vButton_auto_next.UpdateState(bState);
        // Switching one on switches the other off. If retry is on and next is pressed, next is set
        // first, then retry is called with false; that call skips its own condition, so the two
        // don't call each other without end.
        if (bState && a_bAutoRetryStage)
            UpdateAutoRetryStageState(false);
    }

    public void UpdateAutoRetryStageState(bool bState)
    {
        a_bAutoRetryStage = bState;
        m_vButton_auto_retry.UpdateState(bState);
        if (bState && a_bAutoNextStage)
            UpdateAutoNextStageState(false);
    }

    public void OnTouchedUpdateAutoNextStageState() => UpdateAutoNextStageState(!a_bAutoNextStage);
    public void OnTouchedUpdateAutoRetryStageState() => UpdateAutoRetryStageState(!a_bAutoRetryStage);

    /// <summary>
    /// The answer is checked against the mode again when it is given, so a run that ended while the
    /// question was open gets the toast instead of a second result.
    /// </summary>
    public void OnBtnExitDungeon() => AskToGiveUp("text_key_really_give_up_dungeon", "text_key_already_dungeon_end");
}
