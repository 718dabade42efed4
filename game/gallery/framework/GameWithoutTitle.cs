namespace Lanternfall.Gallery;

/// <summary>The game without its title, for whoever looks at a fight or a screen alone: nobody is signed in, nothing is sent.</summary>
public static class GameWithoutTitle
{
    /// <summary>Texts and rules at once, unlike the title, which goes on moving meanwhile; and the records that the device has.</summary>
    public static void LoadTables(GT_ServerIndex eRegion)
    {
        // Some rows ask for the region as they are read.
        (Player.a_eServerIndex, Player.a_eSystemLanguage) = (eRegion, SystemLanguages.OfDevice);
        var vTables = G_GlobalDataMGR.a_instance;
        vTables.Init();
        vTables.ClearAllData();
        foreach (var vFile in G_FileData.Rules(eRegion).Prepend(G_FileData.Texts))
            using (var vDocument = G_JSONCtrl.LoadFromTextFile(G_GlobalDataMGR.m_strTableDataPath + vFile.a_strFileName)!)
                foreach (var (strSheet, eTable) in vFile.a_vSheets)
                    if (vDocument.RootElement.TryGetProperty(strSheet, out var vRows))
                        vTables.GetTableData(eTable)!.Load(vRows, eTable);
        Player.Init();
    }

    public static void Start(GT_ServerIndex eRegion, Action? vPrepare = null)
    {
        LoadTables(eRegion);
        Begin(vPrepare);
    }

    /// <summary>Goes on where the device's player is, or at the first stage with a new one. The tables must be there.</summary>
    /// <param name="vPrepare">Changes the player before the game begins.</param>
    public static void Begin(Action? vPrepare = null)
    {
        // Managers of an earlier game believe that it still runs.
        if (G_GameMGR.a_instance.a_bInitComplete)
        {
            G_GameMGR.a_instance.Object.Remove();
            G_GameFieldMGR.a_instance.Object.Remove();
            G_Managers.Create();
        }
        G_GlobalDataMGR.a_instance.a_bLoadComplete = true;
        if (Player.a_vUserBaseData.a_strNickname.Length == 0 && Player.a_vUserEquipmentData.m_dicMounts.Count == 0)
            Player.CreateNewUserData("Mirabel", nameof(GT_PlatformCode.Guest), "");
        vPrepare?.Invoke();
        Scenes.Load(G_Constant.m_strGameSceneName);
    }

    /// <summary>What the guide teaches first: bosses come without being called, and what skills the hero has are worn and cast.</summary>
    public static void TeachFirstSteps()
    {
        int iSlot = 0;
        foreach (int iSkill in Player.a_vUserSkillOwnedData.m_dicHasSkillList.Keys)
            Player.a_vUserSkillEquippedData.SetPreset(0, iSlot++, iSkill);
        Player.SaveUserSkillEquippedData();
        Player.a_vUserLocalData.m_bAutoSummonBoss = Player.a_vUserLocalData.m_bSkillAutoState = true;
        Player.SaveUserLocalData();
    }
}
