using System.Text.Json;
using Lanternfall.Tests.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>The game's managers on tables whose rows the test makes up.</summary>
public abstract class GameTest : EngineTest
{
    protected GameTest(string? more = null) : base(more)
    {
        Write("Prefebs/Base/BaseGameObject.xml", "<Object/>");
        Write("TableDatas/LocalizeText.json", "{}");
        G_GlobalDataMGR.a_instance.Init();
        G_GlobalDataMGR.a_instance.ClearAllData();
    }

    /// <summary>Fills a table with the rows of a JSON array; columns that they lack read as 0 or empty.</summary>
    protected static void Rows(GT_DataTable eTable, string strRows) =>
        G_GlobalDataMGR.a_instance.GetTableData(eTable)!.Load(JsonDocument.Parse(strRows).RootElement, eTable);
}
