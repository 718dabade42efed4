/*
 * Alternates between rest and drift, driven by the fixed step. Initialize starts the particles and
 * sets a first point and facing but leaves the state alone. When a rest is over, OnFixedStep draws
 * a new point, then turns, since the facing is worked out from the point, and UpdateMovePos moves
 * the object there and draws the length of the next rest.
 */
namespace Lanternfall;

/// <summary>Drifts between random points of a box, in its parent's space, and rests for a while at each.</summary>
public class G_RandomMovingObject : G_Object
{
    protected float m_fStateTime, m_fStateTimer;
    protected Vector3 m_vTargetPos;
    protected GT_STATE m_eState = GT_STATE.IDLE;

    /// <summary>Units a second.</summary>
    protected float m_fSpeed = 1;
    protected float m_fLimitPosX, m_fLimitPosYMin, m_fLimitPosYMax;

    // Depths of the objects that come before or behind the others with the facing, one for each.
    protected float[] m_fLeftZPos = [], m_fRightZPos = [];
    protected SceneObject[] m_arrayDirectionObjects = [];
    protected G_PlayParticle[] m_arrayParticles = [];
    protected Vector3 m_vRightRot, m_vLeftRot = new(0, 180, 0);

    public void Initialize()
    {
        foreach (var vParticle in m_arrayParticles)
            vParticle.PlayParticle();
        SetTargetPosition();
        SetDirection();
    }

    protected override void OnFixedStep()
    {
        if (m_eState == GT_STATE.MOVE)
        {
            UpdateMovePos();
            return;
        }
        if (!Due(ref m_fStateTimer, m_fStateTime))
            return;
        SetTargetPosition();
        SetDirection();
        m_eState = GT_STATE.MOVE;
    }

    public void UpdateMovePos()
    {
        // The comparison is exact, so Towards has to end on the point itself; the rest begins in
        // the step after that.
        if (Object.LocalPosition != m_vTargetPos)
        {
            Object.LocalPosition = Object.LocalPosition.Towards(m_vTargetPos, m_fSpeed * Time.FixedStep);
            return;
        }
        m_fStateTime = Chance.Range(2f, 3f);
        m_eState = GT_STATE.IDLE;
    }

    public void SetTargetPosition() =>
        m_vTargetPos = new Vector3(Chance.Range(-m_fLimitPosX, m_fLimitPosX), Chance.Range(m_fLimitPosYMin, m_fLimitPosYMax), 0);

    public void SetDirection()
    {
        // A point with the greater X takes the left set: going from X 1 to X 3 turns the object by
        // 180. An equal X takes the right set.
        bool bLeft = m_vTargetPos.X > Object.LocalPosition.X;
        Object.LocalEuler = bLeft ? m_vLeftRot : m_vRightRot;
        SetDirectionObjects(bLeft);
    }

    public void SetDirectionObjects(bool bLeft)
    {
        var arrayDepths = bLeft ? m_fLeftZPos : m_fRightZPos;
        // Depths pair with objects by index, so a list of another length leaves the depths as they
        // were.
        if (arrayDepths.Length != m_arrayDirectionObjects.Length)
            return;
        for (int i = 0; i < arrayDepths.Length; i++)
            m_arrayDirectionObjects[i].LocalPosition = m_arrayDirectionObjects[i].LocalPosition with { Z = arrayDepths[i] };
    }
}
