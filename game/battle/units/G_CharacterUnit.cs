namespace Lanternfall;

/// <summary>
/// The player's fighter. It swings a combo of three motions, whose hits come from the events of the weapon's
/// figure, not from a clock: while the weapon is switched off nobody is hit.
/// There are two ways to change its state. What moves it step by step uses <see cref="G_UnitBase.SetState"/>; all
/// others use the one that can be refused or forced.
/// </summary>
public partial class G_CharacterUnit : G_UnitBase
{
    const float m_fBaseMoveSpeed = 6, m_fBaseAttackSpeed = 1.4f;

    /// <summary>Seconds between looks for a nearer enemy.</summary>
    const float m_fTargetingTime = 0.2f;

    /// <summary>One blow that takes such a part of his life, or more, makes him flash.</summary>
    const int m_iHurtPart = 20;
    protected Tween m_vHurtFlash;

    protected bool m_bSetTargetEnemy;
    protected float m_fTargetTimer, m_fHpRegenTimer;

    /// <summary>Fights in a duel of the arena.</summary>
    protected bool m_bPVPFlag;

    /// <summary>Null for the opponent of a duel.</summary>
    protected G_UserGrowthData? m_vUserGrowthData;
    public G_CharacterUnitStatus m_vStatus;

    public bool a_bPVPFlag { get => m_bPVPFlag; set => m_bPVPFlag = value; }
    public G_CharacterUnitStatus a_vStatus => m_vStatus;
    public G_UserGrowthData? a_vUserGrowthData { get => m_vUserGrowthData; set => m_vUserGrowthData = value; }

    bool IsPlayer => m_eTeamType == GT_TeamType.Alliance;

    public override void ResetUnit()
    {
        base.ResetUnit();
        ForgetSwing();
        m_bAttackProcess = false;
        m_fHpRegenTimer = m_fTargetTimer = 0;
        m_bPVPFlag = false;
        // Or it would hide the pet of the next field.
        StopRoutine(m_enumeratorPetRiding);
        m_bPossibleRide = m_bProcessTransforming = false;
        m_eTransformType = GT_TransformType.Normal;
        m_fRidePoint = 0;
        m_eSkeletonTrackIndex = GT_SkeletonTrackIndex.Character;
        ChangeTransforming(true);
        ReleaseRidingEffect();
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.UpdatePetRideGauge();
        m_vStatus.ResetStatus(this);
        if (G_GameMGR.a_vGameSceneCtrl?.m_vSkillSystemUI is { } vBar)
            vBar.a_bAutoSkill = false;
        m_vSkillUseList.Clear();
        m_vBuffList.Clear();
        m_vDebuffList.Clear();
        m_vBuffFXCtrl.ResetCtrl();
        m_vDebuffFXCtrl.ResetCtrl();
        if (m_vCameraProduction == null)
            m_vCameraProduction = m_vMainCameraAnchor.GetComponent<G_MainCameraProduction>();
        StopRoutine(m_enumeratorAggressive);
        m_iBossGaugeGetValue = m_iBossGaugeMaxValue = 0;
    }

    /// <param name="vCamera">Hung on the character; null for the opponent of a duel.</param>
    public void Init(GT_TeamType eTeam, SceneObject? vCamera)
    {
        Init(eTeam, GT_UnitType.Character);
        if (vCamera != null)
        {
            vCamera.SetParent(m_vMainCameraAnchor);
            vCamera.LocalPosition = vCamera.LocalEuler = default;
        }
        m_fBonusAttackRange = G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Dungeon_Special ? 1 : 0;
        InitStatus();
        if (IsPlayer)
        {
            m_vUserGrowthData = Player.a_vUserGrowthData;
            G_GameMGR.a_vGameSceneCtrl?.OnClearCharMessage();
            G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateCharIcon();
            // A new field ends all buffs.
            G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.ResetSkillBuff();
        }
        m_vDustSizeAnchor.LocalPosition = new Vector3(0, 0, 0.182f);
        m_vMoveVFXSkeleton.Play(0, "run", true);
        UpdateCostume();
        UpdateWeaponShape();
        UpdateWingShape();
        UpdateTransformShape();
        m_vWeaponAnchor.SetActive(true);
        SetAttackEvent();
        m_iMaxAttackMotion = m_iMaxAttackMotion_Normal;
        m_vRidingStateVFX.StopParticle();
        SetState(GT_STATE.IDLE, true);
        m_bInitialize = true;
        if (G_GameMGR.a_vGameSceneCtrl is { } vScene)
            StartRoutine(vScene.ResetSkillSystemUI());
    }

    void InitStatus()
    {
        if (IsPlayer)
        {
            m_vStatus.ResetStatus(this);
            m_vStatus.InitializeStatus();
            m_vStatus.UpdateAllStatus();
            G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateBattlePower(true);
        }
        UpdateMoveSpeed();
        UpdateAttackSpeed();
        m_iHP = m_iInitHp = Numbers.ToBig(m_vStatus.m_dHP);
        ShowHp();
    }

    void ShowHp()
    {
        if (IsPlayer)
            G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateHp(m_iHP, m_iInitHp);
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (!m_bInitialize || !m_bAIUpdate)
            return;
        UpdateTarget();
        UpdateCombo();
        UpdateSkillTimes();
        UpdateRecovery();
    }

    /// <summary>A nearer enemy takes the place of the old target, also in the middle of a swing.</summary>
    void UpdateTarget()
    {
        if (m_eState is not (GT_STATE.ATTACK or GT_STATE.DIE))
            m_bSetTargetEnemy = IsDashing || !IsFightHeld;
        if (m_bSetTargetEnemy && Due(ref m_fTargetTimer, m_fTargetingTime))
            m_vTarget = FindTarget();
    }

    bool IsDashing => !IsRiding && m_eState is GT_STATE.DASH_READY or GT_STATE.DASH_MOVE;

    /// <summary>A boss makes its entrance, or a challenge is over.</summary>
    static bool IsFightHeld => G_GameFieldMGR.a_instance is var vField
        && (vField.a_eSubType is GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials
            ? vField.GetCurrentFieldStageEnd() : vField.GetBossSpawnState());

    G_UnitBase? FindTarget() => G_GameFieldMGR.a_instance.GetTargetEnemy(Object.Position, GetTargetUnitType(), false);

    void UpdateRecovery()
    {
        if (!IsPlayer || !m_bAlive || !Due(ref m_fHpRegenTimer, G_Constant.m_fCharHpRegenTime))
            return;
        m_iHP = BigInteger.Min(m_iHP + Numbers.ToBig(m_vStatus.m_dRecovery), m_iInitHp);
        ShowHp();
    }

    /// <summary>A blow of a monster. In challenges and duels it does no harm.</summary>
    public void Hit(G_UnitBase vAttacker)
    {
        if (!G_CharacterUnitStatus.a_bMonstersHurt || m_bProcessSkillMotion || G_GameFieldMGR.a_instance.a_eSubType
            is GT_FieldSubType.None or GT_FieldSubType.Dungeon_TreasureHouse or GT_FieldSubType.Dungeon_HallOfTrials or GT_FieldSubType.Arena_1)
            return;
        var iBefore = m_iHP;
        Hit(m_vStatus.GetHitDamage(vAttacker));
        if ((iBefore - m_iHP) * m_iHurtPart >= m_iInitHp)
            m_vHurtFlash.Restart();
        ShowHp();
    }

    /// <summary>Death is the end of the stage. A challenge and a duel end by their clocks.</summary>
    protected override void Die(bool bForce)
    {
        if (!m_bAlive)
            return;
        base.Die(bForce);
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.StopUpdatePetHoldingTime();
        G_GameMGR.a_vGameSceneCtrl?.OnShowCharMessage(G_Text.Get("text_key_char_die"));
        if (G_GameFieldMGR.a_instance.a_vMode?.EndByDeath() is { } vResult)
            StartRoutine(vResult);
    }

    /// <summary>A boss makes its entrance on that side.</summary>
    public void StartBossFight(GT_Direction eSide)
    {
        SetUnitDirection(eSide);
        m_vTarget = null;
    }

    public void UpdateAttackSpeed()
    {
        m_fAttackSpeed = m_vStatus.m_fAttackSpeed + m_fBaseAttackSpeed;
    }

    /// <summary>During a dash or a ride the new speed waits for the end of it.</summary>
    public void UpdateMoveSpeed()
    {
        float fSpeed = m_vStatus.m_fMoveSpeed + m_fBaseMoveSpeed;
        if (m_fNormalModeMoveSpeed > 0)
            m_fNormalModeMoveSpeed = fSpeed;
        else if (m_fOrgMoveSpeed > 0)
            m_fOrgMoveSpeed = fSpeed;
        else
            m_fMoveSpeed = fSpeed;
    }

    public void UpdateMaxHP()
    {
        m_iInitHp = Numbers.ToBig(m_vStatus.m_dHP);
        ShowHp();
    }

    /// <summary>What raises the HP counts in the running fight. Wounds stay as bad as they were.</summary>
    internal void TakeNewHP()
    {
        var iBefore = m_iInitHp;
        if (m_bAlive && iBefore > 0)
            m_iHP = BigInteger.Max(m_iHP * Numbers.ToBig(m_vStatus.m_dHP) / iBefore, 1);
        UpdateMaxHP();
    }
}
