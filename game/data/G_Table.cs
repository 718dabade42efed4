using System.Runtime.CompilerServices;

namespace Lanternfall;

/// <summary>What the whole game asks its tables, without a prefix: <c>Row&lt;G_WingData&gt;(iID)</c>.</summary>
static class G_Table
{
    static class Of<T>
    {
        public static readonly GT_DataTable Table = G_TableKinds.TableOf(typeof(T));
    }

    /// <summary>Null for an id without a row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static T? Row<T>(int iID) where T : G_GlobalDataClass => Row<T>(Of<T>.Table, iID);

    /// <summary>All rows in the order of the sheet.</summary>
    public static IEnumerable<T> Rows<T>() where T : G_GlobalDataClass => Rows<T>(Of<T>.Table);

    /// <summary>For records that several tables hold.</summary>
    public static T? Row<T>(GT_DataTable eTable, int iID) where T : G_GlobalDataClass => G_GlobalDataMGR.a_instance.GetData<T>(eTable, iID);

    /// <inheritdoc cref="Row{T}(GT_DataTable, int)"/>
    public static IEnumerable<T> Rows<T>(GT_DataTable eTable) where T : G_GlobalDataClass =>
        G_GlobalDataMGR.a_instance.GetTable(eTable, out var dicTable) ? dicTable.Values.OfType<T>() : [];

    /// <summary>A tuning value; 0 for one without a row.</summary>
    public static float Variable(GT_GlobalVariable eType) => G_GlobalDataMGR.a_instance.GetGlobalVariable(eType);
}
