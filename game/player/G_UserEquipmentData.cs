/*
 * Stores the owned items by kind and offers the same few operations for each. The Update...Data
 * methods go through Merge, which creates a missing item and never lowers a level; they serve
 * start items and server documents. The single-value updates, such as UpdateWingLevel, overwrite a
 * value in either direction but only for items already held. Except for costumes, the
 * Update...Data methods drop IDs that have no table row. Runes live in a list instead of a
 * dictionary, because one ID can occur many times.
 */
namespace Lanternfall;

/// <summary>
/// Everything owned that has a level: equipment pieces, runes, wings, costumes, pets, and the enchants of
/// wings. Callers save and flag after a change. The getters whose names say "Exist" only look; the others
/// add a placeholder with count 0 for what isn't there.
/// </summary>
public partial class G_UserEquipmentData : IServerDocument
{
    /// <summary>
    /// The key equals the item's m_iID; GetOrAdd sets both, and code adding entries by hand must do
    /// the same.
    /// </summary>
    public Dictionary<int, G_EquipmentMount> m_dicMounts = [];
    /// <summary>Runes in inventory order.</summary>
    public List<G_EquipmentExtra> m_vExtras = [];
    public Dictionary<int, G_EquipmentWing> m_dicWings = [];
    public Dictionary<int, G_EquipmentCostume> m_dicCostumes = [];
    public Dictionary<int, G_EquipmentSupportUnit> m_dicSupportUnits = [];
    /// <summary>Enchant lines by wing; the place in the list is the slot.</summary>
    public Dictionary<int, List<G_ConfirmedEnchantData>> m_dicWingEnchantDatas = [];
    /// <summary>
    /// Filled from the ID column when a server document is read, and emptied by Clear.
    /// </summary>
    public string m_strInDate = "";

    public Dictionary<int, G_EquipmentMount> a_dicMounts => m_dicMounts;
    public List<G_EquipmentExtra> a_vExtras => m_vExtras;
    public Dictionary<int, G_EquipmentWing> a_dicWings => m_dicWings;
    public Dictionary<int, G_EquipmentCostume> a_dicCostumes => m_dicCostumes;
    public Dictionary<int, G_EquipmentSupportUnit> a_dicSupportUnits => m_dicSupportUnits;
    public Dictionary<int, List<G_ConfirmedEnchantData>> a_dicWingEnchantDatas => m_dicWingEnchantDatas;
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>
    /// Empties the collections without replacing them, so a list or dictionary handed out earlier
    /// is emptied too.
    /// </summary>
    public void Clear()
    {
        m_strInDate = "";
        m_dicMounts.Clear();
        m_vExtras.Clear();
        m_dicWings.Clear();
        m_dicCostumes.Clear();
        m_dicSupportUnits.Clear();
        m_dicWingEnchantDatas.Clear();
    }

    public void SetStartPossession()
    {
        List<G_StartPossessionData>? vRows = null;
        // The list stays null if the call supplies none; the loop then has nothing to do.
        G_StartPossessionData.GetStartPossesionGroupData(GT_StartPossessionType.Item, ref vRows);
        foreach (var vRow in vRows ?? [])
        {
            var (iID, iCount) = (vRow.a_iItemID, vRow.a_iCount);
            if (iCount == 0)
                continue;
            // The kinds without a case of their own, unknown numbers included, go to the mounts,
            // where an ID without a row is dropped.
            switch ((GT_EquipmentType)vRow.a_iDetailType)
            {
                case GT_EquipmentType.Extra:
                    // A count of 3 becomes three runes with a key each, not one rune with count 3.
                    // An unknown ID ends the loop at once, and runes beyond the bag's room are
                    // lost.
                    for (int i = 0; i < iCount && Row<G_ExtragearData>(iID) is not null; i++)
                        CreateRune(G_Calculator.NewGUID(GT_Guid.Rune), iID);
                    break;
                case GT_EquipmentType.Wing:
                    UpdateWingData(iID, 1, 0, false, iCount);
                    break;
                case GT_EquipmentType.SupportUnit:
                    UpdateSupportUnitData(iID, 1, 0, iCount);
                    break;
                case GT_EquipmentType.Costume:
                    UpdateCostumeData(iID, 1, 0, iCount, 0);
                    break;
                default:
                    UpdateMountData(iID, 1, 0, iCount, 0);
                    break;
            }
        }
    }

    /// <summary>Levels only rise, the count is replaced: what a document or a grant says of an item.</summary>
    static T Merge<T>(Dictionary<int, T> dicItems, int iID, int iLevel, int iOverLevel, int iCount) where T : G_EquipmentBase, new()
    {
        var vItem = GetOrAdd(dicItems, iID);
        // An item held at level 12 with count 3 that is merged with level 10 and count 5 ends at
        // level 12 with count 5.
        vItem.m_iLevel = Math.Max(vItem.m_iLevel, iLevel);
        vItem.m_iOverLevel = Math.Max(vItem.m_iOverLevel, iOverLevel);
        vItem.m_iCount = iCount;
        return vItem;
    }

    static T GetOrAdd<T>(Dictionary<int, T> dicItems, int iID) where T : G_EquipmentBase, new()
    {
        // A new item starts with its ID alone. It is a full member of the dictionary from then on,
        // so it is also written to the server.
        if (!dicItems.TryGetValue(iID, out var vItem))
            dicItems.Add(iID, vItem = new T { m_iID = iID });
        return vItem;
    }

    /// <summary>The item, or null with a line in the log.</summary>
    static T? Find<T>(Dictionary<int, T> dicItems, int iID, string strOperation, string strKind) where T : G_EquipmentBase
    {
        // On a miss vItem is null, which callers test with a pattern or a null-conditional call;
        // they then change nothing.
        if (!dicItems.TryGetValue(iID, out var vItem))
            G_Object.EditorLog($"G_UserEquipmentData :: {strOperation} :: Not found user {strKind} data", 2);
        return vItem;
    }

    // Equipment pieces

    public void UpdateMountData(int iID, int iLevel, int iOverLevel, int iCount, float fPotentialValue)
    {
        // Checked before Merge, which would otherwise create an entry for an ID that has no row.
        if (Row<G_EquipmentData>(iID) is null)
            return;
        var vItem = Merge(m_dicMounts, iID, iLevel, iOverLevel, iCount);
        // Like the levels, a potential only rises here; UpdateMountPotentialValue can also lower
        // it.
        vItem.m_fPotentialValue = Math.Max(vItem.m_fPotentialValue, fPotentialValue);
    }

    public void UpdateMountLevel(int iID, int iLevel)
    {
        if (Find(m_dicMounts, iID, nameof(UpdateMountLevel), "mount") is { } vItem)
            vItem.m_iLevel = iLevel;
    }

    public void UpdateMountOverlevel(int iID, int iOverlevel)
    {
        if (Find(m_dicMounts, iID, nameof(UpdateMountOverlevel), "mount") is { } vItem)
            vItem.m_iOverLevel = iOverlevel;
    }

    /// <summary>True when a placeholder had to be added.</summary>
    public bool GetMountData(int iID, out G_EquipmentMount vRetData)
    {
        // Asked before GetOrAdd, after which the key is present in any case.
        bool bNew = !m_dicMounts.ContainsKey(iID);
        vRetData = GetOrAdd(m_dicMounts, iID);
        return bNew;
    }

    public bool GetExistMountData(int iID, ref G_EquipmentMount? vRetData)
    {
        bool bExists = m_dicMounts.TryGetValue(iID, out var vItem);
        // On a miss the caller's object is kept, so the return value is what tells whether the
        // piece is held.
        vRetData = vItem ?? vRetData;
        return bExists;
    }

    /// <summary>
    /// A piece that isn't held is passed over without a log line, unlike in AddSupportUnitCount.
    /// </summary>
    public void AddMountCount(int iID, int iCount) => m_dicMounts.GetValueOrDefault(iID)?.AddCount(iCount);

    public void UpdateMountPotentialValue(int iID, float fValue)
    {
        // The value is stored only if the piece's row leads to an existing potential row.
        if (m_dicMounts.TryGetValue(iID, out var vItem) && Row<G_EquipmentData>(iID) is { } vRow
            && Row<G_PotentialData>(vRow.a_iPotentialID) is not null)
            vItem.m_fPotentialValue = fValue;
    }

    /// <summary>The best owned piece of a kind: by grade, then rarity; 0 for none.</summary>
    public int GetBestGradeMountID(GT_EquipmentType eType)
    {
        List<G_EquipmentData>? vRows = null;
        G_EquipmentData.GetEquipmentTypeList(eType, ref vRows);
        // Pieces not held and placeholders with count 0 are skipped. The tuples compare grade
        // first and rarity only when grades are equal, so a higher grade wins over any rarity. On
        // a full tie the piece listed first stays, because the comparison is strict.
        G_EquipmentData? vBest = null;
        foreach (var vRow in vRows ?? [])
            if (m_dicMounts.GetValueOrDefault(vRow.a_iID) is { m_iCount: not 0 }
                && (vBest is null || (vRow.a_eGrade, vRow.a_eRarity).CompareTo((vBest.a_eGrade, vBest.a_eRarity)) > 0))
                vBest = vRow;
        return vBest?.a_iID ?? 0;
    }

    // Wings

    public void UpdateWingData(int iID, int iLevel, int iOverlevel, bool bIsWakeup, int iCount)
    {
        // The wake-up state is replaced, not merged: a call with false puts an awakened wing back.
        if (Row<G_WingData>(iID) is not null)
            Merge(m_dicWings, iID, iLevel, iOverlevel, iCount).m_bIsWakeup = bIsWakeup;
    }

    public void UpdateWingLevel(int iID, int iLevel)
    {
        if (Find(m_dicWings, iID, nameof(UpdateWingLevel), "wing") is { } vItem)
            vItem.m_iLevel = iLevel;
    }

    public void UpdateWingOverlevel(int iID, int iOverlevel)
    {
        if (Find(m_dicWings, iID, nameof(UpdateWingOverlevel), "wing") is { } vItem)
            vItem.m_iOverLevel = iOverlevel;
    }

    public void UpdateWingWakeupState(int iID, bool bState)
    {
        if (Find(m_dicWings, iID, nameof(UpdateWingWakeupState), "wing") is { } vItem)
            vItem.m_bIsWakeup = bState;
    }

    /// <summary>
    /// Adds no placeholder: for a wing not held, vRetData stays as it came. GetEquippedStateWing
    /// relies on this, since it takes a key in m_dicWings as ownership.
    /// </summary>
    public void GetWingData(int iID, ref G_EquipmentWing? vRetData) => vRetData = m_dicWings.GetValueOrDefault(iID) ?? vRetData;

    // Costumes

    /// <summary>Takes ids without a row too.</summary>
    public void UpdateCostumeData(int iID, int iLevel, int iOverLevel, int iCount, float fPotentialValue)
    {
        // With no row check, a costume the tables don't know is kept and goes back to the server
        // unchanged in ID.
        var vItem = Merge(m_dicCostumes, iID, iLevel, iOverLevel, iCount);
        vItem.m_fPotentialValue = Math.Max(vItem.m_fPotentialValue, fPotentialValue);
    }

    /// <summary>
    /// Looking adds a costume with count 0 if there is none, so use GetExistCostumeData where a
    /// mere check mustn't change the data.
    /// </summary>
    public void GetCostumeData(int iID, out G_EquipmentCostume vRetData) => vRetData = GetOrAdd(m_dicCostumes, iID);

    public void GetExistCostumeData(int iID, ref G_EquipmentCostume? vRetData) => vRetData = m_dicCostumes.GetValueOrDefault(iID) ?? vRetData;

    public void UpdateCostumePotentialValue(int iCostumeID, float fValue)
    {
        // Needs the costume's row and its potential row, so a costume held without a row can't get
        // a new value here.
        if (m_dicCostumes.TryGetValue(iCostumeID, out var vItem) && Row<G_CostumeData>(iCostumeID) is { } vRow
            && Row<G_PotentialData>(vRow.a_iPotentialID) is not null)
            vItem.m_fPotentialValue = fValue;
    }

    // Pets

    public void UpdateSupportUnitData(int iID, int iLevel, int iOverlevel, int iCount)
    {
        // Pets have no value beyond what Merge handles, so its result isn't needed.
        if (Row<G_SupportUnitData>(iID) is not null)
            Merge(m_dicSupportUnits, iID, iLevel, iOverlevel, iCount);
    }

    public void UpdateSupportUnitLevel(int iID, int iLevel)
    {
        if (Find(m_dicSupportUnits, iID, nameof(UpdateSupportUnitLevel), "supportunit") is { } vItem)
            vItem.m_iLevel = iLevel;
    }

    public void UpdateSupportUnitOverlevel(int iID, int iOverlevel)
    {
        if (Find(m_dicSupportUnits, iID, nameof(UpdateSupportUnitOverlevel), "supportunit") is { } vItem)
            vItem.m_iOverLevel = iOverlevel;
    }

    /// <summary>
    /// Find logs a missing pet and the count is then lost; no pet is created for it.
    /// </summary>
    public void AddSupportUnitCount(int iID, int iCount) => Find(m_dicSupportUnits, iID, nameof(AddSupportUnitCount), "supportunit")?.AddCount(iCount);

    public void GetSupportUnitData(int iID, out G_EquipmentSupportUnit vRetData) => vRetData = GetOrAdd(m_dicSupportUnits, iID);

    /// <summary>
    /// The caller's reference survives a miss, so pass null to be able to tell that the pet isn't
    /// held.
    /// </summary>
    public void GetExistSupportUnitData(int iID, ref G_EquipmentSupportUnit? vRetData) =>
        vRetData = m_dicSupportUnits.GetValueOrDefault(iID) ?? vRetData;
}
