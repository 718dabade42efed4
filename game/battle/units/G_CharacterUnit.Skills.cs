namespace Lanternfall;

public partial class G_CharacterUnit
{
    public void StartSkillFX(string strIconSpriteKey) { }
    public void StartSkillMotion(G_SkillData? vSkill) { }
    public void UseSkill(G_SkillData vSkill, G_SkillLevelData? vLevel) { }
    public void NotifySkillHit(G_SkillBase vSkill, List<G_UnitBase>? vDetected) { }
    public void ApplyBuff(G_BuffData? vBuff) { }
    public void ApplyDebuff(G_DebuffData? vDebuff) { }
    public void NotifyHealActive(float fValue) { }

    public void SetBossChallengePointValue(int iMaxValue, int iGetValue) { }
    public void AddBossChalllengePoint() { }
    public void ClearBossChallengePoint() { }
    public bool PossibleBossChallenge() => false;
}
