using System.Runtime.InteropServices;

namespace Lanternfall;

/// <summary>Rows of a table by what they have in common, in the order of the sheet.</summary>
sealed class Groups<TKey, TRow> : Dictionary<TKey, List<TRow>> where TKey : notnull
{
    public void Append(TKey vKey, TRow vRow) =>
        (CollectionsMarshal.GetValueRefOrAddDefault(this, vKey, out _) ??= []).Add(vRow);

    /// <summary>Hands out the group's own list, which callers only read, or leaves theirs as it was.</summary>
    public bool Find(TKey vKey, ref List<TRow>? vRows)
    {
        if (!TryGetValue(vKey, out var vFound))
            return false;
        vRows = vFound;
        return true;
    }
}
