namespace Lanternfall;

/// <summary>The buffs of skills that run on the hero, and for how long.</summary>
public class G_Mirt_UIMainBuffCtrl : G_UIBase
{
    // One for each GT_BuffType from 1 on; null where the screen has none.
    protected G_UIToggleButtonCtrl?[] m_arrayBuffItems = [];
    protected Label?[] m_arrayBuffTimeLabel = [];

    readonly int[] m_arrayShownTime = new int[(int)GT_BuffType.Aggressive + 1];

    /// <summary>Monsters don't hurt the hero on the global server: its defence is of no interest.</summary>
    static bool Hidden(int iType) => iType == (int)GT_BuffType.Increase_Defense && Player.a_eServerIndex == GT_ServerIndex.Global;

    public static bool IsSeen(G_BuffCtrl vBuff) => vBuff.m_fTime > 0 && !Hidden(vBuff.m_iType);

    public void ResetCtrl()
    {
        for (int i = 0; i < m_arrayBuffItems.Length; i++)
            if (m_arrayBuffItems[i] is { Alive: true } vItem)
            {
                vItem.UpdateState(false);
                if (Hidden(i + 1))
                    vItem.DisableObject();
            }
    }

    public void ResetCtrl(List<G_BuffCtrl> vBuffList)
    {
        ResetCtrl();
        foreach (var vBuff in vBuffList)
            if (IsSeen(vBuff) && At(m_arrayBuffItems, vBuff.m_iType) is { Alive: true } vItem)
                vItem.UpdateState(true);
    }

    public void UpdateRemainTime(List<G_BuffCtrl> vBuffList)
    {
        foreach (var vBuff in vBuffList)
        {
            int iTime = vBuff.m_fTime >= 0 ? (int)vBuff.m_fTime : -1;
            if (Hidden(vBuff.m_iType) || m_arrayShownTime[vBuff.m_iType] == iTime || At(m_arrayBuffTimeLabel, vBuff.m_iType) is not { Alive: true } vLabel)
                continue;
            m_arrayShownTime[vBuff.m_iType] = iTime;
            vLabel.Text = iTime >= 0 ? $"{iTime}" : "...";
        }
    }

    static T? At<T>(T?[] arrayItems, int iType) where T : class => (uint)(iType - 1) < (uint)arrayItems.Length ? arrayItems[iType - 1] : null;
}
