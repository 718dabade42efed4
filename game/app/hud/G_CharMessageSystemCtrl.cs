namespace Lanternfall;

/// <summary>
/// What the hero says: now and then a tip or a word on the world around, and what the game has him say. One
/// thing at a time; what comes while he speaks is lost.
/// </summary>
public class G_CharMessageSystemCtrl : G_UIBase
{
    /// <summary>Seconds between two thoughts of saying something.</summary>
    const float m_fRandomMessageInterval = 10;
    const float m_fOpenTime = 0.3f, m_fShowTime = 3;
    const int m_iWorlds = 18, m_iLinesByWorld = 3;

    static readonly string[] m_vTipList =
    [
        "text_key_char_random_tip_1", "text_key_char_random_tip_2", "text_key_char_random_tip_3", "text_key_char_random_tip_4",
        "text_key_char_random_tip_5", "text_key_char_random_text1", "text_key_char_random_text_2",
    ];

    float m_fTimer;
    bool m_bProcessing;
    Routine? m_enumeratorShowHide;

    protected Tween m_vMessageBoxTween;
    protected Widget m_vBubble;
    protected Label m_vText;
    protected Typewriter m_vTextAnimatorPlayer;

    protected override void OnFixedStep()
    {
        // The camera leaves him for the boss, and his words would stay behind in the air.
        if (G_GameFieldMGR.a_instance.GetBossSpawnState())
        {
            if (m_bProcessing)
                ClearMessage();
            return;
        }
        m_fTimer += Time.FixedStep;
        if (m_fTimer <= m_fRandomMessageInterval)
            return;
        m_fTimer = 0;
        // Talking must not change the draws of the game.
        var vChance = Host.Current.LookRandom;
        if (m_bProcessing || vChance.Next(100) > 30)
            return;
        if ((vChance.Next(100) <= 40 ? Tip(vChance) : WorldLine(vChance)) is { } strKey)
            G_GameMGR.a_vGameSceneCtrl?.OnShowCharMessage(G_Text.Get(strKey));
    }

    public bool a_bSpeaks => m_bProcessing;

    static string? Tip(Random vChance) =>
        G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Arena ? null : m_vTipList[vChance.Next(m_vTipList.Length)];

    static string? WorldLine(Random vChance) =>
        G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage && G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { a_vCurrentStageData.a_iGroup: >= 1 and <= m_iWorlds and var iWorld }
            ? $"text_key_char_random_world_{iWorld}_{vChance.Next(m_iLinesByWorld) + 1}"
            : null;

    public void ResetCharMessage(string strText)
    {
        if (m_bProcessing)
            return;
        // Still unseen, it gives the opening bubble its size.
        (m_vText.Text, m_vText.ShownLetters) = (strText, 0);
        // He talks behind his back: in front of him is the fight.
        bool bRight = G_GameFieldMGR.a_instance.m_vCharUnit is { Alive: true, a_eDirection: GT_Direction.Right };
        m_vBubble.Pivot = new Vector2(bRight ? 0.84f : 0.16f, 0);
        m_enumeratorShowHide = StartRoutine(ProcessShowText(strText));
    }

    public void ClearMessage()
    {
        m_vText.Text = "";
        m_vMessageBoxTween.Scale = (Vector3.Zero, Vector3.One);
        m_vMessageBoxTween.Stop();
        m_vMessageBoxTween.ResetToStart();
        m_enumeratorShowHide?.Stop();
        m_bProcessing = false;
    }

    IEnumerator ProcessShowText(string strText)
    {
        m_bProcessing = true;
        m_vMessageBoxTween.Scale = (Vector3.Zero, Vector3.One);
        m_vMessageBoxTween.Restart();
        yield return Wait.Seconds(m_fOpenTime);
        m_vTextAnimatorPlayer.Show(strText);
    }

    /// <summary>The whole text stands there.</summary>
    public void OnShowEnd() => m_enumeratorShowHide = StartRoutine(ProcessHide());

    IEnumerator ProcessHide()
    {
        yield return Wait.Seconds(m_fShowTime);
        m_vMessageBoxTween.Scale = (Vector3.One, Vector3.Zero);
        m_vMessageBoxTween.Restart();
        yield return Wait.Seconds(m_fOpenTime);
        m_bProcessing = false;
    }

    // Its routines have ended: without this he would never speak again.
    protected override void OnDisabled() => ClearMessage();
}
