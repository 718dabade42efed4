namespace Lanternfall;

/// <summary>Settings of the build that start options may change.</summary>
public static class GameSettings
{
    /// <summary>Where the game server answers: the path of a request follows it directly, so it ends without "/".</summary>
    public static string ServerAddress { get; set; } = "";

    /// <summary>Where players find updates and leave their reviews; empty while no store has the game.</summary>
    public static string StorePage { get; set; } = "";

    /// <summary>The terms of service; empty: the game tells them itself.</summary>
    public static string TermsPage { get; set; } = "";

    /// <summary>Where players meet; those of the Korean region have a place of their own. Empty until there is one.</summary>
    public static string CommunityPage { get; set; } = G_Constant.m_strURL_GLOBAL_DISCORD;
    public static string CommunityPageKR { get; set; } = "";

    /// <summary>Key and unit at the service that brings rewarded ads.</summary>
    public static string AdSdkKey { get; set; } = "";
    public static string AdUnit { get; set; } = "";
}
