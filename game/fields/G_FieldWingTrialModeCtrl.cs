namespace Lanternfall;

public class G_FieldWingTrialModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(int iStageID) { }

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }

    public override void ShowBossHp(int iPercent) => G_GameMGR.a_vGameSceneCtrl?.m_vWingTrialModeUI?.UpdateBossHp(iPercent);
    public override IEnumerator EndByDeath() => PlayStageResult(false, false);
}
