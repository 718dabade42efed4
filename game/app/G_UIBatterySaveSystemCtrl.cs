namespace Lanternfall;

/// <summary>The dark screen under which the game plays on and saves power.</summary>
public partial class G_UIBatterySaveSystemCtrl : G_UIBase
{
    public bool a_bBatterySaveModeState { get; private set; }

    public void initCtrl() { }
    public void UpdateStageInfo(int iStageID) { }
    public void ShowDropInfo(G_UILootInfoClass vLoot) { }
}
