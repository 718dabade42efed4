/*
 * Fills three places with title, name and character from the rows of a ranking. ResetCtrl checks
 * the widgets, puts placeholders everywhere and lets SetRankData overwrite as many places as there
 * are rows. ShowPreview switches each place between the character and the question mark.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>The first three as they look in the game. An older title showed them; this one hides the view.</summary>
public class G_Mirt_UITitleRankingView : G_UIBase
{
    const int m_iPlaces = 3;

    protected Label[] m_arrayLabel_rank_title = [];
    protected Label[] m_arrayLabel_nickname = [];
    protected SceneObject[] m_arrayObject_question_mark = [];
    protected G_Mirt_UICharacterPreview[] m_arrayCharacterView = [];

    public void ResetCtrl(JsonArray? vRows)
    {
        // The loops below index the four arrays from 0 to 2 without a check of their own, so a
        // layout with another count is left untouched.
        if (vRows is null || m_arrayLabel_rank_title.Length != m_iPlaces || m_arrayLabel_nickname.Length != m_iPlaces
            || m_arrayObject_question_mark.Length != m_iPlaces || m_arrayCharacterView.Length != m_iPlaces)
            return;
        // Placeholders come first: with two rows, the third place keeps its dash and question
        // mark.
        InitializePreview();
        if (vRows.Count > 0)
            SetRankData(vRows);
    }

    public void InitializePreview()
    {
        for (int i = 0; i < m_iPlaces; i++)
        {
            ResetUILabelText(m_arrayLabel_rank_title[i], "text_key_loading_ranking_title", i + 1);
            m_arrayLabel_nickname[i].Text = "-";
            ShowPreview(i, false);
        }
    }

    public void SetRankData(JsonArray vRows)
    {
        for (int i = 0; i < Math.Min(m_iPlaces, vRows.Count); i++)
        {
            var vRow = vRows[i];
            ResetUILabelText(m_arrayLabel_rank_title[i], "text_key_loading_ranking_title", G_Calculator.GetRankingValue_Integer(vRow, G_Constant.m_strColumn_Ranking_Rank));
            m_arrayLabel_nickname[i].Text = G_Calculator.GetRankingValue_String(vRow, G_Constant.m_strColumn_Ranking_UserName);
            SetPreview(i, vRow);
        }
    }

    /// <summary>The row's note tells costume, weapon, wing, whether that is awake, and pet.</summary>
    public void SetPreview(int iPlace, JsonNode? vRow)
    {
        // The note must split into exactly five numbers, with costume and weapon above 0.
        // "12^5^0^1^7" gives costume 12, weapon 5, wing 0, awake, pet 7; "12^0^0^1^7" or a note of
        // four parts leaves the question mark.
        bool bKnown = G_ServerText.TryInts(G_Calculator.GetRankingValue_String(vRow, G_Constant.m_strColumn_Ranking_Note).Split('^'), out int[] arrayLook)
            && arrayLook is [> 0, > 0, _, _, _];
        if (bKnown)
            m_arrayCharacterView[iPlace].UpdateRankingSkeleton(arrayLook[0], arrayLook[1], arrayLook[2], arrayLook[3] == 1, arrayLook[4]);
        ShowPreview(iPlace, bKnown);
    }

    void ShowPreview(int iPlace, bool bState)
    {
        m_arrayCharacterView[iPlace].Object.SetActive(bState);
        m_arrayObject_question_mark[iPlace].SetActive(!bState);
    }
}
