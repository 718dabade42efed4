namespace Lanternfall;

/// <summary>The scene in which maps are looked at: reads the tables and shows one numbered map at a time.</summary>
public class G_Test : G_Object
{
    string m_strLastAddtiveMapScene = "";
    bool m_bLoadRequsetState;
    protected Label m_vMapSceneStateLabel;

    protected override void OnStarted() => StartRoutine(InitProcess());

    static IEnumerator InitProcess()
    {
        var vTables = G_GlobalDataMGR.a_instance;
        vTables.Init();
        yield return Wait.Until(() => vTables.a_bLoadTextComplete);
        vTables.LoadClientData();
        yield return Wait.Until(() => vTables.a_bLoadComplete);
        foreach (var vRow in Rows<G_GlobalDataClass>(GT_DataTable.TEST_FILE))
            EditorLog(vRow.a_iID.ToString());
    }

    /// <param name="vObj">A button whose name is the number of the map.</param>
    public void LoadMap(SceneObject vObj)
    {
        _ = int.TryParse(vObj.Name, out int iMap);
        StartRoutine(LoadMapSceneAsync($"map_test_{iMap}"));
    }

    public IEnumerator LoadMapSceneAsync(string strName)
    {
        if (m_bLoadRequsetState)
            yield break;
        m_vMapSceneStateLabel.Text = "Loading ... ";
        m_bLoadRequsetState = true;
        if (Scenes.Get(m_strLastAddtiveMapScene) is { } vLast)
        {
            Scenes.Unload(vLast);
            yield return null;
        }
        m_strLastAddtiveMapScene = strName;
        var vLoad = Scenes.LoadAdditive(strName);
        yield return Wait.Until(() => vLoad.Done);
        m_vMapSceneStateLabel.Text = "Load Complete !";
        m_bLoadRequsetState = false;
    }

    /// <summary>Writes ever larger numbers as players see them.</summary>
    public static IEnumerator Cal()
    {
        BigInteger v = 12;
        while (true)
        {
            yield return Wait.Seconds(0.5f);
            v *= 12;
            EditorLog($"{G_Calculator.GetLargeValue(v)} {v}");
        }
    }
}
