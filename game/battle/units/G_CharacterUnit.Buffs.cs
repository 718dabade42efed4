namespace Lanternfall;

public partial class G_CharacterUnit
{
    /// <summary>Seconds between the calls by which an aggressive buff wakes all monsters.</summary>
    const float m_fAggressiveTime = 0.5f;

    public List<G_BuffCtrl> m_vBuffList = [];
    public List<G_DebuffCtrl> m_vDebuffList = [];
    protected Routine? m_enumeratorAggressive;
    protected G_BuffFXCtrl m_vBuffFXCtrl;
    protected G_DebuffFXCtrl m_vDebuffFXCtrl;

    public List<G_BuffCtrl> a_vBuffList { get => m_vBuffList; set => m_vBuffList = value; }
    public List<G_DebuffCtrl> a_vDebuffList { get => m_vDebuffList; set => m_vDebuffList = value; }

    /// <summary>Of one kind only the strongest counts: a weaker or equal one changes nothing, not even the time.</summary>
    public void ApplyBuff(G_BuffData? vBuff)
    {
        if (vBuff is null)
            return;
        if (vBuff.a_eType == GT_BuffType.Aggressive)
        {
            StopRoutine(m_enumeratorAggressive);
            m_enumeratorAggressive = G_GameMGR.a_instance.StartRoutine(AggressiveSkillActivate(vBuff.a_fTime));
            return;
        }
        int iType = (int)vBuff.a_eType;
        var vRunning = m_vBuffList.Find(v => v.m_iType == iType);
        if (vRunning is null)
            m_vBuffList.Add(new G_BuffCtrl(iType, vBuff.a_fValue, vBuff.a_fTime));
        else if (vBuff.a_fValue > vRunning.m_fValue)
            (vRunning.m_fValue, vRunning.m_fTime) = (vBuff.a_fValue, vBuff.a_fTime);
        else
            return;
        m_vStatus.m_vBuffStatus.InsertBuffStatus(vBuff.a_eType, vBuff.a_fValue);
        G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateBuff(m_vBuffList);
        m_vBuffFXCtrl.UpdateVFX(iType, true);
    }

    void UpdateBuffs()
    {
        for (int i = m_vBuffList.Count - 1; i >= 0; i--)
        {
            var vBuff = m_vBuffList[i];
            if ((vBuff.m_fTime -= Time.FixedStep) > 0)
                continue;
            m_vStatus.m_vBuffStatus.InitBuffStatus((GT_BuffType)vBuff.m_iType, vBuff.m_fValue);
            // The panel leaves out what has no time left.
            G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateBuff(m_vBuffList);
            m_vBuffFXCtrl.UpdateVFX(vBuff.m_iType, false);
            m_vBuffList.RemoveAt(i);
        }
    }

    /// <summary>Runs on the game manager, so that it outlives whatever ends the character's own routines.</summary>
    static IEnumerator AggressiveSkillActivate(float fTime)
    {
        for (; fTime >= 0; fTime -= m_fAggressiveTime)
        {
            foreach (var vUnit in G_GameFieldMGR.a_instance.m_vEnemyList)
                if (vUnit is G_MonsterUnit { Alive: true } vMonster)
                    vMonster.SetAggressiveState(true);
            yield return Wait.Seconds(m_fAggressiveTime);
        }
    }

    public void ApplyDebuff(G_DebuffData? vDebuff)
    {
        if (vDebuff is null)
            return;
        int iType = (int)vDebuff.a_eType;
        if (m_vDebuffList.Find(v => v.m_iType == iType) is { } vRunning)
        {
            // Only the new value is given back at its end.
            m_vStatus.m_vDebuffStatus.SubDebuffStatus(vDebuff.a_eType, vRunning.m_fValue);
            (vRunning.m_fValue, vRunning.m_fTime) = (vDebuff.a_fValue, vDebuff.a_fTime);
        }
        else
            m_vDebuffList.Add(new G_DebuffCtrl(iType, vDebuff.a_fValue, vDebuff.a_fTime));
        m_vStatus.m_vDebuffStatus.AddDebuffStatus(vDebuff.a_eType, vDebuff.a_fValue);
        m_vDebuffFXCtrl.UpdateVFX(iType, true);
    }

    void UpdateDebuffs()
    {
        for (int i = m_vDebuffList.Count - 1; i >= 0; i--)
        {
            var vDebuff = m_vDebuffList[i];
            if ((vDebuff.m_fTime -= Time.FixedStep) > 0)
                continue;
            m_vStatus.m_vDebuffStatus.SubDebuffStatus((GT_DebuffType)vDebuff.m_iType, vDebuff.m_fValue);
            m_vDebuffFXCtrl.UpdateVFX(vDebuff.m_iType, false);
            m_vDebuffList.RemoveAt(i);
        }
    }

    /// <summary>Any value from 0 on heals completely.</summary>
    public void NotifyHealActive(float fValue)
    {
        m_iHP = BigInteger.Min(m_iHP + m_iInitHp + Numbers.ToBig(fValue), m_iInitHp);
        ShowHp();
    }
}
