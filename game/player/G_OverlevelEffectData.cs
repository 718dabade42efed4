namespace Lanternfall;

/// <summary>
/// Sum of all overlevels held, by kind, so that the stats need not walk the whole inventory. Refreshed at
/// the game's start and after an overlevel-up of the kind.
/// </summary>
public class G_OverlevelEffectData
{
    public int m_iOverlevelWeapon, m_iOverlevelHelmet, m_iOverlevelArmor, m_iOverlevelRing, m_iOverlevelNeckless;
    public int m_iOverlevelSkill, m_iOverlevelPet, m_iOverlevelWing;

    public int a_iOverlevelWeapon { get => m_iOverlevelWeapon; set => m_iOverlevelWeapon = value; }
    public int a_iOverlevelHelmet { get => m_iOverlevelHelmet; set => m_iOverlevelHelmet = value; }
    public int a_iOverlevelArmor { get => m_iOverlevelArmor; set => m_iOverlevelArmor = value; }
    public int a_iOverlevelRing { get => m_iOverlevelRing; set => m_iOverlevelRing = value; }
    public int a_iOverlevelNeckless { get => m_iOverlevelNeckless; set => m_iOverlevelNeckless = value; }
    public int a_iOverlevelSkill { get => m_iOverlevelSkill; set => m_iOverlevelSkill = value; }
    public int a_iOverlevelPet { get => m_iOverlevelPet; set => m_iOverlevelPet = value; }
    public int a_iOverlevelWing { get => m_iOverlevelWing; set => m_iOverlevelWing = value; }

    public void Clear() => m_iOverlevelWeapon = m_iOverlevelHelmet = m_iOverlevelArmor = m_iOverlevelRing =
        m_iOverlevelNeckless = m_iOverlevelSkill = m_iOverlevelPet = m_iOverlevelWing = 0;

    public void UpdateWeaponInfo() => m_iOverlevelWeapon = SumMounts(GT_EquipmentType.Weapon);
    public void UpdateHelmetInfo() => m_iOverlevelHelmet = SumMounts(GT_EquipmentType.Helmet);
    public void UpdateArmorInfo() => m_iOverlevelArmor = SumMounts(GT_EquipmentType.Armor);
    public void UpdateRingInfo() => m_iOverlevelRing = SumMounts(GT_EquipmentType.Ring);
    public void UpdateNecklessInfo() => m_iOverlevelNeckless = SumMounts(GT_EquipmentType.Neckless);

    public void UpdateSkillInfo()
    {
        List<int>? vSkills = null;
        G_SkillData.GetSkillApplyTypeList(GT_SkillApplyType.Active, ref vSkills);
        var dicOwned = Player.a_vUserSkillOwnedData.m_dicHasSkillList;
        m_iOverlevelSkill = Add((vSkills ?? []).Select(iID => dicOwned.GetValueOrDefault(iID)?.m_iOverLevel ?? 0));
    }

    public void UpdatePetInfo() =>
        m_iOverlevelPet = Sum(Player.a_vUserEquipmentData.m_dicSupportUnits, Rows<G_SupportUnitData>());
    public void UpdateWingInfo() => m_iOverlevelWing = Sum(Player.a_vUserEquipmentData.m_dicWings, Rows<G_WingData>());

    static int SumMounts(GT_EquipmentType eType)
    {
        List<G_EquipmentData>? vRows = null;
        G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
        return Sum(Player.a_vUserEquipmentData.m_dicMounts, vRows ?? []);
    }

    // Looks only: asking for an item must not add it to the record.
    static int Sum<T>(Dictionary<int, T> dicOwned, IEnumerable<G_GlobalDataClass> vRows) where T : G_EquipmentBase =>
        Add(vRows.Select(vRow => dicOwned.GetValueOrDefault(vRow.a_iID)?.m_iOverLevel ?? 0));

    // The game starts with these sums: no number in a record may keep it from that.
    static int Add(IEnumerable<int> vOverlevels) => vOverlevels.Aggregate(0, Numbers.Add);
}

/// <summary>The highest overlevel sums that each kind could reach.</summary>
public class G_OverlevelEffectBase
{
    public int m_iMaxWeapon, m_iMaxHelmet, m_iMaxArmor, m_iMaxRing, m_iMaxNeckless, m_iMaxSkill, m_iMaxPet, m_iMaxWing;

    public int a_iMaxWeapon { get => m_iMaxWeapon; set => m_iMaxWeapon = value; }
    public int a_iMaxHelmet { get => m_iMaxHelmet; set => m_iMaxHelmet = value; }
    public int a_iMaxArmor { get => m_iMaxArmor; set => m_iMaxArmor = value; }
    public int a_iMaxRing { get => m_iMaxRing; set => m_iMaxRing = value; }
    public int a_iMaxNeckless { get => m_iMaxNeckless; set => m_iMaxNeckless = value; }
    public int a_iMaxSkill { get => m_iMaxSkill; set => m_iMaxSkill = value; }
    public int a_iMaxPet { get => m_iMaxPet; set => m_iMaxPet = value; }
    public int a_iMaxWing { get => m_iMaxWing; set => m_iMaxWing = value; }

    public void Clear() => m_iMaxWeapon = m_iMaxHelmet = m_iMaxArmor = m_iMaxRing = m_iMaxNeckless = m_iMaxSkill = m_iMaxPet = m_iMaxWing = 0;
}
