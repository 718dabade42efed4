namespace Lanternfall;

/// <summary>
/// Lets monsters step aside in the picture, so that neither they nor a boss ever cover the hero who fights them.
/// Distances in space, by which the fight goes, also count depth, of which the screen shows next to nothing.
/// </summary>
public class G_ElbowRoom : G_Object
{
    // World units, from the middle of the hero or the mount, and for who steps aside.
    const float m_fBlade = 0.75f, m_fMount = 1.1f, m_fMostAside = 2.5f;

    /// <summary>How much of a monster the one in front of it may cover.</summary>
    const float m_fOverlap = 0.5f;

    /// <summary>Steps aside that are left after a second: e to the power of minus this.</summary>
    const float m_fHaste = 12;

    readonly List<G_MonsterUnit> m_vCrowd = []; // the nearest first
    Comparison<G_MonsterUnit>? m_vByDistance;
    float m_fMiddle;

    protected override void OnFrame()
    {
        if (G_GameFieldMGR.a_instance is not { m_vCharUnit: { Alive: true } vHero } vField)
            return;
        m_fMiddle = vHero.Object.Position.X;
        m_vCrowd.Clear();
        foreach (var vEnemy in vField.m_vEnemyList)
            if (vEnemy is G_MonsterUnit { Alive: true } vMonster)
                m_vCrowd.Add(vMonster);
        m_vCrowd.Sort(m_vByDistance ??= (a, b) => Distance(a).CompareTo(Distance(b)));

        // How far each side is taken. Who runs passes through them.
        bool bRuns = vHero.m_eState is GT_STATE.MOVE or GT_STATE.DASH_MOVE;
        float fLeft = bRuns ? float.NegativeInfinity : vHero.m_eTransformType == GT_TransformType.Riding ? m_fMount : m_fBlade;
        float fRight = fLeft;
        float fShare = 1 - MathF.Exp(-m_fHaste * Time.Delta);
        foreach (var vMonster in m_vCrowd)
        {
            float fWay = vMonster.Object.Position.X - m_fMiddle, fAside = vMonster.Object.Aside.X, fHalf = vMonster.a_vExtent.X;
            // A monster that stands over the hero's middle keeps the side to which it has stepped.
            bool bRight = (MathF.Abs(fWay) < fHalf ? fWay + fAside : fWay) > 0;
            ref float fTaken = ref bRight ? ref fRight : ref fLeft;
            float fOut = MathF.Max(bRight ? fWay : -fWay, fTaken + fHalf);
            fTaken = fOut + fHalf * (1 - 2 * m_fOverlap);
            float fGoal = Math.Clamp((bRight ? fOut : -fOut) - fWay, -m_fMostAside, m_fMostAside);
            vMonster.Object.Aside = new Vector3(fAside + (fGoal - fAside) * fShare, 0, 0);
        }
    }

    float Distance(G_MonsterUnit vMonster) => MathF.Abs(vMonster.Object.Position.X + vMonster.Object.Aside.X - m_fMiddle);
}
