namespace Lanternfall;

public partial class G_FieldChallengeModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(G_GameFieldMGR vFieldMGR, GT_FieldSubType eSubType) => StartMode(vFieldMGR);

    public void OnAddTotalDamage(BigInteger iDamage) { }
}
