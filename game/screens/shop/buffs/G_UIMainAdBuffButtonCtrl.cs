/*
 * Shows one ad buff as a small button and, unlike a mere display, puts its stats on the hero or
 * takes them off. ResetCtrl binds the buff and sets the starting state; UpdateBuffTime then
 * follows the remaining time in the user's record. Both go through UpdateState, which keeps
 * m_bActive, the look and the stats together.
 */
namespace Lanternfall;

/// <summary>One of the buffs that ads lend: how long it still runs. What it shows as running works on the hero.</summary>
public class G_UIMainAdBuffButtonCtrl : G_UIBase
{
    G_AdBuffData? m_vBaseData;
    bool m_bActive;

    protected Sprite m_vSprite_icon;
    protected SceneObject? m_vObject_inactive;
    protected Label m_vLabel_remain_time;
    protected Label? m_vLabel_level;
    protected SceneObject? m_vEffect_active_frame;
    protected SceneObject? m_vEffect_active_obj;
    protected SceneObject? m_vObject_notice;

    /// <summary>0 while it belongs to none.</summary>
    public int GetBuffID() => m_vBaseData?.a_iID ?? 0;

    G_AdBuffDetailData Progress
    {
        get
        {
            Player.a_vUserADData.GetAdBuffData(GetBuffID(), out var vProgress);
            return vProgress;
        }
    }

    public void ResetCtrl(int iBuffID)
    {
        m_vBaseData = Row<G_AdBuffData>(iBuffID);
        if (m_vBaseData is null)
        {
            EditorLog($"G_UIMainAdBuffButtonCtrl :: ResetCtrl :: Not found AdBuff base data ... id : {iBuffID}");
            return;
        }
        if (G_Calculator.FindStatRow(m_vBaseData.a_eType) is not { } vStat)
        {
            EditorLog($"G_UIMainAdBuffButtonCtrl :: ResetCtrl :: Not found status base data ... id : {iBuffID}");
            return;
        }
        m_vSprite_icon.Picture = vStat.a_strSpriteKey;
        // Without ads the buff runs from here on. Otherwise it starts as off, even with time left,
        // and the next UpdateBuffTime switches it on.
        if (G_Calculator.GetIsADRemoved())
            UpdateAdRemoved();
        else
            UpdateState(false);
        UpdateBuffLevel();
        UpdateLevelupState();
    }

    public void UpdateState(bool bActive)
    {
        m_bActive = bActive;
        Show(m_vObject_inactive, !bActive);
        Show(m_vEffect_active_frame, bActive);
        Show(m_vEffect_active_obj, bActive);
        if (!bActive)
            m_vLabel_remain_time.Text = "OFF";
        // The look is already set by now, so without a buff or a hero just the stats are left
        // alone.
        if (m_vBaseData is null || G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        if (bActive)
            vStatus.m_vAdBuffStatus.AddBuffStatus(m_vBaseData);
        else
            vStatus.m_vAdBuffStatus.SubBuffStatus(m_vBaseData);
    }

    /// <summary>For ever.</summary>
    public void UpdateAdRemoved()
    {
        UpdateState(true);
        m_vLabel_remain_time.Text = "∞";
    }

    public void UpdateBuffLevel()
    {
        if (m_vLabel_level != null && m_vBaseData is not null)
            m_vLabel_level.Text = $"Lv. {Progress.a_iLevel}";
    }

    public void UpdateLevelupState()
    {
        // The notice needs a full bar, which is GetUpdateState being false, and a level still to
        // gain.
        if (m_vBaseData is not null)
            Show(m_vObject_notice, !Progress.GetUpdateState() && !Progress.GetIsMaxLevel());
    }

    public void UpdateBuffTime()
    {
        if (m_vBaseData is null)
            return;
        float fTime = Progress.a_fRemainTime;
        // Reads as (fTime > 0) != m_bActive. UpdateState runs on a change alone, so the stats are
        // not added again each time.
        if (fTime > 0 != m_bActive)
            UpdateState(fTime > 0);
        // At 0 the "OFF" from UpdateState stays. The cast comes before the division: 90.7 shows
        // 01:30.
        if (fTime > 0)
            m_vLabel_remain_time.Text = $"{(int)fTime / 60:00}:{(int)fTime % 60:00}";
    }
}
