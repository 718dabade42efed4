namespace Lanternfall;

public partial class G_GameFieldMGR : G_SimpleMGR<G_GameFieldMGR>
{
    /// <summary>The player's character; null when no field runs.</summary>
    public G_CharacterUnit? m_vCharUnit;

    /// <summary>Balances have changed: they are saved every few seconds.</summary>
    public bool m_bIdleCurrencySaveFlag;

    public G_FieldNormalModeCtrl? m_vFieldNormalCtrl;
    public G_FieldConquestModeCtrl? m_vFieldConquestCtrl;
    public G_FieldDungeonModeCtrl? m_vFieldDungeonCtrl;
    public G_FieldWingTrialModeCtrl? m_vFieldWingTrialCtrl;
}
