namespace Lanternfall;

public class G_UserMissionData
{
    /// <summary>The guide quest that runs; the reference stays as it is when there is none.</summary>
    public void GetCurrentProcessGuideQuest(ref G_MissionProgressData? vRetData) { }
}

public class G_MissionProgressData
{
    public int a_iID { get; set; }
    public int a_iValue { get; set; }
    public int a_iState { get; set; }
}
