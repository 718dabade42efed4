namespace Lanternfall;

/// <summary>The strip of the system: clock, presents of the day, dash and mount, chat.</summary>
public partial class G_UISubMenuSystemCtrl : G_UIBase
{
    protected Label m_vBatteryLabel;
    protected Label m_vTimeLabel;
    protected Label? m_vVersionLabel;
    protected Label? m_vNetworkLabel;
    protected Label? m_vServerLabel;

    /// <summary>Buttons for powers that no player has yet.</summary>
    protected SceneObject? m_vButton_superpower, m_vButton_oneshotkill;

    /// <summary>Once, when the game scene starts.</summary>
    public void InitCtrl()
    {
        UpdatePetRideActive(true);
        ResetCtrl();
        Write(m_vServerLabel, $"{Player.a_eServerIndex}");
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
        InitChat();
        OfferAttendance();
    }

    /// <summary>Each time a field or a stage starts.</summary>
    public void ResetCtrl()
    {
        m_vButton_ride.ResetCtrl();
        m_vButton_dash.Initialize();
        Show(m_vButton_superpower, false);
        Show(m_vButton_oneshotkill, false);
    }

    public void OnTouchedSuperPower() { }
    public void OnTouchedOneshotKill() { }
}
