/*
 * Holds one stage id for each kind of stage and copies them to and from a server document. The
 * constructor calls Clear, which looks the starting ids up through G_StageData, so the stage
 * tables have to be loaded before a record is created. Setters and reads store the id they are
 * given without comparing it to the old one, so keeping progress from going backwards is up to the
 * caller. SetContentsStageData reads and saves in one go, while ReadDocument alone does not save.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The furthest stage that the player may enter, for each kind of stage. Callers save and flag after a change.</summary>
public class G_UserContentsStageData : IServerDocument
{
    public int m_iNormalStageID;
    public int m_iConquestStageID;
    public int m_iKingsArsenalStageID;
    public int m_iSagesTowerStageID;
    public int m_iArchangelsTowerStageID;
    public int m_iTempleDestinyStageID;
    public int m_iWingTestStageID;
    public string m_strInDate = "";

    public G_UserContentsStageData() => Clear();

    public int a_iNormalStageID { get => m_iNormalStageID; set => m_iNormalStageID = value; }
    public int a_iKingsArsenalStageID { get => m_iKingsArsenalStageID; set => m_iKingsArsenalStageID = value; }
    /// <summary>
    /// Forest in the property and in the field sub type, Tower in the field and in the column, all
    /// mean the same stage id.
    /// </summary>
    public int a_iSagesForestStageID { get => m_iSagesTowerStageID; set => m_iSagesTowerStageID = value; }
    /// <summary>
    /// Likewise backed by the field and column named ArchangelsTower, and started from the
    /// FallenAngelsCemetery sub type.
    /// </summary>
    public int a_iFallenAngelCemetryStageID { get => m_iArchangelsTowerStageID; set => m_iArchangelsTowerStageID = value; }
    public int a_iTempleDestinyStageID { get => m_iTempleDestinyStageID; set => m_iTempleDestinyStageID = value; }
    public int a_iWingTestStageID { get => m_iWingTestStageID; set => m_iWingTestStageID = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>
    /// Each assignment through this property is logged. Clear writes the field and so leaves no log
    /// entry.
    /// </summary>
    public int a_iConquestStageID
    {
        get => m_iConquestStageID;
        set
        {
            m_iConquestStageID = value;
            Log.Info($"Set Conquest Stage ID : {value}");
        }
    }

    /// <summary>The first stage of everything; 0 where the tables have none.</summary>
    public void Clear()
    {
        m_iNormalStageID = G_StageData.GetFirstStageID(GT_FieldSubType.Stage_Normal, 1);
        m_iConquestStageID = G_StageData.GetFirstStageID(GT_FieldSubType.Stage_Conquest, 1);
        m_iKingsArsenalStageID = G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_KingsArsenal);
        m_iSagesTowerStageID = G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_SagesForest);
        m_iArchangelsTowerStageID = G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_FallenAngelsCemetery);
        m_iTempleDestinyStageID = G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_TempleDestiny);
        m_iWingTestStageID = G_StageData.GetFirstWingTestStageID();
        // The row id goes as well, so it has to be read or set again before it is used.
        m_strInDate = "";
    }

    /// <summary>Takes over a server document and saves the record.</summary>
    public void SetContentsStageData(ref JsonNode? vData)
    {
        // Without a document the record stays as it is and nothing is saved.
        if (vData is null)
            return;
        ReadDocument(vData);
        Player.SaveUserContentsStageData();
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserContentsStageData;
    void IServerDocument.Save() => Player.SaveUserContentsStageData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        // The columns are named Level but carry the stage ids unchanged.
        vRow[G_Constant.m_strColumn_ArchangelsTowerLevel] = m_iArchangelsTowerStageID;
        vRow[G_Constant.m_strColumn_ConquestStageLevel] = m_iConquestStageID;
        vRow[G_Constant.m_strColumn_KingsArsenalLevel] = m_iKingsArsenalStageID;
        vRow[G_Constant.m_strColumn_NormalStageLevel] = m_iNormalStageID;
        vRow[G_Constant.m_strColumn_SagesTowerLevel] = m_iSagesTowerStageID;
        vRow[G_Constant.m_strColumn_TempleDestinyLevel] = m_iTempleDestinyStageID;
        vRow[G_Constant.m_strColumn_WingTestStageLevel] = m_iWingTestStageID;
    }

    public void ReadDocument(JsonNode vRow)
    {
        vRow.Read(G_Constant.m_strColumn_ArchangelsTowerLevel, ref m_iArchangelsTowerStageID);
        // Parsed by hand because a property cannot be passed by ref, and going through the
        // property logs the id that arrived. Text that is not an integer leaves the current id in
        // place.
        if (G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_ConquestStageLevel), out int iConquest))
            a_iConquestStageID = iConquest;
        vRow.Read(G_Constant.m_strColumn_KingsArsenalLevel, ref m_iKingsArsenalStageID);
        vRow.Read(G_Constant.m_strColumn_NormalStageLevel, ref m_iNormalStageID);
        vRow.Read(G_Constant.m_strColumn_SagesTowerLevel, ref m_iSagesTowerStageID);
        vRow.Read(G_Constant.m_strColumn_TempleDestinyLevel, ref m_iTempleDestinyStageID);
        vRow.Read(G_Constant.m_strColumn_WingTestStageLevel, ref m_iWingTestStageID);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
