/*
 * Lists the blocked nicknames, one row each, and rebuilds the list after a release. A row asks the
 * player first and then calls OnReleaseBlock, which removes the name from the local data before
 * ResetList reads it again.
 */
namespace Lanternfall;

/// <summary>All whose words are not shown on this device.</summary>
public class G_Mirt_UIPopupChatBlockList : G_PopupBase
{
    int m_iBlockCount;
    protected ScrollView? m_vScollview;
    protected Table? m_vTable;
    protected SceneObject m_vObject_empty;

    static G_UserLocalData Local => Player.a_vUserLocalData;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        // Compares with the number of rows last built, so an unchanged count skips the rebuild.
        if (m_iBlockCount != Local.GetChatBlockListCount())
            ResetList();
    }

    public void ResetList()
    {
        // Stays 0 if the return below is taken, so the next opening with blocked names tries
        // again.
        m_iBlockCount = 0;
        if (m_vScollview == null || m_vTable == null)
            return;
        DeleteAllChildInTable(m_vTable);
        Local.GetChatBlockList(out var vNicknames);
        foreach (string strNickname in vNicknames ?? [])
            CreateUI<G_Mirt_UIChatBlockItemCtrl>(G_Constant.m_strMirtChatBlockItemCtrl, m_vTable.Object)!.ResetCtrl(strNickname, OnReleaseBlock);
        m_iBlockCount = vNicknames?.Count ?? 0;
        m_vObject_empty.SetActive(m_iBlockCount == 0);
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScollview, vTable: m_vTable));
    }

    public void OnReleaseBlock(string strNickname)
    {
        Local.RemoveChatBlockList(ref strNickname);
        ResetList();
    }
}
