namespace Lanternfall;

/// <summary>Every text that players see, by its key.</summary>
public static class G_Text
{
    public static string Get(string? strKey) => G_GlobalDataMGR.a_instance.GetLocalizeText(strKey);

    /// <summary>A name or line of some player among words of ours: what would colour a label is shown as it was typed.</summary>
    public static string Plain(string strForeign) => strForeign.Replace("[", "[[][-]");
}
