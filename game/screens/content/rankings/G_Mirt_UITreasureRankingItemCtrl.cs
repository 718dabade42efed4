namespace Lanternfall;

/// <summary>Who struck the dragon of the treasure house how hard.</summary>
public class G_Mirt_UITreasureRankingItemCtrl : G_UIRankingRowCtrl
{
    protected Label m_vLabel_damage_value;

    public void ResetCtrl(int iRank) => SetRank(iRank);
    public void SetScore(int iScore) => m_vLabel_score_value.Text = G_Calculator.GetCommaNumberText(iScore);
    public void SetBestDamage(string strDamage) => m_vLabel_damage_value.Text = strDamage;
}
