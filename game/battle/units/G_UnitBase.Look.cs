namespace Lanternfall;

public abstract partial class G_UnitBase
{
    /// <summary>The fastest that the character's legs are shown.</summary>
    protected const float m_fFastestCharRun = 4;

    protected GT_Direction m_eDirection = GT_Direction.Right;

    /// <summary>Turned with the facing. What fights without a body has none.</summary>
    protected SceneObject? m_vUnitAnchor;
    protected Figure? m_vSkeleton;
    protected SceneObject? m_vShadowObj;

    /// <summary>The track of the motions that go with the states.</summary>
    protected GT_SkeletonTrackIndex m_eSkeletonTrackIndex;

    // Steps a second for each unit of speed.
    protected float m_fCharRunAniAccel = 0.4f;
    protected float m_fMonsterRunAniAccel = 0.1f;
    protected float m_fPetRunAniAccel = 1;

    // Tilted back by as much as the camera looks down.
    protected Vector3 m_vRightRot = new(20, 0, 0);
    protected Vector3 m_vLeftRot = new(-20, 180, 0);
    protected Vector3 m_vRightRotShadow = new(-20, 0, 0);
    protected Vector3 m_vLeftRotShadow = new(20, 0, 0);

    /// <summary>Half its width and its height, in world units, as it is drawn at rest.</summary>
    public Vector2 a_vExtent => m_vSkeleton == null ? default : m_vSkeleton.Extent * m_vSkeleton.Object.WorldScale.Y;

    public virtual void SetUnitDirection(GT_Direction eDirection)
    {
        m_eDirection = eDirection;
        bool bRight = eDirection == GT_Direction.Right;
        if (m_vUnitAnchor != null)
            m_vUnitAnchor.LocalEuler = bRight ? m_vRightRot : m_vLeftRot;
        if (m_vShadowObj != null)
            m_vShadowObj.LocalEuler = bRight ? m_vRightRotShadow : m_vLeftRotShadow;
    }

    public void SetTargetDirection(Vector3 vPosition) =>
        SetUnitDirection(vPosition.X > Object.Position.X ? GT_Direction.Right : GT_Direction.Left);

    void PlayRun()
    {
        float? fSpeed = m_eUnitType switch
        {
            GT_UnitType.Character => MathF.Min(m_fMoveSpeed * m_fCharRunAniAccel, m_fFastestCharRun),
            GT_UnitType.Monster or GT_UnitType.Summons => m_fMoveSpeed * m_fMonsterRunAniAccel,
            _ => null,
        };
        if (fSpeed is { } fRun)
            SetAnimation("run", true, fRun, 1, (int)m_eSkeletonTrackIndex);
    }

    /// <summary>One round takes 1 / (speed × accel) seconds, however long it is drawn.</summary>
    protected virtual void SetAnimation(string strName, bool bLoop, float fSpeed, float fAccel, int iTrack)
    {
        if (m_vSkeleton == null)
            return;
        m_vSkeleton.Play(iTrack, strName, bLoop);
        m_vSkeleton.TimeScale = (m_vSkeleton.GetEntry(0)?.Length ?? 0) * fSpeed * fAccel;
    }

    /// <summary>Gives the unit the body of that name.</summary>
    public virtual void InitShape(string strShape)
    {
        string? strPath = m_eUnitType switch
        {
            GT_UnitType.Monster or GT_UnitType.Summons => "Skeleton/Monster/",
            GT_UnitType.Pet => "Skeleton/SupportUnit/",
            GT_UnitType.Character => "Skeleton/Character/MainCharacter/",
            _ => null,
        };
        if (strPath is not null)
            ChangeFigure(m_vSkeleton, strPath, strShape, bFlipped: m_eUnitType is GT_UnitType.Pet or GT_UnitType.Character);
    }

    /// <summary>A name without a figure keeps the old one.</summary>
    protected static void ChangeFigure(Figure? vFigure, string strPath, string strShape, bool bFlipped)
    {
        if (vFigure == null)
            return;
        vFigure.Data = LoadSkeletonResource($"{strPath}{strShape}/{strShape}_SkeletonData") ?? "";
        vFigure.Skin = "default";
        vFigure.Flipped = bFlipped;
        if (Time.Scale != 0)
            vFigure.Initialize();
    }

    /// <summary>Fades a summoned unit; none of them has anything to fade yet.</summary>
    protected virtual IEnumerator IShowHide(bool bShow)
    {
        yield break;
    }
}
