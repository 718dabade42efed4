namespace Lanternfall;

// Kills fill a gauge; then the leading pet can be ridden for a while.
public partial class G_CharacterUnit
{
    /// <summary>Above everything else that the fairy may be asked to play.</summary>
    const int m_iFairyTrack = 2000;

    /// <summary>Where the picture of a cast skill hangs, on foot and in the saddle.</summary>
    const float m_fSkillUseFX_NormalYPos = 0.129f, m_fSkillUseFX_RideYPos = 0.74f;

    public GT_TransformType m_eTransformType;
    public float m_fRidePoint;
    public float m_fRideMaxPoint;
    protected bool m_bPossibleRide;

    /// <summary>The speed on foot while riding; 0 otherwise.</summary>
    protected float m_fNormalModeMoveSpeed;

    /// <summary>Whose effects the character has. The player may choose another leader meanwhile.</summary>
    protected G_SupportUnitData? m_vRiddenPet;

    protected Routine? m_enumeratorPetRiding;
    protected G_PlayParticle m_vRidingVFX;
    protected G_PlayParticle m_vReleaseVFX;
    protected G_PlayParticle m_vRidingStateVFX;
    protected G_RandomMovingObject m_vWingFairyAnchor;
    protected Figure m_vWingFairySkeleton;

    public GT_TransformType a_eTransformType { get => m_eTransformType; set => m_eTransformType = value; }
    public float a_fRidePoint { get => m_fRidePoint; set => m_fRidePoint = value; }
    public float a_fRideMaxPoint => m_fRideMaxPoint;
    public bool a_bPossibleRide { get => m_bPossibleRide; set => m_bPossibleRide = value; }

    /// <summary>For a kill.</summary>
    public void AddRidePoint()
    {
        if (m_bPossibleRide || IsRiding)
            return;
        m_fRideMaxPoint = G_GameFieldMGR.a_instance.GetPetPointMax();
        int iGain = G_GameFieldMGR.a_instance.GetMonsterKillGetPetPoint();
        if (iGain == 0 || m_fRideMaxPoint == 0 || m_fRidePoint >= m_fRideMaxPoint)
            return;
        m_fRidePoint += iGain;
        if (m_fRidePoint >= m_fRideMaxPoint)
        {
            m_fRidePoint = m_fRideMaxPoint;
            m_bPossibleRide = true;
        }
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.UpdatePetRideGauge();
    }

    public void ChangePetRiding(bool bRide)
    {
        m_bProcessTransforming = true;
        if (bRide)
        {
            m_eTransformType = GT_TransformType.Riding;
            m_fRidePoint = 0;
            m_eSkeletonTrackIndex = GT_SkeletonTrackIndex.PetRiding;
        }
        else
        {
            m_eTransformType = GT_TransformType.Normal;
            m_bPossibleRide = false;
            m_eSkeletonTrackIndex = GT_SkeletonTrackIndex.Character;
        }
        m_enumeratorPetRiding = StartRoutine(ProcessPetRiding(bRide));
    }

    IEnumerator ProcessPetRiding(bool bRide)
    {
        RestoreMoveSpeed();
        SetState(GT_STATE.IDLE, true);
        if (bRide)
        {
            m_vRidingVFX.PlayParticle();
            yield return Wait.Seconds(0.2f);
            G_GameFieldMGR.a_instance.SetActivePet(false);
            yield return Wait.Seconds(0.2f);
            G_GameMGR.a_vGameSceneCtrl?.OnCameraShake(0.3f, 0.3f, 0);
            yield return Wait.Seconds(0.3f);
            ChangeTransforming(false);
        }
        else
        {
            m_vReleaseVFX.PlayParticle();
            yield return Wait.Seconds(0.2f);
            ChangeTransforming(false);
            G_GameFieldMGR.a_instance.SetActivePet(true);
        }
    }

    /// <summary>Shows the character on foot or in the saddle.</summary>
    /// <param name="bInitialize">Only that; nothing of what goes with it.</param>
    void ChangeTransforming(bool bInitialize)
    {
        // Their look alone can be chosen, too.
        bool bWing = Player.GetEquippedStateWing() || Player.a_vUserEquipmentData.m_dicWings.ContainsKey(Player.a_vUserOptionData.m_iWingSkinID);
        if (m_vSkeleton != null)
            m_vSkeleton.Object.SetActive(!IsRiding);
        m_vWeaponAnchor.SetActive(!IsRiding);
        m_vPetSkeleton.Object.SetActive(IsRiding);
        m_vWingSkeletonAnchor.SetActive(!IsRiding && bWing);
        ShowFairy(IsRiding && bWing);
        UpdateDustState();
        var vCast = m_vUseSkillFXAnimator.Object;
        vCast.LocalPosition = vCast.LocalPosition with { Y = IsRiding ? m_fSkillUseFX_RideYPos : m_fSkillUseFX_NormalYPos };
        if (!bInitialize)
            StartRoutine(UpdateTransformingState());
    }

    void ShowFairy(bool bShow)
    {
        m_vWingFairyAnchor.Object.SetActive(bShow);
        if (!bShow)
            return;
        m_vWingFairyAnchor.Initialize();
        m_vWingFairySkeleton.Play(m_iFairyTrack, "idle", true);
    }

    IEnumerator UpdateTransformingState()
    {
        yield return null;
        SetAttackEvent();
        m_iMaxAttackMotion = m_iMaxAttackMotion_PetRiding;
        yield return null;
        SetState(GT_STATE.IDLE, true);
        m_iNextAttackMotion = 0;
        m_bProcessTransforming = false;
        if (IsRiding)
        {
            G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StartPetHoldingTime();
            ApplyRidingEffect();
            m_vRidingStateVFX.PlayParticle();
        }
        else
        {
            ReleaseRidingEffect();
            m_vRidingStateVFX.StopParticle();
        }
    }

    void ApplyRidingEffect()
    {
        int iPet = Player.a_vUserGrowthData.GetCurrentPresetLeaderPet();
        m_vRiddenPet = Row<G_SupportUnitData>(iPet);
        if (m_vRiddenPet is null)
            return;
        foreach (var vEffect in m_vRiddenPet.a_vRideEffects)
            m_vStatus.m_vRidingEffectStatus.AddStatus(vEffect.a_eStatType, vEffect.a_fValue);
        m_fNormalModeMoveSpeed = m_fMoveSpeed;
        m_fMoveSpeed = Variable(GT_GlobalVariable.PET_RIDE_MOVE_SPEED);
    }

    void ReleaseRidingEffect()
    {
        if (m_vRiddenPet is null)
            return;
        foreach (var vEffect in m_vRiddenPet.a_vRideEffects)
            m_vStatus.m_vRidingEffectStatus.SubStatus(vEffect.a_eStatType, vEffect.a_fValue);
        m_vRiddenPet = null;
        m_fMoveSpeed = m_fNormalModeMoveSpeed;
        m_fNormalModeMoveSpeed = 0;
    }
}
