namespace Lanternfall;

/// <summary>Languages by the numbers under which the device and the game's stored choice keep them.</summary>
public enum SystemLanguage
{
    Chinese = 6,
    English = 10,
    Indonesian = 20,
    Italian = 21,
    Japanese = 22,
    Korean = 23,
    ChineseSimplified = 40,
    ChineseTraditional = 41,

    /// <summary>Nothing chosen yet.</summary>
    Unknown = 43,
}

public static class SystemLanguages
{
    /// <summary>The language that the device speaks; English for those that the game doesn't know.</summary>
    public static SystemLanguage OfDevice => FromCode(Host.Current.Device.Language);

    /// <summary>How readers of a language know the signs of Chinese and Japanese.</summary>
    public static Han HanOf(SystemLanguage eLanguage) => eLanguage switch
    {
        SystemLanguage.Japanese => Han.Japanese,
        SystemLanguage.Chinese or SystemLanguage.ChineseTraditional => Han.Taiwanese,
        _ => Han.Chinese,
    };

    /// <param name="strCode">An ISO code with or without region: "ko-KR", "zh_TW".</param>
    public static SystemLanguage FromCode(string strCode)
    {
        var arrayPart = strCode.Split('-', '_', '.');
        return arrayPart[0].ToLowerInvariant() switch
        {
            "ko" => SystemLanguage.Korean,
            "ja" => SystemLanguage.Japanese,
            "id" => SystemLanguage.Indonesian,
            "it" => SystemLanguage.Italian,
            "zh" => arrayPart.Any(p => p.ToUpperInvariant() is "TW" or "HK" or "MO" or "HANT")
                ? SystemLanguage.ChineseTraditional
                : SystemLanguage.ChineseSimplified,
            _ => SystemLanguage.English,
        };
    }
}
