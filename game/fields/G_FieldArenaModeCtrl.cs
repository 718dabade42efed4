namespace Lanternfall;

public class G_FieldArenaModeCtrl : G_FieldModeBaseCtrl
{
    public void AddPlayerCharDamage(BigInteger iDamage) { }
    public void AddEnemyCharDamage(BigInteger iDamage) { }
}
