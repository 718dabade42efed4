/*
 * Builds the detail panel from markup and refills it several times through the local function
 * Reset, with few effects, with many, and with one long number. After the fillings, checks count
 * the rows, ask whether the panel scrolls and read the text of a row at the last level. The same
 * controls are used throughout, so the later checks also show that rows of an earlier filling do
 * not stay behind.
 */
namespace Lanternfall.Gallery;

/// <summary>The panel beside a chosen item: effects with their next values, potentials in all states, and a scroll view when it gets too high.</summary>
sealed class DetailPanel : PlayerScene
{
    /// <summary>
    /// These classes add nothing; they give the base controls type names that the markup can put
    /// into its component attributes and that GetComponent can ask for.
    /// </summary>
    sealed class SampleDetail : G_UIDetailInfoCtrl;
    sealed class SampleEffects : G_UIEffectInfoTableCtrl;
    sealed class SamplePotentials : G_UIPotentialInfoTableCtrl;

    protected override void Fill()
    {
        var vPanel = Show("""
            <Sprite component="SampleDetail" style="well" size="470 420">
              <Scroll name="m_vScrollView" margin="16 12 16 12">
                <Table name="m_vMainTable" component="TouchArea DragScroll" columns="1" padding="0 6">
                  <Table name="m_vDetailTable[]" component="SampleEffects" m_vTable="#" columns="1">
                    <Group component="G_UIEffectTitleCtrl" size="420 34"><Label name="m_vLabel_title" style="name" left="0"/></Group>
                  </Table>
                  <Table name="m_vDetailTable[]" component="SamplePotentials" m_vTable="#" columns="1">
                    <Label style="name" text="Potential" width="420" align="left"/>
                  </Table>
                  <Group component="G_UIMultipleTextItemCtrl" size="420 34">
                    <Label name="m_vLabel_title" style="note" left="8"/><Label name="m_vLabel_content" style="number" right="8"/>
                  </Group>
                </Table>
                <ScrollBar/>
              </Scroll>
            </Sprite>
            """);
        var vDetail = vPanel.GetComponent<SampleDetail>()!;
        var vEffects = vPanel.GetComponentBelow<SampleEffects>()!;
        var vPotentials = vPanel.GetComponentBelow<SamplePotentials>()!;
        vPanel.GetComponentBelow<G_UIEffectTitleCtrl>()!.ResetCtrl("While you own it");
        vPanel.GetComponentBelow<G_UIMultipleTextItemCtrl>()!.ResetCtrl("Weight", "12.5");
        // The id comes from the table's first row, so the scene does not depend on a particular
        // potential.
        int iPotential = G_GlobalDataMGR.a_instance.GetDataByIndex<G_PotentialData>(GT_DataTable.Potential, 0)!.a_iID;

        // Fills the effects and potentials first and resets the panel last, because whether it
        // must scroll depends on the rows it then holds. The level is measured against a last
        // level of 100.
        void Reset(int iLevel, params G_EffectStatClass[] arrayEffect)
        {
            vEffects.SetEffectData([.. arrayEffect], iLevel, 100);
            vEffects.ResetCtrl(0, iLevel);
            // Reset runs more than once on the same table, so the table is initialised before rows
            // are added again.
            vPotentials.InitCtrl();
            // The three states of a potential: locked, open but without a value, and open with a
            // value of 0.12.
            foreach (var (bLock, fValue) in new[] { (true, 0f), (false, 0f), (false, 0.12f) })
            {
                vPotentials.AddEffectData(bLock, iPotential, fValue);
                vPotentials.ResetCtrl(bLock, iPotential, fValue);
            }
            vDetail.ResetCtrl();
        }

        var vAttack = new G_EffectStatClass(GT_BaseStatType.Base_Attack, 1000, 125_000_000);
        var vCritical = new G_EffectStatClass(GT_BaseStatType.Base_CriticalDamage, 0.1f, 0.005f);
        Reset(5, vAttack, vCritical);
        // The title from the markup is a child too, so two effects make three.
        Check("two effects and the title", () => vEffects.Object.ChildCount == 3);
        // Depends on the heights in the markup: a taller title or another fixed row could make
        // even this small item scroll.
        Check("it fits and does not scroll", () => !vDetail.IsScrollOn());
        // The same two effects three times over make six rows, and level 100 is also the last one,
        // which the check for MAX needs.
        Step("an item with more", () => Reset(100, vAttack, vCritical, vAttack, vCritical, vAttack, vCritical));
        Check("too high for the view", vDetail.IsScrollOn);
        // Item 0 is the title, so item 1 is the first effect.
        Check("nothing comes after the last level", () => Text(vEffects.GetComponent<Table>()!.Items[1].GetComponent<G_UIEffectInfoLabelCtrl>()!, "m_vLabel_next_value") == "MAX");
        Step("one with less, but the longest numbers", () => Reset(5, new G_EffectStatClass(GT_BaseStatType.Base_CriticalDamage, 888.8888f, 0.01f)));
        // One title and one effect, where the filling before had seven children.
        Check("its rows are gone", () => vEffects.Object.ChildCount == 2);
    }
}
