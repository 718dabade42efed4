using static Lanternfall.G_SummonUnit;

namespace Lanternfall;

// Who stands on the field.
public partial class G_GameFieldMGR
{
    public readonly List<G_UnitBase> m_vAllianceList = [];
    public readonly List<G_UnitBase> m_vEnemyList = [];
    public readonly List<G_UnitBase> m_vSummonUnitList = [];

    /// <summary>Companions of the character, see <see cref="G_AccessSummonUnit"/>.</summary>
    public readonly List<G_UnitBase> m_vAccessSummonUnitList = [];
    public readonly List<G_SkillBase> m_vSkillList = [];

    /// <summary>Holds what comes from pools while it is in the world.</summary>
    public SceneObject? m_vSpawnPoolObject;

    /// <summary>Empties the field. The character and the pet stay and start anew.</summary>
    public void ResetField()
    {
        m_vAllianceList.Clear();
        if (m_vCharUnit == null)
            m_vCharUnit = SceneObject.FindComponent<G_CharacterUnit>();
        if (m_vCharUnit != null)
        {
            m_vCharUnit.ResetUnit();
            m_vCharUnit.Init(GT_TeamType.Alliance, G_GameMGR.a_vGameSceneCtrl is { m_vMainCamera: { } vCamera } ? vCamera.Object : null);
            m_vAllianceList.Add(m_vCharUnit);
        }
        if (m_vPetUnit == null)
            m_vPetUnit = SceneObject.FindComponent<G_PetUnit>();
        if (m_vPetUnit != null)
        {
            m_vPetUnit.ResetUnit();
            InitializePet();
        }
        foreach (var vUnit in Emptied(m_vEnemyList))
        {
            if (vUnit is G_MonsterUnit vMonster)
            {
                vMonster.NotfiyFieldReset();
                G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.Monster, vMonster.Object);
            }
            else if (vUnit.a_eUnitType == GT_UnitType.Character)
            {
                vUnit.Object.Destroy();
            }
        }
        foreach (var vUnit in Emptied(m_vSummonUnitList))
            if (vUnit is G_SummonUnit vSummon)
                RemoveSummon(vSummon);
        foreach (var vSkill in Emptied(m_vSkillList))
            vSkill.OnSkillEnd();
        a_bFieldSettingComplete = false;
        a_bLoadFieldState = false;
        foreach (var vMode in m_vModes)
            vMode.ResetMode();
    }

    /// <summary>Empties the list before what lived in it is ended, since units that end take themselves out of it.</summary>
    static List<T> Emptied<T>(List<T> vList) where T : Component
    {
        var vLiving = vList.FindAll(v => v != null);
        vList.Clear();
        return vLiving;
    }

    static void RemoveSummon(G_SummonUnit vSummon)
    {
        if (vSummon.a_eSummonType == GT_SummonType.Unit)
            G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.SummonUnit, vSummon.Object);
        else
            vSummon.Object.Destroy();
    }

    /// <summary>Also after the player has chosen other pets.</summary>
    public void InitializePet()
    {
        if (m_vPetUnit != null)
            m_vPetUnit.Init(Player.a_vUserGrowthData.GetCurrentPresetLeaderPet());
    }

    /// <summary>The pet is not beside the character while it carries it.</summary>
    public void SetActivePet(bool bState)
    {
        if (m_vPetUnit != null)
            m_vPetUnit.SetActive(bState);
    }

    public List<G_UnitBase>? GetTargetUnitList(GT_TeamType eTeam) => eTeam switch
    {
        GT_TeamType.Enemy => m_vEnemyList,
        GT_TeamType.Alliance => m_vAllianceList,
        _ => null,
    };

    /// <summary>The nearest unit of a side; in the boss fight of a normal stage always the boss.</summary>
    public G_UnitBase? GetTargetEnemy(Vector3 vPosition, GT_TeamType eTeam, bool bRandom)
    {
        if (GetTargetUnitList(eTeam) is not { Count: > 0 } vUnits)
            return null;
        if (bRandom)
            return vUnits[Chance.Range(0, vUnits.Count)];
        if (a_eGameMode == GT_FieldType.Stage && m_vFieldNormalCtrl is { m_bBossFight: true, m_vBossUnit: { } vBoss } && vBoss != null)
            return vBoss;
        G_UnitBase? vNearest = null;
        float fNearest = float.MaxValue;
        foreach (var vUnit in vUnits)
        {
            if (vUnit == null)
                continue;
            float fDistance = Vector3.DistanceSquared(vPosition, vUnit.Object.Position);
            // A unit at distance 0 has no side to be struck from: any other goes before it.
            if (fDistance >= fNearest && fNearest != 0)
                continue;
            vNearest = vUnit;
            fNearest = fDistance;
        }
        return vNearest;
    }

    /// <summary>The units of a side within a range, in the order in which they came.</summary>
    /// <param name="iMaxCount">0: all.</param>
    public List<G_UnitBase>? GetNearbyEnemys(GT_TeamType eTeam, Vector3 vPosition, float fRange, int iMaxCount)
    {
        if (GetTargetUnitList(eTeam) is not { } vUnits)
            return null;
        var vNear = new List<G_UnitBase>();
        foreach (var vUnit in vUnits)
        {
            if (vUnit == null || Vector3.Distance(vPosition, vUnit.Object.Position) > fRange)
                continue;
            vNear.Add(vUnit);
            if (vNear.Count == iMaxCount)
                break;
        }
        return vNear;
    }

    /// <summary>A cast: an object of its own that ends itself. Null for a skill without a shape.</summary>
    public G_SkillBase? CreateSkill(G_CharacterUnit vCharacter, G_SkillData? vSkillData, G_SkillLevelData vLevelData)
    {
        if (vSkillData is null || Row<G_SkillShapeData>(vSkillData.a_iShapeID) is not { } vShape)
            return null;
        var vObject = LoadResource<Template>(G_Constant.m_strBaseSkill)?.Create(vShape.a_bIsWorld ? m_vSpawnPoolObject : vCharacter.Object);
        if (vObject == null || vObject.GetComponent<G_SkillBase>() is not { } vSkill)
            return null;
        vObject.Position = vCharacter.Object.Position;
        if (vCharacter.a_eDirection == GT_Direction.Left)
            vObject.LocalEuler = new Vector3(0, 180, 0);
        vSkill.ClearSkill();
        vSkill.ResetSkill(vCharacter, vSkillData, vShape, vLevelData, () => m_vSkillList.Remove(vSkill));
        m_vSkillList.Add(vSkill);
        return vSkill;
    }

    public List<G_SummonUnit>? CreateSummonUnits(G_SkillBase? vSkill)
    {
        if (vSkill == null || vSkill.a_vLevelData is not { } vLevel)
            return null;
        var vSummons = new List<G_SummonUnit>();
        for (int i = 0; i < vLevel.a_iSummonCount; i++)
        {
            var vObject = (GT_SummonType)vLevel.a_iSummonType switch
            {
                GT_SummonType.Unit => G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.SummonUnit, m_vSpawnPoolObject),
                GT_SummonType.Skill => LoadResource<Template>(G_Constant.m_strSkillSummonFXPath + vSkill.a_vSkillShapeData!.a_strSummonFxID)?.Create(m_vSpawnPoolObject),
                _ => null,
            };
            if (vObject == null)
                continue;
            vObject.SetActive(true);
            vObject.Position = vSkill.Object.Position + Chance.InsideSphere() * new Vector3(1.5f, 0, 1.5f);
            if (vObject.GetComponent<G_SummonUnit>() is not { } vSummon)
                continue;
            vSummon.ResetSummonUnit();
            vSummon.InitSummonUnit(vSkill.a_vCharacter!.a_eTeamType, vSkill, () =>
            {
                m_vSummonUnitList.Remove(vSummon);
                RemoveSummon(vSummon);
            });
            vSummons.Add(vSummon);
            m_vSummonUnitList.Add(vSummon);
        }
        return vSummons;
    }
}
