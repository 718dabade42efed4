/*
 * Puts one control after another on a single screen and works each of them as a player would:
 * tabs, a hold button, buttons that can be disabled, toggles, picture tabs, page dots and notice
 * titles. Each control is built from markup, given its callbacks and then driven by steps. The
 * callbacks write to the fields of the scene, and the checks read those fields to learn whether a
 * control has told its owner.
 */
namespace Lanternfall.Gallery;

/// <summary>Buttons that rest, hold, switch, choose and lock.</summary>
sealed class Buttons : PlayerScene
{
    /// <summary>
    /// Written by callbacks alone: the hold button counts its repeats in m_iSteps and its saves in
    /// m_iSaved, and both tab groups put the number they report into m_iTab.
    /// </summary>
    int m_iSteps, m_iSaved, m_iTab;

    protected override void Fill()
    {
        var vTabs = Show("""
            <Group style="tabs" layout="column" spacing="8" left="40" top="60">
              <Button name="m_vButtons[]" style="tabButton" size="152 104">
                <Sprite picture="menu_growth" size="52 52" top="10"/>
                <Label name="m_vLabel_title" style="name" text="Stats" bottom="12"/>
              </Button>
              <Button name="m_vButtons[]" style="tabButton" size="152 104">
                <Sprite picture="menu_skill" size="52 52" top="10"/>
                <Label name="m_vLabel_title" style="name" text="Abilities" bottom="12"/><Sprite style="dot"/>
              </Button>
              <Button name="m_vButtons[]" style="tabButton" size="152 104">
                <Sprite picture="menu_rune" size="52 52" top="10"/>
                <Label name="m_vLabel_title" style="name" text="Runes" bottom="12"/>
                <Use template="Prefebs/UI/Common/contents_lock" m_eContentsType="Growth_Rune"/>
              </Button>
            </Group>
            """).GetComponent<G_UITabGroupCtrl>()!;
        vTabs.ResetCtrl(i => m_iTab = i);
        vTabs.SetButtonTouched(1);
        // Only the third tab brings a lock, through the template it uses; the lock is reset by
        // itself, apart from the tab group.
        foreach (var vLock in vTabs.Object.GetComponentsBelow<G_Mirt_UIContentsLockCtrl>())
            vLock.ResetCtrl();
        Step("open the second tab", () => Touch(vTabs, 1));
        // Touch counts buttons from 0 but the group reports them from 1, so index 1 arrives here
        // as 2.
        Check("the group has told", () => m_iTab == 2);

        var vHold = Show("""
            <Button style="primary hold canRest" size="206 64" shift="-120 160"><Label text="Hold me"/></Button>
            """).GetComponent<G_UIHoldBtnCtrl>()!;
        // The first callback runs for each repeat and its argument is not needed; the second is
        // the save, which the last check wants to see just once for a whole hold.
        vHold.ResetBtn(_ => m_iSteps++, () => m_iSaved++);
        var vDisable = Show("""<Button style="primary canRest" size="206 64" shift="120 160"><Label text="Too dear"/></Button>""").GetComponent<G_UIButtonDisableCtrl>()!;
        var vChest = Show("""
            <Touch component="G_UIButtonDisableCtrl" size="84 84" shift="310 160">
              <Sprite name="m_vActiveObject" picture="menu_shop" size="72 72"/>
              <Sprite name="m_vDisableObject" style="lock" active="false"/>
            </Touch>
            """).GetComponent<G_UIButtonDisableCtrl>()!;
        // The chest goes through both states and ends open, while the other button stays grey, so
        // the picture shows a control that came back beside one that did not.
        Step("close the shop", () => vChest.SetDisable(true));
        Step("open it again", () => vChest.SetDisable(false));
        Step("grey out the other", () => vDisable.SetDisable(true));

        // The list follows the markup: 0 and 1 are toggles, 2 and 3 are checks, and 4 is the one
        // with words on it. The steps below rely on these positions.
        var vToggles = Show("""
            <Group layout="row" spacing="24" shift="0 70"><Touch style="toggle"/><Touch style="toggle"/><Touch style="check"/><Touch style="check"/>
              <Touch component="G_UIToggleButtonCtrl" m_eToggleType="OneSprite_OnOff" m_strContentOn="Auto" m_strContentOff="By hand" size="120 44" onClick="OnTouched">
                <Sprite name="m_vSprite_on" picture="tag" size="120 44"/>
                <Label name="m_vLabel_button" style="name"/>
              </Touch>
            </Group>
            """).GetComponentsBelow<G_UIToggleButtonCtrl>();
        // All start from off, since a touch only turns a toggle over. Touching 0, 2 and 4 then
        // leaves one of each sort on, with an untouched toggle and check beside them for
        // comparison.
        foreach (var vToggle in vToggles)
            vToggle.UpdateState(false);
        Step("switch three on", () =>
        {
            vToggles[0].OnTouched();
            vToggles[2].OnTouched();
            vToggles[4].OnTouched();
        });

        var vPictures = Show("""
            <Group component="G_Mirt_UIImageTabGroupCtrl" layout="row" spacing="8" right="40" top="60">
              <Button name="m_vButtons[]" component="G_Mirt_UITabImageButtonCtrl" size="84 84" onClick="OnTouched">
                <Sprite name="m_vActive" picture="menu_shop" size="72 72"/>
                <Sprite name="m_vInactive" picture="menu_shop" look="grey" size="72 72"/>
              </Button>
              <Button name="m_vButtons[]" component="G_Mirt_UITabImageButtonCtrl" size="84 84" onClick="OnTouched">
                <Sprite name="m_vActive" picture="menu_pass" size="72 72"/>
                <Sprite name="m_vInactive" picture="menu_pass" look="grey" size="72 72"/>
              </Button>
            </Group>
            """).GetComponent<G_Mirt_UIImageTabGroupCtrl>()!;
        vPictures.ResetCtrl(i => m_iTab = i);
        // Touch areas are counted from 0 in the order of the markup, and each of the two buttons
        // has one, so 1 is the second picture.
        Step("open the second picture", () => vPictures.Object.GetComponentsBelow<TouchArea>()[1].Touch());
        Check("its group has told", () => m_iTab == 2);

        var vDots = Show("""<Group component="G_Mirt_UIPageDotCtrl" shift="0 10"><Table name="m_vTable" padding="4 0"/></Group>""").GetComponent<G_Mirt_UIPageDotCtrl>()!;
        vDots.ResetCtrl([301, 302, 303, 304, 305], 1);
        // Pages are counted from 0, so 2 is the third of the five ids.
        Step("turn to the third page", () => vDots.SetCurrentPage(2));

        // Children[0] is the table inside the group; the notices have to go into the table for it
        // to stack them in its one column.
        var vNotices = Show("""<Group size="330 260" shift="0 -150"><Table columns="1" padding="0 5" left="0" right="0"/></Group>""").Children[0];
        // A long title, one in Hangul and a short one. The flag serves twice: new notices are
        // shown without focus, and the old one has it.
        foreach (var (strTitle, bNew) in new[] { ("Wartungsarbeiten am Dienstagvormittag", true), ("신규 날개가 도착했습니다", true), ("Lantern festival", false) })
        {
            var vNotice = Open<G_Mirt_UINoticeTitleItemCtrl>("ui_item_notice_title", vNotices);
            vNotice.ResetCtrl(new G_IngameNoticeClass { a_strTitle = strTitle, a_bIsNew = bNew, a_vPublishedTime = new DateTime(2026, 1, 5) }, _ => { });
            vNotice.SetFocus(!bNew);
        }
        // Press and release are called directly, with game time passing in between, because the
        // repeats happen during the pause. Without the release the hold would not end before the
        // check.
        Step("hold for a second", vHold.OnBtnPress);
        Pause(0.9f);
        Step("let go", vHold.OnBtnRelease);
        // Asks for at least four repeats within the 0.9 seconds, so a slower repeat needs a longer
        // pause above.
        Check("it has repeated and saved once", () => m_iSteps > 3 && m_iSaved == 1);
    }

    /// <summary>
    /// Goes through the button's TouchArea instead of telling the group directly, so the way from a
    /// touch to the group is tried as well. The index counts from 0 and must be that of an existing
    /// button, since the result is forced non-null.
    /// </summary>
    static void Touch(G_UITabGroupCtrl vTabs, int iButton)
    {
        G_UITabButtonCtrl? vButton = null;
        vTabs.GetButton(iButton, ref vButton);
        vButton!.GetComponent<TouchArea>()!.Touch();
    }
}
