namespace Lanternfall;

/// <summary>The buffs that ads give, beside the player.</summary>
public partial class G_UIMainAdBuffCtrl : G_UIBase
{
    public void ResetCtrl() { }
    public void UpdateBuffTime() { }
    public void UpdateLevelupState(int iBuffID) { }
}
