/*
 * Hosts three views in one side panel and shows one at a time. InitCtrl builds them hidden,
 * ShowMenu fills and enables the chosen one, and CloseMenu hides it and brings the HUD's notices
 * up to date. m_vOpenView remembers what is open, and SelfUpdate and OnCalendarTurned go by it. A
 * view whose template is missing stays null, so whoever uses the view properties has to reckon
 * with that.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lanternfall;

/// <summary>The panel at the side: quests, letters or events, while the fight goes on beside it.</summary>
public class G_UISideMenuSystemCtrl : G_UIBase
{
    /// <summary>None while closed.</summary>
    GT_UIType m_eViewType;
    G_UIBase? m_vOpenView;
    G_UIQuestViewCtrl? m_vQuestViewCtrl;
    G_Mirt_UIMailViewCtrl? m_vMailboxViewCtrl;
    G_Mirt_UIEventViewCtrl? m_vEventViewCtrl;

    protected SceneObject m_vMainView;
    protected SceneObject m_vMainContentsView;
    protected Label m_vLabel_contents_title;

    public G_UIQuestViewCtrl? a_vQuestViewCtrl => m_vQuestViewCtrl;
    public G_Mirt_UIMailViewCtrl? a_vMailboxViewCtrl => m_vMailboxViewCtrl;
    public G_Mirt_UIEventViewCtrl? a_vEventViewCtrl => m_vEventViewCtrl;

    /// <summary>Once, when the game scene starts.</summary>
    public void InitCtrl()
    {
        if (m_vQuestViewCtrl == null && CreateView(G_Constant.m_strMirtQuestView, m_vMainContentsView, out m_vQuestViewCtrl))
            m_vQuestViewCtrl.InitCtrl();
        if (m_vMailboxViewCtrl == null)
            CreateView(G_Constant.m_strMirtMailView, m_vMainContentsView, out m_vMailboxViewCtrl);
        if (m_vEventViewCtrl == null)
            CreateView(G_Constant.m_strMirtEventView, m_vMainContentsView, out m_vEventViewCtrl);
        // A view that could not be built is null here and is passed over; the others wait hidden
        // for ShowMenu.
        foreach (G_UIBase? vView in new G_UIBase?[] { m_vQuestViewCtrl, m_vMailboxViewCtrl, m_vEventViewCtrl })
            if (vView != null)
                vView.DisableObject();
        m_vMainView.SetActive(false);
    }

    static bool CreateView<T>(string strResource, SceneObject vParent, [NotNullWhen(true)] out T? vView) where T : G_UIBase
    {
        // The template is looked up first, so a missing one gives null and false and the panel
        // works on with its other views.
        vView = Templates.Exists(strResource) ? CreateUI<T>(strResource, vParent) : null;
        return vView != null;
    }

    /// <summary>Each time a field starts.</summary>
    public void ResetCtrl()
    {
        if (m_vQuestViewCtrl != null)
            m_vQuestViewCtrl.ResetCtrl();
        m_vMainView.SetActive(false);
    }

    public void ShowMenu(GT_UIType eType)
    {
        // Open fills the view before it is enabled and the panel appears. If the view doesn't
        // exist, the method returns before it changes anything, so whatever was open stays open.
        switch (eType)
        {
            case GT_UIType.Quest:
                if (!Open(m_vQuestViewCtrl, "text_key_contents_title_quest", v => v.ResetCtrl()))
                    return;
                break;
            case GT_UIType.Mailbox:
                if (!Open(m_vMailboxViewCtrl, "text_key_contents_title_mail", v => v.ResetCtrl()))
                    return;
                break;
            case GT_UIType.Event_Exchange:
                if (!Open(m_vEventViewCtrl, "text_key_contents_title_event", v => v.ResetCtrl()))
                    return;
                break;
        }
        m_eViewType = eType;
        if (m_vOpenView != null)
            m_vOpenView.EnableObject();
        m_vMainView.SetActive(true);
    }

    /// <summary>False when there is no such view.</summary>
    bool Open<T>(T? vView, string strTitle, Action<T> vReset) where T : G_UIBase
    {
        if (vView == null)
        {
            EditorLog($"G_UISideMenuSystemCtrl :: there is no {typeof(T).Name}", 1);
            return false;
        }
        // Another view may still be open.
        if (m_vOpenView != null && m_vOpenView != vView)
            m_vOpenView.DisableObject();
        if (vView.Object.Parent != m_vMainContentsView)
            vView.Object.SetParent(m_vMainContentsView, keepWorldPlace: false);
        vReset(vView);
        m_vOpenView = vView;
        m_vLabel_contents_title.Text = G_Text.Get(strTitle);
        return true;
    }

    public void CloseMenu()
    {
        if (m_vOpenView != null)
            m_vOpenView.DisableObject();
        if (Hud is { } vHud)
        {
            // Has to run before m_eViewType is set to None below. Letters and quests may have been
            // dealt with in the panel, so their notices are worked out again; events have no such
            // step.
            if (m_eViewType == GT_UIType.Mailbox)
                vHud.UpdateMailNotice(false);
            else if (m_eViewType == GT_UIType.Quest)
                vHud.UpdateQuestNotice();
        }
        m_eViewType = GT_UIType.None;
        m_vOpenView = null;
        m_vMainView.SetActive(false);
    }

    public override void SelfUpdate()
    {
        // Views in the background get no updates, and the open one only while it is alive and asks
        // for them with a_bSelfUpdate.
        if (m_vOpenView is { Alive: true, a_bSelfUpdate: true } vView)
            vView.SelfUpdate();
    }

    public void OnCalendarTurned()
    {
        // A closed event view can wait, since ShowMenu resets it on opening. The quest notice is
        // refreshed in either case.
        if (m_vEventViewCtrl != null && m_vOpenView == m_vEventViewCtrl)
            m_vEventViewCtrl.ResetCtrl();
        UpdateQuestNotice();
    }

    public void UpdateQuestUI(int iMissionID)
    {
        if (m_vQuestViewCtrl != null)
            m_vQuestViewCtrl.UpdateQuestElement(iMissionID);
    }

    public void UpdateQuestNotice()
    {
        // Doesn't depend on the panel being open: the quest view exists from InitCtrl on and is
        // updated while hidden.
        if (m_vQuestViewCtrl == null)
            return;
        m_vQuestViewCtrl.UpdateAllRewardButtonState();
        m_vQuestViewCtrl.UpdateNotice();
    }
}
