/*
 * Connects eight toggles with the player's option data. ResetSwitches gives them their handlers
 * and shows the stored states; each handler then flips its option and saves. Plain flags go
 * through Invert, while the others add a step of their own, such as stopping the music.
 */
namespace Lanternfall;

// What the player switches on and off. Each counts at once and stays on this device.
public partial class G_Mirt_UIPopupOption
{
    protected G_UIToggleButtonCtrl m_vSetting_BGM;
    protected G_UIToggleButtonCtrl m_vSetting_SE;
    protected G_UIToggleButtonCtrl m_vSetting_show_damage;
    protected G_UIToggleButtonCtrl m_vSetting_camera_shake;
    protected G_UIToggleButtonCtrl m_vSetting_auto_save_mode;
    protected G_UIToggleButtonCtrl m_vSetting_push_notification;
    protected G_UIToggleButtonCtrl m_vSetting_show_skill_effect;
    protected G_UIToggleButtonCtrl m_vSetting_show_quest_guide;

    static G_UserOptionData Option => Player.a_vUserOptionData;

    void ResetSwitches()
    {
        Reset(m_vSetting_BGM, OnTouchedBGM, Option.m_bBGMState);
        Reset(m_vSetting_SE, OnTouchedSE, Option.m_bSEState);
        Reset(m_vSetting_show_damage, OnTouchedShowDamage, Option.m_bDamageState);
        Reset(m_vSetting_camera_shake, OnTouchedCameraShake, Option.m_bCameraShakeState);
        Reset(m_vSetting_auto_save_mode, OnTouchedAutoSaveMode, Option.m_bAutoBatterySaveState);
        Reset(m_vSetting_push_notification, OnTouchedPushNotification, Option.m_bEventPushNotiState);
        Reset(m_vSetting_show_skill_effect, OnTouchedShowSkillEffect, Option.m_bSkillVFXState);
        Reset(m_vSetting_show_quest_guide, OnTouchedShowQuestGuide, Option.m_bShowQuestGuide);

        static void Reset(G_UIToggleButtonCtrl vSwitch, Action vOnTouched, bool bState)
        {
            vSwitch.ResetCtrl(vOnTouched);
            vSwitch.UpdateState(bState);
        }
    }

    public void OnTouchedBGM()
    {
        G_SoundManager.muteBGM = Option.m_bBGMState = !Option.m_bBGMState;
        // Switching off stops the music at once. Switching on starts it only while a normal field
        // is alive, as that field plays its own music.
        if (!Option.m_bBGMState)
            G_SoundManager.a_instance.StopBGM();
        else if (G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { Alive: true } vField)
            vField.PlayBGM();
        Player.SaveUserOptionData();
    }

    public void OnTouchedSE()
    {
        G_SoundManager.muteSFX = Option.m_bSEState = !Option.m_bSEState;
        Player.SaveUserOptionData();
    }

    public void OnTouchedShowDamage() => Invert(ref Option.m_bDamageState);

    public void OnTouchedCameraShake() => Invert(ref Option.m_bCameraShakeState);

    public void OnTouchedAutoSaveMode() => Invert(ref Option.m_bAutoBatterySaveState);

    public void OnTouchedPushNotification()
    {
        // Written through the property, though read from the field. Invert can't serve here, since
        // C# doesn't let a property be passed by ref.
        Option.a_bEventPushNotiState = !Option.m_bEventPushNotiState;
        Player.SaveUserOptionData();
    }

    public void OnTouchedShowSkillEffect()
    {
        // One switch moves two flags, and the toggle shows this one. The call to Invert comes
        // last, so its single save covers both.
        Option.m_bSkillVFXState = !Option.m_bSkillVFXState;
        Invert(ref Option.m_bNormalHitVFXState);
    }

    public void OnTouchedShowQuestGuide()
    {
        Invert(ref Option.m_bShowQuestGuide);
        // Called after the flag has changed, so the hands are moved under the new setting.
        G_GuideQuest.MoveHands();
    }

    /// <summary>
    /// Takes the field itself by ref, so the new value is in the option data before it is saved.
    /// </summary>
    static void Invert(ref bool bState)
    {
        bState = !bState;
        Player.SaveUserOptionData();
    }
}
