/*
 * Casts active skills, one per step, each on a freshly laid out field. FillField places hero and
 * camera and builds a skill bar, whose StartSkill does the casting; Cast clears what the last
 * skill left, sets six monsters and starts that routine.
 */
namespace Lanternfall.Gallery;

/// <summary>Any skill, cast by the hero into a group of monsters; with a skill's id that one alone.</summary>
sealed class Skills : BattleScene
{
    G_UISkillSystemCtrl m_vBar;

    protected override void FillField()
    {
        Hero.Object.Position = new Vector3(-2, 0, 0);
        Camera.Object.LocalPosition = new Vector3(2, 0, 0);
        m_vBar = Templates.CreateFrom("""
            <Object>
              <Use template="Prefebs/Objects/Effects/BlackOut" id="blackOut"/>
              <Screen><Use template="Prefebs/UI/HUD/skill_bar" m_vBlackOutAnimator="#blackOut" bottom="12"/></Screen>
            </Object>
            """, nameof(Skills)).GetComponentBelow<G_UISkillSystemCtrl>()!;
        m_vBar.InitCtrl();
        // An empty With takes each active skill, otherwise it must equal the id as text; one that
        // matches nothing leaves no steps.
        foreach (var vSkill in Rows<G_SkillData>().Where(v => v.a_eApplyType == GT_SkillApplyType.Active && (With == "" || With == $"{v.a_iID}")))
            Step(G_Text.Get(vSkill.a_strNameKey), () => Cast(vSkill));
    }

    void Cast(G_SkillData vSkill)
    {
        ClearField();
        // The remainder keeps its sign and spreads the group in depth: -4.5 gives z = -0.5, 1.7
        // gives about 0.7, and 5 gives 0.
        foreach (float fX in (float[])[-4.5f, -0.9f, 0.4f, 1.7f, 3.2f, 5])
            Add(GT_MonsterType.Normal, fX, fX % 1, 60);
        // Index 1 is the monster at -0.9, the first to the right of the hero's place at -2; this
        // holds because the list was just cleared and refilled in order.
        Hero.m_vTarget = G_GameFieldMGR.a_instance.m_vEnemyList[1];
        Hero.SetUnitDirection(GT_Direction.Right);
        G_GameMGR.a_instance.StartRoutine(m_vBar.StartSkill(vSkill, Row<G_SkillLevelData>(vSkill.a_iID)!));
    }

    static void ClearField()
    {
        var vField = G_GameFieldMGR.a_instance;
        foreach (var vOld in vField.m_vEnemyList)
            vOld.Object.Destroy();
        vField.m_vEnemyList.Clear();
        foreach (var vOld in vField.m_vSummonUnitList.Cast<G_SummonUnit>().ToArray())
            vOld.OnSummonEnd();
        foreach (var vOld in vField.m_vSkillList.ToArray())
            vOld.OnSkillEnd();
    }
}
