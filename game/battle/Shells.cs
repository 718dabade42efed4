/*
 * Gives units, skills and the skill bar members that can be called but do no work: the methods
 * have empty bodies or return a constant, and the getters give fixed answers. Only the plain
 * fields and a_bAIUpdate keep what is written to them. Code that waits for a callback passed in
 * here waits in vain, because none of these bodies invokes one.
 */
namespace Lanternfall;

// What the field asks of its units, until they bring it themselves: delete each line when the real one lands.
public abstract partial class G_UnitBase
{
    public G_UnitBase? m_vTarget;
    /// <summary>
    /// The same answer for each unit, whatever its class, so a comparison with a different unit
    /// type fails.
    /// </summary>
    public GT_UnitType a_eUnitType => GT_UnitType.Count;
    public GT_TeamType a_eTeamType => GT_TeamType.Count;
    public GT_Direction a_eDirection => GT_Direction.Right;
    public float a_fUnitSize => 1;
    /// <summary>
    /// Holds what was last set, starting at false; SetAIUpdateState on the hero does not write it.
    /// </summary>
    public bool a_bAIUpdate { get; set; }
    public virtual void ResetUnit() { }
    public virtual void SetState(GT_STATE eState) { }
    public virtual void SetUnitDirection(GT_Direction eDirection) { }
    /// <summary>
    /// The default for subclasses that do not override it. It is independent of a_eTeamType, which
    /// answers Count.
    /// </summary>
    public virtual GT_TeamType GetTargetUnitType() => GT_TeamType.Alliance;
}

public partial class G_CharacterUnit
{
    public G_MainCameraProduction? m_vCameraProduction;
    public readonly List<G_SkillUseCtrl> m_vSkillUseList = [];
    public void Init(GT_TeamType eTeam, SceneObject? vCamera) { }
    public void UpdateCameraAnchor(SceneObject vAnchor) { }
    public void AddRidePoint(int iPoint) { }
    public void SetBossChallengePointValue(int iMax, int iGain) { }
    public void ClearBossChallengePoint() { }
    public void StartBossFight(GT_Direction eSide) { }
    /// <summary>
    /// An overload, not an override: a call with the state alone goes to the virtual SetState of
    /// G_UnitBase.
    /// </summary>
    public void SetState(GT_STATE eState, bool bForce) { }
    public void SetAIUpdateState(bool bState) { }
}

public class G_SkillUseCtrl;

public partial class G_MainCameraProduction : G_Object
{
    public bool m_bBossCamMoveComplete;
    public void StartFieldBossCam(float fX) { }
    public void ReleaseFieldBossCam() { }
}

public partial class G_MonsterUnit
{
    /// <summary>
    /// Neither vNotifyDie nor vNotifyReturn is stored or called, so ForceKill reports no death
    /// either.
    /// </summary>
    public void Init(GT_TeamType eTeam, int iLevel, G_MonsterData vData, Action<bool> vNotifyDie, Action vNotifyReturn) { }
    public void ForceKill() { }
    public void NotfiyFieldReset() { }
    public void PlaySpawnVFX() { }
    public void BossSetActive(bool bState) { }
    public void BossSetProductionState(bool bState) { }
}

public partial class G_PetUnit : G_UnitBase
{
    public void Init(int iID) { }
    public void SetActive(bool bState) { }
}

public partial class G_SummonUnit : G_UnitBase
{
    public enum GT_SummonType { None, Skill, Unit, Count }

    public GT_SummonType a_eSummonType => GT_SummonType.None;
    public void ResetSummonUnit() { }
    public void InitSummonUnit(GT_TeamType eTeam, G_SkillBase vSkill, Action vOnReturn) { }
}

public partial class G_SkillBase : G_Object
{
    /// <summary>
    /// Null for each skill, as are the shape and level data below, so readers have to check before
    /// use.
    /// </summary>
    public G_CharacterUnit? a_vCharacterUnit => null;
    public G_SkillShapeData? a_vSkillShapeData => null;
    public G_SkillLevelData? a_vSkillLevelData => null;
    public void ClearSkill() { }
    /// <summary>
    /// Does not call vOnEnd, and neither does OnSkillEnd.
    /// </summary>
    public void ResetSkill(G_CharacterUnit vCharacter, G_SkillData vSkill, G_SkillShapeData vShape, G_SkillLevelData? vLevel, Action vOnEnd) { }
    public void OnSkillEnd() { }
}

public partial class G_UISkillSystemCtrl
{
    /// <summary>
    /// A bare flag: InitCtrl, ResetCtrl and ResetSlotState leave it as it was.
    /// </summary>
    public bool m_bAutoSkill;
    public void InitCtrl() { }
    public void ResetCtrl() { }
    public void ResetSlotState() { }
    public void UpdateUserSkills(bool bResetCoolTime) { }
}
