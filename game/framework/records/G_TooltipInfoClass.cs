namespace Lanternfall;

/// <summary>What a tooltip shows of a cell; without a title there is none.</summary>
public class G_TooltipInfoClass
{
    public string a_strSpriteKey = "";
    public string a_strTitleKey = "";
    public string a_strDescKey = "";
    public GT_Grade a_eGrade;
    public GT_Rarity a_eRarity;

    public void Clear()
    {
        a_strSpriteKey = a_strTitleKey = a_strDescKey = "";
        a_eGrade = GT_Grade.None;
        a_eRarity = GT_Rarity.None;
    }
}
