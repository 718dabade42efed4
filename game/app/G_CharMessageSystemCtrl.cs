namespace Lanternfall;

/// <summary>What the hero says.</summary>
public partial class G_CharMessageSystemCtrl : G_UIBase
{
    public void ResetCharMessage(string strText) { }
    public void ClearMessage() { }
}
