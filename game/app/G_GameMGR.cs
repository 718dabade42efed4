namespace Lanternfall;

public partial class G_GameMGR : G_SimpleMGR<G_GameMGR>
{
    /// <summary>Null outside the game scene.</summary>
    public G_UIGameSceneCtrl? m_vGameSceneCtrl;

    public GT_FieldType m_eGameMode;
    public GT_FieldSubType m_eSubType;

    /// <summary>Runes of the older form were read: the loading sequence converts them.</summary>
    public bool m_bUpdateRuneInfo;
    public bool a_bUpdateRuneInfo { get => m_bUpdateRuneInfo; set => m_bUpdateRuneInfo = value; }

    public readonly G_OverlevelEffectBase m_vOverlevelEffectBase = new();
    public readonly G_OverlevelEffectData m_vOverlevelEffectData = new();
    public bool m_bRemainExchangeEventProduct;

    /// <summary>What the last summon gave.</summary>
    public List<G_UIRewardInfoClass>? a_vCommonRewardInfoList;

    /// <summary>Products that were bought with the store's points and are still to be given.</summary>
    public List<int>? a_vGooglePlayPointsRewardList;
}
