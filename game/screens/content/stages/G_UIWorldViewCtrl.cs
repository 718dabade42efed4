/*
 * Adds paging through worlds to the stage browser. ResetList is the way to every page: it stores
 * the world, fills the list, sets the arrows and takes name and picture from the world's first
 * stage. Worlds count from 1.
 */
namespace Lanternfall;

/// <summary>The worlds of stages, one after the other.</summary>
public abstract class G_UIWorldViewCtrl : G_UIStageBrowserCtrl
{
    int m_iSelectedWorldID;
    protected G_UIButtonDisableCtrl[] m_vSelectWorldDirects;
    protected Label m_vLabel_world_name;
    protected Sprite m_vSprite_world_preview;

    protected abstract GT_FieldSubType a_eSubType { get; }

    /// <summary>The stage that is chosen where the list holds it.</summary>
    protected abstract int a_iFavouriteStageID { get; }

    protected void ResetList(int iWorldID)
    {
        // Stored first, because a_iWorldCount below reads it.
        m_iSelectedWorldID = iWorldID;
        ResetStages(a_eSubType, iWorldID, a_iFavouriteStageID);
        SetDirects(m_vSelectWorldDirects, iWorldID > 1, iWorldID < a_iWorldCount);
        if (Row<G_StageData>(G_StageData.GetFirstStageID(a_eSubType, iWorldID)) is not { } vFirst)
            return;
        m_vLabel_world_name.Text = G_Text.Get(vFirst.a_strNameKey);
        m_vSprite_world_preview.Picture = vFirst.a_strFieldName;
    }

    int a_iWorldCount => G_StageData.GetMaxWorldCount(a_eSubType, m_iSelectedWorldID);

    public void OnTouchedWorldPageLeft()
    {
        if (m_iSelectedWorldID > 1)
            ResetList(m_iSelectedWorldID - 1);
    }

    public void OnTouchedWorldPageRight()
    {
        // Checks the bound by itself, whatever the arrow shows: with 4 worlds, a touch in world 4
        // does nothing.
        if (m_iSelectedWorldID < a_iWorldCount)
            ResetList(m_iSelectedWorldID + 1);
    }
}
