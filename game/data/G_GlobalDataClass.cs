namespace Lanternfall;

/// <summary>
/// The base of every record. A record takes its columns out of the row that makes it and never changes;
/// entering its table it also enters the indexes of its class.
/// </summary>
public abstract class G_GlobalDataClass(TableRow vRow)
{
    public int a_iID { get; } = vRow.GetINT("ID");

    public virtual void AddData(G_GlobalDataTable vTable) => vTable.AddData(this);

    /// <summary>Null for tables whose rows nobody needs.</summary>
    public static G_GlobalDataClass? CreateTableData(GT_DataTable eTableType, TableRow vRow) => G_TableKinds.Read(eTableType, vRow);
}
