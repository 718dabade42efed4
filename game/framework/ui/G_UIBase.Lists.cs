namespace Lanternfall;

public abstract partial class G_UIBase
{
    /// <summary>Lays out again at the next update and goes back to the start of the list a frame later.</summary>
    public static IEnumerator ResetScroll(ScrollView? vScrollView, Grid? vGrid = null, Table? vTable = null, Action? vOnFinish = null)
    {
        if (vGrid != null)
            vGrid.LayOutLater();
        if (vTable != null)
            vTable.LayOutLater();
        yield return null;
        if (vScrollView != null)
            vScrollView.ResetPosition();
        vOnFinish?.Invoke();
    }

    /// <summary>Scrolls a list that stands at its start so far that the cell is in view.</summary>
    /// <param name="iTargetOrder">Place of the cell, from 0.</param>
    public static void ResetScrollCenterOnChild(bool bVertical, ScrollView? vScrollView, int iTargetOrder, int iChildCount, float fCellSize)
    {
        if (vScrollView == null || vScrollView.Panel is not { } vPanel)
            return;
        float fView = bVertical ? vPanel.ViewHeight : vPanel.ViewWidth;
        int iInView = (int)(fView / fCellSize);
        if (iTargetOrder < iInView)
            return;
        float fOffset = iChildCount - iTargetOrder >= iInView
            ? (iTargetOrder - iInView + 1) * fCellSize
            : (iChildCount - (iInView - 1 + iInView / 2)) * fCellSize + (iInView + 1) * fCellSize - fView;
        vScrollView.MoveBy(bVertical ? new Vector2(0, fOffset) : new Vector2(-fOffset, 0));
        vScrollView.KeepInside();
    }

    /// <summary>Scrolls a list that stands at its start to the first row on which something is left to do.</summary>
    public static void ScrollPastDone<T>(ScrollView? vScrollView, IReadOnlyCollection<T> vRows, Func<T, bool> vIsDone) where T : G_UIBase
    {
        if (vScrollView == null || vRows.FirstOrDefault(v => !vIsDone(v)) is not { } vFirst)
            return;
        vScrollView.MoveBy(new Vector2(0, vRows.First().Object.LocalPosition.Y - vFirst.Object.LocalPosition.Y));
        vScrollView.KeepInside();
    }

    /// <summary>New rows come in one after the other; those further down are there with the eighth.</summary>
    public static void ShowOneByOne(Layout? vList)
    {
        if (vList == null)
            return;
        foreach (var (i, vRow) in vList.Items.Index())
        {
            var vTween = vRow.GetComponent<Tween>();
            if (vTween == null)
                vTween = vRow.AddComponent<Tween>();
            (vTween.Alpha, vTween.Duration, vTween.Delay) = ((0, 1), 0.12f, 0.03f * Math.Min(i, 8));
            vTween.Restart();
        }
    }

    /// <summary>A new row: a copy of the sample or, without one, the template.</summary>
    /// <param name="vSample">Switched off, beside the table: in it, it would go when the list is emptied.</param>
    protected static T? CreateRow<T>(Table vTable, T? vSample, string strTemplate) where T : Component
    {
        var vRow = vSample == null ? CreateUI(strTemplate, vTable.Object) : CreateUI(vSample.Object, vTable.Object);
        if (vRow == null)
            return null;
        vRow.SetActive(true);
        return vRow.GetComponent<T>();
    }

    public static void DeleteAllChildInTable(Table? vTable) => DeleteAllChild(vTable);
    public static void DeleteAllChildInGrid(Grid? vGrid) => DeleteAllChild(vGrid);

    static void DeleteAllChild(Layout? vLayout)
    {
        if (vLayout != null)
            vLayout.Clear();
    }

    /// <summary>Shows a picture as wide as given and as high as its shape asks; an unknown picture changes nothing.</summary>
    public static void ResetSpriteWithRatio(Sprite vSprite, string strSpriteName, int iOriginWidth)
    {
        string strBefore = vSprite.Picture;
        vSprite.Picture = strSpriteName;
        var vSize = vSprite.PictureSize;
        if (vSize.X <= 0)
        {
            vSprite.Picture = strBefore;
            return;
        }
        vSprite.Width = iOriginWidth;
        vSprite.Height = (int)(vSize.Y / vSize.X * iOriginWidth);
    }
}
