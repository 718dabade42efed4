namespace Lanternfall;

/// <summary>The screen of a field in which a boss can appear: his entrance, and the question whether to leave.</summary>
public abstract class G_UIFieldBossCtrl : G_UIBase
{
    protected Animator m_vBossSpawnVFXAnimator;

    G_UIMessageBoxCtrl? m_vMessageBoxCtrl;

    protected abstract G_FieldModeBaseCtrl? a_vFieldMode { get; }

    /// <summary>Each time any field starts. An entrance that the change has overtaken must not end the next one.</summary>
    public virtual void ResetCtrl()
    {
        StopBossSpawnVFX();
        CloseQuestion();
    }

    /// <summary>Shows the bars of a boss fight, or what stands in their place.</summary>
    public abstract void ChangeInfoState(bool bBoss);

    /// <param name="iPercent">0 to 100.</param>
    public abstract void UpdateBossHp(int iPercent);

    /// <param name="fRemainTime">Seconds.</param>
    public virtual void UpdateBossRemainTime(float fRemainTime, float fLimitTime) { }

    /// <summary>Plays the boss's entrance, whose last moment sets the mode's a_bBossSpawnAnimationComplete.</summary>
    public void PlayBossSpawnVFX()
    {
        if (G_GameMGR.a_vGameSceneCtrl is { a_bBatterySaveModeState: true })
        {
            G_GameMGR.a_instance.StartRoutine(G_Calculator.ProcessHideScreenBossEffect());
            return;
        }
        G_GameMGR.a_vGameSceneCtrl?.m_vFieldPublicUI.EndStageBegin();
        m_vBossSpawnVFXAnimator.Object.SetActive(true);
        m_vBossSpawnVFXAnimator.Play("TransformEffectOn");
    }

    public void StopBossSpawnVFX()
    {
        m_vBossSpawnVFXAnimator.Stop();
        m_vBossSpawnVFXAnimator.Object.SetActive(false);
    }

    protected void AskToGiveUp(string strQuestionKey, string strOverKey)
    {
        if (a_vFieldMode is not { } vMode || G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        if (vMode.a_bStageEnd)
        {
            ShowToast(strOverKey);
            return;
        }
        CloseQuestion();
        m_vMessageBoxCtrl = vScene.CreateMessageBox(false, G_Text.Get("text_key_popup_title_notice"), G_Text.Get(strQuestionKey), () =>
        {
            if (vMode.a_bStageEnd)
                ShowToast(strOverKey);
            else
                G_GameMGR.a_instance.StartRoutine(vMode.PlayStageResult(false, true));
        }, null);
    }

    /// <summary>It belongs to the fight in which it was asked.</summary>
    protected void CloseQuestion()
    {
        if (m_vMessageBoxCtrl != null)
            m_vMessageBoxCtrl.DestroySelf();
        m_vMessageBoxCtrl = null;
    }
}
