/*
 * Frames the special dungeons: name, lock and page buttons are shared, and ChangeMainView shows
 * the inner view that fits the selected dungeon. ResetCtrl and both page buttons go through
 * ShowDungeon, which stores the selection before the steps that read it. The callback for entering
 * comes from the opener and is passed on to the inner views, so ResetCtrl must have run before a
 * page is turned.
 */
namespace Lanternfall;

/// <summary>The special dungeons, one after the other, each with a view of its own.</summary>
public class G_UISpecialDungeonView : G_UIBase
{
    GT_FieldSubType m_eSelectedDungeonType;
    Action? m_vOnTouchedEnterStage;
    protected G_UIButtonDisableCtrl[] m_vSelectWorldDirects;
    protected Label m_vLabel_dungeon_name;
    protected G_UISpecialColosseumViewCtrl m_vTreasureHouseView;
    protected G_UISpecialBaseDungeonViewCtrl m_vBaseDungeonView;
    protected G_Mirt_UISpecialTrialView m_vTrialView;
    protected G_Mirt_UIContentsLockCtrl? m_vContentsLock;

    static (GT_FieldSubType First, GT_FieldSubType Last) Range => G_DungeonEntry.GetRange(GT_FieldType.Dungeon_Special);

    /// <param name="eSubType">None for the first.</param>
    public void ResetCtrl(GT_FieldSubType eSubType, Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        ShowDungeon(eSubType == GT_FieldSubType.None ? Range.First : eSubType);
    }

    void ShowDungeon(GT_FieldSubType eSubType)
    {
        m_eSelectedDungeonType = eSubType;
        // Entry 0 leads to lower sub types and entry 1 to higher ones; each rests at its end of
        // the range.
        m_vSelectWorldDirects[0].SetDisable(eSubType <= Range.First);
        m_vSelectWorldDirects[1].SetDisable(eSubType >= Range.Last);
        UpdateContentsLock();
        if (Row<G_StageData>(G_StageData.GetFirstDungeonStageID(eSubType)) is { } vFirst)
            m_vLabel_dungeon_name.Text = G_Text.Get(vFirst.a_strNameKey);
        G_DungeonEntry.NameInPopup(eSubType);
        ChangeMainView();
    }

    void ChangeMainView()
    {
        var eType = m_eSelectedDungeonType;
        // The treasure house is left through CloseMenu and not by SetActive alone, since its
        // ranking tab must be forgotten for the next opening to ask again.
        if (eType != GT_FieldSubType.Dungeon_TreasureHouse)
            m_vTreasureHouseView.CloseMenu();
        m_vBaseDungeonView.Object.SetActive(eType == GT_FieldSubType.Dungeon_TempleDestiny);
        m_vTrialView.Object.SetActive(eType == GT_FieldSubType.Dungeon_HallOfTrials);
        switch (eType)
        {
            case GT_FieldSubType.Dungeon_TreasureHouse:
                m_vTreasureHouseView.EnableObject();
                m_vTreasureHouseView.ResetCtrl(m_vOnTouchedEnterStage!);
                break;
            case GT_FieldSubType.Dungeon_TempleDestiny:
                m_vBaseDungeonView.ResetCtrl(eType, m_vOnTouchedEnterStage!);
                break;
            case GT_FieldSubType.Dungeon_HallOfTrials:
                m_vTrialView.ResetCtrl(eType, m_vOnTouchedEnterStage!);
                break;
        }
    }

    /// <summary>
    /// Passed on to the stage list alone; the treasure house checks its ticket when the player
    /// touches enter.
    /// </summary>
    public void UpdateEnterButton() => m_vBaseDungeonView.UpdateEnterButton();

    public void UpdateContentsLock() => G_DungeonEntry.ShowNextLock(m_vContentsLock, GT_FieldType.Dungeon_Special, m_eSelectedDungeonType);

    public void OnTouchedWorldPageLeft()
    {
        if (m_eSelectedDungeonType > Range.First)
            ShowDungeon(m_eSelectedDungeonType - 1);
    }

    public void OnTouchedWorldPageRight()
    {
        if (m_eSelectedDungeonType < Range.Last)
            ShowDungeon(m_eSelectedDungeonType + 1);
    }

    public void CloseMenu()
    {
        m_vTreasureHouseView.CloseMenu();
        DisableObject();
    }
}
