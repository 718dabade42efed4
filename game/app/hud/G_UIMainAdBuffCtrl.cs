namespace Lanternfall;

/// <summary>The buffs that ads give, beside the player.</summary>
public class G_UIMainAdBuffCtrl : G_UIBase
{
    /// <summary>Its pictures belong to the rows of the table.</summary>
    public bool a_bIsInit { get; set; }

    public void ResetCtrl() { }
    public void UpdateBuffTime() { }
    public void UpdateLevelupState(int iBuffID) { }
}
