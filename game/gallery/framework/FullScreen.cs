/*
 * Builds a full-screen popup from the shared screen styles and tries the parts that need code: the
 * currency bar, the tabs and the cross. The popup gets a callback from its opener, here a lambda
 * that sets a local flag. Touching the cross has to travel from the button through the popup to
 * that callback, and the last check reads the flag.
 */
namespace Lanternfall.Gallery;

/// <summary>The frame that all full-screen popups share, to copy from: title, currencies, close, tabs and content.</summary>
sealed class FullScreen : PlayerScene
{
    /// <summary>
    /// Adds nothing to the base popup; it is the type that the markup names as its component and
    /// that GetComponent looks for below.
    /// </summary>
    sealed class SamplePopup : G_PopupBase;

    protected override void Fill()
    {
        // Captured by the callback given to ResetPopup and changed nowhere else, so it turns true
        // only when the popup calls its opener.
        bool bClosed = false;
        var vPopup = Show("""
            <Popup component="SamplePopup" style="screen" onBack="OnBtnClose">
              <Sprite style="screenTitle"><Label style="title" text="Growth"/></Sprite>
              <Group style="screenCurrencies"><Use template="Prefebs/UI/Common/currency_bar" name="m_vCurrencyGroupCtrl" m_eUIMenuType="Main"/></Group>
              <Button style="screenClose"/>
              <Group style="screenTabs">
                <Button name="m_vButtons[]" style="tabButton"><Group layout="column" spacing="6"><Sprite picture="menu_growth" size="56 56"/><Label name="m_vLabel_title" style="name" text="Stats"/></Group></Button>
                <Button name="m_vButtons[]" style="tabButton"><Group layout="column" spacing="6"><Sprite picture="menu_skill" size="56 56"/><Label name="m_vLabel_title" style="name" text="Abilities"/></Group><Sprite style="dot"/></Button>
                <Button name="m_vButtons[]" style="tabButton"><Group layout="column" spacing="6"><Sprite picture="menu_costume" size="56 56"/><Label name="m_vLabel_title" style="name" text="Costumes"/></Group></Button>
              </Group>
              <Group style="screenContent">
                <Sprite style="well" margin="0 0 0 0">
                  <Group layout="column" spacing="16">
                    <Sprite picture="menu_growth" size="96 96" alpha="0.4"/>
                    <Label style="body" text="Nothing grows here yet."/>
                    <Button style="secondary"><Label text="To the summons"/></Button>
                  </Group>
                </Sprite>
              </Group>
            </Popup>
            """).GetComponent<SamplePopup>()!;
        vPopup.ResetPopup(() => bClosed = true);
        var vTabs = vPopup.Object.GetComponentBelow<G_UITabGroupCtrl>()!;
        vTabs.ResetCtrl(_ => { });
        vTabs.SetButtonTouched(1);
        // The markup places a single currency bar; the three controls come from its template with
        // the menu type Main, so this check depends on what that type shows.
        Check("three currencies in the bar", () => vPopup.Object.GetComponentsBelow<G_UICurrencyCtrl>().Count == 3);
        // The cross has no name in the markup, so it is found by the picture its style gives it.
        // Another picture in that style would make First throw, and so would a button without a
        // Sprite that comes before the cross in the search.
        Step("touch the cross", () => vPopup.Object.GetComponentsBelow<Button>().First(b => b.GetComponent<Sprite>()!.Picture == "button_close").Touch());
        Check("its opener knows", () => bClosed);
    }
}
