namespace Lanternfall;

public partial class G_FieldChallengeModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(GT_FieldSubType eSubType) { }

    public void OnAddTotalDamage(BigInteger iDamage) { }
}
