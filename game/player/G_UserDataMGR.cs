namespace Lanternfall;

public partial class G_UserDataMGR : G_SimpleMGR<G_UserDataMGR>
{
    public SystemLanguage m_eSystemLanguage = SystemLanguage.Unknown;

    public SystemLanguage a_eSystemLanguage
    {
        get => m_eSystemLanguage;
        set => m_eSystemLanguage = value;
    }
}
