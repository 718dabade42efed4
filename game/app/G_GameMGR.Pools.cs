namespace Lanternfall;

// Objects that battles use by the hundred wait here for their next use.
public partial class G_GameMGR
{
    static readonly Vector3 m_vParkingPos = new(10000, 10000, 10000);

    readonly Dictionary<GT_PoolType, Queue<SceneObject>> m_vObjectPools = [];

    // Effects of skills, by name: one for each use, many for hits.
    public readonly Dictionary<string, SceneObject> m_vSkillUseFXPool = [];
    public readonly Dictionary<string, Queue<SceneObject>> m_vSkillHitFXPool = [];
    public readonly Dictionary<string, List<SceneObject>> m_vSkillHitFXList = [];

    /// <summary>Fills a pool when it is asked for the first time.</summary>
    public void RegisterPool(GT_PoolType ePool, int iCount, SceneObject? vParent)
    {
        if (m_vObjectPools.ContainsKey(ePool))
            return;
        var vPool = m_vObjectPools[ePool] = new Queue<SceneObject>(iCount);
        for (int i = 0; i < iCount; i++)
            if (CreateNewPoolingObject(ePool, vParent) is { } vObject)
                vPool.Enqueue(vObject);
    }

    /// <summary>The object is as it was set aside: whoever takes it places it and switches it on.</summary>
    public SceneObject? GetPoolingObject(GT_PoolType ePool, SceneObject? vParent)
    {
        // What went with its scene isn't there any more.
        while (m_vObjectPools.TryGetValue(ePool, out var vPool) && vPool.TryDequeue(out var vObject))
            if (vObject != null)
                return vObject;
        return CreateNewPoolingObject(ePool, vParent);
    }

    public SceneObject? CreateNewPoolingObject(GT_PoolType ePool, SceneObject? vParent)
    {
        string? strTemplate = ePool switch
        {
            GT_PoolType.Monster => G_Constant.m_strMosnterBase,
            GT_PoolType.SummonUnit => G_Constant.m_strSummonBase,
            GT_PoolType.UIDamage => Player.a_vUserOptionData.a_iDamageType switch
            {
                1 => G_Constant.m_strUIDamageFontCtrl,
                2 => G_Constant.m_strUIDamageCtrl2,
                3 => G_Constant.m_strUIDamageCtrl3,
                _ => null,
            },
            GT_PoolType.HpBar => G_Constant.m_strMirtHpBarCtrl,
            GT_PoolType.UIChatMessgae => G_Constant.m_strMirtChatMessageItemCtrl,
            GT_PoolType.UIDropInfo => G_Constant.m_strMirtFieldLootInfoItemCtrl,
            GT_PoolType.GoldDropVFX => G_Constant.m_strGoldDropVFX,
            _ => null,
        };
        var vObject = strTemplate is null ? null : LoadResource<Template>(strTemplate)?.Create(vParent);
        if (vObject != null)
            SetAside(ePool, vObject);
        return vObject;
    }

    public void ReturnPoolingObject(GT_PoolType ePool, SceneObject? vObject)
    {
        if (vObject == null)
            return;
        SetAside(ePool, vObject);
        m_vObjectPools[ePool].Enqueue(vObject);
    }

    /// <summary>Far away, what often comes back at once; switched off, all others.</summary>
    static void SetAside(GT_PoolType ePool, SceneObject vObject)
    {
        if (ePool is GT_PoolType.UIDamage or GT_PoolType.UIDropInfo)
            vObject.Position = m_vParkingPos;
        else
            vObject.SetActive(false);
    }

    public void ResetPool(GT_PoolType ePool)
    {
        if (!m_vObjectPools.TryGetValue(ePool, out var vPool))
            return;
        foreach (var vObject in vPool)
            if (vObject != null)
                vObject.Destroy();
        vPool.Clear();
    }
}
