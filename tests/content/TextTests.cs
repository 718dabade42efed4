using System.Text.RegularExpressions;
using Lanternfall.Tests.Game;
using Xunit;

namespace Lanternfall.Tests.Content;

/// <summary>Texts that the checks of keys and places can't know about.</summary>
public class TextTests
{
    static readonly Dictionary<string, Dictionary<string, string>> texts = new TableFiles(GT_ServerIndex.KR).Rows<G_LocalizeText>()
        .ToDictionary(text => text.a_strTextKey, text => TextChecks.Languages(text).ToDictionary(language => language.Column, language => language.Text));

    /// <summary>Their keys are put together from numbers.</summary>
    [Theory]
    [InlineData("name_equip_item_rarity_0{0}", 4)]
    [InlineData("package_normal_{0}", 6)]
    [InlineData("first_chance_item_{0}", 3)]
    [InlineData("second_chance_item_{0}", 3)]
    [InlineData("char_random_world_{0}_1", 18)]
    [InlineData("char_random_world_{0}_2", 18)]
    [InlineData("char_random_world_{0}_3", 18)]
    public void Numbered_texts_go_up_to_the_last_one_asked_for(string key, int last) =>
        Assert.Empty(Enumerable.Range(1, last).Select(number => "text_key_" + string.Format(key, number)).Except(texts.Keys));

    /// <summary>Readers know the news of a summon by one sign, and cut a player's line at the other.</summary>
    [Fact]
    public void Summons_are_announced_as_such() =>
        Assert.All(["KR", "EN", "JP", "TW", "CN", "IDN"], language => Assert.True(texts["text_key_summon_chat_notice"][language] is var text && text.Contains('ㅿ') && !text.Contains('√')));

    /// <summary>Slips that a writer of six languages doesn't see. A word that the game fills in can end in any letter, so no Korean particle fits behind it.</summary>
    [Theory]
    [InlineData("KR", @"[\u3040-\u30ff\u4e00-\u9fff]|\{\d[^}]*\}(을|를|은|는|이|가|과|와)\b")]
    [InlineData("EN", @"[\u3040-\u30ff\u4e00-\u9fff\uac00-\ud7af]")]
    [InlineData("JP", @"[\uac00-\ud7af]|[\u3040-\u30ff\u4e00-\u9fff][,!?:;()]")]
    [InlineData("TW", @"[\u3040-\u30ff\uac00-\ud7af]|[\u4e00-\u9fff][,!?:;()]")]
    [InlineData("CN", @"[\u3040-\u30ff\uac00-\ud7af]|[\u4e00-\u9fff][,!?:;()]")]
    [InlineData("IDN", @"[\u3040-\u30ff\u4e00-\u9fff\uac00-\ud7af]")]
    public void A_language_keeps_to_its_own_signs(string language, string foreign) =>
        Assert.DoesNotContain(texts.Values, row => Regex.IsMatch(row[language], foreign));

    /// <summary>An empty word is part of every name, so a line too many would forbid them all.</summary>
    [Fact]
    public void Forbidden_words_are_words() =>
        Assert.All(File.ReadAllText(Path.Combine(TestFolders.Resources, "TableDatas", "BadWord.txt")).Split('\n'), word => Assert.Matches(@"^\S+$", word));
}
