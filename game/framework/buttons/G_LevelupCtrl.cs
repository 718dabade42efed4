namespace Lanternfall;

/// <summary>
/// The step behind every button that levels something or rolls it anew, once a tap and on and on while held: refuse,
/// pay, change, save, show. What the screens do differently they say in <see cref="ILevelup"/>.
/// </summary>
/// <remarks>
/// Price and level are marked together at every step, also during a hold: loot saves the balance at any moment, and a
/// game that is killed must not keep the one without the other. Marking costs next to nothing, the store writes later.
/// </remarks>
public sealed class G_LevelupCtrl(ILevelup vScreen)
{
    const float m_fToastTime = 1.5f;

    /// <summary>A hold sings its little run again and again, not once a step.</summary>
    const double m_dSoundInterval = 0.4;

    readonly G_UploadRequest m_vUpload = new();
    G_UIHoldBtnCtrl? m_vButton;
    DateTime m_vLastToast;
    DateTime m_vLastSound;
    bool m_bSuccess;

    public void Bind(G_UIHoldBtnCtrl? vButton)
    {
        m_vButton = vButton;
        if (vButton != null)
            vButton.ResetBtn(OnStep, OnRelease);
    }

    /// <summary>Another thing is shown: its first upload waits for nothing.</summary>
    public void ResetUploadTime() => m_vUpload.Reset();

    public void RequestUpload() => m_vUpload.Ask();

    public void EndHold()
    {
        if (m_vButton != null)
            m_vButton.OnBtnRelease();
    }

    void OnStep(bool bRepeats)
    {
        if (vScreen.a_bMaxLevel)
            Refuse("text_key_max_level_reached", bRepeats, true);
        else if (vScreen.MayStep(bRepeats))
            Buy(bRepeats);
    }

    /// <summary>One step without further questions, as after the player's yes in a message box.</summary>
    public void Buy(bool bRepeats = false)
    {
        var (eCurrency, iAmount) = vScreen.a_vCost;
        if (G_Calculator.GetShortage(eCurrency, iAmount) is { } strShortage)
        {
            Refuse(strShortage, bRepeats, vScreen.a_bPoorEndsHold);
            return;
        }
        Player.a_vUserCurrencyData.UpdateCurrency(eCurrency, -iAmount, vScreen.a_ePaymentContents, null, true);
        bool bSuccess = vScreen.LevelUp();
        vScreen.SaveLevel();
        m_bSuccess |= bSuccess;
        if (!bRepeats && bSuccess)
            News.BattlePowerChanged();
        vScreen.ShowLevel(bSuccess);
        if (bRepeats)
            PlaySound();
        else
            End(false);
    }

    /// <summary>Taps have the sound of their button.</summary>
    void PlaySound()
    {
        if (m_vButton == null || (Time.UtcNow - m_vLastSound).Duration().TotalSeconds < m_dSoundInterval)
            return;
        m_vLastSound = Time.UtcNow;
        m_vButton.GetComponent<G_SoundPlayer>()?.Play();
    }

    /// <summary>Says why nothing happens: in a hold that goes on without a break, but not with every step.</summary>
    public void Refuse(string strKey, bool bRepeats, bool bEndHold)
    {
        if (!bRepeats || (Time.UtcNow - m_vLastToast).Duration().TotalSeconds >= m_fToastTime)
        {
            m_vLastToast = Time.UtcNow;
            ShowToast(strKey, m_fToastTime);
        }
        if (bEndHold)
            EndHold();
        vScreen.ShowRefusal();
    }

    void OnRelease()
    {
        // Nothing is paid: the currency bars catch up.
        Player.a_vUserCurrencyData.UpdateCurrency(vScreen.a_vCost.Type, 0, vScreen.a_eReleaseContents, null, true);
        News.BattlePowerChanged();
        End(true);
    }

    void End(bool bHeld)
    {
        bool bSuccess = m_bSuccess;
        m_bSuccess = false;
        vScreen.EndSteps(bHeld, bSuccess);
    }
}
