namespace Lanternfall;

/// <summary>A place on the hero. A touch opens what he has there on the screen that lists it, and names it on the others.</summary>
public abstract class G_Mirt_UIEquipSlot : G_UIAddTooltipOption
{
    /// <summary>0 while it is empty.</summary>
    protected int m_iUsedID;

    public void OnTouched()
    {
        if (Object.GetComponentAbove<G_UICollectionPopup>() is not { } vList || !OpenIn(vList))
            KeepTooltip();
    }

    protected virtual bool OpenIn(G_UICollectionPopup vList) => vList.OpenUsed(m_iUsedID);
}
