namespace Lanternfall;

/// <summary>Stands beside the logo's animator, whose clip calls the title at the right moments.</summary>
public class G_Mirt_TitleInitCallback : G_UIBase
{
    public void TitleInit()
    {
        var vTitle = GetCurrentSceneCtrl<G_UILoadingSceneCtrl>();
        if (vTitle != null)
            vTitle.StartGameLoading();
    }

    public void TitleRankingInit()
    {
        var vTitle = GetCurrentSceneCtrl<G_UILoadingSceneCtrl>();
        if (vTitle != null)
            vTitle.StartTryLogin();
    }
}
