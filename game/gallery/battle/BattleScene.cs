/*
 * Prepares a bare meadow for combat scenes. Fill puts the game into stage mode, makes the camera
 * and the hero, hands him to the field manager, and last calls FillField, where a subclass adds
 * its monsters and steps. Fill is sealed, so Hero and Camera are set by the time a subclass's
 * FillField runs or calls Add.
 */
namespace Lanternfall.Gallery;

/// <summary>The hero on a meadow with no stage around him, and monsters as the scene wants them.</summary>
public abstract class BattleScene : PlayerScene
{
    protected G_CharacterUnit Hero { get; private set; }
    protected Camera Camera { get; private set; }

    protected sealed override void Fill()
    {
        G_GameMGR.a_instance.a_eGameMode = GT_FieldType.Stage;
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.SummonUnit, 0, null);
        var vField = G_GameFieldMGR.a_instance;
        vField.m_vSpawnPoolObject = new SceneObject(G_Constant.m_strSpawnPool);
        new SceneObject("Field").AddComponent<Backdrop>().Scenery = "meadow";
        Camera = new SceneObject("Camera").AddComponent<Camera>();
        Hero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        vField.m_vCharUnit = Hero;
        vField.m_vAllianceList.Add(Hero);
        Hero.ResetUnit();
        Hero.Init(GT_TeamType.Alliance, Camera.Object);
        FillField();
    }

    protected abstract void FillField();

    protected G_MonsterUnit Add(GT_MonsterType eType, float fX, float fZ, int iLevel = 20)
    {
        var vField = G_GameFieldMGR.a_instance;
        var vRow = Rows<G_MonsterData>().First(v => v.a_eType == eType);
        var vMonster = Templates.Create(G_Constant.m_strMosnterBase)!.GetComponent<G_MonsterUnit>()!;
        vMonster.Object.Position = new Vector3(fX, 0, fZ);
        vMonster.ResetUnit();
        // Of the two callbacks, the first only takes the monster off the enemy list and the second
        // destroys its object; neither does the other's work.
        vMonster.Init(GT_TeamType.Enemy, iLevel, vRow, _ => vField.m_vEnemyList.Remove(vMonster), vMonster.Object.Destroy);
        vMonster.m_vTarget = Hero;
        vField.m_vEnemyList.Add(vMonster);
        return vMonster;
    }
}
