namespace Lanternfall;

public partial class G_FieldConquestModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(G_GameFieldMGR vFieldMGR, int iWorld, int iStage) => StartMode(vFieldMGR);

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }
}
