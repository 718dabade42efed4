namespace Lanternfall;

public class G_UITabButtonCtrl : G_UIBase
{
    Action<int>? m_vTouchedCallback;

    /// <summary>From 1; -1 before the group has numbered it.</summary>
    int m_iIndex = -1;

    protected SceneObject? m_vActive;
    protected SceneObject? m_vInactive;
    protected Label? m_vLabel_title;

    /// <summary>Where a group makes all tabs of one template: the picture for each place in it.</summary>
    protected SceneObject[] m_arrayPictures = [];

    /// <summary>The caption without the colour that the group gives it.</summary>
    protected string m_strInitialContent = "";

    /// <summary>Whether the group may colour the caption.</summary>
    protected bool m_bOptionTextColor = true;

    /// <summary>What the group gave last; null before that.</summary>
    Color? m_vColor;

    protected override void OnCreated()
    {
        base.OnCreated();
        ReadTitle();
        if (Localize is { } vLocalize)
            vLocalize.Shown += OnLanguageShown;
    }

    G_UILocalize? Localize => m_vLabel_title == null ? null : m_vLabel_title.GetComponent<G_UILocalize>();

    /// <summary>A group is often filled before its tabs are first shown.</summary>
    void ReadTitle()
    {
        if (m_strInitialContent.Length == 0 && !ReadLocalizedTitle() && m_vLabel_title != null)
            m_strInitialContent = m_vLabel_title.Text ?? "";
    }

    bool ReadLocalizedTitle()
    {
        if (Localize is not { } vLocalize || vLocalize == null)
            return false;
        m_strInitialContent = G_Text.Get(vLocalize.GetLocalizeKey());
        return true;
    }

    void OnLanguageShown()
    {
        ReadLocalizedTitle();
        if (m_vColor is { } vColor)
            SetLabelColor(vColor);
    }

    public void ResetCtrl(int iIndex, Action<int>? vTouchedCallback)
    {
        if (iIndex >= 0)
            m_iIndex = iIndex;
        m_vTouchedCallback = vTouchedCallback ?? m_vTouchedCallback;
        for (int i = 0; i < m_arrayPictures.Length; i++)
            m_arrayPictures[i].SetActive(i == m_iIndex - 1);
        ReadLocalizedTitle();
    }

    public int GetIndex() => m_iIndex;

    public void SetInitialContent(string strText) => m_strInitialContent = strText;

    public void SetButtonTitle(string strText)
    {
        m_strInitialContent = strText;
        Write(m_vLabel_title, strText);
    }

    public void GetTitleLabel(ref Label? vLabel) => vLabel = m_vLabel_title;

    public void SetOnOff(bool bOn)
    {
        ReadTitle();
        Show(m_vActive, bOn);
        Show(m_vInactive, !bOn);
        Write(m_vLabel_title, m_strInitialContent);
    }

    public void SetLabelColor(Color vColor)
    {
        if (!m_bOptionTextColor || m_vLabel_title == null)
            return;
        m_vColor = vColor;
        m_vLabel_title.Text = $"[{ColorToBBCode(vColor)}]{m_strInitialContent}[-]";
    }

    public void SetLabelEffectColor(Color vColor)
    {
        if (m_bOptionTextColor && m_vLabel_title != null && m_vLabel_title.Effect != LabelEffect.None)
            m_vLabel_title.EffectColor = vColor;
    }

    public void OnTouched() => m_vTouchedCallback?.Invoke(m_iIndex);
}
