/*
 * Draws one summon result as a card and turns it after a pause. ResetCtrl fills in the face,
 * reports tier and name at once, and starts ProcessVFX, which waits, plays the turn and reports
 * the finish. The reward popup adds up pauses from the first report and counts the second to learn
 * when all cards are turned.
 */
namespace Lanternfall;

/// <summary>A card of a summon: face down first, then turned, with light, thunder and trembling by its grade. Its face says what it is when it is touched.</summary>
public class G_UISpawnRewardItemCtrl : G_UIAddTooltipOption
{
    /// <summary>
    /// Indexed by the result of TierOf, so it needs an entry for each tier from 0 to 5. A Shake of
    /// 0 leaves the camera still.
    /// </summary>
    static readonly (float Shake, float Time, string Sound)[] m_arrayTurn =
        [(0, 0, "summon_reward_1"), (10, 0.2f, "summon_reward_1"), (20, 0.2f, "summon_reward_2"), (30, 0.4f, "summon_reward_3"), (80, 0.4f, "summon_reward_4"), (150, 0.8f, "summon_reward_4")];

    Action<int, string>? m_vOnResult;
    Action? m_vOnFinish;
    Routine? m_enumeratorProcessVFX;

    protected Sprite m_vSprite_grade_back, m_vSprite_item;
    protected Label m_vLabel_grade;
    protected Label? m_vLabel_rarity;
    protected SceneObject? m_vObj_rarity;
    protected Animator m_vAnimator;
    protected Widget? m_vViewBack;
    protected Label m_vLabel_count;
    protected SceneObject m_vObject_count;
    protected SceneObject? m_vAlphapetWhiteView, m_vAlphapetVFX;
    protected G_PlayParticle[] m_arrayAlphapetVFXs = [];

    /// <param name="fPause">Seconds until it turns.</param>
    /// <param name="vOnResult">Gets its tier, from 0 to 5, and its name.</param>
    /// <param name="iCount">0 for a card that stands for one draw.</param>
    public void ResetCtrl(G_ProbabilityData? vRow, float fPause, Action<int, string>? vOnResult, Action? vOnFinish, int iCount = 0)
    {
        // Without a row the card stays as it was and neither callback runs.
        if (vRow is null)
            return;
        (m_vOnResult, m_vOnFinish) = (vOnResult, vOnFinish);
        // Cards go back to the summon screen and may be used again, so an earlier turn must be
        // undone.
        m_vAnimator.Play("SummonRewardItem_Disable");
        m_vObject_count.SetActive(iCount > 0);
        m_vLabel_count.Text = $"x{G_Calculator.GetCommaNumberText(iCount)}";

        var eGrade = GT_Grade.None;
        string strNameKey = "", strSpriteKey = "";
        G_Calculator.GetUISpawnRewardInfo(vRow, ref eGrade, ref strNameKey, ref strSpriteKey);
        SetTooltip(vRow.a_eTargetType == GT_ProbTargetType.Skill ? G_ItemLook.OfSkillMaterial(vRow.a_iTargetTypeOrID) : G_ItemLook.OfTarget(vRow.a_eTargetType, vRow.a_iTargetTypeOrID));
        int iTier = TierOf(eGrade);
        Show(m_vAlphapetWhiteView, true);
        Show(m_vAlphapetVFX, true);
        for (int i = 0; i < m_arrayAlphapetVFXs.Length; i++)
        {
            // Effect i belongs to tier i + 1: tier 0 lights none, tier 3 lights index 2.
            m_arrayAlphapetVFXs[i].Object.SetActive(i == iTier - 1);
            m_arrayAlphapetVFXs[i].ResetRenderQueue(m_vViewBack);
        }
        m_vSprite_item.Picture = strSpriteKey;
        ShowGrade(eGrade, m_vLabel_grade, m_vSprite_grade_back);
        var eRarity = GT_Rarity.None;
        G_Calculator.GetUISpawnRewardRarity(vRow, ref eRarity);
        ShowRarity(eRarity, m_vLabel_rarity, m_vObj_rarity);
        // This card's fPause is already fixed here, so what the popup adds counts for the next
        // one: after a first card of tier 3 the second waits 0.6 seconds, unless summons run by
        // themselves.
        m_vOnResult?.Invoke(iTier, $"{G_Calculator.GetGradeToText(eGrade)} {G_Text.Get(strNameKey)}");
        m_enumeratorProcessVFX = StartRoutine(ProcessVFX(iTier, fPause));
    }

    /// <summary>
    /// The arms are tried from the top and rest on the numeric order of the grades, so each limit
    /// must be higher than the one before.
    /// </summary>
    static int TierOf(GT_Grade eGrade) => eGrade switch
    {
        <= GT_Grade.B => 0,
        <= GT_Grade.A_Plus => 1,
        <= GT_Grade.S_Plus => 2,
        <= GT_Grade.R_Plus => 3,
        <= GT_Grade.HR_Plus => 4,
        _ => 5,
    };

    IEnumerator ProcessVFX(int iTier, float fPause)
    {
        if (fPause > 0)
            yield return Wait.Seconds(fPause);
        var (fShake, fTime, strSound) = m_arrayTurn[iTier];
        if (fShake > 0)
            G_GameMGR.a_vGameSceneCtrl?.OnUICameraShake(fShake, fTime, 0);
        // The cooltime is asked for only by tiers 0 and 1, whose pause in the reward popup is the
        // shortest, 0.03 seconds.
        G_SoundManager.a_instance.Play(strSound, _cooltime: iTier < 2);
        m_vAnimator.Play("SummonRewardItem");
        m_vOnFinish?.Invoke();
    }

    /// <summary>Turns at once, without a word to anybody.</summary>
    public void Skip()
    {
        // Stopped first, or a card still waiting would later shake, sound and report its finish
        // after the popup has already ended the round.
        m_enumeratorProcessVFX?.Stop();
        m_vAnimator.Play("SummonRewardItem");
    }
}
