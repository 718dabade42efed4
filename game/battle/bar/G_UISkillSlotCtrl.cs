namespace Lanternfall;

/// <summary>
/// A slot of the skill bar: locked, empty or with a skill, which may be cooling down. The time is that of the character's
/// own record, so that all slots with the same skill agree.
/// </summary>
public class G_UISkillSlotCtrl : G_UIBase
{
    public enum GT_UISkillSlotApplyType { MainSkillSystem, UISkillSetting, UISkillSetting_TargetSkill }

    /// <summary>Seconds between two looks at the time that is written.</summary>
    const float m_fLabelTime = 0.5f;

    protected bool m_bIsLocked;

    /// <summary>All the seconds of this cooldown.</summary>
    protected float m_fCoomTime;
    protected float m_fLabelUpdateTimer;
    protected GT_UISkillSlotApplyType m_eApplyType;
    protected Action<G_UISkillSlotCtrl>? m_vOnSelect;
    protected G_SkillUseCtrl? m_vSkillUseCtrl;
    protected G_SkillData? m_vSkillData;

    /// <summary>From 0.</summary>
    protected int m_iSlotNumber;

    protected Sprite m_vIconSprite;
    protected Sprite m_vCoolTimeSprite;
    protected Label m_vCoolTimeLabel;
    protected SceneObject m_vFrame;
    protected SceneObject m_vFrameEmpty;
    protected Label m_vLabel_lock_condition;
    protected SceneObject[] m_vLockObjects = [];
    protected G_PlayParticle? m_vPlayVFX;

    /// <summary>Marks the slots of the screen on which skills are placed.</summary>
    protected SceneObject? m_vIconSub;
    protected Sprite m_vSprite_border_grade;

    public G_SkillUseCtrl? a_vSkillUseCtrl { get => m_vSkillUseCtrl; set => m_vSkillUseCtrl = value; }
    public G_SkillData? a_vSkillData => m_vSkillData;
    public int GetSlotNumber() => m_iSlotNumber;

    bool a_bOnBar => m_eApplyType == GT_UISkillSlotApplyType.MainSkillSystem;

    static G_CharacterUnit? a_vCharacter => G_GameFieldMGR.a_vCharUnit;

    /// <param name="vSkill">Null empties the slot.</param>
    /// <param name="bGlobalCoolTime">Lets a skill that is ready wait for a second.</param>
    public void ResetCtrl(GT_UISkillSlotApplyType eType, Action<G_UISkillSlotCtrl>? vOnSelect, G_SkillData? vSkill, bool bGlobalCoolTime)
    {
        Initialize();
        (m_eApplyType, m_vOnSelect) = (eType, vOnSelect);
        if (eType == GT_UISkillSlotApplyType.UISkillSetting_TargetSkill)
            SetLockState(false);
        else
            UpdateLockState();
        if (vSkill is null || m_bIsLocked)
            return;
        m_vSkillData = vSkill;
        m_vIconSprite.Picture = vSkill.a_strIconSpriteKey;
        m_vIconSprite.Object.SetActive(true);
        m_vSprite_border_grade.Color = BBCodeToColor32(G_Calculator.GetGradeColorCode(vSkill.a_eGrade));
        m_vFrame.SetActive(true);
        m_vFrameEmpty.SetActive(false);
        if (eType == GT_UISkillSlotApplyType.UISkillSetting)
            ShowSubMark(true);
        if (!a_bOnBar)
            return;
        if (!LinkCoolTime() && bGlobalCoolTime)
            StartCoolTime(G_Constant.m_fGlobalSkillCoolTime);
    }

    public override void Initialize()
    {
        m_vSkillData = null;
        m_vFrameEmpty.SetActive(true);
        m_vFrame.SetActive(false);
        m_vSprite_border_grade.Color = Color.White;
        m_vIconSprite.Object.SetActive(false);
        ShowSubMark(false);
        EndCoolTime();
        SetLockState(true);
    }

    void ShowSubMark(bool bState)
    {
        Show(m_vIconSub, bState);
    }

    public void SetLockState(bool bState)
    {
        m_bIsLocked = bState;
        foreach (var vObject in m_vLockObjects)
            vObject.SetActive(bState);
    }

    public void UpdateLockState()
    {
        int iLevel = (int)Variable(GT_GlobalVariable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + m_iSlotNumber);
        m_vLabel_lock_condition.Text = $"Lv. {iLevel}";
        SetLockState(Player.a_vUserAccountData.m_iLevel < iLevel);
    }

    /// <summary>The look between two fields.</summary>
    public void ResetSlotState()
    {
        if (!a_bOnBar)
            return;
        EndCoolTime();
        m_vCoolTimeSprite.FillAmount = 1;
        ShowSubMark(false);
    }

    public override void SelfUpdate()
    {
        if (!a_bOnBar || m_vSkillUseCtrl is null)
            return;
        if (m_vSkillUseCtrl.m_fCoolTime <= 0)
        {
            EndCoolTime();
            return;
        }
        m_vCoolTimeSprite.FillAmount = m_vSkillUseCtrl.m_fCoolTime / m_fCoomTime;
        if (Due(ref m_fLabelUpdateTimer, m_fLabelTime))
            m_vCoolTimeLabel.Text = $"{MathF.Ceiling(m_vSkillUseCtrl.m_fCoolTime)}";
    }

    void EndCoolTime()
    {
        m_vSkillUseCtrl = null;
        m_fLabelUpdateTimer = m_fLabelTime;
        m_vCoolTimeSprite.FillAmount = 0;
        m_vCoolTimeLabel.Text = "";
    }

    /// <summary>The slot's touch.</summary>
    public void OnBtnSelect() => m_vOnSelect?.Invoke(this);

    /// <summary>The skill has been used.</summary>
    /// <param name="fTime">All the seconds of the cooldown that begins.</param>
    public void OnPlayUseVFX(float fTime)
    {
        Play(m_vPlayVFX);
        m_fCoomTime = fTime;
        m_fLabelUpdateTimer = m_fLabelTime;
    }

    public void SetGlobalCoolTime() => SetCoomTime(G_Constant.m_fGlobalSkillCoolTime);

    /// <summary>Shows the cooldown that runs already, else starts one.</summary>
    public void SetCoomTime(float fTime)
    {
        if (a_bOnBar && m_vSkillData is not null && !LinkCoolTime())
            StartCoolTime(fTime);
    }

    bool LinkCoolTime() =>
        a_vCharacter is { } vCharacter && vCharacter.m_vSkillUseList.FindLast(v => v.m_iID == m_vSkillData!.a_iID) is { } vRunning && Show(vRunning);

    void StartCoolTime(float fTime)
    {
        var vRecord = new G_SkillUseCtrl(m_vSkillData!.a_iID, fTime);
        if (a_vCharacter is { } vCharacter && Show(vRecord))
            vCharacter.m_vSkillUseList.Add(vRecord);
    }

    bool Show(G_SkillUseCtrl vRecord)
    {
        m_vSkillUseCtrl = vRecord;
        m_fCoomTime = vRecord.m_fTotalTime;
        return true;
    }
}
