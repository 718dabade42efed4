namespace Lanternfall;

public class G_FieldDungeonModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(int iStageID) { }

    /// <summary>The boss of the temple has made its entrance and its time runs.</summary>
    public bool m_bDungeonFlag;

    public IEnumerator ProcessDungeonResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }

    public override void ShowBossHp(int iPercent)
    {
        if (m_bDungeonFlag)
            G_GameMGR.a_vGameSceneCtrl?.m_vDungeonModeUI?.UpdateTempleTypeBossInfo(iPercent);
    }

    public override IEnumerator EndByDeath() => ProcessDungeonResult(false, false);
}
