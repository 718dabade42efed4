using System.Text.Json;

namespace Lanternfall;

// Created -> Initalize -> texts loading -> texts loaded -> rules loading -> loaded. A sheet is read in one frame,
// so that the loading screen goes on moving. A load that fails stays in its state and says why in a_strLoadFailure.
public sealed partial class G_GlobalDataMGR
{
    public const string m_strTableDataPath = "TableDatas/";

    bool m_bInitComplete;
    float m_fCurTableProgress;
    Routine? m_vTextLoad, m_vRuleLoad;

    public bool a_bLoadTextComplete { get; private set; }
    public bool a_bLoadComplete { get; internal set; }

    /// <summary>The file that ended the last load and what was wrong with it; null while all is well.</summary>
    public string? a_strLoadFailure { get; private set; }

    public int a_iTotalTableCount { get; private set; }
    public int a_iCurLoadedTableCount { get; private set; }

    /// <summary>Percent of the file that is being read.</summary>
    public float a_fCurTableProgress => m_fCurTableProgress * 100;

    public void Init()
    {
        Initalize();
        Load(ref m_vTextLoad, CreateTextData());
    }

    protected override void Initalize()
    {
        m_vRuleLoad?.Stop();
        a_bLoadComplete = false;
        m_vTABLEs = [.. Enumerable.Range(0, (int)GT_DataTable.Count).Select(_ => new G_GlobalDataTable())];
        EditorLog("G_GlobalDataMGR Initalize Complete");
        m_bInitComplete = true;
    }

    /// <summary>Reads the rules of the player's server region.</summary>
    public void LoadClientData()
    {
        if (m_bInitComplete)
            Load(ref m_vRuleLoad, CreateClientTableData());
    }

    /// <summary>Drops the rules, so that those of another region can take their place. The texts stay.</summary>
    public void ClearAllData()
    {
        m_vRuleLoad?.Stop();
        a_bLoadComplete = false;
        for (int i = (int)GT_DataTable.Skill; i < m_vTABLEs.Length; i++)
            m_vTABLEs[i] = new G_GlobalDataTable();
        ClearStaticValues();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
    }

    /// <summary>The same load that is still running ends: two at once would fill every index twice.</summary>
    void Load(ref Routine? vLoad, IEnumerator vSteps)
    {
        vLoad?.Stop();
        a_strLoadFailure = null;
        vLoad = StartRoutine(vSteps);
    }

    IEnumerator CreateTextData()
    {
        a_bLoadTextComplete = false;
        yield return LoadTables([G_FileData.Texts]);
        a_bLoadTextComplete = a_strLoadFailure is null;
    }

    IEnumerator CreateClientTableData()
    {
        a_bLoadComplete = false;
        var eRegion = Player.a_eServerIndex;
        if (eRegion == GT_ServerIndex.None)
            yield break;
        ClearStaticValues();
        yield return LoadTables([.. G_FileData.Rules(eRegion)]);
        a_bLoadComplete = a_strLoadFailure is null;
    }

    IEnumerator LoadTables(List<G_FileData> vFiles)
    {
        a_iTotalTableCount = vFiles.Count;
        a_iCurLoadedTableCount = 0;
        foreach (var vFile in vFiles)
        {
            m_fCurTableProgress = 0;
            using var vDocument = G_JSONCtrl.LoadFromTextFile(m_strTableDataPath + vFile.a_strFileName);
            if (vDocument is null)
            {
                a_strLoadFailure = $"{vFile.a_strFileName}: missing or damaged";
                yield break;
            }
            for (int i = 0; i < vFile.a_vSheets.Count; i++)
            {
                if (!LoadSheet(vFile, vDocument.RootElement, vFile.a_vSheets[i]))
                    yield break;
                m_fCurTableProgress = (float)i / vFile.a_vSheets.Count;
                yield return null;
            }
            a_iCurLoadedTableCount++;
            m_fCurTableProgress = 1;
            yield return null;
        }
    }

    bool LoadSheet(G_FileData vFile, JsonElement vRoot, (string Name, GT_DataTable Type) vSheet)
    {
        try
        {
            vRoot.TryGetProperty(vSheet.Name, out var vRows);
            GetTableData(vSheet.Type)!.Load(vRows, vSheet.Type);
            return true;
        }
        catch (InvalidOperationException vFault)
        {
            a_strLoadFailure = $"{vFile.a_strFileName}: the sheet {vSheet.Name} holds no rows: {vFault.Message}";
            EditorLog(a_strLoadFailure, 2);
            return false;
        }
    }

    static void ClearStaticValues()
    {
        G_OverLevelData.ClearStaticValues();
        G_SkillData.ClearStaticValues();
        G_AttendanceData.ClearStaticValues();
        G_RewardData.ClearStaticValues();
        G_BaseStatData.ClearStaticValues();
        G_PropertyStatData.ClearStaticValues();
        G_WingStatData.ClearStaticValues();
        G_EquipmentData.ClearStaticValues();
        G_MissionData.ClearStaticValues();
        G_CurrencyGroupData.ClearStaticValues();
        G_GlobalVariableData.ClearStaticValues();
        G_StartPossessionData.ClearStaticValues();
        G_AbilityData.ClearStaticValues();
        G_ProbabilityData.ClearStaticValues();
        G_StageData.ClearStaticValues();
        G_DungeonData.ClearStaticValues();
        G_LootData.ClearStaticValues();
        G_TreasureHouseRankReward.ClearStaticValues();
        G_ProductData.ClearStaticValues();
        G_PassData.ClearStaticValues();
        G_PassProductData.ClearStaticValues();
        G_SummonData.ClearStaticValues();
        G_OfflineRewardData.ClearStaticValues();
        G_BannerData.ClearStaticValues();
        G_RankRewardData.ClearStaticValues();
        G_TestHallRankRewardData.ClearStaticValues();
        G_WingData.ClearStaticValues();
        G_ArtifactData.ClearStaticValues();
    }
}
