// Stand in for the classes of this folder until they come: delete this file then.
namespace Lanternfall;
/// <summary>
/// Base that carries a row's id, which is 0 until it is set. GetData accepts as T just the types
/// that derive from it.
/// </summary>
public class G_GlobalDataClass { public int a_iID { get; set; } }
/// <summary>
/// Hands the key straight back without any lookup, so a label built from it shows the key itself,
/// and an empty key gives an empty text.
/// </summary>
public static class G_Text { public static string Get(string strKey) => strKey; }
/// <summary>
/// GetData answers null whatever the table and id, so callers have to take a missing row into
/// account before they read a field; the constraint on T makes it a reference type, which is what
/// allows the null. a_bLoadTextComplete is constantly true, so code that waits for the texts goes
/// on at once.
/// </summary>
public class G_GlobalDataMGR : G_SimpleMGR<G_GlobalDataMGR> { public bool a_bLoadTextComplete => true; public T? GetData<T>(GT_DataTable e, int iID) where T : G_GlobalDataClass => null; }
public class G_EffectStatClass { public GT_BaseStatType a_eStatType; }
public class G_StatData : G_GlobalDataClass { public string a_strNameKey = ""; }
public class G_CurrencyData : G_GlobalDataClass { public string a_strNameKey = "", a_strDescKey = "", a_strIconKey = ""; public GT_CurrencyFormatType a_eFormatType; public GT_CurrencyWriteType a_eWriteType; }
/// <summary>
/// The lookup gives null, not an empty list, so test the result before looping over it.
/// </summary>
public class G_CurrencyGroupData : G_GlobalDataClass { public GT_CurrencyType a_eCurrencyType; public static List<G_CurrencyGroupData>? GetCurrencyGroupData(GT_UIContentsType e) => null; }
public class G_RewardData : G_GlobalDataClass { public GT_RewardType a_eType; public GT_EquipmentType a_eDetailType; public int a_iValue; public BigInteger a_iCount; }
public class G_OfflineRewardData : G_GlobalDataClass { public GT_OfflineRewardType a_eOfflineRewardType; public GT_EquipmentType a_eDetailType; public int a_iValue; public BigInteger a_iCount; }
public class G_ProbabilityData : G_GlobalDataClass { public GT_ProbTargetType a_eTargetType; public int a_iTargetTypeOrID; public BigInteger a_iCount; }
/// <summary>
/// The count is an int here but a BigInteger in G_RewardData. Going from int to BigInteger is
/// implicit; the way back needs a cast, which throws when the number does not fit.
/// </summary>
public class G_TreasureHouseRankReward : G_GlobalDataClass { public GT_CurrencyType a_eCurrencyType; public int a_iCount; }
public class G_TestHallRankRewardData : G_GlobalDataClass { public GT_CurrencyType a_eCurrencyType; public int a_iCount; }
/// <summary>
/// The three keys start as null, unlike those of G_StatData, which start as empty texts, so a
/// reader must check for null and not just for length.
/// </summary>
public class G_EquipmentData : G_GlobalDataClass { public string? a_strSpriteKey, a_strNameTextKey, a_strDescTextKey; public GT_Grade a_eGrade; public GT_Rarity a_eRarity; }
public class G_ExtragearData : G_GlobalDataClass { public string? a_strSpriteKey, a_strNameTextKey, a_strDescTextKey; public GT_Grade a_eGrade; }
public class G_SupportUnitData : G_GlobalDataClass { public string? a_strSpriteKey, a_strNameTextKey, a_strDescTextKey; public GT_Grade a_eGrade; }
/// <summary>
/// GetSlotIconName gives an empty text, not null, and does not look at a_strSpriteKey.
/// </summary>
public class G_CostumeData : G_GlobalDataClass { public string? a_strSpriteKey, a_strNameTextKey, a_strDescTextKey; public GT_Grade a_eGrade; public string GetSlotIconName() => ""; }
public class G_WingData : G_GlobalDataClass { public string? a_strSpriteKey; public GT_Grade a_eGrade; }
public class G_SkillData : G_GlobalDataClass { public string? a_strIconSpriteKey, a_strNameKey; public GT_Grade a_eGrade; }
/// <summary>
/// GetArtifactIDByCurrencyType gives 0 for whatever currency is asked.
/// </summary>
public class G_ArtifactData : G_GlobalDataClass { public GT_Class a_eClass; public string a_strClassNameTextKey = ""; public static int GetArtifactIDByCurrencyType(GT_CurrencyType e) => 0; }
public class G_PotentialData : G_GlobalDataClass { public GT_BaseStatType a_eStatType; public GT_PotentialConditionType a_eOpenConditionType; public int a_iOpenConditionValue; }
public class G_StageData : G_GlobalDataClass { public GT_FieldSubType a_eSubType; public int a_iGroup, a_iStageNumber; }
public class G_ContentsOpenData : G_GlobalDataClass { public GT_ContentsOpenType a_eOpenType; public int a_iOpenConditionValue; }
public class G_MissionData : G_GlobalDataClass { public string a_strNameKey = ""; public int a_iOrder; }
