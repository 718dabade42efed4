namespace Lanternfall;

/// <summary>
/// Its gauge fills with kills; full, it takes a touch and the hero mounts the pet. While riding the gauge counts down the
/// time that is left, without taking touches; at its end the hero dismounts.
/// </summary>
public class G_UIRideButtonCtrl : G_UIBase
{
    /// <summary>Seconds of riding that are left, and that there are in all.</summary>
    protected float m_fHoldingTimer, m_fHoldingTime;

    protected bool m_bSubGauge;

    /// <summary>Takes the touches.</summary>
    protected TouchArea m_vButton_collider;
    protected Sprite m_vSprite_gauge;

    // The light around a full gauge.
    protected Sprite m_vSprite_effect;
    protected Tween m_vTweenEffect;

    /// <summary>The gauge counts down. Fields set it also while nobody rides; then it reads false.</summary>
    public bool a_bSubGauge { get => m_bSubGauge && a_bRiding; set => m_bSubGauge = value; }

    static G_CharacterUnit? a_vCharacter => G_GameFieldMGR.a_vCharUnit;

    /// <summary>In the saddle: who still mounts has no time that could run out.</summary>
    static bool a_bRiding => a_vCharacter is { m_eTransformType: GT_TransformType.Riding, a_bProcessTransforming: false };

    static bool a_bFull => a_vCharacter is { m_fRideMaxPoint: > 0 } vCharacter && vCharacter.m_fRidePoint >= vCharacter.m_fRideMaxPoint;

    /// <summary>Also each time that a popup uncovers the field: a full gauge invites as before.</summary>
    public void ResetCtrl()
    {
        m_fHoldingTime = Variable(GT_GlobalVariable.PET_RIDE_TIME_S);
        m_vButton_collider.Enabled = !a_bSubGauge;
        ShowGauge();
        ShowFull(a_bFull);
    }

    /// <summary>After every change of the points.</summary>
    public void UpdateCtrl()
    {
        ShowGauge();
        if (!a_bFull)
            return;
        ShowFull(true);
        if (Player.a_vUserLocalData.a_bSkillAutoState)
            G_GameMGR.a_instance.StartRoutine(AutoRide());
    }

    void ShowGauge()
    {
        if (a_bSubGauge)
            m_vSprite_gauge.FillAmount = m_fHoldingTimer / m_fHoldingTime;
        else if (a_vCharacter is { m_fRidePoint: > 0 } vCharacter)
            m_vSprite_gauge.FillAmount = vCharacter.m_fRidePoint / vCharacter.m_fRideMaxPoint;
        else
            m_vSprite_gauge.FillAmount = 0;
    }

    void ShowFull(bool bState)
    {
        m_vSprite_effect.Object.SetActive(bState);
        m_vTweenEffect.Enabled = bState;
        if (bState)
            m_vTweenEffect.PlayForward();
        else
            m_vTweenEffect.ResetToStart();
    }

    static IEnumerator AutoRide()
    {
        yield return Wait.Seconds(0.1f);
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.AutoPetRide();
    }

    /// <summary>The character has mounted.</summary>
    public void StartHoldingTime()
    {
        if (!a_bRiding)
            return;
        m_bSubGauge = true;
        m_fHoldingTimer = m_fHoldingTime;
        m_vButton_collider.Enabled = false;
        ShowFull(false);
    }

    /// <summary>Time stands still while a boss makes its entrance.</summary>
    /// <param name="fTime">Seconds that have passed.</param>
    public void UpdateSubGauge(float fTime)
    {
        if (!a_bRiding || G_GameFieldMGR.a_instance.GetBossSpawnState())
            return;
        m_fHoldingTimer -= fTime;
        if (m_fHoldingTimer <= 0)
        {
            m_fHoldingTimer = 0;
            m_bSubGauge = false;
            a_vCharacter!.ChangePetRiding(false);
            ResetCtrl();
        }
        ShowGauge();
    }
}
