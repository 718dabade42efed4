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

    /// <summary>
    /// Gives the figure another body and a motion. While the game's time stands still the new body is only noted; a
    /// body and motion that are shown already go on undisturbed.
    /// </summary>
    protected static void SetFigure(Figure? vFigure, string strPath, string strShape, string? strMotion)
    {
        if (vFigure == null)
            return;
        string strData = LoadSkeletonResource($"{strPath}{strShape}/{strShape}_SkeletonData") ?? "";
        bool bSame = vFigure.Data == strData;
        vFigure.Data = strData;
        vFigure.Flipped = true;
        if (Time.Scale == 0 || bSame && vFigure.GetEntry(0)?.Motion == strMotion)
            return;
        vFigure.Initialize();
        if (strMotion is not null)
            vFigure.Play(0, strMotion, true);
    }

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
