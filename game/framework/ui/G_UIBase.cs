namespace Lanternfall;

/// <summary>The root of all that is shown on the screen: popups, views, rows, cells and the scene controllers.</summary>
public abstract partial class G_UIBase : G_Object
{
    /// <summary>Set by a template whose component wants <see cref="SelfUpdate"/> on each fixed step.</summary>
    protected bool m_bSelfUpdate;

    public static Font? m_vKorFont;
    public static Font? m_vGlobalFont;

    public bool a_bSelfUpdate => m_bSelfUpdate;

    /// <summary>Brings a widget back to the looks it had before anything was shown in it.</summary>
    public virtual void Initialize() { }

    public virtual void SelfUpdate() { }

    protected override void OnFixedStep()
    {
        if (m_bSelfUpdate)
            SelfUpdate();
    }

    /// <summary>A new object from a template, as the last child of the parent; null, with a warning, when either is missing.</summary>
    public static SceneObject? CreateUI(string strUIName, SceneObject? vParent)
    {
        if (IsNull(vParent))
            return null;
        var vTemplate = LoadResource<Template>(strUIName);
        var vUI = IsNull(vTemplate) ? null : vTemplate!.Create(vParent);
        if (vUI == null)
            EditorLog($"Create UI Obj is Not Exist ... Name : {strUIName}", 1);
        return vUI;
    }

    /// <summary>The component of a new object; null when the template has none.</summary>
    public static T? CreateUI<T>(string strUIName, SceneObject? vParent) where T : Component
    {
        var vUI = CreateUI(strUIName, vParent);
        return vUI == null ? null : vUI.GetComponent<T>();
    }

    /// <summary>A copy of an object that stands in the scene.</summary>
    public static SceneObject? CreateUI(SceneObject? vChild, SceneObject? vParent) =>
        vParent == null || vChild == null ? null : Templates.Copy(vChild, vParent);

    bool m_bAnswered;

    /// <summary>
    /// For what is made for one showing: tells the first answer, however many buttons and keys gave one in the
    /// same frame, and goes, also when telling fails.
    /// </summary>
    protected void AnswerAndGo(Action? vAnswer)
    {
        if (m_bAnswered)
            return;
        m_bAnswered = true;
        try
        {
            vAnswer?.Invoke();
        }
        finally
        {
            DestroySelf();
        }
    }

    public static Material? LoadShaderMaterial(string strShaderName)
    {
        var vMaterial = LoadResource<Material>(strShaderName);
        IsNull(vMaterial);
        return vMaterial;
    }

    // For what a template may lack.

    protected static void Show(SceneObject? vObject, bool bShow)
    {
        if (vObject != null)
            vObject.SetActive(bShow);
    }

    protected static void Show(Component? vPart, bool bShow) => Show(vPart == null ? null : vPart.Object, bShow);

    protected static void Write(Label? vLabel, string? strText)
    {
        if (vLabel != null)
            vLabel.Text = strText;
    }

    protected static void Play(G_PlayParticle? vEffect)
    {
        if (vEffect != null)
            vEffect.PlayParticle();
    }

    /// <summary>Shows a text with its places {0}, {1} … filled; a text that doesn't fit its values changes nothing.</summary>
    public static void ResetUILabelText(Label? vLabel, string strKey, params object?[] vParams)
    {
        if (vLabel == null)
            return;
        try
        {
            vLabel.Text = string.Format(G_Text.Get(strKey), vParams);
        }
        catch (FormatException)
        {
            EditorLog($"Format Exception ...! KEY : {strKey}", 2);
        }
    }

    /// <summary>
    /// The object's place below the screen root, in screen units: the sum of the local places, whatever the
    /// turns and scales on the way.
    /// </summary>
    public static Vector3 GetUIWorldPosition(SceneObject vUIObject)
    {
        var vPosition = Vector3.Zero;
        for (var vAt = vUIObject; vAt != null && vAt.GetComponent<ScreenRoot>() == null; vAt = vAt.Parent)
            vPosition += vAt.LocalPosition;
        return vPosition;
    }

    /// <summary>The given day itself when it is the wanted weekday, else the next one.</summary>
    public static DateTime GetNextWeekday(DateTime start, DayOfWeek day) =>
        start.AddDays((day - start.DayOfWeek + 7) % 7);
}
