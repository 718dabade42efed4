/*
 * Shows the running offer with its picture and the time left, and opens its popup on a touch. The
 * offer's order, end and pause are kept in the player's option data; ResetCtrl reads them and
 * hides the button when nothing is on offer. SelfUpdate drives the countdown, which also writes
 * its text into the popup while that is open. Running out of time and buying both finish in End,
 * which clears the end time, saves and hides the button.
 */
namespace Lanternfall;

/// <summary>Counts an offer down beside the fight, and leads back to it.</summary>
public class G_Mirt_UIChancePackageButton : G_UIBase
{
    float m_fUpdateTimer;
    DateTime m_vCurrentTime, m_vEndTime;
    string m_strRemainTime = "";
    G_ProductData? m_vProductBase;

    protected Sprite m_vSprite_icon;
    protected Label m_vLabel_remain_time;

    static G_UserOptionData Offer => Player.a_vUserOptionData;
    static DateTime Now => Server.a_vServerTime;

    public void ResetCtrl()
    {
        m_vEndTime = Offer.m_vChancePackageEndTime;
        m_vCurrentTime = Now;
        m_fUpdateTimer = 0;
        // A negative order means that there is no offer, so no row is looked up.
        m_vProductBase = Offer.m_iChancePackageOrder < 0 ? null : Row<G_ProductData>(G_ProductData.GetChancePackageID(Offer.m_iChancePackageOrder));
        // A cleared end time is the smallest DateTime and counts as passed.
        if (m_vCurrentTime > m_vEndTime || m_vProductBase is null)
        {
            DisableObject();
            return;
        }
        m_vSprite_icon.Object.SetActive(Offer.m_iChancePackageOrder <= 1);
        m_vSprite_icon.Picture = Offer.m_iChancePackageOrder == 0 ? "icon_first_chance" : "icon_second_chance";
    }

    public override void SelfUpdate()
    {
        // End clears m_vEndTime, and this test then keeps the countdown from ending the same offer
        // twice.
        if (m_vEndTime != default && Due(ref m_fUpdateTimer, 1))
            UpdateRemainTime();
    }

    void UpdateRemainTime()
    {
        // The button rests while the hero is in a dungeon, and a clock that was ahead may have been put right.
        (m_vCurrentTime, m_vEndTime) = (Now, Offer.m_vChancePackageEndTime);
        if (m_vCurrentTime <= m_vEndTime)
        {
            var vLeft = m_vEndTime - m_vCurrentTime;
            UpdateRemainTimeText($"{vLeft.Hours:00} : {vLeft.Minutes:00} : {vLeft.Seconds:00}");
            return;
        }
        End(Offer.m_iChancePackageOrder <= G_ProductData.GetChancePackageCount());
    }

    void UpdateRemainTimeText(string strTime)
    {
        m_strRemainTime = strTime;
        m_vLabel_remain_time.Text = m_strRemainTime;
        if (Hud?.a_vMirtPopupChancePackage is { } vPopup && vPopup != null && vPopup.Object.ActiveSelf)
            vPopup.UpdateRemainTime(m_strRemainTime);
    }

    /// <summary>The next offer takes its place, after a pause.</summary>
    public void UpdateBuyProduct()
    {
        int iOffers = G_ProductData.GetChancePackageCount();
        // Orders count from 0 and stop at the number of offers. With two offers, order 0 becomes 1
        // and a pause begins; order 1 becomes 2, no offer is left, and the pause is cleared.
        Offer.m_iChancePackageOrder = Math.Min(Offer.m_iChancePackageOrder + 1, iOffers);
        Offer.m_iChancePackageCount = 0;
        bool bMore = Offer.m_iChancePackageOrder < iOffers;
        if (!bMore)
            Offer.m_vChancePackageDelayOverTime = default;
        End(bMore);
    }

    void End(bool bPause)
    {
        UpdateRemainTimeText("00 : 00 : 00");
        // Both copies have to go: the field stops SelfUpdate, and the stored one makes the next
        // ResetCtrl hide the button.
        m_vEndTime = Offer.m_vChancePackageEndTime = default;
        if (bPause)
            Offer.m_vChancePackageDelayOverTime = Now.AddMinutes(Variable(GT_GlobalVariable.CHANCE_PACKAGE_COOLTIME_M));
        Player.SaveUserOptionData();
        DisableObject();
    }

    public void OnTouched() => Hud?.ShowChancePackagePopup(m_vProductBase);
}
