/*
 * Lets random touches loose on the skill popup and then on the pet popup, and checks the player's
 * records against the last snapshot. Remember stores level, step and copies of each row together
 * with the circuits. CheckAll explains every difference since then as a trade, looks at presets
 * and visible cells, and takes a new snapshot, so that each change is accounted for once. The
 * first snapshot must exist before the finger starts.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Whatever players touch on the screens of skills and pets, nothing is lost, doubled or shown wrongly.</summary>
public class CollectionTouchTests : HudTest
{
    /// <summary>Of the game, for each screen. An hour takes five seconds of ours.</summary>
    static readonly double m_dMinutes = double.Parse(Environment.GetEnvironmentVariable("TOUCH_MINUTES") ?? "3");

    static G_Mirt_UIPopupSkill? Skills => Hud.a_vMirtPopupSkill;
    static G_Mirt_UIPopupPet? Pets => Hud.a_vMirtPopupPet;
    /// <summary>
    /// Skills and pets share one list and one snapshot keyed by id, so an id must not occur in both
    /// tables: ToDictionary throws on a duplicate.
    /// </summary>
    static IEnumerable<G_OwnedData> Rows => [.. Rows<G_SkillData>(), .. Rows<G_SupportUnitData>()];

    Dictionary<int, Thing> m_dicBefore = [];
    BigInteger m_iCircuitsBefore;

    /// <summary>
    /// Plain numbers, so a snapshot stays as it was when the record changes. The default, all
    /// zeros, stands for a thing that isn't owned.
    /// </summary>
    readonly record struct Thing(int Level, int Step, int Count);

    static Thing Read(G_OwnedData vRow) => vRow is G_SkillData
        ? Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(vRow.a_iID) is { } vSkill ? new(vSkill.m_iLevel, vSkill.m_iOverLevel, vSkill.m_iCount) : default
        : Player.a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(vRow.a_iID) is { } vPet ? new(vPet.m_iLevel, vPet.m_iOverLevel, vPet.m_iCount) : default;

    static int GroupOf(G_OwnedData vRow) => (vRow as G_SkillData)?.a_iOverlevelGroupID ?? ((G_SupportUnitData)vRow).a_iOverlevelGroupID;

    static BigInteger Circuits => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_OverLevel);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_idle_finger_breaks_nothing(bool bRich)
    {
        // The rich player can afford nearly whatever he touches and the poor one soon runs dry,
        // which brings up the refusals.
        Player.a_vUserAccountData.m_iLevel = bRich ? 300 : 1;
        foreach (var eCurrency in new[] { GT_CurrencyType.Circuit_Skill, GT_CurrencyType.Circuit_SupportUnit, GT_CurrencyType.Circuit_OverLevel })
            Player.a_vUserCurrencyData.SetCurrency(eCurrency, bRich ? BigInteger.Pow(10, 15) : 300);
        if (bRich)
            foreach (var vRow in Rows)
                if (vRow is G_SkillData)
                    Player.a_vUserSkillOwnedData.UpdateSkillData(vRow.a_iID, 1, 0, 60);
                else
                    Player.a_vUserEquipmentData.UpdateSupportUnitData(vRow.a_iID, 1, 0, 60);
        // Monsters carry nothing, or what they drop would hide what is lost.
        G_LootData.ClearStaticValues();
        Host.Run(5);
        // Taken after the gifts and the first seconds of play, or these would count as changes
        // made by the finger.
        Remember();
        using var vFinger = new RandomTouches(Host);
        // Play is handed the popup to touch, a way to open it and the check.
        vFinger.Play(m_dMinutes, () => Skills, () => Hud.ShowSkillPopup(null, GT_UIShortcutType.Skill), CheckAll);
        Skills!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Pets, () => Hud.ShowSupportUnitPopup(null), CheckAll);
        // Who owns things finds the way into the windows behind the buttons.
        if (bRich)
            Assert.All(["G_Mirt_UISkillSlot", "G_Mirt_UISettingPetSlot"], strSlot => Assert.Contains(vFinger.Touched.Keys, v => v.StartsWith(strSlot)));
    }

    void Remember() => (m_dicBefore, m_iCircuitsBefore) = (Rows.ToDictionary(v => v.a_iID, Read), Circuits);

    void CheckAll()
    {
        CheckTrade();
        CheckPresets();
        CheckCells(Skills);
        CheckCells(Pets);
        // Has to come last, since the checks before it compare with the old snapshot.
        Remember();
    }

    /// <summary>Copies go only into steps and into the pot, and each at its price.</summary>
    void CheckTrade()
    {
        // Starts from the old balance and books each step and each molten copy; what comes out
        // must be the balance of now.
        var iCircuits = m_iCircuitsBefore;
        foreach (var vRow in Rows)
        {
            var (vBefore, vNow) = (m_dicBefore[vRow.a_iID], Read(vRow));
            // Copies that are missing, less those that steps used up, were molten. From 60 copies
            // to 40 with one step that costs 5, 15 are molten; at 2 circuits each they bring 30.
            int iMolten = vBefore.Count - vNow.Count;
            // The price depends on the step one starts from: going from 1 to 3 pays for steps 1
            // and 2.
            for (int iStep = vBefore.Step; iStep < vNow.Step; iStep++)
            {
                var vStep = G_Calculator.GetOverlevelStep(GroupOf(vRow), iStep)!;
                iMolten -= vStep.a_iOverlevelCostObjectCount;
                iCircuits -= vStep.a_iOverlevelCostValue;
            }
            // Below zero, copies would have come from nowhere. Levels and steps never fall, and a
            // thing once owned keeps at least one copy.
            Assert.True(iMolten >= 0 && vNow.Level >= vBefore.Level && vNow.Step >= vBefore.Step && (vBefore.Count == 0 || vNow.Count > 0), $"{vRow.a_iID}: {vBefore} became {vNow}");
            // Only skills can be molten for circuits; a pet's missing copies must all have gone
            // into steps.
            if (vRow is G_SkillData vSkill)
                iCircuits += iMolten * vSkill.a_iTeardownGetValue;
            else
                Assert.Equal(0, iMolten);
        }
        Assert.Equal(iCircuits, Circuits);
    }

    static void CheckPresets()
    {
        // 0 is an empty slot and may repeat; any other id stands in a preset once.
        foreach (var vSkills in Player.a_vUserSkillEquippedData.m_dicPresetList.Values)
            Assert.All(vSkills.Where(i => i != 0).GroupBy(i => i), v => Assert.Single(v));
        // Dropping entries that repeat a slot or a pet must drop none: slots 0 and 1 with the same
        // pet would leave 1 of 2.
        foreach (var vPreset in Player.a_vUserGrowthData.m_dicPNEIDs[GT_EquipmentType.SupportUnit])
            Assert.Equal(vPreset.m_vNEList.Count, vPreset.m_vNEList.Select(v => (v.m_iSlotID, v.m_iID)).DistinctBy(v => v.m_iSlotID).DistinctBy(v => v.m_iID).Count());
    }

    /// <summary>The screen tells what the records hold.</summary>
    static void CheckCells(G_UICollectionPopup? vPopup)
    {
        // A popup that was never built or is hidden has no cells to compare.
        if (vPopup == null || !vPopup.Object.ActiveInHierarchy)
            return;
        foreach (var vCell in vPopup.Object.GetComponentsBelow<G_UICollectionCellCtrl>())
        {
            var vThing = Read(Rows.First(v => v.a_iID == vCell.a_iShownID));
            // Cells are compared only where their parent is a grid and the thing is owned.
            if (vThing.Count > 0 && vCell.Object.Parent!.GetComponent<Grid>() != null)
                Assert.Equal(($"Lv. {vThing.Level}", $"+{vThing.Step}"), (Text(vCell, "m_vLabel_level"), Text(vCell, "m_vLabel_overlevel")));
        }
    }
}
