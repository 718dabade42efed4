/*
 * Opens, keeps and closes the popups above the field screen, and passes currency changes on to
 * them. The Show methods give Open a template, a reset and a closing action; Open makes the popup
 * at the first request and later wakes the one kept in its field. The closing action, usually
 * built by Hide or HideAndShowField, runs when the popup calls it. Open also files each new popup
 * under its content or in m_vOtherPopups, which decides how UpdateCurrency and UpdateCurrencys
 * find it. GotoShortCut turns a shortcut value into one of these calls.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lanternfall;

// The way to every popup of the game.
public partial class G_UIFieldNormalModeCtrl
{
    /// <summary>Popups that follow the currencies of a content, by that content.</summary>
    readonly Dictionary<GT_UIContentsType, G_PopupBase> m_dicMainMenuPopups = [];

    /// <summary>The others. What they offer may become affordable while they are open.</summary>
    readonly List<G_PopupBase> m_vOtherPopups = [];

    /// <summary>False, with the field as it was, when the template gives no such popup.</summary>
    public static bool ShowPopup<T>(string strTemplate, SceneObject? vParent, ref T? vPopup) where T : G_PopupBase
    {
        var vObject = CreateUI(strTemplate, vParent);
        if (vObject == null)
            return false;
        var vFound = vObject.GetComponent<T>();
        if (vFound == null)
        {
            // Or it would stand there without a way to close it.
            EditorLog($"G_UIFieldNormalModeCtrl :: ShowPopup :: no {typeof(T).Name} in {strTemplate}", 2);
            vObject.Remove();
            return false;
        }
        // The field is written only here, after both checks, so a failed attempt leaves nothing
        // half made for Open to reuse.
        vPopup = vFound;
        return true;
    }

    /// <param name="vReset">Fills the popup, at its first opening and at each further one.</param>
    /// <param name="eCurrencies">The content whose currencies the popup follows, if it has one.</param>
    /// <param name="bInitialize">Whether a new popup is brought to its first looks.</param>
    void Open<T>(ref T? vPopup, string strTemplate, Action<T> vReset, GT_UIContentsType eCurrencies = GT_UIContentsType.None, bool bInitialize = false) where T : G_PopupBase
    {
        // Its lists would lie on the popup.
        if (G_GameMGR.a_vGameSceneCtrl is { m_vSideMenuSystemUI: { Alive: true } vSideMenu })
            vSideMenu.CloseMenu();
        // A kept popup is only woken and filled again. It is already filed for currency updates
        // and has had its Initialize, so neither is repeated, and strTemplate plays no part on
        // this path.
        if (vPopup != null)
        {
            vPopup.EnableObject();
            vReset(vPopup);
            return;
        }
        if (!ShowPopup(strTemplate, Object, ref vPopup))
            return;
        // Initialize has to come before the reset, which fills the popup with the data of this
        // opening.
        if (bInitialize)
            vPopup!.Initialize();
        vReset(vPopup!);
        if (eCurrencies != GT_UIContentsType.None)
        {
            // Assigning by key replaces the entry of an earlier popup of the same content, such as
            // one that ForgetHiddenPopups destroyed. Two popups must not share a content, or the
            // later one would push the earlier out of the currency updates.
            m_dicMainMenuPopups[eCurrencies] = vPopup!;
            return;
        }
        // Popups are added here only when they exist, so what this sweep drops are destroyed ones,
        // which compare equal to null. Without it the list would gain a dead entry each time a
        // popup is made again.
        m_vOtherPopups.RemoveAll(v => v == null);
        m_vOtherPopups.Add(vPopup!);
    }

    /// <summary>After a change of language: what is kept holds texts that were written when it was made.</summary>
    public void ForgetHiddenPopups()
    {
        // Popups that are open stay, as do children that are no popups. The fields are not
        // cleared: Open finds a destroyed popup equal to null and makes a new one from the
        // template.
        foreach (var vObject in Object.Children)
            if (!vObject.ActiveSelf && vObject.GetComponent<G_PopupBase>() is not null)
                vObject.Destroy();
    }

    /// <summary>
    /// The null test has to come first, because m_vOtherPopups may still hold destroyed popups
    /// between two sweeps in Open.
    /// </summary>
    static bool IsShown([NotNullWhen(true)] G_PopupBase? vPopup) => vPopup != null && vPopup.Object.ActiveSelf;

    /// <summary>
    /// Only builds the action; nothing is hidden until the popup calls it. The popup is hidden and
    /// the data saved before vAfter runs, so vAfter may open another popup or read what was saved.
    /// A bare null fits both overloads, which is why callers write (Action?)null.
    /// </summary>
    static Action Hide(G_PopupBase vPopup, Action? vAfter) => () =>
    {
        HideAndSave(vPopup);
        vAfter?.Invoke();
    };

    /// <param name="vAfter">Hears how the player has answered.</param>
    static Action<string> Hide(G_PopupBase vPopup, Action<string>? vAfter) => strResult =>
    {
        HideAndSave(vPopup);
        vAfter?.Invoke(strResult);
    };

    /// <summary>For popups that cover the field: they have switched its camera off, and what they took was told to their own bar.</summary>
    Action HideAndShowField(G_PopupBase vPopup, Action? vAfter) => () =>
    {
        // The camera comes back before the popup goes, so the field is there to be seen once
        // nothing covers it. The main bar is refreshed before vAfter, which then finds it up to
        // date.
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(true);
        HideAndSave(vPopup);
        UpdateMainUICurrencyGroup();
        vAfter?.Invoke();
    };

    /// <summary>
    /// Saving belongs to closing: what a popup changed in the local data is written here once,
    /// whichever popup it was. Closings that call DisableObject directly do not save.
    /// </summary>
    static void HideAndSave(G_PopupBase vPopup)
    {
        vPopup.DisableObject();
        Player.SaveUserLocalData();
    }

    // Growth and collections

    public void ShowGrowthPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupGrowth, G_Constant.m_strMirtGrowthPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Growth_Status);

    /// <summary>
    /// With bInitialize set, Initialize runs once for each popup object made; further openings go
    /// straight to ResetPopup.
    /// </summary>
    public void ShowEquipmentPopup(Action? vAfter) =>
        Open(ref m_vMirtPopupEquipment, G_Constant.m_strMirtEquipmentPopup, v => v.ResetPopup(HideAndShowField(v, vAfter)), GT_UIContentsType.Equipment, true);

    /// <param name="eShortcut">The popup has only one part to begin with.</param>
    public void ShowSkillPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupSkill, G_Constant.m_strMirtSkillPopup, v => v.ResetPopup(HideAndShowField(v, vAfter)), GT_UIContentsType.Skill);

    public void ShowSupportUnitPopup(Action? vAfter) =>
        Open(ref m_vMirtPopupPet, G_Constant.m_strMirtPetPopup, v => v.ResetPopup(HideAndShowField(v, vAfter)), GT_UIContentsType.SupportUnit, true);

    public void ShowWingPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupWing, G_Constant.m_strMirtWingPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Wing, true);

    public void ShowArtifactPopup() => ShowArtifactPopup(null, GT_UIShortcutType.None);

    public void ShowArtifactPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupArtifact, G_Constant.m_strMirtArtifactPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Artifact);

    /// <summary>
    /// The popup answers with a string, so the overload of Hide for Action&lt;string&gt; is chosen
    /// and vAfter receives that answer unchanged.
    /// </summary>
    public void ShowSkillDetailPopup(int iSkillID, Action<string>? vAfter) =>
        Open(ref m_vUIPopupSkillDetail, G_Constant.m_strUISkillDetailPopup, v => v.ResetPopup(iSkillID, Hide(v, vAfter)));

    public void ShowSkillSettingPopup(int iSkillID, Action<string>? vAfter) =>
        Open(ref m_vMirtPopupSkillSetting, G_Constant.m_strMirtSkillSettingPopup, v => v.ResetPopup(iSkillID, Hide(v, vAfter)));

    public void ShowSupportUnitSettingPopup(int iPetID, Action? vAfter) =>
        Open(ref m_vMirtPopupPetSetting, G_Constant.m_strMirtPetSettingPopup, v => v.ResetPopup(iPetID, Hide(v, vAfter)), bInitialize: true);

    /// <summary>
    /// This popup reports a string that the caller has no use for. The typed lambda parameter picks
    /// the Action&lt;string&gt; overload of Hide and drops the value.
    /// </summary>
    public void ShowSettingEnchantPopup(GT_EquipmentType eType, int iID, Action? vAfter) =>
        Open(ref m_vUIPopupSettingEnchant, G_Constant.m_strMirtSettingEnchantPopup, v => v.ResetPopup(eType, iID, Hide(v, (string _) => vAfter?.Invoke())));

    public void ShowSettingPotenitalPopup(GT_EquipmentType eType, int iID, Action? vAfter) =>
        Open(ref m_vUIPopupSettingPotential, G_Constant.m_strMirtSettingPotentialPopup, v => v.ResetPopup(eType, iID, Hide(v, vAfter)));

    public void ShowWingWakeupPopup(int iWingID, Action<string>? vAfter) =>
        Open(ref m_vMirtPopupWingWakeup, G_Constant.m_strMirtWingWakeupPopup, v => v.ResetPopup(iWingID, Hide(v, vAfter)));

    public void ShowDecompositionPopup(GT_UIType eCaller, int iTargetID, Action<string>? vAfter) =>
        Open(ref m_vUIPopupDecomposition, G_Constant.m_strUIDecomposePopup, v => v.ResetPopup(eCaller, iTargetID, Hide(v, vAfter)));

    // Summons and shops

    /// <summary>It is made anew each time: it holds too many cards to stay.</summary>
    public void ShowSummonPopup(GT_UIShortcutType eShortcut)
    {
        Open(ref m_vMirtPopupSummon, G_Constant.m_strMirtSummonPopup, v => v.ResetPopup(eShortcut, CloseSummon), GT_UIContentsType.Summons);
        G_ServerLogger.InsertEnterSummon();
    }

    /// <summary>
    /// Handed to the popup as its closing action. The popup leaves the dictionary before it is
    /// destroyed, so no currency update reaches it afterwards, and the cleared field makes the next
    /// ShowSummonPopup build a new one. The dot is asked anew last, as a free summoning may have
    /// been used up inside.
    /// </summary>
    void CloseSummon()
    {
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(true);
        if (m_vMirtPopupSummon != null)
        {
            HideAndSave(m_vMirtPopupSummon);
            m_dicMainMenuPopups.Remove(GT_UIContentsType.Summons);
            m_vMirtPopupSummon.Object.Destroy();
            m_vMirtPopupSummon = null;
        }
        UpdateSpawnNotice();
        G_ServerLogger.InsertExitSummon();
    }

    /// <summary>
    /// The whole shop is filed under Shop_Currency_Ruby. FindFollowers compares keys exactly, so an
    /// update must name that content, or All, to reach it.
    /// </summary>
    public void ShowShopPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupShop, G_Constant.m_strMirtShopPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Shop_Currency_Ruby);

    /// <summary>
    /// No content is given, so this popup lands in m_vOtherPopups and hears of currencies only
    /// through All. It closes with the plain Hide, which leaves the field camera alone.
    /// </summary>
    public void ShowPackageShopPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vMirtPopupPackageShop, G_Constant.m_strMirtPackageShopPopup, v => v.ResetPopup(Hide(v, vAfter), eShortcut));

    /// <summary>
    /// The popup reports a string while HideAndShowField builds an action without one. So it is
    /// built at closing time, with strResult captured, and called at once by the trailing
    /// parentheses. The three dots are asked anew after the hiding and before vAfter.
    /// </summary>
    public void ShowPassPopup(Action<string>? vAfter) =>
        Open(ref m_vUIPopupPass, G_Constant.m_strMirtPassPopup, v => v.ResetPopup(strResult => HideAndShowField(v, () =>
        {
            UpdatePassNotice();
            UpdateEventNotice();
            UpdateMenuNotice();
            vAfter?.Invoke(strResult);
        })()), GT_UIContentsType.Pass);

    /// <param name="vOnBuy">Gets how many are to be bought.</param>
    public void ShowProductDetailPopup(int iProductID, Action<int>? vOnBuy)
    {
        // An unknown product opens nothing.
        if (Row<G_ProductData>(iProductID) is not { } vProduct)
            return;
        string strPrice = G_PluginMGR.a_instance.GetLocalizePrice(vProduct.a_strPurchaseID);
        // An empty text means that there is no localized store price; the cost from the product's
        // own row is shown instead.
        if (strPrice.Length == 0)
            strPrice = G_Calculator.GetCommaNumberText(vProduct.a_iCostAmount);
        Open(ref m_vMirtPopupProductDetail, G_Constant.m_strMirtProductDetailPopup, v =>
        {
            // Unlike bInitialize, which acts only when the popup is made, this runs at every
            // opening, so nothing of the product shown before remains.
            v.Initialize();
            v.ResetPopup(Hide(v, (Action?)null), vProduct, strPrice, vOnBuy);
        });
    }

    public void ShowChancePackagePopup(G_ProductData? vProduct)
    {
        // A repeated request while the offer is on screen is ignored and does not reset it. A null
        // product opens nothing.
        if (vProduct is not { } vOffer || IsShown(m_vMirtPopupChancePackage))
            return;
        // The closing action is the popup's own DisableObject, so closing it saves nothing and
        // calls nobody.
        Open(ref m_vMirtPopupChancePackage, G_Constant.m_strMirtChancePackagePopup, v => v.ResetPopup(v.DisableObject, vOffer));
    }

    public void ShowEventExchangePopup(int iBannerID)
    {
        if (FindRunningEvent(iBannerID) is { } vEvent)
            Open(ref m_vMirtPopupEventExchange, G_Constant.m_strMirtEventExchangePopup,
                v => v.ResetPopup(G_Text.Get(vEvent.a_strNameKey), G_Text.Get(vEvent.a_strDescKey), Hide(v, (Action?)null)));
    }

    public void ShowEventStageClear(int iBannerID)
    {
        // The event dot depends partly on the stage-clear state, so it is asked anew once this
        // popup closes.
        if (FindRunningEvent(iBannerID) is { } vEvent)
            Open(ref m_vMirtPopupEventStageClear, G_Constant.m_strMirtEventStageClearPopup,
                v => v.ResetPopup(G_Text.Get(vEvent.a_strNameKey), G_Text.Get(vEvent.a_strDescKey), Hide(v, UpdateEventNotice)));
    }

    /// <summary>Null, said to the player, when it is over or still to come.</summary>
    static G_BannerData? FindRunningEvent(int iBannerID)
    {
        var vBanner = Row<G_BannerData>(iBannerID);
        // An id without a row also returns null here, but without a toast. The toast is only for a
        // banner that exists and is outside its time.
        if (vBanner is null || G_Calculator.IsRunning(vBanner.a_vStartTime, vBanner.a_vEndTime))
            return vBanner;
        ShowToast("text_key_expired_event");
        return null;
    }

    // Places to go

    public void ShowMainmenuStagePopup() => ShowStagePopup(null, GT_UIShortcutType.None);

    public void ShowStagePopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vUIPopupStageMove, G_Constant.m_strMirtStageSelectPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Stage, true);

    public void ShowDungeonPopup(Action? vAfter, GT_UIShortcutType eShortcut) =>
        Open(ref m_vUIPopupDungeonMove, G_Constant.m_strMirtDungeonSelectPopup, v => v.ResetPopup(HideAndShowField(v, vAfter), eShortcut), GT_UIContentsType.Dungeon, true);

    public void ShowChallengeSelectPopup() =>
        Open(ref m_vUIPopupChallengeMenu, G_Constant.m_strUIChallengeMenuPopup, v => v.ResetPopup((GT_UIType eType) =>
        {
            // The menu goes first, so that it does not stay open together with the popup it leads
            // to.
            v.DisableObject();
            ShowRedirectPopup(eType);
        }), bInitialize: true);

    public void ShowRedirectPopup(GT_UIType eType)
    {
        // Only Dungeon and Stage lead anywhere. For any other type the challenge menu has closed
        // and nothing follows.
        if (eType == GT_UIType.Dungeon)
            ShowDungeonPopup(null, GT_UIShortcutType.None);
        else if (eType == GT_UIType.Stage)
            ShowStagePopup(null, GT_UIShortcutType.None);
    }

    /// <summary>
    /// Confirming and closing are separate actions: vOnConfirm goes to the popup as it is, while
    /// Hide only covers the closing. The amount is a BigInteger, so it is not bound to the range of
    /// long.
    /// </summary>
    public void ShowSettingCount(GT_CountPopupType eType, Action<BigInteger>? vOnConfirm) =>
        Open(ref m_vMirtPopupSettingCount, G_Constant.m_strMirtSettingCountPopup, v => v.ResetPopup(eType, vOnConfirm, Hide(v, (Action?)null)));

    // News, settings and the rest

    public void ShowRankingPopup() => ShowRankingPopup(null);

    /// <summary>
    /// Closes like a popup that covers the field, with camera and main bar, yet has no content of
    /// its own and is therefore kept in m_vOtherPopups.
    /// </summary>
    public void ShowRankingPopup(Action? vAfter) =>
        Open(ref m_vMirtPopupRanking, G_Constant.m_strMirtRankingPopup, v => v.ResetPopup(HideAndShowField(v, vAfter)));

    public void ShowNoticePopup() => ShowNoticePopup(null);

    public void ShowNoticePopup(Action? vAfter) =>
        Open(ref m_vMirtPopupNotice, G_Constant.m_strMirtNoticePopup, v => v.ResetPopup(Hide(v, vAfter)));

    public void ShowHelpPopup(string strText) =>
        Open(ref m_vMirtPopupHelp, G_Constant.m_strMirtHelpPopup, v => v.ResetPopup(Hide(v, (Action?)null), strText));

    public void ShowOptionPopup() =>
        Open(ref m_vMirtPopupOption, G_Constant.m_strMirtOptionPopup, v => v.ResetPopup(Hide(v, (Action?)null)));

    public void ShowSelectLanguagePopup() =>
        Open(ref m_vMirtPopupSelectLanguage, G_Constant.m_strMirtSelectLanguage, v => v.ResetPopup(Hide(v, (Action?)null)));

    public void ShowHottimeInfoPopup()
    {
        // The server index picks the template only when the popup is made; a kept popup is reused
        // whatever the index says by then.
        Open(ref m_vMirtPopupHottimeInfo, Player.a_eServerIndex == GT_ServerIndex.Global ? G_Constant.m_strMirtHottimeInfoPopup_GB : G_Constant.m_strMirtHottimeInfoPopup,
            v => v.ResetPopup(Hide(v, (Action?)null)));
        // Fills in the remaining time at once instead of leaving it to the next tick. It has to
        // follow Open, because UpdateHotTimeRemain reaches the popup only while it is shown.
        if (a_vMode is { a_bHotTimeState: true })
            UpdateHotTimeRemain();
    }

    public void ShowReviewPopup() =>
        Open(ref m_vMirtPopupReview, G_Constant.m_strMirtReviewPopup, v => v.ResetPopup(Hide(v, (Action?)null)));

    public void ShowCurrencyInfoPopup()
    {
        // This popup is destroyed on closing instead of hidden, so a field that is not null means
        // it is open and a second request does nothing. Its entry in m_vOtherPopups stays until
        // the next sweep; IsShown skips it until then.
        if (m_vMirtPopupCurrencyInfo != null)
            return;
        Open(ref m_vMirtPopupCurrencyInfo, G_Constant.m_strMirtCurrencyInfoPopup, v => v.ResetPopup(() =>
        {
            v.Object.Destroy();
            m_vMirtPopupCurrencyInfo = null;
        }));
    }

    /// <summary>
    /// Quests, mail and events live in the side menu of the game scene, so these calls bypass Open
    /// and do nothing while there is no scene controller.
    /// </summary>
    public void ShowQuestMenu() => G_GameMGR.a_vGameSceneCtrl?.ShowSideMenu(GT_UIType.Quest);
    public void ShowMailMenu() => G_GameMGR.a_vGameSceneCtrl?.ShowSideMenu(GT_UIType.Mailbox);
    public void ShowEventMenu() => G_GameMGR.a_vGameSceneCtrl?.ShowSideMenu(GT_UIType.Event_Exchange);

    /// <summary>Opens the screen that a quest, a banner or a shop link names.</summary>
    /// <param name="iValue">The banner of an event.</param>
    public void GotoShortCut(GT_UIShortcutType eType, int iValue)
    {
        // Types without a case do nothing. The two range cases rely on the order of the enum: a
        // member placed between Growth_Status and Growth_Costume would open the growth popup, and
        // one between Package_Shop_Limit and Package_Shop_Stepup the package shop.
        switch (eType)
        {
            case >= GT_UIShortcutType.Growth_Status and <= GT_UIShortcutType.Growth_Costume:
                ShowGrowthPopup(null, eType);
                break;
            case GT_UIShortcutType.Equipment:
                ShowEquipmentPopup(null);
                break;
            case GT_UIShortcutType.Skill:
                ShowSkillPopup(null, eType);
                break;
            case GT_UIShortcutType.Pet:
                ShowSupportUnitPopup(null);
                break;
            case GT_UIShortcutType.Spawn_Weapon or GT_UIShortcutType.Spawn_Skill or GT_UIShortcutType.Spawn_Pet:
                // The type itself is passed on, so the popup can tell the three summonings apart.
                ShowSummonPopup(eType);
                break;
            case GT_UIShortcutType.Challenge_Normal_Dungeon or GT_UIShortcutType.Challenge_Special_Dungeon:
                ShowDungeonPopup(null, eType);
                break;
            case GT_UIShortcutType.Normal_Attendance:
                G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.ShowAttendancePopup(null);
                break;
            case GT_UIShortcutType.Shop_AD:
                ShowShopPopup(null, eType);
                break;
            case GT_UIShortcutType.Shop:
                // The plain shop link names no part of the shop, so None is passed; Shop_AD hands
                // over its own type.
                ShowShopPopup(null, GT_UIShortcutType.None);
                break;
            case GT_UIShortcutType.Wing_Wing or GT_UIShortcutType.Wing_Status:
                ShowWingPopup(null, eType);
                break;
            case GT_UIShortcutType.Pass:
                ShowPassPopup(null);
                break;
            case >= GT_UIShortcutType.Package_Shop_Limit and <= GT_UIShortcutType.Package_Shop_Stepup:
                ShowPackageShopPopup(null, eType);
                break;
            case GT_UIShortcutType.Event_Exchange_Shop:
                // Only the two event cases use iValue, and an event that is not running ends in a
                // toast instead of a popup.
                ShowEventExchangePopup(iValue);
                break;
            case GT_UIShortcutType.Event_Stage_Clear:
                ShowEventStageClear(iValue);
                break;
        }
    }

    // Currencies

    /// <param name="eContentsType">Main: the screen's own bar alone. All: it and every popup. Others: the popup of that content alone.</param>
    public void UpdateCurrency(GT_UIContentsType eContentsType, GT_CurrencyType eCurrencyType)
    {
        if (eContentsType is GT_UIContentsType.All or GT_UIContentsType.Main)
            m_vMainUICurrencyGroupCtrl.UpdateCurrency(eCurrencyType);
        // For example, Equipment with Gold skips the main bar, updates the equipment popup if it
        // has been made, and returns below. Popups found by content are updated even while hidden.
        foreach (var vPopup in FindFollowers(eContentsType))
            vPopup.UpdateCurrency(eCurrencyType);
        if (eContentsType != GT_UIContentsType.All)
            return;
        // Popups without a content are reached only by All, and only while shown; a hidden one is
        // filled by its reset when it opens again.
        foreach (var vPopup in m_vOtherPopups)
            if (IsShown(vPopup))
                vPopup.UpdateCurrency(eCurrencyType);
    }

    /// <summary>All currencies of the bars that follow the content.</summary>
    public void UpdateCurrencys(GT_UIContentsType eContentsType)
    {
        if (eContentsType is GT_UIContentsType.All or GT_UIContentsType.Main)
            UpdateMainUICurrencyGroup();
        // Goes through the popups filed by content alone; those in m_vOtherPopups take no part,
        // even for All.
        foreach (var vPopup in FindFollowers(eContentsType))
            vPopup.UpdateCurrencys();
    }

    public void UpdateMainUICurrencyGroup() => m_vMainUICurrencyGroupCtrl.UpdateCurrencys();

    /// <summary>
    /// The query is lazy and runs over the live dictionary while the caller's loop updates popups.
    /// An update must therefore not open a popup of a new content, since adding a key breaks the
    /// enumeration. The null test passes over destroyed popups that are still filed.
    /// </summary>
    IEnumerable<G_PopupBase> FindFollowers(GT_UIContentsType eContentsType) => m_dicMainMenuPopups
        .Where(v => v.Value != null && (eContentsType == GT_UIContentsType.All || eContentsType == v.Key)).Select(v => v.Value);
}
