namespace Lanternfall;

/// <summary>
/// Every monster and boss. The mode of the field takes it from a pool, gives it a row, a level and its target, and
/// hears of its death. It roams about the place where it appeared until the character comes near, then it fights.
/// </summary>
public partial class G_MonsterUnit : G_UnitBase
{
    protected GT_MonsterType m_eMonsterType;
    public G_MonsterData? m_vMonsterData;

    /// <summary>Told whether the field is only being cleared.</summary>
    protected Action<bool>? m_vNotifyDie;

    /// <summary>Called when the body has faded.</summary>
    protected Action? m_vNotifyReturn;

    public G_MonsterData? a_vMonsterData => m_vMonsterData;

    public override void ResetUnit()
    {
        base.ResetUnit();
        m_vNotifyDie = null;
        m_vNotifyReturn = null;
        m_vHpBarCtrl = null;
        m_vSkeleton!.Object.LocalScale = Vector3.One;
        m_vSkeleton.Object.LocalPosition = default;
        ShowBody(true);
        SetAggressiveState(false);
        m_fAgroTimer = 0;
        m_fPatrolTimer = 0.6f;
        m_vSpawnOriginPos = m_vAgroTargetPos = default;
        m_bPatrolArrive = false;
        m_bIsSpawnProduction = false;
        m_fDecrease_Attack = m_fDecrease_Defense = m_fDecrease_AttackSpeed = m_fDecrease_MoveSpeed = 0;
        m_vDebuffList.Clear();
        m_vDebuffFXCtrl.ResetCtrl();
        m_bAngryState = false;
        m_vSkeleton.Color = Color.White;
        m_bDieTween = false;
        Object.Aside = default;
    }

    public void Init(GT_TeamType eType, int iLevel, G_MonsterData vMonsterData, Action<bool>? vNotifyDie, Action? vNotifyReturn)
    {
        Init(eType, GT_UnitType.Monster);
        m_vMonsterData = vMonsterData;
        m_eMonsterType = vMonsterData.a_eType;
        m_vNotifyDie = vNotifyDie;
        m_vNotifyReturn = vNotifyReturn;
        InitStat(iLevel);
        InitLook(vMonsterData);
        if (Row<G_MonsterStatusData>(vMonsterData.a_iStatusID) is { } vStatus)
        {
            m_fAttackCoolTime = vStatus.a_fAttackCoolTime;
            m_fAttackRange = vStatus.a_fAttackRange;
            m_fAttackSpeed = m_fPrevAttackSpeed = vStatus.a_fAttackSpeed;
            m_fMoveSpeed = m_fPrevMoveSpeed = vStatus.a_fMoveSpeed;
        }
        if (vMonsterData.a_bIsAggressive)
        {
            m_bAggressive = true;
        }
        else
        {
            m_fPatrolTimer = 1;
            m_vSpawnOriginPos = Object.Position;
        }
        m_vDashFollowRandomAnchor = new Vector3(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), 0);
        m_bInitialize = true;
    }

    /// <summary>Gives the monster its target; the mode does so once.</summary>
    public void UpdateTarget(G_CharacterUnit? vTarget) => m_vTarget = vTarget;

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (!m_bInitialize || !m_bAlive)
            return;
        UpdateAggression();
        UpdateDebuffs();
    }

    protected override void Die(bool bForce)
    {
        if (!m_bAlive)
            return;
        base.Die(bForce);
        m_vNotifyDie?.Invoke(bForce);
        ReleaseHpBar();
        m_vDebuffFXCtrl.ResetCtrl();
        StartRoutine(WaitForDie());
        if (bForce)
            return;
        Player.a_vUserMissionData.Report(GT_MissionType.Kill_Monster, 1);
        G_GameFieldMGR.a_vCharUnit?.AddBossChalllengePoint();
    }

    IEnumerator WaitForDie()
    {
        yield return Wait.Seconds(m_vSkeleton!.GetEntry(0)?.Length ?? 0);
        m_vNotifyReturn?.Invoke();
    }

    /// <summary>Clears the monster away: nothing is earned by it.</summary>
    public void ForceKill()
    {
        Die(true);
        SetState(GT_STATE.DIE);
    }

    /// <summary>Before the field takes it back.</summary>
    public void NotfiyFieldReset() => ReleaseHpBar();

    void ReleaseHpBar()
    {
        if (m_vHpBarCtrl != null)
            m_vHpBarCtrl.NotifyDie();
        m_vHpBarCtrl = null;
    }
}
