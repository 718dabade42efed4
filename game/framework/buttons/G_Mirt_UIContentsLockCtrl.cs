namespace Lanternfall;

/// <summary>Lies over a button whose content isn't open yet, and tells what opens it when it is touched.</summary>
public class G_Mirt_UIContentsLockCtrl : G_UIBase
{
    G_ContentsOpenData? m_vBaseData;
    bool m_bIsLocked;
    protected GT_UIContentsType m_eContentsType;

    /// <summary>What is of no interest before: a red dot, a price.</summary>
    protected SceneObject? m_vOpenObject;

    public bool a_bIsLocked => m_bIsLocked;

    public void SetUIContentsType(GT_UIContentsType eType) => m_eContentsType = eType;

    public void ResetCtrl()
    {
        m_vBaseData = Row<G_ContentsOpenData>((int)m_eContentsType);
        if (m_vBaseData is not null)
            m_bIsLocked = !G_Calculator.IsOpen(m_vBaseData);
        Object.SetActive(m_vBaseData is not null && m_bIsLocked);
        Show(m_vOpenObject, !Object.ActiveSelf);
    }

    /// <summary>What opens the content.</summary>
    public string a_strCondition => m_vBaseData is null ? "" : G_Calculator.GetOpenCondition(m_vBaseData);

    public void OnTouchedLock()
    {
        if (a_strCondition is { Length: > 0 } strMessage)
            ShowToast(strMessage);
    }
}
