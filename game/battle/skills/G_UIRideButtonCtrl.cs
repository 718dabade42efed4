/*
 * Accepts a ride button's calls without acting on them, and reports its sub gauge as off.
 */
namespace Lanternfall;

public class G_UIRideButtonCtrl : G_UIBase
{
    public bool a_bSubGauge => false;

    public void ResetCtrl() { }
    public void UpdateCtrl() { }
    public void StartHoldingTime() { }

    /// <param name="fTime">Seconds that have passed.</param>
    public void UpdateSubGauge(float fTime) { }
}
