namespace Lanternfall;

public partial class G_FieldWingTrialModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(G_GameFieldMGR vFieldMGR, int iStageID) => StartMode(vFieldMGR);

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }
}
