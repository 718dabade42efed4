/*
 * Replaces the fight and the ending of FieldScene for fields that count damage: a score of 10 to
 * the 18th is added at once, and the challenge's own result routine runs whether bWon is true or
 * not.
 */
namespace Lanternfall.Gallery;

/// <summary>Somebody who can't fall, and a ladder of scores.</summary>
abstract class ChallengeScene(GT_FieldSubType eField) : FieldScene(eField, 0, 1)
{
    protected override float ResultTime => 1.6f;

    protected override void Fight()
    {
        // The casts here and in End need a field whose mode is a G_FieldChallengeModeCtrl.
        Step("a good start", () => ((G_FieldChallengeModeCtrl)Field).OnAddTotalDamage(BigInteger.Pow(10, 18)));
        Pause(4);
    }

    protected override IEnumerator End(bool bWon) => ((G_FieldChallengeModeCtrl)Field).ProcessChallengeResult();
}
