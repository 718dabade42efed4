namespace Lanternfall;

/// <summary>The leading pet. It roams beside the character until it is ridden.</summary>
public class G_PetUnit : G_UnitBase
{
    /// <summary>Seconds between two places to walk to, arrived or not.</summary>
    const float m_fStateTime = 0.7f;
    const float m_fFastestRun = 5;

    /// <summary>A pet is shown and roams.</summary>
    protected bool m_bEnable;
    protected Vector3 m_vTargetPos;
    protected float m_fStateTimer;
    protected G_SupportUnitData? m_vBaseData;

    /// <summary>It roams about this place beside the character.</summary>
    protected SceneObject m_vAnchor;

    /// <summary>Shown when the character mounts it.</summary>
    protected G_PlayParticle m_vRidingVFX;

    public int GetPetID() => m_vBaseData?.a_iID ?? 0;

    public override void ResetUnit()
    {
        base.ResetUnit();
        StopAllRoutines();
        Show(false);
        m_vRidingVFX.DisableObject();
        m_vTargetPos = default;
    }

    /// <param name="iPetID">0 for none.</param>
    public void Init(int iPetID)
    {
        Init(GT_TeamType.Alliance, GT_UnitType.Pet);
        m_vBaseData = Row<G_SupportUnitData>(iPetID);
        if (G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Arena || m_vBaseData is null)
        {
            Show(false);
            m_vRidingVFX.DisableObject();
            return;
        }
        Show(true);
        m_vTargetPos = Object.Position = m_vAnchor.Position;
        m_vUnitAnchor!.LocalScale = new Vector3(m_fUnitSize);
        StartRoutine(ResetShape(m_vBaseData.a_strAttachmentName));
    }

    /// <summary>Another pet leads now; it takes the place of the old one.</summary>
    public void UpdatePetShape()
    {
        m_vBaseData = Row<G_SupportUnitData>(Player.a_vUserGrowthData.GetCurrentPresetLeaderPet());
        Show(true);
        if (m_vBaseData is not null)
            StartRoutine(ResetShape(m_vBaseData.a_strAttachmentName));
    }

    /// <summary>The player may choose another pet, or none, while riding: what is ridden isn't seen beside the rider.</summary>
    void Show(bool bShow)
    {
        m_bEnable = bShow && m_vBaseData is not null && G_GameFieldMGR.a_vCharUnit is not { m_eTransformType: GT_TransformType.Riding };
        m_vUnitAnchor!.SetActive(m_bEnable);
    }

    IEnumerator ResetShape(string strShape)
    {
        yield return Wait.EndOfFrame;
        InitShape(strShape);
        yield return Wait.EndOfFrame;
        m_bInitialize = true;
    }

    /// <summary>False when the character mounts it, true when it gets off.</summary>
    public void SetActive(bool bState)
    {
        if (bState)
        {
            Show(true);
            if (G_GameFieldMGR.a_vCharUnit is { } vCharacter)
                Object.Position = vCharacter.Object.Position;
            return;
        }
        SetState(GT_STATE.IDLE);
        m_vRidingVFX.EnableObject();
        m_vRidingVFX.PlayParticle();
        StartRoutine(SetRiding());
    }

    IEnumerator SetRiding()
    {
        yield return Wait.Seconds(0.1f);
        Show(false);
        yield return Wait.Seconds(0.2f);
        m_vRidingVFX.StopParticle();
        m_vRidingVFX.DisableObject();
    }

    protected override void OnFixedStep()
    {
        if (!m_bInitialize || !m_bEnable || !m_bAIUpdate)
            return;
        if (Due(ref m_fStateTimer, m_fStateTime))
        {
            float fWay = Chance.Range(-5f, 5f);
            var vAnchor = m_vAnchor.Position;
            m_vTargetPos = new Vector3(vAnchor.X + fWay, Object.Position.Y, vAnchor.Z + fWay);
            SetState(GT_STATE.MOVE);
        }
        UpdateMovePos();
    }

    protected override void UpdateMovePos()
    {
        SetTargetDirection(m_vTargetPos);
        if (Vector3.Distance(Object.Position, m_vTargetPos) < 0.1f)
            SetState(GT_STATE.IDLE);
        else
            WalkTo(m_vTargetPos);
    }

    public override void SetState(GT_STATE eState)
    {
        if (eState == m_eState)
            return;
        m_eState = eState;
        if (eState == GT_STATE.MOVE)
            SetAnimation("run_2", true, MathF.Min(m_fMoveSpeed * m_fPetRunAniAccel, m_fFastestRun), 1, 0);
        else if (eState == GT_STATE.IDLE)
            SetAnimation("idle_2", true, 1, 1, 0);
    }
}
