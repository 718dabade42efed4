/*
 * Checks the common ground under the game's objects: cached resources, random draws, waits in real
 * time, the language code of the device and managers made on demand, and also the conversions in
 * Numbers. Most cases call a static helper and look at its result. Those on managers and waits
 * need the host to run frames, because destruction and routines move on with them.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ObjectTests : ScreenTest
{
    sealed class Thing : G_Object
    {
        /// <summary>
        /// The routine runs on vHost and notes the real time at which its wait ended.
        /// </summary>
        public static void Wait(List<double> vEnds, float fTime, G_Object vHost) => vHost.StartRoutine(Ended(vEnds, fTime));

        static System.Collections.IEnumerator Ended(List<double> vEnds, float fTime)
        {
            yield return WaitForRealSeconds(fTime);
            vEnds.Add(Time.RealNow);
        }
    }

    [Fact]
    public void A_resource_is_loaded_once_and_a_miss_is_kept()
    {
        Assert.Null(G_Object.LoadResource<Template>("Prefebs/Later"));
        // The file appears after the first miss, yet the second call still gives null, since the
        // miss itself is remembered.
        Write("Prefebs/Later.xml", "<Object/>");
        Assert.Null(G_Object.LoadResource<Template>("Prefebs/Later"));
        Assert.Same(G_Object.LoadResource<Template>(G_Constant.m_strBaseInstance), G_Object.LoadResource<Template>(G_Constant.m_strBaseInstance));
        Assert.Null(G_Object.LoadResource<Template>(G_Constant.m_strUIShaderGrayscale));
        Assert.Null(G_Object.LoadResource<Material>(G_Constant.m_strUIShaderGrayscale));
    }

    [Fact]
    public void The_log_names_the_template_that_a_screen_misses()
    {
        Assert.Null(G_UIBase.CreateUI("Prefebs/UI/ui_lamp", new SceneObject("Screen")));
        Assert.Contains(Said, line => line.Contains("Prefebs/UI/ui_lamp", StringComparison.Ordinal));
    }

    /// <summary>
    /// The upper bound is excluded: 5 to 8 offers 5, 6 and 7, so three can be drawn but not four. A
    /// count of zero or an empty range gives null, not an empty list.
    /// </summary>
    [Theory]
    [InlineData(3, 5, 8, 3)]
    [InlineData(20, -100, 1000, 20)]
    [InlineData(4, 5, 8, null)]
    [InlineData(0, 5, 8, null)]
    [InlineData(1, 5, 5, null)]
    public void Random_numbers_are_distinct_and_in_their_range(int iCount, int iMin, int iMax, int? iDrawn)
    {
        var vNumbers = G_Object.GenerateRandom(iCount, iMin, iMax);
        Assert.Equal(iDrawn, vNumbers?.Distinct().Count());
        Assert.All(vNumbers ?? [], i => Assert.InRange(i, iMin, iMax - 1));
    }

    /// <summary>
    /// Both bounds count as valid results here. The second pair is beyond the range of a long, and
    /// the hundred draws give a wrong bound a chance to show.
    /// </summary>
    [Theory]
    [InlineData("5", "9")]
    [InlineData("1000000000000000000000", "5000000000000000000000")]
    public void Random_big_numbers_stay_between_their_bounds(string strMin, string strMax)
    {
        var (iMin, iMax) = (BigInteger.Parse(strMin), BigInteger.Parse(strMax));
        for (int i = 0; i < 100; i++)
            Assert.InRange(G_Object.RandomWIthBigInteger(iMin, iMax), iMin, iMax);
    }

    [Fact]
    public void Real_time_passes_while_the_game_stands_still()
    {
        Time.Scale = 0;
        var vHost = new SceneObject("host").AddComponent<Thing>();
        var vEnds = new List<double>();
        double fStart = Time.RealNow;
        Thing.Wait(vEnds, 0, vHost);
        // A wait of zero seconds is over within the call that starts it, before any frame has run.
        Assert.Equal([fStart], vEnds);
        Thing.Wait(vEnds, 1, vHost);
        Host.Run(1.1);
        // A wait can end only when a frame looks at it, hence the small margin.
        Assert.Equal(fStart + 1, vEnds[1], 0.021);
    }

    /// <summary>
    /// A region may follow a hyphen, an underscore or be missing. Traditional Chinese shares CN,
    /// and languages without pictures of their own fall back to EN.
    /// </summary>
    [Theory]
    [InlineData("ko-KR", "KR")]
    [InlineData("ja", "JP")]
    [InlineData("id_ID", "ID")]
    [InlineData("zh-TW", "CN")]
    [InlineData("it-IT", "EN")]
    [InlineData("de-DE", "EN")]
    public void Pictures_with_words_follow_the_devices_language(string strDevice, string strCode)
    {
        Host.Device.Language = strDevice;
        Assert.Equal(strCode, G_Object.GetCountryISOCode());
    }

    [Fact]
    public void A_missing_manager_is_made_with_a_warning_and_one_in_a_scene_is_adopted()
    {
        G_PluginMGR.a_instance.Object.Destroy();
        // The destroyed manager is gone only after a frame; until then the next access could still
        // find it.
        Host.Frame();
        Assert.Empty(Said);
        var vMade = G_PluginMGR.a_instance;
        Assert.EndsWith("MGR Instance is null !", Assert.Single(Said));
        Assert.Equal(nameof(G_PluginMGR), vMade.Name);
        Assert.Same(vMade, G_PluginMGR.a_instance);

        vMade.Object.Destroy();
        Host.Frame();
        // An instance placed by hand is taken over on first access: it gets the class name and
        // moves to the scene named Kept.
        var vOwn = new SceneObject("by hand").AddComponent<G_PluginMGR>();
        Assert.Same(vOwn, G_PluginMGR.a_instance);
        Assert.Equal(nameof(G_PluginMGR), vOwn.Name);
        Assert.Equal("Kept", vOwn.Object.Scene.Name);
    }

    /// <summary>
    /// NaN becomes zero, fractions are cut towards zero, and 1e20 is larger than a long can hold.
    /// </summary>
    [Theory]
    [InlineData(double.NaN, "0")]
    [InlineData(-12.9, "-12")]
    [InlineData(1e20, "100000000000000000000")]
    public void Numbers_become_big_without_surprises(double fValue, string strBig) => Assert.Equal(strBig, Numbers.ToBig(fValue).ToString());

    /// <summary>
    /// In the second case both numbers are beyond the largest double, so turning them into doubles
    /// before dividing would give NaN in place of 0.25. A whole of zero gives a share of zero.
    /// </summary>
    [Theory]
    [InlineData(123, 500, 0, 0.246)]
    [InlineData(1, 4, 500, 0.25)]
    [InlineData(5, 0, 0, 0)]
    public void Parts_of_a_whole_have_no_largest_number(int iPart, int iWhole, int iZeros, double dShare) =>
        Assert.Equal(dShare, Numbers.Share(iPart * BigInteger.Pow(10, iZeros), iWhole * BigInteger.Pow(10, iZeros)), 1e-12);

    [Fact]
    public void Numbers_stop_at_the_ends_of_their_range()
    {
        // Too large a number stops at the nearest end of the range; it neither wraps round nor
        // throws.
        Assert.Equal(int.MaxValue, Numbers.ToInt(BigInteger.Pow(10, 30)));
        Assert.Equal(int.MinValue, Numbers.ToInt(double.NegativeInfinity));
        Assert.Equal(new BigInteger(double.MaxValue), Numbers.ToBig(double.PositiveInfinity));
    }
}
