/*
 * Keeps attack and defense as BigInteger, which has no fixed upper limit.
 */
namespace Lanternfall;

public partial class G_MonsterUnit : G_UnitBase
{
    public BigInteger m_iAttack, m_iDefense;
    public G_MonsterData? m_vMonsterData;
}
