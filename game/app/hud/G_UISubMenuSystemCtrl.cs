namespace Lanternfall;

/// <summary>The strip of the system: clock, dash and mount; later attendance and chat.</summary>
public partial class G_UISubMenuSystemCtrl : G_UIBase
{
    protected Label m_vBatteryLabel;
    protected Label m_vTimeLabel;
    protected Label? m_vVersionLabel;
    protected Label? m_vNetworkLabel;
    protected Label? m_vServerLabel;

    /// <summary>Once, when the game scene starts.</summary>
    public void InitCtrl()
    {
        UpdatePetRideActive(true);
        ResetCtrl();
        if (m_vServerLabel != null)
            m_vServerLabel.Text = $"{G_UserDataMGR.a_instance.a_eServerIndex}";
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
    }

    /// <summary>Each time a field or a stage starts.</summary>
    public void ResetCtrl()
    {
        m_vButton_ride.ResetCtrl();
        m_vButton_dash.Initialize();
    }

    public void ShowAttendancePopup(Action? vOnClose) { }
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
    public void SendSummonResultChat(GT_SpawnTabType eTab, int iID) { }
}
