/*
 * Switches the pictures of the preset buttons when one is touched and raises a flag for one second
 * afterwards, which others can read through a_bCoolTime. The number in a button's name is compared
 * with the selected index, which also finds the old button in the array.
 */
namespace Lanternfall;

/// <summary>The older choice of a preset: pictures that bear the numbers of the presets as their names.</summary>
public class G_UISkillPresetCtrl : G_UIBase
{
    protected string m_strSpritePresetOn = "common_skill_preset_on";
    protected string m_strSpritePresetOff = "common_skill_preset_off";
    protected int m_iSelectedPresetIndex;
    protected bool m_bCoolTime;
    protected Action<int>? m_vOnSelect;
    protected Sprite[] m_arrayPresetButtons = [];

    public bool a_bCoolTime => m_bCoolTime;

    public void ResetCtrl(Action<int>? vOnSelect, int iPreset)
    {
        (m_vOnSelect, m_iSelectedPresetIndex) = (vOnSelect, iPreset);
        // The array must be filled by now and iPreset must lie within it, or the access throws.
        OnBtnPresetButton(m_arrayPresetButtons[iPreset]);
    }

    public void OnBtnPresetButton(Sprite vButton)
    {
        // With preset 0 selected, a button named "2" passes; one named "0", or with a name that is
        // no number, is ignored.
        if (!int.TryParse(vButton.Name, out int iIndex) || iIndex == m_iSelectedPresetIndex)
            return;
        m_arrayPresetButtons[m_iSelectedPresetIndex].Picture = m_strSpritePresetOff;
        vButton.Picture = m_strSpritePresetOn;
        G_GameMGR.a_instance.StartRoutine(StartCoolTime());
    }

    IEnumerator StartCoolTime()
    {
        m_bCoolTime = true;
        yield return Wait.Seconds(1);
        m_bCoolTime = false;
    }
}
