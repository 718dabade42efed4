namespace Lanternfall;

/// <summary>The player's fighter. The hits of its swings come from the events of the weapon's motions.</summary>
public partial class G_CharacterUnit : G_UnitBase
{
    protected int m_iCurrentBossChallengePoint;
    public GT_TransformType m_eTransformType;
    public float m_fRidePoint;
    public float m_fRideMaxPoint;
    protected bool m_bPossibleRide;
    protected int m_iBossGaugeGetValue, m_iBossGaugeMaxValue;
    protected bool m_bPVPFlag;
    protected bool m_bCameraState = true;
    public List<G_SkillUseCtrl> m_vSkillUseList = [];
    public List<G_BuffCtrl> m_vBuffList = [];
    public List<G_DebuffCtrl> m_vDebuffList = [];
    protected G_UserGrowthData? m_vUserGrowthData;
    public G_MainCameraProduction? m_vCameraProduction;

    /// <summary>Carries the cameras. Active while they look at the fight.</summary>
    public SceneObject? m_vMainCameraAnchor;
    public G_CharacterUnitStatus? m_vStatus;

    public int a_iBossGaugeMaxValue => m_iBossGaugeMaxValue;
    public int a_iCurrentBossChallengePoint => m_iCurrentBossChallengePoint;
    public GT_TransformType a_eTransformType { get => m_eTransformType; set => m_eTransformType = value; }
    public float a_fRidePoint { get => m_fRidePoint; set => m_fRidePoint = value; }
    public float a_fRideMaxPoint => m_fRideMaxPoint;
    public bool a_bPossibleRide { get => m_bPossibleRide; set => m_bPossibleRide = value; }
    public bool a_bPVPFlag { get => m_bPVPFlag; set => m_bPVPFlag = value; }
    public bool a_bCameraState => m_bCameraState;
    public int a_iCameraPosition { get; set; }
    public List<G_SkillUseCtrl> a_vSkillUseList { get => m_vSkillUseList; set => m_vSkillUseList = value; }
    public List<G_BuffCtrl> a_vBuffList { get => m_vBuffList; set => m_vBuffList = value; }
    public List<G_DebuffCtrl> a_vDebuffList { get => m_vDebuffList; set => m_vDebuffList = value; }
    public G_CharacterUnitStatus? a_vStatus => m_vStatus;
    public SceneObject? a_vMainCameraAnchor => m_vMainCameraAnchor;
    public G_UserGrowthData? a_vUserGrowthData { get => m_vUserGrowthData; set => m_vUserGrowthData = value; }
    public G_MainCameraProduction? a_vCameraProduction => m_vCameraProduction;

    /// <param name="vCamera">Hung on the character; null for the opponent of a duel.</param>
    public void Init(GT_TeamType eTeam, SceneObject? vCamera) { }

    public void SetState(GT_STATE eState, bool bForce) { }
    public void SetForceState(GT_STATE eState) { }
    public void ForcedUpdateState() { }
    public void SetAIUpdateState(bool bState) { }
    public void StartBossFight(GT_Direction eSide) { }
    public void Hit(G_UnitBase vAttacker) { }
    public void UpdateAttackSpeed() { }
    public void UpdateMoveSpeed() { }
    public void UpdateMaxHP() { }
}
