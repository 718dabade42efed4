/*
 * Checks once a second, while enabled, how far the player is with the first purchase, and shows
 * one of three captions for it. ResetCtrl chooses the caption from the user's shop data and
 * ShowCaption hides the others. The visible caption is also the state that OnTouchedBanner goes
 * by, so a caption switched on elsewhere would change what a touch does.
 */
namespace Lanternfall;

/// <summary>A present for the first purchase: to the shop, then to be taken, then taken.</summary>
public class G_Mirt_UIFirstPurchaseBanner : G_Mirt_UIBanner
{
    int m_iProductID;
    protected SceneObject m_vSprite_font_receive;
    protected SceneObject m_vSprite_font_complete;

    static readonly G_ProductSale m_vGift = new() { a_ePayments = G_ProductSale.GT_Payment.None, a_eMileage = G_ProductSale.GT_MileageTime.Never };

    static G_UserShopData Shop => Player.a_vUserShopData;

    public override void Initialize() => ShowCaption(m_vSprite_font_goto_shop == null ? null : m_vSprite_font_goto_shop.Object);

    protected override void OnEnabled() => StartRoutine(Watch());

    /// <summary>Somebody may buy something while it hangs there, and midnight may take a purchase back.</summary>
    IEnumerator Watch()
    {
        while (true)
        {
            ResetCtrl();
            yield return Wait.RealSeconds(1);
        }
    }

    void ShowCaption(SceneObject? vCaption)
    {
        if (m_vSprite_font_goto_shop != null)
            m_vSprite_font_goto_shop.Object.SetActive(m_vSprite_font_goto_shop.Object == vCaption);
        m_vSprite_font_receive.SetActive(m_vSprite_font_receive == vCaption);
        m_vSprite_font_complete.SetActive(m_vSprite_font_complete == vCaption);
    }

    public void ResetCtrl()
    {
        Initialize();
        // The first product of this type in table order is the present. Without one the ID is 0
        // and the caption that leads to the shop stays.
        m_iProductID = G_ProductList.Of(GT_ProductType.First_Purchase).FirstOrDefault()?.a_iID ?? 0;
        if (m_iProductID == 0)
            return;
        // Asked before the purchase: whoever has taken the present still counts as a buyer, and
        // the other order would offer it again.
        if (Shop.IsBought(m_iProductID))
            ShowCaption(m_vSprite_font_complete);
        else if (Shop.GetIsPurchaseCashProduct())
            ShowCaption(m_vSprite_font_receive);
    }

    public override void OnTouchedBanner()
    {
        if (m_vSprite_font_receive.ActiveSelf)
        {
            if (Row<G_ProductData>(m_iProductID) is { } vProduct)
                m_vGift.HandOver(vProduct, 1);
            // Does not wait for the next round of Watch, so the caption follows the hand-over at
            // once.
            ResetCtrl();
        }
        else if (!m_vSprite_font_complete.ActiveSelf)
            base.OnTouchedBanner();
    }
}
