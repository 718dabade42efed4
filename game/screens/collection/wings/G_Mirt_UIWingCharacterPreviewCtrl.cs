namespace Lanternfall;

/// <summary>The hero above the clouds, on the wings that he wears or tries on, and the way to the next pair.</summary>
public class G_Mirt_UIWingCharacterPreviewCtrl : G_UIBase
{
    protected G_Mirt_UIPopupWing m_vParent;
    protected Label m_vLabel_account_level;
    protected Label m_vLabel_nickname;
    protected G_Mirt_UIEquipInfoSlot m_vEquipSlot;
    protected G_UIWingChallengeConditionView m_vChallengeInfoView;
    protected G_Mirt_UICharacterPreview m_vCharacterPreview;

    public void ResetCtrl()
    {
        UpdatePreview();
        m_vLabel_nickname.Text = Player.a_vUserBaseData.m_strNickname;
        UpdateAccountLevel();
        m_vChallengeInfoView.ResetCtrl(OnTouchedChallengeButton);
    }

    /// <summary>His own wings, and below them the pair that counts, whatever look he has chosen.</summary>
    public void UpdatePreview()
    {
        m_vCharacterPreview.ResetCtrl(false);
        UpdateEquipSlot(true);
    }

    public void UpdateEquipSlot(bool bInitialize) => m_vEquipSlot.ResetCtrl();

    public void SetWingPreview(int iWingID) => m_vCharacterPreview.UpdateWingPreview(iWingID, false);

    public void UpdateAccountLevel() => m_vLabel_account_level.Text = $"Lv.{Player.a_vUserAccountData.m_iLevel}";

    public void UpdateChallengeInfo() => m_vChallengeInfoView.ResetCtrl(null);

    public void OnTouchedChallengeButton(int iWingID) => m_vParent.ChallengeTestWing(iWingID);
}
