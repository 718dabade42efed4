/*
 * Pairs a server's name with its availability; Clear resets both.
 */
namespace Lanternfall;

public class G_ServerDataClass
{
    public string a_strServerName = "";
    public bool a_bAvailable;

    public void Clear()
    {
        a_strServerName = "";
        a_bAvailable = false;
    }
}
