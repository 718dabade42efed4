/*
 * Holds one chat message with its sender's details; Clear restores the initial values, so one
 * object can be filled again.
 */
namespace Lanternfall;

public class G_ChatData
{
    public string a_strContent { get; set; } = "";
    public int a_iCostumeID { get; set; }
    public int a_iRank { get; set; }
    public string a_strNickname { get; set; } = "";
    public string a_strInDate { get; set; } = "";

    public void Clear()
    {
        a_strContent = a_strNickname = a_strInDate = "";
        a_iCostumeID = a_iRank = 0;
    }
}
