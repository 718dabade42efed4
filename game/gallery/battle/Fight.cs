namespace Lanternfall.Gallery;

/// <summary>The hero among monsters, with no stage around them: swings, a cast, a dash, the mount, and what a hit looks like.</summary>
sealed class Fight : PlayerScene
{
    G_CharacterUnit m_vHero;

    protected override void Fill()
    {
        G_GameMGR.a_instance.a_eGameMode = GT_FieldType.Stage;
        var vField = G_GameFieldMGR.a_instance;
        new SceneObject("Field").AddComponent<Backdrop>().Scenery = "meadow";
        var vCamera = new SceneObject("Camera").AddComponent<Camera>();
        m_vHero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        vField.m_vCharUnit = m_vHero;
        vField.m_vAllianceList.Add(m_vHero);
        m_vHero.ResetUnit();
        m_vHero.Init(GT_TeamType.Alliance, vCamera.Object);

        Step("a wave", () =>
        {
            for (int i = 0; i < 12; i++)
                Add(GT_MonsterType.Normal, (i % 2 == 0 ? 6 : -6) + i * 0.3f, (i % 5 - 1) * 0.6f);
        });
        Pause(1.2f);
        Check("the hero has reached them", () => m_vHero.m_eState == GT_STATE.ATTACK);
        G_MonsterUnit? vBoss = null;
        Step("a boss is called", () =>
        {
            vBoss = Add(GT_MonsterType.Boss, -4, 1);
            vBoss.SetTargetDirection(m_vHero.Object.Position);
            vBoss.BossSetActive(false);
            vBoss.BossSetProductionState(true);
            var vEffect = Templates.Create(G_Constant.m_strBossSummonFX)!;
            vEffect.Position = vBoss.Object.Position;
            vEffect.GetComponent<G_PlayParticle>()!.PlayParticle();
        });
        Pause(1.4f);
        Step("it lands", () => vBoss!.BossSetActive(true));
        Pause(1);
        Step("it fights", () => vBoss!.BossSetProductionState(false));
        Step("dash", () => m_vHero.StartDash());
        Step("wings", PutOnWings);
        Step("ride", () => m_vHero.ChangePetRiding(true));
        Pause(1.5f);
        Step("get off", () => m_vHero.ChangePetRiding(false));
        Pause(1);
        Check("on foot again", () => m_vHero.m_eTransformType == GT_TransformType.Normal);
    }

    void PutOnWings()
    {
        G_GlobalDataMGR.a_instance.GetTable(GT_DataTable.Wing, out var dicRows);
        int iWing = dicRows!.Keys.First();
        G_UserDataMGR.a_instance.a_vUserEquipmentData.UpdateWingData(iWing, 1, 0, false, 1);
        G_UserDataMGR.a_instance.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, iWing);
        m_vHero.UpdateWingShape();
    }

    G_MonsterUnit Add(GT_MonsterType eType, float fX, float fZ)
    {
        var vField = G_GameFieldMGR.a_instance;
        G_GlobalDataMGR.a_instance.GetTable(GT_DataTable.Monster, out var dicRows);
        var vRow = dicRows!.Values.OfType<G_MonsterData>().First(v => v.a_eType == eType);
        var vMonster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
        vMonster.Object.Position = new Vector3(fX, 0, fZ);
        vMonster.ResetUnit();
        vMonster.Init(GT_TeamType.Enemy, 20, vRow, _ => vField.m_vEnemyList.Remove(vMonster), vMonster.Object.Destroy);
        vMonster.m_vTarget = m_vHero;
        vField.m_vEnemyList.Add(vMonster);
        return vMonster;
    }
}
