namespace Lanternfall.Gallery;

/// <summary>A scene for a new player, on the game's own tables and texts.</summary>
public abstract class PlayerScene : GalleryScene
{
    protected sealed override void Build()
    {
        var vTables = G_GlobalDataMGR.a_instance;
        var vPlayer = G_UserDataMGR.a_instance;
        vTables.Init();
        vTables.ClearAllData();
        // At once, unlike the game, which goes on drawing meanwhile.
        foreach (var vFile in G_FileData.Rules(GT_ServerIndex.KR).Prepend(G_FileData.Texts))
            using (var vDocument = G_JSONCtrl.LoadFromTextFile(G_GlobalDataMGR.m_strTableDataPath + vFile.a_strFileName)!)
                foreach (var (strSheet, eTable) in vFile.a_vSheets)
                    if (vDocument.RootElement.TryGetProperty(strSheet, out var vRows))
                        vTables.GetTableData(eTable)!.Load(vRows, eTable);
        vPlayer.a_eServerIndex = GT_ServerIndex.KR;
        vPlayer.a_eSystemLanguage = SystemLanguages.OfDevice;
        vPlayer.Init();
        Fill();
    }

    protected abstract void Fill();

    /// <summary>What the label of that name says, somewhere below.</summary>
    protected static string? Text(Component vWidget, string strName) =>
        vWidget.Object.GetComponentsBelow<Label>(inactiveToo: true).Find(l => l.Name == strName)?.Text;
}
