namespace Lanternfall;

/// <summary>The strip of the system: clock, attendance, chat, dash and mount.</summary>
public partial class G_UISubMenuSystemCtrl : G_UIBase
{
    public void InitCtrl() { }
    public void ResetCtrl() { }
    public void HideDashButton() { }
    public void UpdatePetRideActive(bool bInitPoint) { }
    public void UpdatePetRideGauge() { }
    public void StartPetHoldingTime() { }
    public void StartUpdatePetHolingTime() { }
    public void StopUpdatePetHoldingTime() { }
    public void AutoPetRide() { }
    public void SendSummonResultChat(GT_SpawnTabType eTab, int iID) { }
}
