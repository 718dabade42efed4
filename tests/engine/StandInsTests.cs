/*
 * Follows names through a table of tab-separated rules, where a star on the left stands for the
 * rest of the name.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class StandInsTests
{
    /// <summary>
    /// "main_hero_fox" loses "main_" and becomes "hero_fox", which "hero*" turns into plain
    /// "costume". The last two rules form a circle, and "a" must stop after six names.
    /// </summary>
    static readonly StandIns standIns = new(["# a note", "", "snow-*\tcave-*", "Main_*\t*", "hero*\tcostume", "a\tb", "b\ta"]);

    [Theory]
    [InlineData("snow-1-sky", "snow-1-sky cave-1-sky")]
    [InlineData("main_hero_fox", "main_hero_fox hero_fox costume")]
    [InlineData("a", "a b a b a b")]
    [InlineData("rain", "rain")]
    public void A_name_is_followed_until_nothing_fits(string name, string tried) => Assert.Equal(tried.Split(' '), standIns.Follow(name));
}
