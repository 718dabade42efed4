/*
 * Keeps two stocks of hidden cards, big and small, so that dealing results seldom has to build
 * one. Open starts InitSpawnItemPool, whose flag holds back the summon buttons until the stocks
 * are made. GetSpawnItem then lends cards, and ReturnSpawnItem takes them back under the
 * switched-off parent.
 */
namespace Lanternfall;

// The cards of results are made while the player still chooses, so that nothing stutters when they are dealt.
public partial class G_Mirt_UIPopupSummon
{
    bool m_bPoolInitComplete = true;
    readonly Queue<SceneObject> m_vSmallItemPool = [], m_vBigItemPool = [];

    /// <summary>Switched off.</summary>
    protected SceneObject m_vPoolParent;

    IEnumerator InitSpawnItemPool()
    {
        yield return Wait.EndOfFrame;
        // Stepped by hand, so each yield in FillPools costs one frame, whatever it yields.
        var vFill = FillPools();
        while (vFill.MoveNext())
            yield return null;
        m_bPoolInitComplete = true;
    }

    /// <summary>A part of them in each frame.</summary>
    protected virtual IEnumerator FillPools()
    {
        FillBig(G_Constant.m_iMaxSpawnItemCount);
        yield return null;
        FillSmall(G_Constant.m_iMaxSapwnSmallItemCount);
    }

    protected void FillBig(int iCount) => Fill(m_vBigItemPool, a_vTemplates.BigCard, iCount);
    protected void FillSmall(int iCount) => Fill(m_vSmallItemPool, a_vTemplates.SmallCard, iCount);

    /// <summary>The screen may be closed again by then.</summary>
    void Fill(Queue<SceneObject> vPool, string strTemplate, int iCount)
    {
        for (int i = 0; i < iCount && Alive; i++)
            if (CreateSpawnItem(strTemplate, m_vPoolParent) is { } vCard)
                vPool.Enqueue(vCard);
    }

    static SceneObject? CreateSpawnItem(string strTemplate, SceneObject vParent)
    {
        var vCard = CreateUI(strTemplate, vParent);
        Show(vCard, false);
        return vCard;
    }

    /// <summary>
    /// A card from the pool is still switched off, so the caller has to show it. An empty pool is
    /// no error: a new card is made straight under the parent, hidden as well.
    /// </summary>
    public SceneObject? GetSpawnItem(GT_UISpawnItemType eType, SceneObject? vParent)
    {
        if (eType == GT_UISpawnItemType.None || vParent == null)
            return null;
        bool bBig = eType == GT_UISpawnItemType.Big;
        if (!(bBig ? m_vBigItemPool : m_vSmallItemPool).TryDequeue(out var vCard))
            return CreateSpawnItem(bBig ? a_vTemplates.BigCard : a_vTemplates.SmallCard, vParent);
        vCard.SetParent(vParent);
        return vCard;
    }

    public void ReturnSpawnItem(SceneObject vCard)
    {
        vCard.SetActive(false);
        vCard.SetParent(m_vPoolParent);
        // The object's name decides the queue, so cards of a new template are kept only if their
        // names hold one of these two fragments; others are destroyed.
        if (vCard.Name.Contains("ui_spawn_reward_item_ctrl_big", StringComparison.Ordinal))
            m_vBigItemPool.Enqueue(vCard);
        else if (vCard.Name.Contains("ui_spawn_reward_item_ctrl_small", StringComparison.Ordinal))
            m_vSmallItemPool.Enqueue(vCard);
        else
            vCard.Destroy();
    }
}
