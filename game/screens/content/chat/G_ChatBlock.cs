namespace Lanternfall;

/// <summary>Players whose chat lines this device hides. Lines that are on the screen already stay.</summary>
static class G_ChatBlock
{
    public static bool IsSomebodyElse(string strNickname) =>
        strNickname.Length > 0 && strNickname != Player.a_vUserBaseData.m_strNickname;

    /// <summary>Blocks somebody, or ends it, once the player has said yes.</summary>
    public static void Ask(string strNickname)
    {
        if (!IsSomebodyElse(strNickname))
            return;
        var vLocal = Player.a_vUserLocalData;
        bool bBlocked = vLocal.CheckExistBlockList(ref strNickname);
        Ask(bBlocked ? "text_key_release_chat_block_user" : "text_key_add_chat_block_user", strNickname, () =>
        {
            if (bBlocked)
                vLocal.RemoveChatBlockList(ref strNickname);
            else
                vLocal.AddChatBlockList(ref strNickname);
        });
    }

    /// <param name="strKey">A question with room for the name.</param>
    public static void Ask(string strKey, string strNickname, Action vConfirm) => G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false,
        G_Text.Get("text_key_notice"), G_Calculator.Fill(strKey, G_Text.Plain(strNickname)), vConfirm, null);
}
