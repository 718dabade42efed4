using System.Globalization;

namespace Lanternfall.Gallery;

/// <summary>
/// The game itself on any stage, for whoever works on fights. <c>./shot Stage --with "at=2-12 hits=3 sword=5 pet wings"</c> draws
/// world 2, stage 12, with a hero who needs three blows for a monster.
/// <list type="bullet">
/// <item>at=WORLD-STAGE; gauge=SHARE of the way to the boss; call: auto-summon is on</item>
/// <item>hits=BLOWS for a monster; critical=RATE from 0.05 to 1; level=LEVEL of the player</item>
/// <item>sword=1 to 9, hero=, wings=, pet=FIGURE or nothing for the first; skills=ID,ID …; ride: the mount is ready</item>
/// </list>
/// </summary>
class Stage : RunningGame
{
    /// <summary>The last of two equal words holds.</summary>
    protected virtual string Words => With;

    protected Dictionary<string, string> m_dicWords => field ??= Words.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(v => v.Split('=')).GroupBy(v => v[0]).ToDictionary(v => v.Key, v => v.Last().Length > 1 ? v.Last()[1] : "");

    protected float Number(string strWord, float fOtherwise) => m_dicWords.TryGetValue(strWord, out string? strText) ? float.Parse(strText, CultureInfo.InvariantCulture) : fOtherwise;

    /// <summary>Of attack.</summary>
    const int m_iMostLevels = 20_000;

    protected override void Prepare()
    {
        int[] arrayStage = [.. m_dicWords.GetValueOrDefault("at", "1-1").Split('-').Select(int.Parse)];
        Player.a_vUserLocalData.m_iLastStageContentsID = Player.a_vUserContentsStageData.m_iNormalStageID =
            G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, arrayStage[0], arrayStage[1] - 1);
        Player.a_vUserLocalData.m_bAutoSummonBoss = m_dicWords.ContainsKey("call");
        Player.a_vUserAccountData.m_iLevel = (int)Number("level", 1);
        // Where nobody can hurt the hero.
        Player.a_eServerIndex = GT_ServerIndex.Global;
        Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_CriticalRate, (int)(Number("critical", 0.05f) * 1000) - 49);
        if (Number("sword", 0) is > 0 and var fSword)
            Player.a_vUserOptionData.m_iWeaponSkinID = Rows<G_EquipmentData>().First(v => v.a_strAttachmentName == $"sword_{fSword}").a_iID;
        if (m_dicWords.TryGetValue("hero", out string? strHero))
            Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Costume, Rows<G_CostumeData>().First(v => v.a_strAttachmentName == strHero).a_iID);
        if (m_dicWords.TryGetValue("wings", out string? strWings))
        {
            int iWings = Rows<G_WingData>().First(v => strWings.Length == 0 || v.a_strAttachmentName == strWings).a_iID;
            Player.a_vUserEquipmentData.UpdateWingData(iWings, 1, 0, false, 1);
            Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, iWings);
        }
        if (m_dicWords.TryGetValue("pet", out string? strPet))
        {
            int iPet = Rows<G_SupportUnitData>().First(v => strPet.Length == 0 || v.a_strAttachmentName == strPet).a_iID;
            Player.a_vUserEquipmentData.UpdateSupportUnitData(iPet, 1, 0, 1);
            Player.a_vUserGrowthData.AddNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, iPet);
        }
        if (m_dicWords.TryGetValue("skills", out string? strSkills))
            foreach (var (iSlot, strSkill) in strSkills.Split(',').Index())
            {
                Player.a_vUserSkillOwnedData.UpdateSkillData(int.Parse(strSkill), 1, 0, 1);
                Player.a_vUserSkillEquippedData.SetPreset(Player.a_vUserSkillEquippedData.m_iSelectedPresetID, iSlot, int.Parse(strSkill));
            }
    }

    protected static G_CharacterUnit Hero => G_GameFieldMGR.a_instance.m_vCharUnit!;

    protected override void Play()
    {
        Step("grow", () => Grow(Hero.m_vStatus, Number("hits", 3)));
        if (m_dicWords.ContainsKey("gauge"))
            Step("kills", () =>
            {
                for (int i = (int)(Number("gauge", 1) * Hero.a_iBossGaugeMaxValue); i > 0; i -= Mode.a_vCurrentStageData!.a_iBossSummonGaugeGetValue)
                    Hero.AddBossChalllengePoint();
            });
        if (m_dicWords.ContainsKey("ride"))
            Step("ride", () =>
            {
                while (!Hero.a_bPossibleRide)
                    Hero.AddRidePoint();
            });
    }

    /// <summary>Makes the hero so strong that a monster of the stage falls to that many blows: by levels, and by a lasting buff where these end.</summary>
    protected static void Grow(G_CharacterUnitStatus vStatus, float fHits)
    {
        var vMonster = G_GameFieldMGR.a_instance.m_vEnemyList.OfType<G_MonsterUnit>().MaxBy(v => v.m_iHP);
        if (vMonster == null)
            return;
        var (dDamage, dDefense) = ((double)vMonster.m_iHP / fHits, (double)vMonster.m_iDefense);
        // Damage is attack² / (attack + defence).
        double dAttack = (dDamage + Math.Sqrt(dDamage * dDamage + 4 * dDamage * dDefense)) / 2;
        for (int iLevel = 10; vStatus.m_dAttack < dAttack && iLevel < m_iMostLevels; iLevel += 1 + iLevel / 20)
        {
            Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_Attack, iLevel);
            Player.a_vUserStatData.SetPropertyStatValue(GT_BaseStatType.Base_Increase_Attack, iLevel);
            vStatus.InitializeStatus();
            vStatus.UpdateAllStatus();
        }
        G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI.UpdateBattlePower(true);
        if (vStatus.m_dAttack < dAttack)
            vStatus.m_vBuffStatus.InsertBuffStatus(GT_BuffType.Increase_Attack, (float)(dAttack / vStatus.m_dAttack - 1));
    }
}
