/*
 * Redeems a coupon code. OnTouchedCoupon starts UseCoupon, which sends the code, lets the gift
 * fill m_vRewardList and passes that on to ShowRewards.
 */
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

public partial class G_Mirt_UIPopupOption
{
    List<G_UIRewardInfoClass>? m_vRewardList = [];
    protected TextInput? m_vInputFieldCoupon;
    protected SceneObject m_vObject_coupon;

    public void OnTouchedCoupon()
    {
        if (m_vInputFieldCoupon == null)
            return;
        // A new list for each touch keeps the rewards of an earlier code out of the next popup.
        m_vRewardList = [];
        if (m_vInputFieldCoupon.Value is { Length: > 0 } strCode)
            G_GameMGR.a_instance.StartRoutine(UseCoupon(strCode));
    }

    IEnumerator UseCoupon(string strCode)
    {
        Scene?.OnShowNetworkWait(true);
        // Null until the callback runs, which tells a missing answer from a refusal.
        ResultCode? eAnswer = null;
        yield return Server.UseCoupon(strCode, (eCode, vData) =>
        {
            eAnswer = eCode;
            if (eCode == ResultCode.Success)
                G_Calculator.ApplyGift(vData, ref m_vRewardList);
        });
        Scene?.OnShowNetworkWait(false);
        // Without an answer the server client has told the player why.
        if (eAnswer is not { } eResult)
            yield break;
        if (eResult == ResultCode.HttpOrNetworkError)
        {
            // The code stays: it may well be a good one.
            Tell("text_key_loading_failed_connecting_server");
            yield break;
        }
        if (eResult == ResultCode.Success)
            ShowRewards();
        else
            Tell("text_key_coupon_error");
        // Reached after success or refusal, so a used or wrong code doesn't stay in the box.
        if (m_vInputFieldCoupon != null)
            m_vInputFieldCoupon.Value = "";
    }

    void ShowRewards()
    {
        // A success without rewards opens no popup and asks for no save.
        if (m_vRewardList is not { Count: > 0 })
            return;
        Scene?.ShowPublicRewardPopup(null, m_vRewardList, "");
        Server.a_bSaveFlag = true;
    }
}
