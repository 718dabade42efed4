/*
 * Builds a small scene of its own from markup and calls the services of G_UISceneBase on it one
 * after another. Fill creates the scene and lists the steps; CreateReward and CreateBest open the
 * two kinds of reward popup through CreateRewardPopup. The variables vBox, vBest and iConfirmed
 * carry results from one step to later steps and checks, so a step that reads them must stay
 * behind the one that sets them.
 */
namespace Lanternfall.Gallery;

/// <summary>What each scene offers to its screens: toast, boxes, network wait, rewards and the change of language.</summary>
sealed class SceneServices : PlayerScene
{
    /// <summary>
    /// Adds nothing, so whatever the steps show comes from G_UISceneBase. The markup in Fill names
    /// this class as text, so a new name has to be put in there too.
    /// </summary>
    sealed class SampleSceneCtrl : G_UISceneBase;

    protected override void Fill()
    {
        var vCtrl = Templates.CreateFrom("""
            <Object name="SceneManager" component="SampleSceneCtrl">
              <Camera name="m_vUICamera"/>
              <Screen name="m_vUIRoot">
                <Sprite style="ribbon" top="60"><Label style="title" key="text_key_stage"/></Sprite>
                <Use template="Prefebs/UI/Common/scene_services"/>
              </Screen>
            </Object>
            """, nameof(SceneServices)).GetComponent<SampleSceneCtrl>()!;
        vCtrl.Object.Name = G_Constant.m_strSceneMGR;
        // Also switches the player's language and leaves it switched, so a call with another
        // language would affect whatever is read after it.
        string TitleOf(SystemLanguage eLanguage)
        {
            Player.a_eSystemLanguage = eLanguage;
            return G_Text.Get("text_key_stage");
        }

        G_UIMessageBoxCtrl? vBox = null;
        G_UIPublicRewardPopup? vBest = null;
        int iConfirmed = 0;
        Step("battle power", () => vCtrl.OnShowBattlePowerChange(48_200_000_000, 1_310_000_000, 3));
        Step("toast", () => vCtrl.OnShowGlobalResultMessage(GT_GlobalResultCode.ERROR_CANT_REWARD_FULL_EXTRAGEAR_INVEN));
        Step("wait for the server", () => vCtrl.OnShowNetworkWait(true));
        Step("it has answered", () => vCtrl.OnShowNetworkWait(false));
        // The language is set before the call, so that texts looked up during OnLanguageChange are
        // already Korean.
        Step("speak Korean", () =>
        {
            Player.a_eSystemLanguage = SystemLanguage.Korean;
            vCtrl.OnLanguageChange();
        });
        Check("the title does", () => vCtrl.Object.GetComponentBelow<G_UILocalize>()!.GetComponent<Label>()!.Text == TitleOf(SystemLanguage.Korean));
        Step("rewards", () => CreateReward(vCtrl));
        Step("what the best equipment is", () => vBest = CreateBest(vCtrl));
        // The five cells stand for the five kinds listed in CreateBest; change both together.
        Check("one cell for each piece", () => vBest!.Object.GetComponentsBelow<G_UIRewardItemCtrl>().Count == 5);
        Step("close it", () => vBest!.OnBtnClose());
        Step("a question over them", () => vBox = vCtrl.CreateMessageBox(false, "Leave the fight?",
            "Thornlord Grum keeps his wounds for ten minutes. [ff9a8c]The boss gauge starts again.[-]", () => iConfirmed++, null));
        Step("yes", () => vBox!.OnBtnConfirm());
        // Nothing here sets vBox back to null, so this passes only if a closed box compares equal
        // to null. The count must be exactly 1, so a callback that ran twice would fail as well.
        Check("asked and gone", () => iConfirmed == 1 && vBox == null);
        Step("a long German message", () => vCtrl.CreateMessageBox(true, "Serverwartung",
            "Die Geschwindigkeitsbegrenzung der Laternenträgerprüfung wird heute Nachmittag zwischen vierzehn und sechzehn Uhr überarbeitet.", null, null));
    }

    void CreateReward(G_UISceneBase vCtrl)
    {
        // Eleven rewards, every fourth of them a weapon: 4 gives the ID 1010501 and 8 gives
        // 1010901. The others are currencies 1 to 3 places after Gold, with amounts from 1250 up
        // to 13750.
        var vRewards = Enumerable.Range(1, 11).Select(i => i % 4 == 0
            ? new G_UIRewardInfoClass { a_eType = GT_RewardType.Item, a_eDetailType = GT_EquipmentType.Weapon, a_iValue = 1010101 + i * 100, a_iAmount = 1 }
            : new G_UIRewardInfoClass { a_eType = GT_RewardType.Currency, a_iValue = (int)GT_CurrencyType.Gold + i % 4, a_iAmount = 1250 * i });
        CreateRewardPopup(vCtrl).ResetPopup(null, [.. vRewards], "");
    }

    G_UIPublicRewardPopup CreateBest(G_UISceneBase vCtrl)
    {
        var vPopup = CreateRewardPopup(vCtrl);
        GT_EquipmentType[] arrayKind = [GT_EquipmentType.Weapon, GT_EquipmentType.Helmet, GT_EquipmentType.Armor, GT_EquipmentType.Ring, GT_EquipmentType.Neckless];
        // Maps each kind to the ID of one piece. A kind listed twice would make ToDictionary
        // throw.
        vPopup.ResetPopup(null, arrayKind.ToDictionary(e => e, FirstOf));
        return vPopup;
    }

    /// <summary>
    /// Takes the first row that the table lists for the kind, whatever its grade; a kind without
    /// rows throws here.
    /// </summary>
    static int FirstOf(GT_EquipmentType eKind)
    {
        List<G_EquipmentData>? vRows = null;
        G_EquipmentData.GetEquipmentTypeList(eKind, ref vRows);
        return vRows![0].a_iID;
    }

    /// <summary>
    /// Opens the popup below the scene's own ScreenRoot, so it belongs to the screen built in Fill.
    /// </summary>
    G_UIPublicRewardPopup CreateRewardPopup(G_UISceneBase vCtrl) =>
        Open<G_UIPublicRewardPopup>("ui_popup_public_reward", vCtrl.Object.GetComponentBelow<ScreenRoot>()!.Object);
}
