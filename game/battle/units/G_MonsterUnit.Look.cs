namespace Lanternfall;

public partial class G_MonsterUnit
{
    protected G_PlayParticle m_vHitVFX;
    protected G_PlayParticle m_vCriticalVFX;
    protected G_PlayParticle m_vDieVFX;
    protected G_PlayParticle m_vSpawnVFX;

    /// <summary>A boss lands.</summary>
    protected G_PlayParticle m_vBossVFX;

    /// <summary>Shown while a skill holds the monster in its rage.</summary>
    protected G_PlayParticle m_vAggressiveVFX;
    protected Figure m_vMoveVFXSkeleton;
    protected SceneObject m_vDustSizeAnchor;
    protected G_DebuffFXCtrl m_vDebuffFXCtrl;

    /// <summary>One group of tweens for a hit, one for death.</summary>
    protected TweenPlayer m_vHitTween;

    /// <summary>The one of that group that turns the figure white.</summary>
    protected Tween m_vHitFlash;
    protected SceneObject m_vShadow;

    protected Vector3 m_vNormalBatchShadowPos = new(0, 0, -0.1f), m_vNormalShadowScale = new(1.5f, 1.5f, 1), m_vNormalHitFXPos = new(0, 0.21f, 0);

    // The dragon is so long that its middle lies elsewhere.
    protected Vector3 m_vRedDragonBatchShadowPos = new(0, 0.368f, -0.02f), m_vRedDragonShadowScale = new(10.11f, 3.68f, 1);
    protected Vector3 m_vRedDragonSkeletonPos = new(0.95f, -0.37f, -0.12f), m_vRedDragonHitFXPos = new(2.49f, 0.21f, 0);

    void InitLook(G_MonsterData vData)
    {
        // A boss fills a third of the picture: it only lightens up.
        m_vHitFlash.Flash = (vData.a_eType == GT_MonsterType.Boss ? 0.3f : 0.9f, 0);
        m_fUnitSize = vData.a_fUnitSize;
        m_vHitVFX.Object.LocalScale = m_vDebuffFXCtrl.Object.LocalScale = new Vector3(m_fUnitSize);
        InitShape(vData.a_strShapeID);
        SetObjectOption(vData.a_strShapeID);
        m_vSkeleton!.Object.LocalScale = new Vector3(m_fUnitSize * 1.3f);
        m_vDustSizeAnchor.LocalScale = new Vector3(vData.a_fFXSize);
    }

    void SetObjectOption(string strShapeID)
    {
        bool bDragon = strShapeID.Equals("MOB_DRAGON_RED_01", StringComparison.OrdinalIgnoreCase);
        m_vUnitAnchor!.LocalPosition = bDragon ? m_vRedDragonSkeletonPos : default;
        m_vHitVFX.Object.LocalPosition = bDragon ? m_vRedDragonHitFXPos : m_vNormalHitFXPos;
        m_vShadowObj!.LocalPosition = bDragon ? m_vRedDragonBatchShadowPos : m_vNormalBatchShadowPos;
        m_vShadow.LocalScale = bDragon ? m_vRedDragonShadowScale : m_vNormalShadowScale;
    }

    public override void SetState(GT_STATE eState)
    {
        if (eState != m_eState)
            ShowDust(eState);
        base.SetState(eState);
    }

    void ShowDust(GT_STATE eState)
    {
        if (eState is not (GT_STATE.IDLE or GT_STATE.ATTACK or GT_STATE.DIE or GT_STATE.MOVE))
            return;
        bool bRuns = eState == GT_STATE.MOVE;
        m_vMoveVFXSkeleton.Object.SetActive(bRuns);
        if (bRuns)
            m_vMoveVFXSkeleton.Play(0, "run", true);
    }

    protected override void SetAnimation(string strName, bool bLoop, float fSpeed, float fAccel, int iTrack) =>
        base.SetAnimation(strName, bLoop, fSpeed, strName == "run" ? fAccel * m_vMonsterData!.a_fAniAccel : fAccel, 0);

    public override void SetUnitDirection(GT_Direction eDirection)
    {
        m_vDustSizeAnchor.LocalPosition = new Vector3(0, 0, eDirection == GT_Direction.Right ? -0.05f : 0.05f);
        base.SetUnitDirection(eDirection);
    }

    /// <summary>A boss is hidden until it lands.</summary>
    public void BossSetActive(bool bState)
    {
        if (m_eMonsterType != GT_MonsterType.Boss)
            return;
        ShowBody(bState);
        if (bState)
        {
            SetState(GT_STATE.IDLE);
            m_vBossVFX.PlayParticle();
            PlayTween(m_iLandTween);
        }
        m_vDustSizeAnchor.SetActive(bState);
    }

    /// <summary>A hidden body can't be hit by skills.</summary>
    void ShowBody(bool bState)
    {
        m_vSkeleton!.Object.SetActive(bState);
        GetComponent<BoxCollider>()!.Enabled = bState;
    }

    public void BossSetProductionState(bool bState)
    {
        if (m_eMonsterType == GT_MonsterType.Boss)
            m_bIsSpawnProduction = bState;
    }

    public void PlaySpawnVFX() => m_vSpawnVFX.PlayParticle();

    /// <summary>A blow that the player should feel.</summary>
    public void PlayCriticalVFX()
    {
        G_SoundManager.a_instance.PlayOnGame("critical", true);
        if (Player.a_vUserOptionData.m_bNormalHitVFXState)
            PlayBlow(m_vCriticalVFX);
    }

    /// <summary>The effect takes itself away.</summary>
    public void PlayFieldDropItemVFX()
    {
        G_SoundManager.a_instance.PlayOnGame("field_drop_item", true);
        var vEffect = LoadResource<Template>(G_Constant.m_strItemDropVFX)?.Create(G_GameFieldMGR.a_instance.m_vSpawnPoolObject);
        if (vEffect == null)
            return;
        vEffect.Position = Object.DrawnPosition;
        vEffect.GetComponent<G_PlayParticle>()?.PlayParticle();
    }

    public void PlayGoldDropVFX()
    {
        var vEffect = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.GoldDropVFX, G_GameFieldMGR.a_instance.m_vSpawnPoolObject);
        if (vEffect == null || vEffect.GetComponent<G_PlayParticle>() is not { } vParticle)
            return;
        vEffect.SetActive(true);
        vEffect.Position = Object.DrawnPosition;
        vParticle.PlayParticle();
        vParticle.ResetOnFinish(2, () => G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.GoldDropVFX, vEffect));
    }
}
