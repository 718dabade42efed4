/*
 * Checks how balances are written and how the currency bar and its tooltip are placed. Each test
 * first replaces the currency table rows it needs, then opens the template and reads labels,
 * positions or the animator. The rows have to be in place before the control is filled, since
 * formats and the choice of cells come from them.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class CurrencyTests : ScreenTest
{
    // Format type (2 cross, 3 plus, 4 minus, 5 the word MAX), then write type (1 digits, 2 letters).
    [Theory]
    [InlineData(0, 1, "12345", "12,345")]
    [InlineData(0, 1, "0", "0")]
    [InlineData(2, 2, "12345", "x12.34A")]
    [InlineData(3, 2, "999", "+999")]
    [InlineData(4, 1, "5", "-5")]
    [InlineData(5, 1, "5", "MAX")]
    [InlineData(2, 0, "5", "x")]
    public void A_cell_writes_a_balance_as_its_currency_wants(int iFormat, int iWrite, string strAmount, string strShown)
    {
        // In letters 12345 becomes 12.34A: thousands with two decimals, the rest cut off, while
        // 999 is too small for a letter. Write type 0 leaves the bare sign, and MAX replaces the
        // amount altogether.
        Rows(GT_DataTable.Currency, $$"""[{"ID": 101, "FORMAT_TYPE": {{iFormat}}, "WRITE_TYPE": {{iWrite}}}]""");
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, BigInteger.Parse(strAmount));
        var vCell = Open<G_UICurrencyGroupCtrl>("currency_bar").Object.GetComponentBelow<G_UICurrencyCtrl>(inactiveToo: true)!;
        vCell.ResetCtrl(GT_CurrencyType.Gold);
        Assert.Equal(strShown, LabelOf(vCell, "m_vLabel_amount").Text);
    }

    /// <summary>
    /// Each cell beyond the first moves the bar 166 units to the left, so three cells give -332.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, -166)]
    [InlineData(3, -332)]
    public void A_bar_grows_to_the_left(int iCurrencies, float fX)
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101}, {"ID": 102}, {"ID": 103}]""");
        Rows(GT_DataTable.CurrencyGroup, $"[{string.Join(',', Enumerable.Range(1, iCurrencies).Select(i => $$"""{"ID": {{i}}, "UI_MENU_TYPE": 101, "CURRENCY_TYPE": {{100 + i}}}"""))}]");
        var vBar = Open<G_UICurrencyGroupCtrl>("currency_bar");
        vBar.ChangeUIMenuType(GT_UIContentsType.Main);
        vBar.ResetCtrl();
        // The cells are laid out over the following frames, so positions are read after a short
        // run.
        Host.Run(0.1);
        Assert.Equal(iCurrencies, vBar.Object.GetComponentsBelow<G_UICurrencyCtrl>().Count);
        Assert.Equal(fX, vBar.Object.LocalPosition.X);
        // The last cell stays where a single one would stand.
        var vLast = vBar.Object.GetComponentsBelow<G_UICurrencyCtrl>()[^1].Object;
        Assert.Equal(0, vLast.Position.X * ScreenSpace.UnitsPerWorld, 0.5f);
    }

    [Fact]
    public void Only_what_comes_in_makes_a_picture_pulse()
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101}]""");
        Rows(GT_DataTable.CurrencyGroup, """[{"ID": 1, "UI_MENU_TYPE": 101, "CURRENCY_TYPE": 101}]""");
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 5);
        var vBar = Open<G_UICurrencyGroupCtrl>("currency_bar");
        vBar.ChangeUIMenuType(GT_UIContentsType.Main);
        var vPulse = vBar.Object.GetComponentBelow<Animator>()!;
        // The first filling from a balance of 5 is not a gain; the rise to 6 is what starts the
        // clip.
        Assert.Null(vPulse.Current);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 6);
        vBar.UpdateCurrencys();
        Assert.Equal("gain", vPulse.Current);
    }

    /// <summary>
    /// An icon on the left at -0.3 gets its frame 0.5 further right, at 0.2. One on the right at
    /// 0.3 keeps the frame at its own X. In both cases the frame hangs 0.2 below the icon's 0.5.
    /// </summary>
    [Theory]
    [InlineData(-0.3f, 0.2f)]
    [InlineData(0.3f, 0.3f)]
    public void A_tooltip_opens_towards_the_middle(float fIcon, float fFrame)
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101}]""");
        var vTooltip = Open<G_UICurrencyTooltipCtrl>("currency_tooltip");
        vTooltip.ResetCtrl(GT_CurrencyType.Gold, fIcon, 0.5f, 0);
        var vFrame = vTooltip.Object.Child(0).Position;
        Assert.Equal((fFrame, 0.3f), (MathF.Round(vFrame.X, 4), MathF.Round(vFrame.Y, 4)));
    }
}
