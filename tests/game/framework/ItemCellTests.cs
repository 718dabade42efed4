/*
 * Checks what item cells show for drops, rewards and materials, and how the amounts behind them
 * are added up. The constructor fills the tables from which the cells take pictures, grades and
 * counts. Most display tests fill a cell and reduce it with Seen to one line of picture, count,
 * grade and rarity, so a part that is wrongly shown or hidden appears as a plain text difference.
 * Drops are filled through the named actions in m_dicLoot, because the cell accepts several kinds
 * of source.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ItemCellTests : ScreenTest
{
    public ItemCellTests()
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101, "ICON_SPRITE": "currency_gold", "NAME_TEXT_ID": "gold", "DESC_TEXT_ID": "shiny"}]""");
        Rows(GT_DataTable.Grade, """[{"ID": 3, "NAME": "A", "COLOR": "3d8bff", "IS_USE": 1}]""");
        Rows(GT_DataTable.Equipment, """
            [{"ID": 7, "TYPE": 101, "GRADE": 3, "RARITY": 2, "SPRITE_KEY": "weapon_1", "NAME_TEXT_KEY": "sword", "DESC_TEXT_ID": "sharp"},
             {"ID": 8, "TYPE": 101, "GRADE": 3, "SPRITE_KEY": "weapon_2", "NAME_TEXT_KEY": "secret", "DESC_TEXT_ID": "0"}]
            """);
        // The rows that the first drops refer to by ID: 25 of currency 101, and a single piece of
        // equipment 7.
        Rows(GT_DataTable.Probability, """[{"ID": 1, "TARGET_TYPE": 3, "TARGET_TYPE_OR_ID": 101, "COUNT": 25}, {"ID": 2, "TARGET_TYPE": 4, "TARGET_TYPE_OR_ID": 7, "COUNT": 1}]""");
    }

    /// <summary>Picture; count, grade and rarity, each "-" when hidden.</summary>
    static string Seen(Component vCell)
    {
        // The pattern always matches and just names the label; a label hidden by itself or by a
        // parent counts as not shown.
        string Label(string strName) => LabelOf(vCell, strName) is var vLabel && vLabel.Object.ActiveInHierarchy ? vLabel.Text! : "-";
        string strIcon = vCell.Object.GetComponentsBelow<Sprite>(inactiveToo: true).Single(s => s.Name == "m_vSprite_icon").Picture;
        string strGrade = Label("m_vLabel_grade");
        // Strips the colour from the grade: "[3d8bff]A[-]" loses 8 characters in front and 3 at
        // the end, leaving "A".
        return $"{strIcon}; {Label("m_vLabel_count")}; {(strGrade.StartsWith('[') ? strGrade[8..^3] : strGrade)}; {Label("m_vLabel_rarity")}";
    }

    /// <summary>
    /// Has to be a constant, since attribute arguments below are built from it.
    /// </summary>
    const string m_strRarity = "text_key_name_equip_item_rarity_02";

    /// <summary>
    /// Attributes cannot carry delegates or objects, so the test cases name an entry here and the
    /// test looks it up.
    /// </summary>
    static readonly Dictionary<string, Action<G_UILootItemCtrl>> m_dicLoot = new()
    {
        ["currency of a preview"] = c => c.ResetCtrl(0, 1, true),
        ["currency"] = c => c.ResetCtrl(0, 1, false),
        ["weapon"] = c => c.ResetCtrl(0, 2, true),
        ["weapon by id"] = c => c.ResetCtrl(0, GT_EquipmentType.Weapon, 8),
        ["no gold"] = c => c.ResetCtrl(0, new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 101 }),
        ["9,999 gold"] = c => c.ResetCtrl(0, new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 101, a_iAmount = 9999 }),
        ["three weapons"] = c => c.ResetCtrl(0, new G_UILootInfoClass { a_eType = GT_FieldLootType.Item, a_iSubType = 4, a_iID = 7, a_iAmount = 3 }),
        ["experience"] = c => c.ResetCtrl(0, new G_UIOfflineRewardInfoClass { a_eType = GT_OfflineRewardType.Exp, a_iAmount = 10000 }),
    };

    /// <summary>
    /// A preview shows the table's count of 25, but a count of 1 stays hidden, as does an amount of
    /// zero. Equipment 8 has no RARITY in its row, so that label is hidden too.
    /// </summary>
    [Theory]
    [InlineData("currency of a preview", "currency_gold; 25; -; -")]
    [InlineData("currency", "currency_gold; -; -; -")]
    [InlineData("weapon", "weapon_1; -; A; " + m_strRarity)]
    [InlineData("weapon by id", "weapon_2; -; A; -")]
    [InlineData("no gold", "currency_gold; -; -; -")]
    [InlineData("9,999 gold", "currency_gold; 9,999; -; -")]
    [InlineData("three weapons", "weapon_1; x 3; A; " + m_strRarity)]
    [InlineData("experience", "EXP; x 10.00A; -; -")]
    public void A_drop_shows_what_it_is(string strDrop, string strSeen)
    {
        var vCell = Open<G_UILootItemCtrl>("ui_loot_item_ctrl");
        m_dicLoot[strDrop](vCell);
        Assert.Equal(strSeen, Seen(vCell));
    }

    /// <summary>
    /// The amount is left unset, and unlike a drop the reward still shows 0. Removing ads is not a
    /// quantity, so it has a picture of its own and no count.
    /// </summary>
    [Theory]
    [InlineData(GT_RewardType.Currency, 101, "currency_gold; 0; -; -")]
    [InlineData(GT_RewardType.Item, 7, "weapon_1; 0; A; " + m_strRarity)]
    [InlineData(GT_RewardType.RemoveAD, 0, "PRODUCT_ICON_REMOVE_AD; -; -; -")]
    public void A_reward_always_counts(GT_RewardType eType, int iValue, string strSeen)
    {
        var vCell = Open<G_UIRewardItemCtrl>("ui_reward_item_ctrl");
        vCell.ResetCtrl(0, new G_UIRewardInfoClass { a_eType = eType, a_eDetailType = GT_EquipmentType.Weapon, a_iValue = iValue });
        Assert.Equal(strSeen, Seen(vCell));
    }

    [Fact]
    public void Drops_of_one_kind_gather_in_one_cell()
    {
        var vFirst = new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 101, a_iAmount = 5 };
        var vCell = Open<G_UILootItemCtrl>("ui_loot_item_ctrl");
        vCell.ResetCtrl(0, vFirst);
        vCell.AddCount(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 101, a_iAmount = 7 });
        // Another currency, so the cell must leave it out: 5 + 7 stays 12.
        vCell.AddCount(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 102, a_iAmount = 100 });
        // The cell adds to the very object it was given, so the caller sees the new amount in
        // vFirst.
        Assert.Equal(12, vFirst.a_iAmount);
        Assert.Equal("currency_gold; x 12; -; -", Seen(vCell));
    }

    /// <summary>
    /// Having exactly what is needed is enough: 5 of 5 is green and uncovered, 3 of 5 is red with
    /// the cover on.
    /// </summary>
    [Theory]
    [InlineData(3, 5, "[FF0000]3/5[-]", true)]
    [InlineData(5, 5, "[00FF00]5/5[-]", false)]
    public void A_material_is_red_while_it_is_short(int iHave, int iNeed, string strCount, bool bCovered)
    {
        var vCell = Open<G_UIMaterialItemCtrl>("material_cell");
        vCell.ResetCtrl("weapon_1", iHave, iNeed);
        Assert.Equal(strCount, LabelOf(vCell, "m_vLabel_count").Text);
        Assert.Equal(bCovered, vCell.Object.FindChild("m_vDisableObj")!.ActiveSelf);
    }

    [Fact]
    public void An_amount_is_multiplied_by_how_often_it_is_given()
    {
        var vReward = new G_UIRewardInfoClass { a_iAmount = 1500 };
        vReward.UpdateApplyCount(3);
        Assert.Equal(4500, vReward.a_iAmount);
        // A reward built from null must give an amount of zero rather than throw.
        Assert.Equal(BigInteger.Zero, new G_UIRewardInfoClass(null).a_iAmount);
    }
}
