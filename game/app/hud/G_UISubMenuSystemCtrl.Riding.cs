namespace Lanternfall;

// Dash and mount.
public partial class G_UISubMenuSystemCtrl
{
    protected G_UIRideButtonCtrl m_vButton_ride;
    protected G_UIDashButtonCtrl m_vButton_dash;

    /// <summary>The guide's hand at the mount.</summary>
    protected SceneObject? m_vObject_ride_helper;

    static G_CharacterUnit? a_vCharacter => G_GameFieldMGR.a_vCharUnit;

    public void HideDashButton()
    {
        m_vButton_dash.HideUI();
    }

    /// <summary>Who leads no pet has nothing to mount.</summary>
    /// <param name="bInitPoint">Whether the gauge is lost then.</param>
    public void UpdatePetRideActive(bool bInitPoint)
    {
        bool bPet = Player.a_vUserGrowthData.GetCurrentPresetLeaderPet() > 0;
        m_vButton_ride.Object.SetActive(bPet);
        if (bPet)
        {
            m_vButton_ride.ResetCtrl();
            UpdateGuideHelper();
            // The gauge may have filled before anybody led.
            if (!bInitPoint && Player.a_vUserLocalData.a_bSkillAutoState)
                AutoPetRide();
        }
        else if (bInitPoint && a_vCharacter is { } vCharacter)
        {
            (vCharacter.a_fRidePoint, vCharacter.a_bPossibleRide) = (0, false);
        }
    }

    public void UpdatePetRideGauge()
    {
        m_vButton_ride.UpdateCtrl();
    }

    /// <summary>The hero has mounted: the gauge shows the time that is left.</summary>
    public void StartPetHoldingTime()
    {
        m_vButton_ride.StartHoldingTime();
    }

    public void StartUpdatePetHolingTime() => RunHoldingTime(true);
    public void StopUpdatePetHoldingTime() => RunHoldingTime(false);

    void RunHoldingTime(bool bRun)
    {
        m_vButton_ride.a_bSubGauge = bRun;
    }

    void UpdateSystemCtrl()
    {
        if (m_vButton_ride.a_bSubGauge)
            m_vButton_ride.UpdateSubGauge(Time.FixedStep);
    }

    /// <summary>Without a touch, where skills are used by themselves.</summary>
    public void AutoPetRide()
    {
        if (a_vCharacter is { a_bPossibleRide: true } vCharacter && Player.a_vUserGrowthData.GetCurrentPresetLeaderPet() > 0)
            Mount(vCharacter);
    }

    public void OnTouchedPetRide()
    {
        if (a_vCharacter is not { } vCharacter)
            return;
        if (!vCharacter.a_bPossibleRide)
        {
            ShowToast("text_key_desc_pet_ride_condition");
        }
        else if (!Player.a_vUserLocalData.a_bSkillAutoState)
        {
            Mount(vCharacter);
        }
    }

    static void Mount(G_CharacterUnit vCharacter)
    {
        if (G_GameFieldMGR.a_instance.GetCurrentFieldStageEnd() || vCharacter.m_eTransformType == GT_TransformType.Riding || vCharacter.a_bProcessTransforming)
            return;
        vCharacter.ChangePetRiding(true);
        Player.a_vUserMissionData.Report(GT_MissionType.Ride_SupportUnit, 1);
    }

    /// <summary>Points at the mount while the guide quest asks for a ride.</summary>
    public void UpdateGuideHelper()
    {
        if (!Player.a_vUserOptionData.m_bShowQuestGuide)
            HideGuideHelper();
        else if (G_GameMGR.a_vGameSceneCtrl?.m_vAccountSystemUI is not { m_vGuideQuestInfoCtrl: { Alive: true } vGuide })
            return;
        else if (vGuide.a_vData is null)
            HideGuideHelper();
        else if (vGuide.a_vData.a_eType == GT_MissionType.Ride_SupportUnit)
            G_GuideQuest.Point(m_vObject_ride_helper, true);
    }

    public void HideGuideHelper()
    {
        Show(m_vObject_ride_helper, false);
    }
}
