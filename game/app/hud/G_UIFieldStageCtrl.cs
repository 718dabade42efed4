namespace Lanternfall;

/// <summary>The screen of a stage: where it lies, and the gauge that calls its boss.</summary>
public abstract class G_UIFieldStageCtrl : G_UIFieldBossBarCtrl
{
    protected Label m_vWorldLabel;
    protected Label m_vStageLevelLabel;
    protected Sprite m_vBossCoolTime;
    protected G_UIButtonDisableCtrl m_vButton_boss_summon;
    protected G_PlayParticle m_vBossSummonFX;
    protected Label m_vLabel_cam_position;

    /// <summary>The guide's hand on the call; only the road has a guide.</summary>
    protected SceneObject? m_vObject_call_helper;

    /// <summary>Whether a full gauge calls the boss without a touch.</summary>
    protected abstract bool a_bAutoSummon { get; }

    /// <summary>How many places the camera can take.</summary>
    protected abstract int a_iCamPositions { get; }

    public virtual void UpdateStageLevel(string strNameKey, int iWorld, int iStage)
    {
        m_vWorldLabel.Text = G_Text.Get(strNameKey);
        ResetUILabelText(m_vStageLevelLabel, "text_key_world_by_stage", iWorld, iStage);
    }

    /// <summary>A full gauge lets the player call the boss, or does it itself.</summary>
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
        if (bPossible && a_bAutoSummon)
            OnTouchedSummonBoss();
    }

    public void UpdateBossSummonButton(bool bDisable)
    {
        bool bReady = !bDisable && m_vButton_boss_summon.a_bDisable;
        m_vButton_boss_summon.SetDisable(bDisable ? "text_key_boss_bar_not_full" : null);
        if (bReady)
            m_vBossSummonFX.PlayParticle();
        else if (bDisable)
            m_vBossSummonFX.StopParticle();
        UpdateCallHelper();
    }

    /// <summary>Points at a boss that waits while the guide quest asks for one.</summary>
    public void UpdateCallHelper() => G_GuideQuest.Point(m_vObject_call_helper, G_GuideQuest.a_bAsksForCall && !m_vButton_boss_summon.a_bDisable);

    /// <summary>A popup has covered the field, which ends effects: the call goes on inviting.</summary>
    protected override void OnEnabled()
    {
        if (!m_vButton_boss_summon.a_bDisable)
            m_vBossSummonFX.PlayParticle();
    }

    public void OnTouchedSummonBoss()
    {
        if (a_vFieldMode is not { m_bBossFight: false, a_bStageEnd: false } vMode)
            return;
        vMode.CallBoss();
        UpdateBossSummonButton(true);
    }

    public void OnTouchedCamPosition()
    {
        var vOptions = Player.a_vUserOptionData;
        // A conquest has a place more than the road.
        vOptions.m_iCamPosition = vOptions.m_iCamPosition + 1 < a_iCamPositions ? vOptions.m_iCamPosition + 1 : 0;
        Player.SaveUserOptionData();
        if (a_vFieldMode is { a_vFieldCtrl: { Alive: true } vField } && G_GameFieldMGR.a_vCharUnit is { } vCharacter)
            vCharacter.UpdateCameraAnchor(vField.a_vCameraTransform);
        UpdateCamState();
    }

    public void UpdateCamState() => m_vLabel_cam_position.Text = $"cam {Player.a_vUserOptionData.m_iCamPosition + 1}";
}
