namespace Lanternfall;

public partial class G_MonsterUnit
{
    /// <summary>World units from the head to the bar.</summary>
    const float m_fBarHeight = 0.12f;

    /// <summary>World units that a blade reaches into its target.</summary>
    const float m_fBlowDepth = 0.7f;

    const int m_iHitTween = 10, m_iDieTween = 20, m_iLandTween = 30;

    /// <summary>The flash of its death has begun.</summary>
    protected bool m_bDieTween;

    /// <summary>Taken at the first hit. Bosses have theirs at the top of the screen.</summary>
    protected G_UIHpBarCtrl? m_vHpBarCtrl;

    protected override void Attack()
    {
        if (!m_bAttackable || !m_bAlive)
            return;
        if (m_vMonsterData!.a_iID == G_Constant.m_iMonsterRedDragonID)
            G_SoundManager.a_instance.PlayOnGame("dragon_attack", true);
        base.Attack();
    }

    protected override void ProcessAttack()
    {
        if (m_vTarget is G_CharacterUnit { Alive: true } vCharacter)
            vCharacter.Hit(this);
        else if (m_vTarget != null)
            m_vTarget.Hit(m_iAttack);
    }

    /// <param name="bNormalAttack">A swing; false for skills, which bring their own effects.</param>
    public void Hit(BigInteger iDamage, bool bNormalAttack)
    {
        if (bNormalAttack && Player.a_vUserOptionData.m_bNormalHitVFXState)
            PlayBlow(m_vHitVFX);
        var (eField, eSubType) = (G_GameMGR.a_instance.a_eGameMode, G_GameFieldMGR.a_instance.a_eSubType);
        // Challenges count what is dealt; their monsters lose nothing.
        bool bCounted = eField == GT_FieldType.Dungeon_Special && eSubType != GT_FieldSubType.Dungeon_TempleDestiny;
        if (bCounted)
            G_GameFieldMGR.a_instance.m_vFieldChallengeCtrl!.OnAddTotalDamage(iDamage);
        else if (eField is GT_FieldType.Stage or GT_FieldType.Dungeon_Normal or GT_FieldType.Wing_Trial or GT_FieldType.Dungeon_Special)
            Hit(iDamage);
        PlayHitTween();
        if (!m_bAlive)
            return;
        if (m_eMonsterType == GT_MonsterType.Normal && !bCounted && eField != GT_FieldType.Wing_Trial)
            ShowHpBar();
        else
            ShowBossHp();
    }

    /// <summary>Shows a blow where it falls: on the side of the target. On all but bosses that is close to the middle.</summary>
    void PlayBlow(G_PlayParticle vBlow)
    {
        if (m_vTarget != null)
        {
            float fOut = MathF.Max(0, a_vExtent.X - m_fBlowDepth);
            vBlow.Object.LocalPosition = vBlow.Object.LocalPosition with { X = m_vTarget.Object.Position.X < Object.Position.X ? -fOut : fOut };
        }
        vBlow.PlayParticle();
    }

    void PlayHitTween()
    {
        if (m_bDieTween)
            return;
        m_bDieTween = !m_bAlive;
        if (m_bDieTween)
            m_vDieVFX.PlayParticle();
        PlayTween(m_bAlive ? m_iHitTween : m_iDieTween);
    }

    void PlayTween(int iGroup)
    {
        m_vHitTween.Group = iGroup;
        m_vHitTween.Play();
    }

    void ShowHpBar()
    {
        if (m_vHpBarCtrl == null)
            m_vHpBarCtrl = G_GameMGR.a_vGameSceneCtrl?.OnShowHpBar(Object);
        if (m_vHpBarCtrl != null)
            m_vHpBarCtrl.UpdateHpBar((float)DividiBigInteger(m_iHP, m_iInitHp));
    }

    /// <summary>The bar stays above the head, also between two steps.</summary>
    protected override void OnFrame()
    {
        if (m_vHpBarCtrl != null && m_eMonsterType != GT_MonsterType.Boss)
            G_GameMGR.a_vGameSceneCtrl?.UpdateUIObjectPosToWorldTarget(m_vHpBarCtrl.Object, Object, new Vector3(0, a_vExtent.Y + m_fBarHeight, 0));
    }

    void ShowBossHp()
    {
        if (m_iInitHp != 0)
            G_GameFieldMGR.a_instance.a_vMode?.ShowBossHp((int)(m_iHP * 100 / m_iInitHp));
    }
}
