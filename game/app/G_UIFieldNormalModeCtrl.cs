namespace Lanternfall;

/// <summary>The screen of the normal stages.</summary>
public partial class G_UIFieldNormalModeCtrl : G_UIBase
{
    /// <summary>Each time the normal stages are entered.</summary>
    public void InitCtrl() { }

    /// <summary>Each time any field starts.</summary>
    public void ResetCtrl() { }

    public void UpdateStageLevel(string strNameKey, int iWorld, int iStage) { }

    /// <summary>Shows the bars of a boss fight instead of the summoning gauge.</summary>
    public void ChangeInfoState(bool bBoss) { }

    public void UpdateBossRemainTime(int iRemainTime, float fLimitTime) { }

    /// <param name="iPercent">0 to 100.</param>
    public void UpdateBossHp(int iPercent) { }

    /// <summary>Plays the boss's entrance, whose last moment sets the mode's a_bBossSpawnAnimationComplete.</summary>
    public void PlayBossSpawnVFX() { }

    /// <summary>A full gauge lets the player, or the player's option, call the boss.</summary>
    public void UpdateBossChallengePoint(float fCurrent, float fMax) { }

    public void UpdateBossSummonButton(bool bDisable) { }
    public void UpdateAutoSummonState() { }
    public void ShowResultView(bool bClear, G_StageData vStage) { }
    public void HideResultView() { }
    public void UpdateHotTimeState() { }
    public void UpdateHotTimeRemain() { }
    public void CheckChancePackage(bool bPlayerDied) { }
    public void UpdateCamState() { }

    public void UpdateCurrency(GT_UIContentsType eContentsType, GT_CurrencyType eCurrencyType) { }
    public void ProcessLevelup() { }
    public void UpdateContentsLock() { }
    public void UpdateQuestNotice() { }
    public void UpdatePassNotice() { }
    public void UpdateEventNotice() { }
    public void UpdatePassUIProcessValue(int iMissionID) { }
    /// <summary>Opens the screen that a shortcut names.</summary>
    public void GotoShortCut(GT_UIShortcutType eType, int iValue) { }

    public void ShowSkillPopup(Action? vAfter, GT_UIShortcutType eShortcut) { }

    /// <summary>Whether the pass is open: it keeps its own dots then.</summary>
    public bool a_bPassPopupShown => false;
}
