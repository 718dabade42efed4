using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>Rankings on a server with one player, who is the first of them all.</summary>
public class RankingTests : SignedInGame
{
    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;

    static T Part<T>(Component vScreen, string strName) where T : Component =>
        vScreen.Object.GetComponentsBelow<T>(inactiveToo: true).First(v => v.Name == strName);

    [Fact]
    public void Who_plays_alone_stands_on_the_podium_once_he_has_sent_his_stage()
    {
        Player.a_vUserRankingData.m_vStageData.m_iStageID = G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 1, 5);
        Server.UpdateUserRankingData(GT_RankingType.StageAllTime);
        Host.Run(1);
        Hud.ShowRankingPopup();
        Host.Run(1);
        var vPopup = Hud.a_vMirtPopupRanking!;
        Assert.Equal("1", Part<Label>(Part<G_Mirt_UITotalRankingItemCtrl>(vPopup, "m_vMyRankCtrl"), "m_vLabel_ranking_count").Text);
        var vFirst = Part<G_Mirt_UIRankingCharacterPreviewCtrl>(vPopup, "m_vCharacterPreview");
        Assert.Equal("Mirabel", Part<Label>(vFirst, "m_vLabel_nickname").Text);
        Assert.Equal("", Part<Label>(Part<G_Mirt_UIRankingCharacterPreviewCtrl>(vPopup, "m_arrayRunnerUps[0]"), "m_vLabel_nickname").Text);

        // Ten minutes long the answer is fresh.
        DateTime vAsked = default, vAskedAgain = default;
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAsked);
        vPopup.OnBtnClose();
        Host.Run(500);
        Hud.ShowRankingPopup();
        Host.Run(1);
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAskedAgain);
        Assert.Equal(vAsked, vAskedAgain);
        vPopup.OnBtnClose();
        Host.Run(100);
        Hud.ShowRankingPopup();
        Host.Run(1);
        Server.GetLastRankingUpdateTime(GT_RankingType.StageAllTime, ref vAskedAgain);
        Assert.NotEqual(vAsked, vAskedAgain);
    }
}
