/*
 * Sends random touches over the growth, artifact and wing popups in turn and checks runes, wings,
 * artifacts and kits against the last snapshot. Remember copies levels and balance into plain
 * dictionaries; CheckAll compares and then calls Remember again, so each check covers only what
 * happened since the one before. The poor player meets refusals, and the rich one must also have
 * reached the cells for runes, cores and wings.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Whatever players touch on the screens of runes, wings and artifacts, nothing is lost or doubled.</summary>
public class TreasureTouchTests : HudTest
{
    /// <summary>Of the game, for each screen.</summary>
    static readonly double m_dMinutes = double.Parse(Environment.GetEnvironmentVariable("TOUCH_MINUTES") ?? "3");

    Dictionary<string, int> m_dicRunes = [];
    Dictionary<int, int> m_dicWings = [], m_dicArtifacts = [];
    BigInteger m_iKits;

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;
    static BigInteger Kits => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Kit_Extra);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_idle_finger_breaks_nothing(bool bRich)
    {
        Player.a_vUserAccountData.m_iLevel = bRich ? 300 : 1;
        // Only currencies that the player's table already holds are set, and gold keeps its
        // amount.
        foreach (var eCurrency in Enum.GetValues<GT_CurrencyType>())
            if (eCurrency != GT_CurrencyType.Gold && Player.a_vUserCurrencyData.m_dicCurrencys.ContainsKey(eCurrency))
                Player.a_vUserCurrencyData.SetCurrency(eCurrency, bRich ? 1_000_000 : 60);
        var vRunes = Rows<G_ExtragearData>().ToList();
        // The remainder walks through the kinds of runes again and again, so with enough of them
        // several of a kind turn up under different keys.
        for (int i = 0; i < (bRich ? 90 : 3); i++)
            Items.CreateRune($"rune {i}", vRunes[i % vRunes.Count].a_iID);
        foreach (var vWing in Rows<G_WingData>().Take(bRich ? 6 : 0))
            Items.UpdateWingData(vWing.a_iID, bRich ? 80 : 1, 3, false, 1);
        // Monsters carry nothing, or what they drop would hide what is lost.
        G_LootData.ClearStaticValues();
        Host.Run(5);
        // Gifts and the first seconds of play must be over, or they would look like changes made
        // by the finger.
        Remember();
        using var vFinger = new RandomTouches(Host);
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupGrowth, () => Hud.ShowGrowthPopup(null, GT_UIShortcutType.Growth_Rune), CheckAll);
        Hud.a_vMirtPopupGrowth!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupArtifact, () => Hud.ShowArtifactPopup(null, GT_UIShortcutType.None), CheckAll);
        Hud.a_vMirtPopupArtifact!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupWing, () => Hud.ShowWingPopup(null, GT_UIShortcutType.None), CheckAll);
        // A run that never got as far as these cells would prove nothing about them, so it fails.
        if (bRich)
            Assert.All(["G_Mirt_UIRuneListItemCtrl", "G_UIExtraCoreItemCtrl", "G_Mirt_UIWingItem"], strCell => Assert.Contains(vFinger.Touched.Keys, v => v.StartsWith(strCell)));
    }

    void Remember()
    {
        m_dicRunes = Items.m_vExtras.ToDictionary(v => v.m_strPK, v => v.m_iLevel);
        m_dicWings = Items.m_dicWings.ToDictionary(v => v.Key, v => v.Value.m_iLevel);
        // A copy, since the game goes on writing into its own dictionary.
        m_dicArtifacts = new(Player.a_vUserStatData.m_dicArtifactStatData);
        m_iKits = Kits;
    }

    void CheckAll()
    {
        CheckRunes();
        // The indexer throws if a wing has vanished, so that fails as well; otherwise there must
        // be exactly one, at no lower level.
        Assert.All(m_dicWings, v => Assert.True(Items.m_dicWings[v.Key] is { m_iCount: 1 } vWing && vWing.m_iLevel >= v.Value));
        // A level may rise up to the row's maximum but not fall.
        Assert.All(m_dicArtifacts, v => Assert.InRange(Player.a_vUserStatData.GetArtifactStatValue(v.Key), v.Value, Row<G_ArtifactData>(v.Key)!.a_iMaxLevel));
        Remember();
    }

    /// <summary>Kits go into levels and come out of runes, each at its price; what is loaded is there and can be carried.</summary>
    void CheckRunes()
    {
        // The old balance less the price of each level gained: a rune that went from 3 to 5 pays
        // the prices at 3 and at 4. A rune that the snapshot doesn't know makes the lookup throw,
        // so none may appear from nowhere.
        var iKits = m_iKits;
        foreach (var vRune in Items.m_vExtras)
            for (int iLevel = m_dicRunes[vRune.m_strPK]; iLevel < vRune.m_iLevel; iLevel++)
            {
                var vRow = Row<G_ExtragearData>(vRune.m_iID)!;
                iKits -= G_Calculator.GetLevelupCost(vRow.a_iLevelupCostValue, vRow.a_fLevelupCostGrowValue, iLevel, vRow.a_eLevelupCostGrowBasisType);
            }
        // Which ones have gone is known from their number alone: each kind of rune gives another amount.
        int iGone = m_dicRunes.Count - Items.m_vExtras.Count;
        // With no rune gone the kits must match exactly. With some gone it is only known that they
        // brought something, so the balance must lie above the reckoning.
        Assert.True(iGone >= 0 && (iGone == 0 ? Kits == iKits : Kits > iKits), $"{iGone} runes gone, {iKits} kits became {Kits}");
        var vGrowth = Player.a_vUserGrowthData;
        // Sockets and presets hold only keys, and each must still lead to a rune that the player
        // owns.
        Assert.All(vGrowth.m_dicCoreRunes.Values.Concat(vGrowth.m_dicPartsRunes.Values.SelectMany(v => v)), strPK => Assert.True(G_Calculator.FindRune(strPK) is not null, $"{strPK} is loaded and gone"));
    }
}
