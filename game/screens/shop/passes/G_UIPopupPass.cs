namespace Lanternfall;

public partial class G_UIPopupPass : G_PopupBase
{
    public void ResetPopup(Action<string>? vOnClose) => m_vOnClose2 = vOnClose ?? m_vOnClose2;
    public void UpdateProcessValue(int iMissionID) { }
}
