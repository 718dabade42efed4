namespace Lanternfall;

/// <summary>The hero in a costume, without weapon and wings.</summary>
public class G_Mirt_UICostumePreview : G_UISkeletonViewCtrl
{
    public void ResetCtrl(int iCostumeID)
    {
        if (Row<G_CostumeData>(iCostumeID) is { } vRow)
            SetFigure(m_vSkeletonObj, "Skeleton/Character/MainCharacter/", vRow.a_strAttachmentName, "idle_ui");
    }
}
