namespace Lanternfall;

// From a touch, or from the switch that uses skills by itself, to the character's use of the skill.
public partial class G_UISkillSystemCtrl
{
    /// <summary>Seconds between two skills that are used automatically.</summary>
    const float m_fAutoTime = 1.5f;

    /// <summary>Seconds from the touch to the skill, for one that has no shape.</summary>
    const float m_fMotionDelay = 0.5f;

    protected float m_fAutoTimer;

    /// <summary>UTC; until then no slot takes a touch.</summary>
    protected DateTime m_vGlobalCoolEndTime;

    /// <summary>Darkens the picture behind big skills.</summary>
    protected Animator? m_vBlackOutAnimator;

    public void OnTouchedSkillSlot(G_UISkillSlotCtrl vSlot)
    {
        if (Time.Left(m_vGlobalCoolEndTime, TimeSpan.FromSeconds(G_Constant.m_fGlobalSkillCoolTime)) > TimeSpan.Zero)
            return;
        if (m_vCharUnit == null)
        {
            EditorLog("G_UINewSkillSystemCtrl :: OnTouchedSkillSlot :: m_vCharunit is null !!", 2);
            return;
        }
        if (vSlot.a_vSkillData is not { } vSkill)
        {
            if (G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
                Hud?.ShowSkillPopup(null, GT_UIShortcutType.None);
            return;
        }
        if (!IsReady(vSkill))
            return;
        Cast(vSlot, vSkill);
        UpdateUserSkills(false);
        m_vGlobalCoolEndTime = Time.UtcNow.AddSeconds(G_Constant.m_fGlobalSkillCoolTime);
        SetGlobalCoolTimeByUseSkill(vSkill.a_iID);
    }

    bool IsReady(G_SkillData vSkill) =>
        vSkill.a_eApplyType == GT_SkillApplyType.Active && !m_vCharUnit!.m_vSkillUseList.Exists(v => v.m_iID == vSkill.a_iID && v.m_fCoolTime > 0);

    /// <summary>Starts the cooldown and the cast; nothing for a skill without numbers.</summary>
    void Cast(G_UISkillSlotCtrl vSlot, G_SkillData vSkill)
    {
        if (Row<G_SkillLevelData>(vSkill.a_iID) is not { } vLevel)
            return;
        float fCoolTime = G_Calculator.GetSkillCoolTime(vSkill.a_iID);
        vSlot.a_vSkillUseCtrl = new G_SkillUseCtrl(vSkill.a_iID, fCoolTime);
        m_vCharUnit!.m_vSkillUseList.Add(vSlot.a_vSkillUseCtrl);
        // On the game manager, so that the cast outlives changes of the screen.
        G_GameMGR.a_instance.StartRoutine(StartSkill(vSkill, vLevel));
        vSlot.OnPlayUseVFX(fCoolTime);
    }

    public IEnumerator StartSkill(G_SkillData vSkill, G_SkillLevelData vLevel)
    {
        var vField = G_GameFieldMGR.a_instance;
        if (vField.m_vCharUnit is { } vCharacter)
            vCharacter.StartSkillFX(vSkill.a_strIconSpriteKey);
        if (m_vCharUnit != null)
            m_vCharUnit.StartSkillMotion(vSkill);
        PlayCameraBlackOut(vSkill.a_iID);
        yield return Wait.Seconds(GetSkillDelayTime(vSkill.a_iID));
        // A new field is on its way: the skill is lost, its cooldown spent.
        if (!vField.a_bLoadFieldState && m_vCharUnit != null)
            m_vCharUnit.UseSkill(vSkill, vLevel);
    }

    public void PlayCameraBlackOut(int iSkillID)
    {
        if (Row<G_SkillShapeData>(iSkillID) is { a_eDarkEffectType: not GT_SkillDarkEffectType.None } vShape)
            PlayBlackOut((int)vShape.a_eDarkEffectType);
    }

    /// <summary>Darkens what lies behind the figures, from 1 (dusk) to 3 (night).</summary>
    public void PlayBlackOut(int iDegree)
    {
        if (m_vBlackOutAnimator != null)
            m_vBlackOutAnimator.Play($"BlackOut_{iDegree}");
    }

    public float GetSkillDelayTime(int iSkillID) => Row<G_SkillShapeData>(iSkillID)?.a_fMotionDelay ?? m_fMotionDelay;

    /// <summary>After a touch all others wait for a second, the automatic ones too.</summary>
    public void SetGlobalCoolTimeByUseSkill(int iSkillID)
    {
        foreach (var vSlot in m_arraySkillSlots)
            if (vSlot.a_vSkillData is { } vSkill && vSkill.a_iID != iSkillID)
                vSlot.SetGlobalCoolTime();
    }

    /// <summary>Each fixed step. Skills are only used in a fight; the time that has passed until then counts.</summary>
    public void AlwaysUpdate()
    {
        if (!m_bAutoSkill)
            return;
        m_fAutoTimer += Time.FixedStep;
        if (m_fAutoTimer < m_fAutoTime)
            return;
        if (m_vCharUnit is not { m_eState: GT_STATE.ATTACK or GT_STATE.SKILL } || G_GameFieldMGR.a_instance.a_bLoadFieldState)
            return;
        m_fAutoTimer = 0;
        foreach (var vSlot in m_arraySkillSlots)
            if (UseAutoSkill(vSlot))
                return;
    }

    /// <summary>False when the next slot may try.</summary>
    public bool UseAutoSkill(G_UISkillSlotCtrl vSlot)
    {
        if (m_vCharUnit == null || vSlot.a_vSkillData is not { } vSkill || !IsReady(vSkill))
            return false;
        Cast(vSlot, vSkill);
        return true;
    }
}
