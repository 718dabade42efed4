namespace Lanternfall;

/// <summary>Fights for the one whose skill called it, with that skill's hit area, until its time is over.</summary>
public class G_SummonUnit : G_UnitBase
{
    public enum GT_SummonType { None, Skill, Unit, Count }

    protected GT_SummonType m_eSummonType;

    /// <summary>Gives the unit back to the field.</summary>
    public Action? a_vNotfiyReturn { get; set; }
    public GT_SummonType a_eSummonType => m_eSummonType;

    public void ResetSummonUnit() { }
    public void InitSummonUnit(GT_TeamType eTeam, G_SkillBase vSkillBase, Action? vNotifyReturn) { }
    public void OnSummonEnd() { }
}
