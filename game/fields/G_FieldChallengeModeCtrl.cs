namespace Lanternfall;

public class G_FieldChallengeModeCtrl : G_FieldModeBaseCtrl
{
    public void StartMode(GT_FieldSubType eSubType) { }

    public void OnAddTotalDamage(BigInteger iDamage) { }
}
