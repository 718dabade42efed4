namespace Lanternfall;

/// <summary>
/// How a run through a field has ended. Unless the player chooses, it leads on by itself after three seconds, also
/// while another window covers it: nobody stays behind in a field that is over.
/// </summary>
public abstract class G_UIRunResultCtrl : G_UIBase
{
    const float m_fAutoExitTime = 3;

    protected Animator m_vAnimator;
    protected Label m_vLabel_auto_return;

    bool m_bUpdate;
    float m_fExitTimer;

    /// <param name="strAnimation">A clip of the animator.</param>
    protected void Open(bool bClear, string strAnimation)
    {
        EnableObject();
        m_vAnimator.Play(strAnimation);
        G_SoundManager.a_instance.PlayOnGame(bClear ? "stage_success" : "stage_fail", false);
    }

    protected void StartCountdown()
    {
        (m_fExitTimer, m_bUpdate) = (0, true);
        G_GameMGR.a_vGameSceneCtrl?.UpdateAlways(this, nameof(AlwaysUpdate));
    }

    public void AlwaysUpdate()
    {
        if (!m_bUpdate)
            return;
        // It starts anew when the way on is closed.
        if (Due(ref m_fExitTimer, m_fAutoExitTime))
            LeadOn();
        ResetUILabelText(m_vLabel_auto_return, "text_key_move_menu", m_fAutoExitTime - m_fExitTimer);
    }

    /// <summary>What happens without a touch.</summary>
    protected virtual void LeadOn() => OnTouchedExit();

    /// <summary>Back to the normal stage that was played last.</summary>
    public virtual void OnTouchedExit()
    {
        G_UIGameSceneCtrl.StartLastStage();
        HideCtrl();
    }

    public virtual void HideCtrl()
    {
        m_bUpdate = false;
        DisableObject();
    }

    /// <summary>A cell for each thing won.</summary>
    protected static void ShowLoots<T>(Table vTable, IEnumerable<T> vLoots, Action<G_UILootItemCtrl, T> vFill)
    {
        DeleteAllChildInTable(vTable);
        foreach (var vLoot in vLoots)
            if (CreateUI<G_UILootItemCtrl>(G_Constant.m_strMirtLootItemCtrl, vTable.Object) is { } vCell)
                vFill(vCell, vLoot);
    }
}
