/*
 * Runs the character's basic attack, on foot as a combo of three motions and on a pet as single
 * swings. Timing comes from skeleton events, so SetAttackEvent has to be called again whenever the
 * character mounts or dismounts. HandleAttackEvent filters these events, lets ProcessAttack hit
 * everybody in reach and picks the finish that suits the way of fighting. m_bAttackProcess,
 * m_vTrackEntry and the waiting routine describe the current swing and are cleared together when
 * it finishes. UpdateCombo counts the pause between swings.
 */
namespace Lanternfall;

// A swing: Attack -> IAttack -> the motion plays -> its event deals the hit and starts CheckAttackFinish -> the
// motion ends -> the next swing or IDLE.
public partial class G_CharacterUnit
{
    const int m_iMaxAttackMotion_Normal = 2, m_iMaxAttackMotion_PetRiding = 2;
    /// <summary>
    /// Motions, events and swing effects share one index: position 1 is "atk_2",
    /// SKELETON_EVENT_ATTACK_2 and the second effect.
    /// </summary>
    static readonly string[] m_arrayAttackMotions = ["atk_1", "atk_2", "atk_3"];
    static readonly string[] m_arrayAttackEvents = [G_Constant.SKELETON_EVENT_ATTACK_1, G_Constant.SKELETON_EVENT_ATTACK_2, G_Constant.SKELETON_EVENT_ATTACK_3];

    /// <summary>The motion of the swing that has dealt its hit.</summary>
    protected FigureEntry? m_vTrackEntry;

    /// <summary>Waits for the end of that motion.</summary>
    protected Routine? m_enumeratorCheckAnimationEnd;

    /// <summary>The swing has dealt its hit: further events of it are ignored.</summary>
    protected bool m_bAttackProcess;

    /// <summary>
    /// The first is the index of the running swing until that has finished, then of the following
    /// one. The second is the highest index allowed, not a count.
    /// </summary>
    protected int m_iNextAttackMotion, m_iMaxAttackMotion;

    /// <summary>Seconds without a swing after which the combo begins anew.</summary>
    protected float m_fCheckAttackMotionTime = 2;
    protected float m_fCheckAttackMotionTimer;
    /// <summary>
    /// True while the pause after a swing is being timed. Meanwhile HandleAttackEvent accepts only
    /// the numbered event that matches m_iNextAttackMotion.
    /// </summary>
    protected bool m_bCheckInitAttackMotion;

    /// <summary>The arc of each motion.</summary>
    protected G_PlayParticle[] m_arraySwingVFX = [];

    // Filled anew for each unit that is hit.
    protected readonly List<BigInteger> m_vDamage = [];
    protected readonly List<GT_AttackDamageType> m_vDamageTypeList = [];

    protected override void Attack()
    {
        if (m_bAttackable)
            StartRoutine(IAttack(0, null));
    }

    protected override IEnumerator IAttack(float fTiming, Action? vOnFX)
    {
        if (!m_bAlive || !IsTargetExist() || m_eState is GT_STATE.ATTACK or GT_STATE.TRANSFORM)
            yield break;
        m_bAttackable = false;
        SetTargetDirection(m_vTarget!.Object.Position);
        SetState(GT_STATE.ATTACK, false);
    }

    /// <summary>
    /// Stops the combo timer first, or a long swing could be reset to the first motion halfway. On
    /// foot the weapon plays the same motion at the same speed, to stay in step with the body.
    /// </summary>
    void PlayAttackMotion()
    {
        StopComboTimer();
        if (m_iNextAttackMotion >= m_arrayAttackMotions.Length)
            return;
        string strMotion = m_arrayAttackMotions[m_iNextAttackMotion];
        SetAnimation(strMotion, false, m_fAttackSpeed, 1, (int)GT_SkeletonTrackIndex.Character);
        if (IsRiding)
            return;
        Play(m_vWeaponSkeleton, GT_SkeletonTrackIndex.Weapon, strMotion, false, m_fAttackSpeed);
    }

    /// <summary>Listens to who swings: the weapon, or the pet that is ridden.</summary>
    protected void SetAttackEvent()
    {
        // Everything is removed before anything is added, so repeated calls don't subscribe twice
        // and the former source falls silent. Removing a handler that isn't there does nothing.
        m_vPetSkeleton.Happened -= HandleAttackEvent;
        m_vPetSkeleton.Happened -= HandleBodyEvent;
        m_vWeaponSkeleton.Happened -= HandleAttackEvent;
        if (m_vSkeleton != null)
            m_vSkeleton.Happened -= HandleBodyEvent;
        if (IsRiding)
        {
            m_vPetSkeleton.Happened += HandleAttackEvent;
            m_vPetSkeleton.Happened += HandleBodyEvent;
            return;
        }
        m_vWeaponSkeleton.Happened += HandleAttackEvent;
        if (m_vSkeleton != null)
            m_vSkeleton.Happened += HandleBodyEvent;
    }

    protected void HandleBodyEvent(FigureEntry vEntry, FigureEvent vEvent)
    {
        // Both must hold: a state of SKILL or ATTACK, and a motion whose name contains "atk" or
        // "_skill".
        if (m_eState is not (GT_STATE.SKILL or GT_STATE.ATTACK) || !vEntry.Motion.Contains("atk") && !vEntry.Motion.Contains("_skill"))
            return;
        if (vEvent.Name == G_Constant.SKELETON_EVENT_SKILL_MOTION_END)
            EndSkillMotion();
        else if (vEvent.Name is G_Constant.SKELETON_EVENT_ATTACK_WING_1 or G_Constant.SKELETON_EVENT_ATTACK_WING_2)
            PlaceWeapon(vEvent.Name);
    }

    protected void HandleAttackEvent(FigureEntry vEntry, FigureEvent vEvent)
    {
        // With the AI off, any event just sends the character back to IDLE, without a hit.
        if (!m_bAIUpdate)
        {
            SetState(GT_STATE.IDLE);
            return;
        }
        // When riding, the events come from the pet on the Character track, otherwise from the
        // weapon on its own. Dash states and motions may deal a hit too.
        if (vEntry.Track != (int)(IsRiding ? GT_SkeletonTrackIndex.Character : GT_SkeletonTrackIndex.Weapon)
            || m_eState is not (GT_STATE.ATTACK or GT_STATE.DASH_READY or GT_STATE.DASH_MOVE)
            || m_bAttackProcess || !vEntry.Motion.Contains("atk") && !vEntry.Motion.Contains("dash"))
            return;
        // These only change where the weapon is drawn; they neither hit nor use up the swing.
        if (vEvent.Name is G_Constant.SKELETON_EVENT_ORDER_CHANGE or G_Constant.SKELETON_EVENT_ORDER_CHANGE_END)
        {
            if (vEvent.Text == "weapon")
                PlaceWeapon(vEvent.Name);
            return;
        }
        Action vOnFinished;
        // IndexOf gives -1 for a name that isn't an attack event, and such events are dropped.
        if (vEvent.Name == G_Constant.SKELETON_EVENT_RIDING_ATTACK)
            vOnFinished = FinishAttackRiding;
        else if (Array.IndexOf(m_arrayAttackEvents, vEvent.Name) is >= 0 and var iMotion && (!m_bCheckInitAttackMotion || iMotion == m_iNextAttackMotion))
            vOnFinished = FinishAttackNormal;
        else
            return;
        m_vTrackEntry ??= vEntry;
        ProcessAttack();
        if (m_enumeratorCheckAnimationEnd is null or { Ended: true })
            m_enumeratorCheckAnimationEnd = StartRoutine(CheckAttackFinish(vOnFinished));
    }

    IEnumerator CheckAttackFinish(Action vOnFinished)
    {
        if (m_vTrackEntry is null)
            yield break;
        // A motion without "atk" in its name, such as a dash, isn't waited for and finishes
        // straight away.
        while (m_vTrackEntry is { Complete: false } vEntry && vEntry.Motion.Contains("atk"))
            yield return null;
        vOnFinished();
    }

    /// <summary>
    /// Has to run before the next swing: ??= in HandleAttackEvent would otherwise keep the old,
    /// completed entry, and the new swing would end without waiting.
    /// </summary>
    void ForgetSwing()
    {
        StopRoutine(m_enumeratorCheckAnimationEnd);
        m_enumeratorCheckAnimationEnd = null;
        m_vTrackEntry = null;
    }

    void FinishAttackNormal()
    {
        // A new target is sought only if the old one is gone or out of reach; the test is then
        // repeated, since the search may find nobody near enough.
        if (!IsTargetExist() || !IsAttackable())
            m_vTarget = FindTarget();
        bool bGoOn = IsTargetExist() && IsAttackable();
        if (bGoOn)
            SetTargetDirection(m_vTarget!.Object.Position);
        ForgetSwing();
        if (m_bAlive)
        {
            // With a maximum of 2 this goes 0, 1, 2 and back to 0. It moves on before SetState, so
            // the next swing doesn't repeat the motion.
            m_iNextAttackMotion = m_iNextAttackMotion < m_iMaxAttackMotion ? m_iNextAttackMotion + 1 : 0;
            if (bGoOn && m_bAIUpdate)
            {
                SetState(GT_STATE.ATTACK, false);
            }
            else
            {
                SetState(GT_STATE.IDLE, false);
                m_bCheckInitAttackMotion = true;
            }
        }
        // Last, or a late event of the old motion would hit once more.
        m_bAttackProcess = false;
    }

    /// <summary>
    /// No combo step and no search for a target: a ridden swing always leads to IDLE if the
    /// character lives.
    /// </summary>
    void FinishAttackRiding()
    {
        ForgetSwing();
        if (m_bAlive)
            SetState(GT_STATE.IDLE, false);
        m_bAttackProcess = false;
    }

    /// <summary>
    /// With a limit of 2 seconds, a pause of 1.5 continues the combo and one of 2 starts again at
    /// the first motion.
    /// </summary>
    void UpdateCombo()
    {
        if (!m_bCheckInitAttackMotion)
            return;
        m_fCheckAttackMotionTimer += Time.FixedStep;
        if (m_fCheckAttackMotionTimer < m_fCheckAttackMotionTime)
            return;
        StopComboTimer();
        m_iNextAttackMotion = 0;
    }

    void StopComboTimer()
    {
        m_bCheckInitAttackMotion = false;
        m_fCheckAttackMotionTimer = 0;
    }

    /// <summary>Hits everybody in reach.</summary>
    protected override void ProcessAttack()
    {
        m_bAttackProcess = true;
        // On foot there must be a swing effect for each index up to the maximum.
        if (!IsRiding)
            m_arraySwingVFX[m_iNextAttackMotion].PlayParticle();
        G_GameMGR.a_vGameSceneCtrl?.OnCameraShake(0.07f, 0.2f, 0);
        var vHit = G_GameFieldMGR.a_instance.GetNearbyEnemys(GetTargetUnitType(), Object.Position, m_fAttackRange + m_fBonusAttackRange, 0);
        foreach (var vTarget in vHit ?? [])
            if (vTarget != null)
                Strike(vTarget);
    }

    void Strike(G_UnitBase vTarget)
    {
        // Damage is computed here for monsters only; another character is handed the attacker
        // instead.
        BigInteger iDamage = 0;
        var eType = GT_AttackDamageType.Normal;
        if (vTarget is G_MonsterUnit)
            iDamage = m_vStatus.GetAttackDamage(out eType, vTarget);
        // Checked before Hit, so the blow that kills still gets its sound and number.
        if (vTarget.m_bAlive)
        {
            G_SoundManager.a_instance.PlayOnGame("DAMAGE_SOUND", true);
            ShowDamage(vTarget, iDamage, eType, 1);
        }
        if (vTarget is G_MonsterUnit vMonster)
        {
            vMonster.Hit(iDamage, true);
            // Every type that the enum places after Normal counts as critical here.
            if (eType > GT_AttackDamageType.Normal)
                vMonster.PlayCriticalVFX();
        }
        else if (vTarget is G_CharacterUnit vCharacter)
        {
            vCharacter.Hit(this);
            TellArena(iDamage);
        }
    }

    /// <summary>
    /// Repeats the same damage iTimes. The shared lists themselves are passed on, so a receiver
    /// that kept them would see the next target's values.
    /// </summary>
    void ShowDamage(G_UnitBase vTarget, BigInteger iDamage, GT_AttackDamageType eType, int iTimes)
    {
        m_vDamage.Clear();
        m_vDamageTypeList.Clear();
        for (int i = 0; i < iTimes; i++)
        {
            m_vDamage.Add(iDamage);
            m_vDamageTypeList.Add(eType);
        }
        G_GameMGR.a_vGameSceneCtrl?.ShowDamage(m_vDamageTypeList, m_vDamage, vTarget);
    }

    void TellArena(BigInteger iDamage)
    {
        var vArena = G_GameFieldMGR.a_instance.m_vFieldArenaCtrl;
        if (vArena == null)
            return;
        // Credited to the side of the attacker, not of the one who was hit.
        if (IsPlayer)
            vArena.AddPlayerCharDamage(iDamage);
        else
            vArena.AddEnemyCharDamage(iDamage);
    }
}
