/*
 * Pays out a completed event mission at a touch, flags the server data for saving and redraws the
 * row.
 */
namespace Lanternfall;

/// <summary>A mission of an event.</summary>
public class G_Mirt_UIEventMissionItemCtrl : G_UIMissionRowCtrl
{
    public void TouchedReward()
    {
        if (a_eState != GT_MissionStateType.Complete)
            return;
        ClaimAndShow();
        Server.a_bSaveFlag = true;
        UpdateUserData();
    }
}
