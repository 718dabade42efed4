namespace Lanternfall;

// What screens do with their lists and rows.
public static partial class G_Calculator
{
    /// <summary>Empties a list from its end on, up to the first missing entry.</summary>
    public static void RemoveListAll<T>(ref List<T>? vList)
    {
        for (int i = (vList?.Count ?? 0) - 1; i >= 0 && vList![i] is not null; i--)
            vList.RemoveAt(i);
    }

    public static void RemoveDictionaryAll<TKey, TValue>(ref Dictionary<TKey, TValue>? dicMap) where TKey : notnull => dicMap?.Clear();

    /// <summary>Destroys widgets from the end of the list on, up to the first missing one. The list stays.</summary>
    public static void RemoveAllObject(ref List<G_UIBase>? vList)
    {
        for (int i = (vList?.Count ?? 0) - 1; i >= 0 && vList![i] != null; i--)
            vList[i].Object.Destroy();
    }
}
