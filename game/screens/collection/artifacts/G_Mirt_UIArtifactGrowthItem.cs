/*
 * Shows one artifact as a cell, raises it by chance and sells its spare copies. ResetCtrl binds a
 * row and must come first, because the level, the copies and the price are all read through
 * m_vBaseData. G_LevelupCtrl gets this object in the constructor and works the raising through the
 * ILevelup members. UpdateUserData redraws the cell from the player's data and also sets
 * m_fCurrentRate, with which the next LevelUp rolls, so it has to run after any change of level or
 * copies.
 */
namespace Lanternfall;

/// <summary>An artifact. Each try to raise it takes a copy and may fail; at its highest level further copies are sold.</summary>
public class G_Mirt_UIArtifactGrowthItem : G_UIBase, ILevelup
{
    /// <summary>
    /// Floor of the success rate. With an a_fDownProb of 0.05 the formula would give 0 at level 20
    /// and less than 0 above it; the floor keeps 0.01 there.
    /// </summary>
    const float m_fLeastRate = 0.01f;

    readonly G_LevelupCtrl m_vLevelup;
    G_ArtifactData m_vBaseData;

    /// <summary>Of the next try, 0 to 1.</summary>
    float m_fCurrentRate;
    /// <summary>
    /// The last roll, kept in a field because SaveLevel gets no argument and has to know whether a
    /// level has changed.
    /// </summary>
    bool m_bSuccess;

    protected Sprite m_vSprite_icon;
    protected G_UIStatHintCtrl m_vStatHint;
    protected Label m_vLabel_title;

    /// <summary>What it raises.</summary>
    protected Label m_vLabel_stat;
    protected Label m_vLabel_level;
    protected Label m_vLabel_increase_current_value;
    protected Label m_vLabel_increase_next_value;
    protected Label m_vLabel_cost;
    protected Sprite m_vSprite_cost_icon;
    protected G_UIHoldBtnCtrl m_vButton_enchant;
    protected SceneObject m_vButton_sale;
    protected Label m_vLabel_holding_quantity;
    protected G_PlayParticle m_vLevelupVFX;
    protected G_PlayParticle m_vFailedVFX;
    protected Label m_vLabel_success_rate;
    protected Sprite m_vSprite_border_class;
    protected Label m_vLabel_class;

    /// <summary>
    /// The first two colour the cost label, with and without a copy in hand. The third tints the
    /// button when no copy is left, the fourth the icons while the artifact is unknown.
    /// </summary>
    protected Color m_vColor_cost, m_vColor_lacking, m_vColor_tooDear, m_vColor_unknown;

    public G_Mirt_UIArtifactGrowthItem() => m_vLevelup = new G_LevelupCtrl(this);

    /// <summary>
    /// Read from the player's data each time, so a level that LevelUp has just stored is seen
    /// without a refresh.
    /// </summary>
    int Level => Player.a_vUserStatData.GetArtifactStatValue(m_vBaseData.a_iID);
    /// <summary>
    /// Copies are held as a balance in the player's currencies, under the type that the row names.
    /// </summary>
    BigInteger Copies => Player.a_vUserCurrencyData.GetCurrency(m_vBaseData.a_eCostType);

    public void ResetCtrl(G_ArtifactData vRow)
    {
        m_vBaseData = vRow;
        m_vSprite_icon.Picture = m_vSprite_cost_icon.Picture = vRow.a_strSpriteKey;
        m_vStatHint.ResetCtrl(vRow.a_eType);
        m_vLabel_title.Text = G_Text.Get(vRow.a_strNameKey);
        m_vLabel_stat.Text = G_Text.Get(G_Calculator.FindStatRow(vRow.a_eType)?.a_strNameKey);
        m_vLabel_class.Text = G_Text.Get(vRow.a_strClassNameTextKey);
        m_vSprite_border_class.Color = BBCodeToColor32(G_Calculator.GetClassColor(vRow.a_eClass));
        m_vLevelup.ResetUploadTime();
        m_vLevelup.Bind(m_vButton_enchant);
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        var (iLevel, iCopies) = (Level, Copies);
        bool bMax = iLevel >= m_vBaseData.a_iMaxLevel;
        // The rate falls in a straight line with the level. At an a_fDownProb of 0.03, level 10
        // gives 1 - 0.3 = 0.7, shown as 70; level 40 gives -0.2, which the floor lifts to 0.01,
        // shown as 1.
        m_fCurrentRate = MathF.Max(1 - m_vBaseData.a_fDownProb * iLevel, m_fLeastRate);
        ResetUILabelText(m_vLabel_success_rate, "text_key_success_rate", (m_fCurrentRate * 100).ToString("N0"));
        m_vLabel_success_rate.Object.SetActive(!bMax);
        m_vLabel_level.Text = $"Lv.{iLevel}";
        m_vLabel_increase_current_value.Text = ValueAt(iLevel);
        // There is no next level at the top, so ValueAt is not asked for one beyond a_iMaxLevel.
        m_vLabel_increase_next_value.Text = bMax ? "MAX" : ValueAt(iLevel + 1);
        m_vLabel_cost.Text = $"{iCopies} / 1";
        ResetUILabelText(m_vLabel_holding_quantity, "text_key_holding_quantity", iCopies);
        // The button may still be held down when the last level is reached. The hold is ended
        // before the button is hidden, so that it does not run on behind the sale button.
        if (bMax)
            m_vLevelup.EndHold();
        m_vButton_enchant.Object.SetActive(!bMax);
        m_vButton_sale.SetActive(bMax);

        // One copy is the whole price, as in a_vCost, so any balance above zero is enough.
        bool bAffordable = iCopies > 0;
        m_vLabel_cost.Color = bAffordable ? m_vColor_cost : m_vColor_lacking;
        var vFace = m_vButton_enchant.GetComponent<Sprite>()!;
        (vFace.Look, vFace.Color) = bAffordable ? (Look.Plain, Color.White) : (Look.Grey, m_vColor_tooDear);
        // An artifact that the player has never had is shown in grey.
        bool bUnknown = iLevel == 0 && !bAffordable;
        foreach (var vIcon in (Sprite[])[m_vSprite_icon, m_vSprite_cost_icon])
            (vIcon.Look, vIcon.Color) = bUnknown ? (Look.Grey, m_vColor_unknown) : (Look.Plain, Color.White);
    }

    string ValueAt(int iLevel) => G_Calculator.GetArtifactStatValueToString(m_vBaseData.a_eType, iLevel, m_vBaseData.a_fStatValue, m_vBaseData.a_fStatGrowValue);

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (m_vBaseData.a_eCostType, 1);
    bool ILevelup.a_bMaxLevel => Level >= m_vBaseData.a_iMaxLevel;
    GT_UIContentsType ILevelup.a_ePaymentContents => GT_UIContentsType.Artifact;
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.Artifact;
    bool ILevelup.a_bPoorEndsHold => false;

    /// <summary>
    /// Rolls with the rate that UpdateUserData last worked out, so the odds are those on the label.
    /// A failed roll leaves the level alone. The copy is not taken here; a_vCost only names the
    /// price.
    /// </summary>
    bool ILevelup.LevelUp()
    {
        m_bSuccess = G_Calculator.IsSuccessStatEnhanceByRate(m_fCurrentRate);
        if (!m_bSuccess)
            return false;
        // Stored before the status is updated, since UpdateStatus is handed the row but not the
        // new level.
        Player.a_vUserStatData.SetArtifactStatValue(m_vBaseData.a_iID, Level + 1);
        G_GameFieldMGR.a_vCharStatus?.m_vArtifactStatus.UpdateStatus(m_vBaseData);
        return true;
    }

    /// <summary>
    /// After a failed roll no level has changed, and there is nothing to save here.
    /// </summary>
    void ILevelup.SaveLevel()
    {
        if (m_bSuccess)
            Player.SaveAndFlagStats();
    }

    /// <summary>
    /// Redraws after a failure too, because the try has cost a copy and the label and button
    /// colours depend on what is left.
    /// </summary>
    void ILevelup.ShowLevel(bool bSuccess)
    {
        (bSuccess ? m_vLevelupVFX : m_vFailedVFX).PlayParticle();
        UpdateUserData();
    }

    /// <summary>
    /// Only a success is logged and uploaded; bHeld makes no difference here.
    /// </summary>
    void ILevelup.EndSteps(bool bHeld, bool bSuccess)
    {
        if (!bSuccess)
            return;
        G_ServerLogger.InsertLevelUpArtifact(m_vBaseData.a_iID);
        m_vLevelup.RequestUpload();
    }

    /// <summary>
    /// Sells all copies at once. UpdateUserData shows this button only at the highest level, where
    /// copies are no longer needed for raising.
    /// </summary>
    public void OnTouchedSale()
    {
        // Checked before the sale, so that leaving here has cost no copies: the scene is needed to
        // show the gain, and the currency must have a row.
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene || Row<G_CurrencyData>((int)m_vBaseData.a_eSellCurrency) is null)
            return;
        // Read once and kept, since Sell empties the balance and the log below still needs the
        // amount.
        var iCopies = Copies;
        // The product is zero with no copies and also with a price of zero, so copies are not
        // given away for nothing. Three copies at 20 make 60 and go on.
        if (iCopies * m_vBaseData.a_iSellPrice == 0)
        {
            ShowToast("text_key_not_enough_sale_item", 1);
            return;
        }
        List<G_UIRewardInfoClass>? vGains = [];
        G_Mirt_UIPopupArtifact.Sell(m_vBaseData, iCopies, ref vGains);
        vScene.ShowPublicRewardPopup(null, vGains, G_Text.Get("text_key_sale_result"));
        UpdateUserData();
        m_vLevelup.RequestUpload();
        G_ServerLogger.InsertSaleArtifact(m_vBaseData.a_eArtifactType, m_vBaseData.a_iID, iCopies);
    }
}
