namespace Lanternfall;

/// <summary>
/// Twenty seconds against the hero of another player; whoever deals more damage wins. Nothing leads here yet: there
/// is no way in, no rival and no reward.
/// </summary>
public class G_FieldArenaModeCtrl : G_FieldModeBaseCtrl
{
    const float m_fProgressInterval = 0.2f;

    /// <summary>World units left and right of the middle.</summary>
    const float m_fPlayerPlace = 2.12f, m_fEnemyPlace = 2;

    readonly List<G_SkillUseCtrl> m_vEnemySkillUseList = [];
    G_CharacterUnit? m_vPlayerChar, m_vEnemyChar;

    /// <summary>Both stand in their places and the clock runs.</summary>
    bool m_bFieldSetting;
    float m_fTimer, m_fArenaTime, m_fDamageUpdateTimer;
    BigInteger m_iPlayerTotalDamage, m_iEnemyTotalDamage;

    public G_ArenaPlayerData a_vEnemyData { get; } = new();

    static G_UIFieldArenaModeCtrl? a_vUICtrl => G_GameMGR.a_vGameSceneCtrl?.m_vArenaModeUI;

    public override void ResetMode()
    {
        base.ResetMode();
        m_fTimer = m_fDamageUpdateTimer = 0;
        m_iPlayerTotalDamage = m_iEnemyTotalDamage = 0;
        m_bFieldSetting = false;
    }

    public void StartMode(int iStageID)
    {
        ResetMode();
        a_vUICtrl?.InitCtrl();
        GoTo(iStageID);
    }

    protected override IEnumerator ChangeFieldStage(int iStageID)
    {
        yield return base.ChangeFieldStage(iStageID);
        if (m_vCurrentStageData is null || m_vFieldCtrl == null || G_GameFieldMGR.a_vCharUnit is not { } vPlayer
            || LoadResource<Template>(G_Constant.m_strCharacterBase)?.Create(vPlayer.Object.Parent)?.GetComponent<G_CharacterUnit>() is not { } vEnemy)
            yield break;
        (m_vPlayerChar, m_vEnemyChar, m_fArenaTime) = (vPlayer, vEnemy, G_Constant.m_fArenaTimeLimit);
        a_vUICtrl?.UpdateRemainTime((int)m_fArenaTime);
        vEnemy.ResetUnit();
        vEnemy.Init(GT_TeamType.Enemy, null);
        a_vFieldMGR.m_vEnemyList.Add(vEnemy);
        vPlayer.a_bPVPFlag = true;
        Place(vPlayer, -m_fPlayerPlace, GT_Direction.Right);
        Place(vEnemy, m_fEnemyPlace, GT_Direction.Left);
        m_vEnemySkillUseList.Clear();
        m_bFieldSetting = true;

        void Place(G_CharacterUnit vUnit, float fX, GT_Direction eDirection)
        {
            vUnit.Object.Position = m_vFieldCtrl!.a_vCharacterPoint.Position + new Vector3(fX, 0, 0);
            vUnit.SetUnitDirection(eDirection);
        }
    }

    public void AddPlayerCharDamage(BigInteger iDamage) => m_iPlayerTotalDamage += iDamage;
    public void AddEnemyCharDamage(BigInteger iDamage) => m_iEnemyTotalDamage += iDamage;

    public override void UpdateMode()
    {
        if (!m_bFieldSetting)
            return;
        if (Due(ref m_fTimer, 1))
        {
            a_vUICtrl?.UpdateRemainTime((int)--m_fArenaTime);
            if (m_fArenaTime <= 0)
                StartRoutine(ProcessArenaResult());
        }
        CoolSkills();
        if (Due(ref m_fDamageUpdateTimer, m_fProgressInterval))
            UpdateBattleProgress();
    }

    void CoolSkills()
    {
        foreach (var vSkill in m_vEnemySkillUseList)
            vSkill.m_fCoolTime -= Time.FixedStep;
        m_vEnemySkillUseList.RemoveAll(v => v.m_fCoolTime <= 0);
    }

    void UpdateBattleProgress()
    {
        var iTotal = m_iPlayerTotalDamage + m_iEnemyTotalDamage;
        if (iTotal.IsZero)
            return;
        a_vUICtrl?.UpdateBattleProgress((float)(m_iPlayerTotalDamage * 100 / iTotal));
        a_vUICtrl?.UpdateBattleDamage(m_iPlayerTotalDamage, m_iEnemyTotalDamage);
    }

    public override IEnumerator? EndByDeath() => null;

    IEnumerator ProcessArenaResult()
    {
        if (a_bStageEnd)
            yield break;
        a_bStageEnd = true;
        int iVisit = a_iVisit;
        foreach (var vChar in new[] { m_vPlayerChar, m_vEnemyChar })
            if (vChar != null)
            {
                vChar.SetAIUpdateState(false);
                vChar.SetState(GT_STATE.IDLE, true);
            }
        UpdateBattleProgress();
        yield return Wait.Seconds(1.5f);
        // As long as there is no result to look at.
        if (iVisit == a_iVisit)
            G_UIGameSceneCtrl.StartLastStage();
    }
}
