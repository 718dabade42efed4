namespace Lanternfall;

/// <summary>A tab with a picture and, on it, a picture of its name in the player's language: "KEY" and "KEY_KR".</summary>
public class G_Mirt_UITabImageButtonCtrl : G_UIBase
{
    Action<int>? m_vTouchedCallback;
    int m_iIndex = -1;

    protected Sprite? m_vActive;
    protected Sprite? m_vInactive;
    protected Sprite? m_vSprite_title_image_text;

    public void ResetCtrl(int iIndex, Action<int>? vTouchedCallback)
    {
        if (iIndex >= 0)
            m_iIndex = iIndex;
        m_vTouchedCallback = vTouchedCallback ?? m_vTouchedCallback;
    }

    public int GetIndex() => m_iIndex;

    public void InitializeButton(string strNameKey)
    {
        if (string.IsNullOrEmpty(strNameKey))
            return;
        InitializeButtonFrame(strNameKey);
        InitializeImageText(strNameKey);
    }

    public void InitializeButtonFrame(string strNameKey)
    {
        if (m_vActive != null)
            m_vActive.Picture = strNameKey;
        if (m_vInactive != null)
            m_vInactive.Picture = strNameKey;
    }

    public void InitializeImageText(string strNameKey)
    {
        if (m_vSprite_title_image_text != null)
            m_vSprite_title_image_text.Picture = $"{strNameKey}_{GetCurrentISOCode()}";
    }

    /// <summary>After a change of language: the name ends in two letters for it.</summary>
    public void ApplyLocalizeImageText()
    {
        if (m_vSprite_title_image_text != null && m_vSprite_title_image_text.Picture.Length > 2)
            m_vSprite_title_image_text.Picture = m_vSprite_title_image_text.Picture[..^2] + GetCurrentISOCode();
    }

    public void SetOnOff(bool bOn)
    {
        Show(m_vInactive, !bOn);
    }

    public void OnTouched() => m_vTouchedCallback?.Invoke(m_iIndex);
}
