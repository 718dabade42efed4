namespace Lanternfall;

// From the first defeated monster to the result: gauge, call, entrance, fight.
public partial class G_UIFieldNormalModeCtrl
{
    protected Sprite m_vBossCoolTime;
    protected G_UIButtonDisableCtrl m_vButton_boss_summon;
    protected G_PlayParticle m_vBossSummonFX;
    protected G_UIToggleButtonCtrl m_vAutoSummon;
    protected Animator m_vBossSpawnVFXAnimator;

    /// <summary>What stands in the place of the boss's bars while there is none.</summary>
    protected SceneObject m_vStageInfoGroup;
    protected SceneObject m_vBossInfoGroup;
    protected ProgressBar m_vBossRemainTimeProgress;
    protected Label m_vBossRemainTimeLabel;
    protected ProgressBar m_vBossHpProgress;
    protected Label m_vBossHpLabel;
    protected G_UIStageResultViewCtrl m_vResultCtrl;

    /// <summary>The question whether to give up the fight.</summary>
    G_UIMessageBoxCtrl? m_vMessageBoxCtrl;
    int m_iShownSeconds = -1;

    static G_FieldNormalModeCtrl? a_vMode => G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { Alive: true } vMode ? vMode : null;

    /// <summary>Shows the bars of a boss fight instead of the summoning gauge.</summary>
    public void ChangeInfoState(bool bBoss)
    {
        m_vBossInfoGroup.SetActive(bBoss);
        m_vStageInfoGroup.SetActive(!bBoss);
    }

    /// <param name="fRemainTime">Seconds; the last number stays when they are over.</param>
    public void UpdateBossRemainTime(float fRemainTime, float fLimitTime)
    {
        // Asked on each fixed step, written once a second.
        if (fRemainTime > 0 && (int)fRemainTime != m_iShownSeconds)
        {
            m_iShownSeconds = (int)fRemainTime;
            m_vBossRemainTimeLabel.Text = $"{m_iShownSeconds / 60:D2}:{m_iShownSeconds % 60:D2}";
        }
        m_vBossRemainTimeProgress.Value = fRemainTime > 0 && fLimitTime > 0 ? fRemainTime / fLimitTime : 0;
    }

    /// <param name="iPercent">0 to 100.</param>
    public void UpdateBossHp(int iPercent)
    {
        m_vBossHpLabel.Text = $"{iPercent}%";
        m_vBossHpProgress.Value = iPercent / 100f;
    }

    /// <summary>A full gauge lets the player, or the player's option, call the boss.</summary>
    public void UpdateBossChallengePoint(float fCurrent, float fMax)
    {
        if (fMax == 0)
        {
            UpdateBossSummonButton(true);
            UpdateBossCoolTime(0, false);
            return;
        }
        fCurrent = MathF.Min(fCurrent, fMax);
        UpdateBossSummonButton(fCurrent < fMax);
        UpdateBossCoolTime(fCurrent / fMax, fCurrent >= fMax);
    }

    void UpdateBossCoolTime(float fFill, bool bPossible)
    {
        m_vBossCoolTime.FillAmount = fFill;
        if (bPossible && G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss)
            OnTouchedSummonBoss();
    }

    public void UpdateBossSummonButton(bool bDisable)
    {
        bool bReady = !bDisable && m_vButton_boss_summon.a_bDisable;
        m_vButton_boss_summon.SetDisable(bDisable);
        if (bReady)
            m_vBossSummonFX.PlayParticle();
        else if (bDisable)
            m_vBossSummonFX.StopParticle();
    }

    /// <summary>A popup has covered the field, which ends effects: the call goes on inviting.</summary>
    protected override void OnEnabled()
    {
        if (!m_vButton_boss_summon.a_bDisable)
            m_vBossSummonFX.PlayParticle();
    }

    public void OnTouchedSummonBoss()
    {
        if (a_vMode is not { m_bBossFight: false, a_bStageEnd: false } vMode)
            return;
        // The mode stops it when the field changes.
        vMode.m_enumeratorStartBossFight = G_GameMGR.a_instance.StartRoutine(vMode.StartBossFight());
        UpdateBossSummonButton(true);
    }

    public void UpdateAutoSummonState()
    {
        m_vAutoSummon.UpdateState(G_UserDataMGR.a_instance.a_vUserLocalData.m_bAutoSummonBoss);
    }

    public void OnBtnAutoSummonState()
    {
        var vLocal = G_UserDataMGR.a_instance.a_vUserLocalData;
        vLocal.m_bAutoSummonBoss = !vLocal.m_bAutoSummonBoss;
        G_UserDataMGR.a_instance.SaveUserLocalData();
        UpdateAutoSummonState();
        if (vLocal.m_bAutoSummonBoss && G_GameFieldMGR.a_vCharUnit?.PossibleBossChallenge() == true)
            OnTouchedSummonBoss();
    }

    /// <summary>Plays the boss's entrance, whose last moment sets the mode's a_bBossSpawnAnimationComplete.</summary>
    public void PlayBossSpawnVFX()
    {
        if (G_GameMGR.a_vGameSceneCtrl is { a_bBatterySaveModeState: true })
        {
            G_GameMGR.a_instance.StartRoutine(G_Calculator.ProcessHideScreenBossEffect());
            return;
        }
        m_vBossSpawnVFXAnimator.Object.SetActive(true);
        m_vBossSpawnVFXAnimator.Play("TransformEffectOn");
    }

    /// <summary>An entrance that a change of field has overtaken must not end the next one.</summary>
    void StopBossSpawnVFX()
    {
        m_vBossSpawnVFXAnimator.Stop();
        m_vBossSpawnVFXAnimator.Object.SetActive(false);
    }

    public void OnTouchedSurrenderBoss()
    {
        if (a_vMode is not { m_bBossFight: true } vMode || G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        if (vMode.a_bStageEnd)
        {
            ShowToast("text_key_already_stage_end");
            return;
        }
        m_vMessageBoxCtrl = vScene.CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Text.Get("text_key_surrender_field_boss"), () =>
        {
            if (vMode.a_bStageEnd)
                ShowToast("text_key_already_stage_end");
            else
                G_GameMGR.a_instance.StartRoutine(vMode.PlayStageResult(false, true));
        }, null);
    }

    public void ShowResultView(bool bClear, G_StageData vStage)
    {
        // There is nobody left to run from, and the lantern hangs there.
        m_vBossInfoGroup.SetActive(false);
        m_vResultCtrl.ResetCtrl(bClear, vStage);
        if (bClear)
            G_GameMGR.a_vGameSceneCtrl?.m_vSkillSystemUI.PlayBlackOut(1);
    }

    public void HideResultView()
    {
        m_vResultCtrl.HideCtrl();
        if (m_vMessageBoxCtrl != null)
            m_vMessageBoxCtrl.DestroySelf();
        m_vMessageBoxCtrl = null;
    }

    public bool GetActiveStateResultView() => m_vResultCtrl.Object.ActiveInHierarchy;
}
