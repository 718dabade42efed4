/*
 * Plays the chat of one signed-in game against a local server, on which other clients speak and
 * answer for what was really sent. Join adds such a client and Say lets it speak, while Open,
 * Write and Confirm press the player's own buttons and give the game time to react. Results are
 * read from the lines of the panel, the preview of the closed strip, the input and the toast. What
 * others say reaches the panel only once the game has run for a while, so checks on it follow a
 * Host.Run. A last class looks at the panel in a game without such a sign-in.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.Tests.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The player and others on one server, who talk.</summary>
public class ChatTests() : SignedInGame(eRegion: GT_ServerIndex.KR)
{
    static G_UISubMenuSystemCtrl Strip => Scene.m_vSubMenuSystemUI;
    static TextInput Input => Part<TextInput>(Strip, "m_vChatInputField");
    static G_Mirt_UIChatItemCtrl Preview => Part<G_Mirt_UIChatItemCtrl>(Strip, "m_vChatClosedCtrl");
    /// <summary>
    /// In the order of the table, the oldest first and the newest at the end. In a panel that isn't
    /// full the first is a system line, which the tests leave out with Skip(1).
    /// </summary>
    static List<G_Mirt_UIChatItemCtrl> Lines => Part<Table>(Strip, "m_vChatTable").Object.GetComponentsBelow<G_Mirt_UIChatItemCtrl>(inactiveToo: true);
    static string Toast => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Label>(inactiveToo: true).First(l => l.Name == "m_vMessageLabel").Text!;

    static T Part<T>(Component screen, string name) where T : Component => screen.Object.GetComponentsBelow<T>(inactiveToo: true).First(v => v.Name == name);

    /// <summary>
    /// Each line has a label for users and one for the system. Summonings use the second, like
    /// everything else that no user typed.
    /// </summary>
    static string Said(G_Mirt_UIChatItemCtrl line) =>
        Part<Label>(line, line.a_eChatType == GT_ChatType.UserChat ? "m_vLabel_user_message" : "m_vLabel_system_message").Text!;

    TestClient Join(string name)
    {
        // The same region as the player's, so that both meet in one chat.
        var other = new TestClient(GameServer.Address, (int)GT_ServerIndex.KR);
        other.SignUp(name).GetAwaiter().GetResult();
        Assert.Equal(200, other.Post($"/users/{other.Id}/update-one", new { country = "KR", language = "KR", name }).GetAwaiter().GetResult().Status);
        return other;
    }

    /// <summary>Returns all that was said, the newest first.</summary>
    static JsonArray Say(TestClient who, string content)
    {
        // An empty lastId asks for everything. The content holds costume, rank and words with √
        // between them, or begins with ㅿ for a summoning. So "0√3√Good" is said at rank 3.
        var answer = who.Post("/chats/insert-one", new { channel = "total", content, lastId = "" }).GetAwaiter().GetResult();
        Assert.Equal(200, answer.Status);
        return answer.Body.AsArray();
    }

    /// <summary>
    /// Waits until the first answer of the server has filled the panel. Who wants to act before
    /// that must call OnTouchedOpenChat alone.
    /// </summary>
    void Open()
    {
        Strip.OnTouchedOpenChat();
        Host.Run(1.5);
    }

    /// <summary>
    /// Afterwards the input tells what happened: it is empty if the line was sent and still holds
    /// the text if not.
    /// </summary>
    void Write(string text)
    {
        Input.Value = text;
        Strip.OnTouchedSendChat();
        Host.Run(0.1);
    }

    void Confirm()
    {
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
        Host.Run(0.1);
    }

    [Fact]
    public void Two_players_read_each_other_and_what_cannot_be_sent_stays_in_the_input()
    {
        var moth = Join("Moth");
        Say(moth, "0√3√Anybody there?");
        Open();
        Assert.Equal([GT_ChatType.SystemChat, GT_ChatType.UserChat], Lines.Select(l => l.a_eChatType));
        Assert.Equal("Anybody there?", Said(Preview));

        // The rank travels inside the message, so it is set before writing and must turn up as the
        // 5 in what Moth hears.
        Player.a_vUserRankingData.m_vStageData.m_iRank = 5;
        int costume = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Costume);
        Write("Me!");
        Assert.Equal(("Me!", ""), (Said(Lines[^1]), Input.Value));
        var heard = Say(moth, "0√3√Good");
        // The answer begins with the newest line: "Good" is at 0 and the player's own at 1.
        Assert.Equal(($"{costume}√5√Me!", "Mirabel"), (heard[1].Text("content"), heard[1].Text("userName")));
        // √ parts the fields of a message, so a text that contains it isn't sent.
        Write("1√2");
        Assert.Equal("1√2", Input.Value);

        // The next answer brings "Good" and also the player's own line, which must not appear
        // twice.
        Host.Run(1.1);
        Assert.Equal(["Anybody there?", "Me!", "Good"], Lines.Skip(1).Select(Said));
        // The server refuses who says too much at once.
        for (int i = 0; i < 5; i++)
            Write($"Still me {i}");
        // Four of the five lines went through. The fifth was refused and waits in the input, and
        // the preview shows the fourth.
        Assert.Equal("Still me 4", Input.Value);
        Assert.Equal("Still me 3", Said(Preview));
    }

    [Fact]
    public void Who_speaks_before_the_panel_has_filled_loses_no_line()
    {
        Say(Join("Moth"), "0√0√Anybody there?");
        // Open would wait for the first answer. Here the player writes before it has come, and
        // both lines must still appear once and in the order of the server.
        Strip.OnTouchedOpenChat();
        Write("Me!");
        Host.Run(1.1);
        Assert.Equal(["Anybody there?", "Me!"], Lines.Skip(1).Select(Said));
    }

    [Fact]
    public void The_panel_holds_the_latest_twenty_lines_and_shows_the_last()
    {
        // The server refuses who says too much at once, so five take turns: of 22 lines nobody
        // says more than five. Soot has said only four and can still add the one below.
        var others = new[] { "Moth", "Wick", "Pip", "Soot", "Juno" }.Select(Join).ToArray();
        for (int i = 0; i < 22; i++)
            Say(others[i % 5], $"0√0√{i}");
        Open();
        Assert.Equal(Enumerable.Range(2, 20).Select(i => $"{i}"), Lines.Select(Said));
        Strip.OnTouchedCloseChat();
        // Who sleeps asks for nothing, and has missed nothing when he wakes.
        Scene.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(true);
        Say(others[3], "0√0√22");
        var line = HeldLine.Insert();
        // Awake, the game shows new lines within 1.1 seconds, so five seconds would be time enough
        // for a request.
        Host.Run(5);
        Assert.DoesNotContain(line.Sent, request => request.Address.Contains("/chats/"));
        Scene.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(false);
        Host.Run(1.1);
        Assert.Equal("22", Said(Preview));
        Strip.OnTouchedOpenChat();
        Host.Run(0.1);
        // The line that was missed has pushed out number 2.
        Assert.Equal(Enumerable.Range(3, 20).Select(i => $"{i}"), Lines.Select(Said));
        var view = Part<ScrollView>(Strip, "m_vChatScrollView").Panel.View;
        // Allows one unit between the edge of the lines and the edge of the view, so the panel
        // must have followed to the end.
        Assert.InRange(Widget.BoxOf(Part<Table>(Strip, "m_vChatTable").Object).Y, view.Y - 1, view.Y + 1);
    }

    [Fact]
    public void Somebody_can_be_blocked_and_reported_and_forgiven()
    {
        var (moth, wick) = (Join("Moth"), Join("Wick"));
        Say(moth, "0√0√Buy my [ff0000]soup[-]");
        Open();
        Lines[^1].OnTouchedProfile();
        var menu = SceneObject.FindComponent<G_Mirt_UIPopupChatProfileMenu>()!;
        menu.OnTouchedReportChatUser();
        Confirm();
        Assert.Equal(G_Text.Get("text_key_complete_report"), Toast);
        // The second report meets the waiting time and must not reach the server. The single line
        // in the log proves it.
        menu.OnTouchedReportChatUser();
        Assert.Equal(G_Text.Get("text_key_cooltime_report"), Toast);
        menu.OnTouchedBlockUser();
        Confirm();
        menu.OnBtnClose();
        Host.Run(0.5);
        // The server may still hold the log open for writing, hence the sharing. The line must
        // contain the words as sent, colour codes included.
        using (var log = new StreamReader(new FileStream(Path.Combine(Folder, "complaints.log"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite)))
            Assert.Contains("Buy my [ff0000]soup[-]", Assert.Single(log.ReadToEnd().Trim().Split('\n')));

        Say(wick, "0√0√Quiet");
        Say(moth, "0√0√SOUP");
        // A block also covers lines that look like summonings.
        Say(moth, "ㅿ SOUP");
        Host.Run(1.1);
        Assert.Equal("Quiet", Said(Lines[^1]));

        Strip.OnBtnShowBlackList();
        var list = SceneObject.FindComponent<G_Mirt_UIPopupChatBlockList>()!;
        list.Object.GetComponentBelow<G_Mirt_UIChatBlockItemCtrl>()!.OnTouchedRelease();
        Confirm();
        Host.Run(0.1);
        Assert.Null(list.Object.GetComponentBelow<G_Mirt_UIChatBlockItemCtrl>());
        Say(moth, "0√0√Soup?");
        Host.Run(1.1);
        // After the release new lines arrive again, and the one from before the block is there.
        // The two said in between stay away.
        Assert.Equal(["Buy my [ff0000]soup[-]", "Quiet", "Soup?"], Lines.Skip(1).Select(Said));
    }

    [Fact]
    public void A_lucky_summoning_is_announced_in_the_colour_of_its_grade()
    {
        var moth = Join("Moth");
        Open();
        int weapon = Rows<G_EquipmentData>().First(v => v.a_eType == GT_EquipmentType.Weapon).a_iID;
        Strip.SendSummonResultChat(GT_SpawnTabType.Weapon, weapon);
        Host.Run(0.1);
        string name = G_Calculator.GetSpawnTargetItemName(GT_SpawnTabType.Weapon, weapon);
        Assert.Equal(GT_ChatType.SummonChat, Lines[^1].a_eChatType);
        Assert.Contains(name, Said(Lines[^1]));
        // Asks the server as well, since the line in the player's own panel doesn't prove that
        // others can read it. "Wow" is at 0, the summoning at 1.
        Assert.Contains(name, Say(moth, "0√0√Wow")[1].Text("content"));
    }

    /// <summary>
    /// Counts the letters that are drawn. "[ff0000]Moth[-]" has 15 if its brackets are shown as
    /// text, but only 4 if they act as colour.
    /// </summary>
    [Theory]
    [InlineData("Moth", "[ff0000]I [-]am[-] []red", false)]
    [InlineData("[ff0000]Moth[-]", "hi", false)]
    [InlineData("Moth", "ㅿ [ff0000]Everybody look here[-]", true)]
    public void Nobody_colours_the_screens_of_others(string name, string text, bool summon)
    {
        Open();
        var line = Lines[0];
        Assert.True(line.ResetCtrl(new JsonObject { ["_id"] = "x", ["userId"] = "u", ["userName"] = name, ["content"] = summon ? text : $"0√0√{text}" }));
        // Letters that colour are none.
        if (summon)
        {
            Assert.Equal(text.Length, Part<Label>(line, "m_vLabel_system_message").LetterCount);
            return;
        }
        // Rank 0 is shown as "-", so the expected name is built with it.
        string rank = string.Format(G_Text.Get("text_key_rank"), "-");
        Assert.Equal($"[{rank}] {name}".Length, Part<Label>(line, "m_vLabel_nickname").LetterCount);
        Assert.Equal(text.Length, Part<Label>(line, "m_vLabel_user_message").LetterCount);
    }

    /// <summary>
    /// In turn: a costume that is no number, a field too few and a field too many.
    /// </summary>
    [Theory]
    [InlineData("one√0√text")]
    [InlineData("1√text")]
    [InlineData("1√0√text√more")]
    public void A_line_that_cannot_be_read_is_left_out(string content)
    {
        Open();
        Assert.False(Lines[0].ResetCtrl(new JsonObject { ["_id"] = "x", ["userId"] = "u", ["userName"] = "Moth", ["content"] = content }));
    }
}

/// <summary>Where players only read what others summon.</summary>
public class ReadOnlyChatTests : HudTest
{
    [Fact]
    public void There_is_nothing_to_write_with_and_no_menu()
    {
        var strip = Scene.m_vSubMenuSystemUI;
        strip.OnTouchedOpenChat();
        // Asks for the menu directly, because a hidden button alone wouldn't prove that it stays
        // shut.
        strip.ShowChatProfileMenuPopup("Moth", "u", "text", false);
        Host.Run(0.1);
        Assert.True(Seen(strip, "m_vChatGroupOpened"));
        Assert.All(["m_vChatInputFieldObject", "m_vButton_send", "m_vButton_block"], name => Assert.False(Seen(strip, name)));
        Assert.Null(SceneObject.FindComponent<G_Mirt_UIPopupChatProfileMenu>());
    }
}
