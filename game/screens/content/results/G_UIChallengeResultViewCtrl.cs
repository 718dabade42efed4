/*
 * Shows score, damage and rewards of a finished challenge, then offers another try or the way out.
 * ResetCtrl keeps the stage, since a retry checks its ticket and starts it again. Only the hall of
 * trials starts the countdown of the base class, which ends in LeadOn. Whether that retries or
 * leaves is decided by the flag on the challenge HUD, which the toggle here only mirrors.
 */
namespace Lanternfall;

/// <summary>
/// The end of a challenge: the score stands in its medal. The treasure house waits for the player; the hall of trials
/// goes on by itself.
/// </summary>
public class G_UIChallengeResultViewCtrl : G_UIRunResultCtrl
{
    G_StageData m_vDungeonBaseData;

    protected Panel m_vPanel;
    protected Label m_vLabel_score_value;
    protected Label m_vLabel_damage_value;
    protected Table m_vRewardTable;
    protected SceneObject m_vNewRecord;
    protected Sprite m_vSprite_retry_currency;
    protected SceneObject m_vObject_auto_try;
    protected G_UIToggleButtonCtrl m_vButton_auto_retry;

    static G_UIFieldChallengeModeCtrl? a_vHud => G_GameMGR.a_vGameSceneCtrl?.m_vChallengeModeUI;

    public void ResetCtrl(G_StageData vStage, BigInteger iDamage, int iScore, bool bNewRecord, G_ScoreBand? vBand)
    {
        m_vDungeonBaseData = vStage;
        Open(true, "challenge_stage_result_open");
        m_vNewRecord.SetActive(bNewRecord);
        m_vLabel_score_value.Text = $"{G_Calculator.GetCommaNumberText(iScore)} ({vBand?.a_strRank})";
        m_vLabel_damage_value.Text = G_Calculator.GetLargeValue(iDamage);
        // Without a band the list is empty, but the call still clears the cells of an earlier
        // showing.
        ShowLoots<G_ScoreBand>(m_vRewardTable, vBand is null ? [] : [vBand], (vCell, v) => vCell.ResetCtrl(m_vPanel.Depth, v));
        m_vSprite_retry_currency.Picture = G_Calculator.GetCurrencySpriteIcon(G_Calculator.GetEnterTicketType(vStage.a_eSubType));
        bool bGoesOn = vStage.a_eSubType == GT_FieldSubType.Dungeon_HallOfTrials;
        m_vObject_auto_try.SetActive(bGoesOn);
        m_vLabel_auto_return.Object.SetActive(bGoesOn);
        m_vButton_auto_retry.ResetCtrl(OnTouchedRepeatChallenge);
        m_vButton_auto_retry.UpdateState(a_vHud is { a_bAutoRetryStage: true });
        if (bGoesOn)
            StartCountdown();
    }

    protected override void LeadOn()
    {
        // Without a HUD the pattern fails too, and the way leads out.
        if (a_vHud is { a_bAutoRetryStage: true })
            OnTouchedRetry();
        else
            OnTouchedExit();
    }

    public void OnTouchedRetry()
    {
        // The view stays open here, so the player can still leave.
        if (m_vDungeonBaseData.a_eSubType == GT_FieldSubType.Dungeon_TreasureHouse && G_UISpecialColosseumViewCtrl.IsClosed())
            return;
        if (G_Calculator.CheckDungeonTicket(m_vDungeonBaseData.a_eSubType))
        {
            G_GameMGR.a_instance.StartGameMode(m_vDungeonBaseData);
            HideCtrl();
            return;
        }
        ShowToast("text_key_not_enough_ticket", 1);
        // With repeating switched off, the next end of the countdown takes the exit instead of
        // asking for a ticket again.
        Repeat(false);
    }

    /// <summary>The toggle has shown its new state already.</summary>
    public void OnTouchedRepeatChallenge() => Repeat(m_vButton_auto_retry.GetState());

    /// <summary>
    /// HUD and button are set together, so that the toggle shows what LeadOn will read.
    /// </summary>
    void Repeat(bool bState)
    {
        if (a_vHud is { } vHud)
            vHud.a_bAutoRetryStage = bState;
        m_vButton_auto_retry.UpdateState(bState);
    }
}
