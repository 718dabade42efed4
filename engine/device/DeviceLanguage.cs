using System.Globalization;

namespace Lanternfall.Engine;

/// <summary>The language of the player's system as an ISO code with region.</summary>
public static class DeviceLanguage
{
    public static string Current =>
        Of(Environment.GetEnvironmentVariable("LC_ALL"), Environment.GetEnvironmentVariable("LANG")) ?? CultureInfo.CurrentUICulture.Name;

    /// <summary>"ko_KR.UTF-8" is "ko-KR". Null when nothing is set; a system without a language of its own speaks English.</summary>
    internal static string? Of(string? all, string? language)
    {
        string locale = (string.IsNullOrEmpty(all) ? language ?? "" : all).Split('.', '@')[0];
        return locale is "" ? null : locale is "C" or "POSIX" ? "en-US" : locale.Replace('_', '-');
    }
}
