namespace Lanternfall;

public class G_UserOptionData
{
    public bool m_bBGMState = true;
    public bool m_bSEState = true;
}
