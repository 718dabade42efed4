namespace Lanternfall;

// What a skill shows. Use effects and hit areas exist once for each name, since a skill rarely runs twice at a time; if
// it does, the younger use takes them over. Of hit effects there are as many as are seen at once.
public partial class G_SkillBase
{
    /// <summary>Seconds after which a hit effect is put aside.</summary>
    const float m_fHitFXTime = 3;

    protected SceneObject? m_vUseFX;
    protected SceneObject? m_vRangeDetectorObj;
    protected G_PlayParticle? m_vShootParticle;

    static SceneObject? a_vParking => G_GameFieldMGR.a_instance.m_vSpawnPoolObject;
    static bool a_bShowEffects => Player.a_vUserOptionData.a_bSkillVFXState;

    static bool IsNone(string strID) => strID.Length == 0 || strID.Equals("none", StringComparison.OrdinalIgnoreCase);

    public void CreateUseFX()
    {
        var vShape = m_vSkillShapeData!;
        if (IsNone(vShape.a_strUseFxID))
            return;
        m_vUseFX = TakeFromPool(vShape.a_strUseFxID, G_Constant.m_strSkillUseFXPath);
        G_SoundManager.a_instance.PlayOnGame(vShape.a_strUseSoundKey, false);
        if (m_vUseFX == null)
            return;
        // A part of the effect lies with the caster, also when the rest is seen elsewhere.
        foreach (var vParticles in m_vUseFX.GetComponentsBelow<Particles>())
            vParticles.Caster = m_vCharacter!.Object;
        Show(m_vUseFX.GetComponent<G_PlayParticle>());
    }

    /// <summary>A missile is always seen, whatever the player has chosen, and goes with the skill.</summary>
    public void CreateShootFX()
    {
        string strID = m_vSkillShapeData!.a_strShootFxID;
        if (IsNone(strID) || LoadResource<Template>(G_Constant.m_strSkillShootFXPath + strID)?.Create(Object) is not { } vEffect)
            return;
        m_vShootParticle = vEffect.GetComponent<G_PlayParticle>();
        if (m_vShootParticle != null)
            m_vShootParticle.PlayParticle();
    }

    public void CreateHitFX(G_UnitBase vTarget)
    {
        string strID = m_vSkillShapeData!.a_strHitFxID;
        if (!vTarget.m_bAlive || IsNone(strID))
            return;
        var vGameMGR = G_GameMGR.a_instance;
        if (!vGameMGR.m_vSkillHitFXPool.TryGetValue(strID, out var vIdle))
            (vGameMGR.m_vSkillHitFXPool[strID], vGameMGR.m_vSkillHitFXList[strID]) = (vIdle = [], []);
        var vLiving = vGameMGR.m_vSkillHitFXList[strID];
        vLiving.RemoveAll(static v => v == null); // destroyed together with their targets
        if (vLiving.Count > G_Constant.m_iSkillHitFXLimitcount)
            vLiving[0].GetComponent<G_PlayParticle>()!.ForceInvokeOnFinish();

        SceneObject? vEffect = null;
        while (vEffect == null && vIdle.TryDequeue(out vEffect))
        {
        }
        if (vEffect == null)
            vEffect = LoadResource<Template>(G_Constant.m_strSkillHitFXPath + strID)?.Create(vTarget.Object);
        if (vEffect == null || vEffect.GetComponent<G_PlayParticle>() is not { } vParticle)
            return;
        Place(vEffect, vTarget.Object);
        vEffect.LocalScale = default; // As large as its target, which may be of any size.
        vLiving.Add(vEffect);
        Show(vParticle);
        vParticle.ResetOnFinish(m_fHitFXTime, () =>
        {
            vLiving.Remove(vEffect);
            if (vEffect == null)
                return;
            Park(vEffect);
            vIdle.Enqueue(vEffect);
        });
    }

    static void Show(G_PlayParticle? vParticle)
    {
        if (vParticle == null)
            return;
        if (a_bShowEffects)
            vParticle.PlayParticle();
        else
            vParticle.StopParticle();
    }

    SceneObject? TakeFromPool(string strID, string strPath)
    {
        var vPool = G_GameMGR.a_instance.m_vSkillUseFXPool;
        if (!vPool.TryGetValue(strID, out var vObject) || vObject == null)
        {
            vObject = LoadResource<Template>(strPath + strID)?.Create(Object);
            if (vObject == null)
                return null;
            vPool[strID] = vObject;
        }
        Place(vObject, Object);
        return vObject;
    }

    static void Place(SceneObject vObject, SceneObject vParent)
    {
        vObject.SetParent(vParent);
        vObject.LocalScale = Vector3.One;
        vObject.LocalEuler = vObject.LocalPosition = default;
        vObject.SetActive(true);
    }

    /// <summary>Unless a younger use has it by now.</summary>
    void ReturnToPool(SceneObject? vObject)
    {
        if (vObject != null && vObject.Parent == Object)
            Park(vObject);
    }

    static void Park(SceneObject vObject)
    {
        vObject.SetActive(false);
        vObject.SetParent(a_vParking);
    }

    public static void ClearSkillFXPool()
    {
        var vPool = G_GameMGR.a_instance.m_vSkillUseFXPool;
        foreach (var vObject in vPool.Values)
            if (vObject != null)
                vObject.Destroy();
        vPool.Clear();
    }
}
