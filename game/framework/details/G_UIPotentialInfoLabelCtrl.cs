/*
 * Switches between three state objects, of which at most one is shown. ResetCtrl looks up the
 * potential, writes stat name and condition whatever the state, and then picks the object;
 * Initialize hides all three.
 */
namespace Lanternfall;

/// <summary>One potential slot: locked with its condition, open but empty, or with its rolled value.</summary>
public class G_UIPotentialInfoLabelCtrl : Component
{
    protected Label m_vLabel_status_type;
    protected Label m_vLabel_status_value;
    protected Label m_vLabel_condition_value;
    protected SceneObject? m_vOpenSettingOn;
    protected SceneObject? m_vOpenSettingPossible;
    protected SceneObject? m_vLocked;

    public void Initialize() => Show(null);

    public void ResetCtrl(bool bLockState, int iPotentialID, float fPotentialValue)
    {
        var vPotential = Row<G_PotentialData>(iPotentialID);
        // An unknown ID leaves the row as it was, texts and state alike.
        if (vPotential is null)
        {
            G_Object.EditorLog($"G_UIPotentialInfoLabelCtrl :: ResetCtrl :: potential base is null .. id : {iPotentialID}");
            return;
        }
        m_vLabel_status_type.Text = G_Calculator.FindStatRow(vPotential.a_eStatType) is { } vStat ? G_Text.Get(vStat.a_strNameKey) : "";
        m_vLabel_condition_value.Text = G_Calculator.GetPotentialCondition(vPotential);
        // The lock is asked first: a locked slot with a value of 5 still shows as locked. Once
        // open, 0 or less counts as empty.
        if (bLockState)
        {
            Show(m_vLocked);
        }
        else if (fPotentialValue <= 0)
        {
            Show(m_vOpenSettingPossible);
        }
        else
        {
            m_vLabel_status_value.Text = G_Calculator.GetStatInputValue(vPotential.a_eStatType, fPotentialValue);
            Show(m_vOpenSettingOn);
        }
    }

    /// <summary>
    /// Null matches none of the objects, so all go off.
    /// </summary>
    void Show(SceneObject? vState)
    {
        foreach (var vObject in (SceneObject?[])[m_vLocked, m_vOpenSettingOn, m_vOpenSettingPossible])
            if (vObject != null)
                vObject.SetActive(ReferenceEquals(vObject, vState));
    }
}
