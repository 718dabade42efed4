namespace Lanternfall;

// The map lies in a scene of its own beside the game scene.
public partial class G_GameFieldMGR
{
    /// <summary>The anchors of the map; null while none is loaded.</summary>
    public G_FieldPointsCtrl? a_vFieldCtrl { get; private set; }

    string m_strLastAddtiveFieldScene = "";

    /// <summary>The running change to another stage, and the loading of its map.</summary>
    Routine? m_vStageChange, m_vMapChange;

    internal void ChangeStage(G_FieldModeBaseCtrl vMode, IEnumerator vChange)
    {
        StopStageChange();
        m_vStageChange = vMode.StartRoutine(vChange);
    }

    /// <summary>Ends the change that is still running, lest it arrive after a newer one.</summary>
    void StopStageChange()
    {
        if (m_vStageChange is not { Ended: false })
            return;
        m_vStageChange.Stop();
        // The change may have left the screen dark.
        G_GameMGR.a_vGameSceneCtrl?.OnStartFadeIO(false);
    }

    /// <summary>Changes the map in the dark. Runs on the mode that asks for it.</summary>
    public IEnumerator ChangeField(string strFieldName)
    {
        a_bLoadFieldState = true;
        G_GameMGR.a_vGameSceneCtrl?.OnStartFadeIO(true);
        yield return Wait.RealSeconds(0.35f);
        // A map that is still being loaded can only be unloaded once it is there.
        if (m_vMapChange is not null)
            yield return m_vMapChange;
        ResetField();
        yield return m_vMapChange = StartRoutine(ChangeFieldAsnyc(strFieldName, ChangeFieldEnd));
        G_GameMGR.a_vGameSceneCtrl?.OnStartFadeIO(false);
    }

    public IEnumerator ChangeFieldAsnyc(string strFieldName, Action? vOnFinish)
    {
        if (strFieldName == m_strLastAddtiveFieldScene)
        {
            EditorLog("Same Scene ... Pass load scene !");
        }
        else
        {
            a_vFieldCtrl = null;
            a_bLoadFieldState = true;
            if (Scenes.Get(m_strLastAddtiveFieldScene) is { } vLastScene)
            {
                // The screen is dark, so a pause isn't seen.
                GC.Collect();
                EditorLog("GC Collect by Scene Upload");
                Scenes.Unload(vLastScene);
                yield return null;
            }
            yield return Wait.EndOfFrame;
            m_strLastAddtiveFieldScene = strFieldName;
            var vLoad = Scenes.LoadAdditive(strFieldName);
            while (!vLoad.Done)
                yield return null;
            yield return Wait.EndOfFrame;
            var vPoints = vLoad.Scene?.FindRoot(G_Constant.m_strFieldPointsCtrl);
            a_vFieldCtrl = vPoints == null ? null : vPoints.GetComponent<G_FieldPointsCtrl>();
        }
        a_bFieldSettingComplete = true;
        a_bLoadFieldState = false;
        vOnFinish?.Invoke();
    }

    void ChangeFieldEnd()
    {
        if (a_vFieldCtrl == null)
            return;
        G_GameMGR.a_vGameSceneCtrl?.ResetSceneLightSetting(a_vFieldCtrl.a_fOptionalLightIntensity);
        if (a_vMode is { } vMode)
            vMode.UpdateFieldInfo(a_vFieldCtrl);
    }
}
