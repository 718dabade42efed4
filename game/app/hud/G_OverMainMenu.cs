namespace Lanternfall;

/// <summary>Stands on the main menu, and on the lower edge of the screen where there is none.</summary>
public class G_OverMainMenu : G_Object
{
    const float m_fMenuHeight = 80;

    float m_fBottom;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_fBottom = GetComponent<Anchor>()!.Bottom ?? 0;
    }

    protected override void OnFrame()
    {
        bool bMenu = G_GameMGR.a_vGameSceneCtrl is not { m_vMainMenuPanel.ActiveInHierarchy: false };
        float fBottom = bMenu ? m_fBottom : m_fBottom - m_fMenuHeight;
        if (GetComponent<Anchor>() is { } vAnchor && vAnchor.Bottom != fBottom)
            vAnchor.Bottom = fBottom;
    }
}
