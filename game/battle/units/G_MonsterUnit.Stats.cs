namespace Lanternfall;

// What the level gives to all monsters, scaled by the row of each.
public partial class G_MonsterUnit
{
    /// <summary>Digits that a level adds.</summary>
    const double m_dHpGrow = 0.02391, m_dAttackGrow = 0.00967, m_dDefenseGrow = 0.01231;

    public BigInteger m_iAttack, m_iDefense;

    // Before debuffs.
    protected BigInteger m_iPrevAttack, m_iPrevDefense;
    protected float m_fPrevAttackSpeed, m_fPrevMoveSpeed;

    // What debuffs take: shares of attack and defence, amounts of the speeds.
    protected float m_fDecrease_Attack, m_fDecrease_Defense, m_fDecrease_AttackSpeed, m_fDecrease_MoveSpeed;
    protected List<G_DebuffCtrl> m_vDebuffList = [];
    static readonly Color m_vAngryColor = Color.Parse("ff9a8c");
    protected bool m_bAngryState;

    public BigInteger a_iAttack => m_iAttack;
    public BigInteger a_iDefense => m_iDefense;
    public List<G_DebuffCtrl> a_vDebuffList { get => m_vDebuffList; set => m_vDebuffList = value; }

    void InitStat(int iLevel)
    {
        var vRow = m_vMonsterData!;
        m_iInitHp = G_Calculator.GetRatio(LevelBase(iLevel, m_dHpGrow), vRow.a_fHP);
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
            m_iInitHp = G_Calculator.GetRatio(m_iInitHp,
                1 - (m_eMonsterType == GT_MonsterType.Boss ? vStatus.m_dDecrease_BossMonster_HP : vStatus.m_dDecrease_BaseMonster_HP));
        m_iHP = m_iInitHp;
        m_iAttack = m_iPrevAttack = G_Calculator.GetRatio(LevelBase(iLevel, m_dAttackGrow), vRow.a_fAttack);
        m_iDefense = m_iPrevDefense = G_Calculator.GetRatio(LevelBase(iLevel, m_dDefenseGrow), vRow.a_fDefense);
    }

    /// <summary>Levels beyond what a double can hold give the largest number that it does.</summary>
    static BigInteger LevelBase(int iLevel, double dGrow) => Numbers.ToBig((iLevel - 1) * 2.248 + Math.Pow(10, iLevel * dGrow) * 3.444);

    /// <summary>The temple's boss has lost its patience.</summary>
    public void NotifyMonsterAngryState(bool bState)
    {
        m_bAngryState = bState;
        m_vSkeleton!.Color = bState ? m_vAngryColor : Color.White;
        m_iPrevAttack *= G_Constant.m_iMonsterAngryPower;
        m_fPrevAttackSpeed *= G_Constant.m_fMonsterAngrySpeed;
        UpdateAttack();
        UpdateAttackSpeed();
    }

    void UpdateAttack() => m_iAttack = G_Calculator.GetRatio(m_iPrevAttack, 1 - m_fDecrease_Attack);
    void UpdateDefense() => m_iDefense = G_Calculator.GetRatio(m_iPrevDefense, 1 - m_fDecrease_Defense);
    void UpdateAttackSpeed() => m_fAttackSpeed = m_fPrevAttackSpeed - m_fDecrease_AttackSpeed;
    void UpdateMoveSpeed() => m_fMoveSpeed = m_fPrevMoveSpeed - m_fDecrease_MoveSpeed;

    public void ApplyDebuff(G_DebuffData vData)
    {
        int iType = (int)vData.a_eType;
        if (m_vDebuffList.Find(v => v.m_iType == iType) is { } vRunning)
            (vRunning.m_fValue, vRunning.m_fTime) = (vData.a_fValue, vData.a_fTime);
        else
            m_vDebuffList.Add(new G_DebuffCtrl(iType, vData.a_fValue, vData.a_fTime));
        SetDecrease(vData.a_eType, vData.a_fValue);
        m_vDebuffFXCtrl.UpdateVFX(iType, true);
    }

    void UpdateDebuffs()
    {
        for (int i = m_vDebuffList.Count - 1; i >= 0; i--)
        {
            var vDebuff = m_vDebuffList[i];
            if ((vDebuff.m_fTime -= Time.FixedStep) > 0)
                continue;
            SetDecrease((GT_DebuffType)vDebuff.m_iType, 0);
            m_vDebuffFXCtrl.UpdateVFX(vDebuff.m_iType, false);
            m_vDebuffList.RemoveAt(i);
        }
    }

    void SetDecrease(GT_DebuffType eType, float fValue)
    {
        switch (eType)
        {
            case GT_DebuffType.Decrease_Attack: m_fDecrease_Attack = fValue; UpdateAttack(); break;
            case GT_DebuffType.Decrease_Defense: m_fDecrease_Defense = fValue; UpdateDefense(); break;
            case GT_DebuffType.Decrease_AttackSpeed: m_fDecrease_AttackSpeed = fValue; UpdateAttackSpeed(); break;
            case GT_DebuffType.Decrease_MoveSpeed: m_fDecrease_MoveSpeed = fValue; UpdateMoveSpeed(); break;
        }
    }
}
