namespace Lanternfall;

public partial class G_CharacterUnit
{
    const float m_fNormalDustSize = 1.7f, m_fRideDustSize = 3;

    protected Figure m_vPetSkeleton;
    protected SceneObject m_vWeaponAnchor;
    protected Figure m_vWeaponSkeleton;
    protected SceneObject m_vWingSkeletonAnchor;
    protected Figure m_vWingSkeleton;
    protected SceneObject m_vDustSizeAnchor;
    protected Figure m_vMoveVFXSkeleton;

    protected Vector3 m_vNormalDustRightPos = new(0.36f, -0.01f, 0.01f), m_vNormalDustLeftPos = new(0.15f, -0.08f, 0.29f);
    protected Vector3 m_vRideDustRightPos = new(0.3f, -0.18f, -0.02f), m_vRideDustLeftPos = new(0.43f, -0.12f, 0.29f);
    protected float m_fWingLeftZOffset = -0.174f, m_fWingRightZOffset = 0.174f;

    bool IsRiding => m_eTransformType == GT_TransformType.Riding;

    /// <summary>A request that isn't forced is ignored while the character mounts, gets off or casts.</summary>
    public void SetState(GT_STATE eState, bool bForce)
    {
        if (bForce)
        {
            SetForceState(eState);
            SetObjectState(eState);
        }
        else
        {
            if (eState == GT_STATE.DIE)
                m_bProcessSkillMotion = false;
            if (m_bProcessTransforming || m_bProcessSkillMotion)
                return;
            SetState(eState);
        }
        if (eState == GT_STATE.ATTACK)
            PlayAttackMotion();
    }

    /// <summary>The speed of a dash lasts for the run that follows it.</summary>
    public override void SetState(GT_STATE eState)
    {
        if (eState != m_eState && m_eState != GT_STATE.DASH_MOVE)
            RestoreMoveSpeed();
        base.SetState(eState);
        SetObjectState(eState);
    }

    void RestoreMoveSpeed()
    {
        if (m_fOrgMoveSpeed <= 0)
            return;
        m_fMoveSpeed = m_fOrgMoveSpeed;
        m_fOrgMoveSpeed = 0;
    }

    public void SetForceState(GT_STATE eState)
    {
        if (eState == m_eState || m_eState == GT_STATE.DIE)
            return;
        m_eState = eState;
        if (eState == GT_STATE.DIE)
        {
            Die(false);
            PlayEverywhere("die", false);
        }
        else if (eState == GT_STATE.IDLE)
        {
            m_bProcessSkillMotion = false;
            PlayEverywhere("idle", true);
        }
    }

    void PlayEverywhere(string strName, bool bLoop)
    {
        Play(m_vSkeleton, GT_SkeletonTrackIndex.Character, strName, bLoop, 1);
        Play(m_vPetSkeleton, GT_SkeletonTrackIndex.PetRiding, strName, bLoop, 1);
        PlayWorn(strName, bLoop, 1);
    }

    /// <summary>Shows the present state on a figure that has just been changed.</summary>
    public void ForcedUpdateState()
    {
        switch (m_eState)
        {
            case GT_STATE.IDLE:
                SetAnimation("idle", true, 1, 1, 0);
                break;
            case GT_STATE.MOVE:
                SetAnimation("run", true, IsRiding ? 1 : MathF.Min(m_fMoveSpeed * m_fCharRunAniAccel, m_fFastestCharRun), 1, 0);
                break;
            case GT_STATE.ATTACK when IsRiding:
                // A new mount never ends the swing of the old one.
                SetState(GT_STATE.IDLE, true);
                break;
            case GT_STATE.DIE:
                SetAnimation("die", false, m_fAttackSpeed, 1, 0);
                break;
            case GT_STATE.SKILL:
                SetState(GT_STATE.IDLE, true);
                break;
        }
    }

    /// <summary>The stage is won. The next one ends it.</summary>
    public void Cheer()
    {
        SetState(GT_STATE.IDLE, true);
        if (!IsRiding)
            SetAnimation("cheer", false, 1, 1, (int)GT_SkeletonTrackIndex.Character);
    }

    /// <summary>For the pause between a stage and the next.</summary>
    public void SetAIUpdateState(bool bState)
    {
        if (m_eState == GT_STATE.DIE)
            return;
        SetState(GT_STATE.IDLE, true);
        m_bAIUpdate = bState;
    }

    /// <summary>Plays on whoever shows the character now, at that speed itself: a swing drawn a second long takes 1 / speed.</summary>
    protected override void SetAnimation(string strName, bool bLoop, float fSpeed, float fAccel, int iTrack)
    {
        Play(IsRiding ? m_vPetSkeleton : m_vSkeleton, (GT_SkeletonTrackIndex)iTrack, strName, bLoop, fSpeed);
        PlayWorn(strName, bLoop, fSpeed);
    }

    void PlayWorn(string strName, bool bLoop, float fSpeed)
    {
        m_vDustSizeAnchor.SetActive(m_eState == GT_STATE.MOVE);
        // Swings and casts move the weapon themselves.
        if (m_eState is not (GT_STATE.ATTACK or GT_STATE.SKILL))
            Play(m_vWeaponSkeleton, GT_SkeletonTrackIndex.Weapon, strName, bLoop, fSpeed);
        if (m_vWingSkeleton.Object.ActiveInHierarchy)
            Play(m_vWingSkeleton, GT_SkeletonTrackIndex.Wing, strName, bLoop, fSpeed);
    }

    static void Play(Figure? vFigure, GT_SkeletonTrackIndex eTrack, string strName, bool bLoop, float fSpeed)
    {
        if (vFigure == null)
            return;
        vFigure.Play((int)eTrack, strName, bLoop);
        vFigure.TimeScale = fSpeed;
    }

    public override void SetUnitDirection(GT_Direction eDirection)
    {
        bool bRight = eDirection == GT_Direction.Right;
        if (m_eState == GT_STATE.MOVE)
            PlaceWeapon(m_vWeaponRunPos_Field, m_vWeaponRunPos_Dungeon, bRight);
        m_vWingSkeletonAnchor.LocalPosition = m_vWingSkeletonAnchor.LocalPosition with { Z = bRight ? m_fWingRightZOffset : m_fWingLeftZOffset };
        m_vDustSizeAnchor.LocalPosition = DustPlace(bRight);
        base.SetUnitDirection(eDirection);
    }

    Vector3 DustPlace(bool bRight) => IsRiding
        ? bRight ? m_vRideDustRightPos : m_vRideDustLeftPos
        : bRight ? m_vNormalDustRightPos : m_vNormalDustLeftPos;

    void UpdateDustState()
    {
        float fSize = IsRiding ? m_fRideDustSize : m_fNormalDustSize;
        m_vDustSizeAnchor.LocalScale = new Vector3(fSize, fSize, 1);
        m_vDustSizeAnchor.LocalPosition = DustPlace(m_eDirection == GT_Direction.Right);
    }
}
