namespace Lanternfall;

/// <summary>What all fields show alike: drops, the stage's title, the rise of the account.</summary>
public class G_UIFieldPublicCtrl : G_UIBase
{
    /// <summary>Seconds between two notices.</summary>
    const float m_fDropInfoTime = 0.1f;
    const int m_iDropInfoRows = 4;
    const float m_fRowHeight = 65;
    const float m_fLevelUp = 46, m_fHighLevelUp = 128;

    /// <summary>The row of the next notice.</summary>
    int m_iDropInfoCounter;
    readonly List<G_UIFieldLootInfoCtrl> m_vDropInfoList = []; // oldest first
    float m_fDropInfoTiemr;
    readonly Queue<G_UILootInfoClass> m_vDropInfoQueue = [];

    protected SceneObject? m_vDropInfoParent;
    protected Animator? m_vStageBeginAnimator;
    protected Label? m_vStageBeginLabel;
    /// <summary>Stands in the world.</summary>
    protected G_PlayParticle? m_vLevelUpVFX;
    protected TweenPlayer? m_vLevelUpTween;

    static bool a_bBatterySave => G_GameMGR.a_vGameSceneCtrl is { a_bBatterySaveModeState: true };
    static bool a_bFieldSeen => G_GameFieldMGR.a_vCharUnit is { a_vMainCameraAnchor.ActiveInHierarchy: true };

    public void InitCtrl()
    {
        G_GameMGR.a_instance.RegisterPool(GT_PoolType.UIDropInfo, G_Constant.m_iDropInfoInitionalCount, m_vDropInfoParent);
        m_iDropInfoCounter = 0;
    }

    public void ResetCtrl()
    {
        while (m_vDropInfoList.Count > 0)
            ReturnNotice(m_vDropInfoList[0]);
        m_vDropInfoQueue.Clear();
    }

    public override void SelfUpdate()
    {
        m_fDropInfoTiemr += Time.FixedStep;
        if (m_fDropInfoTiemr <= m_fDropInfoTime)
            return;
        m_fDropInfoTiemr = 0;
        if (m_vDropInfoQueue.TryDequeue(out var vLoot))
            ShowDropInfo(vLoot);
    }

    /// <summary>The monster bursts into gold or gear, and a line tells what it was.</summary>
    public void ShowDropInfo(G_UILootInfoClass vLoot, G_MonsterUnit? vMonster)
    {
        if (!a_bFieldSeen)
            return;
        if (a_bBatterySave)
        {
            G_GameMGR.a_vGameSceneCtrl!.m_vBatterySaveModeSystem.ShowDropInfo(vLoot);
            return;
        }
        if (vMonster != null)
            PlayDropEffect(vLoot, vMonster);
        m_vDropInfoQueue.Enqueue(vLoot);
    }

    static void PlayDropEffect(G_UILootInfoClass vLoot, G_MonsterUnit vMonster)
    {
        if (vLoot is { a_eType: GT_FieldLootType.Currency, a_iSubType: (int)GT_CurrencyType.Gold })
        {
            vMonster.PlayGoldDropVFX();
            return;
        }
        // Only gear and runes with a grade have an effect.
        if (vLoot.a_eType == GT_FieldLootType.Item && (GT_ProbTargetType)vLoot.a_iSubType is var eKind and (GT_ProbTargetType.Mount or GT_ProbTargetType.Extragear)
            && G_ItemLook.OfTarget(eKind, vLoot.a_iID) is { a_eGrade: not GT_Grade.None })
            vMonster.PlayFieldDropItemVFX();
    }

    /// <summary>A new line covers the one that has been in its row longest.</summary>
    void ShowDropInfo(G_UILootInfoClass vLoot)
    {
        if (a_bBatterySave || !a_bFieldSeen)
            return;
        if (m_vDropInfoList.Count == G_Constant.m_iDropInfoLimitCount)
            ReturnNotice(m_vDropInfoList[0]);
        var vNotice = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.UIDropInfo, m_vDropInfoParent);
        if (vNotice == null || vNotice.GetComponent<G_UIFieldLootInfoCtrl>() is not { } vInfo)
            return;
        vNotice.LocalPosition = new Vector3(0, m_iDropInfoCounter * m_fRowHeight, 0);
        // Drawn last.
        vNotice.SiblingIndex = int.MaxValue;
        m_vDropInfoList.Add(vInfo);
        vInfo.ResetCtrl(vLoot, () => ReturnNotice(vInfo));
        m_iDropInfoCounter = (m_iDropInfoCounter + 1) % m_iDropInfoRows;
    }

    /// <summary>Once a showing, whoever comes first: its end, a newer notice or a new field.</summary>
    void ReturnNotice(G_UIFieldLootInfoCtrl vNotice)
    {
        if (!m_vDropInfoList.Remove(vNotice))
            return;
        vNotice.Initialize();
        G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.UIDropInfo, vNotice.Object);
        if (m_vDropInfoList.Count == 0)
            m_iDropInfoCounter = 0;
    }

    public void OnShowStageBegin(string strText)
    {
        Write(m_vStageBeginLabel, strText);
        if (m_vStageBeginAnimator != null)
            m_vStageBeginAnimator.Play("StageBegin");
        G_SoundManager.a_instance.PlayOnGame("field_start", false);
    }

    /// <summary>The title makes room for a boss who comes right at the start.</summary>
    public void EndStageBegin()
    {
        if (m_vStageBeginAnimator != null && m_vStageBeginAnimator.Current == "StageBegin")
            m_vStageBeginAnimator.Play("StageBeginEnd");
    }

    public void OnPlayLevelUpVFX()
    {
        if (m_vLevelUpVFX != null && G_GameFieldMGR.a_vCharUnit is { } vCharacter)
        {
            // Rises behind him: this is his moment.
            m_vLevelUpVFX.Object.Position = vCharacter.Object.Position + new Vector3(0, 0, 0.05f);
            m_vLevelUpVFX.PlayParticle();
        }
        if (m_vLevelUpTween != null)
        {
            // Where his words would stand, or above them.
            m_vLevelUpTween.Object.LocalPosition = new Vector3(0, G_GameMGR.a_vGameSceneCtrl is { m_vCharMessgaeSystem.a_bSpeaks: true } ? m_fHighLevelUp : m_fLevelUp, 0);
            m_vLevelUpTween.ResetOnPlay = m_vLevelUpTween.ResetWhenDisabled = true;
            m_vLevelUpTween.Play();
        }
        int iLevel = Player.a_vUserAccountData.m_iLevel;
        if (iLevel % 10 == 0)
        {
            G_PluginMGR.a_instance.FireabseLevelArchive(iLevel);
            G_PluginMGR.a_instance.AttributionLevelArchiveEvent(iLevel);
        }
        G_SoundManager.a_instance.PlayOnGame("account_level_up", false);
    }

    public void OnBtnRanking() { }
}
