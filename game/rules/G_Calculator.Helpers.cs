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

    public static void RemoveListAll<T>(ref List<T>? vList) => vList?.Clear();

    public static void RemoveDictionaryAll<TKey, TValue>(ref Dictionary<TKey, TValue>? dicMap) where TKey : notnull => dicMap?.Clear();

    public static string GetTabLabelTextWithColor(string strText, bool bActive) => Colored(bActive ? "FFF9E3" : "8C8C8C", strText);

    /// <summary>Red, green and blue from 0 to 255, as the older screens reckon.</summary>
    public static Color BBCodeToColor(string strCode) => int.TryParse(strCode, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out int iCode)
        ? new Color(iCode >> 16 & 255, iCode >> 8 & 255, iCode & 255)
        : default;

    public static void RemoveAllObject(ref List<G_UIBase>? vList)
    {
        foreach (var vWidget in vList ?? [])
            if (vWidget != null)
                vWidget.Object.Destroy();
    }
}
