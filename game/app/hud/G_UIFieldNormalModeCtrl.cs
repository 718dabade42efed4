namespace Lanternfall;

/// <summary>The screen of the normal stages. G_UIFieldNormalModeCtrl.Popups.cs opens every popup of the game.</summary>
public partial class G_UIFieldNormalModeCtrl : G_UIFieldStageCtrl
{
    protected G_UICurrencyGroupCtrl m_vMainUICurrencyGroupCtrl;
    protected G_UIMinutePerInfoCtrl m_vMinutePerCtrl;

    /// <summary>Asks for a review as soon as a normal stage is entered.</summary>
    public bool a_bShowReviewPopup;

    /// <summary>Each time the normal stages are entered.</summary>
    public void InitCtrl()
    {
        m_vMainUICurrencyGroupCtrl.ResetCtrl();
        // Coins of the field fly there.
        Particles.Home = m_vMainUICurrencyGroupCtrl.GetIcon(GT_CurrencyType.Gold);
        m_vMinutePerCtrl.ResetCtrl();
        m_vAutoSummon.ResetCtrl(OnBtnAutoSummonState);
        UpdateContentsLock();
        UpdateMailNotice(true);
        UpdateQuestNotice();
        UpdateSpawnNotice();
        UpdateMenuNotice();
        UpdateAutoSummonState();
        UpdateBossSummonButton(true);
        UpdateCamState();
        UpdatePassNotice();
        UpdateEventNotice();
        OnBtnCloseMenu();
        ReopenSelection();
        UpdateHotTimeState();
        G_Calculator.CheckPurchaseAllExchangeEventProduct();
        CheckChancePackage(false);
        if (!a_bShowReviewPopup)
            return;
        ShowReviewPopup();
        a_bShowReviewPopup = false;
    }

    /// <summary>Who comes back from elsewhere finds the list from which he went there.</summary>
    void ReopenSelection()
    {
        var vGame = G_GameMGR.a_instance;
        switch (vGame.a_ePrevSubType)
        {
            case GT_FieldSubType.Stage_Conquest:
                ShowStagePopup(null, GT_UIShortcutType.None);
                break;
            case GT_FieldSubType.Wing_Trial:
                ShowWingPopup(null, GT_UIShortcutType.None);
                break;
            case >= GT_FieldSubType.Dungeon_KingsArsenal and <= GT_FieldSubType.Dungeon_HallOfTrials:
                ShowDungeonPopup(null, GT_UIShortcutType.None);
                break;
            default:
                return;
        }
        (vGame.a_ePrevGameMode, vGame.a_ePrevSubType) = (GT_FieldType.None, GT_FieldSubType.None);
    }

    public override void ResetCtrl()
    {
        base.ResetCtrl();
        HideResultView();
    }

    /// <summary>Whether the pass is open: it keeps its own dots then.</summary>
    public bool a_bPassPopupShown => IsShown(m_vUIPopupPass);
}
