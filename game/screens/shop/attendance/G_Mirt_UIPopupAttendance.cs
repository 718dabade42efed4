namespace Lanternfall;

/// <summary>The attendance calendars: one that repeats, and a better one for the first week.</summary>
public class G_Mirt_UIPopupAttendance : G_UIAttendanceBook
{
    protected override string a_strCellTemplate => G_Constant.m_strMirtUIAttendanceItemCtrl;

    public override void OnBtnClose()
    {
        base.OnBtnClose();
        Hud?.UpdateMenuNotice();
    }
}
