namespace Lanternfall.Tests.Game;

/// <summary>One subject of the game's data. Each fault names file, sheet, row and column.</summary>
abstract class TableCheck
{
    protected TableFiles Files { get; private set; }

    protected abstract void Run();

    /// <summary>Runs all checks that there are.</summary>
    public static List<string> RunAll(TableFiles vFiles)
    {
        foreach (var vType in typeof(TableCheck).Assembly.GetTypes().Where(vType => vType.IsSubclassOf(typeof(TableCheck)) && !vType.IsAbstract))
        {
            var vCheck = (TableCheck)Activator.CreateInstance(vType)!;
            vCheck.Files = vFiles;
            vCheck.Run();
        }
        return vFiles.Faults;
    }

    protected IEnumerable<T> Rows<T>() where T : G_GlobalDataClass => Files.Rows<T>();

    /// <summary>Items of all kinds, and skills.</summary>
    protected IEnumerable<G_OwnedData> Owned() =>
        [.. Rows<G_SkillData>(), .. Rows<G_EquipmentData>(), .. Rows<G_ExtragearData>(), .. Rows<G_WingData>(), .. Rows<G_SupportUnitData>(), .. Rows<G_CostumeData>()];

    protected T? Find<T>(int iID) where T : G_GlobalDataClass => Files.Find<T>(iID);

    protected void Expect(bool bHolds, G_GlobalDataClass vRow, string strColumn, string strWhat)
    {
        if (!bHolds)
            Files.Fault(vRow, strColumn, strWhat);
    }

    /// <summary>The id must belong to a row of T.</summary>
    protected void Refers<T>(G_GlobalDataClass vRow, string strColumn, int iID) where T : G_GlobalDataClass =>
        Expect(Find<T>(iID) != null, vRow, strColumn, $"there is no {Name<T>()} {iID}");

    /// <summary>The same, where 0 means none.</summary>
    protected void MayRefer<T>(G_GlobalDataClass vRow, string strColumn, int iID) where T : G_GlobalDataClass
    {
        if (iID != 0)
            Refers<T>(vRow, strColumn, iID);
    }

    /// <summary>The number must be the one that rows of T share as their group.</summary>
    protected void RefersToGroup<T>(G_GlobalDataClass vRow, string strColumn, int iGroup, Func<T, int> fnGroup) where T : G_GlobalDataClass =>
        Expect(Files.Groups(fnGroup).Contains(iGroup), vRow, strColumn, $"there is no group {iGroup} of {Name<T>()}");

    /// <summary>The values must count 1, 2, 3 … in the order of the sheet.</summary>
    protected void Counts<T>(IEnumerable<T> vRows, string strColumn, Func<T, int> fnValue, int iFirst = 1) where T : G_GlobalDataClass
    {
        foreach (var vRow in vRows)
            Expect(fnValue(vRow) == iFirst++, vRow, strColumn, $"is {fnValue(vRow)}, but {iFirst - 1} comes next");
    }

    /// <summary>Each value must be above the one before it.</summary>
    protected void Rises<T, TValue>(IEnumerable<T> vRows, string strColumn, Func<T, TValue> fnValue) where T : G_GlobalDataClass where TValue : IComparable<TValue>
    {
        foreach (var (vBefore, vRow) in vRows.Zip(vRows.Skip(1)))
            Expect(fnValue(vRow).CompareTo(fnValue(vBefore)) > 0, vRow, strColumn, $"{fnValue(vRow)} must be above the {fnValue(vBefore)} of the row before");
    }

    static string Name<T>() => typeof(T).Name["G_".Length..].Replace("Data", "");
}
