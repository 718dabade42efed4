namespace Lanternfall;

/// <summary>
/// A number that rises from a hit unit. It belongs to a pool: each showing sets everything anew and gives the
/// object back exactly once.
/// </summary>
public class G_UIDamageCtrl : G_UIBase
{
    Action? m_vNotfiyReturnObject;
    Routine? m_vProcess;

    /// <summary>One for each kind of hit: normal, critical, super critical, hyper critical.</summary>
    protected Label[] m_arrayDamageLabel;
    protected G_PlayParticle[] m_arrayDamageFX;
    protected Label? m_vBlockedLabel;
    protected Tween m_vTweenPosition;
    protected Tween m_vTweenAlpha;
    protected Tween m_vTweenScale;
    protected Tween m_vCritTween;

    /// <summary>Screen units that each further hit of an attack starts higher.</summary>
    protected float m_fYOffestByOrder = 70;

    /// <summary>Screen units that a number rises.</summary>
    protected float m_fYTargetOffest = 170;

    /// <summary>Seconds between the hits of an attack.</summary>
    protected float m_fTimeOffsetByOrder = 0.1f;

    /// <param name="iOrder">Place of the hit in its attack, from 0.</param>
    /// <param name="fMonsterSizeOffset">Screen units from the unit's place to its head.</param>
    public void ResetUI(BigInteger iDamage, GT_AttackDamageType eType, int iOrder, float fMonsterSizeOffset, Action? vReturnObject)
    {
        Stop();
        m_vNotfiyReturnObject = vReturnObject;
        foreach (var vLabel in m_arrayDamageLabel)
            vLabel.Object.SetActive(false);
        Show(m_vBlockedLabel, false);
        m_vProcess = G_GameMGR.a_instance.StartRoutine(ProcessDamage(iDamage, eType, iOrder, fMonsterSizeOffset));
    }

    public IEnumerator ProcessDamage(BigInteger iDamage, GT_AttackDamageType eType, int iOrder, float fMonsterSizeOffset)
    {
        if (iOrder > 0)
            yield return Wait.Seconds(iOrder * m_fTimeOffsetByOrder);
        if (this == null)
            yield break;
        if (eType > GT_AttackDamageType.Normal)
            m_vCritTween.Restart();
        int iKind = (int)eType - 1;
        m_arrayDamageLabel[iKind].Text = G_Calculator.GetLargeValue(iDamage);
        m_arrayDamageLabel[iKind].Object.SetActive(true);
        m_arrayDamageFX[iKind].PlayParticle();
        var vStart = new Vector3(0, fMonsterSizeOffset + m_fYOffestByOrder * iOrder + 40, 0);
        m_vTweenPosition.Position = (vStart, vStart + new Vector3(0, m_fYTargetOffest, 0));
        m_vTweenPosition.Restart();
        m_vTweenAlpha.Restart();
        m_vTweenScale.Restart();
    }

    /// <summary>The end of the longest tween; whoever needs the number back earlier calls it too.</summary>
    public void OnNotifyDamageTweenEnd()
    {
        Stop();
        var vReturn = m_vNotfiyReturnObject;
        m_vNotfiyReturnObject = null;
        vReturn?.Invoke();
    }

    /// <summary>Nothing of an earlier showing may write onto the next.</summary>
    void Stop()
    {
        m_vProcess?.Stop();
        m_vTweenPosition.Stop();
        m_vTweenAlpha.Stop();
        m_vTweenScale.Stop();
        m_vCritTween.Stop();
    }
}
