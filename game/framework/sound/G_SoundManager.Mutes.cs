namespace Lanternfall;

public partial class G_SoundManager
{
    // Null until the player's options have been read.
    bool? _muteBGM;
    bool? _muteSFX;

    /// <summary>
    /// Reads true when music is off. Written with the player's switch: <c>muteBGM = true</c> means that the
    /// option is on, so that music is heard.
    /// </summary>
    public static bool muteBGM
    {
        get => a_instance._muteBGM ??= IsOff(static vOption => vOption.m_bBGMState);
        set => a_instance._muteBGM = !value;
    }

    /// <summary>The same for effects.</summary>
    public static bool muteSFX
    {
        get => a_instance._muteSFX ??= IsOff(static vOption => vOption.m_bSEState);
        set => a_instance._muteSFX = !value;
    }

    static bool IsOff(Func<G_UserOptionData, bool> vSwitch) =>
        Player.a_vUserOptionData is { } vOption && !vSwitch(vOption);
}
