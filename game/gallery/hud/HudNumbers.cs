/*
 * Strains the main screen with extreme values. Prepare writes name, level and money into the
 * player's data before the game runs; Play then adds what needs a living hero or the server:
 * buffs, income, time of day, power and the boss gauge.
 */
namespace Lanternfall.Gallery;

/// <summary>The longest name, the largest numbers and every buff at once.</summary>
sealed class HudNumbers : RunningGame
{
    protected override void Prepare()
    {
        Player.a_vUserBaseData.m_strNickname = "Wolfeschlegelsteinhausen";
        // The level that needs the most experience; a third of that amount is stored, so the bar
        // stands at about one third.
        var vLevel = Rows<G_ExpAccountData>().MaxBy(v => v.a_iExp)!;
        Player.a_vUserAccountData.m_iLevel = vLevel.a_iID;
        Player.a_vUserAccountData.m_strExp = $"{vLevel.a_iExp / 3}";
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, BigInteger.Pow(987, 60));
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 1_987_654_321);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Aether, BigInteger.Pow(987, 9));
    }

    protected override void Play()
    {
        Step("all buffs", () =>
        {
            // The third value grows with the number of the buff, 25 for 2 and 37.5 for 3, so no
            // two are alike. The display is told only after the list is full.
            for (var eType = GT_BuffType.Increase_Attack; eType <= GT_BuffType.Trigger_Extra_Skill_Attack; eType++)
                G_GameFieldMGR.a_instance.m_vCharUnit!.m_vBuffList.Add(new G_BuffCtrl((int)eType, 1, 12.5f * (int)eType));
            Scene.m_vAccountSystemUI.UpdateBuff(G_GameFieldMGR.a_instance.m_vCharUnit!.m_vBuffList);
        });
        Step("a rich minute", () => Hud.CountKill([new() { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)GT_CurrencyType.Gold, a_iAmount = BigInteger.Pow(987, 30) }]));
        // Half past twelve of the current UTC day, whenever the scene runs.
        Step("hot time", () => Server.a_vServerTime = Time.UtcNow.Date.AddHours(12.5));
        Step("much more power", () => Scene.OnShowBattlePowerChange(BigInteger.Pow(987, 12), BigInteger.Pow(987, 11), 3));
        Step("a full gauge", () =>
        {
            G_GameFieldMGR.a_instance.m_vCharUnit!.SetBossChallengePointValue(100, 100);
            G_GameFieldMGR.a_instance.m_vCharUnit!.AddBossChalllengePoint();
        });
    }
}
