namespace Lanternfall;

// A cast: the bar starts its effect and its motion, waits, and then uses the skill.
public partial class G_CharacterUnit
{
    /// <summary>Skills that are cooling down.</summary>
    public List<G_SkillUseCtrl> m_vSkillUseList = [];

    protected Sprite m_vUseSkillFXSprite;
    protected Animator m_vUseSkillFXAnimator;
    protected G_PlayParticle[] m_arrayUseSkillVFX = [];

    public List<G_SkillUseCtrl> a_vSkillUseList { get => m_vSkillUseList; set => m_vSkillUseList = value; }

    /// <summary>Shows the picture of the skill above the character.</summary>
    public void StartSkillFX(string strIconSpriteKey)
    {
        m_vUseSkillFXSprite.Picture = strIconSpriteKey;
        m_vUseSkillFXAnimator.Play("SkillCastingPlay");
        StartRoutine(StartUseSkillEffect());
    }

    IEnumerator StartUseSkillEffect()
    {
        yield return Wait.Seconds(0.3f);
        foreach (var vEffect in m_arrayUseSkillVFX)
        {
            vEffect.PlayParticle();
            yield return Wait.Seconds(0.15f);
        }
    }

    /// <summary>Ends with an event of the motion, see <see cref="EndSkillMotion"/>. On the pet's back there is none.</summary>
    public void StartSkillMotion(G_SkillData? vSkill)
    {
        if (IsRiding)
            return;
        if (!m_bInitialize)
        {
            m_bProcessSkillMotion = false;
            SetState(GT_STATE.IDLE, true);
            return;
        }
        if (vSkill is null || !m_bAlive || m_eState == GT_STATE.SKILL || m_bProcessTransforming)
            return;
        SetState(GT_STATE.SKILL, false);
        if (Row<G_SkillShapeData>(vSkill.a_iID) is { } vShape)
        {
            bool bBareHands = vShape.a_iMotionType != 0;
            string strMotion = bBareHands ? "range_skill" : "forward_skill";
            SetAnimation(strMotion, false, 1, 1, 0);
            if (bBareHands)
                m_vWeaponAnchor.SetActive(false);
            else
                Play(m_vWeaponSkeleton, GT_SkeletonTrackIndex.Weapon, strMotion, false, 1);
        }
        m_bProcessSkillMotion = true;
    }

    void EndSkillMotion()
    {
        m_bProcessSkillMotion = false;
        SetState(GT_STATE.IDLE, false);
    }

    public void UseSkill(G_SkillData vSkill, G_SkillLevelData? vLevel)
    {
        if (vLevel is null || vSkill.a_eType == GT_SkillType.Shoot && !IsTargetExist())
            return;
        if (vLevel.a_iBuffID != 0)
            ApplyBuff(Row<G_BuffData>(vLevel.a_iBuffID));
        G_GameFieldMGR.a_instance.CreateSkill(this, vSkill, vLevel);
    }

    /// <summary>A step of the skill's hit area has found these.</summary>
    public void NotifySkillHit(G_SkillBase vSkill, List<G_UnitBase>? vDetected)
    {
        if (vDetected is null || vSkill.a_vLevelData is not { } vLevel)
            return;
        float fStrength = GetSkillStrength(vLevel);
        for (int i = 0; i < vDetected.Count; i++)
        {
            var vTarget = vDetected[i];
            // Those who are skipped count among the targets all the same.
            if (vTarget == null || !vTarget.m_bAlive || vTarget.a_eUnitType == GT_UnitType.Summons)
                continue;
            StrikeWithSkill(vTarget, fStrength, vLevel);
            if (vLevel.a_iMaxTargetCount != 0 && i + 1 >= vLevel.a_iMaxTargetCount)
                return;
        }
    }

    void StrikeWithSkill(G_UnitBase vTarget, float fStrength, G_SkillLevelData vLevel)
    {
        BigInteger iDamage = 0;
        var eType = GT_AttackDamageType.Normal;
        if (vTarget is G_MonsterUnit)
            iDamage = m_vStatus.GetSkillDamage(out eType, fStrength, vTarget) / Math.Max(vLevel.a_iDetectCount, 1);
        int iHits = Math.Max(vLevel.a_iHitCount, 1);
        if (vTarget is G_MonsterUnit vMonster)
            vMonster.Hit(iDamage, false);
        else if (vTarget is G_CharacterUnit)
            TellArena(iDamage);
        ShowDamage(vTarget, iDamage / iHits, eType, iHits);
    }

    /// <summary>The skill's share of the attack at the level that the player has paid for.</summary>
    static float GetSkillStrength(G_SkillLevelData vLevel) =>
        G_Calculator.GetSkillDamageRate(vLevel.a_iID, Math.Max(Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(vLevel.a_iID)?.m_iLevel ?? 1, 1));

    /// <summary>Cooldowns, buffs and debuffs run out.</summary>
    void UpdateSkillTimes()
    {
        for (int i = m_vSkillUseList.Count - 1; i >= 0; i--)
            if ((m_vSkillUseList[i].m_fCoolTime -= Time.FixedStep) <= 0)
                m_vSkillUseList.RemoveAt(i);
        UpdateBuffs();
        UpdateDebuffs();
    }
}
