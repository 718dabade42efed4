namespace Lanternfall;

public partial class G_UserDataMGR : G_SimpleMGR<G_UserDataMGR>
{
    SystemLanguage m_eSystemLanguage = SystemLanguage.Unknown;

    public SystemLanguage a_eSystemLanguage
    {
        get => m_eSystemLanguage;
        set => m_eSystemLanguage = value;
    }

    /// <summary>The region whose tables and servers the account uses; None until it is known.</summary>
    public GT_ServerIndex a_eServerIndex { get; set; } = GT_ServerIndex.None;

    static G_UserOptionData m_vUserOptionData = new();
    static G_UserAccountData m_vUserAccountData = new();
    static G_UserCurrencyData m_vUserCurrencyData = new();
    static G_UserEquipmentData m_vUserEquipmentData = new();
    static G_UserSkillOwnedData m_vUserSkillOwnedData = new();
    static G_UserContentsStageData m_vUserContentsStageData = new();
    static G_UserMissionData m_vUserMissionData = new();

    public G_UserOptionData a_vUserOptionData => m_vUserOptionData;
    public G_UserAccountData a_vUserAccountData => m_vUserAccountData;
    public G_UserCurrencyData a_vUserCurrencyData => m_vUserCurrencyData;
    public G_UserEquipmentData a_vUserEquipmentData => m_vUserEquipmentData;
    public G_UserSkillOwnedData a_vUserSkillOwnedData => m_vUserSkillOwnedData;
    public G_UserContentsStageData a_vUserContentsStageData => m_vUserContentsStageData;
    public G_UserMissionData a_vUserMissionData => m_vUserMissionData;
}
