/*
 * Holds the device's settings in public fields, each with a property that reads and writes it. The
 * constructor runs Clear, so a new object starts with the new-player values. FillMissing is for
 * stored copies: it puts the defaults of the stop classes and the ad-buff marker back where a 0
 * was left. The push setting alone does more than store a value, as its property also calls the
 * server code.
 */
namespace Lanternfall;

/// <summary>The player's settings and a few markers that belong to this device alone.</summary>
public class G_UserOptionData
{
    /// <summary>
    /// Shared by Clear and FillMissing, so that a new player and a filled-up copy start alike. They
    /// have to differ from 0, which FillMissing takes for "not set".
    /// </summary>
    public const int m_iFirstStopAbility = 4, m_iFirstStopEnchant = 4, m_iFirstStopPotential = 3;

    public bool m_bBGMState;
    public bool m_bSEState;
    public bool m_bDamageState;
    public bool m_bCameraShakeState;
    public bool m_bAutoBatterySaveState;
    /// <summary>
    /// Writing the field leaves the push registration as it is. Use a_bEventPushNotiState, or call
    /// UpdatePushNotiState afterwards, when the device has to follow.
    /// </summary>
    public bool m_bEventPushNotiState;
    public bool m_bSkillVFXState;
    public bool m_bNormalHitVFXState;
    public bool m_bChatSystemMsg;
    /// <summary>Style of the damage numbers, 1 to 3.</summary>
    public int m_iDamageType;
    /// <summary>Camera preset of the stages, 0 to 2.</summary>
    public int m_iCamPosition;
    public bool m_bShowQuestGuide;
    public bool m_bEnablePopupSpecialPackage;
    /// <summary>Place in the list of chance packages; -1 before the first offer.</summary>
    public int m_iChancePackageOrder;
    public int m_iChancePackageCount;
    public DateTime m_vChancePackageEndTime;
    public DateTime m_vChancePackageDelayOverTime;
    /// <summary>The class (GT_Class) at which a held re-roll stops by itself.</summary>
    public int m_iStopRarityAbility;
    /// <summary>
    /// A 0 here stands for a copy without the field, not for a class; see FillMissing.
    /// </summary>
    public int m_iStopRarityEnchant;
    public int m_iStopRarityPotential;
    /// <summary>The look that is shown in place of the worn weapon; 0 for none.</summary>
    public int m_iWeaponSkinID;
    public int m_iWingSkinID;
    /// <summary>1: the one-time ad-buff log is still to be sent, 2: sent.</summary>
    public int m_iFirstAdBuffLog;

    /// <summary>
    /// Clear doesn't write the skins, so on a new object they keep the int default 0, which means
    /// no skin.
    /// </summary>
    public G_UserOptionData() => Clear();

    public bool a_bBGMState { get => m_bBGMState; set => m_bBGMState = value; }
    public bool a_bSEState { get => m_bSEState; set => m_bSEState = value; }
    public bool a_bDamageState { get => m_bDamageState; set => m_bDamageState = value; }
    public bool a_bCameraShakeState { get => m_bCameraShakeState; set => m_bCameraShakeState = value; }
    public bool a_bAutoBatterySaveState { get => m_bAutoBatterySaveState; set => m_bAutoBatterySaveState = value; }
    public bool a_bSkillVFXState { get => m_bSkillVFXState; set => m_bSkillVFXState = value; }
    public bool a_bNormalHitVFXState { get => m_bNormalHitVFXState; set => m_bNormalHitVFXState = value; }
    public bool a_bChatSystemMsg { get => m_bChatSystemMsg; set => m_bChatSystemMsg = value; }
    public int a_iDamageType { get => m_iDamageType; set => m_iDamageType = value; }
    public int a_iCamPosition { get => m_iCamPosition; set => m_iCamPosition = value; }
    public bool a_bShowQuestGuide { get => m_bShowQuestGuide; set => m_bShowQuestGuide = value; }
    public bool a_bEnablePopupSpecialPackage { get => m_bEnablePopupSpecialPackage; set => m_bEnablePopupSpecialPackage = value; }
    public int a_iChancePackageOrder { get => m_iChancePackageOrder; set => m_iChancePackageOrder = value; }
    public int a_iChancePackageCount { get => m_iChancePackageCount; set => m_iChancePackageCount = value; }
    /// <summary>
    /// Works on m_vChancePackageEndTime although its name says Change: search for both spellings
    /// before altering either.
    /// </summary>
    public DateTime a_vChangePackageEndTime { get => m_vChancePackageEndTime; set => m_vChancePackageEndTime = value; }
    public DateTime a_vChancePackageDelayOverTime { get => m_vChancePackageDelayOverTime; set => m_vChancePackageDelayOverTime = value; }
    public int a_iStopRarityAbility { get => m_iStopRarityAbility; set => m_iStopRarityAbility = value; }
    public int a_iStopRarityEnchant { get => m_iStopRarityEnchant; set => m_iStopRarityEnchant = value; }
    public int a_iStopRarityPotential { get => m_iStopRarityPotential; set => m_iStopRarityPotential = value; }
    public int a_iWeaponSkinID { get => m_iWeaponSkinID; set => m_iWeaponSkinID = value; }
    public int a_iWingSkinID { get => m_iWingSkinID; set => m_iWingSkinID = value; }
    public int a_iFirstAdBuffLog { get => m_iFirstAdBuffLog; set => m_iFirstAdBuffLog = value; }

    /// <summary>Setting it registers or unregisters the device for push messages.</summary>
    public bool a_bEventPushNotiState
    {
        get => m_bEventPushNotiState;
        set
        {
            // Stored before the call, which takes no argument and so can't be handed the new
            // value. The call is made on every set, also when the value stays the same.
            m_bEventPushNotiState = value;
            UpdatePushNotiState();
        }
    }

    public void UpdatePushNotiState() => Server.PushNotificationInit();

    /// <summary>New-player settings; the two skins stay.</summary>
    public void Clear()
    {
        // Sets the fields and not the properties, so the push setter doesn't run and Clear makes
        // no server call. That matters because the constructor comes through here too.
        m_bBGMState = m_bSEState = m_bDamageState = m_bCameraShakeState = m_bAutoBatterySaveState = m_bEventPushNotiState = true;
        m_bSkillVFXState = m_bNormalHitVFXState = m_bChatSystemMsg = m_bShowQuestGuide = m_bEnablePopupSpecialPackage = true;
        m_iDamageType = 1;
        m_iCamPosition = 0;
        m_iChancePackageOrder = -1;
        m_iChancePackageCount = 0;
        // The earliest possible time, so a test whether the present is later than either passes
        // until a real time is set.
        m_vChancePackageEndTime = m_vChancePackageDelayOverTime = DateTime.MinValue;
        m_iStopRarityAbility = m_iFirstStopAbility;
        m_iStopRarityEnchant = m_iFirstStopEnchant;
        m_iStopRarityPotential = m_iFirstStopPotential;
        // After a Clear the log counts as unsent again, whatever the marker was.
        m_iFirstAdBuffLog = 1;
    }

    /// <summary>Copies from before these fields existed hold 0 there.</summary>
    public void FillMissing()
    {
        // Only 0 is replaced. A stored 2 is the player's own choice and stays 2, while 0 becomes
        // 4.
        if (m_iStopRarityAbility == 0)
            m_iStopRarityAbility = m_iFirstStopAbility;
        if (m_iStopRarityEnchant == 0)
            m_iStopRarityEnchant = m_iFirstStopEnchant;
        if (m_iStopRarityPotential == 0)
            m_iStopRarityPotential = m_iFirstStopPotential;
        // A 2 has to stay, or a log that was already sent would count as unsent.
        if (m_iFirstAdBuffLog == 0)
            m_iFirstAdBuffLog = 1;
    }
}
