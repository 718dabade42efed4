/*
 * Shows the hall's first stage with its reward ladder and leads the player in. ResetCtrl turns the
 * repeat option off at each showing but calls ResetList only when the dungeon differs from the one
 * last built. ResetList selects the stage row that OnTouchedEnterStage later checks and enters.
 */
namespace Lanternfall;

/// <summary>The hall of trials: its rules, and the ladder of scores with what each gives.</summary>
public class G_Mirt_UISpecialTrialView : G_UIPlaceViewCtrl
{
    /// <summary>None until the first showing.</summary>
    GT_FieldSubType m_eDungeonType;
    protected Sprite m_vSprite_dungeon_preview;
    protected G_UIToggleButtonCtrl m_vButton_repeat_challenge;
    protected ScrollView m_vRewardScrollView;
    protected Grid m_vRewardListGrid;
    protected Label m_vLabel_info_1;
    protected Label m_vLabel_info_2;

    static G_UIFieldChallengeModeCtrl? a_vFieldUI => G_GameMGR.a_vGameSceneCtrl?.m_vChallengeModeUI;

    public void ResetCtrl(GT_FieldSubType eSubType, Action vOnEnter)
    {
        // The first callback stays; those of later calls are ignored.
        m_vOnTouchedEnterStage ??= vOnEnter;
        // The pattern skips any overloaded operator, while the second test would use one.
        if (a_vFieldUI is { } vFieldUI && vFieldUI != null)
        {
            // The flag and the button's state are set to false together, because each later touch
            // only flips the flag.
            vFieldUI.a_bAutoRetryStage = false;
            m_vButton_repeat_challenge.ResetCtrl(OnTouchedRepeatChallenge);
            m_vButton_repeat_challenge.UpdateState(false);
        }
        if (eSubType != m_eDungeonType)
            ResetList(eSubType);
    }

    void ResetList(GT_FieldSubType eSubType)
    {
        m_vSelectedStageData = Row<G_StageData>(G_StageData.GetFirstDungeonStageID(eSubType));
        // Without a stage row the old list stays, and touching enter does nothing.
        if (m_vSelectedStageData is not { } vStage)
            return;
        // Stored only after the row was found, so a failed lookup is tried again at the next
        // showing.
        m_eDungeonType = eSubType;
        DeleteAllChildInGrid(m_vRewardListGrid);
        foreach (var vBand in G_ScoreBand.Of(eSubType))
        {
            var vRung = CreateUI<G_UIChallengeRewardInfoItemCtrl>(G_Constant.m_strMirtChallengeRewardInfoItemCtrl_Big, m_vRewardListGrid.Object);
            if (vRung != null)
                vRung.ResetCtrl(vBand);
        }
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vRewardScrollView, m_vRewardListGrid));
        m_vLabel_stage_number.Text = G_Text.Get(vStage.a_strNameKey);
        m_vSprite_dungeon_preview.Picture = vStage.a_strFieldName;
        m_vLabel_info_1.Text = G_Text.Get("text_key_desc_testhall_battle_time");
        m_vLabel_info_2.Text = G_Text.Get("text_key_desc_testhall_play_rule");
        ResetLootInfo();
    }

    public void OnTouchedEnterStage()
    {
        // The general entry check comes before the ticket check, and the log is written only once
        // both have passed.
        if (m_vSelectedStageData is not { } vStage || !G_GameMGR.a_instance.CheckEntryContents())
            return;
        if (!G_Calculator.CheckDungeonTicket(vStage.a_eSubType))
        {
            ShowToast("text_key_not_enough_ticket");
            return;
        }
        G_DungeonEntry.SendLog(vStage.a_iID);
        // The ticket is only checked in this method, not spent.
        EnterStage();
    }

    void OnTouchedRepeatChallenge()
    {
        // Flips the flag that the challenge screen holds; without that screen the touch has no
        // effect.
        if (a_vFieldUI is { } vFieldUI && vFieldUI != null)
            vFieldUI.a_bAutoRetryStage = !vFieldUI.a_bAutoRetryStage;
    }
}
