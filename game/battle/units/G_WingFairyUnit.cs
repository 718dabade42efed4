/*
 * Moves a fairy after m_vParentAnchor and shows or hides it according to the worn wings.
 * UpdateShape decides: wings with a row in their table show the fairy, others hide it. The fixed
 * step moves it only while m_bInitialize, set by Init(), and m_bAIUpdate, switched by ShowFairy
 * and HideFairy together with the anchor object, both hold.
 */
namespace Lanternfall;

/// <summary>Follows an anchor at the distance at which it was made.</summary>
public class G_WingFairyUnit : G_UnitBase
{
    protected float m_fDistance;
    protected SceneObject m_vParentAnchor;

    protected override void OnCreated() => m_fDistance = Vector3.Distance(Object.Position, m_vParentAnchor.Position);

    public override void ResetUnit()
    {
        base.ResetUnit();
        HideFairy();
    }

    public void Init()
    {
        Init(GT_TeamType.Alliance, GT_UnitType.Pet);
        m_bInitialize = true;
    }

    /// <summary>Shows the fairy of the worn wings.</summary>
    public void UpdateShape()
    {
        int iWing = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing);
        if (Row<G_WingData>(iWing) is null)
        {
            HideFairy();
            return;
        }
        // Wings that have a row but are missing from m_dicWings still show the fairy, only without
        // a reset of its skeleton.
        if (Player.a_vUserEquipmentData.m_dicWings.ContainsKey(iWing))
            StartRoutine(ResetShape());
        ShowFairy();
    }

    IEnumerator ResetShape()
    {
        yield return Wait.EndOfFrame;
        if (m_vSkeleton == null)
            yield break;
        m_vSkeleton.Data = "Skeleton/Character/Wing/WING_01/WING_SkeletonData";
        m_vSkeleton.Flipped = true;
        if (Time.Scale != 0)
            m_vSkeleton.Initialize();
    }

    public void ShowFairy()
    {
        m_vUnitAnchor!.SetActive(true);
        m_bAIUpdate = true;
        SetState(GT_STATE.IDLE);
    }

    public void HideFairy()
    {
        m_vUnitAnchor!.SetActive(false);
        m_bAIUpdate = false;
    }

    public void UpdateMoveSpeed()
    {
        if (G_GameFieldMGR.a_vCharUnit is { } vCharacter)
            m_fMoveSpeed = vCharacter.a_fUnitMoveSpeed;
    }

    protected override void OnFixedStep()
    {
        if (m_bInitialize && m_bAIUpdate)
            UpdateMovePos();
    }

    protected override void UpdateMovePos()
    {
        var vAnchor = m_vParentAnchor.Position;
        SetTargetDirection(vAnchor);
        // With a distance of 2 at creation, the fairy idles at 1.5 or 2 and walks at 3.
        if (Vector3.Distance(Object.Position, vAnchor) <= m_fDistance)
            SetState(GT_STATE.IDLE);
        else
            WalkTo(vAnchor);
    }
}
