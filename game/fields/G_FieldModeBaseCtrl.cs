namespace Lanternfall;

/// <summary>
/// A kind of content: what appears on the field, what it yields and when a stage is over. All modes share
/// the way onto a stage, the monsters and their loot.
/// </summary>
public abstract partial class G_FieldModeBaseCtrl : G_Object
{
    protected static G_GameFieldMGR a_vFieldMGR => G_GameFieldMGR.a_instance;

    /// <summary>The places of the map; null while none is ready.</summary>
    protected G_FieldPointsCtrl? m_vFieldCtrl;

    /// <summary>Null as well in the first steps of a field, while its map is ready and its stage isn't.</summary>
    protected G_StageData? m_vCurrentStageData;

    /// <summary>What waves draw from.</summary>
    protected readonly List<G_MonsterData> m_vSpawnMonsterList = [];
    protected float m_fSpawnTimer;
    protected int m_iCurSpawnCount;
    protected int m_iStageKillPoint;
    bool m_bStageEnd;

    /// <summary>Counts the fields that have begun, so that a result knows whether its player is still there.</summary>
    protected int a_iVisit { get; private set; }

    public G_StageData? a_vCurrentStageData => m_vCurrentStageData;
    public G_FieldPointsCtrl? a_vFieldCtrl => m_vFieldCtrl;

    /// <summary>The mount's gauge on this stage, and what a kill adds to it.</summary>
    public int a_iPetPointMax { get; private set; }
    public int a_iMonsterKillGetPetPoint { get; private set; }

    /// <summary>The result is shown: nothing more appears and nobody casts by itself.</summary>
    public bool a_bStageEnd
    {
        get => m_bStageEnd;
        set
        {
            m_bStageEnd = value;
            if (value && G_GameMGR.a_vGameSceneCtrl is { } vScene)
                vScene.m_vSkillSystemUI.a_bAutoSkill = false;
        }
    }

    /// <summary>Once, when the mode is made.</summary>
    public virtual void InitMode() { }

    /// <summary>At each reset of the field, whatever is played next.</summary>
    public virtual void ResetMode()
    {
        a_iVisit++;
        m_vFieldCtrl = null;
        m_vCurrentStageData = null;
        m_fSpawnTimer = 0;
        m_iCurSpawnCount = 0;
        m_vSpawnMonsterList.Clear();
        m_iStageKillPoint = 0;
        m_bStageEnd = false;
        ResetBossFight();
    }

    /// <summary>On each fixed step from the moment the stage is ready until it has ended.</summary>
    public virtual void UpdateMode() { }

    /// <summary>How near the boss of a stage is.</summary>
    public virtual void ShowBossGauge(int iPoints, int iMax) { }

    /// <summary>The map is there: the character takes its place.</summary>
    public virtual void UpdateFieldInfo(G_FieldPointsCtrl? vFieldCtrl)
    {
        m_vFieldCtrl = vFieldCtrl;
        if (vFieldCtrl == null || G_GameFieldMGR.a_vCharUnit is not { } vCharacter)
            return;
        vCharacter.Object.Position = vFieldCtrl.a_vCharacterPoint.Position;
        if (a_vFieldMGR.m_vPetUnit != null)
            a_vFieldMGR.m_vPetUnit.Object.Position = vFieldCtrl.a_vCharacterPoint.Position;
        vCharacter.UpdateCameraAnchor(vFieldCtrl.a_vCameraTransform);
    }

    /// <summary>Sets out for a stage. Whoever was still on the way to another one turns round.</summary>
    protected void GoTo(int iStageID) => a_vFieldMGR.ChangeStage(this, ChangeFieldStage(iStageID));

    /// <summary>Moves to a stage; if there is no such stage, to the normal stage that was played last.</summary>
    protected virtual IEnumerator ChangeFieldStage(int iStageID)
    {
        Time.Scale = 1;
        if (Row<G_StageData>(iStageID) is not { } vStage)
        {
            EditorLog($"{GetType().Name} :: ChangeFieldStage :: Not found stage data .. stage id : {iStageID}", 2);
            // In the next frame: the caller is still showing the screen of this field.
            yield return null;
            G_UIGameSceneCtrl.StartLastStage();
            yield break;
        }
        yield return a_vFieldMGR.ChangeField(vStage.a_strFieldName);
        // The change of map has reset the mode.
        m_vCurrentStageData = vStage;
        a_iPetPointMax = vStage.a_iPetPointMax;
        a_iMonsterKillGetPetPoint = vStage.a_iMonsterKillGetPetPoint;
        List<int>? vMonsterIDs = null;
        vStage.GetSpawnMonsterIDs(ref vMonsterIDs);
        foreach (int iID in vMonsterIDs ?? [])
            if (Row<G_MonsterData>(iID) is { } vMonster)
                m_vSpawnMonsterList.Add(vMonster);
        PlayBGM();
    }

    public void PlayBGM()
    {
        if (m_vCurrentStageData is not { } vStage)
            return;
        string strID = vStage.a_eType switch
        {
            GT_FieldType.Stage => $"BGM_FIELD_{(vStage.a_iGroup <= 10 ? vStage.a_iGroup : vStage.a_iGroup % 10):D2}",
            GT_FieldType.Dungeon_Normal => $"BGM_DUNGEON_NORMAL_{vStage.a_eSubType - GT_FieldSubType.Wing_Trial:D2}",
            GT_FieldType.Dungeon_Special => $"BGM_DUNGEON_SPECIAL_{vStage.a_eSubType - GT_FieldSubType.Dungeon_TreasureHouse + 1:D2}",
            GT_FieldType.Arena => "BGM_아레나",
            _ => "",
        };
        if (strID.Length > 0)
            G_SoundManager.a_instance.Play(strID, _smoothly: true);
    }

    /// <summary>Shows the new stage wherever the screen names it.</summary>
    protected static void AnnounceStage(G_StageData vStage, string strTitle)
    {
        if (G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        vScene.m_vBatterySaveModeSystem.UpdateStageInfo(vStage.a_iID);
        vScene.m_vSubMenuSystemUI.ResetCtrl();
        vScene.m_vFieldPublicUI.OnShowStageBegin(strTitle);
    }

    /// <summary>The last blow, in slow motion, if anybody watches.</summary>
    protected IEnumerator WaitClearSlowMotion()
    {
        if (!G_GameFieldMGR.a_bSeen)
            yield break;
        Time.Scale = 0.4f;
        yield return Wait.Seconds(0.7f);
        Time.Scale = 1;
    }
}
