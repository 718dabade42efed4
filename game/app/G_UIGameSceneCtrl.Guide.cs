namespace Lanternfall;

// Hands that point at what the guide quest asks for.
public partial class G_UIGameSceneCtrl
{
    protected SceneObject? m_vGuideHelperPoolParent;
    readonly Queue<SceneObject> m_vGuideQuestHelperPool = [];
    readonly List<SceneObject> m_vUsingGuideHelperList = [];

    public void CreateGuideQuestHelper(out SceneObject? vHelper, SceneObject? vParent)
    {
        vHelper = vParent == null ? null : CreateUI(G_Constant.m_strMirtGuideQuestVFX, vParent);
        Show(vHelper, false);
    }

    /// <param name="vParentPanel">The panel that the hand must stand above.</param>
    public void GetGuideQuestHelper(out SceneObject? vHelper, SceneObject? vParent, Panel? vParentPanel)
    {
        vHelper = null;
        if (vParent == null)
            return;
        // What stood on a destroyed screen went with it.
        while (m_vGuideQuestHelperPool.TryDequeue(out vHelper) && vHelper == null)
        {
        }
        if (vHelper == null)
        {
            CreateGuideQuestHelper(out vHelper, vParent);
            if (vHelper == null)
                return;
        }
        else
        {
            vHelper.SetParent(vParent, keepWorldPlace: false);
            vHelper.LocalPosition = default;
        }
        vHelper.SetActive(true);
        vHelper.GetComponent<G_Mirt_UIGuideHelperCtrl>()?.ResetCtrl(vParentPanel);
        m_vUsingGuideHelperList.Add(vHelper);
    }

    public void ReturnGuideQuestHelper(SceneObject? vHelper)
    {
        if (vHelper == null)
            return;
        vHelper.SetActive(false);
        vHelper.SetParent(m_vGuideHelperPoolParent, keepWorldPlace: false);
        m_vGuideQuestHelperPool.Enqueue(vHelper);
    }

    public void ClearUsingGuideHelper()
    {
        foreach (var vHelper in m_vUsingGuideHelperList)
            ReturnGuideQuestHelper(vHelper);
        m_vUsingGuideHelperList.Clear();
    }
}
