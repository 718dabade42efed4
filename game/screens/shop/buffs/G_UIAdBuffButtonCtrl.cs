namespace Lanternfall;

/// <summary>The older row: it lends its buff as soon as it is filled.</summary>
public class G_UIAdBuffButtonCtrl : G_Mirt_UIAdBuffItemCtrl
{
    public override void ResetCtrl(bool bAdRemoved, int iBuffID)
    {
        base.ResetCtrl(bAdRemoved, iBuffID);
        if (bAdRemoved)
            BuffOn();
        else
            BuffOff();
        UpdateUserData();
    }
}
