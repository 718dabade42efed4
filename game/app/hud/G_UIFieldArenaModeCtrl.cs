/*
 * Shows names, damage totals, shares and the time left in a duel. It works nothing out about the
 * fight: the caller hands over the player's share, both totals and the seconds. ResetCtrl sets the
 * names, and InitCtrl puts the numbers at an even start.
 */
namespace Lanternfall;

/// <summary>The screen of a duel: whose share of all the damage is larger.</summary>
public class G_UIFieldArenaModeCtrl : G_UIBase
{
    protected ProgressBar m_vBattleProgress;
    protected Label m_vRemainTimeLabel;
    protected Label m_vPlayerNicknameLabel;
    protected Label m_vEnemyNicknameLabel;
    protected Label m_vPlayerRatioLabel;
    protected Label m_vEnemyRatioLabel;
    protected Label m_vPlayerTotalDamage;
    protected Label m_vEnemyTotalDamage;

    /// <summary>Each time any field starts.</summary>
    public void ResetCtrl()
    {
        m_vPlayerNicknameLabel.Text = Player.a_vUserBaseData.m_strNickname;
        // This also runs for fields that aren't an arena; there is no enemy then, and the name is
        // left blank.
        m_vEnemyNicknameLabel.Text = G_GameFieldMGR.a_instance.m_vFieldArenaCtrl is { } vMode ? vMode.a_vEnemyData.a_strNickname : "";
    }

    public void InitCtrl()
    {
        UpdateBattleProgress(50);
        UpdateBattleDamage(0, 0);
    }

    /// <param name="fShare">The player's, in percent.</param>
    public void UpdateBattleProgress(float fShare)
    {
        // The bar takes 0 to 1. Both labels are cut separately, so they may not add up to 100:
        // 33.4 gives 33 and 66.
        m_vBattleProgress.Value = fShare / 100;
        ResetUILabelText(m_vPlayerRatioLabel, "text_key_my_damage_per", (int)fShare);
        ResetUILabelText(m_vEnemyRatioLabel, "text_key_enemy_damage_per", (int)(100 - fShare));
    }

    public void UpdateBattleDamage(BigInteger iPlayer, BigInteger iEnemy)
    {
        m_vPlayerTotalDamage.Text = G_Calculator.GetLargeValue(iPlayer);
        m_vEnemyTotalDamage.Text = G_Calculator.GetLargeValue(iEnemy);
    }

    public void UpdateRemainTime(int iSeconds) => m_vRemainTimeLabel.Text = $"{iSeconds}";
}
