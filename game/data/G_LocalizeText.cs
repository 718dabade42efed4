namespace Lanternfall;

/// <summary>One text in all languages.</summary>
public sealed class G_LocalizeText(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public string a_strTextKey { get; } = vRow.Text("TEXT");
    public string a_strKR { get; } = vRow.Text("KR");
    public string a_strEN { get; } = vRow.Text("EN");
    public string a_strJP { get; } = vRow.Text("JP");
    public string a_strTW { get; } = vRow.Text("TW");
    public string a_strCN { get; } = vRow.Text("CN");
    public string a_strID { get; } = vRow.Text("IDN");

    /// <summary>Rows without an id or a key are left out.</summary>
    public override void AddData(G_GlobalDataTable vTable)
    {
        if (a_iID > 0 && a_strTextKey != "")
            vTable.AddTextData(this, a_strTextKey);
    }

    /// <summary>In the language that the player chose, or else in that of the device.</summary>
    public string GetLocalize() =>
        In(Player.a_eSystemLanguage) ?? In(SystemLanguages.OfDevice) ?? a_strEN;

    string? In(SystemLanguage eLanguage) => eLanguage switch
    {
        SystemLanguage.Korean => a_strKR,
        SystemLanguage.English => a_strEN,
        SystemLanguage.Japanese => a_strJP,
        SystemLanguage.Chinese or SystemLanguage.ChineseTraditional => a_strTW,
        SystemLanguage.ChineseSimplified => a_strCN,
        SystemLanguage.Indonesian => a_strID,
        _ => null,
    };
}
