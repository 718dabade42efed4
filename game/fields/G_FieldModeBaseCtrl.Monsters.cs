namespace Lanternfall;

// Monsters come from a pool and give loot when they fall.
public abstract partial class G_FieldModeBaseCtrl
{
    /// <param name="vOnDie">Told whether the monster was only cleared away.</param>
    /// <param name="iAddLevel">On top of the stage's level.</param>
    protected G_MonsterUnit? SpawnMonster(G_MonsterData vData, Vector3 vPosition, Action<bool>? vOnDie, int iAddLevel, bool bSpawnFX)
    {
        if (m_vCurrentStageData is not { } vStage)
            return null;
        var vObject = G_GameMGR.a_instance.GetPoolingObject(GT_PoolType.Monster, a_vFieldMGR.m_vSpawnPoolObject);
        if (vObject == null || vObject.GetComponent<G_MonsterUnit>() is not { } vMonster)
            return null;
        vObject.SetActive(true);
        vObject.Position = vPosition;
        vMonster.ResetUnit();
        vMonster.Init(GT_TeamType.Enemy, vStage.a_iLevel + iAddLevel, vData, OnDie, () => G_GameMGR.a_instance.ReturnPoolingObject(GT_PoolType.Monster, vObject));
        if (bSpawnFX)
            vMonster.PlaySpawnVFX();
        if (a_vFieldMGR.GetTargetEnemy(vPosition, vMonster.GetTargetUnitType(), false) is G_CharacterUnit vCharacter)
            vMonster.m_vTarget = vCharacter;
        m_iCurSpawnCount++;
        a_vFieldMGR.m_vEnemyList.Add(vMonster);
        return vMonster;

        void OnDie(bool bForce)
        {
            a_vFieldMGR.m_vEnemyList.Remove(vMonster);
            m_iCurSpawnCount--;
            vOnDie?.Invoke(bForce);
            OnMonsterDie(vMonster, vData, bForce);
        }
    }

    /// <summary>For every monster of the mode, also for those that are only cleared away.</summary>
    protected virtual void OnMonsterDie(G_MonsterUnit vMonster, G_MonsterData vData, bool bForce)
    {
        G_GameFieldMGR.a_vCharUnit?.AddRidePoint();
    }

    /// <returns>Whether the goal of the stage is reached.</returns>
    protected bool AddKillPoint(G_StageData vStage)
    {
        int iSum = m_iStageKillPoint + vStage.a_iKillPoint;
        m_iStageKillPoint = Math.Min(iSum, vStage.a_iGoalPoint);
        return iSum >= vStage.a_iGoalPoint;
    }

    /// <summary>Somewhere in one of the map's spawn areas.</summary>
    protected Vector3 GetNormalSpawnPosition()
    {
        if (m_vFieldCtrl == null || m_vFieldCtrl.a_arraySpawnPoints is not { Length: > 0 } vAreas)
            return default;
        return GetSpawnPosition(vAreas[Chance.Range(0, vAreas.Length)]);
    }

    protected static Vector3 GetSpawnPosition(SphereCollider vArea) =>
        Vector3.Transform(vArea.Center, vArea.Object.WorldMatrix) + Chance.InsideSphere() * new Vector3(vArea.Radius, 0, vArea.Radius);

    /// <summary>Removes all monsters without a reward.</summary>
    protected void ClearAllMonster()
    {
        var vEnemies = a_vFieldMGR.m_vEnemyList;
        while (vEnemies.Count > 0)
        {
            var vEnemy = vEnemies[0];
            if (vEnemy != null && vEnemy is G_MonsterUnit vMonster)
                vMonster.ForceKill();
            // A monster that is dead already doesn't leave the list by itself.
            if (vEnemies.Count > 0 && ReferenceEquals(vEnemies[0], vEnemy))
                vEnemies.RemoveAt(0);
        }
    }

    protected void UpdateStopAllMonster()
    {
        foreach (var vEnemy in a_vFieldMGR.m_vEnemyList)
            if (vEnemy != null)
                vEnemy.a_bAIUpdate = false;
    }

    /// <summary>Gives the loot of a kill; the list is made by the first drop.</summary>
    protected virtual void ApplyReward(int iLootGroupID, ref List<G_UILootInfoClass>? vRetData, bool bHotTime)
    {
        bool bDouble = bHotTime && G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal;
        G_Calculator.RollLoot(iLootGroupID, bDouble ? G_Constant.m_iHotTimeMultipleRatio : 1, ref vRetData);
    }
}
