namespace Lanternfall;

/// <summary>A notice that the server tells in the game.</summary>
public class G_IngameNoticeClass
{
    public string a_strTitle { get; set; } = "";
    public string a_strContent { get; set; } = "";
    public DateTime a_vPublishedTime { get; set; } = DateTime.MinValue;

    /// <summary>The server's id, under which the list keeps the notice.</summary>
    public string a_strInDate { get; set; } = "";
    public bool a_bIsNew { get; set; } = true;

    public void Clear()
    {
        a_strTitle = a_strContent = a_strInDate = "";
        a_vPublishedTime = DateTime.MinValue;
        a_bIsNew = true;
    }
}
