using System.Text.Json.Nodes;

namespace Lanternfall;

// Letters and coupons give what they hold once. When the answer is lost, or the game ends before it, that must not be lost with it:
// the device notes each question with its key, and the server answers the same key again.
public partial class G_DuvoBackendMGR
{
    const string m_strGiftsUnderWay = "GiftsUnderWay";

    sealed record Gift(string Key, string User, string Url, string Body)
    {
        public override string ToString() => $"{Key} {User} {Url} {Body}";
    }

    /// <summary>Questions without an answer, one a line.</summary>
    static Gift[] GiftsUnderWay
    {
        get => [.. Host.Current.Store.GetText(m_strGiftsUnderWay).Split('\n').Select(static v => v.Split(' ', 4)).Where(static v => v.Length == 4)
            .Select(static v => new Gift(v[0], v[1], v[2], v[3]))];
        set => Host.Current.Store.Set(m_strGiftsUnderWay, string.Join('\n', value.AsEnumerable()));
    }

    /// <param name="vOnResult">Applies what it gets at once: it reaches the disk together with the end of the question.</param>
    IEnumerator AskForGift(string strUrl, string strBody, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult)
    {
        var vGift = GiftsUnderWay.FirstOrDefault(v => (v.User, v.Url, v.Body) == (m_strUserID, strUrl, strBody));
        if (vGift is null)
            GiftsUnderWay = [.. GiftsUnderWay, vGift = new Gift(NewKey(), m_strUserID, strUrl, strBody)];
        var vStore = Host.Current.Store;
        vStore.Flush();
        yield return Wait.Until(() => vStore.Written.IsCompleted);
        yield return SendWebRequest(GT_WebRequsetType.POST, strUrl, strBody, (eCode, vData) =>
        {
            // Somebody else has asked for the same and got it; or the records go with this player, who gets it when he is back.
            if (a_bSigningOut || !GiftsUnderWay.Contains(vGift))
                return;
            vOnResult(eCode, vData);
            // After any other answer the server may have given it all the same.
            if (eCode is GT_DuvoServerResultCode.Success or GT_DuvoServerResultCode.Error400 or GT_DuvoServerResultCode.Error404)
                GiftsUnderWay = [.. GiftsUnderWay.Where(v => v != vGift)];
            vStore.Flush();
        }, strKey: vGift.Key);
    }

    /// <summary>Fetches what the last game has asked for and not received.</summary>
    public IEnumerator TakeUpGifts()
    {
        List<G_UIRewardInfoClass>? vRewards = [];
        foreach (var vGift in GiftsUnderWay.Where(v => v.User == m_strUserID))
            yield return AskForGift(vGift.Url, vGift.Body, (eCode, vData) =>
            {
                if (eCode == GT_DuvoServerResultCode.Success)
                    G_Calculator.ApplyGift(vData, ref vRewards);
            });
        if (vRewards is not { Count: > 0 })
            yield break;
        News.Rewarded(vRewards);
        a_bSaveFlag = true;
    }
}
