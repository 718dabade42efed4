namespace Lanternfall;

/// <summary>The rival of a duel.</summary>
public class G_ArenaPlayerData
{
    /// <summary>Id of his stored data on the game server.</summary>
    public string a_strOwnerInDate { get; set; } = "";
    public string a_strNickname { get; set; } = "";
    public int a_iRank { get; set; }
    public int a_iScore { get; set; }

    public void Clear() => (a_strOwnerInDate, a_strNickname, a_iRank, a_iScore) = ("", "", 0, 0);
}
