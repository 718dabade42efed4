namespace Lanternfall;

public partial class G_FieldDungeonModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(G_GameFieldMGR vFieldMGR, int iStageID) => StartMode(vFieldMGR);
}
