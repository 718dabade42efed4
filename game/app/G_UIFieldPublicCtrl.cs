namespace Lanternfall;

/// <summary>What all fields show alike: drops, the stage's title, the rise of the account.</summary>
public partial class G_UIFieldPublicCtrl : G_UIBase
{
    public void InitCtrl() { }
    public void ResetCtrl() { }

    /// <summary>The monster bursts into gold or gear, and a line tells what it was.</summary>
    public void ShowDropInfo(G_UILootInfoClass vLoot, G_MonsterUnit vMonster) { }

    public void OnShowStageBegin(string strText) { }
    public void OnPlayLevelUpVFX() { }
}
