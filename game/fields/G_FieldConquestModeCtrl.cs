namespace Lanternfall;

public class G_FieldConquestModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(int iWorld, int iStage) { }

    public IEnumerator PlayStageResult(bool bClear, bool bTimeOver)
    {
        yield break;
    }
}
