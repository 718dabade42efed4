/*
 * Builds a strip of banners for one type and keeps one of them in the middle. Two timers run in
 * SelfUpdate: m_fMoveDelayTime turns to the next banner, and m_fTouchDelayTime holds the strip
 * after a touch, then starts the first again. Every move goes through Center, whose scroll helper
 * answers with OnCenter and OnFinished; between the two, touches are ignored. OnCenter also takes
 * over the place that a drag has led to and moves the page dots.
 */
namespace Lanternfall;

/// <summary>
/// Banners of which one is in the middle. They turn over by themselves; a drag or an arrow holds them for two seconds, and
/// three seconds later they go on.
/// </summary>
public class G_Mirt_UIAutoScrollBanner : G_UIBase
{
    // Seconds.
    const float m_fMoveDelay = 3, m_fTouchDelay = 2;

    GT_BannerType m_eBannerType;
    List<int>? m_vBannerIDList;
    Action<int>? m_vOnTouchedBanner;
    float m_fScale = 1;

    /// <summary>The banner in the middle, from 0; -1 before the first.</summary>
    int m_iTurn = -1;

    /// <summary>False while a banner glides to the middle.</summary>
    bool m_bTouchAvailable = true;

    // Until the next banner, and until the strip may go on after a touch; 0 when stopped.
    float m_fMoveDelayTime, m_fTouchDelayTime;
    protected ScrollView m_vScrollview;
    protected Grid m_vGrid;
    protected Centering m_vTable_centeronchild;
    protected G_Mirt_UIPageDotCtrl m_vPage_dots;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_vTable_centeronchild.Chosen += OnCenter;
        m_vTable_centeronchild.Finished += OnFinished;
        m_vScrollview.DragStarted += OnDragStart;
        m_vScrollview.DragFinished += OnDragFinished;
    }

    public void ResetCtrl(GT_BannerType eType, Action<int>? vOnTouched, float fScale)
    {
        (m_vOnTouchedBanner, m_fScale) = (vOnTouched, fScale);
        // The same type keeps its banners; the callback and the scale above are taken over even
        // so.
        if (eType == m_eBannerType)
            return;
        G_BannerData.GetListByType(eType, ref m_vBannerIDList);
        // The type is stored after this check, so a call that found no banners does not block a
        // later try.
        if (m_vBannerIDList is not { Count: > 0 })
            return;
        m_eBannerType = eType;
        m_vPage_dots.ResetCtrl(m_vBannerIDList, fScale);
        G_GameMGR.a_instance.StartRoutine(InitializeScroll());
    }

    IEnumerator InitializeScroll()
    {
        DeleteAllChildInGrid(m_vGrid);
        AddAllBanners();
        // Each wait lets a frame pass between building, layout and scrolling back, so that each
        // step works on the result of the one before.
        yield return null;
        m_vGrid.LayOutNow();
        yield return null;
        m_vScrollview.ResetPosition();
        yield return null;
        // The strip may have gone during the waits, or no banner could be created.
        if (m_vGrid == null || m_vGrid.Items.Count == 0)
            yield break;
        Center(0);
        m_fMoveDelayTime = m_fMoveDelay;
        m_vPage_dots.SetCurrentPage(0);
    }

    void AddAllBanners()
    {
        foreach (var (i, iID) in m_vBannerIDList!.Index())
        {
            var vBanner = Row<G_BannerData>(iID) is not { } vData ? null
                : CreateUI<G_Mirt_UIBanner>($"Prefebs/UI/Banner/{vData.a_strEngineObjectName}", m_vGrid.Object);
            if (vBanner == null)
                continue;
            // The banner keeps the first callback it gets, so it gets one that looks up
            // m_vOnTouchedBanner at the touch and thus follows later changes.
            vBanner.ResetCtrl(i, iID, iTouched => m_vOnTouchedBanner?.Invoke(iTouched));
            vBanner.Object.LocalScale = new Vector3(m_fScale, m_fScale, 1);
        }
    }

    void Center(int iTurn)
    {
        m_iTurn = iTurn;
        if (iTurn < m_vGrid.Items.Count)
            m_vTable_centeronchild.CenterOn(m_vGrid.Items[iTurn]);
    }

    public override void SelfUpdate()
    {
        // Checked before the touch timer, so a delay that starts below begins to run in the next
        // step.
        if (Ends(ref m_fMoveDelayTime))
            MoveNextBanner();
        if (Ends(ref m_fTouchDelayTime))
            m_fMoveDelayTime = m_fMoveDelay;
    }

    /// <summary>
    /// True just in the step that reaches 0: with 0.01 left and a step of 0.02 it stops at 0 and
    /// returns true, and the next call returns false.
    /// </summary>
    static bool Ends(ref float fLeft)
    {
        if (fLeft <= 0)
            return false;
        fLeft = Math.Max(fLeft - Time.FixedStep, 0);
        return fLeft == 0;
    }

    int a_iCount => m_vBannerIDList?.Count ?? 0;

    public void MoveNextBanner()
    {
        if (a_iCount == 0)
            return;
        // Goes round: with 4 banners, 3 leads to 0, and so does the starting -1.
        Center((m_iTurn + 1) % a_iCount);
        // While a touch still holds the strip, its timer will start this one when it ends.
        if (m_fTouchDelayTime == 0)
            m_fMoveDelayTime = m_fMoveDelay;
    }

    public void MoveBeforeBanner()
    {
        // Adding the count keeps the remainder from going negative: with 4 banners, 0 leads to 3.
        if (a_iCount > 0)
            Center((m_iTurn + a_iCount - 1) % a_iCount);
    }

    public void OnDragStart()
    {
        // Both stop for as long as the drag lasts; OnDragFinished starts the hold.
        if (m_bTouchAvailable)
            m_fMoveDelayTime = m_fTouchDelayTime = 0;
    }

    public void OnDragFinished() => Hold();

    /// <summary>
    /// Stops the turning and starts the two seconds, unless a banner is gliding. The result tells
    /// the arrows whether they may move.
    /// </summary>
    bool Hold()
    {
        if (m_bTouchAvailable)
            (m_fMoveDelayTime, m_fTouchDelayTime) = (0, m_fTouchDelay);
        return m_bTouchAvailable;
    }

    public void OnTouchedNext()
    {
        if (Hold())
            MoveNextBanner();
    }

    public void OnTouchedBefore()
    {
        if (Hold())
            MoveBeforeBanner();
    }

    void OnCenter(SceneObject vItem)
    {
        m_bTouchAvailable = false;
        var vBanner = vItem.GetComponent<G_Mirt_UIBanner>();
        if (vBanner != null)
            m_iTurn = vBanner.a_iIndex;
        m_vPage_dots.SetCurrentPage(m_iTurn);
    }

    void OnFinished() => m_bTouchAvailable = true;
}
