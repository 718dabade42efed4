namespace Lanternfall;

public class G_UserSkillOwnedData
{
    /// <summary>Leaves the reference as it is when the player has no such skill.</summary>
    public void GetSkillData(int iID, ref G_UserSkillData? vRetData) { }
}

public class G_UserSkillData
{
    public int m_iCount;

    public int GetMaterialCount() => Math.Max(0, m_iCount - 1);
}
