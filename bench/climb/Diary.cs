namespace Lanternfall.Bench;

/// <summary>Writes down how far the player is and what was new.</summary>
sealed class Diary(Journey journey)
{
    static readonly GT_CurrencyType[] coins =
    [
        GT_CurrencyType.Gold, GT_CurrencyType.Ruby, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill, GT_CurrencyType.Circuit_SupportUnit,
        GT_CurrencyType.Circuit_OverLevel, GT_CurrencyType.Circuit_Ability, GT_CurrencyType.Circuit_Enchant, GT_CurrencyType.Feather, GT_CurrencyType.Kit_Extra, GT_CurrencyType.Kit_Potential,
        GT_CurrencyType.Talent, GT_CurrencyType.ArtifactPiece, GT_CurrencyType.EventShopTicket1,
    ];

    readonly HashSet<GT_UIContentsType> opened = [.. Enum.GetValues<GT_UIContentsType>().Where(Book.IsOpen)];
    readonly List<string> news = [];
    int lastNews, lastGain, lastKills, lastLine;
    BigInteger lastGold;

    /// <summary>Seconds until the first boss had fallen; 0 before.</summary>
    public int FirstBoss { get; private set; }

    /// <summary>The longest times in seconds without anything gained, in the first ten minutes, and without anything new, in the first hour.</summary>
    public int LongestPause { get; private set; }
    public int LongestRoutine { get; private set; }

    public static int Stage => Book.User.a_vUserContentsStageData.m_iNormalStageID;

    /// <summary>Stages behind the player, through all worlds.</summary>
    public static int Stages => Rows<G_StageData>(GT_DataTable.Stage).Count(row => row.a_eSubType == GT_FieldSubType.Stage_Normal && row.a_iID < Stage);

    /// <summary>Counted by the pass that asks for most.</summary>
    public static int Kills => Book.User.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(Counter)?.m_iValue ?? 0;

    static int Counter => Rows<G_MissionData>(GT_DataTable.Mission)
        .Where(row => row is { a_eCategory: GT_MissionCategory.PassMission, a_eType: GT_MissionType.Kill_Monster }).MaxBy(row => row.a_iTargetValue)!.a_iID;

    public void Gain()
    {
        if (journey.Seconds <= 600)
            LongestPause = Math.Max(LongestPause, journey.Seconds - lastGain);
        lastGain = journey.Seconds;
    }

    public void Look()
    {
        if (FirstBoss == 0 && Stages > 0)
            FirstBoss = journey.Seconds;
        foreach (var contents in Enum.GetValues<GT_UIContentsType>())
            if (!opened.Contains(contents) && Book.IsOpen(contents))
            {
                opened.Add(contents);
                news.Add(contents.ToString());
                if (journey.Seconds <= 3600)
                    LongestRoutine = Math.Max(LongestRoutine, journey.Seconds - lastNews);
                lastNews = journey.Seconds;
            }
    }

    public static string Head => $"{"time",7}{"stage",8}{"account",9}{"power",10}{"kills/min",11}{"gold/min",11}  new";

    /// <summary>A line of the curve, with the rates since the last one.</summary>
    public string Line(string time)
    {
        Book.Status.UpdateBattlePower();
        int kills = Kills;
        var gold = Book.Earned(GT_CurrencyType.Gold);
        double minutes = Math.Max(journey.Seconds - lastLine, 1) / 60.0;
        string line = $"{time,7}{Stage / 100 % 100,5}-{Stage % 100,-2}{Book.User.a_vUserAccountData.a_iLevel,9}{G_Calculator.GetLargeValue(Book.Status.a_iBattlePower),10}"
            + $"{(kills - lastKills) / minutes,11:0}{G_Calculator.GetLargeValue(new BigInteger((double)(gold - lastGold) / minutes)),11}  {string.Join(", ", news)}";
        (lastKills, lastGold, lastLine) = (kills, gold, journey.Seconds);
        news.Clear();
        return line;
    }

    public static IEnumerable<string> Purse()
    {
        yield return $"{"",-22}{"came in",12}{"left",12}";
        foreach (var coin in coins)
            if (Book.Earned(coin) is var earned && earned > 0)
                yield return $"{coin,-22}{G_Calculator.GetLargeValue(earned),12}{G_Calculator.GetLargeValue(Book.Balance(coin)),12}{(double)Book.Balance(coin) / (double)earned,8:0%}";
    }
}
