/*
 * Plays the daily stamp book and the mailbox through their screens and checks that each reward
 * comes once and is already in memory when the store is flushed. The tests call the button
 * handlers directly, let the game run with Host.Run and then read the player's data. The
 * properties at the top look everything up anew at each use, so a value from before an action has
 * to be copied into a local first. Handlers on Host.Store.Flushing record what would be written at
 * that moment and are taken off again before the test ends.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>What waits for who comes back, on a server of the player's own.</summary>
public class PresentTests : SignedInGame
{
    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;
    static int Days => Progress(GT_AttendanceType.Normal);
    static BigInteger Rubies => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby);

    /// <summary>
    /// The record comes back through the ref argument. Without one for this type the method throws,
    /// so a test can't take a missing record for zero days.
    /// </summary>
    static int Progress(GT_AttendanceType eType)
    {
        G_UserAttendanceDetail? vRecord = null;
        Player.a_vUserAttendanceData.GetAttendanceData(eType, ref vRecord);
        return vRecord!.m_iProgress;
    }

    /// <summary>
    /// A book that has been closed but is still found counts as none. The loops that close book
    /// after book end because of this.
    /// </summary>
    static G_Mirt_UIPopupAttendance? Book => SceneObject.FindComponent<G_Mirt_UIPopupAttendance>() is { Alive: true } vBook ? vBook : null;

    [Fact]
    public void A_day_has_one_stamp_whatever_the_clock_of_the_player_says()
    {
        Host.Run(2);
        var iRubies = Rubies;
        // Equal pairs fall together in the set, so however many flushes there are, one pair is
        // left if they all saw the same. A flush between stamp and reward would add a second pair.
        HashSet<(int, BigInteger)> vWritten = [];
        void Remember() => vWritten.Add((Days, Rubies));
        Host.Store.Flushing += Remember;
        Book!.TouchedReceive();
        Book.TouchedReceive();
        Assert.Equal(1, Days);
        Assert.True(Rubies > iRubies);
        Book.OnBtnClose();
        Host.Run(1);
        // Whenever the game ends, the stamp has its reward.
        Assert.Equal([(1, Rubies)], vWritten);
        // The last flush comes after the end of the managers: whoever asks for them then makes new ones, and the next test gets these.
        Host.Store.Flushing -= Remember;
        // The first week follows.
        Host.Run(1);
        // Inserted only now, so what it has sent belongs to the second book and not to the first.
        var vLine = HeldLine.Insert();
        Book!.TouchedReceive();
        Assert.Equal(1, Progress(GT_AttendanceType.First));
        Host.Run(1);
        // The server hears of the stamp at once, and of its reward.
        Assert.Contains(vLine.Sent, v => v.Body.Contains($"{(int)GT_CurrencyType.Ruby}*{Rubies}"));
        Book.OnBtnClose();
        // The server's day counts, not the player's: it is asked once a minute.
        var vDot = Scene.m_vSubMenuSystemUI.Object.GetComponentsBelow<Widget>(inactiveToo: true).First(v => v.Name == "m_vAttendanceNotice").Object;
        Assert.False(vDot.ActiveSelf);
        Host.Leave(TimeSpan.FromDays(1));
        Host.Run(61);
        Assert.True(vDot.ActiveSelf);
        Hud.GotoShortCut(GT_UIShortcutType.Normal_Attendance, 0);
        Book!.TouchedReceive();
        Assert.Equal(2, Days);
    }

    [Fact]
    public void A_letter_is_received_once_and_leaves_the_box()
    {
        Host.Run(1);
        // Closing one book can bring up the next, so each gets half a second to appear before the
        // loop looks again.
        while (Book is { } vBook)
        {
            vBook.OnBtnClose();
            Host.Run(0.5);
        }
        File.WriteAllText(Path.Combine(Folder, "mail-inbox", "gift.json"), """{"title":{"EN":"A gift"},"content":{},"items":[{"CHART_TYPE":1,"TYPE":102,"amount":7}]}""");
        Hud.ShowMailMenu();
        Host.Run(1);
        var vMail = SceneObject.FindComponent<G_Mirt_UIMailViewCtrl>()!;
        int iLetters = vMail.Object.GetComponentsBelow<G_Mirt_UIMailItemCtrl>().Count;
        Assert.True(iLetters > 0);
        var vFirst = vMail.Object.GetComponentBelow<G_Mirt_UIMailItemCtrl>()!;
        // iWritten starts at the old balance and is moved by the flush handler alone. If no flush
        // followed the reward, it would stay 7 behind.
        var (iBefore, iWritten) = (Rubies, Rubies);
        void Remember() => iWritten = Rubies;
        Host.Store.Flushing += Remember;
        vFirst.OnTouchedReceive();
        vFirst.OnTouchedReceive();
        // The server won't send it again, so nothing may come between.
        Assert.True(Host.RunUntil(() => Rubies > iBefore, 1));
        // The first half says that two touches brought 7 rubies and not 14, the second that the
        // last flush already held them.
        Assert.Equal((iBefore + 7, Rubies), (Rubies, iWritten));
        Host.Store.Flushing -= Remember;
        Host.Run(1);
        Assert.Equal(iLetters - 1, vMail.Object.GetComponentsBelow<G_Mirt_UIMailItemCtrl>().Count);
        Assert.True(SceneObject.FindComponent<G_UIPublicRewardPopup>()!.Alive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_stamp_book_ends_no_wait_but_its_own(bool bAsksTwice)
    {
        Host.Run(1);
        while (Book is { } vBook)
        {
            vBook.OnBtnClose();
            Host.Run(0.5);
        }
        var vLine = HeldLine.Insert();
        // Without a second question the time takes 2 seconds and the letters 4. After 3 seconds
        // the book's wait is over and the mailbox's is not, after 5 both are.
        vLine.Delay = v => v.Address.EndsWith("/server-time") ? bAsksTwice ? 0 : 2 : v.Address.Contains("/posts/") ? 4 : 0;
        // Only the first request for the time is turned away with 429, because the count of
        // requests to that address is one just then. The book has to ask again while the mailbox
        // waits.
        vLine.Instead = v => v.Address.EndsWith("/server-time") && vLine.Sent.Count(w => w.Address == v.Address) == 1 && bAsksTwice ? new ServerAnswer(429, "") : null;
        Hud.GotoShortCut(GT_UIShortcutType.Normal_Attendance, 0);
        Book!.OnBtnClose();
        Hud.ShowMailMenu();
        bool Waits() => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Panel>().Exists(v => v.Name == "m_vNetworkWating");
        Host.Run(3);
        Assert.True(Waits());
        Host.Run(2);
        Assert.False(Waits());
    }
}
