/*
 * Turns a chat message into one visible row, either in the user group or in the system group.
 * ResetCtrl takes the server's JSON, sorts it by the summon mark and hands it to
 * SettingUserMessage or SettingSpawnMessage, while SettingSystemMessage takes plain text directly.
 * Each of these ends in Keep, which stores what the block and profile buttons later use. Compose
 * and Read are the two halves of one format and must change together.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Lanternfall;

/// <summary>One line of the chat: a player's, the announcement of a lucky summoning, or a word of the game's own.</summary>
public partial class G_Mirt_UIChatItemCtrl : G_UIBase
{
    // A player's line is his costume, his rank and what he typed; whatever holds the summon mark is an announcement.
    const char m_cSeparator = G_Constant.m_cSplitSymbol;
    const string m_strSummonMark = G_Constant.m_strSystemCheckSymbol;

    /// <summary>
    /// Outlines for the nickname: the light one goes around dark rank colours, the dark one around
    /// the others.
    /// </summary>
    static readonly Color m_vLightOutline = Color.Parse("f3efff"), m_vDarkOutline = Color.Parse("2a1b3d");

    GT_ChatType m_eChatType;
    /// <summary>
    /// m_strInDate also serves to recognise a message that this row already shows.
    /// </summary>
    string m_strUserID = "", m_strNickname = "", m_strInDate = "", m_strChatMessage = "";

    protected SceneObject? m_vObject_user_group;
    protected Sprite? m_vSprite_character_icon;
    protected Label? m_vLabel_nickname;
    protected Label? m_vLabel_user_message;
    protected SceneObject? m_vButton_block;
    protected SceneObject? m_vObject_system_group;
    protected Label? m_vLabel_system_message;

    public GT_ChatType a_eChatType => m_eChatType;
    public string a_strUserID => m_strUserID;
    public string a_strNickname => m_strNickname;

    /// <summary>The server's id of the line.</summary>
    public string a_strInDate => m_strInDate;

    /// <summary>
    /// Costume 12, rank 3 and "hi" become three parts joined by the separator, which Read splits
    /// again. The text must pass HoldsMarks first, since one more separator would make four parts
    /// and Read would refuse the line.
    /// </summary>
    public static string Compose(int iCostumeID, int iRank, string strText) => $"{iCostumeID}{m_cSeparator}{iRank}{m_cSeparator}{strText}";

    /// <summary>Such a text could not be read again.</summary>
    public static bool HoldsMarks(string strText) => strText.Contains(m_cSeparator) || strText.Contains(m_strSummonMark);

    public override void Initialize()
    {
        // Forgetting the id lets the row take the same message again.
        Keep(GT_ChatType.None, "", "", "", "");
        ShowGroup(bUser: false, bSystem: false);
    }

    /// <summary>False when there is nothing to show: then the line stays as it was.</summary>
    public bool ResetCtrl(JsonNode? vMessage)
    {
        // A missing field or the id already on show ends here, before anything has changed.
        if (vMessage.Text("_id") is not { } strID || strID == m_strInDate || vMessage.Text("content") is not { } strContent || vMessage.Text("userName") is not { } strNickname)
            return false;
        // The mark counts anywhere in the content and is looked for before the content is split.
        if (!strContent.Contains(m_strSummonMark))
            return vMessage.Text("userId") is { } strUserID && SettingUserMessage(strID, strUserID, strNickname, strContent);
        // SettingSpawnMessage doesn't look at the block list itself, unlike SettingUserMessage.
        if (IsBlocked(strNickname))
            return false;
        SettingSpawnMessage(strID, strNickname, strContent);
        return true;
    }

    public void SettingSpawnMessage(string strID, string strNickname, string strContent)
    {
        ShowSystem(Announcement(strContent));
        // The user id stays empty, and the content is kept whole, mark included.
        Keep(GT_ChatType.SummonChat, strID, "", strNickname, strContent);
    }

    public void SettingSystemMessage(string strText)
    {
        ShowSystem(strText);
        Keep(GT_ChatType.SystemChat, "", "", "", "");
    }

    public bool SettingUserMessage(string? strID, string strUserID, string strNickname, string strContent)
    {
        // All refusals come before the first change, so that false means an untouched row.
        if (strID is null || IsBlocked(strNickname) || !Read(strContent, out int iCostumeID, out int iRank, out string strText))
            return false;
        ShowGroup(bUser: true, bSystem: false);
        ShowIcon(iCostumeID);
        if (m_vLabel_nickname != null)
        {
            // Rank 0 is written as a dash.
            string strRank = G_Calculator.Fill("text_key_rank", iRank == 0 ? "-" : iRank);
            string strColor = G_Calculator.GetRankingNameColor(iRank);
            m_vLabel_nickname.Text = $"[{strColor}][{strRank}] {G_Text.Plain(strNickname)}[-]";
            // Red alone at 1 weighs 0.299, which is under 0.45, and so gets the light outline.
            m_vLabel_nickname.EffectColor = IsDark(Color.Parse(strColor)) ? m_vLightOutline : m_vDarkOutline;
        }
        Write(m_vLabel_user_message, strText);
        Show(m_vButton_block, G_ChatBlock.IsSomebodyElse(strNickname));
        // Keeps the typed words alone, without costume and rank, so these are what the profile
        // menu receives.
        Keep(GT_ChatType.UserChat, strID, strUserID, strNickname, strText);
        return true;
    }

    /// <summary>Such a name can't be read on the chat's night without light around it.</summary>
    static bool IsDark(Color vColor) => 0.299f * vColor.R + 0.587f * vColor.G + 0.114f * vColor.B < 0.45f;

    /// <summary>
    /// The ref points at this method's own parameter, so the caller's string can't change.
    /// </summary>
    static bool IsBlocked(string strNickname) => Player.a_vUserLocalData.CheckExistBlockList(ref strNickname);

    /// <summary>
    /// Empty content is accepted and gives costume 0, rank 0 and no text. Anything else needs
    /// exactly three parts with numbers in the first two.
    /// </summary>
    static bool Read(string strContent, out int iCostumeID, out int iRank, out string strText)
    {
        (iCostumeID, iRank, strText) = (0, 0, "");
        if (strContent.Length == 0)
            return true;
        if (strContent.Split(m_cSeparator) is not [var strCostume, var strRank, var strTyped]
            || !G_ServerText.TryInt(strCostume, out iCostumeID) || !G_ServerText.TryInt(strRank, out iRank))
            return false;
        strText = strTyped;
        return true;
    }

    void ShowIcon(int iCostumeID)
    {
        if (m_vSprite_character_icon == null)
            return;
        // A costume without a row hides the icon, so that the previous player's face doesn't stay
        // on the line.
        var vCostume = Row<G_CostumeData>(iCostumeID);
        m_vSprite_character_icon.Object.SetActive(vCostume is not null);
        if (vCostume is not null)
            m_vSprite_character_icon.Picture = vCostume.GetFaceIconName();
    }

    void ShowSystem(string strText)
    {
        ShowGroup(bUser: false, bSystem: true);
        Write(m_vLabel_system_message, strText);
    }

    void ShowGroup(bool bUser, bool bSystem)
    {
        Show(m_vObject_user_group, bUser);
        Show(m_vObject_system_group, bSystem);
    }

    /// <summary>
    /// Sets all five fields at once, so nothing of an earlier message lingers.
    /// </summary>
    void Keep(GT_ChatType eType, string strID, string strUserID, string strNickname, string strMessage) =>
        (m_eChatType, m_strInDate, m_strUserID, m_strNickname, m_strChatMessage) = (eType, strID, strUserID, strNickname, strMessage);

    /// <summary>The thing that was summoned keeps the colour of its grade. Anybody may have written the rest.</summary>
    static string Announcement(string strContent)
    {
        // "Ann got [ffcc00]Sky[-]!" splits into "Ann got ", "ffcc00", "Sky" and "!". The colour
        // tag survives only if a grade has that colour, in either case; otherwise the whole
        // content goes through G_Text.Plain.
        var vMatch = ColoredName().Match(strContent);
        return vMatch.Success && Rows<G_GradeData>().Any(v => v.a_strColor.Equals(vMatch.Groups[2].Value, StringComparison.OrdinalIgnoreCase))
            ? $"{G_Text.Plain(vMatch.Groups[1].Value)}[{vMatch.Groups[2].Value}]{vMatch.Groups[3].Value}[-]{G_Text.Plain(vMatch.Groups[4].Value)}"
            : G_Text.Plain(strContent);
    }

    /// <summary>
    /// The name between the tags can't contain brackets, and so no further tag, which is why it is
    /// put back without G_Text.Plain. The first group is greedy: of several coloured names the last
    /// one matches.
    /// </summary>
    [GeneratedRegex(@"^(.*)\[([0-9A-Fa-f]{6})\]([^\[\]]+)\[-\](.*)$", RegexOptions.Singleline)]
    private static partial Regex ColoredName();

    public void OnTouchedBanned() => G_ChatBlock.Ask(m_strNickname);

    public void OnTouchedProfile()
    {
        // The player's own lines and those without a nickname, such as system messages, open no
        // menu.
        if (!G_ChatBlock.IsSomebodyElse(m_strNickname))
            return;
        G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.ShowChatProfileMenuPopup(m_strNickname, m_strUserID, m_strChatMessage,
            m_eChatType is GT_ChatType.SummonChat or GT_ChatType.SystemChat);
    }
}
