namespace Lanternfall;

/// <summary>
/// What a screen tells <see cref="G_LevelupCtrl"/> about the thing that it levels or rolls anew. Only what differs
/// from the usual way has to be said.
/// </summary>
public interface ILevelup
{
    /// <summary>The price of the next step, as shown.</summary>
    (GT_CurrencyType Type, BigInteger Amount) a_vCost { get; }

    bool a_bMaxLevel => false;

    /// <summary>The screens whose currency bars follow a payment, and those that catch up when a hold ends.</summary>
    GT_UIContentsType a_ePaymentContents => GT_UIContentsType.All;
    GT_UIContentsType a_eReleaseContents { get; }

    /// <summary>Whether a hold ends when the money runs out; otherwise it goes on as soon as there is more.</summary>
    bool a_bPoorEndsHold => true;

    /// <summary>Whatever else may stand in the way, asked before the balance. Who says no tells the player why.</summary>
    bool MayStep(bool bRepeats) => true;

    /// <summary>Changes the record and the stats that hang on it; the price is paid. False when the try has failed.</summary>
    bool LevelUp();

    /// <summary>Marks the changed record for the device and for the next upload; called at every step.</summary>
    void SaveLevel();

    /// <summary>Plays the effect, reports to the missions and shows the new level and price.</summary>
    void ShowLevel(bool bSuccess);

    /// <summary>A step was refused at the highest level or for want of money: the buttons may have to follow.</summary>
    void ShowRefusal() { }

    /// <summary>After each tap, and once after each hold. Successful when one of its steps was.</summary>
    void EndSteps(bool bHeld, bool bSuccess) { }
}
