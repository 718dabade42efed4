/*
 * Switches the detail area by tab: the costume tab opens the costume view for the target, the rune
 * tab hides that view, and other tabs close the whole area. Closing also runs the callback kept
 * from the first ResetCtrl that passed one.
 */
namespace Lanternfall;

/// <summary>Lies over the hero of the growth screen and shows what was touched beside him.</summary>
public class G_Mirt_UIGrowthDetailView : G_UIBase
{
    Action? m_vOnClose;
    protected G_Mirt_UICostumeDetail m_vCostumeView;

    /// <param name="vOnClose">The first one stays.</param>
    public void ResetCtrl(GT_UIGrowthTabType eTab, int iTargetID, Action? vOnClose)
    {
        m_vOnClose ??= vOnClose;
        switch (eTab)
        {
            case GT_UIGrowthTabType.Costume:
                m_vCostumeView.EnableObject();
                m_vCostumeView.ResetCtrl(iTargetID);
                break;
            case GT_UIGrowthTabType.Rune:
                m_vCostumeView.DisableObject();
                break;
            default:
                OnTouchedClose();
                break;
        }
    }

    public void OnTouchedClose()
    {
        // The view is off before the callback runs, so the callback finds it closed.
        DisableObject();
        m_vOnClose?.Invoke();
    }

    public void UpdateGuideHelper()
    {
        // Only a visible costume view may show its helper, while hiding needs no such test.
        if (m_vCostumeView.Object.ActiveInHierarchy)
            m_vCostumeView.UpdateGuideHelper();
    }

    public void HideGuideHelper() => m_vCostumeView.HideGuideHelper();
}
