namespace Lanternfall;

// Where the weapon's anchor stands, by what the character does and by the camera of the field.
public partial class G_CharacterUnit
{
    protected Vector3 m_vWeaponRunPos_Field = new(-0.05f, -0.15f, -0.79f), m_vWeaponRunPos_Dungeon = new(0.12f, 0.14f, -0.54f);
    protected Vector3 m_vWeaponIdleLeftPos_Field = new(0, -0.14f, -0.65f), m_vWeaponIdleLeftPos_Dungeon = new(-0.172f, -0.01f, -0.174f);
    protected Vector3 m_vWeaponIdleRightPos_Field = new(0, -0.14f, 0.68f), m_vWeaponIdleRightPos_Dungeon = new(0, 0.05f, 0.29f);
    protected Vector3 m_vWeaponIdleBossRightPos_Field = new(-0.32f, -0.17f, 0.677f);
    protected Vector3 m_vWeaponAtt1_Pos_Field = new(-0.05f, -0.06f, -0.31f), m_vWeaponAtt1_Pos_Dungeon = new(-0.02f, 0.041f, -0.382f);
    protected Vector3 m_vWeaponAtt2_Pos_Field = new(-0.06f, -0.05f, -0.31f), m_vWeaponAtt2_Pos_Dungeon = new(-0.05f, 0.09f, -0.31f);
    protected Vector3 m_vWeaponAtt5_Pos_Field = new(-0.11f, -0.16f, -0.31f), m_vWeaponAtt5_Pos_Dungeon = new(-0.21f, 0, -0.13f);
    protected Vector3 m_vWeaponAtt5_OrderChange_Pos_Field = new(0.13f, -0.03f, -0.03f), m_vWeaponAtt5_OrderChange_Pos_Dungeon = new(0.13f, -0.05f, 0.03f);

    /// <param name="bMirror">The depth counts the other way while facing right.</param>
    void PlaceWeapon(Vector3 vField, Vector3 vDungeon, bool bMirror)
    {
        var vPlace = G_GameFieldMGR.a_instance.a_bOnStage ? vField : vDungeon;
        m_vWeaponAnchor.LocalPosition = bMirror ? vPlace with { Z = -vPlace.Z } : vPlace;
    }

    public void SetObjectState(GT_STATE eState)
    {
        if (eState != GT_STATE.IDLE)
            return;
        // Some casts take it out of the hand, also when they are cut short. Nothing hits without it.
        if (!IsRiding && !m_bProcessTransforming)
            m_vWeaponAnchor.SetActive(true);
        if (m_eDirection == GT_Direction.Left)
            PlaceWeapon(m_vWeaponIdleLeftPos_Field, m_vWeaponIdleLeftPos_Dungeon, false);
        else
            PlaceWeapon(G_GameFieldMGR.a_instance.GetBossSpawnState() ? m_vWeaponIdleBossRightPos_Field : m_vWeaponIdleRightPos_Field, m_vWeaponIdleRightPos_Dungeon, false);
    }

    /// <summary>Events that put the weapon before or behind the body.</summary>
    void PlaceWeapon(string strEvent)
    {
        bool bRight = m_eDirection == GT_Direction.Right;
        switch (strEvent)
        {
            case G_Constant.SKELETON_EVENT_ATTACK_WING_1: PlaceWeapon(m_vWeaponAtt1_Pos_Field, m_vWeaponAtt1_Pos_Dungeon, bRight); break;
            case G_Constant.SKELETON_EVENT_ATTACK_WING_2: PlaceWeapon(m_vWeaponAtt2_Pos_Field, m_vWeaponAtt2_Pos_Dungeon, bRight); break;
            case G_Constant.SKELETON_EVENT_ORDER_CHANGE: PlaceWeapon(m_vWeaponAtt5_OrderChange_Pos_Field, m_vWeaponAtt5_OrderChange_Pos_Dungeon, bRight); break;
            case G_Constant.SKELETON_EVENT_ORDER_CHANGE_END: PlaceWeapon(m_vWeaponAtt5_Pos_Field, m_vWeaponAtt5_Pos_Dungeon, bRight); break;
        }
    }
}
