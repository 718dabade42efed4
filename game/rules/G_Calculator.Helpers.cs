using System.Globalization;

namespace Lanternfall;

public static partial class G_Calculator
{
    /// <summary>A key that no owned rune has.</summary>
    public static string NewGUID(GT_Guid eType)
    {
        if (eType == GT_Guid.None)
            return "";
        string strKey;
        do
        {
            var arrayBytes = new byte[16];
            Host.Current.Random.NextBytes(arrayBytes);
            // The marks of a random identifier of version 4.
            arrayBytes[7] = (byte)(arrayBytes[7] & 0x0F | 0x40);
            arrayBytes[8] = (byte)(arrayBytes[8] & 0x3F | 0x80);
            strKey = new Guid(arrayBytes).ToString();
        } while (CheckDuplicatePK(eType, strKey));
        return strKey;
    }

    public static bool CheckDuplicatePK(GT_Guid eType, string strKey) =>
        eType == GT_Guid.Rune && strKey.Length > 0 && Player.a_vUserEquipmentData.GetExtraDataInvenIdx(strKey) >= 0;

    /// <summary>Empties a list from its end on, up to the first missing entry.</summary>
    public static void RemoveListAll<T>(ref List<T>? vList)
    {
        for (int i = (vList?.Count ?? 0) - 1; i >= 0 && vList![i] is not null; i--)
            vList.RemoveAt(i);
    }

    public static void RemoveDictionaryAll<TKey, TValue>(ref Dictionary<TKey, TValue>? dicMap) where TKey : notnull => dicMap?.Clear();

    public static string GetTabLabelTextWithColor(string strText, bool bActive) => Colored(bActive ? "FFF9E3" : "8C8C8C", strText);

    /// <summary>Red, green and blue from 0 to 255, as the older screens reckon.</summary>
    public static Color BBCodeToColor(string strCode) => int.TryParse(strCode, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int iCode)
        ? new Color(iCode >> 16 & 255, iCode >> 8 & 255, iCode & 255)
        : default;

    /// <summary>Destroys widgets from the end of the list on, up to the first missing one. The list stays.</summary>
    public static void RemoveAllObject(ref List<G_UIBase>? vList)
    {
        for (int i = (vList?.Count ?? 0) - 1; i >= 0 && vList![i] != null; i--)
            vList[i].Object.Destroy();
    }

    /// <summary>A wing for nothing, for trying things out: no screen may lead here.</summary>
    public static bool CheatGainItem_Wing(int iWingID)
    {
        if (Wing(iWingID) is null)
            return false;
        Player.a_vUserEquipmentData.UpdateWingData(iWingID, 1, 0, false, 1);
        Player.SaveAndFlagEquipment();
        return true;
    }
}
