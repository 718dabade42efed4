namespace Lanternfall;

/// <summary>
/// The older screen: no locks, no guide, no tenfold summons, and what is too much for a level is lost. No screen opens it.
/// </summary>
public class G_UIPopupSpawn : G_Mirt_UIPopupSummon
{
    const int m_iCardsPerFrame = 10;

    /// <summary>This screen shows two figures at once.</summary>
    protected Animator[] m_arrayKeepers = [];

    protected override int a_iFirstTitle => 0;
    protected override float a_fUploadPause => 30;

    protected override (string Result, string Odds, string Levels, string BigCard, string SmallCard) a_vTemplates =>
        (G_Constant.m_strUISpawnRewardPopup, G_Constant.m_strUISpawnPercentInfoPopup, G_Constant.m_strUISpawnRewardInfoPopup,
            G_Constant.m_strUISpawnRewardItemCtrl_Big, G_Constant.m_strUISpawnRewardItemCtrl_Small);

    public void ResetPopup(GT_UIType eOpener, Action? vOnClose) => Open(GT_SpawnTabType.Weapon, vOnClose);

    /// <summary>The first of each kind, then ten of each a frame.</summary>
    protected override IEnumerator FillPools()
    {
        for (int i = 0; i < G_Constant.m_iMaxSpawnItemCount; i++)
        {
            FillBig(1);
            FillSmall(1);
            if (i % m_iCardsPerFrame == 0)
                yield return null;
        }
    }

    protected override void ShowLevel(G_UserSpawnData vUser, G_SummonData vRow) => m_vLevelLabel.Text = $"Lv. {vUser.m_iLevel} ({vUser.m_iExp}/{vRow.a_iExp})";

    protected override void ShowRewardNotice(bool bReady) => m_vLevelRewardNotice.SetActive(bReady);

    protected override void PlayStart()
    {
        base.PlayStart();
        foreach (var vKeeper in m_arrayKeepers)
            vKeeper.Play("shop_wife5_face_idle");
    }

    protected override int ExpAfterLevel(int iRest) => 0;

    protected override void SaveDrawn() { }

    protected override void LogLevel() { }
}
