/*
 * Fills one grid with reward cells for equipment, currencies and odd rewards, then adds a loot
 * cell, two material cells and a tooltip. All the data is made here or picked from the equipment
 * table, so the cells are filled without a running game. Only the loot cell is changed by a step
 * afterwards, and the check after it depends on that step.
 */
namespace Lanternfall.Gallery;

/// <summary>Cells of all grades and sorts, counts from 0 to the largest, and the tooltip of one.</summary>
sealed class ItemCells : PlayerScene
{
    G_UILootItemCtrl m_vDrop;

    protected override void Fill()
    {
        var vGrid = Show("""<Grid cellWidth="104" cellHeight="104" perLine="11" shift="0 90"/>""");
        G_UIRewardItemCtrl Cell() => Open<G_UIRewardItemCtrl>("ui_reward_item_ctrl", vGrid);
        // Keyed by grade, so a later match replaces an earlier one and the grid gets at most one
        // piece per grade.
        Dictionary<GT_Grade, G_EquipmentData> dicRow = [];
        foreach (var eType in new[] { GT_EquipmentType.Weapon, GT_EquipmentType.Helmet, GT_EquipmentType.Armor, GT_EquipmentType.Ring, GT_EquipmentType.Neckless })
        {
            List<G_EquipmentData>? vRows = null;
            G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
            // The remainders spread the slots and rarities over the grades. A grade of value 7 is
            // taken only from the slot whose value leaves 2 when divided by 5, and only with
            // rarity 7 % 4 + 1 = 4. A grade without such a row gets no cell.
            foreach (var vRow in vRows!)
                if ((int)vRow.a_eGrade % 5 == (int)eType % 5 && (int)vRow.a_eRarity == (int)vRow.a_eGrade % 4 + 1)
                    dicRow[vRow.a_eGrade] = vRow;
        }
        foreach (var vRow in dicRow.OrderBy(r => r.Key))
            Cell().ResetCtrl(0, vRow.Value);

        (GT_CurrencyType, string)[] arrayAmount =
        [
            (GT_CurrencyType.Gold, "0"), (GT_CurrencyType.Ruby, "9999"), (GT_CurrencyType.Aether, "10000"), (GT_CurrencyType.Feather, "123456789012"),
            (GT_CurrencyType.Gold, "99999" + new string('0', 76)), (GT_CurrencyType.Artifact_High_1, "12"),
        ];
        // The amounts are text because the largest has 81 digits, which no built-in integer
        // literal can hold; BigInteger.Parse takes them at any length.
        foreach (var (eType, strAmount) in arrayAmount)
            Cell().ResetCtrl(0, new G_UIRewardInfoClass { a_eType = GT_RewardType.Currency, a_iValue = (int)eType, a_iAmount = BigInteger.Parse(strAmount) });
        Cell().ResetCtrl(0, new G_UIRewardInfoClass { a_eType = GT_RewardType.RemoveAD, a_iAmount = 1 });
        Cell().ResetCtrl(0, new G_UIRewardInfoClass());

        m_vDrop = Open<G_UILootItemCtrl>("ui_loot_item_ctrl", vGrid);
        var vDrop = new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)GT_CurrencyType.Gold, a_iAmount = 900 };
        m_vDrop.ResetCtrl(0, vDrop);
        Step("another 9,100 gold drop", () => m_vDrop.AddCount(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)GT_CurrencyType.Gold, a_iAmount = 9100 }));
        // This reads the object that was given to ResetCtrl, so AddCount has to add into that very
        // object: 900 + 9100 = 10000, shown in thousands as 10.00A.
        Check("one cell holds them all", () => vDrop.a_iAmount == 10000 && Text(m_vDrop, "m_vLabel_count") == "x 10.00A");

        var vMaterials = Show("""
            <Group layout="row" spacing="20" shift="0 -80">
              <Use template="Prefebs/UI/Common/material_cell"/>
              <Use template="Prefebs/UI/Common/material_cell"/>
            </Group>
            """).GetComponentsBelow<G_UIMaterialItemCtrl>();
        vMaterials[0].ResetCtrl("weapon_1", 3, 5);
        vMaterials[1].ResetCtrl("weapon_2", 5, 5);

        var vTooltip = Open<G_UITooltipCtrl>("ui_tooltip");
        vTooltip.ResetCtrl(new G_TooltipInfoClass
        {
            a_strSpriteKey = "weapon_3", a_strTitleKey = "Blade of the very last lantern", a_eGrade = GT_Grade.UR_Plus, a_eRarity = GT_Rarity.Highest,
            a_strDescKey = "It has seen the evening of the world, and asks for more.",
        }, 0, -0.62f, 0);
    }
}
