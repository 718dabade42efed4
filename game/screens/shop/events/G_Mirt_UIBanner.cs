namespace Lanternfall;

/// <summary>A picture that leads somewhere.</summary>
public class G_Mirt_UIBanner : G_UIBase
{
    Action<int>? m_vOnTouchedBanner;
    protected int m_iBannerID;
    int m_iIndex;

    /// <summary>Pictures with writing in them; their names end in a language.</summary>
    protected List<Sprite> m_vImageTextList = [];
    protected Sprite? m_vSprite_font_goto_shop;
    protected Label? m_vLabel_title;
    protected Label? m_vLabel_desc;

    /// <summary>Until the event ends, and with it what has not been claimed.</summary>
    protected Label? m_vLabel_left;
    protected SceneObject? m_vNotice;

    public int a_iBannerID => m_iBannerID;

    /// <summary>Its place in a strip, from 0.</summary>
    public int a_iIndex => m_iIndex;

    public void ResetCtrl(int iIndex, int iBannerID, Action<int>? vOnTouched)
    {
        m_iIndex = iIndex;
        ResetCtrl(iBannerID, vOnTouched);
    }

    /// <param name="vOnTouched">The first one stays.</param>
    public void ResetCtrl(int iBannerID, Action<int>? vOnTouched)
    {
        m_vOnTouchedBanner ??= vOnTouched;
        m_iBannerID = iBannerID;
        ApplyLocalizeImageText();
    }

    public void ResetEventCtrl(int iBannerID, string strTitleKey, string strDescKey, Action<int>? vOnTouched)
    {
        m_vOnTouchedBanner ??= vOnTouched;
        m_iBannerID = iBannerID;
        Write(m_vLabel_title, G_Text.Get(strTitleKey));
        Write(m_vLabel_desc, G_Text.Get(strDescKey));
        if (Row<G_BannerData>(iBannerID) is { } vEvent)
            Write(m_vLabel_left, G_Calculator.GetTimeLeftText(vEvent.a_vEndTime));
    }

    public virtual void OnTouchedBanner() => m_vOnTouchedBanner?.Invoke(m_iBannerID);

    public void SetNotice(bool bState)
    {
        Show(m_vNotice, bState);
    }

    public void ApplyLocalizeImageText()
    {
        string strCode = GetCurrentISOCode();
        foreach (var vSprite in m_vImageTextList)
            if (vSprite != null && vSprite.Picture.Length > 2 && !vSprite.Picture.EndsWith(strCode, StringComparison.OrdinalIgnoreCase))
                vSprite.Picture = $"{vSprite.Picture[..^2]}{strCode}";
    }
}
