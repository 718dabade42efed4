/*
 * Writes progress straight into the player's data, scaled by one number from 0 to 1 that the
 * scenes choose. GrowOrBegin decides between a new player and Grow, which sets level, stage,
 * server, money, stats and belongings in turn and leaves the equipment to GrowEquipment. Ownership
 * is written before anything is worn, and later writes replace earlier ones, so the order of the
 * blocks matters. It needs the game's tables to be loaded.
 */
namespace Lanternfall.Gallery;

/// <summary>Gives a new player what others have earned in weeks, or all there is.</summary>
static class GrownPlayer
{
    /// <summary>How far the player of a scene is: on the way, or with <c>--with new</c> and <c>--with everything</c> at either end.</summary>
    public static float Asked => GalleryScene.With switch { "new" => 0, "everything" => 1, _ => 0.4f };

    /// <summary>A new player only gets what his first rolls take.</summary>
    public static void GrowOrBegin(float fWay)
    {
        // Only a way of 0 counts as new; even 0.1 goes through Grow and gets something of
        // everything.
        if (fWay > 0)
            Grow(fWay);
        else
            foreach (var eCurrency in new[] { GT_CurrencyType.Circuit_Ability, GT_CurrencyType.Kit_Potential })
                Player.a_vUserCurrencyData.SetCurrency(eCurrency, 100);
    }

    /// <param name="fWay">0 for the first day, 1 for the end of all tables.</param>
    public static void Grow(float fWay)
    {
        // Cuts off the fraction but never goes below 1. With a way of 0.5, 90 becomes 45, while 1
        // would become 0 and stays 1.
        int Part(int iMost) => Math.Max((int)(iMost * fWay), 1);
        // The first rows in table order. At least one is taken from a table that isn't empty,
        // which the [^1] further down relies on.
        T[] Owned<T>() where T : G_GlobalDataClass => [.. Rows<T>().Take(Part(Rows<T>().Count()))];

        Player.a_vUserAccountData.m_iLevel = Math.Min(Part(600), Rows<G_ExpAccountData>().Max(v => v.a_iID));
        var vStages = Rows<G_StageData>().Where(v => v.a_eSubType == GT_FieldSubType.Stage_Normal).ToArray();
        // The result is an index, hence Length - 1: a way of 1 gives the last stage. As Part is at
        // least 1, the first stage is never chosen and the table needs two or more normal stages.
        Player.a_vUserLocalData.m_iLastStageContentsID = Player.a_vUserContentsStageData.m_iNormalStageID = vStages[Part(vStages.Length - 1)].a_iID;
        // Where nobody can hurt the hero.
        Player.a_eServerIndex = GT_ServerIndex.Global;
        // The keys are copied so that SetCurrency may change the dictionary during the loop.
        // Multiplying before dividing gives 4.8 times a power of ten in whole numbers: 480,000 for
        // a way of 0.5 and 48,000,000 for 1.
        foreach (var eCurrency in Player.a_vUserCurrencyData.m_dicCurrencys.Keys.ToArray())
            Player.a_vUserCurrencyData.SetCurrency(eCurrency, BigInteger.Pow(10, 3 + Part(4)) * 48 / 10);
        // Must follow the loop above, whose amounts it replaces for these five: 10^26 for a way of
        // 0.5, 10^46 for 1.
        foreach (var eCurrency in new[] { GT_CurrencyType.Gold, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill, GT_CurrencyType.Circuit_SupportUnit })
            Player.a_vUserCurrencyData.SetCurrency(eCurrency, BigInteger.Pow(10, 6 + Part(40)));

        foreach (var vRow in Rows<G_StatData>(GT_DataTable.BaseStat))
            Player.a_vUserStatData.SetBaseStatValue(vRow.a_eType, Part(vRow.a_iMaxLevel));
        foreach (var vRow in Rows<G_StatData>(GT_DataTable.PropertyStat))
            Player.a_vUserStatData.SetPropertyStatValue(vRow.a_eType, Part(vRow.a_iMaxLevel));
        GrowEquipment(fWay);

        // Each round puts on the costume it has just added, so the last one owned stays on. The
        // wings below work the same way.
        foreach (var vRow in Owned<G_CostumeData>())
        {
            Player.a_vUserEquipmentData.UpdateCostumeData(vRow.a_iID, 1, 0, 1, 0);
            Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Costume, vRow.a_iID);
        }
        foreach (var vRow in Owned<G_WingData>())
        {
            Player.a_vUserEquipmentData.UpdateWingData(vRow.a_iID, Part(90), 0, fWay == 1, 1);
            Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, vRow.a_iID);
        }
        foreach (var vRow in Owned<G_SupportUnitData>())
            Player.a_vUserEquipmentData.UpdateSupportUnitData(vRow.a_iID, Part(90), 0, 3);
        Player.a_vUserGrowthData.UpdateNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, Owned<G_SupportUnitData>()[^1].a_iID);
        foreach (var vRow in Owned<G_SkillData>())
            Player.a_vUserSkillOwnedData.UpdateSkillData(vRow.a_iID, Part(90), 0, 3);
    }

    /// <summary>
    /// Gives the first part of each slot's list, at least one piece, with levels and copies that
    /// vary by position so that the list looks mixed.
    /// </summary>
    static void GrowEquipment(float fWay)
    {
        for (var eType = GT_EquipmentType.Weapon; eType <= GT_EquipmentType.Neckless; eType++)
        {
            List<G_EquipmentData>? vRows = null;
            G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
            int iOwned = Math.Max((int)(vRows!.Count * fWay), 1);
            foreach (var (i, vRow) in vRows.Take(iOwned).Index())
            {
                // Below 1 the overlevel runs 0, 1, 2 and repeats. The piece at index 4 gets
                // overlevel 1, the highest level for it and 1 + 20 % 13 = 8 as its fourth value;
                // the one at index 5 is left out. Even at 1 the levels stay up to 3 below the
                // highest, because of i % 4.
                int iStep = fWay == 1 ? G_Calculator.GetMountMaxOverlevel(vRow.a_iID) : i % 3;
                // Some are missing on the way, some wait at their highest level.
                if (fWay == 1 || i % 7 != 5)
                    Player.a_vUserEquipmentData.UpdateMountData(vRow.a_iID, G_Calculator.GetMountMaxLevel(vRow.a_iID, iStep) - i % 4, iStep, 1 + i * 5 % 13, 0);
            }
            // Comes after the loop because it chooses among the pieces owned by then. Index 0 is
            // never left out, so there is one to find.
            Player.a_vUserGrowthData.SetSEID(eType, Player.a_vUserEquipmentData.GetBestGradeMountID(eType));
        }
    }
}
