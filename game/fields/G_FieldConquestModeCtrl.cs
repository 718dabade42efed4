namespace Lanternfall;

public class G_FieldConquestModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(int iWorld, int iStage) { }

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }

    public override void ShowBossHp(int iPercent) => G_GameMGR.a_vGameSceneCtrl?.m_vConquestModeUI?.UpdateBossHp(iPercent);
    public override void ShowBossGauge(int iPoints, int iMax) => G_GameMGR.a_vGameSceneCtrl?.m_vConquestModeUI?.UpdateBossChallengePoint(iPoints, iMax);
    public override IEnumerator EndByDeath() => PlayStageResult(false, false);
}
