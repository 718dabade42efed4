using System.Text;
using System.Text.RegularExpressions;
using ResultCode = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall;

/// <summary>A new player takes a name. There is no way around it: the window goes when the server has the name.</summary>
public partial class G_UINicknamePopup : G_UIBase
{
    const int m_iShortest = 2, m_iLongest = 8;

    /// <summary>Digits, Latin letters and the Hangul syllables of everyday Korean.</summary>
    public static readonly string m_strUseableCharacters = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz" + EverydaySyllables();

    public string[] m_arrayBadWords = [];
    protected TextInput m_vInputField;
    Routine? m_vTaking;

    /// <summary>The server may have stored it without being heard: it would seem taken by somebody else.</summary>
    string m_strUnanswered = "";

    /// <summary>Gets the name that the server has stored.</summary>
    public Action<string>? m_vOnComplete;

    public void ResetPopup(Action<string> vOnComplete) => m_vOnComplete = vOnComplete;

    protected override void OnCreated()
    {
        base.OnCreated();
        // An empty word would forbid every name.
        if (Host.Current.Resources.Text(G_GlobalDataMGR.m_strTableDataPath + "BadWord.txt") is { } strWords)
            m_arrayBadWords = strWords.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries);
    }

    public void StartTyping() => m_vInputField.SetFocus(true);

    public void OnBtnConfirmNickname()
    {
        if (m_vTaking is { Ended: false })
            return;
        string strName = m_vInputField.Value;
        if (IsAllowed(strName))
            m_vTaking = StartRoutine(Take(strName));
        else
            Tell("text_key_popup_title_notice", "text_key_undefined_parameter_exception");
    }

    bool IsAllowed(string strName)
    {
        if (strName.Length is < m_iShortest or > m_iLongest)
            return false;
        bool bLetters = !StrangeLetters().IsMatch(strName);
        if (!bLetters)
            m_vInputField.Value = "";
        return bLetters && strName.All(m_strUseableCharacters.Contains) && !m_arrayBadWords.Any(strWord => strName.Contains(strWord, StringComparison.Ordinal));
    }

    IEnumerator Take(string strName)
    {
        bool? bTaken = strName == m_strUnanswered ? false : null;
        if (bTaken is null)
            yield return Server.StartRoutine(Server.CheckNicknameExist(strName, (eCode, bExists) => bTaken = eCode == ResultCode.Success ? bExists : null));
        if (bTaken == true)
            Tell("text_key_notice", "text_key_duplicate_nickname");
        if (bTaken != false)
            yield break;
        var eResult = ResultCode.Failed;
        yield return Server.StartRoutine(Server.UpdateUserAccountInfo(strName, eCode => eResult = eCode));
        if (eResult != ResultCode.Success)
        {
            m_strUnanswered = eResult == ResultCode.Error400 ? "" : strName;
            EditorLog($"UpdateUserAccountInfo : {eResult}", 1);
            yield break;
        }
        m_vOnComplete?.Invoke(strName);
        DestroySelf();
    }

    void Tell(string strTitleKey, string strKey)
    {
        m_vInputField.SetFocus(false);
        var vScene = GetCurrentSceneCtrl<G_UISceneBase>();
        if (vScene != null)
            vScene.CreateMessageBox(true, G_Text.Get(strTitleKey), G_Text.Get(strKey), StartTyping, null);
    }

    [GeneratedRegex("[^a-zA-Z0-9가-힣ㄱ-ㅎㅏ-ㅣぁ-ゔァ-ヴー々〆〤一-龥]")]
    private static partial Regex StrangeLetters();

    /// <summary>The 2350 syllables that the older Korean encoding has, which lie in a block of it.</summary>
    static string EverydaySyllables()
    {
        var vKorean = CodePagesEncodingProvider.Instance.GetEncoding(51949)!;
        return string.Concat(Enumerable.Range(0xB0, 25).Select(iRow =>
            vKorean.GetString([.. Enumerable.Range(0xA1, 94).SelectMany(iCell => new[] { (byte)iRow, (byte)iCell })])));
    }
}
