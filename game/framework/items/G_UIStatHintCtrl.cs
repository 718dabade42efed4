namespace Lanternfall;

/// <summary>Lies on the picture of a stat that does less than its name promises, and says so. On all others it is away.</summary>
public class G_UIStatHintCtrl : G_UIAddTooltipOption
{
    public void ResetCtrl(GT_BaseStatType eType)
    {
        if (G_Calculator.FindStatRow(eType) is { } vStat)
            SetTooltip(vStat.a_strSpriteKey, vStat.a_strNameKey, "text_key_desc_tooltip_only_power");
        Object.SetActive(G_CharacterUnitStatus.IsOnlyPower(eType));
    }
}
