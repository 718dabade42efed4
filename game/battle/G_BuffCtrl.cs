namespace Lanternfall;

/// <summary>A buff that runs on a unit.</summary>
public class G_BuffCtrl
{
    public GT_BuffType a_eBuffType { get; set; }
    public float a_fValue { get; set; }
}

public class G_DebuffCtrl
{
    public GT_DebuffType a_eDebuffType { get; set; }
    public float a_fValue { get; set; }
}
