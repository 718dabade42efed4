namespace Lanternfall;

// What belongs to units but is drawn on the screen, and the cameras.
public partial class G_UIGameSceneCtrl
{
    /// <summary>World units over the ground at which damage appears at most.</summary>
    const float m_fHighestDamage = 2;
    static readonly int m_iMainMask = Layers.Mask("Default", "TransparentFX", "Ignore Raycast", "Water", "MainObject", "UpperUIObject", "3D");
    static readonly int m_iFieldMask = Layers.Mask("Field");

    readonly List<SceneObject> m_vDamageLabelList = []; // oldest first
    readonly G_DamageRoom m_vDamageRoom = new();
    G_CameraShake? m_vCameraShake, m_vUICameraShake;
    Routine? m_enumeratorUICameraShake;

    /// <summary>Numbers over a unit, one for each hit of an attack.</summary>
    public void ShowDamage(List<GT_AttackDamageType> vTypes, List<BigInteger> vDamages, G_UnitBase vTarget)
    {
        if (!G_GameFieldMGR.a_bSeen || !Player.a_vUserOptionData.a_bDamageState || vTarget.a_eUnitType == GT_UnitType.Summons)
            return;
        var vPosition = ScreenPosition(vTarget.Object, default);
        // Over the head, but never so high that the numbers of a boss would leave the picture.
        var vHead = new Vector3(0, MathF.Min(vTarget.a_vExtent.Y, m_fHighestDamage), 0);
        float fScale = m_vUIObjectSpawnPool.WorldScale.Y, fHead = (ScreenPosition(vTarget.Object, vHead) - vPosition).Y / fScale;
        float fMiddle = -m_vUIObjectSpawnPool.Position.X / fScale;
        var vAside = m_vDamageRoom.StepAside(new Vector2(fMiddle + vPosition.X / fScale, fHead), fMiddle, vTypes, vDamages);
        vPosition.X += vAside.X * fScale;
        fHead += vAside.Y;
        for (int i = 0; i < vDamages.Count; i++)
        {
            if (m_vDamageLabelList.Count > G_Constant.m_iDamageLabelPoolingLimitCount)
                ReturnDamage(m_vDamageLabelList[0]);
            var vObject = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.UIDamage, m_vUIObjectSpawnPool);
            if (vObject == null)
                continue;
            vObject.Position = vPosition;
            m_vDamageLabelList.Add(vObject);
            if (vObject.GetComponent<G_UIDamageCtrl>() is { } vDamage)
                vDamage.ResetUI(vDamages[i], vTypes[i], i, fHead, () => ReturnDamage(vObject));
        }
    }

    void ReturnDamage(SceneObject vObject)
    {
        if (m_vDamageLabelList.Remove(vObject))
            G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.UIDamage, vObject);
    }

    /// <summary>Also the waiting ones: the next are made in the look that the player has chosen.</summary>
    public void ClearDamageUI()
    {
        foreach (var vObject in m_vDamageLabelList)
            vObject.Destroy();
        m_vDamageLabelList.Clear();
        G_GameMGR.a_instance.ResetPool(GT_PoolType.UIDamage);
    }

    public G_UIHpBarCtrl? OnShowHpBar(SceneObject vTarget)
    {
        if (!G_GameFieldMGR.a_bSeen)
            return null;
        var vObject = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.HpBar, m_vUIObjectSpawnPool);
        if (vObject == null)
            return null;
        vObject.SetActive(true);
        vObject.Position = ScreenPosition(vTarget, default);
        var vBar = vObject.GetComponent<G_UIHpBarCtrl>();
        vBar?.InitBar(() => G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.HpBar, vObject));
        return vBar;
    }

    /// <param name="vOffset">In the world.</param>
    public void UpdateUIObjectPosToWorldTarget(SceneObject? vUIObject, SceneObject? vTarget, Vector3 vOffset)
    {
        if (vUIObject == null || vTarget == null)
            return;
        vUIObject.Position = ScreenPosition(vTarget, vOffset);
    }

    /// <summary>Where something of the screen stands over something of the world.</summary>
    Vector3 ScreenPosition(SceneObject vTarget, Vector3 vOffset) => ScreenSpace.FromViewport(m_vMainCamera.WorldToViewport(vTarget.DrawnPosition + vOffset));

    /// <summary>Numbers stay where the blow fell, also when the hero runs on.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        float fX = ScreenSpace.FromViewport(m_vMainCamera.WorldToViewport(default)).X;
        m_vUIObjectSpawnPool.Position = m_vUIObjectSpawnPool.Position with { X = fX };
    }

    public void OnCameraShake(float fAmount, float fDuration, float fDelay)
    {
        if (m_vCameraShake != null && Player.a_vUserOptionData.a_bCameraShakeState)
            StartRoutine(m_vCameraShake.Shake(fAmount, fDuration, fDelay));
    }

    public void OnCameraShakeY(float fAmount, float fDuration, float fDelay)
    {
        if (m_vCameraShake != null && Player.a_vUserOptionData.a_bCameraShakeState)
            StartRoutine(m_vCameraShake.ShakeY(fAmount, fDuration, fDelay));
    }

    public void OnUICameraShake(float fAmount, float fDuration, float fDelay)
    {
        if (m_vUICameraShake == null)
            return;
        m_enumeratorUICameraShake?.Stop();
        m_enumeratorUICameraShake = StartRoutine(m_vUICameraShake.Shake(fAmount, fDuration, fDelay));
    }

    /// <summary>A popup that covers the field switches the cameras off; the fight goes on.</summary>
    public void UpdateCameraState(bool bState)
    {
        if (!bState)
        {
            m_vMainCamera.Mask = m_vFieldCamera.Mask = 0;
            return;
        }
        m_vMainCamera.Mask |= m_iMainMask;
        m_vFieldCamera.Mask |= m_iFieldMask;
        m_vSubMenuSystemUI.UpdatePetRideActive(false);
    }

    /// <summary>How bright the map is, 1 being its own light.</summary>
    public float a_fFieldLight { get; private set; } = 1;

    public void ResetSceneLightSetting(float fIntensity) => a_fFieldLight = fIntensity;
}
