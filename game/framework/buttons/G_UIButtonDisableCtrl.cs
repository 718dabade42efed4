namespace Lanternfall;

/// <summary>Greys a button out and makes it deaf to touches.</summary>
public class G_UIButtonDisableCtrl : G_UIBase
{
    bool m_bDisable;

    /// <summary>When set, this and its children turn grey; otherwise the two objects below take turns.</summary>
    protected SceneObject? m_vFrameObject;
    protected SceneObject? m_vDisableObject;
    protected SceneObject? m_vActiveObject;

    public bool a_bDisable => m_bDisable;

    public void SetDisable(bool bValue)
    {
        m_bDisable = bValue;
        var vTouch = GetComponent<TouchArea>();
        if (vTouch == null)
        {
            EditorLog("G_UIButtonDisableCtrl :: SetDisable :: box collider is null");
            return;
        }
        vTouch.Enabled = !bValue;
        if (m_vFrameObject == null)
        {
            Show(m_vDisableObject, bValue);
            Show(m_vActiveObject, !bValue);
            return;
        }
        var vMaterial = bValue ? LoadShaderMaterial(G_Constant.m_strUIShaderGrayscale) : null;
        foreach (var vChild in m_vFrameObject.Children)
            SetMaterial((Widget?)vChild.GetComponent<Sprite>() ?? vChild.GetComponent<Label>(), vMaterial);
        SetMaterial(m_vFrameObject.GetComponent<Sprite>(), vMaterial);
    }

    static void SetMaterial(Widget? vWidget, Material? vMaterial)
    {
        if (vWidget != null)
            vWidget.Material = vMaterial;
    }
}
