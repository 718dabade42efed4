/*
 * Opens the chat on a server with other players in it and shows it in several states. ChatScene
 * seals Prepare and Play, so a derived scene fills in only Chat, which runs between opening the
 * chat and a last pause. The scenes find a player's line by nickname through Line.
 */
namespace Lanternfall.Gallery;

/// <summary>The chat of twelve players, over the first stage.</summary>
abstract class ChatScene : RunningGame
{
    protected static G_UISubMenuSystemCtrl Strip => Scene.m_vSubMenuSystemUI;

    protected sealed override void Prepare()
    {
        LivelyServer.Join();
        Server.m_bInitComplete = true;
        // No stamp book over it.
        Server.CheckAttendance(GT_AttendanceType.Normal);
        Server.CheckAttendance(GT_AttendanceType.First);
    }

    protected sealed override void Play()
    {
        Step("open the chat", () => Strip.OnTouchedOpenChat());
        Pause(2);
        Chat();
        Pause(0.5f);
    }

    protected abstract void Chat();

    /// <summary>
    /// Finds the first line by that nickname and throws if there is none, so it never returns null.
    /// </summary>
    protected static G_Mirt_UIChatItemCtrl Line(string strNickname) =>
        Strip.Object.GetComponentsBelow<G_Mirt_UIChatItemCtrl>().First(v => v.a_strNickname == strNickname);
}

sealed class HudChat : ChatScene
{
    protected override void Chat() => Check("all have spoken", () => Line("Juniper") != null && Line("Ember") != null);
}

/// <summary>Only its newest line.</summary>
sealed class HudChatStrip : ChatScene
{
    protected override void Chat() => Step("close it", () => Strip.OnTouchedCloseChat());
}

/// <summary>Before the player has joined.</summary>
sealed class HudChatInvitation : ChatScene
{
    /// <summary>
    /// The chat is closed first, then the language change makes the strip start over.
    /// </summary>
    protected override void Chat() => Step("begin anew", () =>
    {
        Strip.OnTouchedCloseChat();
        Strip.OnLanguageChange();
    });
}

sealed class HudChatProfile : ChatScene
{
    protected override void Chat() => Step("touch a line", () => Line("Ember").OnTouchedProfile());
}

sealed class HudChatBlocked : ChatScene
{
    protected override void Chat() => Step("whose words are not shown", () =>
    {
        foreach (string strName in (string[])["Grumblewick", "[ff0000]xXNightXx", "Soot"])
        {
            // A foreach variable can't be passed by ref, so each name is copied first.
            string strNickname = strName;
            Player.a_vUserLocalData.AddChatBlockList(ref strNickname);
        }
        Strip.OnBtnShowBlackList();
    });
}
