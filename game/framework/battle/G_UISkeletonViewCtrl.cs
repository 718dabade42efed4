namespace Lanternfall;

/// <summary>A moving figure inside a window, drawn right above the widget behind it.</summary>
public class G_UISkeletonViewCtrl : G_UIBase
{
    protected Widget? m_vViewBack;

    /// <summary>The figures of the preview from back to front.</summary>
    protected Figure[] m_vMeshOrder = [];
    protected Figure? m_vSkeletonObj;

    public Figure? a_vSkeletonObj => m_vSkeletonObj;
    public Widget? GetViewBack() => m_vViewBack;

    protected override void OnStarted() => ResetRenderQueue();

    public virtual void ResetCtrl(G_GlobalDataClass vBaseData) { }
    public virtual void ResetCtrl(G_GlobalDataClass vBaseData, float fTimeScale) { }

    public virtual void ResetRenderQueue()
    {
        if (m_vViewBack == null)
            return;
        for (int i = 0; i < m_vMeshOrder.Length; i++)
        {
            m_vMeshOrder[i].DrawnAfter = m_vViewBack;
            m_vMeshOrder[i].Depth = i;
        }
    }
}
