namespace Lanternfall;

public class G_UserContentsStageData
{
    public int a_iNormalStageID { get; set; }
}
