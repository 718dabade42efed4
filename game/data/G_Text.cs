namespace Lanternfall;

/// <summary>Every text that players see, by its key.</summary>
public static class G_Text
{
    public static string Get(string? strKey) => G_GlobalDataMGR.a_instance.GetLocalizeText(strKey);
}
