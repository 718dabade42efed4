namespace Lanternfall;

public abstract partial class G_Object
{
    /// <summary>Two letters for the device's language, as pictures with words in them are named.</summary>
    public static string GetCountryISOCode() => GetISOCode(SystemLanguages.OfDevice);

    /// <summary>Two letters for the language that the player has chosen.</summary>
    public static string GetCurrentISOCode()
    {
        return Player == null ? "KR" : GetISOCode(Player.a_eSystemLanguage);
    }

    static string GetISOCode(SystemLanguage eLanguage) => eLanguage switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional => "CN",
        SystemLanguage.Indonesian => "ID",
        SystemLanguage.Japanese => "JP",
        SystemLanguage.Korean => "KR",
        _ => "EN",
    };

    /// <summary>The player's language as the sign-in page wants it.</summary>
    public static string GetSignInWithAppleLanguageCode()
    {
        return (Player == null ? SystemLanguage.English : Player.a_eSystemLanguage) switch
        {
            SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => "zh_CN",
            SystemLanguage.ChineseTraditional => "zh_TW",
            SystemLanguage.Indonesian => "id_ID",
            SystemLanguage.Japanese => "ja_JP",
            SystemLanguage.Korean => "ko_KR",
            _ => "en_US",
        };
    }
}
