/*
 * Runs the table check on the game's real data and on a copy that is damaged on purpose. The first
 * test wants no faults in either region. The second changes single cells, rows and sheets in a
 * temporary folder and compares the new messages word for word, since they have to lead an editor
 * to the right cell.
 */
using System.Text.Json.Nodes;
using Lanternfall.Tests.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class DataTests : EngineTest
{
    [Theory]
    [InlineData(GT_ServerIndex.KR)]
    [InlineData(GT_ServerIndex.Global)]
    public void All_data_of_the_game_holds(GT_ServerIndex eRegion)
    {
        var vFaults = TableCheck.RunAll(new TableFiles(eRegion));
        // Lists all faults in the message, so one run shows everything there is to repair.
        Assert.True(vFaults.Count == 0, $"Faults: {vFaults.Count}\n" + string.Join("\n", vFaults));
    }

    [Fact]
    public void A_fault_is_named_by_file_sheet_row_and_column()
    {
        string strFolder = Directory.CreateTempSubdirectory("lanternfall-data").FullName;
        try
        {
            // Faults that the real tables already have are subtracted later, so this test depends
            // only on its own damage.
            var vBefore = TableCheck.RunAll(new TableFiles(GT_ServerIndex.KR));
            foreach (var strFile in Directory.EnumerateFiles(TableFiles.Folder))
                File.Copy(strFile, Path.Combine(strFolder, Path.GetFileName(strFile)));
            // Returns the changed tree, from which the expected messages take their IDs; they hold
            // even when the real rows change.
            JsonNode Change(string strFile, Action<JsonNode> fnChange)
            {
                string strPath = Path.Combine(strFolder, strFile);
                var vRoot = JsonNode.Parse(File.ReadAllText(strPath))!;
                fnChange(vRoot);
                File.WriteAllText(strPath, vRoot.ToJsonString());
                return vRoot;
            }
            var vSkills = Change("Skill.json", vRoot =>
            {
                vRoot["SkillBuff"]![0]!["VALUE"] = "a lot";
                vRoot["SkillBuff"]![1]!.AsObject().Remove("VALUE");
                vRoot.AsObject().Remove("SkillDebuff");
            });
            var vUnits = Change("Unit.json", vRoot =>
            {
                vRoot["Monster"]![2]!["STATUS_ID"] = 999;
                // A node can have only one parent, so the row must be cloned before it is added.
                // Its ID then exists twice, and the last row is blamed.
                vRoot["Status"]!.AsArray().Add(vRoot["Status"]![0]!.DeepClone());
            });
            // The order counts too. Rows are numbered from 1, so index 2 is row 3.
            Assert.Equal(
                [
                    $"Skill.json SkillBuff row 1 (ID {vSkills["SkillBuff"]![0]!["ID"]}) VALUE: can't read \"a lot\"",
                    $"Skill.json SkillBuff row 2 (ID {vSkills["SkillBuff"]![1]!["ID"]}) VALUE: the column is missing",
                    "Skill.json SkillDebuff: the sheet is missing",
                    $"Unit.json Status row {vUnits["Status"]!.AsArray().Count} (ID {vUnits["Status"]![0]!["ID"]}) ID: is there twice",
                    $"Unit.json Monster row 3 (ID {vUnits["Monster"]![2]!["ID"]}) STATUS_ID: there is no MonsterStatus 999",
                ],
                TableCheck.RunAll(new TableFiles(strFolder, GT_ServerIndex.KR)).Except(vBefore));
        }
        finally
        {
            Directory.Delete(strFolder, recursive: true);
        }
    }
}
