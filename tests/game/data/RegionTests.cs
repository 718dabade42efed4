/*
 * Loads the real tables of both regions in turn and checks that nothing is left over or doubled.
 * The records keep static indexes, which outlive a load unless they are cleared. CountIndexes
 * finds these by reflection in the sealed record classes and their direct bases, so a new index is
 * covered without a change here.
 */
using System.Collections;
using System.Reflection;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The game's own tables, loaded as the game does.</summary>
public sealed class RegionTests : IDisposable
{
    readonly HeadlessHost m_vHost = new(GameFolders.Resources);

    public void Dispose()
    {
        // The manager and the indexes are static and would carry their rows into other tests.
        G_GlobalDataMGR.a_instance.ClearAllData();
        m_vHost.Dispose();
    }

    [Fact]
    public void Both_regions_load_again_and_again_with_the_same_records()
    {
        var vTables = G_GlobalDataMGR.a_instance;
        vTables.Init();
        // The texts are loaded first and over several frames, so the host has to run until they
        // are there.
        Assert.True(m_vHost.RunUntil(() => vTables.a_bLoadTextComplete, 10));
        var dicFirst = new Dictionary<GT_ServerIndex, Dictionary<string, int>>();
        // Each region is loaded three times, always after the other one, so rows left by either
        // would change the counts.
        for (int i = 0; i < 6; i++)
        {
            var eRegion = i % 2 == 0 ? GT_ServerIndex.KR : GT_ServerIndex.Global;
            vTables.ClearAllData();
            Assert.Empty(CountIndexes());
            // The region must be set before loading, which picks the tables by it.
            G_UserDataMGR.a_instance.a_eServerIndex = eRegion;
            vTables.LoadClientData();
            Assert.True(m_vHost.RunUntil(() => vTables.a_bLoadComplete, 10));
            var dicCounts = CountIndexes();
            foreach (var eTable in Enum.GetValues<GT_DataTable>())
                dicCounts[eTable.ToString()] = vTables.GetTableDataCount(eTable);
            // Without this, loads that all stay empty would pass as equal.
            Assert.True(dicCounts["Stage"] > 0);
            // Keeps only the counts of a region's first load; the later ones are measured against
            // them.
            dicFirst.TryAdd(eRegion, dicCounts);
            Assert.Equal(dicFirst[eRegion], dicCounts);
        }
    }

    /// <summary>How much the classes of records keep in their indexes, or 1 for a single value; empty ones are left out.</summary>
    static Dictionary<string, int> CountIndexes() =>
        (from vType in typeof(G_GlobalDataClass).Assembly.GetTypes()
         where vType.IsSubclassOf(typeof(G_GlobalDataClass)) && vType.IsSealed
         from vOwner in new[] { vType, vType.BaseType! }
         from vField in vOwner.GetFields(BindingFlags.Static | BindingFlags.NonPublic)
         where !vField.FieldType.IsArray && !vField.IsLiteral
         let vKept = vField.GetValue(null)
         let iCount = vKept is ICollection vIndex ? Count(vIndex) : vField.IsInitOnly || vKept is null or 0 ? 0 : 1
         where iCount > 0
         select ($"{vType.Name}.{vField.Name}", iCount)).ToDictionary();

    /// <summary>The rows of a list, or of all groups of a map.</summary>
    static int Count(ICollection vIndex) => vIndex is IDictionary dicIndex
        ? dicIndex.Values.Cast<object>().Sum(vGroup => vGroup is ICollection vRows ? Count(vRows) : 1)
        : vIndex.Count;
}
