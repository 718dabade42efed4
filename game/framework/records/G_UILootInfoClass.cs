namespace Lanternfall;

/// <summary>One drop of a fight, or of a list of results.</summary>
public class G_UILootInfoClass
{
    public GT_FieldLootType a_eType;

    /// <summary>The currency, or the <see cref="GT_ProbTargetType"/> of an item.</summary>
    public int a_iSubType;
    public int a_iID;
    public BigInteger a_iAmount;
}
