/*
 * Runs a summon from the touch to the closed result. The buy buttons, a watched ad and the
 * result's repeat all end in StartSpawn, which checks the level's row and the rubies, pays, lets
 * Draw fill one of two result stores and Learn add experience, and only then opens the popup. The
 * popup's callbacks lead back here: closing it ends the automatic repeat, while SpawnAgain starts
 * the next round.
 */
namespace Lanternfall;

// A summon: all is paid, drawn, owned and saved within one step, before the lantern flares and the first card is shown.
public partial class G_Mirt_UIPopupSummon
{
    G_UIPopupSpawnReward? m_vSpawnRewardPopup;
    List<int> m_vSpawnResultList = [];

    /// <summary>Of ten times as many summons only the sums are shown.</summary>
    OrderedDictionary<int, int> m_dicSpawnLargeCapacity = [];

    public void OnTouchedSpawn_1(bool bRestart) => Spawn(GT_UISpawnCountType.Type_1, m_iCurrentSpawnCost_1, m_iCurrentSpawnCount_1, bRestart);
    public void OnTouchedSpawn_2(bool bRestart) => Spawn(GT_UISpawnCountType.Type_2, m_iCurrentSpawnCost_2, m_iCurrentSpawnCount_2, bRestart);

    /// <summary>
    /// A repeat may pass the touch lock, which stays on for 0.3 seconds after the result is shown;
    /// a fresh touch may not.
    /// </summary>
    void Spawn(GT_UISpawnCountType eType, int iCost, int iCount, bool bRestart)
    {
        if (m_bPoolInitComplete && (bRestart || !m_vTouchLock.ActiveSelf))
            StartRoutine(StartSpawn(eType, iCost, iCount, bRestart));
    }

    /// <param name="bRestart">Straight from the last result, without the lantern's flare.</param>
    IEnumerator StartSpawn(GT_UISpawnCountType eType, int iCost, int iCount, bool bRestart)
    {
        // The row is chosen before Learn can raise the level, so a summon is drawn with the odds
        // of the level it started on.
        var vUser = Player.a_vUserShopData.m_dicSpawnData.GetValueOrDefault(m_eTab);
        G_SummonData? vRow = null;
        if (vUser is not null)
            G_Calculator.GetSpawnDataByLevel(m_eTab, vUser.m_iLevel, ref vRow);
        if (vRow is null)
            yield break;
        if (G_Calculator.GetShortage(GT_CurrencyType.Ruby, iCost) is { } strShortage)
        {
            RefuseSpawn(strShortage);
            yield break;
        }
        m_vTouchLock.SetActive(true);
        // No yield stands between the payment and the upload request, so no frame passes with the
        // rubies gone and nothing drawn. New waits belong below Ask. The finally unlocks the
        // screen also when a step throws.
        try
        {
            Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Ruby, -iCost, GT_UIContentsType.All, null, true);
            Draw(vRow, iCount);
            Learn(vUser!, vRow, iCount);
            Host.Current.Store.Flush();
            m_vUpload.Ask();
            if (!bRestart)
            {
                SetAuto(false);
                PlayStart();
                G_SoundManager.a_instance.Play("summon_start", _cooltime: true);
                yield return Wait.Seconds(1);
            }
            ShowSpawnRewardPopup(eType);
            yield return Wait.Seconds(0.3f);
        }
        finally
        {
            m_vTouchLock.SetActive(false);
        }
    }

    protected virtual void PlayStart() => m_vSummonStartVFX.PlayParticle();

    void RefuseSpawn(string strReason)
    {
        // SpawnAgain has already removed the result when a repeat meets a shortage, so the
        // automatic state must end here; no popup is left whose closing would end it.
        if (Player.a_vUserLocalData.m_bAutoSummonState)
        {
            Server.a_bSaveFlag = true;
            SetAuto(false);
        }
        ShowToast(strReason, 1);
    }

    static void SetAuto(bool bOn)
    {
        Player.a_vUserLocalData.m_bAutoSummonState = bOn;
        Player.SaveUserLocalData();
    }

    void Draw(G_SummonData vRow, int iCount)
    {
        // New collections instead of cleared ones, because the last popup was handed the old.
        m_vSpawnResultList = [];
        m_dicSpawnLargeCapacity = [];
        // The locals share their objects with the fields, so what the calculator adds in place
        // reaches the fields. Only one of the two is filled, and the same switch picks it again
        // when the goods are given.
        List<int>? vList = m_vSpawnResultList;
        OrderedDictionary<int, int>? dicCounts = m_dicSpawnLargeCapacity;
        for (int i = 0; i < iCount; i++)
            if (m_bCount_10times)
                G_Calculator.GetProbabilityGachaResult_Stack(vRow.a_iRewardID, ref dicCounts);
            else
                G_Calculator.GetProbabilityGachaResult(vRow.a_iRewardID, ref vList);
        var eCode = m_bCount_10times
            ? Player.OnGiveRewardByProbability(ref m_dicSpawnLargeCapacity, false)
            : Player.OnGiveRewardByProbability(ref m_vSpawnResultList);
        if (eCode != GT_GlobalResultCode.SUCCESS)
        {
            EditorLog($"G_Mirt_UIPopupSummon :: Draw :: {eCode} of reward {vRow.a_iRewardID}", 2);
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eCode);
        }
        SaveDrawn();
    }

    protected virtual void SaveDrawn()
    {
        if (m_eTab == GT_SpawnTabType.Skill)
            Player.SaveAndFlagSkills();
        else
            Player.SaveAndFlagEquipment();
    }

    /// <summary>A summon brings one level at most. At the top, experience goes on to pay for rewards.</summary>
    void Learn(G_UserSpawnData vUser, G_SummonData vRow, int iCount)
    {
        // With 90 experience, 300 summons and a row that asks for 100, the sum is 390: the level
        // rises by one and 290 stay. That rest is measured against the next level's row only at
        // the next summon.
        vUser.m_iExp = Numbers.Add(vUser.m_iExp, iCount);
        if (vUser.m_iExp >= vRow.a_iExp && vUser.m_iLevel < G_Calculator.GetSpawnMaxLevel(m_eTab))
        {
            vUser.m_iLevel++;
            vUser.m_iExp = ExpAfterLevel(vUser.m_iExp - vRow.a_iExp);
        }
        Player.SaveAndFlagShop();
        UpdateUserSpawnData();
        LogLevel();
        // Reported twice: for the mission of the tab's own kind, and for the one that counts
        // summons of every kind.
        Player.a_vUserMissionData.Report(G_SummonKind.Of(m_eTab).a_eMission, iCount);
        Player.a_vUserMissionData.Report(GT_MissionType.Spawn, iCount);
    }

    protected virtual int ExpAfterLevel(int iRest) => iRest;

    protected virtual void LogLevel() =>
        G_ServerLogger.Insert("Mirt-update-summon-level", () => ["SUMMON_INFO", Player.a_vUserShopData.GetSendServerData_Spawn(), "STORE", "GOOGLE"]);

    void ShowSpawnRewardPopup(GT_UISpawnCountType eType)
    {
        // An open result isn't replaced, so DeleteRewardPopup has to come before the next one, as
        // in SpawnAgain.
        if (m_vSpawnRewardPopup != null)
            return;
        m_vSpawnRewardPopup = CreateUI<G_UIPopupSpawnReward>(a_vTemplates.Result, Object);
        if (m_vSpawnRewardPopup == null)
            return;
        // The switch must still stand as it did in Draw, since it tells which store was filled.
        if (m_bCount_10times)
            m_vSpawnRewardPopup.ResetPopup(m_eTab, eType, OnRewardClosed, () => SpawnAgain(eType), m_dicSpawnLargeCapacity);
        else
            m_vSpawnRewardPopup.ResetPopup(m_eTab, eType, OnRewardClosed, () => SpawnAgain(eType), m_vSpawnResultList);
    }

    void OnRewardClosed()
    {
        DeleteRewardPopup();
        Player.a_vUserLocalData.m_bAutoSummonState = false;
        Server.a_bSaveFlag = true;
    }

    /// <summary>
    /// A summon for an ad has the type None, so asking for a repeat only closes its result.
    /// </summary>
    void SpawnAgain(GT_UISpawnCountType eType)
    {
        DeleteRewardPopup();
        if (eType == GT_UISpawnCountType.Type_1)
            OnTouchedSpawn_1(true);
        else if (eType == GT_UISpawnCountType.Type_2)
            OnTouchedSpawn_2(true);
    }

    void DeleteRewardPopup()
    {
        if (m_vSpawnRewardPopup != null)
            // At once: the next result takes its place without a flicker.
            m_vSpawnRewardPopup.Object.Remove();
        m_vSpawnRewardPopup = null;
    }
}
