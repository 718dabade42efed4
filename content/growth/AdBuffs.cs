namespace Lanternfall.Content;

/// <summary>A minute of advertising for half an hour of help. One buff a stat: taking one off takes the stat's bonus along.</summary>
static class AdBuffs
{
    public static void Write(Tables tables)
    {
        foreach (var (stat, name) in new[]
        {
            (Stat.Base_Increase_Attack, new Text("힘센 광고", "Strong Advertising", "力強い広告", "強力廣告", "强力广告", "Iklan Kuat")),
            (Stat.Base_Increase_SkillDamage, new Text("영리한 광고", "Clever Advertising", "賢い広告", "聰明廣告", "聪明广告", "Iklan Cerdik")),
            (Stat.Base_CriticalDamage, new Text("날카로운 광고", "Pointed Advertising", "鋭い広告", "犀利廣告", "犀利广告", "Iklan Tajam")),
        })
            tables.Add(new AdBuffRow
            {
                TYPE = stat, NAME_KEY = tables.Texts.Add(TextSheet.Contents, "text_key_name_adbuff_" + stat.ToString().ToLowerInvariant(), name),
                TIME = 1800, VALUE = 0.5, LEVELUP_GROW_VALUE = 0.1, MAX_LEVEL = 30, EXP = 5,
            });
    }
}
