namespace Lanternfall;

/// <summary>A stat that something raises: a value at level 1 and what each further level adds.</summary>
public sealed class G_EffectStatClass(GT_BaseStatType eStatType, float fValue, float fGrowValue)
{
    public GT_BaseStatType a_eStatType { get; } = eStatType;
    public float a_fValue { get; } = fValue;
    public float a_fGrowValue { get; } = fGrowValue;
}

/// <summary>A stat that is raised while a pet is ridden, the same at all its levels.</summary>
public sealed class G_RideEffectStatClass(GT_BaseStatType eStatType, float fValue)
{
    public GT_BaseStatType a_eStatType { get; } = eStatType;
    public float a_fValue { get; } = fValue;
}
