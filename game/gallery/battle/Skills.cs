namespace Lanternfall.Gallery;

/// <summary>Any skill, cast by the hero into a group of monsters.</summary>
sealed class Skills : PlayerScene
{
    G_CharacterUnit m_vHero;
    G_UISkillSystemCtrl m_vBar;

    protected override void Fill()
    {
        G_GameMGR.a_instance.a_eGameMode = GT_FieldType.Stage;
        var vField = G_GameFieldMGR.a_instance;
        vField.m_vSpawnPoolObject = new SceneObject("SpawnPool");
        new SceneObject("Field").AddComponent<Backdrop>().Scenery = "meadow";
        var vCamera = new SceneObject("Camera").AddComponent<Camera>();
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.SummonUnit, 0, null);
        m_vHero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        m_vHero.Object.Position = new Vector3(-2, 0, 0);
        vField.m_vCharUnit = m_vHero;
        vField.m_vAllianceList.Add(m_vHero);
        m_vHero.ResetUnit();
        m_vHero.Init(GT_TeamType.Alliance, vCamera.Object);
        vCamera.Object.LocalPosition = new Vector3(2, 0, 0);
        m_vBar = Show($"""
            <Group margin="0"><Use template="Prefebs/UI/HUD/skill_bar" bottom="90"/></Group>
            """).GetComponentBelow<G_UISkillSystemCtrl>()!;
        m_vBar.a_vBlackOutAnimator = Templates.Create("Prefebs/Objects/Effects/BlackOut")!.GetComponent<Animator>();
        m_vBar.InitCtrl();

        G_GlobalDataMGR.a_instance.GetTable(GT_DataTable.Skill, out var dicSkills);
        foreach (var vSkill in dicSkills!.Values.Cast<G_SkillData>())
            Step(G_Text.Get(vSkill.a_strNameKey), () => Cast(vSkill));
    }

    void Cast(G_SkillData vSkill)
    {
        var vField = G_GameFieldMGR.a_instance;
        foreach (var vOld in vField.m_vEnemyList)
            vOld.Object.Destroy();
        vField.m_vEnemyList.Clear();
        foreach (var vOld in vField.m_vSummonUnitList.Cast<G_SummonUnit>().ToArray())
            vOld.OnSummonEnd();
        foreach (var vOld in vField.m_vSkillList.ToArray())
            vOld.OnSkillEnd();
        foreach (float fX in (float[])[-4.5f, -0.9f, 0.4f, 1.7f, 3.2f, 5])
            Add(fX);
        m_vHero.m_vTarget = vField.m_vEnemyList[1];
        m_vHero.SetUnitDirection(GT_Direction.Right);
        G_GameMGR.a_instance.StartRoutine(m_vBar.StartSkill(vSkill, G_GlobalDataMGR.a_instance.GetData<G_SkillLevelData>(GT_DataTable.SkillLevel, vSkill.a_iID)!));
    }

    void Add(float fX)
    {
        var vField = G_GameFieldMGR.a_instance;
        G_GlobalDataMGR.a_instance.GetTable(GT_DataTable.Monster, out var dicRows);
        var vRow = dicRows!.Values.OfType<G_MonsterData>().First(v => v.a_eType == GT_MonsterType.Normal);
        var vMonster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
        vMonster.Object.Position = new Vector3(fX, 0, fX % 1);
        vMonster.ResetUnit();
        vMonster.Init(GT_TeamType.Enemy, 60, vRow, _ => vField.m_vEnemyList.Remove(vMonster), vMonster.Object.Destroy);
        vField.m_vEnemyList.Add(vMonster);
    }
}
