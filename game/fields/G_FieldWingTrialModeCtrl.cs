namespace Lanternfall;

public class G_FieldWingTrialModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(int iStageID) { }

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }
}
