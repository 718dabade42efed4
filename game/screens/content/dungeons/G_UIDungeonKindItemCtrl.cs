/*
 * Draws one dungeon as an entry with name, icon, lock and enter button. Initialize fills it as an
 * unknown dungeon with a disabled button, and ResetCtrl then gives it a real one and enables the
 * button through UpdateUserData. The guide hand is worked out afresh from the current quest at
 * each UpdateGuideHelper, and TouchedEnter reports the dungeon's type to the callback.
 */
namespace Lanternfall;

/// <summary>A dungeon as a door in the wall.</summary>
public class G_UIDungeonKindItemCtrl : G_UIBase
{
    GT_FieldSubType m_eSubType;
    Action<GT_FieldSubType>? m_vTouchedEnterCallback;
    protected Label m_vLabel_dungeon_name;
    protected Sprite m_vSprite_dungeon_icon;

    /// <summary>The door of one that is still to be built.</summary>
    protected SceneObject m_vObject_commingsoon;
    protected SceneObject[] m_arrayLockObjects = [];
    protected Label m_vLabel_desc;
    protected G_UIButtonDisableCtrl m_vButton_enter;
    protected SceneObject m_vObject_button_helper;
    protected G_Mirt_UIContentsLockCtrl? m_vContentsLock;

    public override void Initialize()
    {
        m_vLabel_dungeon_name.Text = G_Text.Get("text_key_name_unknown_dungeon_01");
        m_vLabel_desc.Text = G_Text.Get("text_key_desc_unknown_dungeon_01");
        m_vObject_commingsoon.SetActive(true);
        m_vButton_enter.SetDisable("text_key_coming_update");
    }

    public void ResetCtrl(G_DungeonData vData, Action<GT_FieldSubType>? vOnEnter)
    {
        // Keeps the first callback, even when the door is given another dungeon.
        m_vTouchedEnterCallback ??= vOnEnter;
        m_eSubType = vData.a_eSubType;
        // The picture is that of the dungeon's first stage: a field name "Cave" gives "LIST_Cave".
        // Without a stage row the former picture stays.
        if (Row<G_StageData>(G_StageData.GetFirstDungeonStageID(m_eSubType)) is { } vFirst)
            m_vSprite_dungeon_icon.Picture = $"LIST_{vFirst.a_strFieldName}";
        m_vLabel_dungeon_name.Text = G_Text.Get(vData.a_strNameKey);
        m_vLabel_desc.Text = G_Text.Get(vData.a_strDescKey);
        UpdateUserData();
        if (m_vContentsLock == null)
            return;
        // The lock has to know its contents type before its reset.
        m_vContentsLock.SetUIContentsType(G_DungeonEntry.GetContents(m_eSubType));
        m_vContentsLock.ResetCtrl();
    }

    public void UpdateUserData()
    {
        // Takes back the disabling from Initialize; the contents lock is handled apart, in
        // ResetCtrl and UpdateContentsLock.
        m_vButton_enter.SetDisable(false);
        foreach (var vObject in m_arrayLockObjects)
            vObject.SetActive(false);
        UpdateGuideHelper();
    }

    /// <summary>The hand points at the door that the guide quest asks for, until its reward is taken.</summary>
    public void UpdateGuideHelper()
    {
        G_MissionProgressData? vProgress = null;
        var vQuest = G_GuideQuest.a_vQuest;
        if (vQuest is not null)
            Player.a_vUserMissionData.GetCurrentProcessGuideQuest(ref vProgress);
        // Without a quest vProgress is still null and the pattern fails, so IsAskedFor isn't
        // reached and vQuest can't be null there.
        m_vObject_button_helper.SetActive(vProgress is { a_iState: not (int)GT_MissionStateType.End } && IsAskedFor(vQuest!.a_eType));
    }

    /// <summary>
    /// The middle case is a range over the enum's numeric order: a mission type inserted between
    /// its ends would be passed to GetDungeon as well.
    /// </summary>
    bool IsAskedFor(GT_MissionType eType) => eType switch
    {
        GT_MissionType.Play_SpecialDungeon_1 => m_eSubType == GT_FieldSubType.Dungeon_TreasureHouse,
        // Not those that count every clear.
        >= GT_MissionType.Clear_NormalDungeon_1_First and <= GT_MissionType.Clear_SpecialDungeon_2_First => m_eSubType == G_UserMissionData.GetDungeon(eType),
        _ => false,
    };

    /// <summary>
    /// Lasts only until the next UpdateGuideHelper, which UpdateUserData also calls.
    /// </summary>
    public void HideGuideHelper() => m_vObject_button_helper.SetActive(false);

    public void UpdateContentsLock()
    {
        if (m_vContentsLock != null)
            m_vContentsLock.ResetCtrl();
    }

    public void TouchedEnter() => m_vTouchedEnterCallback?.Invoke(m_eSubType);
}
