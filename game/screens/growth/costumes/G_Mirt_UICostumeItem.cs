/*
 * Draws one cell of the costume list and reports a touch on it with the costume's ID. ResetCtrl
 * looks up the row and fills picture, name and grade, then UpdateUserData sets the lock and the
 * worn mark from the player's records. The list can also set the worn mark and the focus directly.
 */
namespace Lanternfall;

/// <summary>A costume in the list. Lamps burn around the one that is worn.</summary>
public class G_Mirt_UICostumeItem : G_UIBase
{
    Action<int>? m_vOnTouched;
    G_CostumeData? m_vBaseData;

    protected SceneObject m_vEquippedIcon;
    protected Label m_vLabel_grade;
    protected Label m_vLabel_name;
    protected SceneObject m_vLockObj;
    protected Sprite m_vSprite_costume;
    protected SceneObject m_vFocusObj;

    public void ResetCtrl(int iCostumeID, Action<int>? vOnTouched)
    {
        // Null keeps the earlier callback, which is how the list refreshes its cells without
        // passing it again.
        m_vOnTouched = vOnTouched ?? m_vOnTouched;
        m_vBaseData = Row<G_CostumeData>(iCostumeID);
        if (m_vBaseData is null)
        {
            EditorLog("G_UICostumePreviewCtrl :: ResetCtrl :: Not found base data");
            return;
        }
        m_vSprite_costume.Picture = m_vBaseData.a_strSpriteKey;
        m_vLabel_name.Text = G_Text.Get(m_vBaseData.a_strNameTextKey);
        m_vLabel_grade.Text = G_Calculator.GetGradeToText(m_vBaseData.a_eGrade);
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        if (m_vBaseData is null)
        {
            EditorLog("G_UICostumePreviewCtrl :: UpdateUserData :: No CostumeBaseData");
            return;
        }
        var vOwned = Player.a_vUserEquipmentData.m_dicCostumes.GetValueOrDefault(m_vBaseData.a_iID);
        // The lock shows both without a record and with a count of 0.
        m_vLockObj.SetActive(vOwned is not { m_iCount: > 0 });
        if (vOwned is not null)
            SetEquipState(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume) == m_vBaseData.a_iID);
    }

    public void SetEquipState(bool bState) => m_vEquippedIcon.SetActive(bState);

    public void SetFocus(bool bState) => m_vFocusObj.SetActive(bState);

    public void OnTouched()
    {
        // A cell whose row wasn't found has no ID to report and ignores the touch.
        if (m_vBaseData is not null)
            m_vOnTouched?.Invoke(m_vBaseData.a_iID);
    }
}
