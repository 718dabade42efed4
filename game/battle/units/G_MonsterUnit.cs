namespace Lanternfall;

/// <summary>Every monster and boss. It belongs to a pool: the mode of the field takes it out and hears of its death.</summary>
public partial class G_MonsterUnit : G_UnitBase
{
    public BigInteger m_iAttack, m_iDefense;
    public G_MonsterData? m_vMonsterData;
    protected bool m_bAggressive;
    protected List<G_DebuffCtrl> m_vDebuffList = [];

    public BigInteger a_iAttack => m_iAttack;
    public BigInteger a_iDefense => m_iDefense;
    public bool a_bAggressive => m_bAggressive;
    public List<G_DebuffCtrl> a_vDebuffList { get => m_vDebuffList; set => m_vDebuffList = value; }
    public G_MonsterData? a_vMonsterData => m_vMonsterData;

    /// <param name="vNotifyDie">Told of the death, and whether the field was only being cleared.</param>
    /// <param name="vNotifyReturn">Called when the body has faded.</param>
    public void Init(GT_TeamType eType, int iLevel, G_MonsterData vMonsterData, Action<bool>? vNotifyDie, Action? vNotifyReturn) { }

    public void Hit(BigInteger iDamage, bool bNormalAttack) { }

    /// <summary>Clears the field: nothing is earned by it.</summary>
    public void ForceKill() { }
    public void NotfiyFieldReset() { }
    public void SetAggressiveState(bool bState) { }
    public void NotifyMonsterAngryState(bool bState) { }
    public void BossSetActive(bool bState) { }
    public void BossSetProductionState(bool bState) { }
    public void PlaySpawnVFX() { }
    public void PlayFieldDropItemVFX() { }
    public void PlayGoldDropVFX() { }
    public void ApplyDebuff(G_DebuffData vData) { }
    public void UpdateTarget(G_CharacterUnit? vTarget) { }
}
