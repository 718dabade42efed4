namespace Lanternfall;

/// <summary>A hand that points at the next thing to touch.</summary>
public class G_Mirt_UIGuideHelperCtrl : G_UIBase
{
    /// <summary>Above what the panel holds.</summary>
    const int m_iDepth = 5;

    /// <summary>Half a screen is 1 high: below this a hand from underneath would be cut off.</summary>
    const float m_fLowEdge = -0.8f;

    protected SceneObject m_vHand;

    public void ResetCtrl(Panel? vParentPanel)
    {
        if (vParentPanel != null && GetComponent<Panel>() is { } vPanel)
            vPanel.Depth = vParentPanel.Depth + m_iDepth;
    }

    protected override void OnFrame()
    {
        m_vHand.SetActive(G_GuideQuest.a_bUnfinished && !HasArrived());
        bool bLow = Object.Position.Y < m_fLowEdge;
        m_vHand.LocalEuler = new Vector3(0, 0, bLow ? 90 : 0);
        // From underneath it would lie on the word in the middle.
        float fWidth = Object.Parent!.GetComponent<Widget>() is { } vButton ? vButton.Width : 0;
        m_vHand.LocalPosition = new Vector3(bLow ? 0 : fWidth * 0.36f, 0, 0);
    }

    /// <summary>Who has opened one of the tabs that the quest can be done on needs no hand on any of them.</summary>
    bool HasArrived() => Object.GetComponentAbove<G_UITabGroupCtrl>() is { a_vOpenTab: { Alive: true } vTab }
        && vTab.Object.GetComponentBelow<G_Mirt_UIGuideHelperCtrl>() != null;
}
