namespace Lanternfall;

/// <summary>Greys a button out and makes it deaf to touches. Its place tells who touches it why, if a reason is given.</summary>
public class G_UIButtonDisableCtrl : G_UIBase
{
    /// <summary>Seconds: a reason may take two sentences.</summary>
    const float m_fReasonTime = 2.5f;

    bool m_bDisable;
    string m_strReason = "";

    /// <summary>Takes the touches that the resting button doesn't. Null until there was a first reason.</summary>
    TouchArea? m_vAnswer;

    /// <summary>When set, this and its children turn grey; otherwise the two objects below take turns.</summary>
    protected SceneObject? m_vFrameObject;
    protected SceneObject? m_vDisableObject;
    protected SceneObject? m_vActiveObject;

    public bool a_bDisable => m_bDisable;

    /// <summary>Without a word: for what explains itself, like the arrow at the end of a row of pages.</summary>
    public void SetDisable(bool bValue) => SetDisable(bValue ? "" : null);

    /// <param name="strReason">Why the button rests: the key of a text, or the text itself. Null lets it work.</param>
    public void SetDisable(string? strReason)
    {
        m_bDisable = strReason is not null;
        m_strReason = strReason ?? "";
        var vTouch = GetComponent<TouchArea>();
        if (vTouch == null)
        {
            EditorLog("G_UIButtonDisableCtrl :: SetDisable :: box collider is null");
            return;
        }
        vTouch.Enabled = !m_bDisable;
        SetAnswer(vTouch);
        if (m_vFrameObject == null)
        {
            Show(m_vDisableObject, m_bDisable);
            Show(m_vActiveObject, !m_bDisable);
            return;
        }
        var vMaterial = m_bDisable ? LoadShaderMaterial(G_Constant.m_strUIShaderGrayscale) : null;
        foreach (var vChild in m_vFrameObject.Children)
            SetMaterial((Widget?)vChild.GetComponent<Sprite>() ?? vChild.GetComponent<Label>(), vMaterial);
        SetMaterial(m_vFrameObject.GetComponent<Sprite>(), vMaterial);
    }

    /// <summary>For the picture beside the button, which players touch as well.</summary>
    public void TouchButton() => Object.Components.OfType<TouchArea>().FirstOrDefault(v => v.IsActive)?.Touch();

    void SetAnswer(TouchArea vTouch)
    {
        if (m_vAnswer == null)
        {
            if (m_strReason.Length == 0)
                return;
            m_vAnswer = Object.AddComponent<TouchArea>();
            m_vAnswer.Size = vTouch.Size;
            m_vAnswer.Clicked += () => ShowToast(m_strReason, m_fReasonTime);
        }
        m_vAnswer.Enabled = m_strReason.Length > 0;
    }

    static void SetMaterial(Widget? vWidget, Material? vMaterial)
    {
        if (vWidget != null)
            vWidget.Material = vMaterial;
    }
}
